// Errands for those who live in the mine: who can go, and how much luck they have. Screens and the server ask the same.
import { tab } from "#content/tab";
import type { MinerEventTask } from "#content/tables/mining/minerEventTask";

export interface Errand {
  Id: number;
  taskId: number;
  startTime: number;
  getTaskTime: number;
  heroes: readonly number[];
}
type Told = Partial<Errand>;
export const errandRow = ({ taskId }: Told): MinerEventTask => tab.minerEventTask[taskId ?? 0]!;

export enum ErrandState {
  Done,
  Waiting,
  Running,
  /** Nobody came in time. */
  Lapsed,
}
/** Seconds until it has waited too long, or until they are home. */
export function timeLeft(errand: Told, now: number): number {
  const { time, waitTime } = errandRow(errand);
  return errand.startTime ? time - (now - errand.startTime) : waitTime - (now - (errand.getTaskTime ?? 0));
}
export function errandState(errand: Told, now: number): ErrandState {
  const isOver = timeLeft(errand, now) <= 0;
  if (errand.startTime) return isOver ? ErrandState.Done : ErrandState.Running;
  return isOver ? ErrandState.Lapsed : ErrandState.Waiting;
}

export const placesOf = ({ people: [least, most] }: MinerEventTask): number => most - least;
export const canGo = (row: MinerEventTask, hero: number): boolean => tab.heroBase[hero]?.lb2 === row.need;
export const luckOf = ({ id, star }: { id: number; star: number }): number =>
  tab.heroBase[id]?.minerNumber?.[star - 1] ?? 0;

/** The chance that they bring double: their luck is added up first, so that nine tenths are 90 %. */
export const doubleRate = (row: MinerEventTask, luck: readonly number[]): number =>
  Math.min(luck.reduce((all, one) => all + one, 0) / row.doubleMax, 1);

/** The best first; whoever completes the chance goes in place of somebody better, the weakest who can. `luck`: of those who are free, the most first. */
export function pickParty<Hero extends { luck: number }>(row: MinerEventTask, free: readonly Hero[]): Hero[] {
  const party = free.slice(0, 1);
  const rate = (more = 0) => doubleRate(row, [...party.map(({ luck }) => luck), more]);
  for (let i = 1; i < Math.min(placesOf(row), free.length) && rate() < 1; i++) {
    const isOpen = (hero: Hero) => !party.includes(hero);
    const last = [...free.slice(1)].reverse().find((hero) => isOpen(hero) && rate(hero.luck) >= 1);
    const next = last ?? (isOpen(free[i]!) ? free[i] : undefined);
    if (next) party.push(next);
  }
  return party;
}
