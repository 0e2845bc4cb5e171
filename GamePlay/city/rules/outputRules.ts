// What streets make, and how many fans they have. Screens and the server ask the same.
import { tab } from "#content/tab";
import { FANS, FASTER, MORE } from "#content/tables/city/streetFacility";
import type { StreetRegion } from "#proto/gen/messages";
import { crewOf, helpOf } from "./crewRules";
import { brought } from "./houseRules";
import { type City, isOpen, levelOf, rowOf } from "./streetRules";

type Region = Partial<StreetRegion>;
/** A full store. */
export const STORE = 8 * 3600;

const fromHouses = (street: number, region: Region, kind: number): number =>
  (rowOf(street, region)?.facility ?? []).reduce(
    (sum, house) => sum + (brought(house, region.fac?.[house] ?? {})[kind] ?? 0),
    0,
  );

/** What a street makes with its houses and its crew. */
export function output(
  street: number,
  region: Region,
  starOf: (hero: number) => number | undefined,
): Pick<StreetRegion, "heroAdd" | "prodPerNum" | "prodPerTime" | "totalTime"> {
  const row = rowOf(street, region)!;
  const heroAdd = crewOf(region).reduce((sum, id) => sum + (helpOf(row, { id, star: starOf(id) ?? 0 }).addNum ?? 0), 0);
  return {
    heroAdd,
    prodPerNum: ((row.produceBase[1] + fromHouses(street, region, MORE)) * (100 + heroAdd)) / 100,
    prodPerTime: Math.max(row.producetTmeBase - fromHouses(street, region, FASTER), 1),
    totalTime: STORE,
  };
}

/** Fans of all open streets: each level brings some, and so do houses. */
export function fansOf({ regions = {} }: City): number {
  let fans = 0;
  for (const id in regions) {
    const [street, region] = [Number(id), regions[id]!];
    if (!isOpen(region)) continue;
    for (let level = 1; level <= levelOf(region); level++) fans += tab.streetRegion[100 * street + level]?.popBase ?? 0;
    fans += fromHouses(street, region, FANS);
  }
  return fans;
}

/** Whole rounds that wait, and the seconds of the one that has begun. */
export function rounds(region: Region, now: number): { whole: number; begun: number } {
  const { prodBeginTime = 0, prodPerTime = 0, totalTime = 0 } = region;
  if (!prodBeginTime || !prodPerTime) return { whole: 0, begun: 0 };
  const seconds = Math.min(Math.max(now - prodBeginTime, 0), totalTime);
  return { whole: Math.floor(seconds / prodPerTime), begun: seconds % prodPerTime };
}
