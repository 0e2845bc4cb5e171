// What the last step's damage looks and sounds like: numbers, and effects where it struck.
import { BattleConst } from "../../sim/BattleConst";
import { BattleDamageEffType, DAMAGE_FNT_GREEN, DAMAGE_FNT_RED } from "../../sim/enums";
import type { DamageRow } from "../../sim/types";
import type { BattleRender_Gizmos } from "../BattleRender_Gizmos";
import { bodyOf } from "../bullets/places";
import { inCells } from "../measures";
import { playEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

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

/** The fields of a row that say what a blow looks like, and what it is without them. */
interface HitFields {
  name: string;
  size: string;
  place: string;
  usual?: string;
  usualSize: number;
  turned?: boolean;
}
/** Every blow flashes; what a skill does, its row says. */
const blow: HitFields = { name: "hitE", size: "hitb", place: "hitP", usual: "hit", usualSize: 75, turned: true };
const cast: HitFields = { name: "hitE1", size: "hitS1", place: "hitp1", usualSize: 100 };
const looks: Partial<Record<BattleDamageEffType, HitFields>> = {
  [BattleDamageEffType.MeleeAttack]: blow,
  [BattleDamageEffType.BulletDamage]: blow,
  [BattleDamageEffType.SkillDamage]: cast,
  [BattleDamageEffType.TotemDamage]: cast,
};
const BODY = 2;

export function UpdateDamages(render: BattleRender_Gizmos): void {
  const { logic } = render;
  for (let i = 0; i < logic.DamageIndex; i++) hear(render, logic.DamageArray[i]!);
  if (!BattleConst.SHOW_DAMAGE) return;
  if (logic.DamageIndex) render.numbers.sides = render.scene.sides();
  const table = BattleConst.EnemyCannon.has(logic.mode) ? againstTeams : againstWaves;
  for (let i = 0; i < logic.DamageIndex; i++) showRow(render, logic.DamageArray[i]!, table);
}

/** Where teams meet, blows are the same on both sides; where waves come, those on the player's side mean harm. */
function hear(render: BattleRender_Gizmos, { id, font }: DamageRow): void {
  const agent = render.logic.agents.get(id);
  if (!agent || font === DAMAGE_FNT_GREEN) return;
  const isShop = agent.camp === BattleConst.Camp_Self && !BattleConst.EnemyCannon.has(render.mode);
  render.playSound(isShop ? "shop_hit" : font === DAMAGE_FNT_RED ? "blow_critical" : "blow_lands");
}

/** Cells from the middle of each side's bunker to where nobody stands, towards the other side. */
const beside: Readonly<Record<number, readonly [x: number, y: number]>> = { 1: [8.6, 11], 2: [-0.8, -3] };
/** A critical hit never covers faces and bars: it bursts below the feet, or beside a team that stands close. */
function burstAt(
  { bunkers, mode }: BattleRender_Gizmos,
  camp: number,
  x: number,
  y: number,
): readonly [number, number] {
  const bunker = BattleConst.EnemyCannon.has(mode) && bunkers.all[camp];
  const [dx, dy] = beside[camp]!;
  return bunker ? [bunker.x + dx, bunker.y + dy] : [x, y];
}

function showRow(render: BattleRender_Gizmos, row: DamageRow, table: readonly ByType[]): void {
  const agent = render.logic.agents.get(row.id);
  if (!agent) return;
  const role = render.renderAgents.get(row.id);
  // Whoever was hit is still behind the screen's bars.
  if (role?.opacity === 0) return;
  const x = role ? role.x : agent.x;
  const y = role ? role.y : agent.y;
  if (row.pawnType === BOSS || table[agent.camp]![agent.type].has(row.font)) {
    const { CellSize } = BattleConst;
    const [px, py] = row.font === DAMAGE_FNT_RED ? burstAt(render, agent.camp, x, y) : [x, y];
    const head = role && row.font !== DAMAGE_FNT_RED ? role.H * role.root.scaleX : 0;
    render.numbers.showDamage(row.amount, px * CellSize, py * CellSize + head, row.font, agent.camp);
  }
  const look = row.D && looks[row.effect as BattleDamageEffType];
  if (look) showBlow(render, row.D as Record<string, unknown>, look, x, y, role);
}

function showBlow(
  { scene }: BattleRender_Gizmos,
  D: Record<string, unknown>,
  look: HitFields,
  x: number,
  y: number,
  role: BattleSFAnimation | undefined,
): void {
  const name = (D[look.name] ?? look.usual) as string | undefined;
  if (!name) return;
  const place = (D[look.place] ?? BODY) as number;
  const height = role ? bodyOf(role) - role.h2 + role.heightOf(place) : y;
  const effect = playEffect(scene.hit_node, name, x, height, inCells((D[look.size] ?? look.usualSize) as number));
  if (look.turned) effect.angle = Math.floor(Math.random() * 360);
}
