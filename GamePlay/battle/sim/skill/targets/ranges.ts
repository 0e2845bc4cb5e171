import { BattleConst } from "../../BattleConst";
import { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { Point, SkillPoint } from "../types";
import { circle, collect, high, low } from "./cells";
import { targetInBattleGround } from "./lock";

/** Who looks: an agent, a totem, or the player's stand-in. */
export interface Seeker extends Point {
  readonly camp: number;
  /** A totem's way. */
  readonly bx?: number;
  readonly by?: number;
  readonly ex?: number;
  readonly ey?: number;
}

/** How a rectangle lies: in front of the seeker, around it, or along a totem's way. */
export enum RangeMode {
  Front = 1,
  Around,
  Way,
}

type Size = [halfWidth: number, length: number];
type Range = (logic: BattleLogic_Skill, size: any, point: SkillPoint, seeker: Seeker, mode: RangeMode) => BattleAgent[];

function inFront(
  logic: BattleLogic_Skill,
  [width, length]: Size,
  { x, y }: Point,
  { camp }: Seeker,
  mode: RangeMode,
): BattleAgent[] {
  const { SceneBattleAreaLeft, SceneBattleAreaRight, SceneBattleAreaDown, SceneBattleAreaUp } = BattleConst;
  const x0 = low(x - width, SceneBattleAreaLeft);
  const x1 = high(x + width, SceneBattleAreaRight);
  let y0 = y | 0;
  let y1 = y | 0;
  if (mode === RangeMode.Around) {
    y0 = low(y - length / 2, SceneBattleAreaDown);
    y1 = high(y + length / 2, SceneBattleAreaUp);
  } else if (camp === 1) y1 = high(y + length, SceneBattleAreaUp);
  else y0 = low(y - length, SceneBattleAreaDown);
  const found: BattleAgent[] = [];
  for (let cy = y0; cy <= y1; cy++) for (let cx = x0; cx <= x1; cx++) collect(logic, cx, cy, found);
  return found;
}

/** A rectangle in front of the seeker, turned towards the point. Cells that turning leaves out are filled by column. */
function turned(
  logic: BattleLogic_Skill,
  [width, length]: Size,
  point: Point,
  seeker: Seeker,
  mode: RangeMode,
): BattleAgent[] {
  const { x, y, bx, by, ex, ey } = seeker;
  const cx = x | 0;
  const cy = y | 0;
  const angle =
    mode === RangeMode.Way
      ? BattleConst.GetPointAngle(bx! | 0, by! | 0, ex! | 0, ey! | 0)
      : BattleConst.GetPointAngle(cx, cy, point.x | 0, point.y | 0);
  const around = mode === RangeMode.Around;
  const y1 = (around ? y + length / 2 : y + length) | 0;
  const columns = new Map<number, [lowest: number, highest: number]>();
  for (let ry = around ? (y - length / 2) | 0 : cy; ry <= y1; ry++)
    for (let rx = (x - width) | 0; rx <= ((x + width) | 0); rx++) {
      const [tx, ty] = BattleConst.RotateCoordinate(cx, cy, rx, ry, angle - 90);
      const rows = columns.get(tx);
      if (!rows) columns.set(tx, [ty, ty]);
      else if (ty < rows[0]) rows[0] = ty;
      else if (ty > rows[1]) rows[1] = ty;
    }
  const found: BattleAgent[] = [];
  for (const [tx, [lowest, highest]] of columns)
    for (let ty = lowest; ty <= highest; ty++)
      if (targetInBattleGround({ x: tx, y: ty })) collect(logic, tx, ty, found);
  return found;
}

/** By a row's range code. */
export const ranges: { [code: number]: Range | undefined } = {
  0: (logic, _size, point) => {
    if (point instanceof BattleAgent && point.hp) return [point];
    const found: BattleAgent[] = [];
    if (targetInBattleGround(point)) collect(logic, point.x | 0, point.y | 0, found);
    return found;
  },
  1: (logic, radius: number, point) => circle(logic, point, radius),
  2: inFront,
  3: turned,
};
