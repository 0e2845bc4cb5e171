/*
 * Shows one treasure, lets the player leaf through a list, and sends the requests for another star
 * or a refining step. treaId and currTab say what is on show, and refreshView() draws everything
 * from them and the models. Taps on the arrows and tabs change these two and draw again; a
 * successful step reaches the screen through the watched models instead. The button goes through
 * act(), which leads to the missing pieces, to starUp() or to refine().
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { SystemUtils } from "#shared/SystemUtils";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { describe } from "../describe";
import { treasureOf } from "../rules/treasureRules";
import { showSections } from "../showSections";
import { walls } from "../showShelf";
import type prefab from "./TreasureInfoDialog.prefab";

export interface TreasureShown {
  /** Or its fragment. */
  treasureId: number;
  /** To leaf through. */
  list?: readonly number[];
  /** Only to look at. */
  noCult?: boolean;
  /**
   * A wish only: a star that is ready, or a treasure that can't be refined, opens the star tab
   * anyway.
   */
  tabIdx?: 1 | 2;
  /** As it could be. */
  showMax?: boolean;
}
/**
 * These count from 1 like tabIdx; the tab bar counts from 0.
 */
const [STAR, LEVEL] = [1, 2] as const;
/**
 * The type that brings a skill of its own; describe.ts holds the same number, and the two must
 * agree.
 */
const CASTS = 1;
/** After a step the button rests, in ms. */
const REST = 500;

/** One treasure: what it does, who belongs to it, and how it grows. */
export class TreasureInfoDialog extends BaseDialog<typeof prefab, TreasureShown> {
  private readonly model = getModel("TreasureModel");
  private treaId = 0;
  private currTab: typeof STAR | typeof LEVEL = LEVEL;
  /**
   * True from sending a refining step until its failure, or until REST after its success.
   */
  private isUping = false;

  override oninit(): void {
    const { ui, model } = this;
    const { treasureId, tabIdx = LEVEL } = this.inData;
    // The caller may pass a fragment; from here on the id is that of the treasure.
    this.treaId = treasureOf(treasureId);
    const stars = model.checkTreaCanStarUp(this.treaId) || !model.checkCanShowLv(this.treaId);
    this.currTab = stars ? STAR : tabIdx;
    ui.left.onTap(() => this.leaf(-1));
    ui.right.onTap(() => this.leaf(1));
    ui.peek.onTap(() => ShowDialog("treasure", "TreasureMaxInfoLayer", { id: this.treaId }));
    ui.act.onTap(() => this.act());
    ui.suit.onTap(() => ShowDialog("treasure", "TreasureSuitInfoLayer", { id: this.treaId }));
    // Chosen before changed is set, so this first choice doesn't call changeTabView() while the
    // dialog is still being set up.
    ui.tabs.choose(this.currTab - 1);
    ui.tabs.changed = (i) => this.changeTabView((i + 1) as 1);
    // The steps below rely on this to show their result, since they don't call refreshView()
    // themselves.
    this.keepDrawn(() => this.refreshView(), "TreasureModel", "ItemModel");
  }
  private get list(): readonly number[] {
    return this.inData.list ?? [];
  }
  /**
   * The tab goes along from one treasure to the next, but falls to STAR at one that can't be
   * refined and stays there afterwards.
   */
  private leaf(by: number): void {
    // Past either end the lookup gives undefined and the treasure stays. In a list 5, 8, 9 a step
    // on from 9 reads index 3 and keeps 9.
    this.treaId = this.list[this.list.indexOf(this.treaId) + by] ?? this.treaId;
    this.refreshView();
  }
  changeTabView(tabIdx: 1 | 2): void {
    this.currTab = tabIdx;
    this.refreshView();
  }
  /**
   * Growing takes an owned treasure in a dialog opened neither just to look nor to show the
   * maximum.
   */
  private get mayGrow(): boolean {
    return !!this.model.getTreasureInfo(this.treaId) && !this.inData.noCult && !this.inData.showMax;
  }

