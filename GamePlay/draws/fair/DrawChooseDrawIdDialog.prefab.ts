import { box, col, label, row, sprite } from "#engine/prefab";
import { costButton, dialog, says, several, slip } from "#uikit/pieces";

/** A camp's stand: who comes there, and what it takes to have it today. */
const stand = box(
  { w: 144, h: 560 },
  {
    stand: box(
      { w: 144, h: 500, bottom: 0 },
      {
        ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
        _who: col(
          { left: 2, right: 2, top: 16, gap: 8 },
          {
            emblem: sprite("", { w: 64, h: 64 }),
            camp: label("", "body", { w: "fill", fit: "shrink" }),
            faces: several(
              { dir: "col", gap: 8 },
              box({ w: 118, h: 118 }, { face: sprite("", { w: "fill", h: "fill" }) }),
            ),
          },
        ),
        today: col(
          { left: 6, right: 6, bottom: 20, gap: 2 },
          { _today: label("今天", "body"), left: label("", "side", { w: "fill", fit: "shrink" }) },
        ),
        choose: costButton({ w: 136, bottom: 10, h: 96 }),
        tomorrow: slip("purple", "_tomorrow", "明天", { top: -18 }),
      },
    ),
  },
);

export default dialog(
  "drawCardView",
  "阵营切换",
  {
    _says: says({ _about: label("CARDDRAW_CAMP_CHANGE_2", "side", { w: "fill" }) }),
    stands: several({ gap: 8 }, stand),
    _room: row({ h: 4 }, {}),
  },
  "ask",
);
