// Heroes work in the streets, and more is made there. Screens and the server ask the same.
import { tab } from "#content/tab";
import type { StreetRegion as Row } from "#content/tables/city/streetRegion";
import type { StreetRegion } from "#proto/gen/messages";
import { isOpen, levelOf } from "./streetRules";

export interface Hero {
  id: number;
  star: number;
}
/** Heroes and where they work. */
export type Work = ReadonlyMap<number, number>;
type Regions = { readonly [street: number]: Partial<StreetRegion> };

export function workIn(regions: Regions = {}): Work {
  const work = new Map<number, number>();
  for (const street in regions)
    for (const hero of regions[street]!.hero ?? []) if (hero && !work.has(hero)) work.set(hero, Number(street));
  return work;
}

export const canWork = ({ lb }: Row, hero: number): boolean => lb.includes(tab.heroBase[hero]?.lb2 ?? 0);
/** Percent that a hero adds in a street; how much of it for the camp that suits the street. */
export function helpOf(row: Row | undefined, { id, star }: Hero): { addNum?: number; extAdd: number } {
  const { qu = 0, lb2 } = tab.heroBase[id] ?? {};
  const addNum = tab.heroStar[star]?.streetadd1[qu - 1];
  const [camp, percent] = row?.afkAdd ?? [];
  if (!row || !camp || !percent || camp !== lb2 || !row.lb.includes(camp)) return { addNum, extAdd: 0 };
  return { addNum: (addNum ?? 0) + percent, extAdd: percent };
}
const added = (row: Row, hero: Hero): number => helpOf(row, hero).addNum ?? 0;

export const placesOf = ({ afkUnlock }: Row, region: Partial<StreetRegion>): number =>
  afkUnlock.filter((level) => level <= levelOf(region)).length;
export const crewOf = ({ hero = [] }: Partial<StreetRegion>): number[] => hero.filter((id) => id);

/** Whoever would do a street good: the best of those without work, when there is a free place or somebody weaker. */
export function wanted<H extends Hero>(
  row: Row | undefined,
  region: Partial<StreetRegion> | undefined,
  heroes: readonly H[],
  work: Work,
): H | undefined {
  // While the street grows, nobody is sent there.
  if (!row || !region || !isOpen(region) || region.waitLevelUp) return undefined;
  let best: H | undefined;
  for (const hero of heroes)
    if (!work.has(hero.id) && canWork(row, hero.id) && (!best || added(row, hero) > added(row, best))) best = hero;
  const crew = crewOf(region);
  if (!best || crew.length < placesOf(row, region)) return best;
  return added(row, best) > weakest(row, crew, heroes).added ? best : undefined;
}
/** Of those who work there. */
export function weakest(row: Row, crew: readonly number[], heroes: readonly Hero[]): { id: number; added: number } {
  const all = heroes.filter(({ id }) => crew.includes(id)).map((hero) => ({ id: hero.id, added: added(row, hero) }));
  return all.reduce((least, one) => (one.added < least.added ? one : least), all[0] ?? { id: 0, added: 0 });
}
