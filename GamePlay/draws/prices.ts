// What draws cost: tickets, or when they are short a second price.
import type { Price } from "#content/tables/items/itemBuy";

/** Draws at a time. */
export type Batch = 1 | 10;
export const isBatch = (count: number): count is Batch => count === 1 || count === 10;

/** The columns of a pool's row that say what it costs. */
export interface Priced {
  /** Tickets for one draw and for ten. */
  price1: Price;
  price2: Price;
  /** In their place; never, where there is none. */
  priceB1?: Price;
  priceB2?: Price;
}
export const ticketsFor = (pool: Priced, count: Batch): Price => (count === 1 ? pool.price1 : pool.price2);
export const secondPrice = (pool: Priced, count: Batch): Price | undefined =>
  count === 1 ? pool.priceB1 : pool.priceB2;

export interface Cost {
  item: number;
  count: number;
  /** The player has so much. */
  enough: boolean;
  /** It is the second price. */
  second: boolean;
}
/** What these draws cost a player who holds so much. */
export function costOf(pool: Priced, draws: Batch, held: (item: number) => number): Cost {
  const tickets = ticketsFor(pool, draws);
  const other = secondPrice(pool, draws);
  const second = !!other && held(tickets[0]) < tickets[1];
  const [item, count] = second ? other : tickets;
  return { item, count, enough: held(item) >= count, second };
}
