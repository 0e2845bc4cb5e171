/*
 * Lays out the dialog of album rewards: a list with one box as the pattern of its rows, and the
 * wares on the stall. The labels start empty; TreasureBookPreDialog.ts fills them and shows either
 * the state or the button in a row.
 */
import { box, col, label, list, row } from "#engine/prefab";
import { button, dialog, rewardStrip, wares } from "#uikit/pieces";

/**
 * The dialog's code reaches level, state, items and take straight from the cell, although they are
 * nested here, so these names must stay in step with it.
 */
export default dialog(
  "treasure",
  "升级奖励",
  {
    awards: list(
      { w: "fill", h: 660, gap: 10 },
      box(
        { w: "fill", h: 124 },
        {
          ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
          _line: row(
            { w: "fill", h: "fill", pad: 16, gap: 10 },
            {
              _texts: col(
                { w: "fill", gap: 4, align: "start" },
                {
                  level: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                  state: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                },
              ),
              items: rewardStrip({ size: 76 }),
              take: button("领取", { size: "S", w: 132 }),
            },
          ),
        },
      ),
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
