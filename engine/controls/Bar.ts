import { placed } from "../build";
import type { NodeData } from "../data";
import type { Node } from "../Node";
import { Sprite } from "../Sprite";

/** How much smaller than its trough the filling is, on each side. */
const INSET = 4;

/** A trough with a filling that shows a part of something. */
export class Bar extends Sprite {
  private readonly filling: Sprite;
  private _progress = 0;

  constructor(node: Node, d: NodeData = { t: "bar" }) {
    super(node, { t: "sprite", pic: d.back });
    const edge = d.back ? INSET : 0;
    this.filling = placed(node, Sprite, { pic: d.pic, left: edge, right: edge, top: edge, bottom: edge });
    this.filling.setFill("bar", 0, 0);
  }

  /** 0 to 1. */
  get progress(): number {
    return this._progress;
  }
  set progress(v: number) {
    this._progress = Math.min(Math.max(v || 0, 0), 1);
    this.filling.setFill("bar", 0, this._progress);
  }
  /** What fills it, in another colour perhaps. */
  get fillPic(): string {
    return this.filling.pic;
  }
  set fillPic(path: string) {
    this.filling.pic = path;
  }
}
