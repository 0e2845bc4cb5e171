// The item that only one hero can have: what its next step is, for the screens and the server alike.
import { tab } from "#content/tab";
import type { Price } from "#shared/itemRules";

/** Of a hero's record, also of another player's. */
export interface ItemHolder {
  star?: number;
  exclusiveWeaponLevel?: number;
  isActiveExclusiveWeapon?: boolean;
}
export interface ItemStep {
  /** Waking it up, or the next level. */
  cost: Price;
  /** Scraps that make up for what is missing of it. */
  debris?: number;
}

/** None: this hero has no such item, still lacks stars for it, or it has reached its last level. */
export function nextStep(heroId: number, hero: ItemHolder): ItemStep | undefined {
  const row = tab.heroExclusive[heroId];
  const { star = 0, exclusiveWeaponLevel: level = 0, isActiveExclusiveWeapon: awake } = hero;
  if (!row || star < row.ns || level >= row.max) return undefined;
  const { cost, debris } = awake ? tab.heroExclusiveUp[row.begin + level]! : row;
  return cost && { cost, debris };
}
