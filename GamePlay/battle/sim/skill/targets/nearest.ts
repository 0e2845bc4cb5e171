import { BattleConst } from "../../BattleConst";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { Point } from "../types";
import { type LockKinds, targetCanSkillLocked } from "./lock";

/** Whom a search along the eight directions may find. */
export interface Search {
  camp: number;
  count: number;
  alive: boolean;
  row: LockKinds;
  /** Agents to pass over until a tick, by id. */
  later?: ReadonlyMap<number, number>;
}

/** Only cells straight and diagonal from the seeker are looked at. */
export function nearest(logic: BattleLogic_Skill, from: Point, search: Search): BattleAgent[] {
  const found: BattleAgent[] = [];
  searchCell(logic, from, from.x | 0, from.y | 0, search, found);
  if (found.length >= search.count) return found;
  const reach = reachOf(from);
  for (let d = 1; d <= reach; d++) searchRing(logic, from, d, search, found);
  return found;
}

/** The first that such a search finds. */
export function nearestOne(logic: BattleLogic_Skill, from: Point, search: Search): BattleAgent | undefined {
  const found: BattleAgent[] = [];
  searchCell(logic, from, from.x | 0, from.y | 0, search, found);
  const reach = reachOf(from);
  for (let d = 1; d <= reach && !found.length; d++) searchRing(logic, from, d, search, found);
  return found[0];
}

/** Finds somebody only when the farthest edge is a whole number of cells away: no cell lies at a fraction. */
export function farthest(logic: BattleLogic_Skill, from: Point, search: Search): BattleAgent[] {
  const found: BattleAgent[] = [];
  const reach = reachOf(from);
  if (Number.isInteger(reach)) for (let d = reach; d >= 1; d--) searchRing(logic, from, d, search, found);
  return found;
}

const reachOf = ({ x, y }: Point) =>
  Math.max(
    x - BattleConst.SceneBattleAreaLeft,
    BattleConst.SceneBattleAreaRight - x,
    y - BattleConst.SceneBattleAreaDown,
    BattleConst.SceneBattleAreaUp - y,
  );

function searchRing(logic: BattleLogic_Skill, from: Point, d: number, search: Search, found: BattleAgent[]): void {
  for (const [dx, dy] of BattleConst.PointRoundOffSet)
    searchCell(logic, from, (from.x | 0) + d * dx, (from.y | 0) + d * dy, search, found);
}

/** A full count ends only the walk through a cell, so every further cell still adds its first. */
function searchCell(
  logic: BattleLogic_Skill,
  from: Point,
  x: number,
  y: number,
  search: Search,
  found: BattleAgent[],
): void {
  const cell = logic.agentsAt(x, y);
  if (!cell) return;
  const { camp, count, alive, row, later } = search;
  for (const agent of cell.values()) {
    if (agent.camp !== camp || agent === from || (later?.get(agent.id) ?? 0) > logic.tick) continue;
    if (!targetCanSkillLocked(agent, row, alive)) continue;
    found.push(agent);
    if (found.length >= count) return;
  }
}
