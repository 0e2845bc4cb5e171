/*
 * Lays out the rebate page: a figure and a title in a room, a receipt with total, lines and gifts,
 * and a button below. The layer fills the parts without an underscore by name; texts start empty
 * and the tick starts hidden.
 */
import { box, label, prefab, sprite } from "#engine/prefab";
import { button, figure, receipt, rewardStrip, several, sign } from "#uikit/pieces";
import { room } from "../../activities/room";

/**
 * Goes to both `room` and the top of `_table`, so the two stay in line when it changes.
 */
const EDGE = 520;
const { _wall, _light, _cloth, _edge } = room(EDGE, [360, 360]);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _wall,
    _light,
    host: figure({ top: 140, w: 400, h: 390 }),
    _title: sign("CHARGERETURN_TITLE", { top: 44 }),
    _cloth,
    _edge,
    _table: box(
      { left: 0, right: 0, top: EDGE, bottom: 150 },
      {
        _paid: receipt({
          total: label("", "heading", { w: "fill", fit: "shrink" }),
          lines: several(
            { dir: "col", gap: 10 },
            box({ w: 580, h: 40 }, { line: label("", "body", { w: "fill", fit: "shrink" }) }),
          ),
          _prize: box(
            { w: 580, h: 168 },
            {
              gifts: rewardStrip({ size: 140, most: 2.4 }),
              taken: sprite("tex/ui/mark/tick", { w: 96, h: 96, right: 20, hidden: true }),
            },
          ),
        }),
      },
    ),
    take: button("领取", { size: "L", w: 400, bottom: 44 }),
  },
);
