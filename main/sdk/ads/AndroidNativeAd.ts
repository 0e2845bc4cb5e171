import { platform } from "#engine/platform";
import type { SdkRejection } from "../events";
import { AdRequestType, answered } from "../native/SDKAdapter";
import { SDKInterface } from "../native/SDKInterface";
import { AdvertisementRspActionType } from "../records";
import { AdBase } from "./AdBase";

/** What the shell can't do is refused in the words of this layer. */
const orRefuse = (errMsg: SdkRejection["errMsg"], answer: Promise<string>): Promise<string> =>
  answer.catch((errData) => Promise.reject({ errMsg, errData } satisfies SdkRejection));

/** Videos of the app's shell; only Android's has some. */
export class AndroidNativeAd extends AdBase {
  override Init(): void {
    SDKInterface.initAd((code) => this.logger.log("ads", "initAd", code));
  }
  override isCanUseRewardedVideoAd(): boolean {
    return platform.kind === "android" && super.isCanUseRewardedVideoAd();
  }
  override async loadRewardedVideoAd(unitId: string): Promise<void> {
    await orRefuse(
      "Sdk_Ad_Load_Error",
      answered((heard) => SDKInterface.loadAd(AdRequestType.Rewarded, unitId, heard)),
    );
  }

  /** The shell tells step by step what happens: one of them is the reward, and it comes before the close. */
  override async showRewardedVideoAd(): Promise<void> {
    const { UserRewarded, AdDismissedFullScreenContent, AdFailedToShowFullScreenContent } = AdvertisementRspActionType;
    const seen = new Promise<void>((done, failed) => {
      let over = false;
      const listen = () =>
        SDKInterface.setAdFullScreenCallback(AdRequestType.Rewarded, (_, text) => {
          if (over) return;
          const step = Number.parseInt(text, 10);
          over =
            step === UserRewarded || step === AdDismissedFullScreenContent || step === AdFailedToShowFullScreenContent;
          if (!over) return listen();
          if (step === UserRewarded) return done();
          const errMsg = step === AdDismissedFullScreenContent ? "Sdk_Ad_Close_Reward" : "Sdk_Ad_Show_Error";
          failed({ errMsg, errData: text } satisfies SdkRejection);
        });
      listen();
    });
    const shown = orRefuse(
      "Sdk_Ad_Show_Error",
      answered((heard) => SDKInterface.showAd(AdRequestType.Rewarded, heard)),
    );
    await Promise.all([seen, shown]);
  }
}
