/*
 * Draws a switch with two states and keeps groups of them exclusive. A tap and code both go
 * through the checked setter, which redraws with show and, when it turns on in a group, turns the
 * others off. The listener given to onChange is called by the tap alone, after all that is done.
 */
import { placed } from "../build";
import type { NodeData } from "../data";
import type { Node } from "../Node";
import { Sprite } from "../Sprite";
import { texts } from "../text/hooks";
import { Label } from "../text/Label";
import { textStyle } from "../textStyles";
import { skin, words } from "./skin";

/** How far the knob is from the middle, and the word on the other side. */
const TRAVEL = 28;
const WORD = 24;
const WORD_WIDTH = 42;

/** A switch. Of those that share a group within a screen, one at most is on. */
export class Toggle extends Sprite {
  private readonly word: Label;
  private readonly knob: Sprite;
  private readonly group: string | undefined;
  private changed: ((on: boolean) => void) | undefined;
  private _checked = false;

  constructor(node: Node, d: NodeData = { t: "toggle" }) {
    super(node, { t: "sprite", pic: skin.off });
    this.group = d.group;
    this.word = placed(node, Label, { w: WORD_WIDTH, fit: "shrink" });
    this.knob = placed(node, Sprite, { pic: skin.knob });
    // The setter skips an unchanged value, so the first look is drawn here, once word and knob
    // exist.
    this.show();
    this.onTap(() => this.tapped());
  }

  get checked(): boolean {
    return this._checked;
  }
  /** Set by code: tells nobody. */
  set checked(on: boolean) {
    if (on === this._checked) return;
    this._checked = on;
    this.show();
    // The others are set to false, which does not enter this loop again, and their listeners hear
    // nothing.
    if (on && this.group) for (const other of this.others()) other.checked = false;
  }
  /** Runs when the player switches it. */
  onChange(f: (on: boolean) => void): void {
    this.changed = f;
  }

  private show(): void {
    const on = this._checked;
    this.pic = on ? skin.on : skin.off;
    this.word.text = texts.translate(on ? words.on : words.off);
    this.word.setStyle(textStyle(on ? words.onStyle : words.offStyle));
    this.word.node.replace({ x: on ? -WORD : WORD });
    this.knob.node.replace({ x: on ? TRAVEL : -TRAVEL });
  }
  private tapped(): void {
    // A tap cannot leave a group without its chosen one; code can, by setting checked to false.
    if (this.group && this._checked) return;
    this.checked = !this._checked;
    this.changed?.(this._checked);
  }

  private others(): Toggle[] {
    let screen = this.node;
    // Climbs while the parent carries a kind in its place, so the same group name under another
    // such top is left alone.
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
