// What the statistics of a battle show, line by line.
import type { BattleResultRecord, BattleSideStat, GunStat, HeroStat, SkillStat } from "../../sim/types";

type Unit =
  | { kind: "gun"; stat: GunStat }
  | { kind: "hero"; stat: HeroStat }
  /** Cast by the player. */
  | { kind: "skill"; stat: SkillStat };
export type Line =
  | { kind: "versus" }
  | { kind: "head"; side: BattleSideStat; camp: number; won: boolean }
  | (Unit & { striped: boolean });

/** Player skills that are counted among the heroes stand on this seat. */
const SKILL_SEAT = 1000;

export const healed = ({ heal, shield }: SkillStat): number => heal + shield;

const units = ({ gun, hero, skill }: BattleSideStat): Unit[] => [
  ...gun.map((stat): Unit => ({ kind: "gun", stat })),
  ...hero.map((stat): Unit => (stat.gridId === SKILL_SEAT ? { kind: "skill", stat } : { kind: "hero", stat })),
  ...skill.map((stat): Unit => ({ kind: "skill", stat })),
];

export function linesOf({ win, stat = [] }: BattleResultRecord): Line[] {
  return stat.flatMap((side, camp): Line[] => [
    ...(camp ? [{ kind: "versus" } as const] : []),
    { kind: "head", side, camp, won: camp === 0 ? !!win : !win },
    ...units(side).map((unit, i) => ({ ...unit, striped: i % 2 === 0 })),
  ]);
}

/** The most that anybody did, of each column: bars are measured by it. */
export function mostOf({ stat = [] }: BattleResultRecord): [damage: number, healed: number, hurt: number] {
  const all = stat.flatMap(units).map((unit) => unit.stat);
  const most = (value: (stat: SkillStat) => number) => Math.max(0, ...all.map(value));
  return [most(({ damage }) => damage), most(healed), most(({ hurt }) => hurt)];
}
