// What a hero's own item gives, and what it teaches its hero.
import { box, col, label, row, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { statCard } from "../../heroes/parts";

/**
 * Two stat cards stand side by side in each line. showStats() fills every cell through the name
 * stat, which has to stay.
 */
export const itemStats = () =>
  several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { stat: statCard() }));

/**
 * One line for each skill, with badge, text and lock, whose names showSkills() relies on. The
 * badge column keeps a fixed width so that the texts line up, and the label in it shrinks to fit.
 */
export const itemSkills = () =>
  several(
    { dir: "col", w: "fill", gap: 10 },
    row(
      { w: "fill", h: 80, gap: 14 },
      {
        card: row(
          { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 16, gap: 14 },
          {
            _when: box(
              { w: 128, h: 44 },
              {
                badge: box(
                  { pic: "tex/ui/pill/good", w: "fill", h: "fill" },
                  { when: label("", "light", { w: 112, fit: "shrink" }) },
                ),
              },
            ),
            _text: col({ w: "fill", align: "start" }, { text: label("", "side", { w: "fill", align: "left" }) }),
            lock: sprite("tex/ui/mark/lock", { w: 44, h: 44 }),
          },
        ),
      },
    ),
  );
