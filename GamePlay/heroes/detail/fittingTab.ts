import { AWAKENING, GEAR, SKINS, STARS } from "./detailTabs";

const DETAILS = 1;

export interface Reached {
  /** 1 at the last star, 2 once the hero awakes: then the awakening takes the place of the stars. */
  hang: 0 | 1 | 2;
  /** The hero has a seat, whose gear it wears. */
  seated: boolean;
  /** There is another look to wear. */
  skins: boolean;
  canStarUp: boolean;
  canAwaken: boolean;
}

/** The tab for a hero's page: the one that shows, 0 for none yet, unless this hero lacks it or a new one has more to do in another. */
export function fittingTab(
  shown: number,
  isNew: boolean,
  { hang, seated, skins, canStarUp, canAwaken }: Reached,
): number {
  if (hang === 2 && (!shown || shown === STARS || (isNew && canAwaken))) return AWAKENING;
  // What can be had at once is why most come here.
  if (isNew && (hang === 1 || (!shown && canStarUp))) return STARS;
  if ((shown === AWAKENING && hang < 2) || (shown === GEAR && !seated) || (shown === SKINS && !skins)) return DETAILS;
  return shown || DETAILS;
}
