import { box, col, holder, prefab, sprite } from "#engine/prefab";
import { awning, subTabs } from "#uikit/pieces";
import { subTabNames } from "./subTabs";

/** The main screen's bars stand above and below. */
const TOP = 70;
const BOTTOM = 118;

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _all: col(
      { w: "fill", h: "fill", safe: true },
      {
        _top: holder({ h: TOP }),
        place: holder({ w: "fill", h: "fill" }),
        _tabs: box({ w: "fill", h: 92 }, { tabs: subTabs(subTabNames, { left: 16, right: 16 }) }),
        _bottom: holder({ h: BOTTOM }),
      },
    ),
    // Also over scenes that reach up to the edge.
    _roof: awning(),
  },
);
