/*
 * Shows the drop of a treasure chest: a sparkling box appears at the fighter, rises, shrinks into
 * the screen's icon and is destroyed.
 */
import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { BattleConst } from "../../sim/BattleConst";
import { BattleEvent } from "../../sim/enums";
import type { BattleRender_Gizmos } from "../BattleRender_Gizmos";
import { keepEffect } from "../nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

const SIZE = 1.2;
/** Seconds and cells. */
const FLIGHT = 0.5;
const RISE = 3;

/** The treasure chest leaves a box, which flies to the screen's box icon. Without one it stays where it fell. */
export function BoxAppear(
  render: BattleRender_Gizmos,
  role: BattleSFAnimation,
  [item]: readonly [number, number],
): void {
  const { scene, icons } = render;
  const { agent, root } = role;
  const box = new Node("box");
  keepEffect(box, "sparks", 0, 0, 2);
  new Sprite(box.add(new Node("boxImageNode"))).pic = `tex/ui/item/${tab.chest[item]?.icon ?? "box"}`;
  const size = SIZE * BattleConst.ObjScale;
  box.setScaleXY(size, size);
  // The root's offset is in units, so ObjScale turns it into cells before it is added to the
  // agent's place.
  box.setPositionXY(agent.x + root.x * BattleConst.ObjScale, agent.y + root.y * BattleConst.ObjScale + 1.5);
  scene.box_node.add(box);
  const to = icons.place("box");
  // Without an icon the fighter stays visible and no BOX event is sent.
  if (!to) return;
  role.visible = false;
  // The icon's place is in world coordinates, while the tween moves the box within its own layer.
  const end = scene.box_node.toLocal(to.x, to.y);
  tween(box)
    .by(0.3, { y: RISE }, "quadOut")
    .to(FLIGHT, { x: end.x, y: end.y, scale: 0.3 * size }, "quadIn")
    .call(() => box.destroy())
    .start();
  // Sent as the flight starts, not when the box arrives.
  render.callback?.(BattleEvent.BOX, { stageID: render.logic.battleInfo.stageID });
}
