/*
 * Lays out a list of league cards, each with a cap, a score and prizes, plus a tag at the corner
 * for the viewer's own league.
 */
import { box, holder, label, list, row, sprite } from "#engine/prefab";
import { dialog, rewardStrip, slip, wares } from "#uikit/pieces";

/**
 * The box is 16 higher than its card, which keeps the cards apart.
 */
const league = box(
  { w: "fill", h: 132 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 116, pad: 16, gap: 16 },
      {
        cap: sprite("", { w: 88, h: 91 }),
        from: label("", "body", { w: 190, align: "left" }),
        _between: holder({ w: "fill", h: 1 }),
        prizes: rewardStrip({ size: 80, most: 2.4 }),
      },
    ),
    here: slip("green", "_here", "我", { left: -2, top: -2 }),
  },
);

export default dialog(
  "rollArena",
  "段位奖励",
  {
    leagues: list({ w: "fill", h: 680 }, league),
    tip: label("", "side", { w: "fill" }),
  },
  { stall: "belt", goods: { wares: wares() } },
);
