import { placed } from "../build";
import type { NodeData } from "../data";
import type { Node } from "../Node";
import { Sprite } from "../Sprite";
import { skin } from "./skin";

const TRAVEL = 28;

/** A switch. Of those that share a group within a screen, one at most is on. */
export class Toggle extends Sprite {
  private readonly knob: Sprite;
  private readonly group: string | undefined;
  private changed: ((on: boolean) => void) | undefined;
  private _checked = false;

  constructor(node: Node, d: NodeData = { t: "toggle" }) {
    super(node, { t: "sprite", pic: skin.off });
    this.group = d.group;
    this.knob = placed(node, Sprite, { pic: skin.knob, x: -TRAVEL });
    this.onTap(() => this.tapped());
  }

  get checked(): boolean {
    return this._checked;
  }
  /** Set by code: tells nobody. */
  set checked(on: boolean) {
    if (on === this._checked) return;
    this._checked = on;
    this.pic = on ? skin.on : skin.off;
    this.knob.node.replace({ x: on ? TRAVEL : -TRAVEL });
    if (on && this.group) for (const other of this.others()) other.checked = false;
  }
  /** Runs when the player switches it. */
  onChange(f: (on: boolean) => void): void {
    this.changed = f;
  }

  private tapped(): void {
    if (this.group && this._checked) return;
    this.checked = !this._checked;
    this.changed?.(this._checked);
  }

  private others(): Toggle[] {
    let screen = this.node;
    while (screen.parent?.place?.t) screen = screen.parent;
    const found: Toggle[] = [];
    const search = (n: Node) => {
      if (n.comp instanceof Toggle && n.comp !== this && n.comp.group === this.group) found.push(n.comp);
      for (const kid of n.kids) search(kid);
    };
    search(screen);
    return found;
  }
}
