import { Piece } from "#engine/build";
import { pictureInfo } from "#engine/pictures";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { bottleKids } from "./parts";

/** From the middle of the glass: where the drink stands in an empty and in a full bottle. */
const [EMPTY, FULL] = [-75, 43];
/** The highest wave is so far below the upper edge of the drink's picture. */
const WAVE = 12;
/** Seconds. */
const SPLASH = 0.5;
const SWAY = 16;

/** It fills with every star; with an award in it, it can't stand still. */
export class Bottle extends Piece<Names<typeof bottleKids>> {
  private share: number | undefined;
  private shaking = false;

  /** `share`: 0 to 1. The first one shows at once, later ones splash. */
  show(share: number, awards = 0): void {
    const { ui } = this;
    ui.light.visible = awards > 0;
    ui.awards.show(awards);
    this.shake(awards > 0);
    if (share === this.share) return;
    const drink = ui.drink.node;
    const depth = pictureInfo(ui.drink.pic).h / 2 - WAVE;
    const y = EMPTY + (FULL - EMPTY) * Math.min(share, 1) - depth;
    stopTweens(drink);
    if (this.share === undefined) drink.setPositionXY(0, y);
    else
      tween(drink)
        .to(SPLASH / 2, { y: y + 8, x: SWAY }, "quadOut")
        .to(SPLASH / 2, { y, x: -SWAY / 2 }, "quadIn")
        .to(SPLASH / 2, { x: 0 }, "quadOut")
        .start();
    this.share = share;
  }
  private shake(on: boolean): void {
    const { node } = this;
    if (on === this.shaking) return;
    this.shaking = on;
    stopTweens(node);
    node.angle = 0;
    if (!on) return;
    const wobble = (t: ReturnType<typeof tween<typeof node>>) =>
      t.to(0.06, { angle: 4 }).to(0.12, { angle: -4 }).to(0.06, { angle: 0 });
    tween(node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.repeat(3, wobble).delay(1.2))
      .start();
  }
}
