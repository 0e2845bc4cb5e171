import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { CHAIN, type wokKids } from "./parts";

/** Degrees to each side, and seconds from one to the other. */
const [TILT, SWING] = [2, 1.6];
/** Seconds until it sits on a head, and how much of its size is left there. */
const [FALL, WORN] = [0.6, 0.8];
/** Where whoever bathed in it flies. */
const [AWAY, UP] = [420, 460];

/** The golden wok: it swings over both finalists, and whoever wins wears it. */
export class Wok extends Piece<Names<typeof wokKids>> {
  private isWorn = false;

  /** Above the middle. */
  hang(): void {
    const { all, wok, bather, bubbles, chains, cup, towel } = this.ui;
    this.isWorn = false;
    this.node.setLocalZorder(0);
    stopTweens(wok.node);
    stopTweens(cup.node);
    wok.node.setPositionXY(0, -CHAIN);
    wok.node.angle = cup.node.angle = 0;
    wok.node.scale = 1;
    bather.visible = bubbles.visible = chains.visible = true;
    towel.visible = false;
    stopTweens(all.node);
    all.node.angle = -TILT;
    tween(all.node)
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t.to(SWING, { angle: TILT }, "sineInOut").to(SWING, { angle: -TILT }, "sineInOut"),
      )
      .start();
  }
  /** Onto a head there, from its own middle. `falls`: before everybody's eyes. */
  wear(x: number, y: number, falls: boolean): void {
    const { all, wok, bather, bubbles, chains, cup } = this.ui;
    const isNews = falls && !this.isWorn;
    this.isWorn = true;
    this.node.setLocalZorder(1);
    stopTweens(all.node);
    stopTweens(wok.node);
    all.node.angle = 0;
    stopTweens(cup.node);
    bather.visible = bubbles.visible = chains.visible = false;
    if (isNews) {
      this.flee();
      const { node } = wok;
      // It lands upside down; its cup does not.
      tween(cup.node).to(FALL, { angle: 180 }, "quadIn").start();
      tween(node)
        .to(FALL, { x, y, angle: 180, scale: WORN }, "quadIn")
        .call(() => AudioManager.playSound("sound/critical"))
        .to(0.1, { scaleY: 0.9 * WORN })
        .to(0.16, { scaleY: WORN }, "backOut")
        .start();
    } else {
      wok.node.setPositionXY(x, y);
      wok.node.angle = cup.node.angle = 180;
      wok.node.scale = WORN;
    }
  }
  /** In a towel. */
  private flee(): void {
    const { towel } = this.ui;
    const { node } = towel;
    towel.visible = true;
    stopTweens(node);
    node.setPositionXY(0, -CHAIN + 60);
    tween(node)
      .to(1.2, { x: AWAY, y: UP, angle: -24 }, "quadIn")
      .call(() => {
        towel.visible = false;
      })
      .start();
  }
}
