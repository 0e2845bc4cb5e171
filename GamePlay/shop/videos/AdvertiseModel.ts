import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { BaseModel } from "#main/BaseModel";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { hideFingerLayer, showFingerLayer } from "#uikit/overlays/finger";
import { type RewardRecord, showRewardView } from "#uikit/rewards";
import { GameSdkManager } from "../../sdk/GameSdkManager";
import { adFingerType, fingers } from "./fingers";

/** Without a limit for whoever is spared the videos. */
const ENDLESS = 7;
const [TOO_EARLY, CLOSED_EARLY, NONE] = [2, "COMMON_TIPS_3", "COMMON_TIPS_2"] as const;

/** Rewarded videos, each a row of advertiseAdd. */
export class AdvertiseModel extends BaseModel<undefined> {
  adFingerType = adFingerType.None;

  /** The server shows this one. */
  isOffered(ad: number): boolean {
    const row = tab.advertiseAdd[ad];
    return !!row && SystemUtils.systemSwitch(row.systemSwitch);
  }
  /** How often it was seen today, and how often it pays a day. */
  getAdTimes(ad: number): number {
    return getModel("UserModel").getWatchAdvTimes(ad);
  }
  getAdMaxTimes(ad: number): number {
    return tab.advertiseAdd[ad]?.time ?? 0;
  }
  /** How often it still pays today. */
  getAdLeft(ad: number): number {
    return this.isOffered(ad) ? Math.max(this.getAdMaxTimes(ad) - this.getAdTimes(ad), 0) : 0;
  }
  /** Its reward can be had without a video: only that calls for attention. */
  isFree(ad: number): boolean {
    return getModel("MonthModel").getBuyMonthCardCanFreeAd() && this.getAdLeft(ad) > 0;
  }

  isEndless(ad: number): boolean {
    return ad === ENDLESS && getModel("MonthModel").getBuyMonthCardCanFreeAd();
  }

  /** What the cinema lists: those that are seen there, then those that it leads to. */
  getStoreAds(): number[] {
    const { passStage: gold } = getModel("StageModel").getCoinData();
    const { passStage: performance } = getModel("StageModel").getKpiData();
    const sweeps: { [ad: number]: number | undefined } = { 14: gold, 15: performance };
    const rows = Object.keys(tab.advertiseAdd).map((ad) => ({ ad: Number(ad), ...tab.advertiseAdd[Number(ad)]! }));
    return rows
      .filter(({ ad, rank, jumpSystem }) => {
        if (!rank || !this.isOffered(ad) || (ad in sweeps && !sweeps[ad])) return false;
        return !jumpSystem || SystemUtils.isOpen(jumpSystem);
      })
      .sort((a, b) => Number(!!a.jumpSystem) - Number(!!b.jumpSystem) || b.rank! - a.rank!)
      .map(({ ad }) => ad);
  }
  /** The one without a limit always waits, and says nothing. */
  hasFreeAd(): boolean {
    return this.getStoreAds().some((ad) => ad !== ENDLESS && this.isFree(ad));
  }

  /** From a button: says why there is none. `place` is its name for the platform. */
  watch(ad: number, place?: string): void {
    if (!this.isOffered(ad)) return ShowTips(Lang(NONE));
    if (!this.getAdLeft(ad) && !this.isEndless(ad)) return ShowTips(I18N("广告次数已用完"));
    this.playAd(ad, undefined, undefined, undefined, place);
  }
  /** Shows it, then what it paid. Without `send` the caller asks for the reward in `done`. */
  playAd(ad: number, type?: RewardRecord["type"], send = true, done: () => void = () => {}, place = "AdShop"): void {
    GameSdkManager.Instance().showRewardVideoAd(place, (earned, end) => {
      if (!earned) return ShowTips(Lang(end === TOO_EARLY ? CLOSED_EARLY : NONE));
      if (!send) return done();
      ask("PlayerServer", "WatchAdvWithRewards", { id: ad }, ({ show }) => {
        showRewardView({ rewardData: show, type });
        done();
      });
    });
  }

  getadFingerTypeById(ad: number): adFingerType {
    return fingers[ad] ?? adFingerType.None;
  }
  /** Points at the button, if the player was sent here for it. */
  showADGuide(button: Node | undefined, type: adFingerType): void {
    if (!button || this.adFingerType !== type) return;
    this.adFingerType = adFingerType.None;
    showFingerLayer(button, { scale: 0.7, angle: -17 }, hideFingerLayer);
  }
}
