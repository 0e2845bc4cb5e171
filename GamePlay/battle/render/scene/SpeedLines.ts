import { BattleSetting } from "#content/tab";
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BattleConst } from "../../sim/BattleConst";
import { degrees } from "../measures";
import { type BattleEffectSFAnimation, keepEffect } from "../nodes/BattleEffectSFAnimation";
import type { Bunker } from "./Bunker";
import type { Scene } from "./Scene";

/** Seconds until the last lines have left the screen. */
const LAST = 1;
const lines = (): ParticleKind => ({
  pic: "tex/ui/battle/streak",
  rate: 36,
  life: [0.5, 0.8],
  speed: [2200, 3000],
  direction: [0, 0],
  area: [60, screen.w],
  opacity: [200, 120],
});

/** What a bunker that hurries raises behind it, in its own units. */
export function raiseDust(bunker: Bunker): BattleEffectSFAnimation {
  return keepEffect(bunker.footBuff, "rush", -120, -50, 2);
}

/** Lines along the street and dust at the bunker while the ground runs faster. */
export class SpeedLines {
  private particles: Particles | undefined;
  private dust: Node | undefined;

  constructor(private readonly scene: Scene) {}

  /** `bunker`: where the dust is raised. */
  show(bunker: Bunker | undefined): void {
    if (this.particles) return;
    const { BG_RUN_SPEED_X: dx, BG_RUN_SPEED_Y: dy } = BattleSetting;
    const { SceneXOffset, SceneYOffset } = BattleConst;
    const node = this.scene.effNode.add(new Node("speedLines"));
    node.setPositionXY(SceneXOffset + 0.8 * screen.w, SceneYOffset + screen.h + 100);
    // The lines fly to the right of a node that is turned along the street.
    node.angle = degrees(-dy, -dx);
    this.particles = new Particles(node);
    this.particles.start(lines());
    if (bunker) this.dust = raiseDust(bunker);
  }

  hide(): void {
    const { particles } = this;
    if (!particles) return;
    particles.stop();
    this.particles = undefined;
    const { node } = particles;
    tween(node)
      .delay(LAST)
      .call(() => node.destroy())
      .start();
    this.dust?.destroy();
    this.dust = undefined;
  }
  Clear(): void {
    this.particles = this.dust = undefined;
  }
}
