// The cart that ends a stage of the main line: it shines, hovers, and bursts into coins.
import { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import type { BattleRender_Main } from "../BattleRender_Main";
import { bodyOf } from "../bullets/places";
import { inCells } from "../measures";
import { keepEffect, playEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

/** Effects behind it, in units over its feet, and their sizes. */
const behind = [
  ["glory", 60, 1.3],
  ["sparks", 60, 1.4],
  ["drone", -6, 0.75],
] as const;
/** How far it sinks and rises in the air, in units and seconds. */
const SWAY = 40;
const SWAY_TIME = 0.9;

export function welcomeTreasure({ scene }: BattleRender_Main, role: BattleSFAnimation): void {
  for (const [name, y, size] of behind) keepEffect(role.atFeet(), name, 0, y, size);
  tween(role.root)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.to(SWAY_TIME, { y: -SWAY }, "cubicInOut").to(SWAY_TIME, { y: 0 }, "cubicInOut"),
    )
    .start();
  scene.role_air_node.add(role);
  playEffect(scene.eff_up_node, "chuxian", role.x, bodyOf(role), inCells(200));
}

const COINS = 22;
/** Seconds up and down, and how far a coin comes, in cells. */
const [UP, DOWN] = [0.3, 0.45];
const [WIDE, HIGH, LOW] = [5, 4, 1.5];

/** A fountain of coins, for the joy of it: what the treasure holds lies in the box. */
export function burstTreasure(render: BattleRender_Main, role: BattleSFAnimation): void {
  render.playSound("treasure_bursts");
  const fountain = render.scene.hit_node.add(new Node("fountain"));
  fountain.setPositionXY(role.x, bodyOf(role));
  playEffect(fountain, "burst", 0, 0, inCells(250));
  playEffect(fountain, "coinBurst", 0, 0, inCells(250));
  for (let i = 0; i < COINS; i++) {
    const coin = keepEffect(fountain, "coin", 0, 0, inCells(100 + 40 * Math.random()));
    const x = WIDE * ((2 * i) / (COINS - 1) - 1);
    const top = HIGH * (0.5 + 0.5 * Math.random());
    tween(coin)
      .to(UP, { x: 0.5 * x, y: top }, "quadOut")
      .to(DOWN, { x, y: -LOW * Math.random() }, "quadIn")
      .to(0.2, { opacity: 0 })
      .start();
  }
  tween(fountain)
    .delay(UP + DOWN + 0.3)
    .call(() => fountain.destroy())
    .start();
}
