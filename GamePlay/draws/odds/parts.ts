// What a page of odds is written with.
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { itemCell, several } from "#uikit/pieces";

/** Inside a card, with the gaps between its columns. */
const ROOM = 568;
const GAP = 8;

/** The chances of a group, and below them everything that is in it. Long names want fewer columns. */
export const oddsList = (h: number, columns: 3 | 4 = 4) =>
  list(
    { w: "fill", h, gap: 14 },
    col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 16, gap: 12 },
      {
        _head: row(
          { w: "fill", h: 40, gap: 10 },
          {
            group: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
            whole: label("", "body"),
            bits: sprite("tex/ui/item/puzzle", { w: 32, h: 32 }),
            pieces: label("", "side"),
          },
        ),
        things: several(
          { w: "fill", columns, gap: GAP },
          box(
            { w: (ROOM - (columns - 1) * GAP) / columns, h: 138 },
            {
              thing: itemCell({ w: 100, h: 100, top: 2 }),
              thingName: label("", "tiny", { left: 0, right: 0, bottom: 0, fit: "shrink" }),
            },
          ),
        ),
      },
    ),
  );
