import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import type prefab from "./ActDigTreasureLayer.prefab";
import type { Conveyor } from "./Conveyor";
import type { Dig } from "./digRules";

type Parts = Pick<Ui<typeof prefab>, "workers" | "jill" | "bandit" | "crack" | "crumbs" | "says" | "flying" | "places">;

/** Her size, how far she stands beside and below the middle of a square, and where she waits. */
const [SIZE, BESIDE, FEET] = [0.52, -14, 40];
/** Her picture's middle is so far above her feet. */
const MIDDLE = 125 * SIZE;
const WAITS = { x: -268, y: -66 + MIDDLE };
/** Seconds: for her jump, the crack, and a kernel's way. */
const [JUMP, CRACK, SWELL, REST, FLY] = [0.16, 0.2, 0.14, 0.12, 0.3];
const [HIGH, SWOLLEN] = [50, 2.4];
const SPEAKS = 2000;

/** Whoever is busy on the bars: Drill Jill, and Bin Bandit, who was there first. */
export class Workers {
  private bandits: string | undefined;
  private stands = false;

  constructor(
    private readonly ui: Parts,
    private readonly conveyor: Conveyor,
  ) {}

  /** Between two digs. */
  wait({ receivedPlace }: Dig): void {
    const { ui, conveyor } = this;
    const last = Object.keys(receivedPlace).at(-1);
    if (!last) this.stand(WAITS);
    else if (!this.stands) this.stand(this.besides(last));
    this.stands = true;
    ui.jill.pic = "tex/dig/jill";
    // Never where something was found.
    const empty = Object.keys(receivedPlace).find((square) => !receivedPlace[square]);
    ui.bandit.visible = !!empty;
    if (!empty) return;
    const { x, y } = conveyor.placeOf(empty);
    ui.bandit.node.setPositionXY(x, y);
    ui.bandit.node.scale = conveyor.scale * 0.9;
    ui.bandit.onTap(() => this.speak());
    if (this.bandits !== empty) this.speak();
    this.bandits = empty;
  }
  /** Her place on a square. */
  private besides(square: string): { x: number; y: number } {
    const { x, y } = this.conveyor.placeOf(square);
    return { x: x - BESIDE, y: y - FEET * this.conveyor.scale + MIDDLE };
  }
  private stand({ x, y }: { x: number; y: number }): void {
    this.ui.jill.node.setPositionXY(x, y);
    this.ui.jill.node.scale = SIZE;
  }
  private speak(): void {
    const { says, bandit, workers } = this.ui;
    const at = from(workers.node, { x: bandit.node.x, y: bandit.node.y + 60 }, says.node);
    says.visible = true;
    says.node.setPositionXY(Math.max(Math.min(at.x, 250), -250), at.y + 34);
    stopTweens(says.node);
    tween(says.node)
      .set({ scale: 0 })
      .to(0.15, { scale: 1 }, "backOut")
      .delay(SPEAKS / 1000)
      .to(0.1, { scale: 0 })
      .call(() => {
        says.visible = false;
      })
      .start();
  }

  /** Jill jumps there and breaks it open. */
  dig(square: string, done: () => void): void {
    const { node } = this.ui.jill;
    const { x, y } = this.conveyor.placeOf(square);
    const to = this.besides(square);
    const [fromX, fromY] = [node.x, node.y];
    this.ui.jill.pic = "tex/dig/jillDrills";
    tween(node)
      .run(JUMP, (t) =>
        node.setPositionXY(fromX + (to.x - fromX) * t, fromY + (to.y - fromY) * t + HIGH * Math.sin(Math.PI * t)),
      )
      .call(() => this.crack(x, y, this.conveyor.scale * 0.7))
      .delay(CRACK)
      .call(done)
      .start();
  }
  /** All at once: she takes the middle. */
  digAll(squares: readonly string[], done: () => void): void {
    if (squares.length === 1) return this.dig(squares[0]!, done);
    const places = squares.map((square) => this.conveyor.placeOf(square));
    const middle = { x: 0, y: places.reduce((sum, { y }) => sum + y, 0) / Math.max(places.length, 1) };
    this.ui.jill.pic = "tex/dig/jillDrills";
    this.stand({ x: -60, y: middle.y - 80 });
    this.crack(middle.x, middle.y, 2);
    tween(this.ui.workers.node).delay(CRACK).call(done).start();
  }
  private crack(x: number, y: number, scale: number): void {
    const { crack, crumbs } = this.ui;
    AudioManager.playSound("sound/critical");
    crack.visible = true;
    crack.node.setPositionXY(x, y);
    crumbs.node.setPositionXY(x, y);
    crumbs.start();
    tween(crack.node)
      .set({ scale: scale * 0.4 })
      .to(CRACK, { scale }, "backOut")
      .call(() => {
        crack.visible = false;
      })
      .start();
  }

  /** Kernels swell and fly to the places that wait for them; `arrived` hears how many are there. */
  bring(squares: readonly string[], before: number, arrived: (found: number) => void, done: () => void): void {
    if (!squares.length) return done();
    const { flying, places, workers } = this.ui;
    let left = squares.length;
    flying.show(squares, ({ kernel }, square, i) => {
      const { node } = kernel;
      const start = from(workers.node, this.conveyor.placeOf(square), node);
      const end = from(places.cells[before + i]!.place.node, { x: 0, y: 0 }, node);
      kernel.visible = true;
      node.setPositionXY(start.x, start.y);
      tween(node)
        .set({ scale: 0.4 })
        .to(SWELL, { scale: SWOLLEN }, "backOut")
        .call(() => AudioManager.playSound("sound/star"))
        .delay(REST)
        .to(FLY, { x: end.x, y: end.y, scale: 1.2 }, "quadIn")
        .call(() => {
          kernel.visible = false;
          left--;
          arrived(before + squares.length - left);
          if (!left) done();
        })
        .start();
    });
  }

  /** The bar goes, and nobody stays on it. */
  leave(): void {
    this.bandits = undefined;
    this.ui.bandit.visible = this.ui.says.visible = false;
    this.ui.jill.pic = "tex/dig/jill";
    tween(this.ui.jill.node).to(0.25, WAITS, "quadOut").start();
  }
}

/** A place on one node, for another that moves there. */
function from(on: Node, place: { x: number; y: number }, { parent }: Node): { x: number; y: number } {
  const { x, y } = on.toWorld(place.x, place.y);
  return parent!.toLocal(x, y);
}
