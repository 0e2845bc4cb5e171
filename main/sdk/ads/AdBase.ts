import { AdConfigInfo } from "../records";
import { SdkBase } from "../SdkBase";

export const emAdPlacement = { TOP: 0, MIDDLE: 1, BOTTOM: 2 } as const;
export type AdPlacement = (typeof emAdPlacement)[keyof typeof emAdPlacement];

/** Steps of a rewarded video, as the statistics know them. */
export const emVideoState = { None: 0, Load: 1, ShowSuccess: 2, Close: 3, SeeFinish: 4, NoAd: 5 } as const;

/** What a platform shows; by itself nothing. A kind without a unit id is not configured. */
export class AdBase extends SdkBase {
  Init(): void {}
  UnInit(): void {}
  isCanUseBannerAd(): boolean {
    return !!AdConfigInfo.bannerUnitId;
  }
  isCanUseRewardedVideoAd(): boolean {
    return !!AdConfigInfo.rewardUnitId;
  }
  isCanUseInterstitialAd(): boolean {
    return !!AdConfigInfo.insertUnitId;
  }
  isCanUseCustomAd(): boolean {
    return !!AdConfigInfo.customGridUnitId;
  }
  async loadBannerAd(_unitId: string, _placement: AdPlacement): Promise<void> {}
  async showBannerAd(_show: boolean): Promise<void> {}
  async loadRewardedVideoAd(_unitId: string): Promise<void> {}
  /** Ends when the video was watched to its end. */
  async showRewardedVideoAd(_scene: string, _unitId: string): Promise<void> {}
  async loadInterstitialAd(_unitId: string): Promise<void> {}
  async showInterstitialAd(): Promise<void> {}
  async loadCustomAd(_unitId: string): Promise<void> {}
  async showCustomAd(_show: boolean): Promise<void> {}
  isCustomAdShow(): boolean {
    return false;
  }
  destroy(): void {}
}
