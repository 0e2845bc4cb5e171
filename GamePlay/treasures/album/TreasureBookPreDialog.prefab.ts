import { col, label, list } from "#engine/prefab";
import { cardRow, dialog, rewardStrip, wares } from "#uikit/pieces";

export default dialog(
  "treasure",
  "升级奖励",
  {
    awards: list(
      { w: "fill", h: 660, gap: 10 },
      cardRow(
        { h: 124, pad: 16 },
        {
          _texts: col(
            { w: "fill", gap: 4, align: "start" },
            {
              level: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
              state: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
          items: rewardStrip({ size: 84 }),
        },
      ),
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
