import { BattleSetting, tab } from "#content/tab";
import { onUpdate } from "#engine/frames";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { Label } from "#engine/text/Label";
import type { TextStyle } from "#engine/textStyles";
import { Language, LocalizationManager } from "#main/text";
import type { BattleLayout } from "../../layouts/common/BattleLayout";
import { BattleMode, DAMAGE_FNT_CHAR, DAMAGE_FNT_GREEN, DAMAGE_FNT_RED } from "../../sim/enums";

const KINDS = 8;
const SIZE = 34;
const styles: TextStyle[] = Array.from({ length: KINDS + 1 }, (_, kind) => ({
  font: kind === DAMAGE_FNT_CHAR ? "CN" : `fnt${kind}`,
  bitmap: true,
  size: SIZE,
  fill: "#FFFFFF",
}));
const prefixes: Record<number, string> = { [DAMAGE_FNT_GREEN]: "+", [DAMAGE_FNT_RED]: "b" };
const BURST = "tex/ui/battle/critical";
/** More than this nobody reads; the oldest make way. */
const MOST = 48;
const UNSEEN = 0.01;
const TINY = 0.11;

/** Seconds of its life: it pops, rises and fades. */
const POP = 0.1;
const RISE_END = 0.5;
const FADE_FROM = 0.3;
const POP_SIZE = 1.8;
const RISE = 20;
/** Where it begins, over the head. */
const ABOVE = 20;
const SCATTER = 24;
const JITTER = 8;
/** Multiples of it spread evenly between whole numbers. */
const GOLDEN = 0.618;
/** Those of one target stand in columns of so many, the next column beside the last. */
const ROWS = 4;
const COLUMNS = [0, 1, -1];
const COLUMN_WIDTH = 84;

class Floating {
  readonly node = new Node("d");
  private readonly burst = new Sprite(this.node.add(new Node()));
  readonly label = new Label(this.node.add(new Node()));
  age = 0;
  target = 0;
  /** Its place among the numbers of its target. */
  place = 0;
  /** Critical hits stay longer. */
  private pace = 1;
  y = 0;
  scale = 1;
  alpha = 1;

  set(kind: number, text: string): void {
    this.label.setStyle(styles[kind]!);
    this.label.text = text;
    const critical = kind === DAMAGE_FNT_RED;
    this.burst.pic = critical ? BURST : "";
    this.pace = critical ? 0.6 : 1;
  }
  /** False when it is over. */
  update(dt: number): boolean {
    this.age += dt * this.pace;
    const { age, node, scale } = this;
    if (age >= RISE_END) return false;
    const size = age < POP ? POP_SIZE + (1 - POP_SIZE) * (age / POP) : 1;
    node.setScaleXY(scale * size, scale * size);
    if (age > POP) node.y = this.y + (RISE * (age - POP)) / (RISE_END - POP);
    const left = age < FADE_FROM ? 1 : (RISE_END - age) / (RISE_END - FADE_FROM);
    node.opacity = 255 * this.alpha * left;
    return true;
  }
}

/** The numbers over fighters. Many live at once, so they move without tweens and are used again. */
export class DamageNumbers {
  private readonly all: Floating[] = [];
  /** The first `count` are on screen, in no order. */
  private count = 0;
  private readonly looks: { alpha: number; scale: number }[] = [];

  constructor(private readonly layer: Node) {
    onUpdate((dt) => this.update(dt), layer);
  }

  Init({ mode, battleInfo }: BattleLayout): void {
    const full = mode === BattleMode.Mainline && battleInfo.stageID! >= (BattleSetting.BATTLE_FN_CHANGE_STAGE ?? 0);
    for (let kind = 1; kind <= KINDS; kind++) {
      const row = tab.battle_fn[kind];
      this.looks[kind] = { alpha: (full ? row?.Aa : row?.a) ?? 1, scale: (full ? row?.sA : row?.s) ?? 1 };
    }
  }

  /** `x` and `y` in units of the field; `target`: who is hit. */
  showDamage(value: number, x: number, y: number, kind: number, target: number): void {
    const { alpha, scale } = this.looks[kind]!;
    if (alpha < UNSEEN || scale < TINY) return;
    if (this.count === MOST) this.end(this.oldest());
    const place = this.freePlace(target);
    let one = this.all[this.count];
    if (!one) this.all.push((one = new Floating()));
    this.count++;
    one.set(kind, kind === DAMAGE_FNT_CHAR ? `${value}` : (prefixes[kind] ?? "") + short(value));
    one.age = 0;
    one.alpha = alpha;
    one.scale = scale;
    one.target = target;
    one.place = place;
    // Neighbours begin at different heights, each always at its own.
    one.y = y + ABOVE + SCATTER * ((target * GOLDEN) % 1) + SIZE * scale * (place % ROWS);
    const column = COLUMNS[Math.floor(place / ROWS)]!;
    one.node.setPositionXY(x + COLUMN_WIDTH * scale * column + JITTER * (2 * Math.random() - 1), one.y);
    one.node.visible = true;
    one.update(0);
    if (one.node.parent !== this.layer) this.layer.add(one.node);
  }

  /** The lowest that none of the target's numbers holds; the first again when all are held. */
  private freePlace(target: number): number {
    let held = 0;
    for (let i = 0; i < this.count; i++) {
      const one = this.all[i]!;
      if (one.target === target) held |= 1 << one.place;
    }
    for (let place = 0; place < ROWS * COLUMNS.length; place++) if (!(held & (1 << place))) return place;
    return 0;
  }

  private update(dt: number): void {
    for (let i = this.count - 1; i >= 0; i--) if (!this.all[i]!.update(dt)) this.end(i);
  }
  private end(i: number): void {
    const { all } = this;
    const one = all[i]!;
    one.node.visible = false;
    all[i] = all[--this.count]!;
    all[this.count] = one;
  }
  private oldest(): number {
    let found = 0;
    for (let i = 1; i < this.count; i++) if (this.all[i]!.age > this.all[found]!.age) found = i;
    return found;
  }

  Clear(): void {
    this.all.length = this.count = 0;
  }
}

/** As short as a glance is: from when on, the unit, its sign. */
const units = {
  chinese: [
    [1e9, 1e8, "亿"],
    [1e5, 1e4, "万"],
  ],
  other: [
    [1e7, 1e6, "M"],
    [1e4, 1e3, "K"],
  ],
} as const;
function short(value: number): string {
  const chinese = LocalizationManager.CurrentLanguage === Language.Chinese;
  for (const [above, unit, sign] of units[chinese ? "chinese" : "other"])
    if (value > above) return `${Math.floor(value / unit)}${sign}`;
  return `${Math.floor(value)}`;
}
