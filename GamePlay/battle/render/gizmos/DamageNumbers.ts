import { BattleSetting, tab } from "#content/tab";
import { onUpdate } from "#engine/frames";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { Label } from "#engine/text/Label";
import type { TextStyle } from "#engine/textStyles";
import { Language, LocalizationManager } from "#main/text";
import type { BattleLayout } from "../../layouts/common/BattleLayout";
import { BattleMode, DAMAGE_FNT_CHAR, DAMAGE_FNT_GREEN, DAMAGE_FNT_RED } from "../../sim/enums";
import type { Sides } from "../scene/Scene";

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
const UNSEEN = 0.01;
const TINY = 0.11;

/** Seconds of its life: it pops, rises and fades. */
const POP = 0.1;
const RISE_END = 0.5;
const FADE_FROM = 0.3;
const POP_SIZE = 1.8;
const RISE = 20;
/** Critical hits stay longer. */
const SLOWER = 0.6;
/** Where it begins, over the head, and by how much chance moves it aside. A critical hit bursts below. */
const ABOVE = 30;
const BELOW = 42;
const JITTER = 8;

/** Half the height of a number, and half the size of the burst behind a critical hit. */
const HIGH = 15;
const BURST_SIZE = { wide: 100, high: 42 };
/** Where a number may stand, the best place first: in parts of its own width and height from the head. */
const places = [
  [0, 0],
  [0, 1],
  [0, 2],
  [1, 0],
  [-1, 0],
  [1, 1],
  [-1, 1],
  [0, 3],
  [1, 2],
  [-1, 2],
  [0, 4],
] as const;
/** Numbers side by side leave a little room between them. */
const APART = 2.2;

interface Look {
  alpha: number;
  scale: number;
}

class Floating {
  readonly node = new Node("d");
  private readonly burst = new Sprite(this.node.add(new Node()));
  private readonly label = new Label(this.node.add(new Node()));
  critical = false;
  /** Whom it hit, and how much. */
  side = 0;
  value = 0;
  private age = 0;
  private x = 0;
  private y = 0;
  private scale = 1;
  private alpha = 1;
  /** Half of what it covers. */
  private wide = 0;
  private high = 0;

  begin(kind: number, text: string, { alpha, scale }: Look): void {
    const { label, burst, node } = this;
    this.critical = kind === DAMAGE_FNT_RED;
    label.setStyle(styles[kind]!);
    label.text = text;
    burst.pic = this.critical ? BURST : "";
    this.wide = scale * (this.critical ? BURST_SIZE.wide : label.node.w / 2);
    this.high = scale * (this.critical ? BURST_SIZE.high : HIGH);
    this.age = 0;
    this.alpha = alpha;
    this.scale = scale;
    node.visible = true;
  }
  /** Stands at one of its places around a point, so that all of it is seen. */
  stand(x: number, y: number, [column, row]: readonly [number, number], { left, right, top }: Sides): void {
    const { wide, high } = this;
    this.x = Math.min(Math.max(x + column * APART * wide, left + wide), right - wide);
    this.y = Math.min(y + row * APART * high, top - high);
    this.update(0);
  }
  touches({ node: { x, y }, wide, high }: Floating): boolean {
    const { node } = this;
    return node.visible && Math.abs(x - node.x) < this.wide + wide && Math.abs(y - node.y) < this.high + high;
  }
  says(word: string): boolean {
    return this.node.visible && this.label.text === word;
  }
  /** Gone with the next frame. */
  end(): void {
    this.age = RISE_END;
    this.node.visible = false;
  }
  /** False when it is over. */
  update(dt: number): boolean {
    this.age += this.critical ? dt * SLOWER : dt;
    const { age, node, scale } = this;
    if (age >= RISE_END) return false;
    const size = age < POP ? POP_SIZE + (1 - POP_SIZE) * (age / POP) : 1;
    node.setScaleXY(scale * size, scale * size);
    node.setPositionXY(this.x, this.y + (RISE * Math.max(age - POP, 0)) / (RISE_END - POP));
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
  private readonly looks: Look[] = [];

  /** Between them and below the header it is seen. */
  sides: Sides = {
    left: Number.NEGATIVE_INFINITY,
    right: Number.POSITIVE_INFINITY,
    top: Number.POSITIVE_INFINITY,
  };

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

  /**
   * `x` and `y`: the head of who is hit, in units of the field, or for a critical hit what it bursts below. Where no room
   * is left it is not shown; of a side's critical hits the greatest is.
   */
  showDamage(value: number, x: number, y: number, kind: number, side = 0): void {
    const look = this.looks[kind]!;
    if (look.alpha < UNSEEN || look.scale < TINY) return;
    const critical = kind === DAMAGE_FNT_RED;
    if (critical && !this.makeWay(value, side)) return;
    if (kind === DAMAGE_FNT_CHAR && this.isSaid(`${value}`, side)) return;
    const one = (this.all[this.count] ??= new Floating());
    if (one.node.parent !== this.layer) this.layer.add(one.node);
    one.side = side;
    one.value = value;
    one.begin(kind, kind === DAMAGE_FNT_CHAR ? `${value}` : (prefixes[kind] ?? "") + short(value), look);
    if (this.findRoom(one, x + JITTER * (2 * Math.random() - 1), critical ? y - BELOW : y + ABOVE)) this.count++;
    else one.end();
  }

  /** What a whole team gets at once, such as a shield, is said once. */
  private isSaid(word: string, side: number): boolean {
    return this.all.slice(0, this.count).some((one) => one.side === side && one.says(word));
  }
  /** Each side has one burst at a time. */
  private makeWay(value: number, side: number): boolean {
    for (let i = 0; i < this.count; i++) {
      const one = this.all[i]!;
      if (!one.critical || one.side !== side || !one.node.visible) continue;
      if (one.value > value) return false;
      one.end();
    }
    return true;
  }
  private findRoom(one: Floating, x: number, y: number): boolean {
    for (const place of places) {
      one.stand(x, y, place, this.sides);
      if (this.clear(one)) return true;
    }
    return false;
  }
  /** Numbers never cover each other; but a critical hit takes the place of others. */
  private clear(one: Floating): boolean {
    const { all, count } = this;
    for (let i = 0; i < count; i++) if ((all[i]!.critical || !one.critical) && all[i]!.touches(one)) return false;
    if (one.critical) for (let i = 0; i < count; i++) if (all[i]!.touches(one)) all[i]!.end();
    return true;
  }

  private update(dt: number): void {
    const { all } = this;
    for (let i = this.count - 1; i >= 0; i--) {
      const one = all[i]!;
      if (one.update(dt)) continue;
      one.end();
      all[i] = all[--this.count]!;
      all[this.count] = one;
    }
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
    [1e10, 1e9, "B"],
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
