/*
 * Stacks a holder for the open layer above a bar 166 high with the back button and two tabs. The
 * view puts its layers into place and reads the tabs in the order treasures, skills.
 */
import { box, col, holder, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, barTab } from "#uikit/pieces";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _roof: awning(),
    _all: col(
      { w: "fill", h: "fill" },
      {
        place: holder({ w: "fill", h: "fill" }),
        _bar: box(
          { pic: "tex/ui/tab/bar", w: "fill", h: 166 },
          {
            close: backButton({ left: 24, top: 24 }),
            _tabs: row({ left: 152, w: 496, top: 0, bottom: 0 }, { treasures: barTab(), skills: barTab() }),
          },
        ),
      },
    ),
  },
);
