// Advertisements, one at a time: each is loaded before it is shown, and the next video as soon as one has ended.
import type { SdkRejection } from "../events";
import type { GaBase } from "../ga/GaBase";
import { emTimerRecordKeys, SdkTimerRecord } from "../ga/SdkTimerRecord";
import { AdConfigInfo, StateInfo } from "../records";
import { SdkSingleton } from "../SdkSingleton";
import { type AdBase, type AdPlacement, emAdPlacement, emVideoState } from "./AdBase";

/** Kinds to load ahead; add them up. */
export const emCacheAdType = { Reward: 1, Banner: 2, Insert: 4, CustomGrid: 8 } as const;

type Kind = keyof typeof emCacheAdType;
/**
 * How each kind is checked and loaded. Unit ids are read when the functions run, so a
 * configuration that arrives later still counts. Only banners use the placement.
 */
const kinds: Record<Kind, { can(ad: AdBase): boolean; load(ad: AdBase, placement: AdPlacement): Promise<void> }> = {
  Reward: {
    can: (ad) => ad.isCanUseRewardedVideoAd(),
    load: (ad) => ad.loadRewardedVideoAd(AdConfigInfo.rewardUnitId),
  },
  Banner: {
    can: (ad) => ad.isCanUseBannerAd(),
    load: (ad, placement) => ad.loadBannerAd(AdConfigInfo.bannerUnitId, placement),
  },
  Insert: {
    can: (ad) => ad.isCanUseInterstitialAd(),
    load: (ad) => ad.loadInterstitialAd(AdConfigInfo.insertUnitId),
  },
  CustomGrid: {
    can: (ad) => ad.isCanUseCustomAd(),
    load: (ad) => ad.loadCustomAd(AdConfigInfo.customGridUnitId),
  },
};
/** Milliseconds after which nobody waits for a video any more. */
const LONGEST = 90_000;

const refusal = (errMsg: SdkRejection["errMsg"], errData: unknown = ""): SdkRejection => ({ errMsg, errData });

export class SdkAdManager extends SdkSingleton {
  /** From the tap to the end of a rewarded video. */
  isShowing = false;
  private adComponent?: AdBase;
  private ga?: GaBase;
  /**
   * Kinds whose latest load ended well. cache takes a kind out before loading and puts it back
   * after success, so a failed load leaves it out.
   */
  private readonly ready = new Set<Kind>();

  Setup(ad?: AdBase, ga?: GaBase): void {
    this.adComponent = ad;
    this.ga = ga;
    this.isShowing = false;
    this.ready.clear();
  }

  /** What can show one now. */
  private get ad(): AdBase {
    if (!this.adComponent) throw refusal("Sdk_Ad_Not_Init");
    if (!StateInfo.networkConnected) throw refusal("SDK_Net_Error", "net is not connect");
    return this.adComponent;
  }
  private async cache(kind: Kind, placement: AdPlacement = emAdPlacement.BOTTOM): Promise<void> {
    // Read first: the getter throws without a component or network, and the mark in ready then
    // stays untouched.
    const { ad } = this;
    this.ready.delete(kind);
    if (!kinds[kind].can(ad)) throw refusal("Sdk_Ad_Not_Support", kind);
    await kinds[kind].load(ad, placement);
    this.ready.add(kind);
  }
  /** Whoever loads ahead does not care how it went. */
  cacheAds(flags: number): this {
    // Each flag is one bit: 5 is 1 + 4 and loads Reward and Insert, while 5 & 2 and 5 & 8 are 0.
    // The loads run side by side and nobody waits for them.
    for (const kind of Object.keys(emCacheAdType) as Kind[])
      if (flags & emCacheAdType[kind]) this.cache(kind).catch(() => {});
    return this;
  }

