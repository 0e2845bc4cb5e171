import type { Place } from "#engine/data";
import { box, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { wonder } from "../../treasures/parts";

/** The best of a room on their shelf: `showExhibits` fills it. */
export const exhibits = (h: number, o: Place = {}) =>
  box(
    { w: "fill", h, ...o },
    {
      niche: box({ pic: "tex/treasure/niche", left: 8, right: 8, top: 0, bottom: 14 }, {}),
      _top: box({ pic: "tex/treasure/top", left: 0, right: 0, top: -12, h: 30 }, {}),
      _board: box({ pic: "tex/treasure/shelf", left: 0, right: 0, bottom: 0, h: 34 }, {}),
      guests: several({ h: "fill", gap: 4 }, box({ w: 148, h }, { guest: wonder({ w: 140, top: 14, bottom: 25 }) })),
      lock: sprite("tex/ui/mark/lock", { w: 84, h: 84, y: 4 }),
    },
  );
