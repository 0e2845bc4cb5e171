import { col, label } from "#engine/prefab";
import { cardRow, dialog, several } from "#uikit/pieces";
import { campName, campPennant, tierLines } from "./parts";

export default dialog(
  "formationView",
  "阵营加成",
  {
    tips: label("", "side", { w: "fill" }),
    camps: several(
      { dir: "col", w: "fill", gap: 12 },
      cardRow(
        { pad: 14, gap: 16 },
        {
          pennant: campPennant(),
          _about: col({ w: "fill", align: "start", gap: 2 }, { _name: campName(), tiers: tierLines() }),
        },
      ),
    ),
  },
  "explain",
);
