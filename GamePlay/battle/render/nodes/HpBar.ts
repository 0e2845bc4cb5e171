import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { Label } from "#engine/text/Label";

/** Who a bar belongs to. */
export type BarKind = "ordinary" | "hero" | "boss";

const path = (name: string) => `tex/ui/battle/${name}`;
interface Look {
  back: string;
  own: string;
  other: string;
  armor: string;
  shield: string;
  /** Drawn over the fills. */
  lines: string;
  /** Where the fills lie: a boss's trough is to the right of its skull. */
  x: number;
}
const ordinary: Look = {
  back: path("hpbg"),
  own: path("hp1"),
  other: path("hp2"),
  armor: path("armor"),
  shield: path("shield"),
  lines: "",
  x: 0,
};
const looks: Record<BarKind, Look> = {
  ordinary,
  hero: ordinary,
  boss: {
    back: path("bar5_3"),
    own: path("hp1"),
    other: path("bar5_4"),
    armor: path("bar5_7"),
    shield: path("bar5_6"),
    lines: path("bar5_5"),
    x: 20,
  },
};
const segments = Array.from({ length: 11 }, (_, n) => (n < 2 ? "" : path(`bar4_6_${n}`)));

/** Share of the way that a fill goes in a drawn frame, and the way that is not worth a frame. */
const EASE = 0.2;
const CLOSE = 0.004;
/** Seconds from its last change until it hides. */
const STAY = 0.8;
/** Where the bar of a hero's special power hangs. */
const POWER_Y = -11;
/** Where a boss's name stands. */
const NAME_Y = 30;

/** One of the three fills that lie over each other: hit points above, armour and shield showing beyond them. */
class Fill {
  private readonly sprite: Sprite;
  private now = 0;
  target = 0;

  constructor(bar: Node, z: number) {
    this.sprite = new Sprite(bar.add(new Node(), z));
    this.draw();
  }
  take(pic: string, x: number): void {
    this.sprite.pic = pic;
    this.sprite.node.x = x;
  }
  jump(share: number): void {
    this.target = share;
    if (this.now === share) return;
    this.now = share;
    this.draw();
  }
  ease(): void {
    if (this.now === this.target) return;
    const left = this.target - this.now;
    this.now = Math.abs(left) < CLOSE ? this.target : this.now + EASE * left;
    this.draw();
  }
  private draw(): void {
    this.sprite.visible = this.now > 0;
    this.sprite.setFill("bar", 0, this.now);
  }
}

/** Hit points, armour and shield of a fighter as one bar in three colours; heroes have their special power below it. */
export class HpBar extends Node {
  private readonly back = new Sprite(this);
  private readonly hp = new Fill(this, 2);
  /** Few ever have these; most bars stay without their nodes. */
  private armor: Fill | undefined;
  private shield: Fill | undefined;
  private lines: Sprite | undefined;
  private power: { node: Node; fill: Sprite; lines: Sprite } | undefined;
  private title: Label | undefined;
  private kind: BarKind = "ordinary";
  /** Seconds until it hides by itself. */
  private left = 0;
  autoHide = false;

  /** Begins with a full bar. Bosses are too proud to go without their name. */
  take(kind: BarKind, camp: number, name: string): void {
    this.kind = kind;
    const { back, own, other, lines, x } = looks[kind];
    this.back.pic = back;
    this.hp.take(camp === 1 ? own : other, x);
    this.hp.jump(1);
    this.armor?.jump(0);
    this.shield?.jump(0);
    if (lines) this.lines ??= new Sprite(this.add(new Node(), 3));
    if (this.lines) {
      this.lines.pic = lines;
      this.lines.node.x = x;
    }
    // In a crowd only those who were just hit show how they are. Heroes keep theirs until they are well again, bosses
    // to the end.
    this.autoHide = kind === "ordinary";
    if (this.power) this.power.node.visible = false;
    if (kind === "boss") this.title ??= this.makeTitle();
    if (this.title) this.title.text = kind === "boss" ? name : "";
  }
  private makeTitle(): Label {
    const node = this.add(new Node("title"));
    node.setPositionXY(looks.boss.x, NAME_Y);
    return new Label(node, { t: "label", style: "scene" });
  }

  /** Shares of the whole bar, each up to the end of its colour. */
  show(hp: number, armor: number, shield: number): void {
    const guarded = !!this.armor?.target || !!this.shield?.target;
    const look = looks[this.kind];
    if (armor > 0) this.armor ??= new Fill(this, 1);
    if (shield > 0) this.shield ??= new Fill(this, 0);
    this.armor?.take(look.armor, look.x);
    this.shield?.take(look.shield, look.x);
    if (guarded && armor <= 0 && shield <= 0) this.hp.jump(hp);
    this.hp.target = hp;
    for (const [fill, share] of [[this.armor, armor] as const, [this.shield, shield] as const])
      if (fill && share > 0) fill.target = share;
      else fill?.jump(0);
    this.left = STAY;
    this.visible = true;
  }

  UpdateHp(dt: number): void {
    if (!this.visible) return;
    this.hp.ease();
    this.armor?.ease();
    this.shield?.ease();
    if (!this.autoHide && (this.kind === "boss" || this.hp.target < 1)) return;
    this.left -= dt;
    if (this.left < 0) this.visible = false;
  }

  /** What a hero saves up, `count` of `max`; nothing without a count. */
  UpdateSpBuff(count: number, max: number): void {
    if (this.kind !== "hero") return;
    this.power ??= this.makePower();
    const { node, fill, lines } = this.power;
    node.visible = count > 0;
    fill.setFill("bar", 0, max ? count / max : 0);
    lines.pic = max ? segments[Math.min(max, 10)]! : "";
  }
  private makePower() {
    const node = this.add(new Node());
    node.y = POWER_Y;
    new Sprite(node).pic = path("bar4_4");
    const fill = new Sprite(node.add(new Node()));
    fill.pic = path("bar4_5");
    return { node, fill, lines: new Sprite(node.add(new Node())) };
  }
}
