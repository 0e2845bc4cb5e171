import { tab } from "#content/tab";
import type { Component } from "#engine/Component";
import { platform } from "#engine/platform";
import { BaseModel } from "#main/BaseModel";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { SdkManager } from "#main/sdk/SdkManager";
import { ShareManager } from "#main/sdk/share/ShareManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import type { Share } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { showRewardView } from "#uikit/rewards";
import { isLucky, shareReward, timeAway } from "./shareRules";

/** How long players were away to share, by kind of share; one day, for all players of the device. */
const AWAY = "shareTime";
interface Away {
  /** In ms. */
  shareTime: { [type: number]: number };
  /** When it was last kept, in seconds. */
  time: number;
}

/** Cards that the player sends to friends. Who comes back at once has hardly sent any. */
export class ShareModel extends BaseModel<void, Partial<Share>> {
  /** Goes once its share has counted. */
  private button: Component | undefined;

  /** Buttons to share hide without it. */
  canShare(): boolean {
    return !!SdkManager.getInstance().channel?.isSupportShare();
  }
  getCurrentShareReward(type: number): number {
    return shareReward(this._baseData, type);
  }

  share(type: number, button?: Component, getReward = true): void {
    this.button = button;
    const { title = "", url = "" } = tab.shareLink[type] ?? {};
    const options = { type, getReward };
    let isBack = false;
    const back = (away: number) => {
      isBack = true;
      this.shareCallBack(away, type, getReward);
    };
    // A short absence counts as a failure, too: then the player has heard of it already.
    const failed = () => isBack || ShowTips(I18N("没有分享出去"));
    ShareManager.getInstance().shareEx(null, I18N(title), url, null, null, back, failed, undefined, options);
  }
  /** The player is back. */
  shareCallBack(away: number, type: number, reward: boolean): void {
    const all = this.away;
    const sum = (all[type] ?? 0) + away;
    const time = getModel("UserModel").getServerTime();
    platform.storage.set(AWAY, JSON.stringify({ shareTime: { ...all, [type]: sum }, time } satisfies Away));
    if (sum < 1000 * timeAway(this._baseData, type)) return ShowTips(I18N("回来得太快了，这次不算"));
    if (!isLucky(this._baseData, type, Math.random)) return ShowTips(I18N("谢谢分享，这次没有奖励"));
    const { button } = this;
    ask("PlayerServer", "DailyShareReward", { type, reward }, ({ show }) => {
      if (button && !button.node.isDestroying()) button.visible = false;
      if (show.length) showRewardView({ rewardData: show });
      else ShowTips(I18N("谢谢分享，今天的奖励已经领完了"));
    });
  }
  private get away(): Away["shareTime"] {
    try {
      const { shareTime, time } = JSON.parse(platform.storage.get(AWAY) ?? "") as Away;
      return DateTool.checkIsCrossDay(time) ? {} : { ...shareTime };
    } catch {
      return {};
    }
  }
}
