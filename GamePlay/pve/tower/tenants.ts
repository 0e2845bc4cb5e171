// Who works on the floors of a tower, and as what.

import type { Floor } from "#content/floors";
import { tab } from "#content/tab";
import { Lang, LangWithParam } from "#main/text";
import { getStageTypeById } from "../../battle/fighters/enterBattle";
import { isLast, TOWER_MAIN } from "./towerRules";

export interface Tenant {
  /** Of tex/hero. */
  pic: string;
  name: string;
  level: number;
}
/** Jobs by floor: everybody keeps theirs until the game ends. */
const jobs = new Map<number, string>();
const anyOf = (from: number, to: number): number => from + Math.floor(Math.random() * (to - from + 1));
const jobOf = (floor: number, boss: boolean): string => {
  if (!jobs.has(floor)) jobs.set(floor, boss ? `TOWER_BOSS_TITLE${anyOf(2, 7)}` : `TOWER_NPC_TITLE${anyOf(1, 20)}`);
  return jobs.get(floor)!;
};

/** The one whom the floor's plate names. Nobody, where no wave comes. */
export function tenantOf(towerId: number, { id, xs }: Floor): Tenant | undefined {
  const { cycleId = 0 } = getStageTypeById(id);
  const pawn = tab.pawn[tab.cycle[cycleId]?.yx?.[0] ?? 0];
  if (!pawn) return undefined;
  const job = jobOf(id, towerId === TOWER_MAIN && isLast(towerId, id));
  return { pic: `tex/hero/${tab.heroArt[pawn.heroA]!.art}`, name: LangWithParam(job, [Lang(pawn.name)]), level: xs };
}
