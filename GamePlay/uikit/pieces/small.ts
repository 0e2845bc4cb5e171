// Small pieces with one operation each.
import { Piece } from "#engine/build";
import { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { shortNumber } from "../numbers";
import type { priceTagKids, qualityMarkKids, redDotKids, StarSize } from "../parts/marks";
import type { chipKids, priceKids, stepperKids, textBarKids, tickBoxKids } from "../parts/numbers";
import type { sideEntryKids } from "../parts/surfaces";
import { Pressable } from "./Pressable";

/** true: a dot; a number above 0: how many; "new": the word. */
export type Red = boolean | number | "new";
/** Its width, and what a letter adds. */
const [DOT, LETTER] = [34, 14];
export class RedDot extends Piece<Names<typeof redDotKids>> {
  override ready(): void {
    this.visible = false;
  }
  show(n: Red): void {
    this.visible = !!n;
    const worded = typeof n !== "boolean";
    this.ui.dot.visible = !worded;
    this.ui.many.visible = worded;
    if (!worded) return;
    const text = n === "new" ? I18N("新") : n > 99 ? "99+" : String(n);
    this.ui.count.text = text;
    // Room for each further letter, away from the corner it hangs on.
    this.node.replace({ w: DOT + LETTER * (text.length - 1) });
  }
}

const STARS = 5;
const TIERS = 6;
/** Five stars of a colour, then the next colour begins. */
export const starTier = (star: number): number => Math.min(Math.ceil(star / STARS), TIERS);
export class Stars extends Piece {
  private readonly lit: Sprite[] = [];

  /** Five make a tier. Whoever begins the next one sees what is left of the last, and so never looks weaker. */
  show(n: number): void {
    const size: StarSize = this.node.place!.size;
    const tier = starTier(n);
    const on = n - STARS * (tier - 1);
    // Most cells never show stars: they are made when asked for.
    while (this.lit.length < STARS) {
      const node = new Node();
      node.place = { t: "sprite" };
      this.lit.push(new Sprite(node));
      this.node.kids[0]!.add(node);
    }
    for (const [i, s] of this.lit.entries()) s.pic = `tex/ui/mark/star${size}${i < on ? tier : Math.max(tier - 1, 0)}`;
  }
}

const COUNTING = 0.5;
/** Room for the plus. */
const PLUS = 44;
export class Chip extends Piece<Names<typeof chipKids>> {
  private value: number | undefined;
  private shown = 0;

  get icon(): string {
    return this.ui.icon.pic;
  }
  set icon(pic: string) {
    // Of another thing there is another number.
    if (pic !== this.ui.icon.pic) this.value = undefined;
    this.ui.icon.pic = pic;
  }
  /** The first value shows at once, later ones are counted to. */
  show(value: number): void {
    if (value === this.value) return;
    const from = this.value === undefined ? value : this.shown;
    this.value = value;
    stopTweens(this);
    if (from === value) this.write(value);
    else
      tween(this)
        .run(COUNTING, (t) => this.write(from + (value - from) * t))
        .start();
  }
  /** Words, or a number as it stands. */
  say(text: string): void {
    stopTweens(this);
    this.value = undefined;
    this.ui.value.text = text;
  }
  private write(n: number): void {
    this.shown = n;
    this.ui.value.text = shortNumber(n);
  }
  /** The number leaves so many units free at its end. */
  keepFree(right: number): void {
    const { node } = this.ui.value;
    if (node.place!.right !== right) node.replace({ right });
  }
  /** Shows the plus that leads to more of it; without a way there is none. */
  onGet(f?: () => void): void {
    this.keepFree(f ? PLUS : 14);
    this.ui.get.visible = !!f;
    if (f) this.ui.get.onTap(f);
  }
}

export class TextBar extends Piece<Names<ReturnType<typeof textBarKids>>> {
  show(value: number, of: number, text = `${shortNumber(value)}/${shortNumber(of)}`): void {
    this.ui.fill.progress = of > 0 ? Math.min(value / of, 1) : 1;
    this.ui.text.text = text;
  }
  /** Of a bar of middle height. */
  set color(color: "main" | "good" | "second" | "danger") {
    this.ui.fill.fillPic = `tex/ui/bar/${color}M`;
  }
}

export class Stepper extends Piece<Names<typeof stepperKids>> {
  changed: ((value: number) => void) | undefined;
  private now = 1;
  private least = 1;
  private most = 1;

  override ready(): void {
    this.ui.minus.onTap(() => this.set(this.now - 1));
    this.ui.plus.onTap(() => this.set(this.now + 1));
  }
  show(now: number, least: number, most: number): void {
    this.least = least;
    this.most = most;
    this.set(now);
  }
  get value(): number {
    return this.now;
  }
  private set(v: number): void {
    const next = Math.max(this.least, Math.min(v, this.most));
    this.ui.value.text = next;
    if (next === this.now) return;
    this.now = next;
    this.changed?.(next);
  }
}

export class SideEntry extends Pressable<Names<typeof sideEntryKids>> {
  show(o: { name: string; icon: string; disc?: "gold" | "blue" | "red" | "purple"; red?: Red }): void {
    this.ui.name.text = o.name;
    this.ui.icon.pic = o.icon;
    if (o.disc) this.ui.disc.pic = `tex/ui/entry/${o.disc}`;
    this.ui.red.show(o.red ?? false);
  }
}

export class QualityMark extends Piece<Names<typeof qualityMarkKids>> {
  show(quality: number): void {
    this.pic = `tex/ui/pill/q${quality}`;
    this.ui.name.text = HeroesUtils.qualityName(quality);
  }
}

export class PriceTag extends Piece<Names<typeof priceTagKids>> {
  /** Nothing takes it away. */
  show(off = ""): void {
    this.visible = !!off;
    this.ui.off.text = off;
  }
}

export class Price extends Piece<Names<typeof priceKids>> {
  show(o: {
    icon: string;
    count: number | string;
    /** Behind the count, never in red: what of it is needed. */
    rest?: number | string;
    enough?: boolean;
    /** It stands on dark ground. */
    light?: boolean;
  }): void {
    const { icon, count, rest } = this.ui;
    icon.pic = o.icon;
    count.text = typeof o.count === "number" ? shortNumber(o.count) : o.count;
    rest.text = o.rest ?? "";
    const [plain, lack] = o.light ? (["chip", "lackLight"] as const) : (["value", "lack"] as const);
    count.style = o.enough === false ? lack : plain;
    rest.style = plain;
  }
}

export class TickBox extends Pressable<Names<typeof tickBoxKids>> {
  set text(v: string) {
    this.ui.text.text = v;
  }
  get on(): boolean {
    return this.ui.mark.visible;
  }
  set on(v: boolean) {
    this.ui.mark.visible = v;
  }
}
