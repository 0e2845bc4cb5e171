// Videos that pay with a draw, on every screen where things are drawn.
import { tab } from "#content/tab";
import { type AnyView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { type RewardRecord, showRewardView } from "#uikit/rewards";
import { offers } from "../later/offers";
import { platformOffers } from "../later/platform";

/** Rows of advertiseAdd. */
export type Video = 1 | 2 | 3 | 4;
/** ms after which a video that never ends gives the screen back. */
const LONGEST = 90_000;
const LOCK = "draws:video";

export const hasVideos = (ad: Video): boolean => SystemUtils.systemSwitch(tab.advertiseAdd[ad]!.systemSwitch);
export const videosLeft = (ad: Video): number =>
  hasVideos(ad) ? Math.max(tab.advertiseAdd[ad]!.time - getModel("UserModel").getWatchAdvTimes(ad), 0) : 0;
/** Only what needs no video calls for attention. */
export const videoWaits = (ad: Video): boolean => offers.freeAds() && videosLeft(ad) > 0;

/** Shows one, and then what it paid. */
export function watchVideo(view: AnyView, ad: Video, place: string, closed?: RewardRecord["callBack"]): void {
  if (!hasVideos(ad)) return ShowTips(Lang("COMMON_TIPS_2"));
  if (!videosLeft(ad)) return ShowTips(I18N("广告次数已用完"));
  const free = () => {
    view.unlock(LOCK);
    view.deleteDelayCallByKey(LOCK);
  };
  view.lock(LOCK);
  view.delayCall(LONGEST, free, 1, LOCK);
  platformOffers.showRewardVideoAd(place, (earned, end) => {
    free();
    if (!earned) return ShowTips(Lang(end === 2 ? "COMMON_TIPS_3" : "COMMON_TIPS_2"));
    ask("PlayerServer", "WatchAdvWithRewards", { id: ad }, ({ show }) =>
      showRewardView({ rewardData: show, callBack: closed }),
    );
  });
}
