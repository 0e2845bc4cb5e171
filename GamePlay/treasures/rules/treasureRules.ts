// What treasures need to grow and what they are worth: the same for screens and for the server.
import type { AttrValue } from "#content/rows";
import { tab } from "#content/tab";
import type { Treasure as Row } from "#content/tables/treasures/treasure";
import type { Treasure, Treasures } from "#proto/gen/messages";
import { getItemType } from "#shared/itemRows";
import type { Price } from "#shared/itemRules";

/** What can be known of one that is owned; nothing of one that is not. */
export type Grown = Partial<Pick<Treasure, "star" | "level">> | undefined;
export type Owned = Treasures["treasure"];

const FRAGMENT = 109;
export const starOf = (grown: Grown): number => grown?.star || 1;
export const levelOf = (grown: Grown): number => grown?.level ?? 0;
export const maxStar = (): number => Object.keys(tab.treasureStar).length;
export const maxLevel = (): number => Object.keys(tab.treasureLv).length;

/** Of a fragment, the treasure that it belongs to. */
export const treasureOf = (item: number): number => (getItemType(item) === FRAGMENT ? tab.item[item]!.treasure! : item);

// ---- what the next step takes
/** Fragments for the next star; nothing at the last one. */
export const starCost = (id: number, grown: Grown): number | undefined =>
  tab.treasureStar[starOf(grown)]?.costA?.[tab.treasure[id]!.qu - 1];

/** For the next level; null at the last one. */
export function levelCost(id: number, grown: Grown): Price[] | null {
  const next = tab.treasureLv[levelOf(grown) + 1];
  const { lvType } = tab.treasure[id]!;
  return next?.[lvType ? (`cost${lvType}` as const) : "cost"] ?? null;
}
/** The lord's level that the next one asks for. */
export const lordLevelFor = (grown: Grown): number => tab.treasureLv[levelOf(grown) + 1]?.lvLimit ?? 0;

// ---- what it adds by itself
const columns = [
  ["aBase", "aSBase"],
  ["hBase", "hSBase"],
  ["base1", "Sbase1"],
  ["base2", "Sbase2"],
] as const;
type Column = (typeof columns)[number];

/** Those that a treasure has, each with what stars add to it. */
export const baseColumns = (row: Row): Column[] => columns.filter(([base]) => row[base]);
/** An attribute, or attack and hit points of everybody in per mille. */
export type BaseKey = number | "aBase" | "hBase";
export function baseValue(row: Row, [base, added]: Column, star: number): [key: BaseKey, value: number] {
  const more = row[added]?.[star - 2] ?? 0;
  const own = row[base] as number | AttrValue;
  return typeof own === "number" ? [base as "aBase", own + more] : [own[0], own[1] + more];
}

/** The power that it adds to everybody. */
export const powerOf = (id: number, grown: Grown): number =>
  tab.treasureStar[starOf(grown)]!.sc[tab.treasure[id]!.qu - 1]! + (tab.treasureLv[levelOf(grown)]?.sc ?? 0);

// ---- suits
/** The lowest star among its treasures; 0 while one of them is missing. */
export const suitStar = (suit: number, owned: Owned): number =>
  Math.min(...tab.treasureSuit[suit]!.treasure.map((id) => (owned[id] ? starOf(owned[id]) : 0)));
export const isComplete = (suit: number, owned: Owned): boolean =>
  tab.treasureSuit[suit]!.treasure.every((id) => owned[id]);
const SUIT_POWER = 5;
export const suitPower = (suit: number, owned: Owned): number =>
  SUIT_POWER * tab.treasureSuit[suit]!.treasure.length * suitStar(suit, owned);

/** 1: the player casts it, from a slot of the team. */
export const CAST = 1;
/** The suit whose skill has this number. */
export const suitOfSkill = (treasureSkill: number): number | undefined =>
  Object.values(tab.treasureSuit).find((suit) => suit!.skillIndex === treasureSkill)?.id;
/** Skills that can be put into a team: those of complete suits, and of everybody's own those whose slot is open. */
export function castable(owned: Owned, isOpen: (system: string) => boolean): number[] {
  const suits = Object.values(tab.treasureSuit).flatMap((suit) =>
    suit!.skillType === CAST && isComplete(suit!.id, owned) ? [suit!.skillIndex] : [],
  );
  return [...suits, ...(tab.initial[1]?.treasureSkill ?? []).filter((id) => isOpen(`skill${id}`))];
}
/** At which level it is cast, with the treasures that somebody has. */
export function castLevel(treasureSkill: number, owned: Owned): number {
  const suit = suitOfSkill(treasureSkill);
  return suit ? suitStar(suit, owned) : 1;
}
/** The power that it adds to a team. */
export function castPower(treasureSkill: number, owned: Owned): number {
  return tab.treasureSkill[treasureSkill]?.skillB?.[castLevel(treasureSkill, owned) - 1] ?? 0;
}
