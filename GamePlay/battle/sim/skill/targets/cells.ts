import { BattleConst } from "../../BattleConst";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { Point } from "../types";

const INNER = Math.sqrt(2) * 0.25;

/** The first whole number of a range that starts at `from`, held back at the area's edge. */
export const low = (from: number, edge: number): number => (from < edge ? edge : from | 0);
/** One past the last. */
const past = (to: number, edge: number): number => (to >= edge ? edge : (to + 1) | 0);
/** The last. */
export const high = (to: number, edge: number): number => (to >= edge ? edge - 1 : to | 0);

export function collect(logic: BattleLogic_Skill, x: number, y: number, into: BattleAgent[]): void {
  const cell = logic.agentsAt(x, y);
  if (cell) for (const agent of cell.values()) into.push(agent);
}

/** Everyone in the cells of a circle, row by row. A column more than the battle area has is looked at. */
export function circle(logic: BattleLogic_Skill, { x: cx, y: cy }: Point, radius: number): BattleAgent[] {
  const left = BattleConst.SceneBattleAreaLeft;
  const right = BattleConst.SceneBattleAreaRight + 1;
  const down = BattleConst.SceneBattleAreaDown;
  const up = BattleConst.SceneBattleAreaUp;
  const c = radius * INNER;
  const innerX0 = low(cx - c, left);
  const innerX1 = past(cx + c, right);
  const innerY0 = low(cy - c, down);
  const innerY1 = past(cy + c, up);
  const x1 = past(cx + radius, right);
  const y1 = past(cy + radius, up);
  const found: BattleAgent[] = [];
  for (let y = low(cy - radius, down); y < y1; y++)
    for (let x = low(cx - radius, left); x < x1; x++) {
      const inner = innerX0 <= x && x <= innerX1 && innerY0 <= y && y <= innerY1;
      if (inner || (x - cx) * (x - cx) + (y - cy) * (y - cy) <= radius * radius) collect(logic, x, y, found);
    }
  return found;
}
