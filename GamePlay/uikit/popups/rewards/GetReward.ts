import { tab } from "#content/tab";
import { platform } from "#engine/platform";
import { tween } from "#engine/tween";
import { BaseDialog, ShowAnimType, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ConstUtils, S_itemShowType } from "#shared/ConstUtils";
import { getItemCfg, getItemType, qualityOf } from "#shared/itemRows";
import { updateItem } from "../../IconUtils";
import type { IconData } from "../../icons/IconData";
import type { ItemCell } from "../../pieces/cells";
import type { Price } from "../../pieces/small";
import {
  type RewardButtons,
  type RewardEntry,
  type RewardRecord,
  type Rewards,
  rowsOf,
  showPowerChange,
} from "../../rewards";
import type prefab from "./GetReward.prefab";

const { itemType } = ConstUtils;
const slots = ["a", "b", "c", "d"] as const;
const COLUMNS = slots.length;
const PITCH = 144;
/** Lines that stand without scrolling. */
const MOST_LINES = 3;
/** Cells that pop up one by one; what comes after them is there at once. */
const MOST_POPS = 24;
const POP = 0.09;
const LOOK = 0.4;
const RARE = 5;
const PRINTING = 0.25;

/** What the player never had before, by its kind; what comes twice has been turned into something else. */
const firsts: { [type: number]: (entry: RewardEntry) => boolean } = {
  [itemType.item]: ({ id, count }) => getModel("ItemModel").getCountByItemId(id) === count,
  [itemType.commander]: () => true,
  [itemType.skin]: () => true,
  [itemType.treasure]: () => true,
  [itemType.weaponY]: ({ id }) => getModel("RewardModel").firstGainBook(id),
};
function remark(entry: RewardEntry): string | undefined {
  if (entry.old && getItemType(entry.old.id) === itemType.skin) return "SKIN_TRANSFORM";
  return firsts[getItemType(entry.id) ?? 0]?.(entry) ? I18N("新") : undefined;
}

type Entry = RewardEntry & Pick<IconData, "addition">;
const owned = new Set<number | undefined>([itemType.commander, itemType.treasure]);
/** Whom the player has already: they show themselves before they turn into fragments. */
const twice = ({ old }: Entry): boolean => owned.has(old && getItemType(old.id));

/** Full-screen shows for which the receipt waits: each calls `next` when it is over. */
const shows: { [type: number]: (entry: RewardEntry, next: () => void, later: readonly RewardEntry[]) => void } = {
  [itemType.commander]({ id }, next) {
    if (tab.heroBase[id]?.type !== 1) return next();
    showPowerChange();
    ShowView("heroesView", "HeroesShowDialog", { id }, undefined, next);
  },
  [itemType.skin]({ id }, next) {
    ShowView("heroesView", "HeroesSkinShowView", { skinId: id }, undefined, () => {
      showPowerChange();
      next();
    });
  },
  [itemType.treasure]({ id }, next, later) {
    // What several treasures make possible is looked for once, after the last.
    const needCheck = !later.some((entry) => getItemType(entry.id) === itemType.treasure);
    ShowView("treasure", "TreasureGetView", { id, needCheck }, undefined, next);
  },
  [itemType.weaponY]({ id }, next) {
    if (getModel("RewardModel").getFirstGainBook(id)) ShowView("bookView", "BookGetView", { id }, undefined, next);
    else next();
  },
};
/** Whose first one was shown before the receipt opened. */
const shownBefore = new Set<number | undefined>([itemType.commander, itemType.skin]);

/** The receipt of what the player received. */
export class GetReward extends BaseDialog<typeof prefab, RewardRecord> {
  override readonly sound = "sound/reward";
  override showAnimType: number = ShowAnimType.None;
  private entries: Entry[] = [];
  /** So many have been revealed. */
  private seen = 0;
  /** When the next one may pop up, in ms; 0: right away. */
  private due = 0;
  /** The player doesn't want to wait. */
  private hurried = false;
  private refilled = false;
  private buttons: RewardButtons | undefined;

