import { box, col, label, row, sprite } from "#engine/prefab";
import { cardRow, costButton, dialog, says, several, slip } from "#uikit/pieces";

const FACE = 112;
/** Another camp's stand: who comes there, and what it takes to have it today. */
const stand = box(
  { w: 602, h: 146 },
  {
    _card: cardRow(
      { h: "fill", pad: 16, gap: 14 },
      {
        faces: several(
          { gap: 8 },
          box(
            { w: FACE, h: FACE },
            {
              ground: sprite("tex/ui/cell/1", { left: 0, right: 0, top: 0, bottom: -4 }),
              face: sprite("", { left: 4, right: 4, top: 4, bottom: 9 }),
            },
          ),
        ),
        _camp: col(
          { w: "fill", gap: 4 },
          { emblem: sprite("", { w: 56, h: 56 }), camp: label("", "heading", { w: "fill", fit: "shrink" }) },
        ),
        choose: costButton({ w: 170 }),
      },
    ),
    tomorrow: slip("purple", "_tomorrow", "明天", { left: -6, top: -16 }),
  },
);

export default dialog(
  "drawCardView",
  "阵营切换",
  {
    _says: says({
      _who: row(
        { gap: 12 },
        { emblemNow: sprite("", { w: 40, h: 40 }), campNow: label("", "heading", { fit: "shrink" }) },
      ),
      left: label("", "side", { w: "fill" }),
    }),
    stands: several({ dir: "col", gap: 14 }, stand),
  },
  {
    stall: "tex/ui/host/stage",
    goods: {
      // All pictures have the same ground and scale.
      here: several({ bottom: 24, gap: -54 }, box({ w: 218, h: 210 }, { one: sprite("", { w: 218, h: 210 }) })),
    },
  },
);
