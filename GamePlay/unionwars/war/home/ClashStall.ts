import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { stallKids } from "./parts";

export type Whose = "ours" | "theirs";
/** In the dark people are dark, too. */
const DIM = 0xb9bdd8;
const [HOP, BEND] = [22, 9];

/** A stall at the edge of the street, and whoever works there. */
export class ClashStall extends Piece<Names<typeof stallKids>> {
  private whose: Whose = "ours";

  /** `who`: their picture; an empty stall has none. */
  show(whose: Whose, who: string | undefined): void {
    this.whose = whose;
    this.ui.who.visible = !!who;
    if (who) this.ui.who.show(who);
    // Whoever works there faces the street.
    this.ui.who.node.setScaleXY(whose === "ours" ? 1 : -1, 1);
  }
  light(isOn: boolean): void {
    const { inside, counter, who } = this.ui;
    const look = `${this.whose}${isOn ? "" : "Dark"}`;
    inside.pic = `tex/clash/stall/${look}`;
    counter.pic = `tex/clash/counter/${look}`;
    who.ui.who.tint = isOn ? 0xffffff : DIM;
  }
  hop(): void {
    const { node } = this.ui.who;
    stopTweens(node);
    const { laidY: y } = node;
    tween(node)
      .to(0.14, { y: y + HOP }, "quadOut")
      .to(0.16, { y }, "quadIn")
      .start();
  }
  throwOut(): void {
    const { node } = this.ui.who;
    const bend = this.whose === "ours" ? -BEND : BEND;
    stopTweens(node);
    tween(node).to(0.12, { angle: -bend }).to(0.1, { angle: bend }).to(0.2, { angle: 0 }).start();
  }
}
