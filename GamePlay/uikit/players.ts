// Other players on the ladders: what they look like, and what a tap on them does.
import { tab } from "#content/tab";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { enter } from "#net/ask";
import type { PlayerCard } from "#net/HttpUtils";
import type { AvatarInfo } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { heroPicture } from "./icons/heroPicture";

const [SKIN, SOMEBODY] = [3, 101];
/** The hero whose face a player shows, as large as there is a picture; with a face of their own, their strongest one. */
export function portraitOf({ avatar = 0, avatarUrl }: Partial<AvatarInfo> = {}, heroId = 0): string {
  const { type, showID: [shown] = [] } = (!avatarUrl && tab.show[avatar]) || {};
  const skin = type === SKIN && shown ? tab.heroArt[tab.skin[shown]?.heroArt ?? 0] : undefined;
  return skin ? `tex/hero/${skin.art}` : heroPicture(shown || heroId || SOMEBODY);
}

/**
 * Somebody's card, with their team of a formation. Whoever duels has two: those come first, and the card behind them.
 * `updateFunc`: makes room when the player writes to them from there.
 */
export function lookAt(
  uid: number | undefined,
  fType = FormationType.ArenaDefense as FormationType,
  updateFunc?: () => void,
): void {
  if (!uid) return;
  if (uid === getModel("UserModel").getUserId()) return ShowTips(Lang("PLARER_ME"));
  if (fType === FormationType.DuelAttack)
    enter("PlayerServer", "GetOtherBattleInfo", { uid, fType, ftNums: [0, 1] }, ({ infos }) =>
      ShowDialog("player", "OtherPlayerSp1Dialog", infos),
    );
  else
    enter("PlayerServer", "GetOtherUserInfo", { uid, fType }, ({ userInfo }) =>
      ShowDialog("player", "OtherPlayerDialog", { data: userInfo!, fType, updateFunc }),
    );
}

export const lookAtDuelist = (uid: number | undefined): void => lookAt(uid, FormationType.DuelAttack);

/** Who is in a guild. */
export function lookAtGuild(id: number | undefined): void {
  if (id) enter("GuildServer", "GetMembers", { id }, (people) => ShowDialog("union", "UnionHallDialog", people));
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
