// The ten jars that stand on the shelf of spices.
import { tab } from "#content/tab";
import type { UnionResearch } from "#content/tables/union/unionResearch";
import type { Kitchen } from "./scienceRules";

const JARS = 10;
interface Shown {
  id: number;
  row: UnionResearch;
  /** "3/5" on the one in work. */
  tries: string;
}
const rowOf = (id: number) => tab.unionResearch[id]!;
const isLast = (id: number): boolean => id > 0 && !tab.unionResearch[id + 1];

/** All ten have what they need. The last shelf stays. */
export const isShelfFull = ({ researchId = 0, researchTimes = 0 }: Kitchen): boolean =>
  researchId > 0 && researchId % JARS === 0 && !isLast(researchId) && researchTimes >= rowOf(researchId).times;

/**
 * The jars by their places; a full shelf has made room for the next one. What comes after the jar in work is still that of
 * the shelf before.
 */
export function jarsOf(kitchen: Kitchen, isCleared = isShelfFull(kitchen)): Shown[] {
  const { researchId = 0, researchTimes = 0 } = kitchen;
  const work = isCleared ? researchId + 1 : researchId || 1;
  const first = isCleared ? researchId : JARS * Math.floor((Math.max(researchId, 1) - 1) / JARS);
  return Array.from({ length: JARS }, (_, i) => {
    const next = first + i + 1;
    const id = next > work && next > JARS ? next - JARS : next;
    return {
      id,
      row: rowOf(id),
      tries: next === work ? `${isCleared ? 0 : researchTimes}/${rowOf(work).times}` : "",
    };
  });
}
/** How many of them are lit: up to the one in work. */
export const litJars = (kitchen: Kitchen, isCleared = isShelfFull(kitchen)): number => {
  const { researchId = 0 } = kitchen;
  return isCleared || !researchId ? 1 : ((researchId - 1) % JARS) + 1;
};
