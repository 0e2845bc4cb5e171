/*
 * Shows the week of a group as seven cards and lets the player take a gift or make up for a day.
 * `oninit` fills in what stays the same and hands `refresh` to `keepDrawn` along with the model's
 * name; `refresh` gets each day's state from `statesOf` and derives the card's look and its taps
 * from it. Taps send a claim and change nothing here themselves: the cards follow the model.
 */
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { updateItem } from "#uikit/IconUtils";
import { openItem } from "#uikit/icons/openItem";
import { dialogWd1_1, showDiamondShopDialog } from "#uikit/openPopups";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import type prefab from "./ActCampSignLayer.prefab";
import { type DayState, makeUpPrice, statesOf, weekOf } from "./groupRules";

/** From one day to the next, and down to the second row; the last day is as wide as two. */
const [ACROSS, DOWN, UPPER] = [174, 302, 4];
/**
 * A card is 166 wide and the step 174, so two cards with the gap between them make 174 + 166 =
 * 340.
 */
const [NARROW, WIDE] = [166, 340];

const words: Record<DayState, string> = { taken: "已领取", waits: "领取", missed: "补一天", ahead: "还没到" };
/** Who came to the table without being asked, and what is said about it. */
const guests = ["鸽子也算街坊？", "螃蟹不是菜！", "袋子自带吃的？", "车停外面！"];

/** A gift for each day with a group at its table. */
export class ActCampSignLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("ActCampSignModel");

  override oninit(): void {
    const { ui, inData } = this;
    const { title, artTitle = title, des = "" } = tab.activity[inData.actId]!;
    // Counts from 1: it is part of the picture's name as it stands, and less one it finds the
    // guest's line.
    const group = weekOf(inData.actId)[0]!.Resource;
    ui.title.text = I18N(artTitle);
    ui.des.text = Lang(des);
    ui.table.pic = `tex/event/group${group}` as "tex/event/group1";
    ui.says.text = I18N(guests[group - 1]!);
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "ActCampSignModel");
  }

  private refresh(): void {
    const { openId, actId } = this.inData;
    const rows = weekOf(actId);
    const week = this.model.getSignData(openId);
    const states = statesOf(week, rows.length);
    this.ui.days.show(rows, ({ place, name, gift, take, later, red }, row, i) => {
      const state = states[i]!;
      const isLast = i === rows.length - 1;
      const [itemId, count] = row.gift[0]!;
      const upper = i < UPPER;
      // Upper row: -261, -87, 87, 261. The lower row begins at -261 too, but the last card is
      // moved half a step to 174; 340 wide, it ends at 344, flush with the fourth card above (261
      // + 83).
      const x = upper ? (i - 1.5) * ACROSS : (i - UPPER - 1.5 + (isLast ? 0.5 : 0)) * ACROSS;
      place.node.replace({ x, y: (upper ? 0.5 : -0.5) * DOWN, w: isLast ? WIDE : NARROW });
      place.pic = state === "waits" ? "tex/ui/panel/lord" : "tex/ui/panel/card";
      name.text = format(I18N("第{0}天"), i + 1);
      updateItem(gift, { itemId, count, isGetSp: state === "taken" });
      // Only a waiting gift is taken by a tap on its picture; otherwise the tap shows what the
      // item is.
      gift.onTap(() => (state === "waits" ? this.sign(i + 1) : openItem({ itemId, count })));
      take.visible = state === "waits" || state === "missed";
      take.text = I18N(words[state]);
      take.color = state === "waits" ? "main" : "good";
      // Days count from 1 in the rules and on the server, hence `i + 1`. The button is hidden in
      // the other two states, so whatever isn't waiting here is missed.
      take.onTap(() => (state === "waits" ? this.sign(i + 1) : this.makeUp(i + 1)));
      // The button and this line share the foot of the card, so only one of them has words.
      later.text = take.visible ? "" : I18N(words[state]);
      red.show(state === "waits");
    });
  }

  private sign(day: number): void {
    claim("ActSignServer", "Sign", { openId: this.inData.openId, day, index: 0 });
  }
  private makeUp(day: number): void {
    const { openId } = this.inData;
    // `statesOf` calls a day missed only when there is a price for it, and only such a day's
    // button leads here, hence the `!`.
    const price = makeUpPrice(this.model.getSignData(openId))!;
    const pay = () => {
      // Counted when the player agrees, not when the dialog opens. With too few diamonds the shop
      // opens and no claim is sent.
      if (getModel("ItemModel").getCountByItemId(DIAMONDS) < price) return showDiamondShopDialog();
      claim("ActSignServer", "ReSign", { openId, day, index: 0 });
    };
    dialogWd1_1({
      title: I18N("补一天"),
      rxdesc: format(I18N("花{0}钻石，把落下的那天补上？"), price),
      callback1: pay,
    });
  }
}
