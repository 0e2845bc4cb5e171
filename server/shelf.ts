// Cards of one kind in memory, in the order of every board that was asked for.
import { isDeepStrictEqual } from "node:util";
import type { AnyCard, Board, Placed } from "./cards";

type Scored<C extends AnyCard> = Omit<Placed<C>, "place">;

/** The most first; of equals the stronger one, then whoever came first. */
const before = (a: Scored<AnyCard>, b: Scored<AnyCard>): number =>
  b.score - a.score || b.card.power - a.card.power || a.card.id - b.card.id;

/** All who are on a board, the best first. */
export class Order<C extends AnyCard> {
  private readonly all: Scored<C>[] = [];
  private readonly byId = new Map<number, Scored<C>>();

  constructor(
    private readonly board: Board<C>,
    readonly season: number,
    cards: Iterable<C>,
  ) {
    for (const card of cards) {
      const scored = this.scored(card);
      if (scored) this.all.push(scored);
    }
    this.all.sort(before);
    for (const scored of this.all) this.byId.set(scored.card.id, scored);
  }

  /** From 1; 0 for whoever is not on it. */
  place(id: number): number {
    const scored = this.byId.get(id);
    return scored ? this.at(scored) + 1 : 0;
  }
  page(from: number, count: number): Placed<C>[] {
    const first = Math.max(from, 1) - 1;
    return this.all.slice(first, first + count).map(({ card, score }, i) => ({ card, score, place: first + i + 1 }));
  }
  /** Those whose scores come closest, the least first. */
  near(score: number, count: number, fits: (card: C) => boolean): C[] {
    const found: C[] = [];
    let below = this.at({ card: { id: 0, name: "", power: Infinity } as C, score });
    let above = below - 1;
    const distance = (i: number) => Math.abs((this.all[i]?.score ?? Infinity) - score);
    while (found.length < count && (this.all[above] || this.all[below])) {
      const isAbove = distance(above) < distance(below);
      const { card } = this.all[isAbove ? above-- : below++]!;
      if (!fits(card)) continue;
      if (isAbove) found.push(card);
      else found.unshift(card);
    }
    return found;
  }

  /** In place of the card that this player had; nothing for who has gone. */
  put(id: number, card: C | undefined): void {
    const old = this.byId.get(id);
    if (old) this.all.splice(this.at(old), 1);
    const scored = card && this.scored(card);
    if (scored) {
      this.all.splice(this.at(scored), 0, scored);
      this.byId.set(id, scored);
    } else this.byId.delete(id);
  }

  private scored(card: C): Scored<C> | undefined {
    const score = this.board.score(card, this.season);
    return score === undefined ? undefined : { card, score };
  }
  /** Where it stands, or would. */
  private at(scored: Scored<C>): number {
    let [from, to] = [0, this.all.length];
    while (from < to) {
      const middle = (from + to) >> 1;
      if (before(this.all[middle]!, scored) < 0) from = middle + 1;
      else to = middle;
    }
    return from;
  }
}

export type Changed<C> = ReadonlyMap<number, C | undefined>;

export class Shelf<C extends AnyCard> {
  private readonly shown = new Map<number, C>();
  private readonly orders = new Map<Board<C>, Order<C>>();
  /** As they are kept, those that are shown otherwise. */
  private readonly lent = new Map<number, C | undefined>();

  constructor(cards: Iterable<C>) {
    for (const card of cards) this.shown.set(card.id, card);
  }

  kept(id: number): C | undefined {
    return this.lent.has(id) ? this.lent.get(id) : this.shown.get(id);
  }
  /** Shows what somebody has changed and not kept yet, until somebody else asks. */
  show(changed: Changed<C>): this {
    for (const [id, card] of this.lent)
      if (!changed.has(id)) {
        this.put(id, card);
        this.lent.delete(id);
      }
    for (const [id, card] of changed) {
      const old = this.shown.get(id);
      if (isDeepStrictEqual(old, card)) continue;
      if (!this.lent.has(id)) this.lent.set(id, old);
      this.put(id, card);
    }
    return this;
  }
  /** What was changed has been kept. */
  keep(changed: Changed<C>): void {
    this.show(changed);
    this.lent.clear();
  }

  all(): IterableIterator<C> {
    return this.shown.values();
  }
  order(board: Board<C>, season = 0): Order<C> {
    let order = this.orders.get(board);
    if (order?.season !== season) {
      order = new Order(board, season, this.shown.values());
      this.orders.set(board, order);
    }
    return order;
  }

  private put(id: number, card: C | undefined): void {
    if (card) this.shown.set(id, card);
    else this.shown.delete(id);
    for (const order of this.orders.values()) order.put(id, card);
  }
}
