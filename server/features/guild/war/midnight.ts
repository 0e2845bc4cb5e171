// Midnight: the last day's wars end, on Monday the season does, and the guilds learn whom they meet next.
import { ACTIVE_DAYS, WAR_NEEDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Price } from "../../../../GamePlay/shared/itemRules";
import { WarTaskState, warTasks } from "../../../../GamePlay/unionwars/war/tasks";
import { cards } from "../../../cards";
import { companion } from "../../../company/company";
import type { Call, World } from "../../../Feature";
import { sendLeftBehind, sendMail } from "../../mail";
import { settle as settleCompany } from "../company";
import { memberIds, powerOf, type Union, unions } from "../unions";
import { type Contender, pairUp } from "./pairing";
import { tellTasks } from "./player";
import { guildsOfLastSeason } from "./standing";
import { drawPrize, guildJobs, hasWon, newSide, ownJobs, type Part, partOf, placesOf, today, wars } from "./state";

/** Rows of the table "mail". */
const [LEFT, SEASON] = [34, 35];
const DAY = 86_400;

/** What a player gets at midnight. */
interface Night {
  /** Earned in the war, and not taken. */
  left?: Price[];
  /** The guild's place in the season that is over. */
  place?: number;
}
interface Nights {
  [player: number]: Night;
}

/**
 * The order matters: rivals and rewards are read from the old wars, which `drawWars` then deletes.
 * The result names each player to be visited by `giveNight`.
 */
export function midnight(world: World): Nights {
  settleCompany(world);
  // Everybody online gets an entry, even an empty one, so that their tasks are told again.
  const nights: Nights = Object.fromEntries([...world.here()].map((id) => [id, {}]));
  const before = lastRivals(world);
  // Before the first draw `openTime` is 0, and there is no day to pay for.
  if (today(world).openTime) payForDay(world, nights);
  if (isMonday(world)) payForSeason(world, nights);
  drawWars(world, world.now, before);
  return nights;
}
/**
 * Today is compared with the Monday of its own week.
 */
const isMonday = ({ clock, now }: World): boolean => clock.monday(clock.week(clock.day(now))) === clock.day(now);

export function giveNight(call: Call, { left, place }: Night): void {
  if (left) sendLeftBehind(call, left, LEFT);
  // The first row whose upper bound reaches the place wins, so the rows must rise. With bounds 1,
  // 3 and 10, place 3 gets the second row. A place beyond the last bound gets no mail.
  const row = place && Object.values(tab.unionPvpRankTotal).find((row) => place <= row!.rank[1]);
  if (row) sendMail(call, SEASON, { param: [String(place)] }, row.award);
  tellTasks(call);
}

const guildIds = (world: World): number[] => unions(world).keys().map(Number);
const playersIn = (union: Union): number[] => memberIds(union).filter((id) => !companion(id));

/** What lay ready for those who were here that day. Whoever has left the guild has left it there. */
function payForDay(world: World, nights: Nights): void {
  const came = comers(world, today(world).openTime);
  for (const id of guildIds(world)) {
    const part = partOf(world, id);
    // A guild that had the day off has nothing to pay out.
    if (!part?.enemy) continue;
    for (const player of playersIn(unions(world).get(id)!)) {
      // Whoever joined after the draw is in the guild but not among the side's people.
      if (!part.own.people[player] || !came(player)) continue;
      const left = leftBy(part, player);
      // Players who are offline have no entry yet, so one is made.
      if (left.length) (nights[player] ??= {}).left = left;
    }
  }
}
/** Who has been here since then. */
function comers(world: World, since: number): (player: number) => boolean {
  const here = world.here();
  const { get } = cards(world);
  return (player) => {
    const { loginTime = 0, logoutTime = 0 } = get(player) ?? {};
    // Somebody who has stayed online since before `since` has an old `loginTime`, so being here
    // must count by itself.
    return here.has(player) || Math.max(loginTime, logoutTime) >= since;
  };
}
function leftBy(part: Part, player: number): Price[] {
  const { own } = part;
  const tasks = warTasks(ownJobs(own, player), guildJobs(own), own.taken[player] ?? []);
  const prizes = tasks.flatMap(({ state, award }) => (state === WarTaskState.Ready ? award : []));
  // An unopened box is drawn now. Neither it nor the tasks are marked as taken, as the war is
  // deleted in the same run.
  if (!own.boxes[player]) {
    const { item, num } = tab.unionPvpResult[drawPrize(hasWon(part), Math.random())]!;
    prizes.push([item, num]);
  }
  return prizes;
}

