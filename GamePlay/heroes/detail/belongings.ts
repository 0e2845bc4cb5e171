// Beside a hero stands what belongs to them alone: the ride, and the item that nobody else can have. Whoever makes such a
// thing puts it here, and from then on it shows.
import type { ItemLook } from "#uikit/pieces/cells";
import type { OWN_ITEM, RIDE } from "../../gear/equipment/cardList";
import type { HeroRecord } from "../models/records";

type Look = ItemLook & { name: string };

export interface Belonging {
  /** None while there is nothing to see. */
  look: (heroId: number) => Look | undefined;
  /** The same of another player's hero. */
  ofOther?: (hero: HeroRecord) => Look | undefined;
  tap: (heroId: number) => void;
}
export const belongings: (Belonging | undefined)[] = [undefined, undefined];
export function addBelonging(place: typeof RIDE | typeof OWN_ITEM, belonging: Belonging): void {
  belongings[place] = belonging;
}
