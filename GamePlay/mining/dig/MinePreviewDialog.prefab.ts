/*
 * Lays out a dialog with a label over a scrolling list, whose rows each hold a heading, a depth
 * text, a strip of finds and a green slip. The empty labels get their texts when the rows are
 * shown.
 */
import { box, col, label, list, row } from "#engine/prefab";
import { dialog, rewardStrip, slip } from "#uikit/pieces";

const part = box(
  { pic: "tex/ui/panel/card", w: "fill", h: 178 },
  {
    _about: col(
      { left: 20, right: 16, gap: 0, align: "start" },
      {
        _head: row({ gap: 12 }, { name: label("", "heading", { fit: "shrink" }), depth: label("", "side") }),
        finds: rewardStrip({ size: 84, most: 5 }),
      },
    ),
    here: slip("green", "_here", "您在这里", { right: 16, top: 14 }),
  },
);

export default dialog(
  "mineDig",
  "MINER_MAIN_38",
  { _about: label("MINER_MAIN_70", "body"), parts: list({ w: "fill", h: 752, gap: 12 }, part) },
  "busy",
);
