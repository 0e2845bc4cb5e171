import type { Place } from "#engine/data";
import { box, label, row, sprite } from "#engine/prefab";
import { bubble, itemCell, qualityMark } from "#uikit/pieces";

/** The tub of ice with whoever waits in it. Its middle stands on the table's edge. */
export const tub = (o: Place = {}) =>
  box(
    { w: 420, h: 0, ...o },
    {
      _behind: sprite("tex/week/tubBehind", { y: 80 }),
      who: sprite(""),
      _tub: sprite("tex/week/tub", { y: 80 }),
      label: box(
        { pic: "tex/ui/pill/night", y: 44, w: 236, h: 48 },
        {
          prize: label("", "light", { left: 14, right: 14, fit: "shrink" }),
          kind: qualityMark({ right: -64, top: -52, angle: 6 }),
        },
      ),
    },
  );
export const call = (o: Place) =>
  bubble({ h: 72, tail: "down", tailAt: 20, ...o }, { _pad: row({ pad: 22 }, { says: label("", "body") }) });

/** A day of the pizza, around its middle. */
export const slice = () =>
  box(
    { w: 0, h: 0 },
    {
      dough: sprite(""),
      spot: box({ w: 140, h: 140 }, { art: sprite(""), gift: itemCell({ w: 96, h: 96 }) }),
      disc: sprite(""),
      day: label("", "value"),
    },
  );
