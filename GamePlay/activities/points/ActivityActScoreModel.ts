import { TIP } from "#content/items";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActScore } from "#proto/gen/messages";
import type { Run } from "../pages";
import { reached } from "../scoreRules";
import { type ListedTask, listRows } from "../tasks/listTasks";
import { mergeTasks } from "../tasks/mergeTasks";
import { jarGifts, jarOf } from "./pointRules";

type Known = Pick<Run, "openId" | "actId">;

/** The tip jar: tasks of the day, and what is in it. */
export class ActivityActScoreModel extends BaseModel {
  private readonly jars = new Map<number, ActScore>();

  /** `isUpdate`: only what has changed. */
  setData(list: readonly ActScore[], isUpdate = false): void {
    for (const jar of list) {
      const { openId, hasTaken } = jar;
      const before = isUpdate ? this.jars.get(openId!) : undefined;
      this.jars.set(openId!, {
        openId,
        task: mergeTasks(before?.task, jar.task),
        hasTaken: hasTaken.length ? hasTaken : (before?.hasTaken ?? []),
      });
    }
    this.reflashData();
  }

  get score(): number {
    return getModel("ItemModel").getCountByItemId(TIP);
  }
  tasksOf({ openId, actId }: Known): ListedTask[] {
    return listRows(jarOf(actId).actTask, this.jars.get(openId)?.task);
  }
  /** Whether a gift was taken, or can be. */
  getStageInfo({ openId, actId }: Known, id: number): { taken: boolean; canTaken: boolean } {
    const jar = this.jars.get(openId);
    if (!jar) return { taken: false, canTaken: false };
    const canTaken = reached(jarGifts(actId), this.score, jar.hasTaken).some((gift) => gift.id === id);
    return { taken: jar.hasTaken.includes(id), canTaken };
  }
}
