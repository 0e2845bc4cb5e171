import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import type { Ui } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import type { Red } from "#uikit/pieces/small";
import type { Covered } from "../../battle/flow/renderer";
import type prefab from "./BattleUIView.prefab";
import { showEntry } from "./EdgePlace";
import { endsSoonest } from "./edgeRules";

/** Seconds for which somebody speaks, and between two hops of the light. */
const [TURN, HOP] = [4, 6];
/** After all have spoken it is quiet for so many turns. */
const QUIET = 2;

/** From the top of the first to the foot of the last. */
function reach(column: readonly Component[]): Covered[] {
  const [first, last] = [column[0]?.node, column.at(-1)?.node];
  return first && last ? [{ top: first.toWorld(0, first.h / 2).y, bottom: last.toWorld(0, -last.h / 2).y }] : [];
}

/** Both edges of the street: one light, one voice, and a steamer for what finds no place. */
export class Edges {
  private seconds = 0;

  constructor(
    private readonly ui: Pick<
      Ui<typeof prefab>,
      "left" | "right" | "elsewhere" | "basket" | "warm" | "camps" | "ticker"
    >,
    private readonly isFighting: () => boolean,
    /** Something else calls out: one voice is enough. */
    private readonly isHeard: () => boolean,
  ) {
    ui.right.ui.steamer.onTap(() => this.open(!ui.basket.visible));
    ui.elsewhere.onTap(() => this.open(false));
    // What it hides must not hear a finger that misses an entry.
    ui.basket.onTap(() => {});
  }

  everySecond(): void {
    this.seconds++;
    this.refresh();
  }
  /** Places change between two fights. */
  refresh(mayMove = !this.isFighting()): void {
    const { left, right, basket } = this.ui;
    left.refresh(mayMove);
    right.refresh(mayMove);
    this.light();
    this.speak();
    if (basket.visible) this.fillBasket();
  }
  set visible(on: boolean) {
    const { left, right } = this.ui;
    left.visible = right.visible = on;
    if (!on) this.open(false);
  }

  private light(): void {
    const { left, right } = this.ui;
    const places = [...left.places, ...right.places].filter((place) => place.visible);
    const lit = endsSoonest(places, getModel("UserModel").getServerTime());
    for (const place of places) place.light(place === lit);
    if (this.seconds % HOP === 0) lit?.hop();
  }
  /** The right edge stands on the road: it waits until nobody fights there. */
  private speak(): void {
    const { left, right } = this.ui;
    const places = [...left.places, ...right.places];
    const mayCall = left.ui.beside.visible || this.isHeard() ? [] : this.isFighting() ? left.places : places;
    const wishes = mayCall.flatMap((place) => {
      const text = place.wish;
      return text ? [{ place, text }] : [];
    });
    const now = wishes[Math.floor(this.seconds / TURN) % (wishes.length + QUIET)];
    for (const place of places) place.say(place === now?.place ? now.text : "");
  }

  /** Where the street is covered, on its left and on its right. */
  covered(): [left: Covered[], right: Covered[]] {
    const { left, right, camps } = this.ui;
    return [[...reach(left.column), ...reach(camps.visible ? [camps] : [])], reach(right.column)];
  }

  // ---- the steamer ----
  private open(on: boolean): void {
    const { basket, elsewhere, camps, ticker } = this.ui;
    if (on === basket.visible) return;
    basket.visible = elsewhere.visible = on;
    camps.node.opacity = ticker.node.opacity = on ? 0 : 255;
    if (!on) return;
    this.fillBasket();
    stopTweens(basket.node);
    basket.node.scale = 0.7;
    tween(basket.node).to(0.2, { scale: 1 }, "backOut").start();
  }
  private fillBasket(): void {
    const { right, warm } = this.ui;
    if (!right.kept.length) return this.open(false);
    warm.show(right.kept, ({ entry }, kept) => {
      showEntry(entry, kept, right.redOf(kept.row.key));
      const go = entry.node.tap;
      entry.onTap(() => {
        this.open(false);
        go?.();
      });
    });
  }

  showRed(key: string, red: Red): void {
    this.ui.left.showRed(key, red);
    this.ui.right.showRed(key, red);
  }
  /** Where news of a feature flies to. */
  nodeOf(key: string): Node | undefined {
    const { left, right } = this.ui;
    const place = [...left.places, ...right.places].find((place) => place.key === key);
    return place?.node ?? (right.kept.some(({ row }) => row.key === key) ? right.ui.steamer.node : undefined);
  }
}