function payForSeason(world: World, nights: Nights): void {
  for (const [i, id] of guildsOfLastSeason(world).entries()) {
    const union = unions(world).get(id);
    // A guild that no longer exists still uses up its place, so those behind it do not move up.
    // The entry may already hold `left`, which stays.
    if (union) for (const player of playersIn(union)) (nights[player] ??= {}).place = i + 1;
  }
}

// ---- the next wars
type Rivals = Map<number, number>;
/**
 * 0 stands for a day off, while a guild founded since is missing from the map.
 */
const lastRivals = (world: World): Rivals =>
  new Map(guildIds(world).flatMap((id) => [[id, partOf(world, id)?.enemy?.guild.guildId ?? 0] as const]));

export function drawWars(world: World, openTime: number, before: Rivals = new Map()): void {
  for (const key of wars(world).keys()) wars(world).delete(Number(key));
  // Places point to war numbers, so they must go with the wars.
  for (const key of placesOf(world).keys()) placesOf(world).delete(Number(key));
  const day = today(world);
  // `last` is left alone and goes on counting, so a new war does not reuse an old number.
  Object.assign(day, { openTime, lively: [] });
  // With a setting of 3, whoever was here in the last 259,200 seconds is active.
  const isActive = comers(world, openTime - DAY * Setting[ACTIVE_DAYS]);
  const contenders = guildIds(world).flatMap((id): Contender[] => {
    const union = unions(world).get(id)!;
    const plays = playersIn(union).length > 0;
    return takesPart(union, isActive) ? [{ id, power: powerOf(union), plays, last: before.get(id) }] : [];
  });
  for (const pair of pairUp(contenders)) {
    // A guild without a rival has an empty second place in its pair. It drops out here, and the
    // war gets a single side.
    const all = pair.flatMap((one) => unions(world).get(one?.id ?? 0) ?? []);
    const war = ++day.last;
    // The company comes with as many people.
    const most = pair[1]?.plays === false ? memberIds(all[0]!).length : Infinity;
    // If the second guild is the company's with 30 people and the first has 12, both sides are cut
    // to 12.
    wars(world).set(war, { openTime, sides: all.map((union) => sideFrom(world, union, most)), log: [] });
    // Only wars with somebody of the company in them are visited by its hourly turns.
    if (all.some((union) => memberIds(union).some(companion))) day.lively.push(war);
    for (const [side, { guildId }] of all.entries()) placesOf(world).set(guildId, { war, side });
  }
}
/** Level, members, and how many of them have been here lately. */
function takesPart(union: Union, isActive: (player: number) => boolean): boolean {
  const [level, members, active] = Setting[WAR_NEEDS];
  const all = memberIds(union);
  // Companions count as active without a look at their logins.
  const here = all.filter((id) => companion(id) || isActive(id));
  return union.level >= level && all.length >= members && here.length >= active;
}
function sideFrom(world: World, union: Union, most: number) {
  const { guildId, name, avatar, flag, area, members } = union;
  const { get } = cards(world);
  // Sorted by power first, so that a cut to `most` keeps the strongest. A member without a card
  // counts as 0.
  const people = memberIds(union)
    .map((id) => ({ id, power: get(id)?.power ?? 0, title: members[id]!.title }))
    .sort((a, b) => b.power - a.power)
    .slice(0, most);
  // The power is that of the whole guild, even when fewer people take part.
  return newSide({ guildId, name, avatar, flag, area, power: powerOf(union) }, people);
}
