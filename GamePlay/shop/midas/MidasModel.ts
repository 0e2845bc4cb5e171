import { TalentType } from "#content/talents";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Midas } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { talentValue } from "#shared/talentValue";
import { goldOf, leastFor, MIDAS_VIDEO, touchesADay } from "./midasRules";

/** How often the player has popped gold today. */
export class MidasModel extends BaseModel<undefined, Partial<Midas>> {
  /** What one brings at least. */
  getCurBaseNum(): number | undefined {
    return goldOf(getModel("BattleModel").getStageId());
  }
  getFreeTime(): number {
    return this._baseData.freeTimesLimit ?? 0;
  }
  getFreeTimeUse(): number {
    return this._baseData.freeTimes ?? 0;
  }
  getNowFreeTimes(): number {
    return this.getFreeTime() - this.getFreeTimeUse();
  }
  getAdTime(): number {
    return this._baseData.adTimes ?? 0;
  }
  /** Those for diamonds. */
  getNowBuyTimes(): number {
    return this._baseData.diamondTimes ?? 0;
  }
  getCostByTimes(times: number): number {
    return leastFor(times);
  }
  getDiammonMaxTimes(): number {
    return touchesADay(talentValue(TalentType.GoldTouches));
  }

  checkMidasRed(): boolean {
    if (!SystemUtils.isOpen("midas")) return false;
    return this.getNowFreeTimes() > 0 || getModel("AdvertiseModel").isFree(MIDAS_VIDEO);
  }
}
