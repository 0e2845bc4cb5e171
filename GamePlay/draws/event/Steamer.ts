import { lampPlaces } from "#content/lamps";
import { Node } from "#engine/Node";
import { type ParticleKind, Particles } from "#engine/Particles";
import type { Ui } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import type { AnyView } from "#main/BaseView";
import type { Batch } from "../prices";
import type prefab from "./LimitTimeDrawView.prefab";

type Parts = Pick<Ui<typeof prefab>, "lamps" | "steamer" | "figure" | "lid" | "thrown" | "star2">;

const RADIUS = 318;
/** ms for which a lamp burns before its neighbours take over. */
const BURNS = 600;
interface Spot {
  x: number;
  y: number;
  angle: number;
  scale: number;
}
/** Where the lid lies on the steamer, and where it ends up with whoever sat on it. */
const SHUT: Spot = { x: 0, y: 216, angle: 0, scale: 1.09 };
const FLOWN: Spot = { x: 162, y: 665, angle: -20, scale: 0.56 };
/** Whoever waits inside. */
const INSIDE: Spot = { x: 0, y: 40, angle: 0, scale: 0.25 };
const OUTSIDE: Spot = { x: 0, y: 316, angle: 0, scale: 1 };

/** Seconds: closing, shaking by how much is drawn, flying open, looking at it. */
const [CLOSE, OPEN, LOOK] = [0.25, 0.4, 0.5];
const SHAKE: Record<Batch, number> = { 1: 0.5, 10: 0.9 };
const LOCK = "LimitTimeDrawView:steamer";

const flying = (pic: string, rate: number): ParticleKind => ({
  pic,
  rate,
  burst: true,
  life: [0.9, 1.6],
  speed: [600, 1250],
  direction: [35, 145],
  gravity: -1500,
  area: [150, 10],
  scale: [1, 0.8],
  spin: [-300, 300],
});
const thrown = [flying("tex/guest/dumpling", 12), flying("tex/ui/chests/corn", 14)];

const place = (node: Node, { x, y, angle, scale }: Spot): void => {
  node.setPositionXY(x, y);
  Object.assign(node, { angle, scale });
};

/** Something cooks: the lid flies off, and there is the star. */
export class Steamer {
  private readonly lights: Sprite[];
  private odd = false;

  constructor(
    private readonly view: AnyView,
    private readonly ui: Parts,
  ) {
    this.lights = lampPlaces(RADIUS).map(([x, y]) => {
      const node = ui.lamps.node.add(new Node("lamp"));
      node.setPositionXY(x, -y);
      return new Sprite(node, { t: "sprite", pic: "tex/guest/lamp" });
    });
    place(ui.lid.node, FLOWN);
    this.run();
    view.delayCall(BURNS, () => this.run());
  }
  /** Every second lamp burns. */
  private run(): void {
    this.odd = !this.odd;
    for (const [i, lamp] of this.lights.entries()) lamp.visible = (i % 2 === 0) === this.odd;
  }

  /** Nobody is there yet. */
  enter(there: () => void): void {
    this.view.lock(LOCK);
    this.shut();
    this.cook(SHAKE[10], false, there);
  }
  /** The star goes back in for every draw, and comes out for good when somebody has drawn them. */
  draw(count: Batch, isStar: boolean, seen: () => void): void {
    const { figure, lid } = this.ui;
    this.view.lock(LOCK);
    AudioManager.playSound("sound/draw");
    tween(figure.node).to(CLOSE, INSIDE, "quadIn").start();
    tween(lid.node).to(CLOSE, SHUT, "quadIn").start();
    this.view.delayCall(1000 * CLOSE, () => this.cook(SHAKE[count], isStar, seen), 1, "cook");
  }

  private shut(): void {
    place(this.ui.lid.node, SHUT);
    place(this.ui.figure.node, INSIDE);
  }
  /** What follows comes by the clock, whatever becomes of the picture. */
  private cook(seconds: number, isStar: boolean, seen: () => void): void {
    const { view, ui } = this;
    const times = Math.round(seconds / 0.1);
    tween(ui.steamer.node)
      .repeat(times, (t) => t.to(0.05, { angle: 2 }).to(0.05, { angle: -2 }))
      .set({ angle: 0 })
      .start();
    view.delayCall(1000 * seconds, () => this.open(isStar), 1, "open");
    const end = () => {
      view.unlock(LOCK);
      ui.star2.visible = false;
      seen();
    };
    view.delayCall(1000 * (seconds + OPEN + LOOK), end, 1, "seen");
  }
  private open(isStar: boolean): void {
    const { figure, lid, thrown: place, star2 } = this.ui;
    tween(lid.node).to(OPEN, FLOWN, "backOut").start();
    tween(figure.node).to(OPEN, OUTSIDE, "backOut").start();
    star2.visible = isStar;
    AudioManager.playSound(isStar ? "sound/cardBest" : "sound/cardGood");
    stopTweens(star2.node);
    star2.node.scale = 0.2;
    if (isStar) tween(star2.node).to(OPEN, { scale: 1.2 }, "quadOut").start();
    for (const kind of thrown) {
      const node = place.node.add(new Node("thrown"));
      new Particles(node).start(kind);
      tween(node)
        .delay(kind.life[1])
        .call(() => node.destroy())
        .start();
    }
  }
}
