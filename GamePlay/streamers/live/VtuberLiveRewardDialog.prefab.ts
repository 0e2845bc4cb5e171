import { box, label, list } from "#engine/prefab";
import { dialog, rewardStrip } from "#uikit/pieces";

const level = box(
  { w: 296, h: 118 },
  {
    ground: box({ pic: "tex/ui/panel/card", w: 288, h: "fill" }, {}),
    level: label("", "body", { left: 18, w: 76, align: "left", fit: "shrink" }),
    award: rewardStrip({ size: 80, most: 2, left: 92 }),
  },
);

export default dialog(
  "vtuber",
  "VTUBER_LIVE_AWARDS",
  { rows: list({ w: "fill", h: 640, columns: 2, gap: 10 }, level) },
  "odds",
);
