/*
 * Lays out a dialog with three tabs above one area 700 high. The day list and the ranking column
 * both fill that area, and the column starts hidden, so whoever drives the dialog shows one and
 * hides the other.
 */
import { box, col, holder, label, list, row } from "#engine/prefab";
import { dialog, rewardStrip, topTabs, wares } from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";
import { taskRow } from "../../../pve/taskParts";

/**
 * The title, tab names and hints carry no text here; the dialog's class sets them as it opens and
 * as pages change.
 */
export default dialog(
  "rollArena",
  "",
  {
    tabs: topTabs(["", "", ""]),
    _lists: box(
      { w: "fill", h: 700 },
      {
        days: list({ w: "fill", h: "fill", gap: 10 }, col({ w: "fill", h: 116 }, { duels: taskRow() })),
        places: col(
          { w: "fill", h: "fill", gap: 16, hidden: true },
          {
            rows: list({ w: "fill", h: "fill" }, rankRewardRow),
            tip: label("", "side", { w: "fill" }),
            _own: row(
              { pic: "tex/ui/panel/lord", w: "fill", h: 112, pad: 18, gap: 14 },
              {
                place: label("", "heading", { w: 190, align: "left", fit: "shrink" }),
                _between: holder({ w: "fill", h: 1 }),
                mine: rewardStrip({ size: 72, most: 4 }),
                nothing: label("", "side", { w: 340, align: "left" }),
              },
            ),
          },
        ),
      },
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
