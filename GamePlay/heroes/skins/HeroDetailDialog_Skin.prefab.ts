/*
 * Lays out the skin page of the hero dialog: a row of cards on top, then the title with its
 * question mark, the note and the gains, and the action button at the foot. Parts inside a group
 * whose name starts with an underscore are still reached directly, as in cell.name or ui.title.
 */
import { box, col, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import { costButton, redDot, several, slip, squareButton } from "#uikit/pieces";
import { statCard } from "../parts";

/**
 * One card of the row. Its width of 188 and the list's gap of 20 and pad of 14 are counted again
 * in PITCH and ENDS of the page's code, so they must change together.
 */
const look = box(
  { w: 188, h: 262 },
  {
    chosen: sprite("tex/ui/cell/chosen", { left: -6, right: -6, top: -6, bottom: -2 }),
    card: box({ w: 188, h: 258, top: 0 }, {}),
    bust: sprite("", { w: 166, h: 230, top: 12 }),
    _strip: box(
      { pic: "tex/ui/card/name", left: 11, right: 11, bottom: 16, h: 46 },
      { name: label("", "light", { w: "fill", fit: "shrink" }) },
    ),
    veil: sprite("tex/ui/card/veil", { left: 0, right: 0, top: 0, bottom: 4 }),
    worn: slip("green", "wornText", "穿戴中", { right: -8, top: -8 }),
    red: redDot({ top: -8, right: -6 }),
  },
);

/**
 * The list's width of 664 is the widest it gets; the page narrows it when there are few cards.
 */
export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    looks: list({ top: -8, w: 664, h: 290, dir: "row", gap: 20, pad: 14 }, look),
    _head: row(
      { left: 28, right: 28, top: 292, h: 76, gap: 16 },
      {
        title: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        tips: squareButton("tex/ui/icon/question", { small: true, color: "second" }),
      },
    ),
    _lines: col(
      { left: 28, right: 28, top: 372, gap: 14 },
      {
        note: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
        gains: several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { gain: statCard() })),
      },
    ),
    _foot: row(
      { left: 28, right: 28, bottom: 0, h: 109, gap: 16 },
      { _back: holder({ w: 84, h: 1 }), action: costButton({ w: "fill", h: 109 }) },
    ),
  },
);
