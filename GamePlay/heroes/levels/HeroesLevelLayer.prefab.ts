import { box, col, list, prefab } from "#engine/prefab";
import { divider } from "#uikit/pieces";
import { emptySeat, growthRow } from "../parts";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _paper: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: 0, bottom: 0 }, {}),
    _all: col(
      { left: 28, right: 28, top: 18, bottom: 20, gap: 8 },
      {
        lord: growthRow({ pic: "tex/ui/panel/lord" }),
        _seated: divider("seated"),
        heroes: list(
          { w: "fill", h: "fill", gap: 12 },
          box({ w: "fill", h: 136 }, { hero: growthRow({ top: 0 }), free: emptySeat({ top: 0, hidden: true }) }),
        ),
      },
    ),
  },
);
