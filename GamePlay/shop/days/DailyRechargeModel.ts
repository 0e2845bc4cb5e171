/*
 * Holds the server's record of each run and turns it into states for the page and the red dots.
 * The counting itself is done by the functions of `tinRules`; this class hands them the activity,
 * the record and the start of today. Whole records come through `setData`, later changes through
 * `updateData`, and both tell the views. A run not heard of yet counts as an empty record.
 */
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActDayRcg } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { earned, hasFreeDrink, hasPaidToday, shownDay, TINS, tinsOf, waiting } from "./tinRules";

export enum DailyRechargeState {
  No,
  /** Today has no tin yet. */
  Recharge,
  /**
   * At least one earned tin has not been taken.
   */
  Get,
  /**
   * Nothing to take, and nothing more to earn today.
   */
  IsGet,
}
export enum DailyRechargeItemState {
  No,
  /**
   * Earned and taken.
   */
  IsGet,
  /**
   * Earned, not taken yet.
   */
  CanGet,
  /**
   * Not earned yet.
   */
  NoCanGet,
}

/** Days with a purchase, and what they have brought. */
export class DailyRechargeModel extends BaseModel<undefined> {
  private readonly runs: { [openId: number]: ActDayRcg } = {};

  setData(all: readonly ActDayRcg[]): void {
    for (const run of all) this.runs[run.openId!] = run;
    this.reflashData();
  }
  /** Of a known run only its items are told. */
  updateData(changes: readonly ActDayRcg[]): void {
    for (const run of changes) {
      const known = this.runs[run.openId!];
      // The days, the taken ids and the times of a known run stay as they were, whatever the
      // change says of them.
      if (known) known.items = { ...known.items, ...run.items };
      else this.runs[run.openId!] = run;
    }
    this.reflashData();
  }
  private record(openId: number): Partial<ActDayRcg> {
    return this.runs[openId] ?? {};
  }
  private actOf(openId: number): number {
    return getModel("ActivityModel").getOpenByOpenId(openId)?.actId ?? 0;
  }
  private get today(): number {
    return DateTool.getOclockime(getModel("UserModel").getServerTime());
  }

  getDailyRechargeState(openId: number): DailyRechargeState {
    const [act, record] = [this.actOf(openId), this.record(openId)];
    // Waiting tins go first: with five earned and four taken the answer is `Get`. Once all five
    // are taken it is `IsGet`, even on a day without a purchase.
    if (waiting(act, record).length) return DailyRechargeState.Get;
    const isFull = earned(act, record).length === tinsOf(act).length;
    return isFull || hasPaidToday(record, this.today) ? DailyRechargeState.IsGet : DailyRechargeState.Recharge;
  }
  /** Of a day, counted from 1. */
  getDailyRechargeStateById(openId: number, day: number): DailyRechargeItemState {
    const [act, record] = [this.actOf(openId), this.record(openId)];
    const id = tinsOf(act)[day - 1]!;
    // With two tins earned and the first taken, day 1 is `IsGet`, day 2 `CanGet` and day 3
    // `NoCanGet`.
    if (!earned(act, record).includes(id)) return DailyRechargeItemState.NoCanGet;
    return record.takenIds?.includes(id) ? DailyRechargeItemState.IsGet : DailyRechargeItemState.CanGet;
  }
  getShowDay(openId: number): number {
    return shownDay(this.actOf(openId), this.record(openId), this.today);
  }
  isCanGetEveryDayReward(openId: number): boolean {
    return hasFreeDrink(this.record(openId), this.today);
  }
  getRedPoint(openId: number): boolean {
    // The free drink alone is enough, so a dot returns each day even without a purchase.
    return waiting(this.actOf(openId), this.record(openId)).length > 0 || this.isCanGetEveryDayReward(openId);
  }
  getMainRed(): boolean {
    const model = getModel("ActivityModel");
    return Object.keys(this.runs).some((id) => {
      const { actId } = model.getOpenByOpenId(Number(id)) ?? {};
      // Runs that are no longer open or belong to another type of activity light nothing.
      return !!actId && model.getCommonAcOpenDataByAcID(actId).acType === TINS && this.getRedPoint(Number(id));
    });
  }
}
