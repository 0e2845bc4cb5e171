import type { Component } from "#engine/Component";
import { stopTweens, tween } from "#engine/tween";
import type { AnyView } from "#main/BaseView";

/** ms for which a finger rests on the street until it aims, and after it has left until all is as before. */
const [HELD, BACK] = [300, 600];
const FAINT = 0.35 * 255;
const QUICK = 0.15;

/** Whoever aims sees the whole street: what stands in its corners fades, and lets touches through. */
export class Corners {
  isFaint = false;
  private fingers = 0;

  constructor(
    private readonly view: AnyView,
    private readonly all: readonly Component[],
    /** Lies over them, and gives the street what it gets. */
    private readonly through: Component,
  ) {}

  fingerComes(): void {
    this.fingers++;
    this.view.deleteDelayCallByKey("corners");
    if (!this.isFaint) this.view.delayCall(HELD, () => this.fade(true), 1, "corners");
  }
  fingerLeaves(): void {
    this.fingers = Math.max(this.fingers - 1, 0);
    if (this.fingers) return;
    this.view.deleteDelayCallByKey("corners");
    if (this.isFaint) this.view.delayCall(BACK, () => this.fade(false), 1, "corners");
  }
  private fade(on: boolean): void {
    this.isFaint = this.through.visible = on;
    for (const { node } of this.all) {
      stopTweens(node);
      tween(node)
        .to(QUICK, { opacity: on ? FAINT : 255 })
        .start();
    }
  }
}
