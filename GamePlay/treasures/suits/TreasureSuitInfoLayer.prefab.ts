/*
 * Lays out the shelf of a suit with a roof, a sign and a close button, and a line of rules below.
 * `_room` keeps 62 free above the shelf for the roof, and `outside` fills the screen to take a
 * closing tap.
 */
import { box, col, holder, label, prefab, row } from "#engine/prefab";
import { closeButton, roof, sign } from "#uikit/pieces";
import { shelfRow } from "../parts";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _all: col(
      { w: 688, gap: 18 },
      {
        _suit: box(
          { w: "fill" },
          {
            _shelf: col({ w: "fill" }, { _room: holder({ h: 62 }), _suit: shelfRow() }),
            _roof: roof(15, { top: 0 }),
            _sign: sign("整套宝物", { top: -26 }),
            close: closeButton({ right: -8, top: -22 }),
          },
        ),
        _hint: row(
          { pic: "tex/ui/pill/night", h: 44, pad: 24 },
          { _words: label("TREASURE_SUIT_4", "hint", { fit: "shrink" }) },
        ),
      },
    ),
  },
);
