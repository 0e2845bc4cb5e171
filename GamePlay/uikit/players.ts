// Other players on the ladders: what they look like, and what a tap on them does.
import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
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

/** Those who have deleted their account have a card without a face. */
export const withGone = (ids: readonly number[], cards: readonly PlayerCard[]): PlayerCard[] =>
  ids.map((id) => cards.find(({ uid }) => uid === id) ?? nobody(id));
const nobody = (uid: number): PlayerCard => ({
  uid,
  name: I18N("神秘店长"),
  serverName: "",
  sid: 0,
  power: 0,
  stage: 0,
  hero_id: 0,
  avatar: 0,
  avatarUrl: "",
  frame: 0,
  title: 0,
  decoration_book: 0,
  lastLogin: 0,
  lastLogout: 0,
  avatarInfo: { avatar: 0, avatarUrl: "", frame: 0, title: 0 },
});
