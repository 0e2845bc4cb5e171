/*
 * Draws the rocket page from the model: five tins, the daily drink, and a panel for one day's
 * gifts. The page keeps no state of its own, so each change in the model or the user draws all
 * three parts again and sets their taps anew. Tins are taken either from the rocket or from the
 * panel, and both ways end in `take`. The server decides; the page asks for a tin when the model
 * says that one waits.
 */
import { tab } from "#content/tab";
import { worthInYuan } from "#content/worth";
import { BaseLayer, ReflashMergeType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { fitShow } from "#uikit/fitShow";
import { IconUtils } from "#uikit/IconUtils";
import { showDiamondShopDialog } from "#uikit/openPopups";
import type { ActLayerInitData } from "../../activities/pages";
import { countDown } from "../../activities/room";
import type prefab from "./DailyRechargeLayer.prefab";
import { DailyRechargeItemState, DailyRechargeState } from "./DailyRechargeModel";
import { FREE_DRINK, tinsOf } from "./tinRules";

/**
 * `drawn` is the height of `show` in the prefab and has to follow it.
 */
const FIT = { drawn: 1136, largest: 1 };
/** Where the middle of the lowest tin stands, and how far the next one is. */
const [X, Y, PITCH] = [226, -1035, 142];

/** A rocket of five tins: one for each day with a purchase. */
export class DailyRechargeLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("DailyRechargeModel");

  override oninit(): void {
    const { ui, inData } = this;
    this.resize();
    const { title, artTitle = title } = tab.activity[inData.actId]!;
    ui.title.text = I18N(artTitle);
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "DailyRechargeModel", "UserModel");
  }
  /** The rocket shrinks where the screen is low. */
  override resize(): void {
    const { stage, show } = this.ui;
    fitShow(this.node, stage.node, show.node, FIT);
  }

  private refresh(): void {
    const { ui, model, inData } = this;
    const { openId, actId } = inData;
    const { CanGet, IsGet, NoCanGet } = DailyRechargeItemState;
    // `id` is the row in the table, and the place in the list gives the day: i = 0 is day 1 and
    // the lowest tin.
    ui.tins.show(tinsOf(actId), ({ whole, tin, day, gift }, id, i) => {
      const state = model.getDailyRechargeStateById(openId, i + 1);
      whole.node.replace({ x: X, y: Y + PITCH * i });
      // The cast stands in for all the pictures from 1 up; a sixth tin would need a picture of
      // that name.
      tin.pic = state === NoCanGet ? "tex/tins/missing" : (`tex/tins/${i + 1}` as "tex/tins/1");
      day.text = format(I18N("第{0}天"), i + 1);
      // Above it stands what the tin holds.
      day.node.replace({ top: state === NoCanGet ? 56 : 72 });
      const [itemId, count] = tab.dailyRecharge[id]!.rewards[0]!;
      IconUtils.updateItem(gift, { itemId, count, click: 2, isGetSp: state === IsGet, hideNewSp: true });
      // Tins in other states get no claim on a tap.
      if (state === CanGet) gift.onTap(() => this.take(id));
      gift.ui.red.show(state === CanGet);
    });
    this.showDrink();
    this.showDay();
  }
  private showDrink(): void {
    const { ui, model, inData } = this;
    const { openId } = inData;
    const isFree = model.isCanGetEveryDayReward(openId);
    const [itemId, count] = FREE_DRINK;
    IconUtils.updateItem(ui.free, { itemId, count, click: 2, isGetSp: !isFree, hideNewSp: true });
    ui.drink.text = isFree ? I18N("免费") : I18N("明天");
    ui.drink.color = isFree ? "main" : "off";
    ui.freeRed.show(isFree);
    // `isFree` is fixed at the time of drawing, so the tap has to be set again on each refresh.
    ui.drink.onTap(() => (isFree ? claim("DayRcgServer", "TakeFreeReward", { openId }) : ShowTips(I18N("明日再来"))));
  }
  private showDay(): void {
    const { ui, model, inData } = this;
    const { openId, actId } = inData;
    const day = model.getShowDay(openId);
    // Days count from 1 and the list from 0: day 3 is at index 2.
    const id = tinsOf(actId)[day - 1]!;
    const { rewards } = tab.dailyRecharge[id]!;
    ui.day.text = format(I18N("第{0}天"), day);
    ui.worth.text = format(I18N("在店里值{0}元"), worthInYuan(rewards));
    ui.gifts.show(rewards, ({ gift }, [itemId, count]) => IconUtils.updateItem(gift, { itemId, count, click: 2 }));
    // This state is about the whole run, not the shown day. `take(id)` below is right because
    // `shownDay` picks an untaken tin as long as one waits.
    const state = model.getDailyRechargeState(openId);
    const { Get, Recharge } = DailyRechargeState;
    ui.go.text = state === Get ? I18N("领取") : state === Recharge ? I18N("去商店") : I18N("已领取");
    ui.go.color = state === Get ? "main" : state === Recharge ? "second" : "off";
    ui.go.onTap(() => {
      if (state === Get) this.take(id);
      else if (state === Recharge) showDiamondShopDialog();
      else ShowTips(I18N("已领取"));
    });
  }
  private take(id: number): void {
    // The request takes a list, though a tap claims a single tin.
    claim("DayRcgServer", "TakeReward", { openId: this.inData.openId, ids: [id] });
  }
}
