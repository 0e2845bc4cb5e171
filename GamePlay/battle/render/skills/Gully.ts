/*
 * Draws the hole at the place that the logic reports, gliding between updates. `Update` makes or
 * removes the node and works out the next step; `place` can then be called with a new `lerp` to
 * move it along that step.
 */
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import type { BattleRender_Skill } from "../BattleRender_Skill";
import { degrees, inCells } from "../measures";

/** From the corner that the rules know to the middle of the picture, in cells. */
const MIDDLE = 0.9;
interface Hazard {
  gullyAppear?: boolean;
  gullyPos_x: number;
  gullyPos_y: number;
}

/** A hole across the street that comes by with it. */
export class Gully {
  private node: Node | undefined;
  private x = 0;
  private y = 0;
  private dx = 0;
  private dy = 0;

  constructor(private readonly render: BattleRender_Skill) {}

  Clear(): void {
    this.node = undefined;
  }

  Update(lerp: number): void {
    const { logic, background, scene } = this.render;
    const { gullyAppear, gullyPos_x, gullyPos_y } = logic as unknown as Hazard;
    if (!gullyAppear) {
      this.node?.destroy();
      this.node = undefined;
      return;
    }
    const x = gullyPos_x + MIDDLE;
    const y = gullyPos_y + MIDDLE;
    if (!this.node) {
      this.node = new Node("gully");
      new Sprite(this.node).pic = `tex/bg/${background.bgIndex}/gully`;
      this.node.scale = inCells();
      this.node.angle = degrees(-logic.sceneSpeedX, logic.sceneSpeedY);
      scene.ground_node.add(this.node);
      this.x = x;
      this.y = y;
    } else {
      this.x += this.dx;
      this.y += this.dy;
    }
    // The node runs one update behind. With targets 10 and then 9, the second update stands at 10
    // with a step of -1, so a `lerp` of 0.5 draws it at 9.5; the third starts from 9.
    this.dx = x - this.x;
    this.dy = y - this.y;
    this.place(lerp);
  }

  place(lerp: number): void {
    this.node?.setPositionXY(this.x + this.dx * lerp, this.y + this.dy * lerp);
  }
}
