// Who may teach in a school, what opens a desk there, and what all of that brings: screens and the server ask the same.
import { tab } from "#content/tab";
import type { Camp } from "#content/tables/formations/camp";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { Arms } from "#proto/gen/messages";

/** How a hero takes a desk, as requests say it. */
export const ArmySaveType = { Put: 0, Remove: 1, Replace: 2 } as const;
/** What a desk waits for. */
export const CampLockCode = { None: 0, Stage: 1, Vip: 2, Buy: 3, Handbook: 4 } as const;

export interface GridUnlockState {
  unlock: boolean;
  lockCode: number;
}
/** How far a player is. */
export interface Progress {
  stage: number;
  vip: number;
  book: number;
}

export function deskState(desk: number, { stage, vip, book }: Progress, isBought: boolean): GridUnlockState {
  const row = tab.campInfo[desk];
  if (!row) return { unlock: false, lockCode: CampLockCode.None };
  const { con0, con1, con2, con3, conType } = row;
  const asked = [
    { code: CampLockCode.Handbook, asks: con0, holds: book >= (con0 ?? 0) },
    { code: CampLockCode.Stage, asks: con1, holds: stage >= (con1 ?? 0) },
    { code: CampLockCode.Vip, asks: con2, holds: vip >= (con2 ?? 0) },
    { code: CampLockCode.Buy, asks: con3, holds: isBought },
  ].filter(({ asks }) => asks);
  const holds = ({ holds }: { holds: boolean }) => holds;
  const unlock = conType ? asked.some(holds) : asked.every(holds);
  return { unlock, lockCode: unlock ? CampLockCode.None : (asked.find(({ holds }) => !holds)?.code ?? 0) };
}

export const belongsTo = ({ type, param }: Pick<Camp, "type" | "param">, { lb1, lb2 }: HeroBase): boolean =>
  (type === 1 ? lb2 : lb1) === param;

type Lessons = "camp" | "campex" | "campb" | "campexb";
/** What somebody with so many stars adds while teaching, in ten-thousandths. */
export const lesson = (hero: number, star: number, of: Lessons = "camp"): number =>
  tab.heroBase[hero]?.[of]?.[star - 1] ?? 0;

export type Schools = { [camp: number]: Pick<Arms, "grids"> };
export interface Desk {
  camp: number;
  desk: number;
  /** 0: nobody. */
  hero: number;
}
/** All that are open. */
export const desksOf = (schools: Schools = {}): Desk[] =>
  Object.entries(schools).flatMap(([camp, { grids }]) =>
    Object.entries(grids).map(([desk, { heroId = 0 }]) => ({ camp: Number(camp), desk: Number(desk), hero: heroId })),
  );

/**
 * The heroes at some desks after the best of those who are free have come: first where nobody is, then in place of weaker
 * ones. `worth` says who is better.
 */
export function staffed(desks: readonly number[], free: readonly number[], worth: (hero: number) => number): number[] {
  const waiting = [...free].sort((a, b) => worth(b) - worth(a));
  const heroes = desks.map((hero) => hero || waiting.shift() || 0);
  while (waiting.length) {
    const weakest = heroes.reduce((least, hero, i) => (worth(hero) < worth(heroes[least]!) ? i : least), 0);
    if (!heroes.length || worth(waiting[0]!) <= worth(heroes[weakest]!)) break;
    heroes[weakest] = waiting.shift()!;
  }
  return heroes;
}
