// What members donate in a day fills five boxes for all of them.
import { tab } from "#content/tab";
import type { UnionConfig } from "#content/tables/union/unionConfig";

/** Of a box: not full yet, to be taken, taken. */
export enum UnionDonateRState {
  No,
  Available,
  Received,
}

export const levelRow = (level = 1): UnionConfig => tab.unionConfig[level] ?? tab.unionConfig[1]!;

/** The box that today's fund is filling, from 1, and how far; the last one stays full. */
export function fillingBox(fund: number, { section }: UnionConfig): { box: number; progress: number } {
  const i = section.findIndex((full) => fund < full);
  if (i < 0) return { box: section.length, progress: 1 };
  const from = section[i - 1] ?? 0;
  return { box: i + 1, progress: (fund - from) / (section[i]! - from) };
}

/** Boxes are taken in order: `taken` of them are. */
export function boxState(box: number, fund: number, taken: number, { section }: UnionConfig): UnionDonateRState {
  if (box <= taken) return UnionDonateRState.Received;
  return fund >= (section[box - 1] ?? Infinity) ? UnionDonateRState.Available : UnionDonateRState.No;
}
