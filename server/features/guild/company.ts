// The company in unions: most live in some that were here before anybody came, the others join whoever founds one.
import { tab } from "#content/tab";
import { levelRow } from "../../../GamePlay/union/donations";
import { UnionLevel } from "../../../GamePlay/union/titles";
import type { When } from "../../calendar";
import { companion, company } from "../../company/company";
import { companyLeft } from "../../company/presence";
import { type Call, shared, type World } from "../../Feature";
import type { Player } from "../../player";
import { neighbours } from "./neighbours";
import { guildParts, type Member, memberIds, newUnion, type Union, unions } from "./unions";

type At = Pick<World, "shared" | "now">;
/** In seconds. */
const [HOUR, DAY] = [3600, 86_400];
/** `free`: from when on somebody looks for a union, in seconds. */
const settlers = shared("guildCompany", () => ({ settled: false, free: {} as { [player: number]: number } }));

/** The weakest play alone, and of the others every fourth. */
const [ALONE, EVERY] = [49, 4];
/** People in a union, from the weakest one on; the last takes who is left. */
const sizes = [9, 14, 11, 13, 8, 15, 12, 12];
/** For so long they have been together. */
const WHILE = 30 * DAY;

/** Moves them in, once for each server. */
export function settle(at: World | Call): void {
  const all = settlers(at);
  if (all.settled) return;
  const social = company().slice(ALONE);
  const isFree = (_: Player, i: number) => i % EVERY === EVERY - 1;
  all.settled = true;
  all.free = Object.fromEntries(social.filter(isFree).map(({ user }) => [user.id, 0]));
  const people = social.filter((player, i) => !isFree(player, i));
  for (const [i, neighbour] of neighbours.entries()) {
    const isLast = i === neighbours.length - 1;
    moveIn(at, i, neighbour, people.splice(0, isLast ? people.length : sizes[i % sizes.length]!));
  }
  // The day has begun without the player.
  for (let time = at.clock.dayStart(at.clock.day()); time < at.now; time += HOUR) liveAnHour(at, time);
}
/** Each union has its hour at one of so many times: nobody waits long for the server. */
const TURNS = 6;
const TURN = HOUR / TURNS;
/** Between those of the guilds' war. After a longer pause only the last day is lived through: nobody asks for the others. */
export const turns: When = (after, clock) => {
  const next = (time: number) => TURN * (Math.floor((time - TURN / 2) / TURN) + 1) + TURN / 2;
  return Math.max(next(after), next(clock.seconds - DAY));
};
export function takeTurn(world: World): void {
  const turn = Math.floor(world.now / TURN) % TURNS;
  liveAnHour(world, world.now, (id) => id % TURNS === turn);
}
/** What the company does in all unions, or in some. */
export function liveAnHour(at: World | Call, now: number, isMeant = (_: number) => true): void {
  for (const id of unions(at).keys().map(Number).filter(isMeant)) {
    const union = unions(at).get(id)!;
    const here = memberIds(union).filter((member) => companion(member) && !companyLeft(member, now));
    if (here.length) for (const part of guildParts()) part.anHour?.(at, union, here, now);
  }
}
function moveIn(at: At, i: number, [name, announce, avatar, flag]: (typeof neighbours)[number], people: Player[]) {
  // Half of them are open, and the weakest ask for nothing.
  const weakest = people[0]!.user.power;
  const digits = 10 ** Math.max(Math.floor(Math.log10(weakest)) - 1, 0);
  const powerLimit = i < sizes.length / 2 ? 0 : Math.floor(weakest / 2 / digits) * digits;
  const limit = { confirm: i % 2 === 1, powerLimit };
  const union: Union = newUnion(at, { name, announce, avatar, flag, area: 1 + (i % 4), limit });
  Object.assign(union, { builtIn: true, level: Math.min(1 + Math.ceil(i / 2), Object.keys(tab.unionConfig).length) });
  const { numF, numZ } = levelRow(union.level);
  const titleOf = (place: number) => {
    if (!place) return UnionLevel.HUIZHANG;
    if (place <= numF) return UnionLevel.FUHUIZHANG;
    return place <= numF + numZ ? UnionLevel.ZHUREN : UnionLevel.HUIYUAN;
  };
  const strongestFirst = [...people].reverse();
  union.members = Object.fromEntries(
    strongestFirst.map(({ user }, place): [number, Member] => {
      const contribution = 100 * (people.length - place) + 10 * (user.id % 10);
      return [user.id, { title: titleOf(place), enterTime: at.now - WHILE, contribution, power: user.power }];
    }),
  );
}

/** Those who look for a union and come closest in power. */
function free(at: At, power: number, count: number): number[] {
  const distance = (id: number) => Math.abs(companion(id)!.user.power - power);
  return Object.entries(settlers(at).free)
    .flatMap(([id, from]) => (from <= at.now ? Number(id) : []))
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, count);
}
const [FRIENDS, CURIOUS] = [4, 2];
export const friendsOf = (at: At, power: number): number[] => free(at, power, FRIENDS);
/** Who would like to join after a post to the world: for a day they ask nobody else. */
export function curious(at: At, power: number): number[] {
  const some = free(at, power, CURIOUS);
  for (const id of some) settlers(at).free[id] = at.now + DAY;
  return some;
}
/** A settler has found a union, */
export const takeIn = (at: At, id: number): void => void delete settlers(at).free[id];
/** or look for another one. */
export const setFree = (at: At, id: number): void => void (settlers(at).free[id] = at.now);
