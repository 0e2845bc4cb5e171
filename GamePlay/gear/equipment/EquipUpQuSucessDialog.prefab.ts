/*
 * Lays out the celebration of a risen badge: the enlarged badge with a light, and a panel of
 * before-and-after lines. The box named outside fills the whole view, because the dialog closes on
 * a tap at any place.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { several, shine, sign } from "#uikit/pieces";
import { masterBadge } from "./parts";

/**
 * The arrow is turned a quarter so that it lies along the row, between the old value and the new.
 */
const line = row(
  { w: 440, h: 44, gap: 12 },
  {
    what: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
    before: label("", "value"),
    _up: sprite("tex/ui/mark/up", { w: 30, h: 28, angle: -90 }),
    after: label("", "gain"),
  },
);

export default prefab(
  "equipView",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 190 }),
    _badge: box({ w: 460, h: 400, y: 190 }, { badge: masterBadge({ scale: 1.9 }) }),
    _all: col(
      { w: "fill", gap: 24, y: -160 },
      {
        _sign: sign(""),
        _panel: box(
          { pic: "tex/ui/panel/panel", w: 520 },
          {
            _lines: col({ w: "fill", pad: 32, gap: 12 }, { changes: several({ dir: "col", gap: 6 }, line) }),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