  override oninit(): void {
    const { ui, inData } = this;
    const { type = 1, title, titleDesc, bottomText, initCallBack } = inData;
    const small = type === 3;
    ui.heroes.visible = ui.light.visible = !small;
    ui.title.text = (small ? titleDesc : title) ?? "";
    ui.title.visible = !!ui.title.text;
    ui.about.text = bottomText ?? "";
    ui.about.visible = !!bottomText;
    ui.back.visible = !small;
    ui.outside.onTap(() => this.touchOutside());
    this.updatBottomShow(small ? undefined : inData.showBtn);
    initCallBack?.(this);
    this.fill(rowsOf(inData.rewardData));
    this.print();
  }
  /** The till rings, and the paper comes out of it. */
  private print(): void {
    const { till, paper } = this.ui;
    tween(till.node)
      .by(PRINTING / 2, { y: 14 }, "quadOut")
      .by(PRINTING / 2, { y: -14 }, "quadIn")
      .start();
    const { node } = paper;
    tween(node)
      .run(PRINTING, (t) => {
        node.scaleY = t;
        node.y = node.laidY + ((1 - t) * node.h) / 2;
      })
      .start();
  }

  /** The same receipt for the next draw. */
  updateNewReward(reply: Rewards): void {
    this.refilled = true;
    this.fill(rowsOf(reply));
  }
  updatBottomShow(buttons?: RewardButtons): void {
    const { ui } = this;
    this.buttons = buttons;
    const { btnName1, btnName2, cllBack1, cllBack2, btnCost = {} } = buttons ?? {};
    const closes = !buttons || !!buttons.showTouch;
    ui.hint.visible = closes;
    if (btnName1) ui.back.text = btnName1;
    ui.back.color = btnName2 ? "second" : "main";
    ui.back.node.replace({ w: btnName2 ? 290 : 336 });
    ui.back.onTap(() => this.hurry() || (cllBack1 ? cllBack1() : this.closeAni()));
    ui.next.visible = !!btnName2;
    ui.next.text = btnName2 ?? "";
    ui.next.onTap(() => this.hurry() || cllBack2?.());
    const cost = (to: Price, icon = "", count: string | number = "", rest?: string | number, color?: string) =>
      to.show({ icon, count, rest, enough: color !== "DC4", light: true });
    cost(ui.cost1, btnCost.item1Img, btnCost.btn1Cost1, btnCost.btn1Cost2, btnCost.item1Color);
    cost(ui.cost2, btnCost.item2Img, btnCost.btn2Cost1, btnCost.btn2Cost2, btnCost.item2Color);
    ui.costs.visible = !!buttons?.showTouch && !!buttons.btnCost;
  }

  private fill(rows: readonly RewardEntry[]): void {
    const { ui } = this;
    const { splitBook } = this.inData;
    const splits = (e: RewardEntry) => splitBook && e.showType === S_itemShowType.ShowBook;
    this.entries = rows
      .flatMap((e) => (splits(e) ? Array<RewardEntry>(e.count).fill({ ...e, count: 1 }) : e))
      .map((e) => {
        const text = remark(e);
        return text ? { ...e, addition: { text } } : e;
      });
    this.seen = this.due = 0;
    this.hurried = false;
    const lines = Array.from({ length: Math.ceil(this.entries.length / COLUMNS) }, (_, i) => i * COLUMNS);
    ui.rewards.node.replace({ h: Math.min(lines.length, MOST_LINES) * PITCH + 4 });
    // A long one scrolls: there a tap only hurries.
    ui.rewards.onTap(() => (lines.length > MOST_LINES ? this.hurry() : this.touchOutside()));
    ui.rewards.show(lines, (cells, first) => {
      for (const [i, slot] of slots.entries()) {
        const entry = this.entries[first + i];
        cells[slot].visible = !!entry;
        if (!entry) continue;
        const seen = first + i < this.seen;
        if (!seen && twice(entry)) updateItem(cells[slot], { itemId: entry.old!.id });
        else this.showEntry(cells[slot], entry);
        cells[slot].node.scale = seen ? 1 : 0;
      }
    });
    ui.foot.node.opacity = this.refilled ? 255 : 0;
    this.delayCall(250, () => this.reveal(), 1, "reveal");
  }

