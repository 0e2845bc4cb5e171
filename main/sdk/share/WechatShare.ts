/*
 * Sends cards through the messaging app and infers from the player's absence whether they were
 * shared. Both kinds of share build a card and its query, then leave one pending share that is
 * settled when the game is back on the screen, or earlier if the runtime reports a failure. An
 * activity card first needs the share menu switched to updatable messages and goes out as a plain
 * one where that fails. Cards from the app's own menu take a separate path: they are counted but
 * never pending.
 */
import { clickStatEventType } from "../ga/clickStatEventType";
import { ShareInfo, SystemInfo, UserInfo } from "../records";
import { SdkUtils } from "../SdkUtils";
import { type WxCard, wx } from "../wx";
import { Propagate } from "./Propagate";
import {
  type ActivityParameters,
  ShareBase,
  type ShareCard,
  type Shared,
  type ShareOptions,
  type ShareParameters,
} from "./ShareBase";

/** What a card says to the statistics: where it was offered, its design, its kind. */
interface Told {
  point?: string | null;
  scheme?: string | null;
  template_type: number;
  fun_type: string;
}
/**
 * Everything needed to settle a share later, since the runtime's answer does not say whether a
 * card was really sent.
 */
interface Pending {
  /**
   * Taken when the card is handed over, not when the game leaves the screen.
   */
  since: number;
  told: Told;
  onSuccess?: Shared;
  onFail?: () => void;
  options: ShareOptions;
}
const UNUSED = "暂未使用";
/** Milliseconds after which the menu shares plain cards again. */
const MENU_RESET = 1000;
/**
 * All settings are spelled out, so applying this also clears what an activity card has set.
 */
const PLAIN_MENU = { withShareTicket: true, isUpdatableMessage: false, activityId: "", templateInfo: {} };

export class WechatShare extends ShareBase {
  /** A new share takes its place without a word. */
  private pending: Pending | undefined;

  override shareEx(...share: ShareParameters): void {
    const [, title, imageUrl, point, scheme, onSuccess, onFail, extraInfo = "", options = {}] = share;
    // An id that the share service never sent gives template type 0 and no image id; the share
    // goes ahead with the caller's picture.
    const { template_type = 0, imageUrlId = "" } = Propagate.getInstance().getConnectConfigInfo(scheme) ?? {};
    const told = { point, scheme, template_type, fun_type: "share" };
    const query = {
      inviteCode: UserInfo.roleId,
      sourceCode: point,
      inviteOpenId: UserInfo.wxgame_openid,
      imageType: scheme,
      extraInfo,
    };
    // The menu may still be set for an activity card sent a moment ago; this keeps a plain card
    // from going out as an updatable one.
    wx().updateShareMenu(PLAIN_MENU);
    this.send({ title, imageUrl, imageUrlId, query: SdkUtils.formDataEncode(query) }, told, onSuccess, onFail, options);
  }

  /** A card that changes after it was sent: who joins is counted on it. */
  override activityShareEx(...[card, onSuccess, onFail, extraInfo = ""]: ActivityParameters): void {
    const { shareContent = "", sharePicUrl = "", sharePicId = "", sharePointId = null, shareSchemeId = null } = card;
    const { template_type = 0, activity_id = "", user_num_lower, funGroup = "" } = card;
    // The way out for both cases: a card without template or activity, and a runtime that refuses
    // the menu. The caller's callbacks go along, so they are still answered.
    const plain = () =>
      this.shareEx(funGroup, shareContent, sharePicUrl, sharePointId, shareSchemeId, onSuccess, onFail, extraInfo);
    if (!template_type || !activity_id) return plain();
    const told = { point: sharePointId, scheme: shareSchemeId, template_type, fun_type: "activityShare" };
    const query = {
      inviteCode: UserInfo.userId,
      sourceCode: sharePointId,
      inviteName: UserInfo.nickName,
      imageType: shareSchemeId,
      template_type,
      fun_type: told.fun_type,
      extraInfo,
      share_group: funGroup,
    };
    const sent = {
      title: shareContent,
      imageUrl: sharePicUrl,
      imageUrlId: sharePicId,
      query: SdkUtils.formDataEncode(query),
    };
    const parameterList = ["member_count", "room_limit"].map((name) => ({ name, value: String(user_num_lower) }));
    wx().updateShareMenu({
      withShareTicket: true,
      isUpdatableMessage: true,
      activityId: activity_id,
      templateInfo: { parameterList },
      // Only now does the menu carry the activity. No options are passed, so onSuccess hears
      // undefined for type and getReward.
      success: () => this.send(sent, told, onSuccess, onFail),
      fail: plain,
      // Runs after success and failure alike. The delay leaves the card time to go out under the
      // activity's settings.
      complete: () => setTimeout(() => wx().updateShareMenu(PLAIN_MENU), MENU_RESET),
    });
  }

