/*
 * Lays out the dialog that lists the handbook's awards. The `awards` list has one row as its
 * pattern, with texts at the left, items and a tick at the right; `HeroBookDialog` fills it for
 * each award.
 */
import { col, label, list, row, sprite } from "#engine/prefab";
import { cardRow, dialog, rewardStrip, wares } from "#uikit/pieces";

/**
 * Names without an underscore are the ones `HeroBookDialog` reaches through `ui`, `wares` in the
 * stall among them, so renaming one means changing it there too.
 */
export default dialog(
  "heroesView",
  "图鉴奖励",
  {
    _how: label("点英雄身上的瓶盖，攒满就升级。", "body", { w: "fill" }),
    awards: list(
      { w: "fill", h: 600, gap: 10 },
      cardRow(
        { h: 132, pad: 16 },
        {
          _texts: col(
            { w: "fill", gap: 4, align: "start" },
            {
              _head: row(
                { w: "fill", gap: 12 },
                {
                  level: label("", "heading", { fit: "shrink" }),
                  state: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                },
              ),
              atk: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              hp: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
          items: rewardStrip({ size: 84 }),
          done: sprite("tex/ui/mark/tick", { w: 52, h: 52 }),
        },
      ),
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
