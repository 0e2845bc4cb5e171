import { CANDY } from "#content/items";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActCarnival } from "#proto/gen/messages";
import type { Run } from "../pages";
import { reached } from "../scoreRules";
import { canClaim, type ListedTask, listRows } from "../tasks/listTasks";
import { mergeTasks } from "../tasks/mergeTasks";
import { daysOfTasks, openDays, partyGifts } from "./partyRules";

/** The welcome party: tasks of seven days, and what the dragon has eaten. */
export class ActivityCarnivalModel extends BaseModel {
  private readonly parties = new Map<number, ActCarnival>();

  /** `isUpdate`: only what has changed. */
  setData(list: readonly ActCarnival[], isUpdate = false): void {
    for (const party of list) {
      const { openId, hasTaken } = party;
      const before = isUpdate ? this.parties.get(openId!) : undefined;
      this.parties.set(openId!, {
        openId,
        task: mergeTasks(before?.task, party.task),
        hasTaken: hasTaken.length ? hasTaken : (before?.hasTaken ?? []),
      });
    }
    this.reflashData();
  }

  get score(): number {
    return getModel("ItemModel").getCountByItemId(CANDY);
  }
  checkItemHasTaken(openId: number, gift: number): boolean {
    return !!this.parties.get(openId)?.hasTaken.includes(gift);
  }
  /** Of a day, from 1 on. */
  tasksOf(openId: number, day: number): ListedTask[] {
    return listRows(daysOfTasks()[day - 1]!, this.parties.get(openId)?.task);
  }
  openDays(openId: number): number {
    const run = getModel("ActivityModel").getOpenByOpenId(openId);
    return run ? openDays(run, getModel("UserModel").getServerTime()) : 0;
  }
  giftsDue(openId: number): number[] {
    return reached(partyGifts(), this.score, this.parties.get(openId)?.hasTaken ?? []).map(({ id }) => id);
  }

  getRedPoint({ openId }: Pick<Run, "openId">): boolean {
    if (!this.parties.has(openId)) return false;
    const days = Array.from({ length: this.openDays(openId) }, (_, i) => i + 1);
    return this.giftsDue(openId).length > 0 || days.some((day) => canClaim(this.tasksOf(openId, day)));
  }
}
