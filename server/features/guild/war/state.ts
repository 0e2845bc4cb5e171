// The guilds' wars of a day: who meets whom, who stands where, and what has become of it.
import { tab } from "#content/tab";
import type { ClashLog, GuildCounters, Init, SettleBox, WarGuild, WarPostStat, WarSide } from "#proto/gen/messages";
import { periodAt, type UnionGvgPeriod } from "../../../../GamePlay/unionwars/war/phases";
import { postAt, UnionGvgGridStatus, type UnionGvgPost } from "../../../../GamePlay/unionwars/war/posts";
import { type Jobs, WarJob } from "../../../../GamePlay/unionwars/war/tasks";
import { type Card, cards } from "../../../cards";
import { type Call, shared, sharedMap, type Whole, type World } from "../../../Feature";

export interface Post {
  /** 0 after somebody has deleted their account. */
  player: number;
  title: UnionGvgPost;
  status: UnionGvgGridStatus;
  stats: Whole<WarPostStat>[];
  /** Who fights for it just now: that counts as an attack. */
  held: number[];
}
interface Fighter {
  /** In the guild, as the war began. */
  title: number;
  points: number;
  attacks: number;
  wins: number;
  spies: number;
}
export interface Side {
  /** As it was when the war began: names may change, guilds may end. */
  guild: Whole<Pick<WarGuild, "guildId" | "name" | "avatar" | "flag" | "area" | "power">>;
  people: { [player: number]: Fighter };
  /** By their numbers, from 1. */
  posts: { [grid: number]: Post };
  points: number;
  spies: number;
  held: number;
  lost: number;
  /** Tasks whose prizes somebody has, and their boxes. */
  taken: { [player: number]: number[] };
  boxes: { [player: number]: Whole<SettleBox> };
}
export interface War {
  openTime: number;
  /** One alone when there was nobody to meet. */
  sides: Side[];
  /** The newest come last. */
  log: Whole<ClashLog>[];
}
export const wars = sharedMap<War>("war");
/** Where a guild fights, by its id. */
export const placesOf = sharedMap<{ war: number; side: number }>("warOf");
/** When the day's wars began, the number of the last one, and of those in which some of the company take part. */
export const today = shared("wars", () => ({ openTime: 0, last: 0, lively: [] as number[] }));

/** A guild's part in the day's war. */
export interface Part {
  war: War;
  own: Side;
  enemy?: Side;
}
/** There is somebody to fight. */
export type Meeting = Part & { enemy: Side };
export function partOf(at: World | Call, guild: number): Part | undefined {
  const place = placesOf(at).get(guild);
  const war = place && wars(at).get(place.war);
  return war && { war, own: war.sides[place.side]!, enemy: war.sides[1 - place.side] };
}
export const phaseNow = (at: World | Call): UnionGvgPeriod => periodAt(today(at).openTime, at.now)[0];

/** Its posts go to the strongest first. */
export function newSide(
  guild: Side["guild"],
  people: readonly (Pick<Card, "id" | "power"> & { title: number })[],
): Side {
  const byPower = [...people].sort((a, b) => b.power - a.power);
  const post = (player: number, i: number): Post => ({
    player,
    title: postAt(i + 1),
    status: UnionGvgGridStatus.Lock,
    stats: [],
    held: [],
  });
  const fighter = ({ title }: { title: number }): Fighter => ({ title, points: 0, attacks: 0, wins: 0, spies: 0 });
  return {
    guild,
    people: Object.fromEntries(people.map((one) => [one.id, fighter(one)])),
    posts: Object.fromEntries(byPower.map(({ id }, i) => [i + 1, post(id, i)])),
    points: 0,
    spies: 0,
    held: 0,
    lost: 0,
    taken: {},
    boxes: {},
  };
}
export const peopleOn = ({ people }: Side): number[] => Object.keys(people).map(Number);
export const postOf = ({ posts }: Side, player: number): Post | undefined =>
  Object.values(posts).find((post) => post.player === player);
export const hasWon = ({ own, enemy }: Part): boolean => own.points >= (enemy?.points ?? 0);

// ---- as the client has it
function sums({ people }: Side) {
  const all = Object.values(people);
  const wins = all.reduce((sum, one) => sum + one.wins, 0);
  const attacks = all.reduce((sum, one) => sum + one.attacks, 0);
  return { wins, attacks, partakers: all.filter(({ attacks, spies }) => attacks || spies).length };
}
export function counters(side: Side): Init<GuildCounters> {
  const { wins, attacks, partakers } = sums(side);
  return {
    score: { score: side.points },
    dispTimes: side.spies,
    partakeCount: partakers,
    attackWinTimes: wins,
    attackFailTimes: attacks - wins,
    defendWinTimes: side.held,
    defendFailTimes: side.lost,
  };
}
export const gridsOf = ({ posts }: Side, some: readonly number[] = Object.keys(posts).map(Number)) =>
  Object.fromEntries(
    some.map((grid) => {
      const { player, title, status, stats } = posts[grid]!;
      return [grid, { playerId: player || undefined, title, status, stats }];
    }),
  );
export function shownSide(at: World | Call, side: Side): Init<WarSide> {
  const { get } = cards(at);
  const players = peopleOn(side).map((id) => {
    const { name, power, heroId, avatarInfo } = get(id) ?? {};
    return [id, { name, power, heroId: heroId || undefined, avatarInfo, title: side.people[id]!.title }];
  });
  return {
    info: { ...side.guild, ...counters(side), score: side.points },
    sign: { players: Object.fromEntries(players), signUpNum: players.length },
    grids: gridsOf(side),
  };
}

// ---- tasks
export function ownJobs({ people }: Side, player: number): Jobs {
  const { attacks, wins, spies, points } = people[player]!;
  return { [WarJob.Attacks]: attacks, [WarJob.Wins]: wins, [WarJob.Spies]: spies, [WarJob.Points]: points };
}
export function guildJobs(side: Side): Jobs {
  const { wins, attacks, partakers } = sums(side);
  return {
    [WarJob.Attacks]: attacks,
    [WarJob.Wins]: wins,
    [WarJob.Spies]: side.spies,
    [WarJob.Points]: side.points,
    [WarJob.People]: partakers,
  };
}
export const tasksOf = (side: Side, player: number) => ({
  guildTask: { jobs: guildJobs(side) as { [job: number]: number } },
  playerTask: { jobs: ownJobs(side, player) as { [job: number]: number } },
});

// ---- its boxes
/** A prize of the side's result; `luck`: from 0 to 1. */
export function drawPrize(won: boolean, luck: number): number {
  const rows = Object.entries(tab.unionPvpResult).filter(([, row]) => row!.side === (won ? 1 : 2));
  let left = luck * rows.reduce((sum, [, { weight } = { weight: 0 }]) => sum + weight, 0);
  const [id] = rows.find(([, row]) => (left -= row!.weight) < 0) ?? rows[0]!;
  return Number(id);
}
