import type { SkillEffects } from "#content/tables/skills/skillHero";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { BattleTotem, type Point, type Strike } from "../types";

/** Who a summon is placed for: an agent that casts, or the first target of a player skill. */
type Placer = BattleAgent | undefined;
/** Keeps which offset comes next. */
interface Turn {
  summonPosIndex: number;
}
type Spot = (
  logic: BattleLogic_Skill,
  offsets: readonly [dx: number, dy: number][] | undefined,
  placer: Placer,
  on: Strike,
  turn: Turn,
  index: number,
  camp: number,
) => Point | undefined;

const columns = [8, 10, 6, 12, 4, 14, 2, 16];

/** The place moved by the offset whose turn it is. */
function moved({ x, y }: Point, offsets: Parameters<Spot>[1], turn: Turn, sign: 1 | -1): Point {
  const offset = offsets?.[turn.summonPosIndex];
  if (!offset) return { x, y };
  turn.summonPosIndex = (turn.summonPosIndex + 1) % offsets!.length;
  return { x: x + sign * offset[0], y: y + sign * offset[1] };
}

const spots: { [kind: number]: Spot | undefined } = {
  /** Columns of the field in turn, at the placer's height. */
  1: (logic, _offsets, placer) => {
    if (!placer) return undefined;
    const x = columns[logic.summonPosIndex]!;
    logic.summonPosIndex = (logic.summonPosIndex + 1) % columns.length;
    return { x, y: placer.y };
  },
  /** At the targets, one each. */
  2: (_logic, _offsets, _placer, { targets }, _turn, index) => targets[index] ?? targets[0],
  /** Around the main gun. */
  3: (logic, offsets, placer, _on, turn, _index, camp) => {
    const centre = (camp === 1 ? logic.cannon : logic.enemyCannon) ?? placer;
    return centre && moved(centre, placer?.gridId ? offsets : undefined, turn, camp === 1 ? 1 : -1);
  },
  4: (_logic, offsets, _placer, { points }, turn) => {
    const mirrored = turn instanceof BattleTotem && turn.camp === 2;
    return moved(points[0] ?? { x: 18, y: 37 }, offsets, turn, mirrored ? -1 : 1);
  },
  5: (_logic, offsets, placer, { points }, turn, _index, camp) => {
    const centre = points[0] ?? placer;
    return centre && moved(centre, offsets, turn, (placer?.camp ?? camp) === 1 ? 1 : -1);
  },
};

/** The cell where the summon number `index` appears; none when that place does not exist. */
export function summonSpot(
  logic: BattleLogic_Skill,
  pp1: SkillEffects["pp1"],
  placer: Placer,
  on: Strike,
  turn: Turn,
  index: number,
  camp: number,
): Point | undefined {
  const at = pp1 && spots[pp1[0]]?.(logic, pp1[1], placer, on, turn, index, camp);
  return at && { x: at.x | 0, y: at.y | 0 };
}