  private send(card: WxCard, told: Told, onSuccess?: Shared, onFail?: () => void, options: ShareOptions = {}): void {
    const pending = { since: Date.now(), told, onSuccess, onFail, options };
    // Set before the runtime is called, so a failure reported at once already finds it.
    this.pending = pending;
    this.count(told, 1);
    wx().shareAppMessage({
      ...card,
      fail: () => {
        // Compares the object itself: a late failure of a share that was replaced or already
        // settled must not touch the present one.
        if (this.pending !== pending) return;
        this.pending = undefined;
        onFail?.();
      },
    });
  }

  /** How long somebody was away is all that tells whether they shared. */
  override onShowShareBack(): void {
    const { pending } = this;
    if (!pending) return;
    // Cleared before any callback runs, so a callback that starts another share does not have it
    // wiped, and a second return finds nothing.
    this.pending = undefined;
    const { since, told, onSuccess, onFail, options } = pending;
    const away = Date.now() - since;
    onSuccess?.(away, options.type, options.getReward);
    // Reaching the limit exactly is enough to count as stage 2.
    if (away >= ShareInfo.ShareLimit[0]!) this.count(told, 2);
    else onFail?.();
  }

  override onShareAppMessageInit(): void {
    // The handler runs whenever the menu is used, so it reads the player and the cards as they are
    // then, not as they were at registration.
    wx().onShareAppMessage(() => {
      const { shareContent = "", sharePicUrl = "", ...card } = this.menuCard();
      const { sharePointId: point, shareSchemeId: scheme, template_type = 0, fun_type } = card;
      const told = { point, scheme, template_type, fun_type };
      this.count(told, 1);
      const query = {
        inviteCode: UserInfo.userId,
        sourceCode: point,
        inviteOpenId: UserInfo.wxgame_openid,
        imageType: scheme,
        template_type,
        fun_type,
        share_group: fun_type,
      };
      return {
        title: shareContent,
        imageUrl: sharePicUrl,
        query: SdkUtils.formDataEncode(query),
        success: () => this.count(told, 2),
      };
    });
  }
  /** The build's own card, or else any that the share service has. */
  private menuCard(): ShareCard & { fun_type: string } {
    const { shareGameOutSideTitle: shareContent, shareGameOutSideImgUrl: sharePicUrl } = SystemInfo;
    // A title set in the build leaves the list empty and so rules out the service's cards.
    // Otherwise all groups are thrown together and each card has the same chance, whatever its
    // weight.
    const cards = shareContent ? [] : Object.values(Propagate.getInstance().cachedShareConfig).flat();
    const any = cards[Math.floor(Math.random() * cards.length)];
    // An empty list makes the index 0 and the card undefined, which leads to the build's own title
    // and picture below.
    if (any) return { ...any, fun_type: "onShareTimeline" };
    const [sharePointId, shareSchemeId] = [UNUSED, UNUSED];
    return { shareContent, sharePicUrl, sharePointId, shareSchemeId, template_type: 1, fun_type: UNUSED };
  }

  /** Stage 1: offered; 2: shared. */
  private count({ point, scheme, template_type, fun_type }: Told, stage: 1 | 2): void {
    this.bi?.clickStat(clickStatEventType.clickStatEventTypeUserShare, [point, stage, scheme, template_type, fun_type]);
  }
}
