// What a skill shows in each stage of its cast.

import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleSkillState } from "../../sim/enums";
import type { BattleSkillShow, SkillPoint } from "../../sim/skill/types";
import type { BattleRender_Skill } from "../BattleRender_Skill";
import { bodyOf } from "../bullets/places";
import { inCells } from "../measures";

/** A list goes on with every strike of a cast. */
const turn = <T>(one: T | readonly T[] | undefined, strike: number): T | undefined =>
  Array.isArray(one) ? one[strike % one.length] : (one as T | undefined);

/** The place of somebody on screen, or a place of the field. One for all: asked for and used at once. */
const spot = { x: 0, y: 0 };
/**
 * `point` may be a fighter or a bare place. A place has no `id`, so no figure is found and its own
 * coordinates count; so do those of a fighter without a figure.
 */
function placeOf({ renderAgents }: BattleRender_Skill, point: SkillPoint): typeof spot {
  const role = renderAgents.get((point as BattleAgent).id);
  spot.x = role ? role.x : point.x;
  spot.y = role ? bodyOf(role) : point.y;
  return spot;
}

function begins(render: BattleRender_Skill, show: BattleSkillShow): void {
  const { D, attacker } = show;
  render.playSound(`skill_cast_${D.id}`);
  if (!attacker || !D.ef) return;
  const { x, y } = placeOf(render, attacker);
  render.CreateSkillRender(D.ef, show, inCells(D.sc), x, y);
}

function strikes(render: BattleRender_Skill, show: BattleSkillShow): void {
  const { D, attacker, sAngle } = show;
  render.playSound(`skill_attack_${D.id}`);
  if (!attacker) return;
  const { x, y } = placeOf(render, attacker);
  const scale = inCells(D.sbb);
  // Angles are turned back by 90 degrees: 135 becomes 45, and 45 becomes -45, as the remainder
  // keeps its sign. A missing angle and 0 both give 0.
  for (const name of [D.ebu, D.ebm, D.ebd])
    if (name) render.CreateSkillRender(name, show, scale, x, y, sAngle ? (sAngle - 90) % 360 : 0);
}

function hits(render: BattleRender_Skill, show: BattleSkillShow): void {
  const { D, point, target, dfId = 0 } = show;
  render.playSound(`skill_hit_${D.id}`);
  if (point) {
    const { x, y } = placeOf(render, point);
    const scale = inCells(turn(D.scb, dfId));
    // With [[0, 0, 0], [300, 1, 0]] strike 1 takes the second entry, a wait of 300 ms and an
    // offset of one in x; strike 2 starts again with the first.
    const later = turn<[number, number, number]>(D.efu1 as readonly [number, number, number][] | undefined, dfId);
    const above = turn(D.efu, dfId);
    if (above && later) render.showLater(later[0], above, show, scale, x + later[1], y + later[2]);
    // An effect handed to `showLater` is left out here, or it would show twice. The other two do
    // not wait for it.
    for (const name of [later ? undefined : above, turn(D.efm, dfId), turn(D.efd, dfId)])
      if (name) render.CreateSkillRender(name, show, scale, x, y);
  }
  // Independent of `point`: a show may carry a place, a target, or both.
  if (target) onTarget(render, show, target);
}

/** Every hit of a skill may look different. */
function onTarget(render: BattleRender_Skill, show: BattleSkillShow, target: BattleAgent): void {
  // Hits count from 1, and a show without an index is the first hit. A hit without an effect of
  // its own shows nothing.
  const { D, index = 1 } = show;
  const name = D[`hitE${index}`];
  const role = render.renderAgents.get(target.id);
  if (!name || !role) return;
  // Replaces the height `h2` in the body's place by the one that `hitp` asks for.
  const y = bodyOf(role) - role.h2 + role.heightOf(D[`hitp${index}`]);
  render.CreateSkillRender(name, show, inCells(D[`hitS${index}`]), role.x, y);
}

/**
 * Stages that are not listed show nothing.
 */
const stages: Partial<Record<BattleSkillState, (render: BattleRender_Skill, show: BattleSkillShow) => void>> = {
  [BattleSkillState.None]: begins,
  [BattleSkillState.BeforeShake]: strikes,
  [BattleSkillState.SkillAttack]: hits,
};

export function showSkill(render: BattleRender_Skill, show: BattleSkillShow): void {
  // Comes before the stage is looked up, so a skill with `sk1` shakes the screen at every stage it
  // reports, listed or not.
  if (show.D.sk1 !== undefined) render.Shake(show.D.sk1);
  stages[show.stage]?.(render, show);
}
