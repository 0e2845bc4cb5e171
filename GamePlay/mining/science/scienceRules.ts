// What the mine's finds are researched for: levels, costs, time. Screens and the server ask the same.
import { Setting, tab } from "#content/tab";
import { type MinerScience, QUICKER } from "#content/tables/mining/minerScience";

export interface Levels {
  [group: string | number]: { level: number };
}
const groupRows = new WeakMap<object, { [group: number]: number }>();
/** Levels of each group, with level 0. */
export function rowsByGroup(): { [group: number]: number } {
  let counts = groupRows.get(tab.minerScience);
  if (!counts) {
    counts = {};
    for (const row of Object.values(tab.minerScience)) counts[row!.group] = (counts[row!.group] ?? 0) + 1;
    groupRows.set(tab.minerScience, counts);
  }
  return counts;
}
export const topOf = (group: number): number => (rowsByGroup()[group] ?? 1) - 1;
export const levelOf = (levels: Levels, group: number): number => levels[group]?.level ?? 0;
/** The row at which a group stands. */
export const rowAt = (levels: Levels, group: number): MinerScience =>
  tab.minerScience[100 * group + levelOf(levels, group)]!;

/** All that has to come first is complete. */
export const isUnlocked = (levels: Levels, { need = [] }: Pick<MinerScience, "need">): boolean =>
  need.every((group) => levelOf(levels, group) >= topOf(group));

/** Levels after so many steps: what makes heroes stronger goes first. */
export function levelsAfter(steps: number): Levels {
  const levels: Levels = {};
  const groups = Object.keys(rowsByGroup()).map(Number);
  for (let step = 0; step < steps; step++) {
    const open = groups.filter((group) => rowAt(levels, group).cost && isUnlocked(levels, rowAt(levels, group)));
    const next = open.find((group) => tab.minerScience[100 * group + topOf(group)]!.sP) ?? open[0];
    if (!next) break;
    levels[next] = { level: levelOf(levels, next) + 1 };
  }
  return levels;
}

/** What the levels give together, by kind of effect; each group counts with its level alone. */
export function effectsOf(levels: Levels): { [kind: number]: number } {
  const sums: { [kind: number]: number } = {};
  for (const group in levels) {
    const [kind, value] = tab.minerScience[100 * Number(group) + levels[group]!.level]?.effect ?? [0, 0];
    if (kind) sums[kind] = (sums[kind] ?? 0) + value;
  }
  return sums;
}

/** Seconds of the next step; some are shorter for whoever has the mine card. */
export function researchTime(levels: Levels, { pL, time = 0, time1 }: MinerScience, hasCard: boolean): number {
  if (pL && hasCard && time1) return time1;
  return Math.floor(time / (1 + (effectsOf(levels)[QUICKER] ?? 0) / 1000));
}

/** Diamonds that end a wait. */
export const priceOfTime = (seconds: number): number => Math.ceil(Math.max(seconds, 0) / Setting[4712]);
/** What a video takes off. */
export const VIDEO_SECONDS = 1800;
