/*
 * Lays out the page for somebody else's hero: growth sheet, gear cells, own item on the left and
 * ride on the right. OtherHeroDetailDialog fills the pieces by these keys, so both must change
 * together.
 */
import { box, col, label } from "#engine/prefab";
import { itemCell, several } from "#uikit/pieces";
import { BELOW_NAME, belonging, personPage } from "../detail/parts";
import { growthSheet } from "../parts";

export default personPage(
  {
    sheet: growthSheet({ left: 28, right: 28, top: 84 }),
    // Beside the way back.
    gear: several(
      { right: 28, bottom: 44, gap: 14 },
      col(
        { w: 122, gap: 4 },
        {
          _piece: box({ w: 96, h: 96 }, { piece: itemCell({ w: 96, h: 96 }) }),
          worth: label("", "gain", { w: "fill", fit: "shrink" }),
        },
      ),
    ),
  },
  { own: belonging("ownThing", "ownName", { left: 8 }), ride: belonging("rideThing", "rideName", { right: 8 }) },
  BELOW_NAME,
);
