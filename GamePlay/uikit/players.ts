// Other players on the ladders: what they look like, and what a tap on them does.
import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { AvatarInfo } from "#proto/gen/messages";
import { heroPicture } from "./icons/heroPicture";

const [SKIN, SOMEBODY] = [3, 101];
/** The hero whose face a player shows, as large as there is a picture; with a face of their own, their strongest one. */
export function portraitOf({ avatar = 0, avatarUrl }: Partial<AvatarInfo> = {}, heroId = 0): string {
  const { type, showID: [shown] = [] } = (!avatarUrl && tab.show[avatar]) || {};
  const skin = type === SKIN && shown ? tab.heroArt[tab.skin[shown]?.heroArt ?? 0] : undefined;
  return skin ? `tex/hero/${skin.art}` : heroPicture(shown || heroId || SOMEBODY);
}

/** Players' cards come with the social features. */
export function lookAt(player: number | undefined): void {
  ShowTips(player === getModel("UserModel").getUserId() ? Lang("PLARER_ME") : I18N("名片还在印，请稍等"));
}
