// The desk of all draws: what players pay there, and what comes of it.
import { RET } from "#proto/RET";
import { best, drawn, type Luck, type Odds, surely } from "../GamePlay/draws/chance";
import { type Batch, isBatch, type Priced, secondPrice, ticketsFor } from "../GamePlay/draws/prices";
import type { Price } from "../GamePlay/shared/itemRules";
import { type Call, Refusal } from "./Feature";
import { grant, pay } from "./features/items";

const luck: Luck = () => Math.random();

/** One or ten, as the buttons offer. */
export function batchOf(count: number | undefined): Batch {
  if (!isBatch(count ?? 0)) throw new Refusal(RET.Refused);
  return count as Batch;
}
/** Takes the tickets, or what stands in their place. */
export function payDraws(call: Call, pool: Priced, count: Batch, second = false): void {
  const price = second ? secondPrice(pool, count) : ticketsFor(pool, count);
  if (!price) throw new Refusal(RET.Refused);
  pay(call, ...price);
}

/** What counts as new, and what pieces of a thing are. */
export interface Kind {
  isNew(call: Call, id: number): boolean;
  piecesOf(id: number): Price;
}
/** One draw. `sure`: it brings a whole thing of the best group. */
export function draw(call: Call, odds: Odds, { isNew, piecesOf }: Kind, sure = false): void {
  const { id, whole } = sure
    ? { id: surely(best(odds), (id) => isNew(call, id), luck), whole: true }
    : drawn(odds, luck);
  grant(call, [whole ? [id, 1] : piecesOf(id)]);
}

/** So many of them by chance, each once. */
export function someOf<T>(all: readonly T[], count: number): T[] {
  const left = [...all];
  return Array.from({ length: count }, () => left.splice(Math.floor(Math.random() * left.length), 1)[0]!);
}
