import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Recharge, S_NotifyRecharge } from "#proto/gen/messages";
import type { Survey } from "./minors";

/** What the player has bought. Announces each purchase with all that came of it. */
export class RechargeModel extends BaseModel<S_NotifyRecharge, Partial<Recharge>> {
  private survey: Survey | undefined;
  private readonly celebrated = new WeakSet<object>();

  setData(record: Recharge): void {
    this._baseData = record;
  }
  /** Always all of them: what is not named was never bought. */
  updateData(changes: Recharge): void {
    if (Object.hasOwn(changes, "times")) this._baseData = changes;
  }
  getRechargeTimes(): Recharge["times"] | undefined {
    return this._baseData.times;
  }
  /** How often the player bought this, a row of recharge. */
  getRechargeTimesById(id: number): number {
    return this._baseData.times?.[id] ?? 0;
  }

  /** What the platform knows of the player's age and payments. */
  setSdkData(survey: Survey): void {
    this.survey = survey;
  }
  getSdkData(): Survey | undefined {
    return this.survey;
  }

  /** True for the first who asks: screens below hear of a purchase only when they are on top again. */
  celebrates(grant: S_NotifyRecharge): boolean {
    if (this.celebrated.has(grant)) return false;
    this.celebrated.add(grant);
    return true;
  }

  setRefresh(grant: S_NotifyRecharge): void {
    this.reflashData(grant);
    this.checkSendPayMsgToWorld(grant);
  }
  checkSendPayMsgToWorld({ rechargeId }: S_NotifyRecharge): void {
    const told = Object.entries(tab.chatsystem).find(([, row]) => row!.open && row!.rechargeId === rechargeId);
    if (rechargeId && told) getModel("ChatModel").sendSystemItem(told[0]);
  }
}
