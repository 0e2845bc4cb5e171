/*
 * Puts the large set, an empty room and a three-column grid of sets into one scrolling column,
 * above a masked strip of street that reaches 24 over the list's lower edge.
 */
import { col, holder, mask, prefab, scroll, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { front, set } from "./parts";

export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    rows: scroll(
      { left: 0, right: 0, top: 0, bottom: 166 },
      {
        _all: col(
          { w: "fill" },
          { front: front(), room: holder({ w: "fill", h: 120 }), sets: several({ columns: 3, w: 720 }, set()) },
        ),
      },
    ),
    _street: mask({ left: 0, right: 0, bottom: 0, h: 190 }, { _watchers: sprite("tex/streamers/street", { top: 0 }) }),
  },
);
