// What levels, stages and stars cost and where they end: for screens and for the server.
import { tab } from "#content/tab";
import type { Price } from "#shared/itemRules";

export type Grower = "lord" | "hero";

const last = (table: object): number => Object.keys(table).length;
export const topLevel = (): number => last(tab.heroLevel);
export const topStage = (): number => last(tab.heroStage);
export const topStar = (): number => last(tab.heroStar);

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
  const cap = stageLevel(who, stage) ?? topLevel();
  return who === "lord" ? cap : Math.min(cap, lordLevel);
}

/** Materials for the next stage; none at the top. */
export const nextStageCost = (who: Grower, stage: number): number | undefined =>
  tab.heroStage[stage + 1]?.[who === "lord" ? "pcost" : "cost"];

/** The same for one who stands at the level where it must be taken; none before. */
export const stageCost = (who: Grower, stage: number, level: number): number | undefined =>
  level === stageLevel(who, stage) ? nextStageCost(who, stage) : undefined;

const ITEMS = 5;
const SKILL = 8;
/** What the lord's stage brings at once. */
export function lordItems(stage: number): Price[] {
  const [kind, ...numbers] = tab.heroStage[stage]?.c6 ?? [];
  const pairs = kind === ITEMS ? numbers : [];
  return pairs.flatMap((item, i) => (i % 2 ? [] : [[item, pairs[i + 1]!] as const]));
}
/** Skills that the lord's stages have taught the whole team, rows of skillBase. */
export const lordSkills = (stage: number): number[] =>
  Object.values(tab.heroStage)
    .slice(0, stage)
    .map((row) => row!.c6)
    .flatMap((gift) => (gift?.[0] === SKILL ? [gift[1]] : []));

const TEAM = 6;
/** Whether the best heroes have enough levels together for the lord's next stage; who sits nowhere has one. */
export function teamReady(lordStage: number, seated: readonly number[], owned: number): boolean {
  const free = Array<number>(Math.max(0, owned - seated.length)).fill(1);
  const best = [...seated, ...free].sort((a, b) => b - a).slice(0, TEAM);
  return best.reduce((sum, level) => sum + level, 0) >= (tab.heroStage[lordStage + 1]?.pcL ?? 0);
}
