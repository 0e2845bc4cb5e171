/*
 * Lays out the prize dialog: three pages lie on one another in a box 620 high, under tabs for
 * points, places and the player's own street. The dialog's code shows one page at a time by the
 * tab's index, so the order of the tabs must fit its constants.
 */
import { box, col, holder, label, list, rich, row, sprite } from "#engine/prefab";
import { dialog, rewardStrip, topTabs, wares } from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";

/**
 * The empty holder takes the width left over and so pushes the prizes to the right edge.
 */
const raceRow = row(
  { pic: "tex/ui/panel/card", w: "fill", h: 104, pad: 14, gap: 14 },
  {
    des: label("", "body", { w: 250, align: "left", fit: "shrink" }),
    _between: holder({ w: "fill", h: 1 }),
    prizes2: rewardStrip({ size: 72, most: 3.4 }),
  },
);

export default dialog(
  "rollWar",
  "赛事奖励",
  {
    tabs: topTabs(["积分", "名次", "本街"]),
    _page: box(
      { w: "fill", h: 620 },
      {
        race: list({ w: "fill", h: "fill", gap: 10 }, raceRow),
        places: list({ w: "fill", h: "fill" }, rankRewardRow),
        server: col(
          { pic: "tex/ui/panel/inset", w: "fill", h: "fill", gap: 24, pad: 40 },
          {
            _who: box({ w: 300, h: 250 }, { _hero: sprite("tex/hero/boxer", { w: 300, h: 300, bottom: 0 }) }),
            cheer: label("", "heading", { w: 500 }),
            des1: rich("", { style: "body", w: 500, align: "centre" }),
            des2: rich("", { style: "body", w: 500, align: "centre" }),
          },
        ),
      },
    ),
    tip: label("", "side", { w: "fill" }),
  },
  { stall: "belt", goods: { wares: wares() } },
);
