import type { NodeData } from "#engine/data";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import type { ButtonKids } from "../parts/buttons";
import type { ButtonColor, ButtonSize } from "./buttonLooks";
import { Pressable } from "./Pressable";

const colored = /^(tex\/ui\/btn\/(?:sq\/)?)(main|good|second|danger|off)(S?)$/;

export class Button extends Pressable<Names<ButtonKids>> {
  private readonly large: ButtonSize;

  constructor(node: Node, d: NodeData) {
    super(node, d);
    this.large = d.size ?? "M";
  }
  get text(): string {
    return this.ui.text.text;
  }
  set text(v: string) {
    this.ui.text.text = v;
  }
  /** "off" looks not available; a tap still answers, with the reason. */
  set color(c: ButtonColor) {
    this.pic = `tex/ui/btn/${c}${this.large === "S" ? "S" : ""}`;
    this.ui.text.style = `${c}${this.large}`;
  }
  /** A small picture before the word; "" takes it away. */
  set icon(pic: string) {
    this.ui.icon.pic = pic;
    this.ui.icon.visible = !!pic;
  }
  set red(n: boolean | number) {
    this.ui.red.show(n);
  }
  protected override pressedPic(): string {
    return this.pic.replace(colored, "$1$2Down");
  }
}
