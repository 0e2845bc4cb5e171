import { box, col, label, row, sprite } from "#engine/prefab";
import { costButton, dialog, says, several, slip } from "#uikit/pieces";

const FACE = 112;
/** A camp's stand: who comes there, and what it takes to have it today. */
const stand = box(
  { w: 602, h: 148 },
  {
    ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
    _line: row(
      { w: "fill", h: "fill", pad: 16, gap: 14 },
      {
        faces: several({ gap: 4 }, box({ w: FACE, h: FACE }, { face: sprite("", { w: "fill", h: "fill" }) })),
        _camp: col(
          { w: "fill", gap: 6 },
          { emblem: sprite("", { w: 60, h: 60 }), camp: label("", "heading", { w: "fill", fit: "shrink" }) },
        ),
        _end: box(
          { w: 166, h: 101 },
          {
            today: col({ gap: 2 }, { _today: label("今天", "heading"), left: label("", "sideValue") }),
            choose: costButton({ w: 166 }),
          },
        ),
      },
    ),
    tomorrow: slip("purple", "_tomorrow", "明天", { left: -6, top: -10 }),
  },
);

export default dialog(
  "drawCardView",
  "阵营切换",
  {
    _says: says({ _about: label("CARDDRAW_CAMP_CHANGE_2", "side", { w: "fill" }) }),
    stands: several({ dir: "col", gap: 12 }, stand),
  },
  "ask",
);
