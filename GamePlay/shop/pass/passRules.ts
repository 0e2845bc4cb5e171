// The season pass: levels, gifts and lunch boxes. For its page, its red dots and the server.
import { tab } from "#content/tab";
import type { SeasonFund } from "#content/tables/offers/seasonFund";
import type { SeasonLevel } from "#content/tables/offers/seasonFundReward";
import type { SeasonTask } from "#content/tables/offers/seasonFundTask";
import type { Price } from "../../shared/itemRules";

/** What the server keeps of a player's season. */
export interface Season {
  totalScore?: number;
  /** The highest rows whose gifts are taken: those for everybody, those of the pass. */
  takenNormalId?: number;
  takenRechargeId?: number;
  takenBoxNum?: number;
  /** The pass is bought. */
  recharge?: boolean;
}

export const seasonLevels = (): SeasonLevel[] => Object.values(tab.seasonFundReward).map((row) => row!);
export const passOf = (actId: number): SeasonFund => tab.seasonFund[tab.activity[actId]!.task![0]!]!;
/** Runs of one activity have numbers of their own: 90, 190, 290 … */
const ROUND = 100;
export const seasonNumber = ({ season }: SeasonFund, openId: number): number => season + Math.floor(openId / ROUND);

export function levelOf(score: number): number {
  const rows = seasonLevels();
  const next = rows.find((row) => row.score > score);
  return next ? next.level - 1 : rows.at(-1)!.level;
}
/** The way through a level: so much of so much. At the last one it is the way that led there, and done. */
export function progressOf(score: number): [done: number, span: number] {
  const rows = seasonLevels();
  const level = levelOf(score);
  const [at, next] = [rows[level]!, rows[level + 1]];
  if (next) return [score - at.score, next.score - at.score];
  const span = at.score - rows[level - 1]!.score;
  return [span, span];
}

/** Reached and not taken. With the pass a claim brings both, so only its own track tells. */
export function rowsDue({ totalScore = 0, takenNormalId = 0, takenRechargeId = 0, recharge }: Season): SeasonLevel[] {
  const taken = recharge ? takenRechargeId : takenNormalId;
  return seasonLevels().filter(({ id, score }) => score <= totalScore && id > taken);
}
/** What a claim of all reached rows up to this one brings. */
export function giftsUpTo(last: number, season: Season): Price[] {
  const { totalScore = 0, takenNormalId = 0, takenRechargeId = 0, recharge } = season;
  const rows = seasonLevels().filter(({ id, score }) => id <= last && score <= totalScore);
  return rows.flatMap(({ id, freeGift, payGift }) => [
    ...(id > takenNormalId ? freeGift : []),
    ...(recharge && id > takenRechargeId ? payGift : []),
  ]);
}

/** Score beyond the last level fills lunch boxes: those that wait, and how full the next one is. */
export function boxesOf(
  { totalScore = 0, takenBoxNum = 0 }: Season,
  needScore: number,
): { waiting: number; filled: number } {
  const beyond = Math.max(totalScore - seasonLevels().at(-1)!.score - takenBoxNum * needScore, 0);
  return { waiting: Math.floor(beyond / needScore), filled: beyond % needScore };
}

// ---- levels for diamonds: counted from where the player's level begins ----
/** Of so many further levels, in points. */
export function scoreFor(level: number, count: number): number {
  const rows = seasonLevels();
  return rows[Math.min(level + count, rows.length - 1)]!.score - rows[level]!.score;
}
/** The highest one that so many points reach. */
export function levelWithin(level: number, points: number): number {
  const rows = seasonLevels();
  const tooFar = rows.findIndex((row, i) => i > level && row.score - rows[level]!.score > points);
  return tooFar < 0 ? rows.length - 1 : tooFar - 1;
}

// ---- tasks ----
export const targetOf = ({ condition: [[, target]] }: SeasonTask): number => target;
