/*
 * Keeps one record for each openId and answers what the screen and the red dot ask about it. Data
 * comes in through setData; the answers are computed at each call from the record, the server's
 * date and monthRules, and nothing derived is stored.
 */
import type { MonthGift } from "#content/tables/activities/signCount";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import {
  chancesLeft,
  cookiesDue,
  dateOf,
  daysOf,
  giftsDue,
  type Month,
  previewOf,
  SIGN_ITEM_Status,
  statusOf,
  type Today,
} from "./monthRules";

/** What the line below the tray says. */
export enum SIGN_BUQIAN_Status {
  /** Days are missing: how many can be made up for. */
  showNum = 1,
  /**
   * The signed days have caught up with today's date.
   */
  fullSign,
  /** No more today. */
  hasOpt,
}
/**
 * Shared by all who ask for an unknown openId, so it must not be changed.
 */
const none: Month = { dayRewards: {} };

/** A cookie for each day of the month. */
export class MonthSignModel extends BaseModel {
  private readonly months = new Map<number, Month>();

  /** `isUpdate`: only what has changed. */
  setData(list: readonly Month[], isUpdate = false): void {
    for (const month of list) {
      const { openId = 0 } = month;
      const before = isUpdate ? this.months.get(openId) : undefined;
      // The two inner objects are merged by themselves, because a plain spread would replace them:
      // an update with row 502 alone keeps row 501. Within one row the new entry replaces the old.
      this.months.set(openId, {
        ...before,
        ...month,
        dayRewards: { ...before?.dayRewards, ...month.dayRewards },
        retroactive: { ...before?.retroactive, ...month.retroactive },
      });
    }
    this.reflashData();
  }
  getActData(openId: number): Month {
    return this.months.get(openId) ?? none;
  }

  /** The server's day. */
  get today(): Today {
    const user = getModel("UserModel");
    return dateOf(user.getServerTime(), user.getServerTimeZone());
  }
  getRetroStatus(openId: number): SIGN_BUQIAN_Status {
    const { retroactive, totalSignIn = 0 } = this.getActData(openId);
    // Comes first: after one was made up today, the number of missing days no longer matters.
    if (retroactive?.used) return SIGN_BUQIAN_Status.hasOpt;
    return this.today.day > totalSignIn ? SIGN_BUQIAN_Status.showNum : SIGN_BUQIAN_Status.fullSign;
  }
  /** There are ways to earn chances, and not all have been used. */
  checkCanRoac(openId: number): boolean {
    const { actnum, pay } = previewOf(this.today);
    const { usedNum = 0 } = this.getActData(openId).retroactive ?? {};
    // Compares with all chances the month can offer, not with those earned so far: with 3 for
    // activity and 2 for purchases it turns false at the fifth use.
    return SystemUtils.isOpen("taskDaily") && usedNum < actnum + pay.length;
  }
  statuses(openId: number): SIGN_ITEM_Status[] {
    const { today } = this;
    const canMakeUp = this.checkCanRoac(openId);
    return daysOf(today).map((row) => statusOf(this.getActData(openId), row, today, canMakeUp));
  }

  giftsDue(openId: number): MonthGift[] {
    return giftsDue(this.getActData(openId), this.today);
  }

  /**
   * A missed day raises the dot only while a chance is left; cookies and gifts that are due raise
   * it by themselves.
   */
  getRedPoint(openId: number): boolean {
    const month = this.getActData(openId);
    return (
      cookiesDue(month, this.today, getModel("UserModel").getViplevel()).length > 0 ||
      this.giftsDue(openId).length > 0 ||
      (chancesLeft(month) > 0 && this.statuses(openId).includes(SIGN_ITEM_Status.reOpt))
    );
  }
}
