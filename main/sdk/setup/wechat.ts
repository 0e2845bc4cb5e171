import { WechatAccounts } from "../account/WechatAccounts";
import { WechatMiniAd } from "../ads/WechatMiniAd";
import { WechatChannel } from "../channel/WechatChannel";
import { WechatGa } from "../ga/WechatGa";
import { WechatNative } from "../SdkBase";
import type { SdkBuild } from "../SdkManager";
import { WechatShare } from "../share/WechatShare";
import { WechatMiniMessageSubscibe } from "../subscribe/SdkMsgSubscribeManager";
import { wx } from "../wx";
import { componentsOf } from "./build";

export const wechat: SdkBuild = (sdk) =>
  componentsOf({
    host: wx(),
    Ga: WechatGa,
    Account: WechatAccounts,
    Native: WechatNative,
    Share: WechatShare,
    Channel: WechatChannel,
    Ads: WechatMiniAd,
    Subscribe: WechatMiniMessageSubscibe,
  })(sdk);
