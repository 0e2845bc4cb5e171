import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { eventAt } from "./chambers";
import type { Digging } from "./Digging";
import type { MineMap } from "./MineMap";
import { type DugCell, hitsLeft, keyOf, type Place, PlotType, placeOf } from "./shaft";

/** Seconds: up, and down onto the cell. */
const [UP, DOWN] = [0.09, 0.07];
const SMALL = 0.56;
const LARGE = 0.8;
/** Her feet are below the middle of her picture. */
const TALL = 24;

const burst = (pic: string, rate: number, more: Partial<ParticleKind> = {}): ParticleKind => ({
  pic,
  rate,
  burst: true,
  life: [0.45, 0.8],
  speed: [260, 620],
  direction: [20, 160],
  gravity: -1900,
  area: [34, 20],
  scale: [0.9, 0.5],
  spin: [-500, 500],
  ...more,
});
const dust = burst("tex/mine/dust", 5, {
  speed: [60, 160],
  direction: [0, 180],
  gravity: 0,
  scale: [0.7, 1.6],
  opacity: [255, 0],
});
const kinds = {
  soil: [burst("tex/mine/clod", 8), dust],
  stone: [burst("tex/mine/stone", 9), dust],
  popcorn: [burst("tex/mine/popcorn", 6, { speed: [300, 800], direction: [0, 360] })],
};

/** Drill Jill: her drill is a pogo stick, and her lamp is the only light down there. */
export class Driller {
  private readonly node: Node;
  private home!: Place;

  constructor(
    private readonly map: MineMap,
    private readonly digging: Digging,
  ) {
    this.node = map.effects.add(new Node("jill"));
    this.node.scale = SMALL;
    new Sprite(this.node, { t: "sprite", pic: "tex/mine/jill" });
    this.settle(true);
  }

  /** Where she can stand: where she was, or else the lowest free place that is lit. */
  settle(isNew = false): void {
    const { mine, light, events } = this.digging;
    const isFree = (place: Place) =>
      light.lit.has(keyOf(place)) && !hitsLeft(mine, place) && place.row >= mine.lowestY && !eventAt(events, place);
    if (isNew || !isFree(this.home)) {
      const free = [...light.lit]
        .sort((a, b) => b - a)
        .map(placeOf)
        .find(isFree);
      this.home = free ?? { row: mine.lowestY, column: 2 };
    }
    this.stand(isNew ? 0 : 0.25);
  }
  private stand(seconds: number): void {
    const { x, y } = this.map.placeOf(this.home);
    stopTweens(this.node);
    this.map.shine(this.home);
    tween(this.node)
      .to(seconds, { x, y: y + TALL, scale: SMALL }, "quadOut")
      .repeat(Number.POSITIVE_INFINITY, (t) =>
        t
          .to(0.25, { y: y + TALL + 7 }, "quadOut")
          .to(0.22, { y: y + TALL }, "quadIn")
          .delay(0.5),
      )
      .start();
  }

  /** Jumps onto a cell; `hit` runs when she lands there. */
  hit(place: Place, hit: () => void): void {
    const { x, y } = this.map.placeOf(place);
    stopTweens(this.node);
    tween(this.node)
      .to(UP, { x, y: y + 130, scale: LARGE }, "quadOut")
      .to(DOWN, { y: y + 34 }, "quadIn")
      .call(() => {
        hit();
        if (!hitsLeft(this.digging.mine, place)) this.home = place;
        this.settle();
      })
      .start();
    this.map.shine(place, UP);
  }

  /** A flash, and whatever lay there flies. */
  burst(place: Place, kind: keyof typeof kinds, size = 0.55): void {
    const spot = this.map.spot(place);
    const flash = spot.add(new Node("flash"));
    new Sprite(flash, { t: "sprite", pic: "tex/mine/bang" });
    flash.scale = 0.2;
    tween(flash)
      .to(0.08, { scale: size }, "quadOut")
      .to(0.14, { opacity: 0, scale: 1.25 * size })
      .start();
    for (const one of kinds[kind]) new Particles(spot.add(new Node("bits"))).start(one);
  }
  /** A bomb lies there and trembles until it goes off. */
  lightFuse(place: Place, seconds: number): void {
    const node = this.map.spot(place).add(new Node("fuse"));
    new Sprite(node, { t: "sprite", pic: "tex/mine/bomb" });
    node.scale = 0.6;
    tween(node)
      .repeat(4, (t) => t.to(seconds / 8, { angle: 9, scale: 0.7 }).to(seconds / 8, { angle: -9, scale: 0.62 }))
      .call(() => node.destroy())
      .start();
  }
  /** Rock that is not through yet. */
  crack(place: Place): void {
    this.burst(place, "stone", 0.34);
    AudioManager.playSound("sound/stone");
  }
  /** All of it flies, and one sound stands for it. */
  break(dug: readonly DugCell[]): void {
    const isRock = ({ land }: DugCell) => land.type === PlotType.Rock;
    for (const cell of dug) this.burst(cell, isRock(cell) ? "stone" : "soil");
    if (dug.length) AudioManager.playSound(dug.some(isRock) ? "sound/stone" : "sound/dig");
  }
}
