/*
 * Lays out the comparison of two teams: a scale with a pan for each side, and under it a row for
 * each source of power. OtherPlayerPKPowerDialog.ts fills the rows and tips the scale.
 */
import { bar, box, col, label, sprite } from "#engine/prefab";
import { dialog, several } from "#uikit/pieces";
import { pan } from "./parts";

/**
 * Both bars of a row share this size. Each takes 12 + 212 = 224 of the 632, which leaves 184 in
 * the middle for the source's column of 170.
 */
const BAR = { w: 212, h: 36, back: "tex/ui/bar/troughL" } as const;

export default dialog(
  "player",
  "比一比",
  {
    rows: several(
      { dir: "col", w: 632, gap: 2 },
      box(
        { w: "fill", h: 76 },
        {
          ground: sprite("tex/ui/panel/inset", { w: "fill", h: "fill" }),
          bar1: bar("tex/ui/bar/mainL", { ...BAR, left: 12 }),
          bar2: bar("tex/ui/bar/mainL", { ...BAR, right: 12 }),
          value1: label("", "onBar", { left: 24, w: 188, align: "right", fit: "shrink" }),
          value2: label("", "onBar", { right: 24, w: 188, align: "left", fit: "shrink" }),
          _source: col(
            { w: 170, gap: -2 },
            { icon: sprite("", { w: 40, h: 40 }), name: label("", "tiny", { fit: "shrink" }) },
          ),
        },
      ),
    ),
  },
  {
    stall: "tex/card/kitchen",
    h: 380,
    goods: {
      mine: pan({ left: 12, top: 76 }),
      theirs: pan({ left: 402, top: 76 }),
      beam: sprite("tex/card/beam", { top: 68 }),
      _post: sprite("tex/card/post", { top: 54 }),
    },
  },
);
