/*
 * Keeps, for each run of the activity, how much of every bargain is sold, and decides where red
 * dots are due. Server data comes in through `setData` or `updateGoods`, and both end by telling
 * the listening views. A dot needs a bargain that this player could buy now and a device on which
 * the page has not been seen today. That second condition is shared by all runs.
 */
import { platform } from "#engine/platform";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActDailyDiscount } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { bargainsOf, Offer, offerOf } from "./bargainRules";

/** Of an activity. */
const OPEN = 1;
/** Kept on this device, whoever plays: when the page was first opened today. */
const ENTERED = "DailyDiscount_enter_time";
type Goods = ActDailyDiscount["goods"];

/** Bargains of the server's first days, and what is left of them. */
export class DailyDiscountModel extends BaseModel<undefined> {
  private readonly runs: { [openId: number]: Goods } = {};

  /**
   * An update merges by bargain id, so the answer for day 3 leaves what is known of days 1 and 2.
   * Otherwise a listed run is replaced whole; runs not listed stay in either case.
   */
  setData(all: readonly ActDailyDiscount[], isUpdate: boolean): void {
    for (const { openId = 0, goods } of all)
      this.runs[openId] = isUpdate ? { ...this.runs[openId], ...goods } : (goods ?? {});
    this.reflashData();
  }
  updateGoods(openId: number, goods: Goods): void {
    this.setData([{ openId, goods }] as ActDailyDiscount[], true);
  }
  getActData(openId: number): Goods | undefined {
    return this.runs[openId];
  }

  /**
   * Without a day, the bargains of all days count, older ones included. Rows above the player's
   * level light no dot, nor do rows with unknown goods.
   */
  private isWaiting(openId: number, day?: number): boolean {
    const { actId = 0 } = getModel("ActivityModel").getOpenByOpenId(openId) ?? {};
    const vip = getModel("UserModel").getViplevel();
    const goods = this.runs[openId] ?? {};
    return (
      !this.isSeen() &&
      bargainsOf(actId, day).some((row) => row.vipLimit <= vip && offerOf(row, goods[row.id]) === Offer.Open)
    );
  }
  /** Both of a day: for everybody, and for important customers. */
  getDayData(openId: number, day: number) {
    const { actId = 0 } = getModel("ActivityModel").getOpenByOpenId(openId) ?? {};
    const goods = this.runs[openId] ?? {};
    const rows = bargainsOf(actId, day);
    const leftCfg = rows.find(({ vipLimit }) => !vipLimit);
    const rightCfg = rows.find(({ vipLimit }) => vipLimit);
    return {
      leftCfg,
      rightCfg,
      left: leftCfg && goods[leftCfg.id],
      right: rightCfg && goods[rightCfg.id],
      red: this.isWaiting(openId, day),
    };
  }
  getRedPoint(openId: number): boolean {
    return this.isWaiting(openId);
  }
  getMainRed(): boolean {
    const model = getModel("ActivityModel");
    return Object.keys(this.runs).some((openId) => {
      const { actId } = model.getOpenByOpenId(Number(openId)) ?? {};
      return !!actId && model.getActivtyOpen(actId) === OPEN && this.getRedPoint(Number(openId));
    });
  }

  /** Once a day is enough to call. */
  private isSeen(): boolean {
    // Compared with the start of today: a look at 09:00 this morning counts, one at 23:00 last
    // night doesn't. With nothing stored the 0 lies before any day.
    const now = getModel("UserModel").getServerTime();
    return Number(platform.storage.get(ENTERED) ?? 0) >= DateTool.getOclockime(now);
  }
  keepSeen(): void {
    if (this.isSeen()) return;
    platform.storage.set(ENTERED, String(getModel("UserModel").getServerTime()));
    // The storage tells no view of the change, so the dots go out through this call.
    this.reflashData();
  }
}
