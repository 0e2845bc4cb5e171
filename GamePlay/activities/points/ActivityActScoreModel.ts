import { TIP } from "#content/items";
import type { Run } from "../pages";
import { ScoreModel } from "../ScoreModel";
import { reached } from "../scoreRules";
import { type ListedTask, listRows } from "../tasks/listTasks";
import { jarGifts, jarOf } from "./pointRules";

type Known = Pick<Run, "openId" | "actId">;

/** The tip jar: tasks of the day, and what is in it. */
export class ActivityActScoreModel extends ScoreModel {
  protected readonly item = TIP;

  tasksOf({ openId, actId }: Known): ListedTask[] {
    return listRows(jarOf(actId).actTask, this.recordOf(openId)?.task);
  }
  /** Whether a gift was taken, or can be. */
  getStageInfo({ openId, actId }: Known, id: number): { taken: boolean; canTaken: boolean } {
    const { hasTaken } = this.recordOf(openId) ?? {};
    if (!hasTaken) return { taken: false, canTaken: false };
    const canTaken = reached(jarGifts(actId), this.score, hasTaken).some((gift) => gift.id === id);
    return { taken: hasTaken.includes(id), canTaken };
  }
}