  refreshView(): void {
    const { ui, model, treaId: id } = this;
    const { qu, name, des, type } = tab.treasure[id]!;
    const refines = model.checkCanShowLv(id);
    // Only who refines has the other tab.
    if (!this.mayGrow || !refines) this.currTab = STAR;
    // When the bar shows another tab, choosing the right one has to call changed, which comes back
    // here with both in agreement and draws the rest. Without the return the view would be drawn
    // twice.
    if (ui.tabs.chosen !== this.currTab - 1) return ui.tabs.choose(this.currTab - 1);
    const at = this.list.indexOf(id);
    ui.left.visible = at > 0;
    // A treasure outside the list has at = -1 and gets no arrows.
    ui.right.visible = at >= 0 && at < this.list.length - 1;
    ui.title.text = Lang(name);
    ui.about.text = I18N(des);
    ui.dish.pic = `tex/treasure/dish${qu as 4}`;
    ui.wall.tint = walls[qu]!;
    ui.kind.pic = type === CASTS ? "tex/treasure/cast" : "tex/treasure/always";
    this.showWonder(id, refines);
    const most = !!this.inData.showMax;
    // Without a step, describe() leaves out what the next star would add.
    const step = this.mayGrow ? this.currTab : undefined;
    const openSuit = (suitId: number) => ShowDialog("treasure", "TreasureSuitSkillDialog", { suitId });
    const explain = () => ShowDialog("treasure", "TreasureSkillInfoLayer");
    showSections(ui.does, describe({ id, tab: step, most, openSuit, explain }));
    this.showSuit(id);
    ui.tabs.visible = this.mayGrow && refines;
    ui.tabs.red(0, model.checkTreaCanStarUp(id));
    ui.tabs.red(1, model.checkTreaCanLevel(id));
    this.showStep(id);
  }
  private showWonder(id: number, refines: boolean): void {
    const { ui, model } = this;
    const owned = !!model.getTreasureInfo(id);
    const ready = model.checkCanCompose(id);
    // One that is neither owned nor ready is shown at its maximum; describe() goes by the same
    // rule, so picture and text agree.
    const most = !!this.inData.showMax || (!owned && !ready);
    const { star, level } = most ? { star: model.maxStar, level: model.maxLv } : model.grownOf(id);
    ui.wonder.show({ id, mood: owned || this.inData.showMax ? "awake" : ready ? "wow" : "sleep" });
    // One that is ready to be composed has no stars yet, so the green label stands alone.
    ui.stars.visible = !ready;
    ui.stars.show(star);
    ui.level.text = refines && (owned || most) ? `Lv.${level}` : "";
    ui.ready.visible = ready;
    // No preview where the maximum is on show already.
    ui.peek.visible = (owned && !this.inData.showMax) || ready;
  }
  private showSuit(id: number): void {
    const { ui, model } = this;
    const { suit } = tab.treasure[id]!;
    ui.suit.visible = !!suit;
    if (!suit) return;
    const { name, treasure } = tab.treasureSuit[suit]!;
    // Counts the owned members: two of three give "2/3" after the name.
    const here = treasure.filter((one) => model.getTreasureInfo(one)).length;
    ui.suitName.text = `${Lang(name)} ${here}/${treasure.length}`;
    ui.members.show(treasure, ({ one, bits }, member) => {
      const info = model.getTreasureInfo(member);
      updateItem(one, { itemId: member, star: info?.star, darkF: !info });
      // Opens the suit by the treasure on show, not by the member that was tapped.
      one.onTap(() => ShowDialog("treasure", "TreasureSuitInfoLayer", { id }));
      bits.visible = !info;
      const { fr, cn3 } = tab.treasure[member]!;
      // The fragments at hand against those that composing this member takes.
      bits.show(getModel("ItemModel").getItemNumById(fr), cn3);
    });
  }

