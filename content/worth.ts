// What offers may claim that they are worth: what the same things cost in the game's own shop, added up.
import { DIAMONDS, FAIR_TICKET } from "#content/items";
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";

const FAIR = 1;
/** Diamonds for a yuan, as the bar sells them. */
export const PER_YUAN = 10;

/** In diamonds, at the lowest price; what nobody sells counts nothing. */
function priceOf(item: number): number {
  if (item === DIAMONDS) return 1;
  // For a certain hero luck asks for more hires than this, whoever it is.
  if (tab.heroBase[item]) return tab.cardConfig[FAIR]!.reT * priceOf(FAIR_TICKET);
  const [first] = tab.itemBuy[item]?.prN ?? [];
  return first?.[1] ?? 0;
}
/** In diamonds. */
export const worth = (things: readonly Readonly<Price>[]): number =>
  things.reduce((sum, [item, count]) => sum + count * priceOf(item), 0);
export const worthInYuan = (things: readonly Readonly<Price>[]): number => Math.floor(worth(things) / PER_YUAN);
/** What a price takes off that worth, in percent; 0 when it takes nothing off. Both in diamonds. */
export const savedBy = (things: readonly Readonly<Price>[], price: number): number => {
  const all = worth(things);
  return all > price ? Math.floor((100 * (all - price)) / all) : 0;
};
