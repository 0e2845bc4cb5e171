// What levels and stages cost and where they end: for screens and for the server.
import { tab } from "#content/tab";

export type Grower = "lord" | "hero";

/** Gold for the next levels of the lord or of a hero's seat. */
export function levelCost(who: Grower, level: number, levels: number): number {
  let gold = 0;
  for (let n = level; n < level + levels; n++) gold += tab.heroLevel[n]?.[who === "lord" ? "pcost" : "cost"] ?? 0;
  return gold;
}

/** The level at which the next stage must be taken; none at the top stage. */
export const stageLevel = (who: Grower, stage: number): number | undefined =>
  tab.heroStage[stage + 1]?.[who === "lord" ? "cL2" : "cL"];

/** The highest level now: a hero's seat also stays at or below the lord. */
export function levelCap(who: Grower, stage: number, lordLevel: number): number {
  const cap = stageLevel(who, stage) ?? Object.keys(tab.heroLevel).length;
  return who === "lord" ? cap : Math.min(cap, lordLevel);
}

/** Materials for the next stage of one who stands at its level; none before, and none at the top. */
export function stageCost(who: Grower, stage: number, level: number): number | undefined {
  const next = tab.heroStage[stage + 1];
  return next && level === stageLevel(who, stage) ? next[who === "lord" ? "pcost" : "cost"] : undefined;
}

/** The four skill slots of a hero: the first is open, stages open the others. */
export function skillSlots(heroId: number, stage: number): { Id: number; lock: boolean }[] {
  const job = `c${tab.heroBase[heroId]!.lb1}` as "c1";
  const open = new Set([1]);
  for (let s = 1; s <= stage; s++) {
    const gift = tab.heroStage[s]?.[job];
    if (gift?.[0] === 1) open.add(gift[1]);
  }
  return [1, 2, 3, 4].map((Id) => ({ Id, lock: !open.has(Id) }));
}
