/*
 * Lays out the equipment tab: the gear wall, the bonuses for a complete set and a foot with the
 * seat's buttons. The foot begins with an empty holder, which keeps its place free within the row.
 */
import { box, col, holder, label, prefab, row } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { gearWall, seatButtons } from "./parts";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    wall: gearWall({ top: 8 }),
    _bonus: col(
      { top: 270, w: 230, gap: 6 },
      {
        _word: label("四件齐全", "side", { w: "fill", fit: "shrink" }),
        bonus: several({ dir: "col" }, box({ w: 230, h: 38 }, { gives: label("", "gain", { w: 230, fit: "shrink" }) })),
        _rule: label("装备属于工位，谁坐上来谁穿", "side", { w: "fill" }),
      },
    ),
    _foot: row(
      { left: 28, right: 28, bottom: 0, h: 109, gap: 16 },
      // The page's way back stands here.
      { _back: holder({ w: 84, h: 1 }), ...seatButtons(460) },
    ),
  },
);