  // ---- the next step
  /** What it takes; nothing at the end. */
  private price(id: number): readonly [item: number, count: number] | undefined {
    // Refining can cost two items: the first is shown in the foot, the second on the button.
    if (this.currTab === LEVEL) return this.model.getLvUpCost(id)?.[0];
    const cost = this.model.getStarCost(id);
    // Stars are paid for with the treasure's own fragments.
    return cost === undefined ? undefined : [tab.treasure[id]!.fr, cost];
  }
  private showStep(id: number): void {
    const { ui, model, currTab } = this;
    const { fr, cn3 } = tab.treasure[id]!;
    const owned = !!model.getTreasureInfo(id);
    // Of one that nobody has yet: how many pieces are there.
    const price = owned ? this.price(id) : ([fr, cn3] as const);
    // With nothing left to pay, the fragment still stands in the cell, beside a full bar that says
    // the end is reached.
    const item = price?.[0] ?? fr;
    const have = getModel("ItemModel").getItemNumById(item);
    updateItem(ui.cost, { itemId: item, click: 2 });
    ui.costName.text = itemName(item);
    if (price) ui.have.show(have, price[1]);
    else ui.have.show(1, 1, I18N(currTab === STAR ? "星级已满" : "等级已满"));
    const [enough, lord] = model.checkLairLimit(id);
    // The limit matters only where a refining step could otherwise be taken; at the top level
    // there is no price and so no warning.
    const limited = this.mayGrow && currTab === LEVEL && !!price && !enough;
    // The other reason for a note: the treasure isn't owned and the system isn't open yet.
    ui.note.visible = limited || (!owned && !SystemUtils.isOpen("treasure"));
    ui.note.text = limited
      ? LangWithParam("TREASURE_LVUPTIPS", [lord!])
      : (SystemUtils.checkSystemOpen("treasure")[3] ?? "");
    const may = currTab === STAR ? model.checkTreaCanStarUp(id) : model.checkTreaCanLevel(id);
    // An owned treasure has the button until the end of the current tab; a missing one has it as
    // the way to get its fragments.
    ui.act.visible = this.mayGrow ? !!price : !owned && !this.inData.showMax;
    // What refining takes besides stands on the button.
    const more = owned && currTab === LEVEL ? model.getLvUpCost(id)?.[1] : undefined;
    // The "off" colour doesn't block taps: they still lead to what is missing or to the level
    // limit.
    ui.act.show({
      text: I18N(!owned ? "获取途径" : currTab === STAR ? "升星" : "精炼"),
      color: owned && !may ? "off" : "main",
      ...(more && {
        icon: itemPicture(more[0]),
        cost: more[1],
        enough: getModel("ItemModel").getItemNumById(more[0]) >= more[1],
      }),
    });
  }
  private act(): void {
    const { model, treaId: id } = this;
    // No composing here: a missing treasure leads to its fragments, even when enough are there.
    if (!model.getTreasureInfo(id)) return showMissing(tab.treasure[id]!.fr);
    if (this.currTab === STAR) this.starUp(id);
    else this.refine(id);
  }
  private starUp(id: number): void {
    const { model } = this;
    if (!model.checkTreaCanStarUp(id)) return showMissing(tab.treasure[id]!.fr);
    const { suit = 0 } = tab.treasure[id]!;
    // Read before the request, as afterwards the model may already hold the new star.
    const suitStar = model.getSuitStarLv(suit) ?? 0;
    const oldInfo = model.getTreasureInfo(id)!;
    // Handed on to the star dialog. If the suit stood at 2 and is now at 3, its own dialog
    // follows; if it is still at 2, nothing does.
    const closeCb = () => {
      if ((model.getSuitStarLv(suit) ?? 0) > suitStar)
        ShowDialog("treasure", "TreasureActive2Dialog", { id, isUp: true });
    };
    ask("TreasureServer", "UpStar", { id, delItems: [] }, () =>
      ShowDialog("treasure", "TreasureStarUpDialog", { id, oldInfo, closeCb }),
    );
  }
  private refine(id: number): void {
    const { model } = this;
    // Drops taps while a step is on its way or the button rests, so quick taps don't send several
    // steps.
    if (this.isUping) return;
    const [enough, lord] = model.checkLairLimit(id);
    // The level limit comes before the price, so nobody is sent to gather items that wouldn't help
    // yet.
    if (!enough) return ShowTips(LangWithParam("TREASURE_LVUPTIPS", [lord!]));
    const items = getModel("ItemModel");
    // Finds the first of the costs that the player can't pay, the one on the button included.
    const lacks = model.getLvUpCost(id)?.find(([item, count]) => items.getItemNumById(item) < count);
    if (lacks) return showMissing(lacks[0]);
    this.isUping = true;
    send("TreasureServer", "Upgrade", { id, count: 1 }, ({ code }) => {
      if (code !== RET.Success) {
        // Freed at once after a refusal, so the player can try again without the rest.
        this.isUping = false;
        return;
      }
      this.shineUp();
      this.delayCall(
        REST,
        () => {
          this.isUping = false;
        },
        1,
      );
      showPowerChange();
    });
  }
  /** It likes to be polished. */
  private shineUp(): void {
    AudioManager.playSound("sound/starUp");
    const { wonder } = this.ui;
    wonder.show({ id: this.treaId, mood: "sing" });
    // Both scales are absolute, so repeated steps don't make the picture grow.
    tween(wonder.node).to(0.1, { scale: 1.1 }, "quadOut").to(0.25, { scale: 1 }, "backOut").start();
    // Reads treaId only when it runs, so after leafing on it shows the treasure now on the stage.
    this.delayCall(REST, () => wonder.show({ id: this.treaId }), 1, "smile");
  }
}
