import { box, col, label, list, row } from "#engine/prefab";
import { button, cardRow, dialog, emptyList, itemCell } from "#uikit/pieces";

export default dialog(
  "formationView",
  "ROLL_ARENA_PLACE_25",
  {
    _now: row(
      { w: "fill", gap: 20 },
      { own: itemCell({ w: 104, h: 104 }), worth: label("", "body", { w: 400, align: "left", fit: "shrink" }) },
    ),
    _rides: box(
      { w: "fill", h: 700 },
      {
        rides: list(
          { w: "fill", h: "fill", gap: 10, pad: 8 },
          cardRow(
            { h: 122 },
            {
              thing: itemCell({ w: 92, h: 92 }),
              _about: col(
                { w: "fill", align: "start", gap: 4 },
                {
                  name: label("", "q3", { w: "fill", align: "left", fit: "shrink" }),
                  adds: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                },
              ),
              take: button("佩戴", { size: "S", w: 140 }),
            },
          ),
        ),
        none: emptyList({ who: "fixer" }),
      },
    ),
  },
  "busy",
);
