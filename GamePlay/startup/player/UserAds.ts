import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { AdInfo } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { mergeChanges } from "./mergeChanges";
import { UserVip } from "./UserVip";

/** Switches the store of videos on. */
const STORE = 12;
/** Kept on this device: the player has seen that store. */
const SEEN = "AdStoreEnterRed";
const MILESTONE = 1;

/** Rewarded videos. */
export class UserAds extends UserVip {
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
  /** The store of videos is new, or has something to give. */
  getWatchAdvInfoTimesRRed(): boolean {
    const isNew = !getLoaclDataWithUId(SEEN) && SystemUtils.systemSwitch(STORE);
    if (isNew && SystemUtils.isOpen("advertiseStore")) return true;
    if (getModel("AdvertiseModel").hasFreeAd()) return true;
    const row = tab.adCount[MILESTONE];
    if (!row || this.getWatchAdvInfoTimesReward()[MILESTONE]) return false;
    const { todayTimes = 0, totalTiems = 0 } = this.getWatchAdvInfo().times ?? {};
    return (row.cycle ? todayTimes : totalTiems) >= row.count;
  }
  updateAdvTimes(changes: AdInfo): void {
    this._baseData.adRI = mergeChanges(this._baseData.adRI, changes);
    this.reflashData("updateAdvTimes");
  }
}
