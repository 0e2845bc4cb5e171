import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowAnimType } from "#main/BaseView";
import type prefab from "./DrawCardSpine.prefab";

/** Seconds: each card flies up, the best one trembles, opens, and is looked at. */
const [FLY, NEXT, TREMBLE, OPEN, LOOK] = [0.4, 0.05, 0.5, 0.2, 0.75];
const FLASH = 0.15;
/** Cards around the best one of ten: how many, how far, and how much smaller. */
const [OTHERS, WIDE, HIGH, SMALL] = [9, 290, 262, 0.36];
/** From below the screen. */
const BELOW = -900;

/** By the best quality: its light, from outside in. */
const lights = {
  Blue: [0x4a90e2, 0x8ec2fa],
  Red: [0xf0433a, 0xff9c8a],
  Orange: [0xff9a3d, 0xffcb47],
} as const;
const lightOf = (quality: number): keyof typeof lights => (quality > 3 ? "Orange" : quality === 3 ? "Red" : "Blue");
const sounds = { Blue: "sound/cardGood", Red: "sound/cardBetter", Orange: "sound/cardBest" } as const;

const popcorn: ParticleKind = {
  pic: "tex/ui/chests/corn",
  rate: 34,
  burst: true,
  life: [0.8, 1.4],
  speed: [400, 1100],
  direction: [0, 360],
  gravity: -1300,
  area: [60, 90],
  scale: [0.9, 0.6],
  spin: [-400, 400],
};

/** Applications fly up; the best one opens like a door, in the light of who is behind it. */
export class DrawCardSpine extends BaseView<typeof prefab, { times: number; quality: number }> {
  override readonly sound = "sound/draw";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui, inData } = this;
    const one = inData.times === 1;
    const light = lightOf(inData.quality);
    const [outer, inner] = lights[light];
    ui.flare.tint = outer;
    ui.core.tint = inner;
    ui.door.pic = `tex/ui/draws/door${light}`;
    for (const { node } of [ui.halo, ui.flare, ui.core]) node.scale = 0;
    const cards = one ? [] : this.deal();
    const dealt = FLY + cards.length * NEXT;
    this.build(dealt);
    this.delayCall(1000 * (dealt + TREMBLE), () => this.open(cards), 1, "open");
    this.delayCall(1000 * (dealt + TREMBLE + OPEN + LOOK), () => this.blind(), 1, "blind");
  }

  private deal(): Sprite[] {
    return Array.from({ length: OTHERS }, (_, i) => {
      const angle = ((i - (OTHERS - 1) / 2) * 22.5 * Math.PI) / 180;
      const card = this.ui.others.node.add(new Node("card"));
      const sprite = new Sprite(card, { t: "sprite", pic: "tex/ui/draws/card" });
      card.setPositionXY(0, BELOW);
      card.scale = SMALL / 2;
      tween(card)
        .delay(i * NEXT)
        .to(FLY, { x: WIDE * Math.sin(angle), y: HIGH * Math.cos(angle), angle: -12 * angle, scale: SMALL }, "backOut")
        .start();
      return sprite;
    });
  }
  /** The best card comes last and can't keep still: light leaks out behind it. */
  private build(dealt: number): void {
    const { best, halo, flare } = this.ui;
    const { node } = best;
    const { y } = node;
    node.setPositionXY(0, BELOW);
    tween(node)
      .delay(dealt - FLY)
      .to(FLY, { y }, "backOut")
      .repeat(5, (t) => t.to(TREMBLE / 10, { angle: 3 }).to(TREMBLE / 10, { angle: -3 }))
      .to(0.05, { angle: 2 })
      .start();
    tween(halo.node).delay(dealt).to(TREMBLE, { scale: 0.8 }, "quadIn").start();
    tween(flare.node).delay(dealt).to(TREMBLE, { scale: 0.5 }, "quadIn").start();
  }
  private open(others: readonly Sprite[]): void {
    const { card, door, leaf, halo, flare, core, corn } = this.ui;
    AudioManager.playSound(sounds[lightOf(this.inData.quality)]);
    door.visible = leaf.visible = true;
    card.visible = false;
    leaf.node.setAnchor(0, 0.5);
    leaf.node.scaleX = 1.9;
    tween(leaf.node).to(OPEN, { scaleX: 1 }, "backOut").start();
    for (const { node } of [halo, flare, core])
      tween(node).to(OPEN, { scale: 1.12 }, "quadOut").to(0.12, { scale: 1 }).start();
    new Particles(corn.node.add(new Node("popcorn"))).start(popcorn);
    for (const [i, other] of others.entries()) {
      const turned = () => {
        other.pic = "tex/ui/draws/doorBlue";
      };
      tween(other.node)
        .delay(0.1 + 0.03 * i)
        .to(0.08, { scaleX: 0 })
        .call(turned)
        .to(0.1, { scaleX: SMALL })
        .start();
    }
  }
  /** A flash hides how the cards turn into those who came. */
  private blind(): void {
    const { flash } = this.ui;
    flash.visible = true;
    flash.node.opacity = 0;
    tween(flash.node).to(FLASH, { opacity: 255 }).start();
    this.delayCall(1000 * FLASH, () => this.close(), 1, "close");
  }
}
