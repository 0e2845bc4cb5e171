import type { ShareInfo } from "../records";
import { SdkBase } from "../SdkBase";

/** A card to share, as the share service has it. */
export type ShareCard = Partial<Omit<typeof ShareInfo.normal, "template_type">> & {
  /** 1: a card that goes on changing. */
  template_type?: number;
  sharePicId?: string;
  /** The group that it came in. */
  funGroup?: string;
};
/** What the caller of a share gets back with its result. */
export interface ShareOptions {
  type?: number;
  getReward?: boolean;
}
/** The player came back after so many milliseconds. */
export type Shared = (away: number, type?: number, getReward?: boolean) => void;

export type ShareParameters = [
  group: string | null,
  title: string,
  imageUrl: string,
  sharePointId: string | null,
  shareSchemeId: string | null,
  onSuccess?: Shared,
  onFail?: () => void,
  extraInfo?: string,
  options?: ShareOptions,
];
export type ActivityParameters = [card: ShareCard, onSuccess?: Shared, onFail?: () => void, extraInfo?: string];

/** Where nobody can share, every share fails. */
export class ShareBase extends SdkBase {
  readonly tag = "share";

  shareEx(...[, , , , , , onFail]: ShareParameters): void {
    onFail?.();
  }
  activityShareEx(...[, , onFail]: ActivityParameters): void {
    onFail?.();
  }
  /** The game is back on the screen. */
  onShowShareBack(): void {}
  /** What the messaging app's own menu shares. */
  onShareAppMessageInit(): void {}
}
