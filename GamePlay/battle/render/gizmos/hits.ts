// What the last step's damage looks like: numbers, and effects where it struck.
import { BattleConst } from "../../sim/BattleConst";
import { BattleDamageEffType } from "../../sim/enums";
import type { DamageRow } from "../../sim/types";
import type { BattleRender_Gizmos } from "../BattleRender_Gizmos";
import { bodyOf } from "../bullets/Flight";
import { BattleEffectSFAnimation, placeEffect } from "../nodes/BattleEffectSFAnimation";

const BOSS = 3;
const all = new Set([1, 2, 3, 4, 5, 6, 7, 8]);
const quiet = new Set([2, 4, 5, 7, 8]);
const withSkills = new Set([...quiet, 6]);
type ByType = readonly [pawn: ReadonlySet<number>, hero: ReadonlySet<number>, building: ReadonlySet<number>];
/** Kinds of numbers that show, by camp and by type of who is hit: what heroes suffer from a crowd would hide them. */
const againstWaves: readonly ByType[] = [
  [all, all, all],
  [all, quiet, quiet],
  [all, quiet, all],
];
const againstTeams: readonly ByType[] = [
  [all, all, all],
  [all, withSkills, withSkills],
  [all, all, all],
];

/** The effect of a blow: name, size in percent, place on the figure. */
interface HitLook {
  name: string | undefined;
  percent: number;
  place: number;
  turned: boolean;
}
const look: HitLook = { name: undefined, percent: 0, place: 0, turned: false };
type Row = Record<string, unknown>;
function take(name: unknown, percent: unknown, place: unknown, turned: boolean): HitLook {
  look.name = name as string | undefined;
  look.percent = percent as number;
  look.place = place as number;
  look.turned = turned;
  return look;
}
/** Every blow flashes; what a skill does, its row says. */
const blow = (row: Row) => take(row.hitE ?? "hit", row.hitb ?? 75, row.hitP ?? 2, true);
const cast = (row: Row) => take(row.hitE1, row.hitS1 ?? 100, row.hitp1 ?? 2, false);
const looks: Partial<Record<BattleDamageEffType, (row: Row) => HitLook>> = {
  [BattleDamageEffType.MeleeAttack]: blow,
  [BattleDamageEffType.BulletDamage]: blow,
  [BattleDamageEffType.SkillDamage]: cast,
  [BattleDamageEffType.TotemDamage]: cast,
};

export function UpdateDamages(render: BattleRender_Gizmos): void {
  if (!BattleConst.SHOW_DAMAGE) return;
  const { logic } = render;
  const table = BattleConst.EnemyCannon.has(logic.mode) ? againstTeams : againstWaves;
  for (let i = 0; i < logic.DamageIndex; i++) showRow(render, logic.DamageArray[i]!, table);
}

function showRow(render: BattleRender_Gizmos, row: DamageRow, table: readonly ByType[]): void {
  const agent = render.logic.agents.get(row.id);
  if (!agent) return;
  const role = render.renderAgents.get(row.id);
  const x = role ? role.x : agent.x;
  const y = role ? role.y : agent.y;
  if (row.pawnType === BOSS || table[agent.camp]![agent.type].has(row.font)) {
    const head = role ? role.H * role.root.scaleX : 0;
    const { CellSize } = BattleConst;
    render.numbers.showDamage(row.amount, x * CellSize, y * CellSize + head, row.font, row.id);
  }
  if (!row.D) return;
  const hit = looks[row.effect as BattleDamageEffType]?.(row.D as Row);
  if (!hit?.name) return;
  const effect = BattleEffectSFAnimation.Create(hit.name);
  const height = role ? bodyOf(role) - role.h2 + role.heightOf(hit.place) : y;
  placeEffect(render.scene.hit_node, effect, x, height, 0.01 * hit.percent * BattleConst.ObjScale);
  if (hit.turned) effect.angle = Math.floor(Math.random() * 360);
}
