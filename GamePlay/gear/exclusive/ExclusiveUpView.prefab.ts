/*
 * Lays out the page on which a hero's own item is woken up and raised: stats, skills, price and
 * button stacked in one column, with the item and a help button placed apart from it. The view
 * reads nested names such as needName or thing straight from its ui, so a name has to change here
 * and there together.
 */
import { box, col, holder, label, row, sprite } from "#engine/prefab";
import { costButton, itemCell, squareButton, textBar } from "#uikit/pieces";
import { personPageOf } from "../../heroes/detail/parts";
import { step } from "../../heroes/stages/parts";
import { itemSkills, itemStats } from "./parts";

/**
 * The empty _rest takes up the spare height and so pushes price and button to the bottom.
 */
export default personPageOf(
  "exclusive",
  {
    _lines: col(
      { left: 28, right: 28, top: 76, bottom: 48, gap: 10 },
      {
        stats: itemStats(),
        skills: itemSkills(),
        _rest: holder({ w: "fill", h: "fill" }),
        price: row(
          { w: "fill", h: 84, gap: 16 },
          {
            need: itemCell({ w: 84, h: 84 }),
            _have: col(
              { w: "fill", gap: 8, align: "start" },
              {
                needName: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                have: textBar({ w: "fill" }),
              },
            ),
            levels: step(),
          },
        ),
        _foot: row(
          { w: "fill", h: 109, gap: 16 },
          { _back: holder({ w: 84, h: 1 }), action: costButton({ w: "fill", h: 109 }) },
        ),
      },
    ),
  },
  {
    help: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 16, top: 122 }),
    _thing: box(
      { w: 250, h: 250, right: 30, bottom: 70 },
      { _glow: sprite("tex/ui/fx/glow", { w: 310, h: 310 }), thing: sprite("", { w: 250, h: 250 }) },
    ),
  },
);
