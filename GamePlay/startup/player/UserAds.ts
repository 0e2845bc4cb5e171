import type { AdInfo } from "#proto/gen/messages";
import { mergeChanges } from "./mergeChanges";
import { UserRecord } from "./UserRecord";

/** From this VIP level on, the next badge. */
const badges = [
  [13, 5],
  [10, 4],
  [7, 3],
  [4, 2],
] as const;

/** Rewarded videos and the VIP badge. */
export class UserAds extends UserRecord {
  getWatchAdvInfo(): Partial<AdInfo> {
    return this._baseData.adRI ?? {};
  }
  /** How often today. */
  getWatchAdvTimes(adId: number): number {
    return this.getWatchAdvInfo().adInfos?.[adId] ?? 0;
  }
  getWatchAdvInfoTimesReward(): AdInfo["timesReward"] {
    return this.getWatchAdvInfo().timesReward ?? {};
  }
  updateAdvTimes(changes: AdInfo): void {
    this._baseData.adRI = mergeChanges(this._baseData.adRI, changes);
    this.reflashData("updateAdvTimes");
  }
  getVipBgPath(level: number): string {
    const badge = badges.find(([from]) => level >= from)?.[1] ?? 1;
    return `tex/ui/icon1/icon20_${badge}/spriteFrame`;
  }
}
