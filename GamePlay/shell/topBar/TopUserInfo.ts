/*
 * Fills the bar from a record and keeps it current. `updateView` sets the entries, heading and
 * stage row; later refreshes reread counts, red dots and gains from the models. Entry and slot are
 * matched by index, so `updateView` must have made the slots before any refresh, and `oninit` ends
 * by calling it. For a running stage `battleStar` resets the stage's state, `showCoinAddAnimate`
 * brings the gold total, and `update` redraws clock and progress from the battle, which is read
 * through the parent view and may be absent.
 */
import { LIVE_CARD } from "#content/items";
import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { BaseLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { enter } from "#net/ask";
import { ConstUtils } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { getItemCfg } from "#shared/itemRows";
import { SystemUtils } from "#shared/SystemUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { written } from "#uikit/numbers";
import { UIUtils } from "#uikit/UIUtils";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { chapterOf } from "../../pve/chapters";
import { topEntry } from "./parts";
import type { TopEntryRecord, TopNodeData } from "./record";
import { shopModels, shopRed } from "./shopTabs";
import { hasBoss, hasTwoPhases, killProgress, timeProgress } from "./stageProgress";
import type { TopEntry } from "./TopEntry";
import type prefab from "./TopUserInfo.prefab";

const { coin, diamond } = ConstUtils.itemID;
const entryIcons: { [id: string]: string } = {
  power: "tex/ui/icon/power",
  [coin]: "tex/ui/icon/gold",
  [diamond]: "tex/ui/icon/diamond",
};
const POWER = "power";
/**
 * Functions rather than values, so that `showShopRed` asks anew each time. An id that isn't listed
 * here gets no red dot.
 */
const waiting: { [id: string]: () => boolean } = {
  [coin]: () => getModel("MidasModel").checkMidasRed(),
  [diamond]: shopRed,
};
/** Types: only a number, the gold that grows while a stage runs, and what has a plus. */
const [PLAIN, WITH_GAIN, WITH_PLUS] = [1, 2, 3];
/**
 * Compared with the `icT` of a stage's row; with other values the bar goes by time.
 */
const BY_KILLS = 2;
/** Seconds from which on the clock warns. */
const HURRY = 30;

/** The bar at the top of a screen: what the player has, and on the main screen how the stage goes. */
export class TopUserInfo extends BaseLayer<typeof prefab, TopNodeData | undefined> {
  private entries: readonly TopEntryRecord[] = [];
  /** A place for each entry, and those that earlier records needed. */
  private readonly slots: TopEntry[] = [];
  /** What the running stage has brought, and the stage. */
  private gained = 0;
  private stageId = 0;
  /**
   * The second last written on the clock, so that `update` changes the label only when it differs;
   * -1 until a stage has written one.
   */
  private secondsLeft = -1;

  private get battle(): BattleInstance | undefined {
    return (this.parentView as { battleInstance?: BattleInstance } | undefined)?.battleInstance;
  }

  override oninit(): void {
    const refresh = () => {
      this.updateNodeNumByMode();
      this.showShopRed();
    };
    // The Set keeps a model that is named here and by a shop tab from being registered twice.
    // `shopModels` is read once, so a tab added later brings no listener to a bar that is already
    // open.
    for (const model of new Set(["ItemModel", "FormationModel", "MidasModel", ...shopModels] as const))
      this.registerListenerInView(model, this, refresh);
    this.ui.report.onTap(() => this.onTouchReport());
    this.updateView(this.inData ?? { showNode: [] });
  }

  /**
   * A record replaces the former one whole: a field left out falls back to its default instead of
   * keeping its old value.
   */
  updateView({ showNode = [], showStage = false, titleDes = "", positionY = 0, w }: TopNodeData): void {
    this.entries = showNode;
    this.ui.rows.node.replace({ top: -positionY });
    this.ui.heading.visible = !!titleDes;
    this.ui.heading.text = titleDes;
    this.ui.entries.node.replace({ w: w ?? "fill" });
    // Slots are added but not removed. After four entries and then one, four slots remain and
    // three are hidden, ready for a longer record.
    while (this.slots.length < showNode.length) this.slots.push(this.addSlot());
    for (const [i, slot] of this.slots.entries()) {
      const entry = showNode[i];
      slot.visible = !!entry;
      if (!entry) continue;
      const { chip } = slot.ui;
      slot.takesGain = entry.type === WITH_GAIN;
      // "power" needs its line in `entryIcons`, as `Number("power")` would be NaN.
      chip.icon = entryIcons[entry.id] ?? itemPicture(Number(entry.id));
      // Taps are set anew each time, since the slot may have served another entry before. Where
      // there is a way to more, the whole chip leads there, otherwise it explains the item. Type 2
      // can have such a way, but only type 3 hands it to the plus.
      const more = entry.hideAdd ? undefined : wayToMore(entry);
      chip.onTap(more ?? (() => this.explain(entry)));
      chip.onGet(entry.type === WITH_PLUS ? more : undefined);
    }
    this.ui.stage.visible = showStage;
    this.refreshMorale();
    this.updateNodeNumByMode();
    this.showShopRed();
    this.showGain();
    // Last, because the gold may now be in another slot or gone, and the battle needs the icon
    // that counts now.
    this.takeBattle();
  }
  /** Something waits where a tap on gold or diamonds leads. */
  private showShopRed(): void {
    for (const [i, { id, type, hideAdd }] of this.entries.entries()) {
      // These entries have no way to more, so a dot would promise something that a tap doesn't
      // reach.
      const isRed = type === PLAIN || hideAdd ? undefined : waiting[id];
      this.slots[i]!.ui.chip.ui.red.show(!!isRed?.());
    }
  }

  private addSlot(): TopEntry {
    const made: { slot?: Component } = {};
    // `build` puts the component into `made` under the name in `n`, so that string and the `slot`
    // key have to match.
    this.ui.entries.node.add(build({ ...topEntry().d, n: "slot" }, made as Record<string, Component>));
    return made.slot as TopEntry;
  }

  /** The player may have switched it on or off meanwhile. */
  override onTop(): void {
    this.refreshMorale();
  }
  private refreshMorale(): void {
    this.ui.morale.refresh(this.ui.stage.visible);
  }

  /** Gold that drops flies to where it is counted. */
  takeBattle(): void {
    const icon = this.getGoldIcon();
    if (icon) this.battle?.SetGoldIcon(icon);
    else this.battle?.ClearGoldIcon();
  }
  getGoldIcon(): Node | undefined {
    return this.getTopNodeById(coin);
  }
  /** Where flying rewards land. */
  getTopNodeById(id: number | string): Node | undefined {
    // Ids are compared as strings, so 7 finds "7". Without a match the index is -1, which no slot
    // has, and the result is undefined.
    return this.slots[this.entries.findIndex((entry) => String(entry.id) === String(id))]?.ui.chip.ui.icon.node;
  }

  updateNodeNumByMode(): void {
    for (const [i, entry] of this.entries.entries()) {
      const { chip } = this.slots[i]!.ui;
      const count = countOf(entry);
      // Ready text such as "4/9" goes in as it is. Numbers go through `written` when `longCount`
      // asks for it, and otherwise through the chip's own `show`.
      if (typeof count === "string") chip.say(count);
      else if (entry.longCount) chip.say(written(count));
      else chip.show(count);
    }
  }
  private explain({ type, id, callBack }: TopEntryRecord): void {
    if (id === POWER) return;
    globalShowItemDetailHint({ itemId: Number(id), count: 1, click: 2 });
    // An entry of type 2 or 3 that has a callBack gets here only when `hideAdd` has closed its
    // way, so the callBack must not run.
    if (type === PLAIN) callBack?.();
  }

  // ---- the running stage ----
  battleStar({ stageID }: { stageID: number }): void {
    // Set before the rest, because `wonBefore` looks up the stage by it.
    this.stageId = stageID;
    this.secondsLeft = -1;
    this.gained = 0;
    this.showGain();
    const row = tab.stage[stageID];
    const place = tab.chapter[chapterOf(stageID)]?.name ?? "";
    this.ui.name.text = row ? format(I18N("第{0}关 {1}"), row.ib, place) : "";
    // Whoever is guided could not tap it.
    this.ui.info.visible = this.wonBefore !== undefined && !getModel("GuideModel").isGuiding();
    this.ui.boss.visible = hasBoss(this.cycle);
    this.ui.middle.visible = hasTwoPhases(this.cycle);
    this.ui.progress.progress = 0;
    this.refreshMorale();
    this.takeBattle();
  }
  private get cycle() {
    return tab.cycle[this.battle?.battleInfo?.cycleId ?? 0];
  }

  /** Gold of the running stage so far; while a speed-up runs it counts double. */
  showCoinAddAnimate(amount: number): void {
    // The amount is the total so far, not what was just added, so it replaces the old one.
    this.gained = amount;
    this.showGain();
    const icon = this.getGoldIcon();
    if (!icon) return;
    // Gold can drop again within the 0.18 seconds of a pop; without this, two tweens would pull at
    // the same scale.
    stopTweens(icon);
    tween(icon).to(0.06, { scale: 1.25 }).to(0.12, { scale: 1 }).start();
  }
  private showGain(): void {
    // 30 gold show as 60 while the speed-up runs. `gained` itself stays undoubled, so the display
    // can go back when it ends.
    const hot = getModel("BattleModel").getBattleSpeedStage();
    for (const [i, { type }] of this.entries.entries())
      this.slots[i]!.showGain(type === WITH_GAIN ? this.gained * (hot ? 2 : 1) : 0, hot);
  }

  /** Every frame, by its screen. */
  override update(): void {
    const { battle, stageId } = this;
    const row = tab.stage[stageId];
    if (!this.ui.stage.visible || !battle?.inited || !row) return;
    // Rounded up, so that 29001 ms still count as 30 seconds and zero appears only when nothing is
    // left.
    const left = Math.ceil(battle.GetLastBattleTick() / 1000);
    if (left !== this.secondsLeft) {
      this.secondsLeft = left;
      // 31 keeps the normal style, 30 already warns.
      UIUtils.setUI(this.ui.time, left > HURRY ? "DC2" : "DC4");
      this.ui.time.text = `${Math.trunc(left / 60)}:${DateTool.addZero(left % 60, 2)}`;
    }
    // Unlike the clock this is set every frame, since health and time change within a second.
    this.ui.progress.progress =
      row.icT === BY_KILLS
        ? killProgress(battle.GetPawnsMaxHP(), battle.GetPawnsHP(), battle.GetPawnsMaxHPWithOutBoss())
        : timeProgress(row.time, battle.GetLogicTick(), this.cycle);
  }

  /** The stage before this one. */
  private get wonBefore(): number | undefined {
    // A stage with `ib` 7 looks up 6; the first one, or an unknown one, looks up 0. Undefined
    // means there is nothing to report: the icon stays hidden and a tap does nothing.
    return getModel("BattleModel").getBattleStageLevel()[(tab.stage[this.stageId]?.ib ?? 1) - 1];
  }
  /** What everybody did in the last stage that was won. */
  private onTouchReport(): void {
    // Kept for the answer, by which time `battleStar` may have moved on to another stage.
    const id = this.wonBefore;
    if (id === undefined) return;
    enter("BattleServer", "StageStat", { id }, ({ stat }) => {
      if (stat) ShowDialog("common", "CommonBattleCountDialog", { ...stat, curPassId: id });
    });
  }
}

/**
 * `numFunc` wins over everything, even for power. `formationType` is compared with undefined so
 * that a formation numbered 0 would still be asked for.
 */
function countOf({ id, numFunc, formationType }: TopEntryRecord): number | string {
  if (numFunc) return numFunc();
  if (id !== POWER) {
    const count = getModel("ItemModel").getCountByItemId(Number(id));
    return Number(id) === LIVE_CARD ? `${count}/${tab.itemTime[LIVE_CARD]?.cc ?? 0}` : count;
  }
  if (formationType === undefined) return getModel("UserModel").getServerPower();
  return getModel("FormationModel").getPowerByFormationType(formationType, 0);
}

/**
 * The entry's own callBack comes first; type 3 falls back to the first way in the item's `get`.
 * Undefined, also for a missing row or an empty list, makes the chip explain the item instead.
 */
function wayToMore({ type, id, callBack }: TopEntryRecord): (() => void) | undefined {
  if (type === WITH_GAIN) return callBack;
  if (type !== WITH_PLUS) return undefined;
  const [way] = getItemCfg(Number(id))?.get ?? [];
  return callBack ?? (way ? () => SystemUtils.systemJump(way, undefined, true) : undefined);
}
