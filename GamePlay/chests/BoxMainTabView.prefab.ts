/*
 * Lays out the frame around the chest tabs: a floor behind, and a column over it in which `place`
 * gets the height that the tab strip and the main screen's bar leave. With 102 for the strip and
 * 118 for the bar, 220 are taken before `place` gets its share, so raising either makes the tabs'
 * contents lower.
 */
import { box, col, holder, label, prefab } from "#engine/prefab";
import { bubble, subTabs } from "#uikit/pieces";
import { subTabs as tabs } from "./subTabs";

/** The main screen's bar stands below. */
const BOTTOM = 118;
/** Above the stall of each tab. */
const OVER_SCENE = 500;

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
            // Of the treasures, clear of all buttons.
            hint: bubble(
              { tail: "down", tailAt: 150, right: 24, bottom: OVER_SCENE, w: 430, hidden: true },
              { _pad: col({ w: "fill", pad: 20 }, { hintText: label("", "body", { w: "fill" }) }) },
            ),
          },
        ),
        _bottom: holder({ h: BOTTOM }),
      },
    ),
  },
);