  protected showEntry(cell: ItemCell, entry: Entry): void {
    updateItem(cell, { itemId: entry.id, ...entry, click: this.inData.click ?? 2 });
  }

  private reveal(): void {
    const entry = this.entries[this.seen];
    if (!entry) return this.settle();
    const kind = getItemType(entry.id);
    const show = this.seen === 0 && !this.refilled && shownBefore.has(kind) ? undefined : shows[kind ?? 0];
    if (!show) return this.pop();
    const next = () => {
      this.due = 0;
      if (!this._closeFlag) this.pop();
    };
    show(entry, next, this.entries.slice(this.seen + 1));
  }
  private pop(): void {
    const index = this.seen++;
    const { ui } = this;
    ui.count.text = `+${this.seen}`;
    const line = Math.floor(index / COLUMNS);
    if (index % COLUMNS === 0 && line >= MOST_LINES) ui.rewards.scrollTo(line - MOST_LINES + 1, 0.2);
    const cell = this.cellOf(index);
    const entry = this.entries[index]!;
    const rare = qualityOf(getItemCfg(entry.id) ?? {}) >= RARE;
    if (cell)
      tween(cell.node)
        .to(POP, { scale: rare ? 1.35 : 1.15 })
        .to(POP, { scale: 1 })
        .call(() => twice(entry) && this.turnOver(index))
        .start();
    const now = platform.now();
    this.due = (this.due || now) + 1000 * POP;
    // What a slow device owes comes at once.
    if (index < MOST_POPS && this.due > now && !this.hurried)
      this.delayCall(this.due - now, () => this.reveal(), 1, "reveal");
    else this.reveal();
  }
  private cellOf(index: number): ItemCell | undefined {
    const line = Math.floor(index / COLUMNS);
    return this.ui.rewards.cells.find(({ at }) => at === line)?.ui[slots[index % COLUMNS]!];
  }
  private turnOver(index: number): void {
    const [cell, entry] = [this.cellOf(index), this.entries[index]];
    if (!cell || !entry) return;
    // By then the list may have moved on, or the next draw begun.
    const turn = () => cell === this.cellOf(index) && entry === this.entries[index] && this.showEntry(cell, entry);
    tween(cell.node).delay(LOOK).to(POP, { scaleX: 0 }).call(turn).to(POP, { scaleX: 1 }).start();
  }
  private settle(): void {
    this.inData.midAniEndCallBack?.();
    if (this.refilled) return;
    tween(this.ui.foot.node).to(0.2, { opacity: 255 }).start();
    this.inData.aniEndCallBack?.();
  }

  private touchOutside(): void {
    if (!this.hurry() && (!this.buttons || this.buttons.showTouch)) this.closeAni();
  }
  /** The first tap, even on a button that has yet to appear, shows what is still to come; true when it did. */
  private hurry(): boolean {
    if (this.hurried || this.seen >= this.entries.length) return false;
    this.hurried = true;
    this.deleteDelayCallByKey("reveal");
    this.reveal();
    return true;
  }
  /** The receipt flies off; then whoever opened it goes on. */
  closeAni(): void {
    const end = () => {
      this.close();
      this.inData.callBack?.();
    };
    if ((this.inData.type ?? 1) !== 1) return end();
    this.lock("GetReward.closeAni");
    tween(this.ui.all.node).by(0.12, { y: -60 }).by(0.2, { y: 1500 }, "quadIn").call(end).start();
    tween(this.ui.light.node).to(0.25, { opacity: 0 }).start();
  }
}
