// Cards from the share service: loaded after the login, filtered for the player, and picked by their weights.
import { EncodeDecode } from "../EncodeDecode";
import type { HttpBase } from "../http/HttpBase";
import { ShareInfo, SystemInfo, UserInfo } from "../records";
import { SdkEventManager } from "../SdkEventManager";
import { SdkLog } from "../SdkLog";
import { SdkSingleton } from "../SdkSingleton";
import type { ShareCard } from "./ShareBase";

type Groups = Record<string, ShareCard[]>;
/**
 * What shareEx needs of a card but is not given by its caller, who passes only the scheme's id.
 */
interface Link {
  imageUrlId: string;
  template_type: number;
}

/** Takes no part in the pick. */
const EXTRA = "shareExt";

export class Propagate extends SdkSingleton {
  /** The cards that this player may share, by group. */
  cachedShareConfig: Groups = {};
  private http: HttpBase | undefined;
  /**
   * Keyed by the scheme's id as text. Unlike the cached groups it is not emptied by a new answer;
   * a card with the same id replaces the entry.
   */
  private readonly links = new Map<string, Link>();

  Setup(http: HttpBase): void {
    this.http = http;
  }

  /** Nobody waits for it: until it has come, the cards that the game brings stand in. */
  requestShareConfigInfo(): void {
    // Without an address nothing is asked and neither event is sent.
    if (!SystemInfo.shareManagerUrl) return;
    const asked = {
      act: "api.getShareConfig",
      time: Date.now(),
      game_mark: `${SystemInfo.cloudId}-${SystemInfo.gameId}`,
    };
    this.request<{ retmsg?: Groups }>(asked).then(
      (answer) => {
        // Comes before the event, so listeners already find the new cards. An answer without
        // retmsg empties the cache.
        this.take(answer?.retmsg ?? {});
        SdkEventManager.getInstance().emit("GET_SHARE_CONFIG_SUCCESS", answer);
      },
      (e) => SdkEventManager.getInstance().emit("GET_SHARE_CONFIG_FAIL", e),
    );
  }
  getUserFeatureInfo(): void {
    const { cloudId: cloud_id, gameId: game_id } = SystemInfo;
    const asked = { act: "api.getUserFeature", cloud_id, game_id, user_id: UserInfo.userId, time: Date.now() };
    this.request(asked).then(
      (answer) => SdkEventManager.getInstance().emit("GET_USER_FEATURE_SUCCESS", answer),
      (e) => SdkEventManager.getInstance().emit("GET_USER_FEATURE_FAIL", e),
    );
  }
  /**
   * Being async, it turns the missing Setup into a rejection, which the callers pass on as their
   * FAIL event.
   */
  private async request<T>(asked: Record<string, string | number>): Promise<T> {
    if (!this.http) throw SdkLog.getInstance().error("share", "未初始化分享传播系统");
    const pairs = Object.entries({ ...asked, sign: this.getConfigSignStr(asked) }).map((pair) => pair.join("="));
    return this.http.get(`${SystemInfo.shareManagerUrl}?${pairs.join("&")}`);
  }
  /**
   * The signature covers the names in sorted order, without separators, and leaves out act. With
   * game_mark "1-2" and time 5 the text between prefix and suffix is "game_mark=1-2time=5".
   */
  getConfigSignStr(asked: Record<string, string | number>): string {
    const names = Object.keys(asked).filter((name) => name !== "act" && name !== "sign");
    const told = names.sort().map((name) => `${name}=${asked[name]}`);
    return EncodeDecode.hex_md5(SystemInfo.shareSignPrefix + told.join("") + SystemInfo.shareSignSuffix);
  }

  private take(groups: Groups): void {
    // Cards are held back by the last digit of the user id: for 77 it is "7", and a card whose
    // filter_user holds 7 is dropped. A card without the list is for everyone.
    const digit = String(UserInfo.userId).slice(-1);
    const isMine = ({ filter_user }: ShareCard) => !filter_user?.some((last) => String(last) === digit);
    this.cachedShareConfig = {};
    for (const [group, cards] of Object.entries(groups)) {
      for (const { shareSchemeId, sharePicId = "", template_type = 0 } of cards)
        this.links.set(String(shareSchemeId), { imageUrlId: sharePicId, template_type });
      // The links above are kept for anyone, the cards only once somebody is in.
      if (UserInfo.userId)
        this.cachedShareConfig[group] = cards.filter(isMine).map((card) => ({ ...card, funGroup: group }));
    }
  }

  /** One card of a group; heavy ones come more often. */
  pick(group: string): ShareCard | undefined {
    const cards = group === EXTRA ? [] : (this.cachedShareConfig[group] ?? []);
    // A lone card comes whatever its weight; an empty group gives undefined, and the callers in
    // ShareManager fall back to ShareInfo.
    if (cards.length < 2) return cards[0];
    // With weights 1 and 3 a draw of 0.5 gives 2; the first card leaves 1, the second takes it to
    // -2 and is picked. If all weights are 0, the first card wins.
    let left = Math.random() * cards.reduce((sum, { weight = 0 }) => sum + weight, 0);
    return cards.find(({ weight = 0 }) => {
      left -= weight;
      return left <= 0;
    });
  }
  /**
   * Searches all groups, shareExt included, for the first changing card of this activity.
   */
  getShareConfigByActivityid(id: string): ShareCard {
    const cards = Object.values(this.cachedShareConfig).flat();
    return (
      cards.find(({ activity_id, template_type }) => activity_id === id && template_type === 1) ?? ShareInfo.activity
    );
  }
  getConnectConfigInfo(scheme: string | null): Link | undefined {
    return this.links.get(String(scheme));
  }
}
