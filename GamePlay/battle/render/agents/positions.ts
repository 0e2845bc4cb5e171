// Where fighters stand between two steps of the rules.
import { BattleConst } from "../../sim/BattleConst";
import { BattleAgentType } from "../../sim/enums";
import type { BattleRender_Main } from "../BattleRender_Main";

/** All where the rules have them; after the battle was hidden. */
export function snapPositions({ renderAgents }: BattleRender_Main): void {
  for (const role of renderAgents.values()) {
    role.setPositionXY(role.agent.x, role.agent.y);
    role.positionDirty = false;
  }
}

/** Sets out for the place that the rules gave; who lies on the street drifts with it. */
export function movePositions(render: BattleRender_Main, ticks: number, lerp: number): void {
  const { logic, renderAgents } = render;
  const driftX = logic.groundX * ticks;
  const driftY = logic.groundY * ticks;
  for (const role of renderAgents.values()) {
    const { agent } = role;
    role.positionDirty = false;
    if (agent.hp > 0) {
      if (!agent.moving && agent.forceMoveTick === undefined) continue;
      role.dx = agent.x - role.x;
      role.dy = agent.y - role.y;
    } else {
      if (agent.type === BattleAgentType.Hero) continue;
      role.dx = -driftX;
      role.dy = -driftY;
    }
    role.ox = role.x;
    role.oy = role.y;
    role.positionDirty = lerp < 1;
    role.setPositionXY(role.ox + role.dx * lerp, role.oy + role.dy * lerp);
  }
}

/** Units from the top of the screen: whose feet are higher is behind the bars there; lower, a boss's name can be read. */
const BARS = 165;
const BELOW_BARS = 210;
/** Cells that somebody walks while he appears. */
const STEP_IN = 1;
/** Units between a boss's head and the bars, for his own bar. */
const HAT = 40;
/**
 * Enemies come into view from below the bars, so that no heads look out above them. A boss is too large for that: as long
 * as his place is behind them, he is seen before it.
 */
export function stepIn({ renderAgents, scene, edgeCrowds }: BattleRender_Main): void {
  const top = scene.heightBelowTop(BARS);
  const title = scene.heightBelowTop(BELOW_BARS);
  for (const role of renderAgents.values()) {
    const { type, boss, hp } = role.agent;
    if (type !== BattleAgentType.Pawn || hp <= 0) continue;
    if (boss) {
      const room = (title - role.y) / BattleConst.ObjScale;
      role.root.y = Math.min(room - HAT - role.H * role.root.scaleY, 0);
      role.placeBar(room);
    } else role.opacity = 255 * Math.min(Math.max((top - role.y) / STEP_IN, 0), 1) * edgeCrowds.clarity(role);
  }
}

export function carryOn({ renderAgents }: BattleRender_Main, lerp: number): void {
  for (const role of renderAgents.values())
    if (role.positionDirty) role.setPositionXY(role.ox + role.dx * lerp, role.oy + role.dy * lerp);
}
