// The fairs where heroes are hired: one for everybody, and one of each camp. For screens and for the server.
import { Setting, tab } from "#content/tab";
import type { HeroPool } from "#content/tables/draws/cardConfig";
import type { HeroOdds } from "#content/tables/draws/cardUp";
import type { Price } from "#content/tables/items/itemBuy";
import { byLevel, levelAfter, levelsOf } from "../levels";

/** The fair for everybody. */
export const OPEN_FAIR = 1;
/** Setting: the fair in which so many hires open those of the camps. */
const CAMPS = 4;

export const isCamp = (pool: number): boolean => pool !== OPEN_FAIR;
const campPools = (): HeroPool[] => Object.values(tab.cardConfig).flatMap((row) => (row?.order ? [row] : []));
/** By their place in the rotation, from 1. */
export const campPool = (order: number): HeroPool => campPools().find((row) => row.order === order)!;

/** Whose day it is: each camp has every fourth day of the server. */
export const orderOn = (serverDay: number): number => (serverDay % 4) + 1;

/** Hires still missing until the camps have their fairs; 0 when they do. */
export function untilCamps(hires: (pool: number) => number): number {
  const [, pool, least] = Setting[CAMPS];
  return Math.max(least - hires(pool), 0);
}

const levels = (): HeroOdds[] => levelsOf(tab.cardUp, OPEN_FAIR);
/** The level of the open fair after so many hires there. */
export const fairLevel = (hires: number): number => levelAfter(levels(), hires);
export interface Progress {
  level: number;
  /** There is no higher one. */
  top: boolean;
  /** Hires that count towards the next level, and how many it takes; at the top those of the last one. */
  have: number;
  need: number;
}
export function levelProgress(hires: number, level = fairLevel(hires)): Progress {
  const rows = levelRows();
  const next = rows[level + 1] ?? rows[level]!;
  const from = next.lvUpBar === 2 ? (rows[next.lv - 1]?.times ?? 0) : 0;
  return { level, top: !rows[level + 1], have: hires - from, need: next.times - from };
}
/** By level. */
export const levelRows = (): { [lv: number]: HeroOdds } => byLevel(levels());
/** By pool. */
export const campOdds = (): { [pool: number]: HeroOdds } =>
  Object.fromEntries(
    Object.values(tab.cardUp).flatMap((row) => (row && isCamp(row.configId) ? [[row.configId, row]] : [])),
  );
/** What a hire there can bring now. */
export const oddsOf = (pool: number, hires: number): HeroOdds =>
  isCamp(pool) ? campOdds()[pool]! : levelRows()[fairLevel(hires)]!;

/** Hires until one of the best group comes for sure, 1 for the next. In the camps' fairs the first one comes early. */
export function sureIn({ reT, reTC = 20, order }: HeroPool, counted: number, campHires: number): number {
  return reT - counted - (order && campHires < reTC ? reTC : 0);
}
/** How far the count is after one more hire. */
export const countedAfter = ({ reT }: HeroPool, before: number): number => (before + 1) % reT;

/** Pieces come by the fifth part of somebody. */
export function piecesOf(hero: number): Price {
  const { fr, cn } = tab.heroBase[hero]!;
  return [fr!, Math.ceil(cn! / 5)];
}
