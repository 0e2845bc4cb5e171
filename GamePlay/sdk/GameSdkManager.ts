// The game's door to rewarded videos and to the reminders that a platform sends.
import { guarded, log } from "#engine/log";
import { AudioManager } from "#main/AudioManager";
import { ShowDialog } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { Singleton } from "#main/Singleton";
import { SdkAdManager } from "#main/sdk/ads/SdkAdManager";
import { consent } from "#main/sdk/consent";
import type { SdkRejection } from "#main/sdk/events";
import { MessageSubscribeConfigInfo, UserInfo } from "#main/sdk/records";
import { SdkMsgSubscribeManager } from "#main/sdk/subscribe/SdkMsgSubscribeManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";

/** How a rewarded video ended: 1 earned, 2 closed too early, 3 there was none. */
export type VideoEnd = 1 | 2 | 3;
export type VideoDone = (earned: boolean, end: VideoEnd) => void;

/** Reminders by the numbers that the server knows. */
const reminders = { LoginReward: 1 } as const;
export type Reminder = keyof typeof reminders;

const LOCK = "rewardVideo";
/** Seconds; by then every video has ended. */
const LONGEST = 95;

const endOf = (e: SdkRejection): VideoEnd => (e.errMsg === "Sdk_Ad_Close_Reward" ? 2 : 3);

export class GameSdkManager extends Singleton {
  /** Asked for in this run. */
  private readonly subscribeIsOpen = new Set<Reminder>();

  /** `scene` names the place in the game. Input waits and the music stops until `done`, which always comes, and once. */
  showRewardVideoAd(scene: string, done: VideoDone): void {
    if (getModel("MonthModel").getBuyMonthCardCanFreeAd()) return done(true, 1);
    // An app's videos count who sees them: whoever said no is asked again, for now they may want to.
    if (Const.PLATFORM_IS_APP && !consent.given)
      return ShowDialog("container", "ConsentDialog", { video: true }, undefined, () => {
        if (consent.given) void this.play(scene, done);
        else done(false, 3);
      });
    void this.play(scene, done);
  }
  private async play(scene: string, done: VideoDone): Promise<void> {
    const views = ViewManager.Instance();
    views.weakLock(LOCK, LONGEST);
    AudioManager.pause();
    const video = SdkAdManager.getInstance().showRewardVideoAd(scene);
    const end = await video.then((): VideoEnd => 1, endOf);
    AudioManager.resume();
    views.weakUnlock(LOCK);
    guarded("after a video", done, end === 1, end);
  }

  /** Asks once a run whether the platform may send this reminder. Where nobody can be asked, nothing happens. */
  async subscribeMessage(key: Reminder): Promise<true> {
    const templates = MessageSubscribeConfigInfo[key];
    const canAsk = Const.PLATFORM_IS_WECHAT && UserInfo.wxgame_openid && templates.length;
    if (!canAsk || this.subscribeIsOpen.has(key)) return true;
    this.subscribeIsOpen.add(key);
    await SdkMsgSubscribeManager.getInstance().SubscribeMessage(key, templates);
    log("sdk 返回订阅成功");
    send("PlayerServer", "WechatSub", { type: reminders[key] });
    return true;
  }

  getSdkUserInfo(): typeof UserInfo {
    return UserInfo;
  }
}
GameSdkManager.Create();
