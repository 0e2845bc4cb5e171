// Guilds on their leaderboard, by the power of all their members.
import type { Init, RankEntry, RankPage } from "#proto/gen/messages";
import type { Placed } from "../../cards";
import type { Call } from "../../Feature";
import { BY_POWER, type UnionCard, unionCards } from "./unions";

const BEST = 3;
const entry = ({ card, place }: Placed<UnionCard>): Init<RankEntry> => {
  const { id, name, avatar, flag, power, level } = card;
  return { id, name, rank: place, avatar, flag, guild: { power, level }, common: { score: power } };
};

/** That of the player's own guild, from 1; 0 without one. */
export const guildPlace = (call: Call): number => unionCards(call).place(BY_POWER, call.player.guildP.base.guildId);

export function guildPage(call: Call, begin: number, count: number): Init<RankPage> {
  const { page } = unionCards(call);
  const entries = page(BY_POWER, begin, count).map(entry);
  const top = entries.filter(({ rank = 0 }) => rank <= BEST);
  const place = guildPlace(call);
  const me = place ? page(BY_POWER, place, 1).map(entry)[0] : undefined;
  return { top, ranks: entries.slice(top.length), me };
}
