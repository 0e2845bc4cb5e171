import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Tasks } from "#proto/gen/messages";
import { mergeTasks } from "./tasks/mergeTasks";

interface Scored {
  openId?: number;
  task?: Tasks;
  /** Gifts that are gone. */
  hasTaken: readonly number[];
}

/** Events whose tasks pay with an item that nothing else uses, and where gifts wait for so many of it. */
export abstract class ScoreModel extends BaseModel {
  private readonly records = new Map<number, Scored>();
  protected abstract readonly item: number;

  /** `isUpdate`: only what has changed. */
  setData(list: readonly Scored[], isUpdate = false): void {
    for (const { openId, task, hasTaken } of list) {
      const before = isUpdate ? this.records.get(openId!) : undefined;
      this.records.set(openId!, {
        openId,
        task: mergeTasks(before?.task, task),
        hasTaken: hasTaken.length ? hasTaken : (before?.hasTaken ?? []),
      });
    }
    this.reflashData();
  }
  protected recordOf(openId: number): Scored | undefined {
    return this.records.get(openId);
  }
  get score(): number {
    return getModel("ItemModel").getCountByItemId(this.item);
  }
}