  // ---- rewarded videos ----
  /** Ends when the player has earned the reward. */
  async showRewardVideoAd(scene: string): Promise<void> {
    const { ad } = this;
    // Outside the try on purpose: a refused second call must not run the finally, which would
    // clear isShowing for the video still playing.
    if (this.isShowing) throw refusal("Sdk_Ad_Show_Repeat_Error");
    this.isShowing = true;
    let late: ReturnType<typeof setTimeout> | undefined;
    try {
      // Covers loading as well as watching. The race does not stop a play that loses; it goes on
      // in the background, and only the caller gets Sdk_Ad_Time_Error.
      const tooLong = new Promise<never>((_, fail) => {
        late = setTimeout(fail, LONGEST, refusal("Sdk_Ad_Time_Error"));
      });
      await Promise.race([this.play(ad, scene), tooLong]);
    } finally {
      clearTimeout(late);
      this.isShowing = false;
    }
  }
  private async play(ad: AdBase, scene: string): Promise<void> {
    // Stands before the try, so a load that fails here is not followed at once by another one in
    // the finally.
    if (!this.ready.has("Reward")) await this.cacheVideo(scene);
    this.report(scene, emVideoState.Load, "load");
    try {
      await ad.showRewardedVideoAd(scene, AdConfigInfo.rewardUnitId);
      this.report(scene, emVideoState.SeeFinish, "finish");
    } catch (e) {
      if ((e as SdkRejection).errMsg === "Sdk_Ad_Close_Reward") this.report(scene, emVideoState.Close, "close");
      // Whatever went wrong, the caller sees Sdk_Ad_Close_Reward and finds the real cause in
      // errData. Only a true close is reported as Close.
      throw refusal("Sdk_Ad_Close_Reward", e);
    } finally {
      // Not awaited, so the reward does not wait for the next video. cacheVideo has already
      // reported a failure.
      this.cacheVideo(scene).catch(() => {});
    }
  }
  private async cacheVideo(scene: string): Promise<void> {
    try {
      await this.cache("Reward");
    } catch (e) {
      const { errMsg, errCode, errData } = e as SdkRejection;
      this.report(scene, emVideoState.NoAd, errMsg, errCode, errData);
      // Passed on because play must not show a video that did not load.
      throw e;
    }
  }
  private report(scene: string, state: number, info: string, code?: unknown, data?: unknown): void {
    this.ga?.trackAdEvent(scene, AdConfigInfo.rewardUnitId, state, info, code, data);
  }

  // ---- all others ----
  async showBannerAd(placement: AdPlacement = emAdPlacement.BOTTOM): Promise<void> {
    // The placement counts only when a banner is loaded here; one that is ready is shown as it was
    // loaded. hideBannerAd removes the mark, so the next show loads again and can choose another
    // place.
    if (!this.ready.has("Banner")) await this.cache("Banner", placement);
    await this.ad.showBannerAd(true);
  }
  async hideBannerAd(): Promise<void> {
    this.ready.delete("Banner");
    // Uses adComponent and not the getter, so hiding also works offline and does nothing when no
    // component is set.
    await this.adComponent?.showBannerAd(false);
  }
  async showCustomAd(): Promise<void> {
    if (!this.ready.has("CustomGrid")) await this.cache("CustomGrid");
    await this.ad.showCustomAd(true);
  }
  async hideCustomAd(): Promise<void> {
    this.ready.delete("CustomGrid");
    await this.adComponent?.showCustomAd(false);
  }
  /** Neither right after the start nor soon after another one. */
  async showInstertAd(): Promise<void> {
    const { ad } = this;
    const { insertCanShowSinceStart, insertDelta } = AdConfigInfo;
    const timers = SdkTimerRecord.getInstance();
    const [started, last] = [timers.get(emTimerRecordKeys.Game_Start), timers.get(emTimerRecordKeys.Show_Insert_Ad)];
    // A time equal to the limit is enough: with a limit of 30, 29 is refused and 30 goes on. The
    // same holds for insertDelta below.
    if (started < insertCanShowSinceStart)
      throw refusal("Sdk_Ad_Time_Error", `${started} 小于允许首次展示插屏时间 ${insertCanShowSinceStart}`);
    if (last < insertDelta) throw refusal("Sdk_Ad_Time_Error", `${last} 间隔小于允许展示插屏时间 ${insertDelta}`);
    if (!this.ready.has("Insert")) await this.cache("Insert");
    await ad.showInterstitialAd();
    // Started only after the showing succeeded, so a failed one does not delay the next try.
    timers.start(emTimerRecordKeys.Show_Insert_Ad);
    this.cacheAds(emCacheAdType.Insert);
  }
}
