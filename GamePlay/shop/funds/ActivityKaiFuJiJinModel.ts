import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActFund, Job } from "#proto/gen/messages";
import { type Fund, fundOf, isFreeTaken, isPaidTaken, rowsDue, rowsOf, stageOf } from "./fundRules";

/** Funds of this player, by their runs: bought or not, rows taken, and the stage that counts. */
export class ActivityKaiFuJiJinModel extends BaseModel {
  private readonly funds = new Map<number, Fund>();

  /** Whole records, or what has changed of them. */
  setData(records: readonly ActFund[]): void {
    for (const { openId = 0, task, payRewards, recharge } of records) {
      if (!getModel("ActivityModel").getOpenByOpenId(openId)) continue;
      const before = this.funds.get(openId);
      const jobs = new Map([...(before?.jobs ?? []), ...(task?.jobs ?? [])].map((job) => [job.id, job]));
      this.funds.set(openId, {
        jobs: [...jobs.values()],
        payRewards: { ...before?.payRewards, ...payRewards },
        recharge: recharge || before?.recharge,
      });
    }
    this.reflashData();
  }
  getDataByOpenId(openId: number): Fund | undefined {
    return this.funds.get(openId);
  }
  getSingleDataByOpenIdAndfunId(openId: number, row: number): Job | undefined {
    return this.funds.get(openId)?.jobs.find(({ id }) => id === row) as Job | undefined;
  }
  getCurProgByOpenId(openId: number): number | undefined {
    const fund = this.funds.get(openId);
    return fund && stageOf(fund);
  }
  getRechargeStatusByOpenId(openId: number): boolean {
    return !!this.funds.get(openId)?.recharge;
  }
  getFreeStatusByOpenIdAndfunId(openId: number, row: number): boolean {
    const fund = this.funds.get(openId);
    return !!fund && isFreeTaken(fund, row);
  }
  getNoFreeStatusByOpenIdAndfunId(openId: number, row: number): boolean {
    const fund = this.funds.get(openId);
    return !!fund && isPaidTaken(fund, row);
  }

  getRedPoint(openId: number): boolean {
    const fund = this.funds.get(openId);
    const { actId } = getModel("ActivityModel").getOpenByOpenId(openId) ?? {};
    return !!fund && !!actId && rowsDue(rowsOf(fundOf(actId)), fund).length > 0;
  }
  getMainRed(): boolean {
    const open = getModel("ActivityModel").getTreats();
    return open.some(({ openId }) => this.getRedPoint(openId));
  }
  /** The gifts for everybody that belong to a fund, while they can be seen. */
  welfareOf(actId: number): { actId: number; openId: number } | undefined {
    const { welfare = 0 } = fundOf(actId);
    const activities = getModel("ActivityModel");
    const run = activities.getOpenByOpenId(welfare);
    return run?.actId && activities.getBigWfActDataById(run.actId).isOpen
      ? { actId: run.actId, openId: welfare }
      : undefined;
  }
  getWelfareRed(actId: number): boolean {
    const welfare = this.welfareOf(actId);
    return !!welfare && getModel("ActivityNormalActModel").checkSingleRedPoint(welfare);
  }
}
