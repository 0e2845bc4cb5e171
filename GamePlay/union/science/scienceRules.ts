// What the test kitchen cooks for each job, and what the next step takes. Screens and the server ask the same.
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { UnionResearch } from "#content/tables/union/unionResearch";
import type { UnionScience } from "#content/tables/union/unionScience";
import type { UnionSkill } from "#content/tables/union/unionScienceA";

/** How far a player's kitchen is, by job; ids of rows. What is missing has not begun. */
export interface Kitchen {
  careerInfo?: { [job: string | number]: { attrUp?: { [order: string | number]: number }; skillUpId?: number } };
  researchId?: number;
  researchTimes?: number;
}
export const JOBS = [1, 2, 3, 4] as const;
/** The ingredients around the jar. */
export const ORDERS = [1, 2, 3, 4, 5] as const;

interface Step<Row> {
  level: number;
  /** The row of this level; before the first one it is that of the first. */
  row: Row;
  /** The id and the row of what comes next; nothing at the top. */
  nextId: number;
  next: Row | undefined;
  /** Something else has to come first. */
  isHeld: boolean;
}

const stepFrom = <Row extends { lv: number }>(
  table: { [id: number]: Row | undefined },
  id: number,
  first: number,
): Omit<Step<Row>, "isHeld"> => {
  const nextId = id ? id + 1 : first;
  return { level: id ? table[id]!.lv : 0, row: table[id || first]!, nextId, next: table[nextId] };
};

// ---- recipes
const recipeId = ({ careerInfo }: Kitchen, job: number): number => careerInfo?.[job]?.skillUpId ?? 0;
const ingredientId = ({ careerInfo }: Kitchen, job: number, order: number): number =>
  careerInfo?.[job]?.attrUp?.[order] ?? 0;
export const firstIngredient = (job: number, order: number): number => 10_000 * job + 1000 * order + 1;

export const recipeLevel = (kitchen: Kitchen, job: number): number =>
  tab.unionScienceA[recipeId(kitchen, job)]?.lv ?? 0;
export const ingredientLevel = (kitchen: Kitchen, job: number, order: number): number =>
  tab.unionScience[ingredientId(kitchen, job, order)]?.lv ?? 0;
export const levelsOf = (kitchen: Kitchen, job: number): number =>
  ORDERS.reduce<number>((sum, order) => sum + ingredientLevel(kitchen, job, order), 0);

export function ingredientStep(kitchen: Kitchen, job: number, order: number): Step<UnionScience> {
  const step = stepFrom(tab.unionScience, ingredientId(kitchen, job, order), firstIngredient(job, order));
  return { ...step, isHeld: step.row.sLv > recipeLevel(kitchen, job) };
}
export function recipeStep(kitchen: Kitchen, job: number): Step<UnionSkill> {
  const step = stepFrom(tab.unionScienceA, recipeId(kitchen, job), 10_000 * job + 1);
  const { lvM } = step.next ?? step.row;
  return { ...step, isHeld: ORDERS.some((order) => ingredientLevel(kitchen, job, order) < lvM) };
}

/** Levels of an ingredient between two recipes, by the first recipe's level. */
function tierSizes(): number[] {
  const sizes: number[] = [];
  const count = ({ sLv }: UnionScience) => {
    sizes[sLv] = (sizes[sLv] ?? 0) + 1;
  };
  for (let id = firstIngredient(1, 1); tab.unionScience[id]; id++) count(tab.unionScience[id]!);
  // On the way to the first recipe there is one more: the level from nothing.
  count(tab.unionScience[firstIngredient(1, 2)]!);
  return sizes;
}
/** How full the jar is on the way to the next recipe, in percent. */
export function juiceOf(kitchen: Kitchen, job: number): number {
  const sizes = tierSizes();
  const level = recipeLevel(kitchen, job);
  const done = sizes.slice(0, level).reduce((sum, size) => sum + size, 0);
  const size = sizes[level] ?? 0;
  if (!size) return 100;
  return Math.floor(((levelsOf(kitchen, job) / ORDERS.length - done) / size) * 100);
}

/** All that a job's ingredients and recipe have cost. */
export function spentOn(kitchen: Kitchen, job: number): Price[] {
  const spent = new Map<number, number>();
  const add = (table: { [id: number]: { cost: Price } | undefined }, first: number, last: number) => {
    for (let id = first; id <= last; id++) {
      const [item, count] = table[id]!.cost;
      spent.set(item, (spent.get(item) ?? 0) + count);
    }
  };
  for (const order of ORDERS) add(tab.unionScience, firstIngredient(job, order), ingredientId(kitchen, job, order));
  add(tab.unionScienceA, 10_000 * job + 1, recipeId(kitchen, job));
  return [...spent];
}

// ---- research
export interface Try {
  /** The jar in work; the first one before there is any. */
  row: UnionResearch;
  /** Where the next try goes, and its price. */
  researchId: number;
  researchTimes: number;
  cost: Price;
  /** Nothing is left to find out. */
  isOver: boolean;
}
export function nextTry({ researchId = 0, researchTimes = 0 }: Kitchen): Try {
  const row = tab.unionResearch[researchId || 1]!;
  const isOver = researchId > 0 && !tab.unionResearch[researchId + 1];
  const isNew = !researchId || researchTimes >= row.times;
  const id = isNew && !isOver ? researchId + 1 : researchId;
  const { cost } = tab.unionResearch[id]!;
  return { row, researchId: id, researchTimes: isNew ? 1 : researchTimes + 1, cost, isOver };
}

// ---- power
export const powerForAll = (kitchen: Kitchen): number => {
  const { researchId = 0, researchTimes = 0 } = kitchen;
  const { ab = 0, aBA = 0 } = tab.unionResearch[researchId] ?? {};
  return JOBS.reduce(
    (sum, job) => sum + (tab.unionScienceA[recipeId(kitchen, job)]?.ab ?? 0),
    ab * researchTimes + aBA,
  );
};
export const powerForJob = (kitchen: Kitchen, job: number): number =>
  ORDERS.reduce((sum, order) => sum + (tab.unionScience[ingredientId(kitchen, job, order)]?.aB ?? 0), 0);
