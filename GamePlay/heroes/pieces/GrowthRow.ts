import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import type { StyleName } from "#engine/textStyles";
import { stopTweens, tween } from "#engine/tween";
import { setPowerNumberShow } from "#uikit/numbers";
import type { Offer } from "#uikit/pieces/CostButton";
import type { growthRowKids } from "../parts";

export interface GrowthLook {
  /** The hero; null is the lord. */
  id: number | null;
  name: string;
  nameStyle: StyleName;
  face: string;
  quality: number;
  stars?: number;
  /** Word on the face: a star or an awakening is possible. */
  tag?: string;
  red?: boolean;
  power: number;
  level: number;
  stageLevel: number;
  offer: Offer;
}
/** What taps do. */
export interface GrowthTaps {
  face: () => void;
  /** Gets the button: what comes of it rises from there. */
  action: (button: Node) => void;
}

const COUNTING = 0.3;

export class GrowthRow extends Piece<Names<typeof growthRowKids>> {
  private last: GrowthLook | undefined;

  /** Whom it shows. */
  get id(): number | null | undefined {
    return this.last?.id;
  }
  /** Who has grown since the last time shows it: the power counts up, and a new level makes the face jump. */
  show(look: GrowthLook, taps: GrowthTaps): void {
    const { ui, last } = this;
    const same = last?.id === look.id ? last : undefined;
    this.last = look;
    ui.name.text = look.name;
    ui.name.style = look.nameStyle;
    ui.face.show({ ...look, level: undefined });
    ui.bar.show(look.level, look.stageLevel);
    ui.action.show(look.offer);
    ui.face.onTap(taps.face);
    ui.action.onTap(() => taps.action(ui.action.node));
    this.count(same?.power ?? look.power, look.power);
    if (same && look.level > same.level) this.celebrate();
  }
  private count(from: number, to: number): void {
    const { power } = this.ui;
    const write = (n: number) => {
      power.text = setPowerNumberShow(Math.trunc(n));
    };
    stopTweens(power);
    if (to <= from) return write(to);
    tween(power)
      .run(COUNTING, (t) => write(from + (to - from) * t))
      .start();
  }
  private celebrate(): void {
    const { node } = this.ui.face;
    stopTweens(node);
    tween(node).to(0.08, { scale: 1.18 }).to(0.18, { scale: 1 }, "backOut").start();
  }
}
