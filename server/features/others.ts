// What players may see of each other.
import type { Init, OtherUserGuild, RankEntry, Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { powerSources } from "../../GamePlay/heroes/power/powerSources";
import { type Card, cards } from "../cards";
import { companion, somebody } from "../company/company";
import { companyLeft } from "../company/presence";
import { type Feature, Refusal, type Somebody, type World } from "../Feature";
import { idsIn } from "../limits";
import type { Player } from "../player";
import { isOpen } from "../unlocks";
import { teamOf } from "./battles/fighter";
import { unions } from "./guild/unions";

/** Name, looks, strength, and when they were here. */
export const card = ({ player: { user, avatarInfo, battle, forms }, own }: Somebody) => ({
  id: user.id,
  name: user.name,
  serverId: user.serverId,
  serverName: user.serverName,
  power: user.power,
  stage: battle.stageId,
  heroId: strongestOf(forms.forms[0]!),
  avatarInfo,
  loginTime: user.loginTime,
  logoutTime: own.logoutTime,
});
/** A card as the client asks for it, on this server and on others. */
export const shownCard = ({ avatarInfo, ...card }: Card) => ({
  uid: card.id,
  name: card.name,
  serverName: card.serverName,
  sid: card.serverId,
  power: card.power,
  stage: card.stage,
  hero_id: card.heroId,
  lastLogin: card.loginTime,
  lastLogout: card.logoutTime,
  decoration_book: avatarInfo.book,
  avatar: avatarInfo.avatar,
  avatarUrl: avatarInfo.avatarUrl,
  frame: avatarInfo.frame,
  title: avatarInfo.title,
});
/** When they came and when they left: the same moment, this one, while they are here. */
function presence(world: World, { id, loginTime, logoutTime }: Card): { lastLogin: number; lastLogout: number } {
  const { now } = world;
  // Somebody whom the end of the server sent away never said goodbye.
  const left = companion(id) ? companyLeft(id, now) : world.here().has(id) ? 0 : Math.max(logoutTime, loginTime + 1);
  return left ? { lastLogin: Math.min(loginTime, left - 1), lastLogout: left } : { lastLogin: now, lastLogout: now };
}
/** Somebody on a leaderboard; place 0 is none. */
export const rankEntry = (
  { id, name, serverName, avatarInfo, power, heroId }: Card,
  rank: number,
  score?: number,
): Init<RankEntry> => ({
  id,
  name,
  serverName,
  rank,
  avatarInfo,
  common: { score, power, heroId: heroId || undefined },
});
/** The hero who counts most in a line-up; 0 without one. */
const strongestOf = ({ team }: Player["forms"]["forms"][number]): number =>
  Object.values(team[0]?.grid ?? {}).reduce((best, seat) => (seat.power > best.power ? seat : best), {
    heroId: 0,
    power: 0,
  }).heroId;

/** The guild that somebody is in, if any. */
export function guildCard(world: Pick<World, "shared">, { guildP }: Player): Init<OtherUserGuild> | undefined {
  const union = unions(world).get(guildP.base.guildId);
  return (
    union && { guildId: union.guildId, name: union.name, area: union.area, avatar: union.avatar, flag: union.flag }
  );
}

export default {
  http: {
    "role/ids"({ world, query }) {
      const { get } = cards(world);
      return {
        data: idsIn(query, "ids")
          .flatMap((id) => get(id) ?? [])
          .map((card) => ({ ...shownCard(card), ...presence(world, card) })),
      };
    },
  },
  services: {
    Player: {
      /** Somebody's card, with the team that they would send into a spar. */
      GetOtherUserInfo(call, { uid, fType }) {
        const player = somebody(call, uid);
        if (!player) throw new Refusal(RET.PlayerGone);
        const { user, battle, heroes, avatarInfo } = player;
        const { laird, grids, hero } = heroes;
        const { book, guidBook, Treasures, privilege, skin, decorations, miningAdventure, army, guildTech } = player;
        const { id, name, serverName, serverId: serverID, power } = user;
        const team = teamOf(player, fType);
        const sources = (player: Player, team: Team) =>
          powerSources(player, team, call.now, (feature) => isOpen({ player, clock: call.clock }, feature));
        return {
          userInfo: {
            id,
            name,
            serverName,
            serverID,
            power,
            stageId: battle.stageId,
            avatarInfo,
            powerInfo: [sources(player, team), sources(call.player, teamOf(call.player, fType))],
            guildInfo: guildCard(call, player),
            formation: { type: fType, team: [team] },
            grids,
            hero,
            laird,
            book,
            guidBook,
            Treasures,
            privilege,
            miningAdventure: { scienceInfo: miningAdventure.scienceInfo },
            army,
            live: { vtubers: player.live.vtubers },
            guildTech,
            skin,
            decorations,
          },
        };
      },
    },
  },
} satisfies Feature;
