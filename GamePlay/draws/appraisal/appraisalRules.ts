// Where treasures are found: at the appraisals, and in the rooms of the gallery. For screens and for the server.
import { tab } from "#content/tab";
import type { TreasureOdds } from "#content/tables/draws/treasureCardUp";
import type { TreasurePool } from "#content/tables/draws/treasureConfig";
import type { DrawTreasure } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import type { Odds } from "../chance";
import { byLevel, levelAfter, levelsOf } from "../levels";
import type { Batch } from "../prices";

/** The pool of the appraisals; all others are rooms of the gallery. */
export const APPRAISALS = 1;
export const rooms = (): TreasurePool[] =>
  Object.values(tab.treasureConfig).flatMap((row) => (row && row.id !== APPRAISALS ? [row] : []));

type Counts = Partial<Omit<DrawTreasure, "drawId">>;

/** How often somebody has tried in a pool. */
type TriesIn = (pool: number) => number;
/** Tries in another pool that are still missing until this one opens; 0 when it is open. */
export const untilOpen = ({ open }: TreasurePool, tries: TriesIn): number =>
  open ? Math.max(open[1] - tries(open[0]), 0) : 0;

const levels = (pool: number): TreasureOdds[] => levelsOf(tab.treasureCardUp, pool);
export const levelRows = (): { [lv: number]: TreasureOdds } => byLevel(levels(APPRAISALS));
export const appraisalLevel = (tries: number): number => levelAfter(levels(APPRAISALS), tries);
/** What a try can bring after so many. Some treasures are not there for everybody. */
export function oddsOf(pool: number, tries: number, isThere: (id: number) => boolean): Odds {
  const rows = levels(pool);
  const { showP, showT } = byLevel(rows)[levelAfter(rows, tries)]!;
  return { showP, showT: showT.map((group) => group.filter(isThere)) };
}

/** Tries until one of the best comes for sure, 1 for the next. */
export const sureIn = ({ reT }: TreasurePool, { redTimes = 0 }: Counts): number => reT - redTimes;
/** Tries today that were paid. */
export const triesToday = ({ one = 0, ten = 0 }: Counts): number => one + 10 * ten;
/** So many more are allowed today. */
export function mayTry(
  { cost: [ones, tens], limitType, limit = 0 }: TreasurePool,
  counts: Counts,
  count: Batch,
): boolean {
  if (limitType === 2) return triesToday(counts) + count <= limit;
  return count === 1 ? (counts.one ?? 0) < ones : (counts.ten ?? 0) < tens;
}

/** Pieces come by the fifth part of a treasure. */
export function piecesOf(id: number): Price {
  const { fr, cn3 } = tab.treasure[id]!;
  return [fr, Math.ceil(cn3 / 5)];
}
