// What vehicles are worth, what their next steps need and what they give back: the same for screens and for the server.
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import type { Vehicle } from "#content/tables/gear/weaponY";
import type { VehicleLevel } from "#content/tables/gear/weaponYUp";
import type { BookItem } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";

/** What grows: its kind, star and level. */
export type Grown = Pick<BookItem, "id" | "star" | "level">;

const LEVELS_A_STAR = 10;
export const TOP_STAR = 6;
export const TOP_LEVEL = LEVELS_A_STAR * TOP_STAR;

export const kindOf = (id: number): Vehicle => tab.weaponY[id]!;
export const levelCap = (star: number): number => LEVELS_A_STAR * Math.min(Math.max(star, 1), TOP_STAR);
export function levelRow({ id, level }: Pick<Grown, "id" | "level">): VehicleLevel | undefined {
  const { qu, lx } = kindOf(id);
  return tab.weaponYUp[10000 * qu + 1000 * lx + (level || 1)];
}
/** Fresh copies that the next star consumes; undefined at the last one. */
export const copiesNeeded = ({ id, star }: Omit<Grown, "level">): number | undefined => kindOf(id).starUp[star - 1];
/** Its skill, a row of skillBase; 0 while it has none. */
export const skillAt = ({ id, star }: Omit<Grown, "level">): number => kindOf(id).effect[star - 1] ?? 0;

// ---- what it is worth
export type Bonus = [attribute: number, value: number];

/** Attack and hit points count in per mille here. */
export function starBonuses(id: number, star: number): Bonus[] {
  const { hpUp, atkUp, attr: more, attrN } = kindOf(id);
  const all: [number, number | undefined][] = [
    [attr.hp, hpUp?.[star - 1]],
    [attr.atk, atkUp?.[star - 1]],
    ...more.map((attribute, k): [number, number | undefined] => [attribute, attrN[star - 1]?.[k]]),
  ];
  return all.filter((bonus): bonus is Bonus => !!bonus[1]);
}
export function levelBonuses(grown: Pick<Grown, "id" | "level">): Bonus[] {
  const { lx, att } = levelRow(grown)!;
  const both: Bonus[] = [
    [attr.hp, att],
    [attr.atk, att],
  ];
  return lx === 1 ? both.slice(1) : lx === 2 ? both.slice(0, 1) : both;
}
/** Power that it adds to a hero of this job: as it stands, and as a share of the hero's own. */
export function vehiclePower(grown: Grown, job: number): [flat: number, share: number] {
  const { sc, scAc, scJob } = kindOf(grown.id);
  const at = grown.star - 1;
  return [(sc[at] ?? 0) + (levelRow(grown)?.zhanli ?? 0), (scAc[at] ?? 0) * (scJob[job - 1] ?? 0) * 0.001];
}

// ---- what comes back
/** A vehicle as it was built, or so many of an item. */
export interface Returned {
  itemId: number;
  count?: number;
  star?: 1;
}

const copiesSpent = ({ id, star }: Grown): number =>
  kindOf(id)
    .starUp.slice(0, star - 1)
    .reduce((sum, copies) => sum + copies, 0);
const spentItems = (grown: Grown): Price[] => {
  const { cost, re = 0 } = levelRow(grown) ?? {};
  return cost && re > 0 ? [[cost[0], re]] : [];
};
const asReturned = (prices: readonly Price[]): Returned[] => prices.map(([itemId, count]) => ({ itemId, count }));
const fresh = (id: number, count: number): Returned[] => Array.from({ length: count }, () => ({ itemId: id, star: 1 }));

/** A new start: the vehicle itself, the copies in it, and all that its levels have cost. */
export const rebirthReturns = (grown: Grown): Returned[] => [
  ...fresh(grown.id, 1 + copiesSpent(grown)),
  ...asReturned(spentItems(grown)),
];
/** Taken apart, it is gone; everything in it comes back, and something for its parts. */
export const breakReturns = (grown: Grown): Returned[] => [
  ...rebirthReturns(grown).slice(1),
  ...asReturned(kindOf(grown.id).bre?.slice(0, 1) ?? []),
];
export const asPrices = (returned: readonly Returned[]): Price[] =>
  returned.map(({ itemId, count = 1 }) => [itemId, count]);

/** The item of which so many make one. */
export const partsOf = (id: number): number => Object.values(tab.compose).find((row) => row!.result === id)!.material;
