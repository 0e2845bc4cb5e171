import { pace } from "#engine/frames";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { BattleConst } from "../../sim/BattleConst";
import type { Scene } from "./Scene";

/** How far it moves when a boss comes, in units. */
const TO_BOSS_X = -100;
const TO_BOSS_Y = -280;
/** Closer than this it is there. */
const NEAR = 1;
const FOLLOW = 0.03;
/** A bag of random directions would be no better. */
const anywhere = () => Math.random() * 2 - 1;

/** Moves the whole picture. */
export class Camera {
  /** Where the render node goes, while it moves. */
  private target: { x: number; y: number } | undefined;
  private moved = false;
  cameraFollowK = FOLLOW;
  private readonly node: Node;

  constructor(private readonly scene: Scene) {
    this.node = scene.render_node;
  }

  /** Where it rests: the field's lower left margin lies outside the screen. */
  private get restX(): number {
    return -screen.w / 2 - BattleConst.SceneXOffset;
  }
  private get restY(): number {
    return -screen.h / 2 - BattleConst.SceneYOffset;
  }

  reset(): void {
    this.target = undefined;
    this.moved = false;
    this.cameraFollowK = FOLLOW;
    this.node.setPositionXY(this.restX, this.restY);
  }

  /** Makes room for a boss. A second one finds it there already. */
  DoCameraMove(): void {
    this.target = { x: this.restX + TO_BOSS_X, y: this.restY + TO_BOSS_Y };
    this.moved = true;
  }

  CameraMove(): void {
    const { target, node } = this;
    if (!target) return;
    const k = this.cameraFollowK * (pace.rate < 45 ? 2 : 1);
    const dx = target.x - node.x;
    const dy = target.y - node.y;
    if (Math.abs(dx) * (1 - k) > NEAR || Math.abs(dy) * (1 - k) > NEAR)
      node.setPositionXY(node.x + dx * k, node.y + dy * k);
    else {
      node.setPositionXY(target.x, target.y);
      this.target = undefined;
    }
  }

  /** The screen has another size: the picture goes where it was going. */
  Resize(): void {
    const { moved } = this;
    const k = this.cameraFollowK;
    this.reset();
    this.cameraFollowK = k;
    this.scene.fit();
    if (!moved) return;
    this.moved = true;
    this.node.setPositionXY(this.restX + TO_BOSS_X, this.restY + TO_BOSS_Y);
  }

  /** How far the picture has moved from its rest, for touches on the field. */
  GetRenderNodeOffset(): [dx: number, dy: number] {
    return [this.restX - this.node.x, this.restY - this.node.y];
  }

  /** Seconds, moves, seconds, units. */
  Shake(delay = 0, steps = 6, duration = 0.3, amplitude = 10): void {
    if (!steps || !duration) return;
    const { shakeNode } = this.scene;
    stopTweens(shakeNode);
    shakeNode.setPositionXY(0, 0);
    const moves = tween(shakeNode).delay(delay);
    for (let i = 1; i < steps; i++)
      moves.to(duration / steps, { x: anywhere() * amplitude, y: anywhere() * amplitude });
    moves.to(duration / steps, { x: 0, y: 0 }).start();
  }
}
