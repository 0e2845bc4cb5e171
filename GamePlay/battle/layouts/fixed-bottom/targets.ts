// Who aims at whom: the field is searched row by row from below, each row in an order that depends on the searcher.
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleAgentType } from "../../sim/enums";
import type { Fixed_Bottom } from "./Fixed_Bottom";

const FIRST_ROW = 10;
const END_ROW = BattleConst.SceneOriHeight + 2;
/** Columns of the field on the screen. */
const FIRST_COLUMN = 10;
const END_COLUMN = 28;

/** By a hero's band of columns; who stands beside the field searches as the band next to it. */
const columnOrders = [
  BattleConst.FindPawnOrderX4,
  BattleConst.FindPawnOrderX4,
  BattleConst.FindPawnOrderX5,
  BattleConst.FindPawnOrderX6,
] as const;

/** Heroes leave each other's pawns alone, bosses excepted, as long as there are enough. */
export function findPawn(logic: Fixed_Bottom, hero: BattleAgent): BattleAgent | undefined {
  const found = search(logic, hero, logic.pawns.size < logic.heroRangeCount ? isPawn : isFree);
  if (found) found.beLocked = true;
  return found;
}

export function findCannonTarget(logic: Fixed_Bottom): BattleAgent | undefined {
  const found = search(logic, logic.cannon!, isPawn);
  if (found) return found;
  for (const pawn of logic.pawns.values()) if (!pawn.cantBeLock[5]) return pawn;
  return undefined;
}

const isPawn = (agent: BattleAgent) => agent.type === BattleAgentType.Pawn;
const isFree = (agent: BattleAgent) => isPawn(agent) && (agent.boss || !agent.beLocked);

function search(
  logic: Fixed_Bottom,
  hero: BattleAgent,
  fits: (agent: BattleAgent) => boolean,
): BattleAgent | undefined {
  const columns = columnOrders[Math.min(hero.row, 3)]!;
  for (let y = FIRST_ROW; y < END_ROW; y++) {
    if (!logic.logicCellYCount[y]) continue;
    for (let i = FIRST_COLUMN; i < END_COLUMN; i++)
      for (const agent of logic.logicCell[columns[i]!]![y]!.values())
        if (!agent.cantBeLock[5] && fits(agent)) return agent;
  }
  return undefined;
}

/** The foremost of the heroes who stand first in their columns; without any, the main gun or whoever is left. */
export function findHero(logic: Fixed_Bottom, pawn: BattleAgent): BattleAgent | undefined {
  const columns = BattleConst.PawnFindOrders[pawn.x | 0]!;
  let foremost: BattleAgent | undefined;
  for (let i = FIRST_COLUMN; i < END_COLUMN; i++) {
    const hero = logic.selfRowAgents[columns[i]!]!.values().next().value;
    if (hero && (!foremost || hero.y > foremost.y)) foremost = hero;
  }
  return foremost ?? logic.heros.values().next().value;
}
