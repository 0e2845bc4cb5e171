/*
 * Lays out the frame of the championship: floor, sky and crowd behind, a holder that the pages
 * fill, and the tabs with the back button along the foot. The four labels stand in the order of
 * the view's own list of tabs.
 */
import { box, holder, mask, prefab, row, sprite } from "#engine/prefab";
import { backButton, subTabs } from "#uikit/pieces";
import { CROWD, SKY } from "./board/heights";
import { crowd } from "./board/parts";

export default prefab(
  "rollWar",
  { w: "fill", h: "fill" },
  {
    floor: sprite("tex/arena/floor", { left: 0, right: 0, top: SKY - 20, bottom: 0, tiled: true }),
    sky: mask({ left: 0, right: 0, top: 0, h: SKY }, { _halves: sprite("tex/championship/sky", { top: 0 }) }),
    _crowd: box({ w: "fill", h: "fill", safe: true }, { crowd: crowd({ top: CROWD }) }),
    layers: holder({ left: 0, right: 0, top: 0, bottom: 0 }),
    _edge: box(
      { w: "fill", h: "fill", safe: true },
      {
        _foot: row(
          { left: 16, right: 16, bottom: 0, h: 92, gap: 12 },
          { close: backButton(), tabs: subTabs(["大厅", "竞猜", "我的比赛", "赛程"]) },
        ),
      },
    ),
  },
);
