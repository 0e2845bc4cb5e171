// What players may see of each other.
import { RET } from "#proto/RET";
import { companion, somebody } from "../company/company";
import { type Feature, Refusal } from "../Feature";
import { idsIn } from "../limits";
import type { Player } from "../player";

/** What everybody may know of a player, on this server and on others. */
export const card = ({ user, avatarInfo, battle, forms }: Player, lastLogout = 0) => ({
  uid: user.id,
  name: user.name,
  serverName: user.serverName,
  sid: user.serverId,
  power: user.power,
  stage: battle.stageId,
  hero_id: strongestOf(forms.forms[0]!),
  lastLogin: user.loginTime,
  lastLogout,
  decoration_book: avatarInfo.book,
  avatar: avatarInfo.avatar,
  avatarUrl: avatarInfo.avatarUrl,
  frame: avatarInfo.frame,
  title: avatarInfo.title,
});
/** The hero who counts most in a line-up; 0 without one. */
export const strongestOf = ({ team }: Player["forms"]["forms"][number]): number =>
  Object.values(team[0]?.grid ?? {}).reduce((best, seat) => (seat.power > best.power ? seat : best), {
    heroId: 0,
    power: 0,
  }).heroId;

export default {
  http: {
    "role/ids": ({ world, query }) => ({
      data: idsIn(query, "ids").flatMap((id) => {
        const player = world.for(id);
        const member = companion(id);
        return player ? card(player.player, player.own.logoutTime) : member ? card(member) : [];
      }),
    }),
  },
  services: {
    Player: {
      /** Somebody's card, with the team of a formation or else that of the main line. */
      GetOtherUserInfo(call, { uid, fType }) {
        const player = somebody(call, uid);
        if (!player) throw new Refusal(RET.Refused);
        const { user, battle, heroes, forms, avatarInfo } = player;
        const { laird, grids, hero } = heroes;
        const { book, guidBook, skin, decorations } = player;
        const { id, name, serverName, serverId: serverID, power } = user;
        const formation = forms.forms.find(({ type }) => type === fType) ?? forms.forms[0];
        return {
          userInfo: {
            id,
            name,
            serverName,
            serverID,
            power,
            stageId: battle.stageId,
            avatarInfo,
            formation,
            grids,
            hero,
            laird,
            book,
            guidBook,
            skin,
            decorations,
          },
        };
      },
    },
  },
} satisfies Feature;
