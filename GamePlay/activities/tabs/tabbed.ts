import { box, holder, list, prefab, sprite } from "#engine/prefab";
import { backButton, barTab } from "#uikit/pieces";

/** The chosen tab rises so far over the bar. */
const RISE = 24;

/** A page, and below it the way back and the tabs of all pages. */
export const tabbed = <G extends string = "activity">(group = "activity" as G) =>
  prefab(
    group,
    { w: "fill", h: "fill" },
    {
      // Until the page has its own pictures.
      _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
      page: holder({ left: 0, right: 0, top: 0, bottom: 166 }),
      _bar: box(
        { pic: "tex/ui/tab/bar", left: 0, right: 0, bottom: 0, h: 166 },
        {
          close: backButton({ left: 16, top: 24 }),
          tabs: list(
            { left: 120, right: 0, top: -RISE, bottom: 0, dir: "row" },
            box({ w: 150, h: "fill" }, { tab: barTab({ w: "fill", h: 166, top: RISE }) }),
          ),
        },
      ),
    },
  );
