/*
 * Shows a gun on a cart and animates the change to another one. The first picture appears at once;
 * a later, different one makes the cart roll out, swap its picture, roll back in and fire a
 * volley. The cart and the shot run on separate tweens, and the owner hears of each shot that
 * comes down through a callback.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { gunCartKids } from "./parts";

const AWAY = 460;
const [LEAVES, COMES] = [0.28, 0.5];
/** Where its barrel ends, from its middle. */
const MUZZLE = [74, 66] as const;
const FLIGHT = 0.45;
/** How high shots rise above the straight way. */
const ARC = 70;
const SHOTS = 3;

/** A main gun on its cart. Another one rolls in, and says hello with what it shoots. */
export class GunCart extends Piece<Names<typeof gunCartKids>> {
  /** A shot has come down. */
  landed: (() => void) | undefined;
  /**
   * The picture asked for last, set before the cart has finished rolling, so a repeated call
   * doesn't start the change again.
   */
  private shown = "";

  override ready(): void {
    const { node } = this.ui.pigeon;
    tween(node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.delay(2.4).to(0.12, { angle: -12 }).to(0.2, { angle: 0 }))
      .start();
  }

  /** `pic`: the gun, "" for none; `shot`: what it shoots. */
  show(pic: string, shot: string, grey = false): void {
    const { gun, pigeon, rolls } = this.ui;
    // Only a change from one gun to another rolls; the first gun, or "" for none, is set directly.
    const anew = !!this.shown && !!pic && pic !== this.shown;
    gun.grey = grey;
    pigeon.visible = !!pic;
    if (pic === this.shown) return;
    this.shown = pic;
    // Ends a change still under way, whose later steps would otherwise put an older picture back
    // or fire an older shot.
    this.rest();
    if (!anew) {
      gun.pic = pic;
      return;
    }
    // `side` gives the direction: -1 leads to -460, so the cart leaves and returns on the left.
    const away = AWAY * this.node.place!.side;
    tween(rolls.node)
      .to(LEAVES, { x: away }, "quadIn")
      .call(() => {
        gun.pic = pic;
      })
      .to(COMES, { x: 0 }, "quadOut")
      .to(0.08, { angle: 4 })
      .to(0.1, { angle: 0 })
      .call(() => this.fire(shot))
      .start();
  }
  private rest(): void {
    const { rolls, shot } = this.ui;
    stopTweens(rolls.node);
    stopTweens(shot.node);
    rolls.node.setPositionXY(0, 0);
    rolls.node.angle = 0;
    rolls.node.setScaleXY(1, 1);
    shot.visible = false;
  }

  private fire(pic: string): void {
    const { shot } = this.ui;
    const { node } = shot;
    const [x, y] = this.node.place!.at as [number, number];
    const [fromX, fromY] = MUZZLE;
    const [wayX, wayY] = [x - fromX, y - fromY];
    shot.pic = pic;
    shot.visible = true;
    tween(node)
      .repeat(SHOTS, (t) =>
        t
          .call(() => this.kick())
          .run(FLIGHT, (part) => {
            // A parabola that is 0 at both ends and highest midway: 4 * 70 * 0.5 * 0.5 = 70.
            const rise = 4 * ARC * part * (1 - part);
            node.setPositionXY(fromX + wayX * part, fromY + wayY * part + rise);
            // Follows the slope of the path. With `at` [330, -56] the way is [256, -122], so the
            // shot starts at about 32 degrees upwards and ends at about 58 downwards.
            node.angle = (Math.atan2(wayY + 4 * ARC * (1 - 2 * part), wayX) * 180) / Math.PI;
          })
          .call(() => this.landed?.()),
      )
      .call(() => {
        shot.visible = false;
      })
      .start();
  }
  /**
   * Runs from the shot's tween, so stopping the cart's tweens here doesn't cut the volley short.
   */
  private kick(): void {
    const { node } = this.ui.rolls;
    stopTweens(node);
    node.setScaleXY(1.06, 0.94);
    tween(node).to(0.2, { scaleX: 1, scaleY: 1 }, "backOut").start();
  }
}
