/*
 * Draws one stage of an awakening and animates its progress. `show` redraws everything from a
 * `Cooking` and sends the noodle on its way through `reach`; `cooked` and `serve` only play tweens
 * on the cells that `show` has made, so it has to run first. Dishes and pot share one numbering, 0
 * to 4 for the dishes and 5 for the pot, and taps report it too.
 */
import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { burst } from "../skills/unlockBurst";
import type { Cooking } from "./cooking";
import { FIRST, PITCH, POT, type stoveKids } from "./parts";

/**
 * Also the index of the pot, which comes right after the dishes.
 */
const DISHES = 5;
const [COLD, FULL] = [0.45, 255];
const rims = [0x5cc84b, 0x5aa9f2, 0xa45de0, 0xff8a2b, 0xf0584c];
/** Seconds. */
const [GROW, BEAT] = [0.3, 0.1];

/** Five dishes on one long noodle, and the pot in which they come together. */
export class Stove extends Piece<Names<typeof stoveKids>> {
  /**
   * The share of the noodle last aimed at, 0 to 1.
   */
  private noodle = 0;

  show({ stage, dishes, at, next }: Cooking, taps: (dish: number) => void): void {
    const { ui } = this;
    const cooks = next === "step";
    ui.dishes.show(
      dishes.slice(0, DISHES),
      (cell, { row, done }, i) => {
        // While the pot cooks `at` is 5, so none of these cells matches.
        const now = cooks && i === at;
        const hot = now || done > 0;
        for (const flame of [cell.left, cell.middle, cell.right]) {
          flame.pic = `tex/ui/heroHang/flame${stage}`;
          flame.visible = hot;
        }
        cell.glow.visible = now;
        // Scales the plate alone; `cooked` and `serve` scale `all` around it, so neither
        // overwrites the other.
        cell.plate.node.scale = now ? 1.08 : 1;
        cell.rim.tint = now ? 0xc9975a : hot ? rims[stage - 1]! : 0xc4bcae;
        cell.steps.visible = now;
        // With 2 of 5 steps taken the ring is filled to 0.4.
        cell.steps.setFill("radial", 0, done / row.times);
        cell.food.pic = `tex/ui/heroHang/${row.icon}`;
        cell.food.node.opacity = hot ? FULL : FULL * COLD;
        cell.count.text = `${done}/${row.times}`;
        cell.count.style = now ? "value" : "sideValue";
      },
      { plate: (_, i) => taps(i) },
    );
    const pot = dishes[DISHES]!;
    ui.pot.pic = `tex/ui/heroHang/${pot.row.icon}`;
    ui.pot.onTap(() => taps(DISHES));
    ui.count.visible = at === DISHES;
    ui.count.text = `${pot.done}/${pot.row.times}`;
    // For dish 2 that is 196 / 520, about 0.38; for the pot 490 / 520, about 0.94.
    this.reach(Math.min(1, (at * PITCH) / (POT - FIRST)));
  }
  /** The noodle grows to the dish that cooks now. */
  private reach(share: number): void {
    const { noodle } = this.ui;
    const from = this.noodle;
    // A growth still under way would go on writing its own fill over the new one.
    stopTweens(noodle);
    this.noodle = share;
    // From 0.19 to 0.38 the noodle grows; from 0.94 back to 0, as when a new stage begins, it is
    // set at once.
    if (!from || share < from) noodle.setFill("bar", 0, share);
    else
      tween(noodle)
        .run(GROW, (t) => noodle.setFill("bar", 0, from + (share - from) * t))
        .start();
  }

  private placeOf(dish: number): Node {
    // Number 5 has no cell and so falls through to the pot.
    const { node } = this.ui.dishes.cells[dish]?.all ?? this.ui.pot;
    // Quick steps can interrupt a pulse; without the reset the next one would start from a size
    // halfway.
    stopTweens(node);
    node.scale = 1;
    return node;
  }
  /** A step more: the flames jump; a dish that is done shines. */
  cooked(dish: number, done: boolean): void {
    const place = this.placeOf(dish);
    if (done) burst(this.ui.dishes.cells[dish]?.plate.node ?? place);
    tween(place).to(BEAT, { scale: 1.12 }, "quadOut").to(GROW, { scale: 1 }, "backOut").start();
  }
  /** The dishes of a new stage come one after the other. */
  serve(): void {
    for (let i = 0; i <= DISHES; i++) {
      const place = this.placeOf(i);
      // Hidden at once, since the later ones wait for their turn: the pot for 5 × 0.1 = 0.5
      // seconds.
      place.scale = 0;
      tween(place)
        .delay(i * BEAT)
        .to(GROW, { scale: 1 }, "backOut")
        .start();
    }
  }
}
