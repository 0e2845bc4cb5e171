import { placed } from "../build";
import type { NodeData } from "../data";
import { onUpdate } from "../frames";
import type { Node } from "../Node";
import { type EditPlace, type Platform, platform } from "../platform";
import { Sprite } from "../Sprite";
import { screen } from "../screen";
import { texts } from "../text/hooks";
import { Label } from "../text/Label";
import { textStyle } from "../textStyles";
import { skin, typed } from "./skin";

const PAD = 20;

let latest: EditBox | undefined;
/** As a tap elsewhere does: the platform's field would lie over whatever opens now. */
export const endTyping = (): void => latest?.end();

/** A field to type in; while it is open, the platform's own field lies over it. */
export class EditBox extends Sprite {
  private readonly shown: Label;
  private readonly hint: string;
  /** Letters that it takes. */
  max: number;
  private readonly lines: boolean;
  private readonly secret: boolean;
  private _text = "";
  private field: ReturnType<Platform["edit"]> | undefined;
  private changed: ((text: string) => void) | undefined;
  private done: ((text: string) => void) | undefined;
  private entered: (() => void) | undefined;

  constructor(node: Node, d: NodeData = { t: "edit" }) {
    super(node, { t: "sprite", pic: skin.input });
    this.hint = texts.translate(d.hint ?? "");
    this.max = d.max ?? 200;
    this.lines = d.lines ?? false;
    this.secret = d.secret ?? false;
    const fit = this.lines ? undefined : "cut";
    const { style } = typed;
    this.shown = placed(node, Label, { left: PAD, right: PAD, top: 0, bottom: 0, align: "left", fit, style });
    this.show();
    this.onTap(() => this.open());
    // The phone's keyboard takes its part of the window.
    onUpdate(() => this.field?.place?.(this.place()), node);
  }

  get text(): string {
    return this._text;
  }
  /** Set by code: closes the field and tells nobody. */
  set text(v: string) {
    this.close();
    this.take(v);
    this.show();
  }
  /** Runs on every change that the player makes. */
  onChange(f: (text: string) => void): void {
    this.changed = f;
  }
  /** Runs when the player has finished typing. */
  onDone(f: (text: string) => void): void {
    this.done = f;
  }

  /** Runs after that when the key for it ended the line. */
  onEnter(f: () => void): void {
    this.entered = f;
  }
  get isOpen(): boolean {
    return !!this.field;
  }

  private place(): EditPlace {
    const { node } = this;
    const left = node.toWorld(-node.w * node.anchorX + PAD, node.h * (1 - node.anchorY));
    const right = node.toWorld(node.w * (1 - node.anchorX) - PAD, -node.h * node.anchorY);
    const look = textStyle(typed.style);
    return {
      x: (left.x + screen.w / 2) * screen.scale,
      y: (screen.h / 2 - left.y) * screen.scale,
      w: (right.x - left.x) * screen.scale,
      h: (left.y - right.y) * screen.scale,
      style: { ...look, size: look.size * screen.scale },
    };
  }
  open(): void {
    if (this.field) return;
    latest = this;
    this.shown.visible = false;
    this.field = platform.edit({
      ...this.place(),
      text: this._text,
      maxLength: this.max,
      multiline: this.lines,
      password: this.secret,
      onInput: (text) => {
        if (!this.field) return;
        this.take(text);
        this.changed?.(this._text);
      },
      onDone: (text, entered) => {
        if (!this.field) return; // closed by us, not by the player
        this.field = undefined;
        this.take(text);
        this.show();
        this.done?.(this._text);
        if (entered) this.entered?.();
      },
    });
  }
  end(): void {
    this.field?.end();
  }
  override destroy(): void {
    this.close();
    if (latest === this) latest = undefined;
  }

  private close(): void {
    const { field } = this;
    this.field = undefined;
    field?.end();
  }
  private take(text: string): void {
    this._text = [...text].slice(0, this.max).join("");
  }
  private show(): void {
    this.shown.visible = true;
    this.shown.color = this._text ? undefined : typed.hint;
    this.shown.text = this.secret ? "•".repeat(this._text.length) : this._text || this.hint;
  }
}
