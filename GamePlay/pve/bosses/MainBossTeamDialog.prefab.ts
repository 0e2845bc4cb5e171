import { box, col, label, row } from "#engine/prefab";
import { button, dialog, heroFace, playerHead, several } from "#uikit/pieces";

const victory = col(
  { pic: "tex/ui/panel/card", w: 602, pad: 16, gap: 12 },
  {
    _who: row(
      { w: "fill", gap: 14 },
      {
        head: playerHead({ w: 80, h: 80 }),
        _texts: col(
          { w: "fill", gap: 2, align: "start" },
          {
            name: label("", "heading", { w: "fill", align: "left", fit: "cut" }),
            what: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        report: button("战报", { color: "second", size: "S", w: 130 }),
      },
    ),
    faces: several({ gap: 4 }, box({ w: 84, h: 90 }, { face: heroFace({ scale: 0.8 }) })),
  },
);

export default dialog("mainBoss", "他们怎么赢的", { records: several({ dir: "col", gap: 16 }, victory) }, "busy");
