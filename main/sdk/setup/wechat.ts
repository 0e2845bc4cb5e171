/*
 * Chooses the class for each part of the SDK in the messaging app and hands the set to
 * componentsOf, whose result is applied to the SDK at once.
 */
import { WechatAccounts } from "../account/WechatAccounts";
import { WechatMiniAd } from "../ads/WechatMiniAd";
import { WechatChannel } from "../channel/WechatChannel";
import { WechatGa } from "../ga/WechatGa";
import { WechatMiniPay } from "../pay/WechatMiniPay";
import { SystemInfo } from "../records";
import { WechatNative } from "../SdkBase";
import type { SdkBuild } from "../SdkManager";
import { WechatShare } from "../share/WechatShare";
import { WechatMiniMessageSubscibe } from "../subscribe/SdkMsgSubscribeManager";
import { WechatThinkingData } from "../ta/ThinkingBase";
import { wx } from "../wx";
import { componentsOf } from "./build";

/**
 * Runs when Setup asks for it, not on import, so SystemInfo.loginUrl must be filled in by then:
 * without it Pay stays undefined.
 */
export const wechat: SdkBuild = (sdk) =>
  componentsOf({
    host: wx(),
    Ga: WechatGa,
    Account: WechatAccounts,
    Native: WechatNative,
    Share: WechatShare,
    Channel: WechatChannel,
    Ads: WechatMiniAd,
    Pay: SystemInfo.loginUrl ? WechatMiniPay : undefined,
    ThinkingData: WechatThinkingData,
    Subscribe: WechatMiniMessageSubscibe,
  })(sdk);
