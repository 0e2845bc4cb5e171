/*
 * Answers what the page and its red dot ask about the party. Tasks and gifts come from the tables,
 * what is done or taken from the player's record of the run, and the open days from the server's
 * time. Without a record nothing counts as taken.
 */
import { CANDY } from "#content/items";
import { getModel } from "#main/ModelManager";
import type { Run } from "../pages";
import { ScoreModel } from "../ScoreModel";
import { reached } from "../scoreRules";
import { canClaim, type ListedTask, listRows } from "../tasks/listTasks";
import { daysOfTasks, openDays, partyGifts } from "./partyRules";

/** The welcome party: tasks of seven days, and what the dragon has eaten. */
export class ActivityCarnivalModel extends ScoreModel {
  protected readonly item = CANDY;

  checkItemHasTaken(openId: number, gift: number): boolean {
    return !!this.recordOf(openId)?.hasTaken.includes(gift);
  }
  /** Of a day, from 1 on. */
  tasksOf(openId: number, day: number): ListedTask[] {
    // Days count from 1, the table from 0, so `day` must be one that the table has.
    return listRows(daysOfTasks()[day - 1]!, this.recordOf(openId)?.task);
  }
  openDays(openId: number): number {
    const run = getModel("ActivityModel").getOpenByOpenId(openId);
    return run ? openDays(run, getModel("UserModel").getServerTime()) : 0;
  }
  giftsDue(openId: number): number[] {
    return reached(partyGifts(), this.score, this.recordOf(openId)?.hasTaken ?? []).map(({ id }) => id);
  }

  /**
   * No record, no dot. Otherwise one gift that is due is enough, or one claimable task of a day
   * already open.
   */
  getRedPoint({ openId }: Pick<Run, "openId">): boolean {
    if (!this.recordOf(openId)) return false;
    const days = Array.from({ length: this.openDays(openId) }, (_, i) => i + 1);
    return this.giftsDue(openId).length > 0 || days.some((day) => canClaim(this.tasksOf(openId, day)));
  }
}
