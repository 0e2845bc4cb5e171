// Houses grow by taps: so many fill a bar, the next one brings a floor. Screens and the server ask the same.
import { tab } from "#content/tab";
import type { FacilityLv } from "#content/tables/city/facilityLv";
import type { StreetFacility as House } from "#content/tables/city/streetFacility";
import type { StreetRegion as Row } from "#content/tables/city/streetRegion";
import type { Price } from "#shared/itemRules";

/** Floors, and taps since the last one came. */
export interface Built {
  level?: number;
  progress?: number;
}
const houseOf = (id: number): House => tab.streetFacility[id]!;
const floorOf = ({ level = 0 }: Built): FacilityLv | undefined => tab.facilityLv[level];
/** Columns of facilityLv, by what a house is built of. */
const columns = {
  1: { taps: "Base", shown: "baseShow", tap: "baseCost", floor: "baseLvCost" },
  2: { taps: "sp", shown: "spShow", tap: "spCost", floor: "spLvCost" },
} as const;

/** The level that players see: one more with every tap. */
export function shownLevel(id: number, built: Built): number {
  const { type, cost2 } = houseOf(id);
  return (floorOf(built)?.[columns[type].shown][cost2 - 1] ?? 0) + (built.progress ?? 0);
}
/** Taps until the one that brings the next floor; -1 without such a row. */
export function tapsForFloor(id: number, built: Built): number {
  const { type, cost2 } = houseOf(id);
  return floorOf(built)?.[columns[type].taps][cost2 - 1] ?? -1;
}
export const bringsFloor = (id: number, built: Built): boolean => (built.progress ?? 0) >= tapsForFloor(id, built);
/** Of the next tap; nothing on the last floor. */
export function priceOfTap(id: number, built: Built): Price | undefined {
  const { type, cost1, cost2 } = houseOf(id);
  const row = floorOf(built);
  if (!row?.baseLvCost || !row.spLvCost) return undefined;
  const { tap, floor } = columns[type];
  return bringsFloor(id, built) ? row[floor]?.[cost2 - 1] : row[tap]?.[cost1 - 1];
}
/** As many floors as the street allows. */
export const mostFloors = ({ facility, facilityLimit }: Row, id: number): number =>
  facilityLimit[facility.indexOf(id)] ?? 0;

/** A kind of streetFacility, what it is worth, and how often it comes. */
export interface Bonus {
  addType?: number;
  addValue?: readonly number[];
  rate: number;
}
export const worthOf = ({ addValue, rate }: Bonus): number => (addValue?.[0] ?? 0) * rate;
export function bonusOfTap(id: number, built: Built): Bonus {
  const { cost1, addTpye1, add1 } = houseOf(id);
  const rate = floorOf(built)?.bc?.[cost1 - 1];
  return rate === undefined ? { rate: 1 } : { addType: addTpye1, addValue: add1, rate };
}
export function bonusOfFloor(id: number, built: Built): Bonus {
  const { cost2, lvAddTpye, lvAdd } = houseOf(id);
  const rate = floorOf(built)?.lc?.[cost2 - 1];
  return rate === undefined ? { rate: 1 } : { addType: lvAddTpye, addValue: lvAdd, rate };
}
/** What all taps and floors of a house have brought, by kind. */
export function brought(id: number, { level = 0, progress = 0 }: Built): { [kind: number]: number } {
  const all: { [kind: number]: number } = {};
  const add = (bonus: Bonus, times: number) => {
    if (bonus.addType) all[bonus.addType] = (all[bonus.addType] ?? 0) + times * worthOf(bonus);
  };
  for (let floor = 0; floor < level; floor++) {
    add(bonusOfTap(id, { level: floor }), tapsForFloor(id, { level: floor }));
    add(bonusOfFloor(id, { level: floor }), 1);
  }
  add(bonusOfTap(id, { level }), progress);
  return all;
}
