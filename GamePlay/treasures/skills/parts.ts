// A skill that can be chosen, on a card of its own.
import { box, col, label, rich, row, sprite } from "#engine/prefab";
import { cardRow, skillButton, slip } from "#uikit/pieces";

export const skillCard = () =>
  box(
    { w: "fill" },
    {
      chosen: box({ pic: "tex/treasure/ring", left: -8, right: -8, top: -8, bottom: -8, hidden: true }, {}),
      card: cardRow(
        { pad: 18, gap: 18 },
        {
          tile: skillButton({ w: 104, h: 104 }),
          _about: col(
            { w: "fill", gap: 6, align: "start" },
            {
              _head: row(
                { w: "fill", gap: 10 },
                {
                  name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
                  kind: box(
                    { pic: "tex/ui/pill/red", h: 36 },
                    { _pad: row({ pad: 12 }, { kindWord: label("", "tinyLight") }) },
                  ),
                },
              ),
              from: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              does: rich("", { w: "fill", style: "side", theme: "light" }),
            },
          ),
        },
      ),
      place: row(
        { pic: "tex/ui/pill/yellow", h: 44, pad: 12, left: 8, top: -10, gap: 4, hidden: true },
        { _tick: sprite("tex/ui/mark/tick", { w: 28, h: 28 }), placeWord: label("", "tiny") },
      ),
      fresh: slip("red", "_fresh", "新", { right: -6, top: -10 }),
    },
  );
