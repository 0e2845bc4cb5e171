import { AccountManager } from "../account/AccountManager";
import { AdBase } from "../ads/AdBase";
import { ChannelBase } from "../channel/ChannelBase";
import { WebbrowserGa } from "../ga/WebbrowserGa";
import { WebbrowserPay } from "../pay/PayBase";
import { WebbrowserNative } from "../SdkBase";
import { ShareBase } from "../share/ShareBase";
import { MessageSubscribeBase } from "../subscribe/SdkMsgSubscribeManager";
import { WechatThinkingData } from "../ta/ThinkingBase";
import { componentsOf } from "./build";

/** Browsers of computers. */
export const browser = componentsOf({
  host: globalThis,
  Ga: WebbrowserGa,
  Account: AccountManager,
  Native: WebbrowserNative,
  Share: ShareBase,
  Channel: ChannelBase,
  Ads: AdBase,
  Pay: WebbrowserPay,
  ThinkingData: WechatThinkingData,
  Subscribe: MessageSubscribeBase,
});
