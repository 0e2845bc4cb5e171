/*
 * Checks how the renderer changes for the boost mode and for a dash, and that it changes back.
 * Both tests begin the same stage, switch the mode on the logic itself and read tints, materials,
 * speed lines and the scale of the road after some frames.
 */
import { afterEach, expect, test, vi } from "vitest";
import { errors } from "#testing";
import type { BattleLogic_Mainline_Boost } from "../../layouts/modes/BattleLogic_Mainline_Boost";
import { DashState } from "../../layouts/modes/BattleLogic_Mainline_Creater";
import { NORMAL } from "../nodes/hitReaction";
import { begin, type Drawn } from "../testing";
import { GLOW } from "./glow";

for (const to of ["log", "warn"] as const) vi.spyOn(console, to).mockImplementation(() => {});
let drawn: Drawn;
afterEach(() => {
  drawn.battle.destroy();
  expect(errors.splice(0)).toEqual([]);
});
const lines = () => drawn.render.scene.effNode.getChildByName("speedLines");

test("the bunker races alone through more dummies than there are ids, and drives on in its own colours", () => {
  drawn = begin(70115);
  const { battle, render, frames } = drawn;
  const logic = battle.logic as unknown as BattleLogic_Mainline_Boost;
  frames(60);
  render.camera.DoCameraMove();
  frames(10);
  // Read through functions, so that each check sees the present sprites and not values from before
  // the switch.
  const bunker = () => render.GetBunker()!.role.sp;
  const gun = () => render.cannon!.sp.tint;

  logic.EnableBoostMode();
  frames(3);
  // All other figures have left; only the cannon keeps its role.
  expect([...render.renderAgents.keys()]).toEqual([battle.logic.cannon!.id]);
  expect([bunker().material, bunker().tint, gun(), !!lines()]).toEqual(["hdr", GLOW, GLOW, true]);
  const rest = render.scene.render_node.y;
  frames(60);
  expect(render.scene.render_node.y).toBe(rest);

  // Those who have been run over come again.
  frames(1100);
  // More dummies have come than there may be roles at a time, so the count passes 350 while
  // renderAgents stays within 300.
  expect(logic.boostPawnCount).toBeGreaterThan(350);
  expect(render.renderAgents.size).toBeLessThanOrEqual(300);

  logic.ChangeBoostModeSpeed(2);
  frames(90);
  expect([lines(), gun()]).toEqual([undefined, GLOW]);
  logic.DisableBoostMode(true);
  frames(600);
  // The bunker goes back to plain white, but the gun to NORMAL, just as glow sets them.
  expect([bunker().material, bunker().tint, gun(), render.renderAgents.size]).toEqual(["", 0xffffff, NORMAL, 1]);
});

test("a dash looks farther along the road, until the next stage", () => {
  drawn = begin(70115);
  const { battle, render, frames } = drawn;
  const road = render.scene.bg_node.getChildByName("l")!;
  const { scaleY } = road;
  frames(10);
  (battle.logic as unknown as BattleLogic_Mainline_Boost).dashState = DashState.Start;
  frames(10);
  expect([road.scaleY > scaleY, !!lines()]).toEqual([true, true]);
  render.Clear();
  // The same logic is used again, so it is Clear and Init that must bring the road back to its
  // first scale.
  render.Init(battle.logic);
  expect(road.scaleY).toBe(scaleY);
});
