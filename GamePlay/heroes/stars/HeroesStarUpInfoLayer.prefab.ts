/*
 * Lays out the details of one raised hero on a panel over a dark background: the star card, the
 * step, the table of changes and the skills. `bg` fills the view behind the panel and takes the
 * closing tap. The table is the piece that the stage dialogs use, so showChanges can fill it here
 * too. The panel fixes its width alone, as the number of skill rows, each 160 high, varies.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { several, skillIcon } from "#uikit/pieces";
import { changes, step } from "../stages/parts";
import { starCard } from "./parts";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    bg: box({ w: "fill", h: "fill" }, { _dark: sprite("tex/ui/panel/shade", { w: "fill", h: "fill", opacity: 170 }) }),
    _panel: box(
      { pic: "tex/ui/panel/panel", w: 660 },
      {
        _lines: col(
          { w: "fill", pad: 30, gap: 16 },
          {
            who: starCard({ w: 380 }),
            _step: step(),
            ...changes(),
            skills: several(
              { dir: "col", w: "fill", gap: 10 },
              row(
                { w: "fill", h: 160, gap: 16 },
                {
                  skill: skillIcon(),
                  _texts: col(
                    { w: "fill", gap: 6, align: "start" },
                    {
                      skillName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                      levels: label("", "gain"),
                      what: label("", "side", { w: "fill", align: "left" }),
                    },
                  ),
                },
              ),
            ),
          },
        ),
      },
    ),
  },
);
