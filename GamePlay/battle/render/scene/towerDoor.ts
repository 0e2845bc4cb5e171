import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BattleConst } from "../../sim/BattleConst";

/** Seconds. */
const CLOSED = 0.4;
const ROLLING_UP = 0.9;

/** A shutter over the street rolls up: the way to the tower's next floor is free. */
export function ShowTowerDoorAnim(street: Node, done?: () => void): void {
  const door = street.add(new Node("TowerDoorAnim"));
  door.setSize(screen.w, screen.h);
  door.setPositionXY(BattleConst.SceneXOffset + screen.w / 2, BattleConst.SceneYOffset + screen.h / 2);
  new Sprite(door, { t: "sprite", tiled: true }).pic = "tex/bg/shutter";
  tween(door)
    .delay(CLOSED)
    .by(ROLLING_UP, { y: screen.h }, "quadIn")
    .call(() => {
      door.destroy();
      done?.();
    })
    .start();
}
