// The game's door to cards that players share in the messaging app.
import { ShareInfo } from "../records";
import { SdkSingleton } from "../SdkSingleton";
import { Propagate } from "./Propagate";
import type { ShareBase, ShareCard, Shared, ShareParameters } from "./ShareBase";

type Then = [onSuccess?: Shared, onFail?: () => void, extraInfo?: string];

/** `isSupportShare` of the channel says whether to show a button at all. */
export class ShareManager extends SdkSingleton {
  shareCopmponent: ShareBase | undefined;

  Setup(component: ShareBase): void {
    this.shareCopmponent = component;
  }

  /** `onSuccess` hears once, when the player is back, how long they were away; a share that failed calls `onFail`. */
  shareEx(...share: ShareParameters): void {
    this.shareCopmponent?.shareEx(...share);
  }
  share(group: string, card: ShareCard, ...then: Then): void {
    const { shareContent = "", sharePicUrl = "", sharePointId = null, shareSchemeId = null } = card;
    this.shareEx(group, shareContent, sharePicUrl, sharePointId, shareSchemeId, ...then);
  }
  randShare(group: string, ...then: Then): void {
    this.share(group, Propagate.getInstance().pick(group) ?? ShareInfo.normal, ...then);
  }
  activityShareWithId(id: string, ...then: Then): void {
    this.shareCopmponent?.activityShareEx(Propagate.getInstance().getShareConfigByActivityid(id), ...then);
  }
  randActivityShareWithGroup(group: string, ...then: Then): void {
    this.shareCopmponent?.activityShareEx(Propagate.getInstance().pick(group) ?? ShareInfo.activity, ...then);
  }

  onShowShareBack(): void {
    this.shareCopmponent?.onShowShareBack();
  }
  onShareAppMessageInit(): void {
    this.shareCopmponent?.onShareAppMessageInit();
  }
}
