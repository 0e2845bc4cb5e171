// Below the dressing room lies what else the hero on the rug has: the ride, and the item that only this hero can have.
// Whoever makes such a card puts it here, and from then on it shows.
import type { AnyView } from "#main/BaseView";

/** What a card's layer is opened with: whose things it shows. The holder is 320 by 124. */
export interface GearCardData {
  view: { readonly heroId: number };
}
export interface GearCard {
  group: string;
  /** A layer with `refreshData()`, which draws anew for whoever is shown then. */
  layer: string;
  /** Its key in systemOpen: once it is open for a hero, the player is told, and the news flies to the card. */
  system: string;
  /** Not even seen yet. */
  hidden?: (heroId: number) => boolean;
  /** Something can be done for this hero. */
  red?: (heroId: number) => boolean;
}
export type CardLayer = AnyView & { refreshData?(): void };

export const [RIDE, OWN_ITEM] = [0, 1] as const;
export const gearCards: (GearCard | undefined)[] = [undefined, undefined];
export function addGearCard(place: typeof RIDE | typeof OWN_ITEM, card: GearCard): void {
  gearCards[place] = card;
}
/** One of the cards has something to do for this hero. */
export const cardRed = (heroId: number): boolean => gearCards.some((card) => card?.red?.(heroId));
