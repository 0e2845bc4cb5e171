/*
 * Lays out a dialog that sets the current master badge beside the next one, with the bonuses, the
 * condition and the pieces below. The changing texts start empty; the dialog class fills them
 * through the keys of this tree, so a renamed key must change there as well.
 */
import { bar, box, col, label, rich, row, sprite } from "#engine/prefab";
import { dialog, several } from "#uikit/pieces";
import { bonusLine } from "../bonusLine";
import { gearTile, masterBadge } from "./parts";

/**
 * A piece's tick starts hidden and shares its box with the progress bar.
 */
export default dialog(
  "equipView",
  "装备大师",
  {
    des: rich("", { w: "fill", align: "centre", style: "body" }),
    _badges: row(
      { gap: 24 },
      {
        now: masterBadge(),
        arrow: sprite("tex/ui/mark/up", { w: 52, h: 50, angle: -90 }),
        next: masterBadge(),
      },
    ),
    _bonus: box(
      { pic: "tex/ui/panel/inset", w: "fill" },
      { bonus: several({ w: "fill", dir: "col", pad: 22, gap: 4 }, bonusLine) },
    ),
    how: label("", "side", { w: "fill", fit: "shrink" }),
    pieces: several(
      { gap: 18 },
      col(
        { w: 132, gap: 10 },
        {
          ...gearTile("tile", "thing", 112),
          _ready: box(
            { w: 128, h: 36 },
            {
              done: bar("tex/ui/bar/goodM", { w: 128, h: 28, back: "tex/ui/bar/troughM" }),
              tick: sprite("tex/ui/mark/tick", { w: 52, h: 52, hidden: true }),
            },
          ),
        },
      ),
    ),
  },
  "proud",
);
