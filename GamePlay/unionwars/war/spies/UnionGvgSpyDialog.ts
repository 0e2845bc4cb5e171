/*
 * Shows how many spies the guild has sent and what they add to attack and health, and lets the
 * player send another one. The numbers are worked out from the models at each drawing and nothing
 * is kept here, so a change in one of the three models watched in oninit is enough to bring the
 * dialog up to date. A sent spy goes from the server's reply into the model and on to
 * UnionGvgSpyTVDialog, which shows what was found.
 */
import { SPY_ATTRIBUTES } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseDialog, ShowAnimType, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { purchaseCost } from "#shared/itemRules";
import { itemPicture } from "#uikit/icons/itemLook";
import { written } from "#uikit/numbers";
import { closeWithGuild } from "../../../union/closeWithGuild";
import { UnionGvgPeriod } from "../phases";
import type prefab from "./UnionGvgSpyDialog.prefab";

/** A row of reflashBuy. */
const SPIES = 8;
/** On the shelves, the last one of which keeps a place for the cat. */
const [ON_SHELF, SHELF, MOST] = [4, 156, 11];
/** Of all that stands below the shelves. */
const BELOW = 1020;

/** Every spy that the guild has sent waits on a shelf, as a parcel. */
export class UnionGvgSpyDialog extends BaseDialog<typeof prefab> {
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("UnionGvgModel");

  override oninit(): void {
    closeWithGuild(this);
    this.model.setSpyRed();
    this.ui.send.onTap(() => this.send());
    this.keepDrawn(() => this.draw(), "UnionGvgModel", "RefreshModel", "ItemModel");
  }
  /**
   * Only the number of shelves depends on the height of the screen.
   */
  override resize(): void {
    this.drawShelves();
  }

  private get sent(): number {
    return this.model.getEnterMe().info?.dispTimes ?? 0;
  }
  private get isTime(): boolean {
    return this.model.getPeriod()[0] === UnionGvgPeriod.Prepare;
  }
  /** The player's own. */
  private get offer() {
    const { time, cost } = tab.reflashBuy[SPIES]!;
    const used = getModel("RefreshModel").getDataByRefreshId(SPIES)?.times ?? 0;
    // The price of one more after those already used, so it is worked out afresh after each
    // purchase.
    const [price, item] = purchaseCost(cost, used, 1);
    return { left: time - used, of: time, price, item, enough: getModel("ItemModel").getCountByItemId(item) >= price };
  }

  private draw(): void {
    const { ui, sent, isTime } = this;
    const { left, of, price, item, enough } = this.offer;
    const [[, attack], [, health]] = Setting[SPY_ATTRIBUTES];
    // Leaves the coins out: the gain of the next spy is shown even to a player who can't pay for
    // it yet.
    const canSend = left > 0 && isTime;
    const parts = [
      [ui.attack, ui.attackNext, attack],
      [ui.health, ui.healthNext, health],
    ] as const;
    for (const [now, next, adds] of parts) {
      // The setting counts in tenths of a percent: with 12 spies sent and adds at 5, 60 / 10 gives
      // +6%.
      now.text = `+${written((sent * adds) / 10)}%`;
      next.text = canSend ? format(I18N("再来一个 +{0}%"), written(adds / 10)) : "";
    }
    ui.sent.text = format(I18N("大家一共派了{0}个"), sent);
    const text = format(I18N("派间谍 {0}/{1}"), left, of);
    // The hour is checked before the number left, so outside the hours the button names the hours
    // even if none are left.
    if (!isTime) ui.send.show({ text, why: I18N("{05:00}到{12:00}能派"), color: "off" });
    else if (!left) ui.send.show({ text, why: I18N("今天派完了"), color: "off" });
    else ui.send.show({ text, icon: itemPicture(item), cost: price, enough });
    this.drawShelves();
  }
  /** Those for which there is room; one of them turns out to be a cat. */
  private drawShelves(): void {
    // At a height of 1400, 380 / 156 gives two shelves. The outer bound keeps a screen lower than
    // BELOW from asking for a negative number.
    const shelves = Math.max(0, Math.min(Math.floor((screen.h - BELOW) / SHELF), 3));
    const spies = Array.from({ length: Math.min(this.sent, MOST) }, () => "tex/war/spy");
    // The cat follows the last spy, but stands no later than eleventh: three spies put it fourth,
    // while eleven or more leave one spy behind it and fill three shelves of four. With no spies
    // there is no cat.
    if (spies.length) spies.splice(Math.min(spies.length, 10), 0, "tex/war/cat");
    const rows = Array.from({ length: shelves }, (_, i) => spies.slice(i * ON_SHELF, (i + 1) * ON_SHELF));
    this.ui.shelves.show(rows, ({ spies }, row) =>
      spies.show(row, ({ spy }, pic) => {
        spy.pic = pic;
        // Set for both pictures, so the height never depends on what the place showed before.
        spy.node.replace({ h: pic === "tex/war/cat" ? 153 : 127 });
      }),
    );
  }

  private send(): void {
    // Checks again in the same order as draw, with the coins last, since draw leaves the button on
    // when they are short.
    const { left, enough } = this.offer;
    if (!this.isTime) return ShowTips(I18N("{05:00}到{12:00}能派"));
    if (left <= 0) return ShowTips(I18N("今天派完了"));
    if (!enough) return ShowTips(I18N("商会币不够"));
    ask("ClashServer", "Dispatch", {}, (reply) => {
      // The model takes in the reply first, because the next dialog gets only the posts from here
      // and reads the enemy from the model.
      this.model.updateMeInfoByMeGuild(reply);
      ShowDialog("unionGvg", "UnionGvgSpyTVDialog", { gridData: reply.enemyGrids });
    });
  }
}
