/*
 * Lays out the lent card before a shining light, the panel of slots where it may go, and a button
 * for those who would rather not place it now.
 */
import { box, col, label, prefab } from "#engine/prefab";
import { button, shine } from "#uikit/pieces";
import { slots } from "../../treasures/parts";
import { lentCard } from "./parts";

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { gap: 56 },
      {
        _stage: box({ w: 208, h: 476 }, { _light: shine(), _lent: lentCard() }),
        _slots: col(
          { pic: "tex/ui/panel/panel", w: 680, pad: 26, gap: 18 },
          { _word: label("放进哪个格子？", "heading", { w: 600, fit: "shrink" }), slots: slots() },
        ),
        quit: button("先不用", { color: "second", w: 260 }),
      },
    ),
  },
);
