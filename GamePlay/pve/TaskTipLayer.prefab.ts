import { col, label, prefab, row } from "#engine/prefab";
import { itemCell, textBar } from "#uikit/pieces";

export default prefab(
  "common",
  { w: "fill", h: "fill", safe: true },
  {
    panel: row(
      { pic: "tex/ui/panel/stripDone", w: 560, h: 116, top: 130, pad: 14, gap: 14, hidden: true },
      {
        reward: itemCell({ w: 84, h: 84 }),
        _texts: col(
          { w: "fill", gap: 8 },
          { text: label("", "body", { w: "fill", fit: "shrink", align: "left" }), progress: textBar({ w: "fill" }) },
        ),
      },
    ),
  },
);
