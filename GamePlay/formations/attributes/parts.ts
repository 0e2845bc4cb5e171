// The pages about what heroes bring along: a line for each, and with whom to trade it.
import { box, col, label, list, prefab, row } from "#engine/prefab";
import { button, cardRow, emptyList, heroFace, itemCell, several } from "#uikit/pieces";

const TEAM = 6;
const [LINE, GAP, HINT] = [106, 6, 36];
export const PAGE = HINT + GAP + TEAM * (LINE + GAP);
const GEAR = 50;

export const tradePage = () =>
  prefab(
    "formationView",
    { w: "fill", h: "fill" },
    {
      _all: col(
        { w: "fill", top: 0, gap: GAP },
        {
          hint: label("", "side", { w: "fill", h: HINT, fit: "shrink" }),
          crew: list(
            { w: "fill", h: TEAM * (LINE + GAP), gap: GAP },
            box(
              { w: "fill", h: LINE },
              {
                card: cardRow(
                  { h: LINE, pad: 9, gap: 16 },
                  {
                    face: heroFace({ w: 88, h: 88 }),
                    _about: col(
                      { w: "fill", align: "start", gap: 2 },
                      {
                        name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                        growth: label("", "side"),
                        gear: several(
                          { gap: 8 },
                          row({ gap: 10 }, { piece: itemCell({ w: GEAR, h: GEAR }), what: label("", "side") }),
                        ),
                      },
                    ),
                    trade: button("", { size: "S", w: 150 }),
                  },
                ),
              },
            ),
          ),
        },
      ),
      none: emptyList({ who: "fixer" }),
    },
  );
