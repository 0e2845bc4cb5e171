import { BattleSetting } from "#content/tab";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleLayout } from "./BattleLayout";

/** Puts an agent somewhere else on the field. */
export function place(logic: BattleLayout, agent: BattleAgent, x: number, y: number): void {
  const oldX = agent.x | 0;
  const oldY = agent.y | 0;
  agent.x = x;
  agent.y = y;
  if (oldX !== (x | 0) || oldY !== (y | 0)) logic.ChangeCell(agent, oldX, oldY, x | 0, y | 0);
}

/** One step straight towards a point, onto it once it is closer than `near`. True when the agent lands. */
export function advance(
  logic: BattleLayout,
  agent: BattleAgent,
  x: number,
  y: number,
  step: number,
  near = 0.03,
): boolean {
  const dx = x - agent.x;
  const dy = y - agent.y;
  const distance = Math.sqrt(dx * dx + dy * dy);
  if (distance < near) {
    place(logic, agent, x, y);
    return true;
  }
  place(logic, agent, agent.x + (dx / distance) * step, agent.y + (dy / distance) * step);
  return false;
}

export function distance2(a: BattleAgent, b: BattleAgent): number {
  return (a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y);
}

export function inBattleArea(agent: BattleAgent): boolean {
  return (
    agent.x >= BattleConst.SceneBattleAreaLeft &&
    agent.x <= BattleConst.SceneBattleAreaRight &&
    agent.y >= BattleConst.SceneBattleAreaDown &&
    agent.y <= BattleConst.SceneBattleAreaUp
  );
}

/** Lets the ground run at a multiple of its usual speed; `level` is that of the bunker's wheels. */
export function runGround(logic: BattleLayout, times = 1, level = 100): void {
  logic.sceneSpeedSetX = times * BattleSetting.BG_RUN_SPEED_X;
  logic.sceneSpeedSetY = times * BattleSetting.BG_RUN_SPEED_Y;
  logic.sceneSpeedLevel = level;
}

/** Works out this tick's scroll of the ground. */
export function scroll(logic: BattleLayout): void {
  const factor = BattleConst.TickFrameMap[logic.TickFrame]! * (1 + 0.01 * logic.sceneSpeedLevelAdd);
  logic.sceneSpeedX = logic.sceneSpeedSetX * factor;
  logic.sceneSpeedY = logic.sceneSpeedSetY * factor;
}
