/*
 * Counts a treat as had if it was noted here after a claim or if a task in the event's record is
 * marked as taken; either is enough.
 */
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";

/** Whose treat the player has had. */
export class ActLinkageModel extends BaseModel {
  private readonly bought = new Set<number>();

  getBought(openId: number): boolean {
    const tasks = getModel("ActivityNormalActModel").getActDataByOpenId(openId)?.task?.jobs ?? [];
    return this.bought.has(openId) || tasks.some(({ hasTake }) => hasTake);
  }
  setBought(openId: number): void {
    this.bought.add(openId);
    this.reflashData();
  }
}
