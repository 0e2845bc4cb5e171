import { pace } from "#engine/frames";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { BattleConst } from "../../sim/BattleConst";
import { BattleMode } from "../../sim/enums";
import type { Scene } from "./Scene";

/** Places of the picture, in units from its rest, and the share of the way that it goes in a frame. */
interface View {
  x: number;
  y: number;
  follow: number;
}
const atRest: View = { x: 0, y: 0, follow: 0.05 };
/** Who comes from all around the bunker must not be behind the bars at the top of the screen when the gun reaches him. */
const forWaves: View = { x: 0, y: -90, follow: 0.05 };
/** On a low screen the upper team still stands below the header. */
const forTeams: View = {
  x: 0,
  get y() {
    return Math.min(0, (screen.h - DESIGN_HEIGHT) * 0.08);
  },
  follow: 0.05,
};
/** Makes room above; he stands between the entries at both edges. */
const forBoss: View = { x: 0, y: -260, follow: 0.03 };
/** The bunker drives ahead. */
const forDash: View = { x: 80, y: 260, follow: 0.05 };

/** From the field's middle to the lower edge of the screen: less, and the skill buttons would cover the bunker's wheels. */
const ROOM_BELOW = 492;

const DESIGN_HEIGHT = 1560;
/** Closer than this it is there. */
const NEAR = 1;
/** Drawn frames a second below which it takes steps twice as long. */
const SMOOTH = 45;
/** -1 to 1. */
const anywhere = () => Math.random() * 2 - 1;

/** Moves the whole picture. */
export class Camera {
  /** Where it returns to, and where it is or goes now. */
  private home = atRest;
  private view = atRest;
  private moves = false;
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

  private get targetX(): number {
    return this.restX + this.view.x;
  }
  private get targetY(): number {
    return this.restY + Math.max(this.view.y, ROOM_BELOW - screen.h / 2);
  }

  reset(mode: BattleMode): void {
    const forTwo = BattleConst.EnemyCannon.has(mode) ? forTeams : atRest;
    this.view = this.home = mode === BattleMode.Mainline ? forWaves : forTwo;
    this.arrive();
  }
  private arrive(): void {
    this.moves = false;
    this.node.setPositionXY(this.targetX, this.targetY);
  }
  private go(view: View): void {
    this.view = view;
    this.moves = true;
  }

  /** A boss comes. A second one finds it there already. */
  DoCameraMove(): void {
    this.go(forBoss);
  }
  dash(on: boolean): void {
    this.go(on ? forDash : this.home);
  }

  CameraMove(): void {
    if (!this.moves) return;
    const { node, view } = this;
    const part = view.follow * (pace.rate < SMOOTH ? 2 : 1);
    const dx = this.targetX - node.x;
    const dy = this.targetY - node.y;
    if (Math.max(Math.abs(dx), Math.abs(dy)) * (1 - part) <= NEAR) this.arrive();
    else node.setPositionXY(node.x + dx * part, node.y + dy * part);
  }

  /** The screen has another size: the picture is where it was going. */
  Resize(): void {
    this.scene.fit();
    this.arrive();
  }

  /** How far the picture is from its rest, for touches on the field. */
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
