// The card that makes the mine richer: drills that find their way, more of them, and shorter research.
import { getModel } from "#main/ModelManager";

/** A row of systemOpen, and the activity behind it. */
export const MINE_CARD_PAGE = 195;
const CARDS = 1;

export const hasCard = (): boolean => getModel("MonthModel").hasActiveMineCard();
/** There is a place where it is sold. */
export const offersCard = (): boolean =>
  getModel("ActivityModel")
    .getTreats()
    .some(({ actId }) => actId === CARDS);
