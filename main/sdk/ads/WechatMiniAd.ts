/*
 * Loads and shows four kinds of advertisement of the WeChat mini-game runtime: rewarded video,
 * interstitial, banner and custom. A load method creates the ad, waits in `loaded` until it can be
 * shown and only then stores it, so a show without a finished load rejects with
 * `Sdk_Ad_Not_Instantiate`. Videos and interstitials run through `played`, which settles when the
 * ad closes. Banners and custom ads are wrapped in `Overlay`, which copes with a hide that
 * overtakes a show.
 */
import type { SdkRejection } from "../events";
import { type WxAd, type WxAdError, wx } from "../wx";
import { AdBase, type AdPlacement, emAdPlacement, emVideoState } from "./AdBase";

/** Seconds between two pictures of a banner, and its part of the window's width by the phone's shape. */
const REFRESH = 30;
const WIDTH = { long: 0.7, tablet: 0.6, other: 0.75 };
const CUSTOM = { left: 144, top: 80 };

/**
 * A plain string ends up in `errData` alone; an error object also fills `errCode` and `errInfo`.
 * Spreading `false` adds no keys.
 */
const refusal = (errMsg: SdkRejection["errMsg"], e?: WxAdError | string): SdkRejection => ({
  errMsg,
  errData: e,
  ...(typeof e === "object" && { errCode: e.errCode, errInfo: e.errMsg }),
});
const missing = () => refusal("Sdk_Ad_Not_Instantiate", "广告实例化对象不可用");
const tooLate = () => refusal("Sdk_Ad_Show_Error", "广告延迟导致显示发生在上次隐藏之后");

/** Ends when it can be shown; `load` starts what does not load by itself. */
const loaded = (ad: WxAd, load?: () => Promise<void>): Promise<void> =>
  new Promise((done, failed) => {
    const wrong = (e: WxAdError) => {
      ad.offError(wrong);
      failed(refusal("Sdk_Ad_On_Error", e));
    };
    ad.onError(wrong);
    // The error event and a rejected `load` may both come. The first one settles the promise and
    // so decides between `Sdk_Ad_On_Error` and `Sdk_Ad_Load_Error`.
    if (load) load().then(done, (e) => failed(refusal("Sdk_Ad_Load_Error", e)));
    else ad.onLoad(done);
  });

/** One that covers the game: shown, it ends with its close, which says whether it was seen to the end. */
const played = (ad: WxAd, shown?: () => void): Promise<boolean> =>
  new Promise((done, failed) => {
    // Takes itself off, because the same ad is shown again later and listeners would pile up. Only
    // an explicit `isEnded: false` counts as broken off; a close without a result counts as seen.
    const over = (r?: { isEnded?: boolean }) => {
      ad.offClose(over);
      done(r?.isEnded ?? true);
    };
    ad.onClose(over);
    ad.show().then(shown, (e) => {
      ad.offClose(over);
      failed(refusal("Sdk_Ad_Show_Error", e));
    });
  });

/** One that lies over the game. It may be hidden before it has come: then it must not stay. */
class Overlay {
  private wanted = false;
  constructor(readonly ad: WxAd) {}

  async show(): Promise<void> {
    // Set before the wait: a `hide` during it turns this to false, and `show` then hides the ad
    // again and rejects.
    this.wanted = true;
    await this.ad.show().catch((e) => Promise.reject(refusal("Sdk_Ad_Show_Error", e)));
    if (this.wanted) return;
    await this.ad.hide();
    throw tooLate();
  }
  async hide(): Promise<void> {
    this.wanted = false;
    await this.ad.hide();
  }
}

export class WechatMiniAd extends AdBase {
  private rewarded?: WxAd;
  private interstitial?: WxAd;
  private banner?: Overlay;
  private custom?: Overlay;

  override async loadRewardedVideoAd(adUnitId: string): Promise<void> {
    const ad = wx().createRewardedVideoAd({ adUnitId });
    await loaded(ad, () => ad.load());
    this.rewarded = ad;
  }
  override async showRewardedVideoAd(scene: string, unitId: string): Promise<void> {
    if (!this.rewarded) throw missing();
    const shown = () => this.bi?.trackAdEvent(scene, unitId, emVideoState.ShowSuccess, 0);
    // Resolving therefore means that the video was seen to its end; an early close rejects.
    if (!(await played(this.rewarded, shown))) throw refusal("Sdk_Ad_Close_Reward");
  }
  override async loadInterstitialAd(adUnitId: string): Promise<void> {
    const ad = wx().createInterstitialAd({ adUnitId });
    await loaded(ad, () => ad.load());
    this.interstitial = ad;
  }
  override async showInterstitialAd(): Promise<void> {
    if (!this.interstitial) throw missing();
    await played(this.interstitial);
  }

  override async loadBannerAd(adUnitId: string, placement: AdPlacement): Promise<void> {
    const { windowWidth: w, windowHeight: h } = wx().getSystemInfoSync();
    const { native } = this;
    const shape = native?.isIpx() || native?.is2To1() ? "long" : native?.isPad() ? "tablet" : "other";
    const style = { left: 0, top: 0, width: w * WIDTH[shape] };
    const ad = wx().createBannerAd({ adUnitId, adIntervals: REFRESH, style });
    // The real height is known only here. In a window of 400 by 800 with shape "other", the width
    // is 300; at a height of 100, 700 stay free, so MIDDLE gives top 350 and left 50.
    ad.onResize(({ width, height }) => {
      const free = h - height;
      ad.style.top = placement === emAdPlacement.TOP ? 0 : placement === emAdPlacement.MIDDLE ? free / 2 : free;
      ad.style.left = (w - width) / 2;
    });
    await loaded(ad);
    await ad.hide();
    this.banner = new Overlay(ad);
  }
  override async showBannerAd(show: boolean): Promise<void> {
    if (!show) return this.banner?.hide();
    if (!this.banner) throw missing();
    await this.banner.show();
  }

  override async loadCustomAd(adUnitId: string): Promise<void> {
    const { windowWidth: w, windowHeight: h } = wx().getSystemInfoSync();
    const ad = wx().createCustomAd({
      adUnitId,
      style: { left: Math.floor(w / 2) - CUSTOM.left, top: h - CUSTOM.top },
    });
    await loaded(ad);
    this.custom = new Overlay(ad);
  }
  override isCustomAdShow(): boolean {
    return this.custom?.ad.isShow?.() ?? false;
  }
  override async showCustomAd(show: boolean): Promise<void> {
    if (show) {
      if (!this.custom) throw missing();
      if (!this.isCustomAdShow()) await this.custom.show();
      return;
    }
    await this.custom?.hide();
    // Hiding also ends the ad, so the next show needs `loadCustomAd` first.
    this.custom?.ad.destroy();
    this.custom = undefined;
  }

  override destroy(): void {
    for (const ad of [this.rewarded, this.interstitial, this.banner?.ad, this.custom?.ad]) ad?.destroy();
    this.rewarded = this.interstitial = this.banner = this.custom = undefined;
  }
}
