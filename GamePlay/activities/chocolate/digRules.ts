// Bars of chocolate: which comes when, its squares, and what all digs together bring.
import { tab } from "#content/tab";
import type { DigConfig } from "#content/tables/activities/digConfig";
import type { ChocolateBar } from "#content/tables/activities/digLtry";
import type { DigStep } from "#content/tables/activities/digProgress";

/** A bar is done with so many golden kernels. */
export const KERNELS = 3;

/** What is kept of a player's factory. */
export interface Dig {
  openId?: number;
  /** Bars that are done. */
  totalLayer?: number;
  /** The bar that lies there. */
  curLayer?: number;
  token?: number;
  totalCount?: number;
  /** Open squares, "column_row" from the upper left; true: it held a kernel. */
  receivedPlace: { [square: string]: boolean };
  progressIds: readonly number[];
}

const FACTORY = 251;
/** `actId`: of one that nobody knows any more the usual one counts. */
export const configOf = (actId = FACTORY): DigConfig =>
  tab.digConfig[tab.activity[actId]?.task?.[0] ?? 0] ?? tab.digConfig[tab.activity[FACTORY]!.task![0]!]!;

/** The bar that comes after so many others; nothing when all are done and none come again. */
export function barAfter({ digLtry }: Pick<DigConfig, "digLtry">, done: number): ChocolateBar | undefined {
  const all = digLtry.map((id) => tab.digLtry[id]!).sort((a, b) => a.order - b.order || a.id - b.id);
  const again = all.filter(({ cycle }) => cycle);
  return all[done] ?? again[(done - all.length) % again.length];
}

export const squaresOf = ({ Length, width }: ChocolateBar): string[] =>
  Array.from({ length: Length * width }, (_, i) => `${i % Length}_${Math.floor(i / Length)}`);
export const closedOf = ({ curLayer = 0, receivedPlace }: Dig): string[] =>
  squaresOf(tab.digLtry[curLayer]!).filter((square) => !(square in receivedPlace));
/** So many squares open with one tap. */
export const digsAtOnce = (dig: Dig, drills: number): number => Math.min(closedOf(dig).length, drills);

export const steps = (): DigStep[] => (Object.values(tab.digProgress) as DigStep[]).sort((a, b) => a.id - b.id);
export const stepsDue = ({ totalCount = 0, progressIds }: Dig): DigStep[] =>
  steps().filter(({ id, times }) => times <= totalCount && !progressIds.includes(id));
