import { Component } from "./Component";
import type { NodeData } from "./data";
import type { Node } from "./Node";

export type MaskShape = "rect" | "round" | "ellipse";

/** Shows only what lies inside its rectangle (with round corners), its ellipse, or the opaque parts of a picture as large as the node. */
export class Mask extends Component {
  override readonly draws: string = "mask";
  override readonly clips = true;
  private _shape: MaskShape;
  private _pic: string;

  constructor(node: Node, d: NodeData = { t: "mask" }) {
    super(node, d);
    this._shape = d.shape ?? "rect";
    this._pic = d.pic ?? "";
  }

  get shape(): MaskShape {
    return this._shape;
  }
  set shape(v: MaskShape) {
    if (v === this._shape) return;
    this._shape = v;
    this.redraw();
  }
  /** "" cuts by the shape. */
  get pic(): string {
    return this._pic;
  }
  set pic(v: string) {
    if (v === this._pic) return;
    this._pic = v;
    this.redraw();
  }
}
