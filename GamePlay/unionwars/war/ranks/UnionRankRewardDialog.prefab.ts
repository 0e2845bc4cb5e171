import { holder, label, list, row } from "#engine/prefab";
import { dialog, rewardStrip, wares } from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";

export default dialog(
  "union",
  "赛季奖品",
  {
    tip: label("", "side", { w: "fill" }),
    rows: list({ w: "fill", h: 640 }, rankRewardRow),
    _own: row(
      { pic: "tex/ui/panel/lord", w: "fill", h: 112, pad: 18, gap: 14 },
      {
        place: label("", "heading", { w: 190, align: "left", fit: "shrink" }),
        _between: holder({ w: "fill", h: 1 }),
        mine: rewardStrip({ size: 72, most: 4 }),
      },
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
