/*
 * Keeps each run's week by `openId`, merges updates into it and tells from it whether a gift
 * waits.
 */
import { BaseModel } from "#main/BaseModel";
import type { Run } from "../pages";
import { daysDue, type GroupWeek, weekOf } from "./groupRules";

/**
 * Stands for a run nobody has heard of, so readers needn't check for undefined.
 */
const none: GroupWeek = { signDays: [], reSignDays: [] };

/** The week of a group. */
export class ActCampSignModel extends BaseModel {
  private weeks = new Map<number, GroupWeek>();

  /** `isUpdate`: only what has changed. */
  setData(list: readonly GroupWeek[], isUpdate = false): void {
    if (!isUpdate) this.weeks = new Map();
    for (const week of list) {
      const { signDays, reSignDays, ...days } = week;
      const before = this.weeks.get(week.openId!) ?? none;
      // An empty list counts as unchanged: if days 1 and 2 are taken and an update brings only a
      // new `openDays`, they stay taken.
      this.weeks.set(week.openId!, {
        ...before,
        ...days,
        signDays: signDays.length ? signDays : before.signDays,
        reSignDays: reSignDays.length ? reSignDays : before.reSignDays,
      });
    }
    this.reflashData();
  }
  getSignData(openId: number): GroupWeek {
    return this.weeks.get(openId) ?? none;
  }
  getMainRed({ openId, actId }: Pick<Run, "openId" | "actId">): boolean {
    return daysDue(this.getSignData(openId), weekOf(actId).length).length > 0;
  }
}
