// What talents are worth: for heroes, screens and the server.
import { tab } from "#content/tab";
import type { Growing, Talent } from "#content/tables/offers/Talent";
import { counted, TalentType } from "#content/talents";
import type { PlayerData } from "#main/playerData";
import { lentByStreamers } from "../../streamers/rules/thanks";
import { type Grown, isComplete, levelOf, type Owned, starOf, suitStar } from "./treasureRules";

const FIXED = 1;
/** Grows with star and level alone. */
export const GROWS = 111;
const JOB = 24;
const TALENTED = 1;

export const isCounted = (method = 0): boolean => method in counted;
/** The job whose heroes it strengthens; 0 for all of them, nothing when it is about something else. */
export function jobOf({ type = 0 }: Talent): number | undefined {
  if (type === TalentType.Heroes) return 0;
  return type > JOB && type <= JOB + 4 ? type - JOB : undefined;
}

/** `star` and `level` count from 0. The order of the sums is the server's, too. */
export function growing([a, b, c, d, e]: Growing, star: number, level: number): number {
  return Math.floor(a * (1 + b * star * 0.001) + c * star + a * (d * level * 0.001) + e * level);
}
const nothing: Growing = [0, 0, 0, 0, 0];
/** What it counts up to, and the value or that of a step. */
export const valueAt = ({ para2 = nothing }: Talent, star: number, level: number): number =>
  growing(para2, star, level);
export const capAt = ({ para3 = nothing }: Talent, star: number, level: number): number => growing(para3, star, level);

/** What it has come to, when so much was counted. */
export function totalOf(talent: Talent, count: number, value: number, cap: number): number {
  if (!isCounted(talent.method)) return value;
  return Math.floor(Math.min(count, cap) / talent.para1[0]!) * value;
}

/** To an attribute of all heroes (job 0), or of those of a job. */
export interface Gift {
  job: number;
  attribute: number;
  value: number;
}
/** What a talent adds by itself, whoever lends it; nothing when it is about something else. */
export function talentGift(talent: Talent | undefined): Gift | undefined {
  const job = talent && jobOf(talent);
  if (!talent || job === undefined) return undefined;
  return { job, attribute: talent.param!, value: talent.method === FIXED ? talent.para1[0]! : 0 };
}
/** What a treasure's talent adds to an attribute; nothing when it is about something else. */
export function treasureGift(id: number, grown: Grown, counts: { [method: number]: number }): Gift | undefined {
  const talent = tab.Talent[tab.treasure[id]?.effecttype ?? 0];
  const job = talent && jobOf(talent);
  if (!talent || job === undefined) return undefined;
  const [star, level] = [starOf(grown) - 1, levelOf(grown)];
  const { method = 0, para1, param } = talent;
  const value =
    method === FIXED
      ? para1[0]!
      : totalOf(talent, counts[method] ?? 0, valueAt(talent, star, level), capAt(talent, star, level));
  return { job, attribute: param!, value };
}

/** Talents that treasures and complete suits lend. */
export function lentByTreasures(owned: Owned = {}): number[] {
  const own = Object.keys(owned).flatMap((id) => tab.treasure[id]?.effecttype ?? []);
  const suits = Object.values(tab.treasureSuit)
    .filter((suit) => suit!.type === TALENTED && isComplete(suit!.id, owned))
    .sort((a, b) => a!.order - b!.order)
    .flatMap((suit) => {
      const star = suitStar(suit!.id, owned);
      return suit!.star?.filter(([from]) => from <= star).at(-1)?.[1] ?? [];
    });
  return [...own, ...suits];
}
/** All that a player has now. */
const activeTalents = ({ Treasures, live, vip }: PlayerData): number[] => [
  ...lentByTreasures(Treasures?.treasure),
  ...lentByStreamers(live?.vtubers),
  ...(tab.vip[vip?.level ?? 0]?.privilege ?? []),
];

/** The sum of those of a type; undefined when there is none. Attributes are not summed here. */
export function sumOf(talents: readonly number[], type: number): number | undefined {
  const values = talents.flatMap((id) => {
    const talent = tab.Talent[id];
    return talent?.type === type && !talent.param && talent.method === FIXED ? talent.para1[0]! : [];
  });
  return values.length ? values.reduce((sum, value) => sum + value, 0) : undefined;
}
/** What talents of a type add for a player. */
export const talentSum = (data: PlayerData, type: number): number => sumOf(activeTalents(data), type) ?? 0;
