import { placeOf } from "#engine/assets";
import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import { pictureInfo } from "#engine/pictures";
import type { Names } from "#engine/prefab";
import type { figureKids } from "../parts/surfaces";

/** Larger ones would look blurred. */
const LARGEST = 1.35;

/** Somebody at full size: as large as the place allows, on its lower edge. */
export class Figure extends Piece<Names<typeof figureKids>> {
  show(pic: string, tint = 0xffffff): void {
    this.ui.who.pic = pic;
    this.ui.who.tint = tint;
    this.arrange();
  }
  /** The picture itself, for what comes out of it. */
  get picture(): Node {
    return this.ui.who.node;
  }
  override arrange(): void {
    const { w, h } = this.node;
    const { who } = this.ui;
    const whole = pictureInfo(who.pic);
    // Empty edges don't count.
    const { ox = 0, oy = 0, ...part } = placeOf(who.pic) ?? { ...whole, ox: 0, oy: 0 };
    const scale = Math.min(w / part.w, h / part.h, LARGEST);
    who.node.setSize(scale * whole.w, scale * whole.h);
    who.node.setPositionXY(scale * (whole.w / 2 - ox - part.w / 2), scale * (oy + part.h - whole.h / 2) - h / 2);
  }
}
