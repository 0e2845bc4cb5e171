// The towers: who has come how far, and what that pays. For screens and the server.

import type { Floor } from "#content/floors";
import { TOWER_BLOCK, TOWER_TRIES } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { FormationType } from "#shared/FormationType";
import type { Price } from "../../shared/itemRules";

/** The tower for everybody; 1 to 4 are the camps'. */
export const TOWER_MAIN = 5;
export const CAMP_TOWERS = [1, 2, 3, 4] as const;
export type CampTowerId = (typeof CAMP_TOWERS)[number];

const tables = { 1: "tower1", 2: "tower2", 3: "tower3", 4: "tower4", 5: "tower" } as const;
export const tableOf = (towerId: number) => tables[towerId as CampTowerId | 5];
export const firstOf = (towerId: number): number => tab.towerZ[towerId]!.gq[0];
export const floorRow = (towerId: number, floor: number): Floor | undefined => tab[tableOf(towerId)][floor];
/** Whose floor it is: no two towers share a number. */
export const towerOf = (floor: number): number | undefined =>
  [...CAMP_TOWERS, TOWER_MAIN].find((towerId) => floorRow(towerId, floor));

/** Counted from 1; 0 when none was passed. */
export const floorsPassed = (towerId: number, passed: number | undefined): number =>
  passed && floorRow(towerId, passed) ? passed - firstOf(towerId) + 1 : 0;
/** The next one; nothing above the last. In the camps' towers it may be a box. */
export const nextFloor = (towerId: number, passed: number | undefined): Floor | undefined =>
  floorRow(towerId, firstOf(towerId) + floorsPassed(towerId, passed));

const floors = (): number => Setting[TOWER_BLOCK] - 1;
/** Which block a floor of the main tower belongs to, which one it is there, and how many come after it; all from 1. */
export const placeOf = (floor: number): { lou: number; ceng: number; left: number } => {
  const above = floor - firstOf(TOWER_MAIN);
  const ceng = (above % floors()) + 1;
  return { lou: Math.floor(above / floors()) + 1, ceng, left: floors() - ceng };
};
/** Of a camp's tower, whose boxes count as floors. */
export const blockOf = (towerId: number, floor: number): number =>
  Math.floor((floor - firstOf(towerId)) / Setting[TOWER_BLOCK]) + 1;
/** The last floor of its block, which somebody important holds. */
export const isLast = (towerId: number, floor: number): boolean => floorRow(towerId, floor)?.name === floors();
/** Above the main tower's last block stands a box until it is taken. */
export const isBoxDue = (passed: number | undefined, taken: number | undefined): boolean =>
  !!passed && !placeOf(passed).left && passed !== taken;
/** What a victory there pays. */
export const floorAward = (towerId: number, floor: number): readonly Price[] =>
  tab.floorAward[floor - firstOf(towerId) + 1]?.[tableOf(towerId)] ?? [];

/** Who fights there. */
export const formationOf = (towerId: number): FormationType =>
  towerId === TOWER_MAIN ? FormationType.Tower : FormationType.CampTower1 + towerId - 1;
/** The camp whose heroes alone are let in with such a formation. */
export const campOnly = (formation: FormationType): number | undefined =>
  tab.towerZ[formation - FormationType.CampTower1 + 1]?.zy;

export const triesLeft = (fought = 0): number => Math.max(Setting[TOWER_TRIES] - fought, 0);

// ---- the camps' towers open in turn
const inTurn = (): number[] =>
  CAMP_TOWERS.map(Number).sort((a, b) => (tab.towerZ[a]!.sj ?? 0) - (tab.towerZ[b]!.sj ?? 0));
export const towerOfDay = (day: number): number => inTurn()[day % CAMP_TOWERS.length]!;
/** Days until it opens; a whole round for the one that is open. */
export function daysUntil(towerId: number, open: number): number {
  const turns = inTurn().map((id) => tab.towerZ[id]!.sj!);
  const round = turns.at(-1)! - turns[0]! + 1;
  const days = tab.towerZ[towerId]!.sj! - tab.towerZ[open]!.sj!;
  return days > 0 ? days : days + round;
}

// ---- what they pay beside victories
interface Goal {
  id: number;
  /** So much must be reached. */
  tg: number;
}
export const isReached = ({ tg }: Goal, reached: number): boolean => reached >= tg;
/** Goals that are reached and not yet paid. */
export const dueGoals = <G extends Goal>(goals: readonly G[], reached: number, taken = 0): G[] =>
  goals.filter((goal) => isReached(goal, reached) && goal.id > taken);
export interface Milestone extends Goal {
  jl: readonly Price[];
}
export const milestones = (towerId: number): Milestone[] =>
  Object.values(tab.towerD).flatMap((row) => {
    const jl = row![`jl${towerId as CampTowerId}`];
    return jl && row!.tg ? [{ id: row!.id, tg: row!.tg, jl }] : [];
  });
/** For all floors together; the first row also for whoever has not begun. */
export function dailyReward(total: number): readonly Price[] {
  const rows = Object.values(tab.towerJ).map((row) => row!);
  return (rows.filter(({ gq }) => gq <= total).at(-1) ?? rows[0]!).reward;
}
