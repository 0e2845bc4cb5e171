// The order in which a platform's components come to life, and the gate before all that count how somebody plays.
import type { AccountManager } from "../account/AccountManager";
import type { AdBase } from "../ads/AdBase";
import { SdkAdManager } from "../ads/SdkAdManager";
import type { ChannelBase } from "../channel/ChannelBase";
import { consent } from "../consent";
import type { GaBase } from "../ga/GaBase";
import { HttpBase } from "../http/HttpBase";
import type { PayBase } from "../pay/PayBase";
import type { AndroidAntiAddiction } from "../privacy/AntiAddiction";
import { SystemInfo } from "../records";
import type { NativeBase, SdkParts } from "../SdkBase";
import type { SdkBuild } from "../SdkManager";
import { Propagate } from "../share/Propagate";
import type { ShareBase } from "../share/ShareBase";
import { ShareManager } from "../share/ShareManager";
import { type MessageSubscribeBase, SdkMsgSubscribeManager } from "../subscribe/SdkMsgSubscribeManager";
import type { ThinkingBase } from "../ta/ThinkingBase";

/**
 * Components take the same six parts in the same order, which lets one parts() call serve them
 * all.
 */
type Made<T> = new (...parts: SdkParts) => T;

export interface SdkClasses {
  /** The platform's own object. */
  host: unknown;
  Ga: Made<GaBase>;
  Account: Made<AccountManager>;
  Native: Made<NativeBase>;
  Share: Made<ShareBase>;
  Channel: Made<ChannelBase>;
  Ads: Made<AdBase>;
  /** Missing where nobody can be charged. */
  Pay?: Made<PayBase>;
  ThinkingData?: new () => ThinkingBase;
  Subscribe?: Made<MessageSubscribeBase>;
  AntiAddiction?: Made<AndroidAntiAddiction>;
  /** Its advertisements count by themselves, too. */
  adsCount?: boolean;
}

/**
 * Takes the classes first and the manager later, so a platform can be described at import while
 * nothing is made until the set-up runs.
 */
export const componentsOf =
  (classes: SdkClasses): SdkBuild =>
  (sdk) => {
    const { host, Ga, Account, Native, Share, Channel, Ads, Pay, ThinkingData, Subscribe, AntiAddiction } = classes;
    // A function and not a fixed list: each call reads sdk afresh, so a component gets whatever
    // was made before it. Account, for example, receives the new ga and http, but not the native
    // object created on the line after it. Moving a line changes what its component is given.
    const parts = (): SdkParts => [host, sdk.ga, sdk.http, sdk.logger, sdk.notifier, sdk.native];
    const http = new HttpBase(...parts());
    sdk.http = http;
    // Stored already wrapped, so the components made after it also get the gated object and can't
    // count past the consent.
    sdk.ga = consent.before(new Ga(...parts()));
    sdk.account = new Account(...parts());
    sdk.native = new Native(...parts());
    if (SystemInfo.propagateShare) {
      Propagate.getInstance().Setup(http);
      ShareManager.getInstance().Setup(new Share(...parts()));
    }
    sdk.channel = new Channel(...parts());
    sdk.channel.Init();
    // Set to undefined when there is no class or payment is switched off, so callers must expect
    // it to be absent.
    sdk.pay = Pay && SystemInfo.openPay ? new Pay(...parts()) : undefined;
    // parts() runs when this is called, which may be long after the set-up, and then sees the
    // finished sdk. Init comes before the manager receives the ads.
    const startAds = () => {
      const ads = new Ads(...parts());
      ads.Init();
      SdkAdManager.getInstance().Setup(ads, sdk.ga);
    };
    if (classes.adsCount) consent.whenGiven(startAds);
    else startAds();
    if (Subscribe && SystemInfo.openSubscribe)
      SdkMsgSubscribeManager.getInstance().Setup(new Subscribe(...parts()), sdk.ga);
    const minors = AntiAddiction && new AntiAddiction(...parts());
    sdk.antiAddiction = minors;
    // The object is reachable at once, but its Init tells the shell that privacy was agreed to, so
    // that has to wait for the yes.
    if (minors) consent.whenGiven(() => minors.Init());
    if (ThinkingData && SystemInfo.openThinkingData)
      consent.whenGiven(() => {
        // Made only after the yes, so sdk.ta isn't set here before then; the wrapper still matters
        // afterwards, because a later no must silence it again.
        sdk.ta = consent.before(new ThinkingData());
        sdk.ta.init();
      });

    const { gameAppId, wxAppId } = SystemInfo;
    // A mismatch is only logged and the set-up still completes; two empty ids count as equal.
    if (gameAppId !== wxAppId)
      sdk.logger.error("sdk", `打包appid(${gameAppId})与配置的${wxAppId}不一致,支付等相关功能无法使用`);
  };
