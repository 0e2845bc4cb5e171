import { Piece } from "#engine/build";
import { arrangeKids } from "#engine/layout";
import { pictureInfo } from "#engine/pictures";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { emptyKids } from "../parts/empty";
import type { ButtonColor } from "./buttonLooks";

/** Below the first nobody fits; the second is that in a dialog; from the third on there is room for somebody large. */
const [LEAST, LOW, HALF] = [240, 320, 400];
/** The lower part, where somebody waits; above it the place repeats its row. */
const FOOT = 500;
/** Less of a row nobody recognizes. */
const SLICE = 60;
/** How far a low one sinks into the lower edge. */
const SINKS = 36;

/** Where they stand: their middle and feet, how large they are; from where to where they speak; the button. */
const large = { at: 186, up: 48, scale: 1, talk: 330, right: 28, low: 128, w: 312, h: 104 };
const small = { at: 118, up: 22, scale: 0.606, talk: 232, right: 20, low: undefined, w: 280, h: 88 };
/** Their words alone. */
const bare = { ...small, talk: 20 };

/** Somebody in a place with nothing in it: one sentence, and the way on. */
export class EmptyList extends Piece<Names<ReturnType<typeof emptyKids>>> {
  private color: ButtonColor = "main";
  /** Of the box that it shares with its list, when there is one. */
  private high: number | undefined;

  /** `way`: the word on the button, and where it leads. Its colour is another one where something else matters more. */
  show(text: string, way = "", go?: () => void, color: ButtonColor = "main"): void {
    const { talk, text: said, go: button } = this.ui;
    said.text = text;
    button.text = way;
    button.visible = !!way;
    button.onTap(go);
    button.color = this.color = color;
    this.node.resized();
    if (this.visible) return;
    this.visible = true;
    stopTweens(talk.node);
    talk.node.scale = 0.6;
    tween(talk.node).to(0.2, { scale: 1 }, "backOut").start();
  }

  /** A box of fixed height needs less of it without a list. */
  override set visible(on: boolean) {
    super.visible = on;
    const { parent } = this.node;
    const h = parent?.place?.h;
    if (on && this.high === undefined && typeof h === "number" && h > LOW && this.node.place?.h === "fill") {
      this.high = h;
      parent!.replace({ h: LOW });
    } else if (!on && this.high !== undefined) {
      if (h === LOW) parent!.replace({ h: this.high });
      this.high = undefined;
    }
  }
  override get visible(): boolean {
    return super.visible;
  }
  override size(): readonly [number, number] {
    return [0, LOW];
  }

  override arrange(): void {
    const { w, h } = this.node;
    const { rows, row, nearest, foot, by, who, talk, text, tail, go } = this.ui;
    const low = h < HALF;
    who.visible = tail.visible = h >= LEAST;
    const { at, up, scale, right, low: bottom, ...o } = h < LEAST ? bare : low ? small : large;
    const person = pictureInfo(who.pic);
    who.node.replace({ w: person.w * scale, h: person.h * scale, left: at - (person.w * scale) / 2, bottom: up });
    foot.node.replace({ bottom: low ? -SINKS : 0 });
    const above = FOOT + pictureInfo(nearest.pic).h;
    const one = pictureInfo(rows.pic).h;
    by.visible = !low;
    row.visible = h > FOOT + SLICE;
    rows.visible = h > above;
    row.node.replace({ bottom: FOOT });
    rows.node.replace({ bottom: above, h: one * Math.ceil((h - above) / one) });
    talk.node.replace({ w: w - o.talk - right, right, bottom });
    text.style = low ? "body" : "empty";
    go.node.replace({ w: Math.min(o.w, w - o.talk - right), h: o.h });
    go.ui.text.style = `${this.color}${low ? "M" : "L"}`;
    arrangeKids(this.node);
  }
}
