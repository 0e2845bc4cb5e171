/*
 * Lays out the boss reward dialog: two gift strips side by side, a ranked list below them, and a
 * separate card for the player's own place. Wd4_8 fills it by key, and reads parts nested under
 * keys with a leading underscore straight from its ui.
 */
import { box, col, holder, label, list, row, sprite } from "#engine/prefab";
import { cardRow, dialog, rewardStrip, wares } from "../../pieces";

const gifts = () => rewardStrip({ size: 76, most: 3 });
/**
 * The medal and the rank text share one box because Wd4_8 shows one or the other, never both.
 */
const rankRow = cardRow(
  { h: 104, pad: 12 },
  {
    _rank: box(
      { w: 110, h: 80 },
      { medal: sprite("", { w: 72, h: 72 }), rank: label("", "value", { w: 110, fit: "shrink" }) },
    ),
    _between: holder({ w: "fill", h: 1 }),
    prizes: rewardStrip({ size: 72, most: 4.6 }),
  },
);

export default dialog(
  "globalPrefab",
  "排名奖励",
  {
    _two: row(
      { w: "fill", gap: 12, align: "start" },
      {
        _part: col({ w: "fill", gap: 6 }, { taking: label("", "side"), part: gifts() }),
        _kill: col({ w: "fill", gap: 6 }, { killing: label("", "side"), kill: gifts() }),
      },
    ),
    ranks: list({ w: "fill", h: 448, gap: 10 }, rankRow),
    _mine: cardRow(
      { pic: "tex/ui/panel/lord", h: 104, pad: 12 },
      {
        myRank: label("", "value", { w: 110, fit: "shrink" }),
        none: label("", "body", { w: "fill" }),
        between: holder({ w: "fill", h: 1 }),
        mine: rewardStrip({ size: 72, most: 4.6 }),
      },
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
