/*
 * Lays out the pop-up of the appraisal rewards: a total over a list of milestone cards with
 * caption, progress, rewards and claim button.
 */
import { box, label, list, row } from "#engine/prefab";
import { button, dialog, rewardStrip, textBar, wares } from "#uikit/pieces";

/**
 * The right side is 140 wide, as are both the button and the label in it, so only one of them fits
 * at a time.
 */
const milestone = box(
  { pic: "tex/ui/panel/card", w: "fill", h: 148 },
  {
    caption: label("", "heading", { left: 22, top: 16, w: 210, align: "left", fit: "shrink" }),
    progress: textBar({ left: 22, bottom: 24, w: 210 }),
    rewards: rewardStrip({ size: 80, most: 2, left: 234, y: 0 }),
    _right: row(
      { right: 16, w: 140 },
      { claim: button("领取", { size: "S", w: 140 }), done: label("已领取", "gain", { w: 140, fit: "shrink" }) },
    ),
  },
);

export default dialog(
  "drawCardView",
  "鉴宝奖励",
  {
    total: label("", "side", { w: "fill" }),
    milestones: list({ w: "fill", h: 720, gap: 14 }, milestone),
  },
  { stall: "belt", goods: { wares: wares() } },
);
