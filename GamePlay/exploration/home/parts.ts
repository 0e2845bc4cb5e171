// What the start of an adventure shows: who feels at home in this season.
import type { Place } from "#engine/data";
import { box, label } from "#engine/prefab";
import { heroFace, several } from "#uikit/pieces";

/** Each with what they gain; `showFavourites` fills it. */
export const favourites = (columns: number, o: Place = {}) =>
  several(
    { columns, gap: 12, ...o },
    box(
      { w: 96, h: 122 },
      {
        face: heroFace({ w: 92, h: 92, top: 0 }),
        _plate: box(
          { pic: "tex/ui/pill/good", bottom: 0, w: 92, h: 36 },
          { more: label("", "badge", { w: 80, fit: "shrink" }) },
        ),
      },
    ),
  );
