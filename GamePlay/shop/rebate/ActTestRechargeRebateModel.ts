/*
 * Keeps the rebate runs, whether the reward is taken, and the payments and gifts that the page
 * fetched. `setData` and `setHasGetReward` end in `reflashData`; the setters for payments and
 * gifts don't, so the page draws itself after calling them.
 */
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActRebate, Item, RechargeInfo } from "#proto/gen/messages";

const OPEN = 1;

/** What whoever paid while the game was tried out gets back. */
export class ActTestRechargeRebateModel extends BaseModel<undefined> {
  private readonly runs = new Map<number, ActRebate>();
  private isTaken = false;
  private infos: readonly RechargeInfo[] = [];
  private rewards: readonly Item[] = [];

  setData(runs: readonly ActRebate[]): void {
    // A run with a known `openId` replaces the old one; runs that aren't in the list stay.
    for (const run of runs) this.runs.set(run.openId!, run);
    this.reflashData();
  }
  /** On its tab. */
  getRedPoint(): boolean {
    return this.runs.size > 0 && !this.isTaken;
  }
  getMainRedPoint(): boolean {
    const activities = getModel("ActivityModel");
    const isOpen = (openId: number) => {
      const run = activities.getOpenByOpenId(openId);
      // Stricter than the tab's point, which any stored run lights: here the `ActivityModel` must
      // know the run and report it open.
      return !!run && activities.getActivtyOpen(run.actId!) === OPEN;
    };
    return !this.isTaken && [...this.runs.keys()].some(isOpen);
  }

  /** Until the game is closed; then the server is asked again. */
  setHasGetReward(isTaken: boolean): void {
    this.isTaken = isTaken;
    this.reflashData();
  }
  getHasGetReward(): boolean {
    return this.isTaken;
  }
  setRechargeInfo(infos: readonly RechargeInfo[]): void {
    this.infos = infos;
  }
  getRechargeInfo(): readonly RechargeInfo[] {
    return this.infos;
  }
  setRechargeReward(rewards: readonly Item[]): void {
    this.rewards = rewards;
  }
  getRechargeReward(): readonly Item[] {
    return this.rewards;
  }
}
