/*
 * Assembles the platform layer for a page inside an app's shell, where accounts, payment,
 * statistics and advertisements use the native side. It tells the shell the user centre's address,
 * then hands its classes to componentsOf, which holds the advertisements back until consent
 * because adsCount is set.
 */
import { NativeAccounts } from "../account/NativeAccounts";
import { AndroidNativeAd } from "../ads/AndroidNativeAd";
import { AppChannel } from "../channel/AppChannel";
import { NativeGa } from "../ga/NativeGa";
import { SDKInterface } from "../native/SDKInterface";
import { AndroidPay } from "../pay/AndroidPay";
import { AndroidAntiAddiction } from "../privacy/AntiAddiction";
import { SystemInfo } from "../records";
import { AndroidNative } from "../SdkBase";
import type { SdkBuild } from "../SdkManager";
import { ShareBase } from "../share/ShareBase";
import { AndroidThinkingData } from "../ta/ThinkingBase";
import { componentsOf } from "./build";

/** The page in the shell of an app. */
export const app: SdkBuild = (sdk) => {
  // Done inside the function and not at import, so it reads the login address as it stands when
  // the set-up runs.
  SDKInterface.UpdateServer(SystemInfo.loginUrl);
  componentsOf({
    host: globalThis,
    Ga: NativeGa,
    Account: NativeAccounts,
    Native: AndroidNative,
    Share: ShareBase,
    Channel: AppChannel,
    Ads: AndroidNativeAd,
    Pay: AndroidPay,
    ThinkingData: AndroidThinkingData,
    AntiAddiction: AndroidAntiAddiction,
    adsCount: true,
  })(sdk);
};
