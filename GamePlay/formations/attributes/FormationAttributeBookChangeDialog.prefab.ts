import { box, col, label, list, row } from "#engine/prefab";
import { button, cardRow, dialog, emptyList, figure, itemCell } from "#uikit/pieces";

const GARAGE = 340;

export default dialog(
  "formationView",
  "ROLL_ARENA_PLACE_25",
  {
    _rides: box(
      { w: "fill", h: 560 },
      {
        rides: list(
          { w: "fill", h: "fill", gap: 10, pad: 8 },
          cardRow(
            { h: 130 },
            {
              thing: itemCell({ w: 96, h: 96 }),
              _about: col(
                { w: "fill", align: "start", gap: 2 },
                {
                  name: label("", "q3", { w: "fill", align: "left", fit: "shrink" }),
                  adds: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
                  rider: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                },
              ),
              take: button("佩戴", { size: "S", w: 150 }),
            },
          ),
        ),
        none: emptyList("dressing"),
      },
    ),
  },
  {
    stall: "tex/ride/garage",
    h: GARAGE,
    goods: {
      who: figure({ left: 60, w: 220, h: 190, bottom: 62 }),
      own: figure({ right: 60, w: 270, h: 190, bottom: 62 }),
      _sign: row(
        { pic: "tex/ui/pill/night", bottom: 12, h: 48, pad: 22 },
        { worth: label("", "light", { fit: "shrink" }) },
      ),
    },
  },
);
