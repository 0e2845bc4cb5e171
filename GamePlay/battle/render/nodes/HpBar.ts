import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";

/** Who a bar belongs to. */
export type BarKind = "ordinary" | "hero" | "boss";

const path = (name: string) => `tex/ui/battle/${name}`;
const pictures = {
  ordinary: { back: path("hpbg"), armor: path("armor"), shield: path("shield"), own: path("hp1"), other: path("hp2") },
  boss: {
    back: path("bar5_3"),
    armor: path("bar5_7"),
    shield: path("bar5_6"),
    own: path("bar5_4"),
    other: path("bar5_4"),
  },
};
const powerBack = path("bar4_4");
const powerFill = path("bar4_5");
const segments = Array.from({ length: 11 }, (_, n) => (n < 2 ? "" : path(`bar4_6_${n}`)));

/** Share of the way that a fill goes in a drawn frame, and the way that is not worth a frame. */
const EASE = 0.2;
const CLOSE = 0.004;
/** Seconds from its last change until it hides. */
const STAY = 0.8;
/** A boss's trough lies to the right of its skull. */
const BOSS_X = 20;
/** Where the bar of a hero's special power hangs. */
const POWER_Y = -11;

/** One of the three fills that lie over each other: hit points above, armour and shield showing beyond them. */
class Fill {
  readonly node: Node;
  readonly sprite: Sprite;
  now = 0;
  target = 0;

  constructor(bar: Node) {
    this.node = bar.add(new Node());
    this.sprite = new Sprite(this.node);
  }

  set(share: number): void {
    this.target = share;
    if (share > 0) this.node.visible = true;
  }
  jump(): void {
    if (this.now === this.target) return;
    this.now = this.target;
    this.draw();
  }
  ease(): void {
    if (this.now === this.target) return;
    const left = this.target - this.now;
    this.now = Math.abs(left) < CLOSE ? this.target : this.now + EASE * left;
    this.draw();
  }
  private draw(): void {
    this.node.visible = this.now > 0;
    this.sprite.setFill("bar", 0, this.now);
  }
}

/** Hit points, armour and shield of a fighter as one bar in three colours; heroes have their special power below it. */
export class HpBar extends Node {
  private readonly back = new Sprite(this);
  private readonly shield = new Fill(this);
  private readonly armor = new Fill(this);
  private readonly hp = new Fill(this);
  private readonly lines = new Sprite(this.add(new Node()));
  private power: { node: Node; fill: Sprite; lines: Sprite } | undefined;
  private kind: BarKind = "ordinary";
  /** Seconds until it hides by itself. */
  private left = 0;
  autoHide = false;
  /** Belongs to somebody. */
  taken = false;

  /** Begins with a full bar. */
  take(kind: BarKind, camp: number): void {
    this.taken = true;
    this.kind = kind;
    const boss = kind === "boss";
    const p = pictures[boss ? "boss" : "ordinary"];
    this.back.pic = p.back;
    this.hp.sprite.pic = camp === 1 ? p.own : p.other;
    this.armor.sprite.pic = p.armor;
    this.shield.sprite.pic = p.shield;
    this.lines.pic = boss ? path("bar5_5") : "";
    for (const fill of [this.hp, this.armor, this.shield]) fill.node.x = boss ? BOSS_X : 0;
    this.lines.node.x = boss ? BOSS_X : 0;
    this.hp.target = 1;
    this.armor.target = this.shield.target = 0;
    for (const fill of [this.hp, this.armor, this.shield]) fill.jump();
    // In a crowd only those who were just hit show how they are.
    // Heroes and bosses keep theirs until they are well again.
    this.autoHide = kind === "ordinary";
    if (this.power) this.power.node.visible = false;
    this.visible = false;
  }

  /** Shares of the whole bar, each up to the end of its colour. */
  show(hp: number, armor: number, shield: number): void {
    const guarded = this.armor.target > 0 || this.shield.target > 0;
    this.hp.set(hp);
    this.armor.set(armor);
    this.shield.set(shield);
    if (armor <= 0) this.armor.jump();
    if (shield <= 0) this.shield.jump();
    if (guarded && armor <= 0 && shield <= 0) this.hp.jump();
    this.left = STAY;
    this.visible = true;
  }

  UpdateHp(dt: number): void {
    if (!this.visible) return;
    this.hp.ease();
    this.armor.ease();
    this.shield.ease();
    if (!this.autoHide && this.hp.target < 1) return;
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
    new Sprite(node).pic = powerBack;
    const fill = new Sprite(node.add(new Node()));
    fill.pic = powerFill;
    return { node, fill, lines: new Sprite(node.add(new Node())) };
  }
}
