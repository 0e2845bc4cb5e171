// A week of wars makes a season: how many points guilds and players have in it.
import type { Init, RankEntry, RankPage } from "#proto/gen/messages";
import { type AnyCard, type Board, type Cards, cards, cardsOf, type Placed } from "../../../cards";
import { type Call, sharedMap, type World } from "../../../Feature";
import { rankEntry } from "../../others";
import { unionCards } from "../unions";

/**
 * Keeps the points of guilds and players for the running week and turns them into ranked pages.
 * Points enter through addForGuild and addForPlayer, which both use add to write a whole new
 * record stamped with the week's number. Old records are not cleared when a week ends: the boards
 * score a record only if its week is the wanted one, and add starts an older one again from 0. A
 * guild has just one record, so guildsOfLastSeason has to be read before the new week's first
 * points overwrite it.
 */
interface Standing {
  season: number;
  points: number;
  /** Of equals the stronger one comes first. */
  power: number;
}
interface Ranked extends AnyCard, Standing {}

const guilds = sharedMap<Standing>("warGuild");
const players = sharedMap<Standing>("warPlayer");
/**
 * The name stays empty because nothing ranks by it; the pages look names up when they are shown.
 */
const ranked = (standing: Standing, id: number): Ranked => ({ id, name: "", ...standing });
const guildRanks = cardsOf(guilds, ranked);
const playerRanks = cardsOf(players, ranked);

export const seasonNow = ({ clock, now }: Pick<World, "clock" | "now">): number => clock.week(clock.day(now));
/**
 * A record of another week gets undefined instead of 0, which sets it apart from one that has 0
 * points this week.
 */
const score: Board<Ranked>["score"] = ({ season, points }, wanted) => (season === wanted ? points : undefined);
const inSeason: Board<Ranked> = { score, season: seasonNow };
const beforeIt: Board<Ranked> = { score, season: (at) => seasonNow(at) - 1 };

function add(at: World | Call, to: typeof guilds, id: number, points: number, power: number): void {
  const season = seasonNow(at);
  const before = to(at).get(id);
  const had = before?.season === season ? before.points : 0;
  // Points may be negative, but the sum stops at 0: 5 and then -8 leave 0, not -3.
  to(at).set(id, { season, points: Math.max(0, had + points), power });
}
export const addForGuild = (at: World | Call, id: number, points: number): void =>
  add(at, guilds, id, points, unionCards(at).get(id)?.power ?? 0);
export const addForPlayer = (at: World | Call, id: number, points: number): void =>
  add(at, players, id, points, cards(at).get(id)?.power ?? 0);
export const forgetGuild = (at: World | Call, id: number): void => guilds(at).delete(id);
export const forgetPlayer = (at: World | Call, id: number): void => players(at).delete(id);

/** Guilds by their places at the end of the season that is just over. */
export const guildsOfLastSeason = (world: World): number[] =>
  guildRanks(world)
    .page(beforeIt)
    .map(({ card }) => card.id);

// ---- pages of the boards
const BEST = 3;
function page(
  ranks: Cards<Ranked>,
  own: number,
  [begin, count]: [number, number],
  entry: (of: Placed<Ranked>) => Init<RankEntry>,
) {
  const entries = ranks.page(inSeason, begin, count).map(entry);
  const top = entries.filter(({ rank = 0 }) => rank <= BEST);
  const place = ranks.place(inSeason, own);
  const me = place ? ranks.page(inSeason, place, 1).map(entry)[0] : undefined;
  // Entries come by place, so the best are at the front: places 1 to 10 split into 1 to 3 and 4 to
  // 10, while a page from 4 on has an empty top.
  return { top, ranks: entries.slice(top.length), me } satisfies Init<RankPage>;
}
export const guildPage = (call: Call, own: number, begin: number, count: number): Init<RankPage> =>
  page(guildRanks(call), own, [begin, count], ({ card, place, score }) => {
    const { name, avatar, flag } = unionCards(call).get(card.id) ?? {};
    return { id: card.id, rank: place, name, avatar, flag, common: { score } };
  });
export const playerPage = (call: Call, count: number): Init<RankPage> =>
  page(playerRanks(call), call.id, [1, count], ({ card, place, score }) => {
    const somebody = cards(call).get(card.id);
    return somebody ? rankEntry(somebody, place, score) : { id: card.id, rank: place, common: { score } };
  });
