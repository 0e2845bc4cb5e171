// What the statistics of a battle show, line by line.
import type { BattleResultRecord, BattleSideStat, GunStat, HeroStat, SkillStat } from "../../sim/types";

export type Unit =
  | { kind: "gun"; stat: GunStat }
  | { kind: "hero"; stat: HeroStat }
  /** Cast by the player. */
  | { kind: "skill"; stat: SkillStat };
export type Line = { kind: "versus" } | { kind: "head"; side: BattleSideStat; camp: number; won: boolean } | Unit;

/** Player skills that are counted among the heroes stand on this seat. */
const SKILL_SEAT = 1000;

export const healed = ({ heal, shield }: SkillStat): number => heal + shield;
/** What somebody can be the best in. */
export const deeds = {
  damage: ({ damage }: SkillStat) => damage,
  healed,
  hurt: ({ hurt }: SkillStat) => hurt,
};
export type Deed = keyof typeof deeds;

const units = ({ gun, hero, skill }: BattleSideStat): Unit[] => [
  ...gun.map((stat): Unit => ({ kind: "gun", stat })),
  ...hero.map((stat): Unit => (stat.gridId === SKILL_SEAT ? { kind: "skill", stat } : { kind: "hero", stat })),
  ...skill.map((stat): Unit => ({ kind: "skill", stat })),
];

export function linesOf({ win, stat = [] }: BattleResultRecord): Line[] {
  return stat.flatMap((side, camp): Line[] => [
    ...(camp ? [{ kind: "versus" } as const] : []),
    { kind: "head", side, camp, won: camp === 0 ? !!win : !win },
    ...units(side),
  ]);
}

/** Whoever did most of it, and what their whole side did, the most first. */
export interface Best {
  unit: Unit;
  most: number;
  side: readonly Unit[];
}
/** Of both sides; nobody where nobody did any of it. */
export function bestOf({ stat = [] }: BattleResultRecord, deed: Deed): Best | undefined {
  const did = (unit: Unit) => deeds[deed](unit.stat);
  const sides = stat.map((side) => units(side).sort((a, b) => did(b) - did(a)));
  const [side] = sides.filter(({ length }) => length).sort(([a], [b]) => did(b!) - did(a!));
  const unit = side?.[0];
  return unit && did(unit) > 0 ? { unit, most: did(unit), side } : undefined;
}
