/*
 * Lays out the notice that enemies have grown: a figure, the old and the new level on two discs
 * with an arrow between them, and a list of gains.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { dialog, figure, several } from "#uikit/pieces";

/**
 * The pattern for one line of `gains`, repeated for each text the dialog passes in.
 */
const gain = row(
  { pic: "tex/ui/panel/card", w: 560, h: 70, pad: 24 },
  { what: label("", "body", { w: "fill", align: "left", fit: "shrink" }), more: label("", "lack") },
);
export default dialog("exploration", "敌方士气提升", {
  _who: box({ w: "fill", h: 220 }, { angry: figure({ w: 300, h: 220 }) }),
  _level: row(
    { gap: 22 },
    {
      _from: box({ w: 76, h: 80 }, { _d: sprite("tex/bosses/disc", { w: 76, h: 80 }), levelLb1: label("", "value") }),
      _to: sprite("tex/ui/mark/up", { angle: -90, w: 40, h: 36 }),
      _now: box({ w: 92, h: 96 }, { _d: sprite("tex/bosses/disc", { w: 92, h: 96 }), levelLb2: label("", "lack") }),
    },
  ),
  _gains: col({ gap: 10 }, { gains: several({ dir: "col", gap: 10 }, gain) }),
});
