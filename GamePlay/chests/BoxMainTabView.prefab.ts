import { box, col, holder, prefab } from "#engine/prefab";
import { subTabs } from "#uikit/pieces";
import { subTabs as tabs } from "./subTabs";

/** The main screen's bar stands below. */
const BOTTOM = 118;

export default prefab(
  "boxView",
  { w: "fill", h: "fill" },
  {
    _floor: box({ pic: "tex/ui/chests/floor", w: "fill", h: "fill" }, {}),
    _all: col(
      { w: "fill", h: "fill", safe: true },
      {
        place: holder({ w: "fill", h: "fill" }),
        strip: box(
          { w: "fill", h: 102 },
          {
            tabs: subTabs(
              tabs.map(({ name }) => name),
              { icons: tabs.map(({ icon }) => icon), left: 16, right: 16 },
            ),
          },
        ),
        _bottom: holder({ h: BOTTOM }),
      },
    ),
  },
);
