/*
 * Builds the hero's page on `raisePage`, adding the swap button, hidden at first, and a place on
 * either side for the belongings.
 */
import { button } from "#uikit/pieces";
import { detailTabNames } from "./detailTabs";
import { BELOW_NAME, belonging, raisePage } from "./parts";

export default raisePage(
  detailTabNames,
  {
    // Only of heroes in the team.
    swap: button("无损换人", { color: "second", size: "S", right: 16, top: 122, hidden: true }),
    own: belonging("ownThing", "ownName", { left: 8 }),
    ride: belonging("rideThing", "rideName", { right: 8 }),
  },
  BELOW_NAME,
);
