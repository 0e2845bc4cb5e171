import { box, col, label, prefab, row } from "#engine/prefab";
import { closeButton } from "#uikit/pieces";
import { shelfRow } from "../parts";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _all: col(
      { w: 688, gap: 18 },
      {
        _close: box({ w: "fill", h: 76 }, { close: closeButton({ right: 0 }) }),
        _suit: shelfRow(),
        _hint: row(
          { pic: "tex/ui/pill/night", h: 44, pad: 24 },
          { _words: label("TREASURE_SUIT_4", "hint", { fit: "shrink" }) },
        ),
      },
    ),
  },
);
