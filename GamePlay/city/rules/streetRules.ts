// What opens streets, their levels and what happens there. Screens and the server ask the same.
import { tab } from "#content/tab";
import { FANS, STAGE, STREET } from "#content/tables/city/streetMain";
import type { StreetRegion as Row } from "#content/tables/city/streetRegion";
import type { Street, StreetRegion } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import { shownLevel } from "./houseRules";
import { Region_Up_Lose_Reason, Street_lock_Reason, Street_status } from "./states";

/** Nothing of it has come before the login. */
export type City = Partial<Street>;
export interface Chef {
  city: City;
  stageId: number;
}
type Record = Partial<StreetRegion> | undefined;

export const levelOf = (region: Record): number => region?.level || 1;
export const rowOf = (street: number, region: Record): Row | undefined =>
  tab.streetRegion[100 * street + levelOf(region)];
export const isOpen = (region: Record): boolean => !!region && (region.status ?? 0) === Street_status.unlock;
const fansLevel = ({ pop }: City): number => pop?.level || 1;
/** Ids of all streets. */
export const allStreets = (): number[] => Object.keys(tab.streetMain).map(Number);

interface Asked {
  reason: Street_lock_Reason.mainLevel | Street_lock_Reason.regionLevel | Street_lock_Reason.peopleNum;
  holds(chef: Chef, parameters: readonly number[]): boolean;
}
const conditions: { [kind: number]: Asked } = {
  [STAGE]: { reason: Street_lock_Reason.mainLevel, holds: ({ stageId }, [stage = 0]) => stageId > stage },
  [STREET]: {
    reason: Street_lock_Reason.regionLevel,
    holds({ city }, [street = 0, level = 0]) {
      const region = city.regions?.[street];
      return isOpen(region) && levelOf(region) >= level;
    },
  },
  [FANS]: { reason: Street_lock_Reason.peopleNum, holds: ({ city }, [level = 0]) => fansLevel(city) >= level },
};
/** The condition that fails; nothing when all is well. */
export function missing(chef: Chef, kind: number | undefined, parameters: readonly number[] | undefined) {
  const condition = conditions[kind ?? 0];
  return condition && parameters && !condition.holds(chef, parameters) ? condition.reason : undefined;
}

/** Taps that all houses of a street have had once they stand as high as it allows. */
export const tapsUntil = (row: Row | undefined): number =>
  row?.facility.reduce((sum, house, i) => sum + shownLevel(house, { level: row.facilityLimit[i]! }), 0) ?? 0;
/** Taps for the next level, 0 at the top; and all until then. */
export function tapsNeeded(street: number, region: Record): [level: number, all: number] {
  const row = rowOf(street, region);
  const all = tapsUntil(row);
  return [row?.facilityLv ? all - tapsUntil(tab.streetRegion[100 * street + levelOf(region) - 1]) : 0, all];
}

export type LevelUp = [can: true] | [can: false, reason: Region_Up_Lose_Reason, parameter?: unknown, cost?: Price];
/** Whether a street can have its next level, or the first thing that is missing. */
export function levelUp(chef: Chef, regionId: number, countOf: (item: number) => number): LevelUp {
  const row = tab.streetRegion[regionId];
  const region = chef.city.regions?.[row?.Streetid ?? 0];
  if (!row || !isOpen(region)) return [false, Region_Up_Lose_Reason.lock];
  if (region!.waitLevelUp) return [false, Region_Up_Lose_Reason.waitUp];
  const { limitLv, limitPar = [] } = row;
  const reason = missing(chef, limitLv, limitPar);
  // Both lists of reasons begin alike.
  if (reason !== undefined) return [false, reason as number, limitLv === STREET ? limitPar : limitPar[0]];
  const [need] = tapsNeeded(row.Streetid, region);
  if (!need || (region!.progress ?? 0) < need) return [false, Region_Up_Lose_Reason.facLv, row.facilityLv];
  const short = row.cost.find(([item, count]) => countOf(item) < count);
  return short ? [false, Region_Up_Lose_Reason.cost, row.facilityLv, short] : [true];
}
