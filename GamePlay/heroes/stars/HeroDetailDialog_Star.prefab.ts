/*
 * Lays out the star tab as one column: the fragments held, then either `next` or `full`, then the
 * button. `full` starts hidden, and the tab's draw shows just one of the two, so they share the
 * same place. `next` spreads in the stage pieces, which showStage fills for stars as it does for
 * stages. `_rest` takes the free height and so keeps the button at the bottom.
 */
import { box, col, holder, label, prefab, row } from "#engine/prefab";
import { costButton, itemCell, several, skillIcon, textBar } from "#uikit/pieces";
import { statCard } from "../parts";
import { changes, gift, step } from "../stages/parts";

/**
 * In the foot, the empty holder of 84 and the gap of 16 make the button start 100 from the row's
 * left edge.
 */
export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { left: 28, right: 28, top: 8, bottom: 0, gap: 8 },
      {
        _chips: row(
          { w: "fill", h: 96, gap: 20 },
          {
            chip: itemCell({ w: 96, h: 96 }),
            _have: col(
              { w: "fill", gap: 8, align: "start" },
              {
                chipName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                have: textBar({ w: "fill" }),
              },
            ),
          },
        ),
        next: col({ w: "fill", gap: 8 }, { _step: step(), ...changes(), _gift: gift() }),
        full: col(
          { w: "fill", gap: 16, hidden: true },
          {
            _words: box(
              { pic: "tex/ui/panel/inset", w: "fill", h: 64 },
              { _joke: label("星星摘满了，天上都不够了", "body", { w: 620, fit: "shrink" }) },
            ),
            gains: several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { gain: statCard() })),
            skills: several({ w: "fill", gap: 20 }, box({}, { icon: skillIcon() })),
          },
        ),
        _rest: holder({ w: "fill", h: "fill" }),
        _foot: row(
          { w: "fill", h: 109, gap: 16 },
          { _back: holder({ w: 84, h: 1 }), action: costButton({ w: "fill", h: 109 }) },
        ),
      },
    ),
  },
);
