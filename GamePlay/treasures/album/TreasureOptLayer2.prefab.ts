/*
 * Lays out the album page: a card with the badge, progress and next gifts on top, and the shelves
 * of treasures filling the rest. The badge carries the shake clip, which swings for half a second
 * and rests until 1.8 before it loops. TreasureOptLayer2.ts starts and stops it, and fills the
 * empty labels and pictures.
 */
import type { Clips } from "#engine/clip";
import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import { redDot, rewardStrip, textBar } from "#uikit/pieces";
import { shelfRow } from "../parts";

/** Something in it wants to get out. */
const shake: Clips = {
  shake: {
    loop: true,
    tracks: {
      "": {
        angle: [
          [0, 0],
          [0.08, 5],
          [0.24, -5],
          [0.4, 4],
          [0.5, 0],
          [1.8, 0],
        ],
      },
    },
  },
};

/**
 * On the card, 692 wide, _next runs from 176 to 676 and special covers 426 to 676. That leaves 250
 * on the left for the gifts, where three of 66 take 198 before gaps. Inside special, 64 for the
 * icon, a gap of 6 and 160 for the words make 230 of its 250, so widening one of these needs room
 * from another.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill", gap: 8 },
      {
        _top: box(
          { pic: "tex/ui/panel/card", w: 692, h: 200 },
          {
            badge: box(
              { left: 18, top: 22, w: 140, h: 150, clips: shake },
              {
                glow: sprite("tex/ui/fx/glow", { w: 196, h: 196, hidden: true }),
                _book: sprite("tex/treasure/album"),
                level: label("", "levelOnCard", { bottom: 8, x: 12 }),
                due: redDot({ top: -4, right: -4 }),
              },
            ),
            _next: col(
              { left: 176, right: 16, top: 18, gap: 6, align: "start" },
              {
                exp: textBar({ w: "fill", color: "main" }),
                nextWord: label("下一等级获得", "side", { w: "fill", align: "left", fit: "shrink" }),
                _gifts: box({ w: "fill", h: 100 }, { gifts: rewardStrip({ size: 66, most: 3, left: -14 }) }),
              },
            ),
            special: row(
              { pic: "tex/ui/panel/inset", right: 16, bottom: 16, w: 250, h: 92, gap: 6 },
              {
                specialIcon: sprite("", { w: 64, h: 64 }),
                _words: col(
                  { w: 160, gap: 0, align: "start" },
                  {
                    when: label("", "tiny", { w: 160, align: "left", fit: "shrink" }),
                    what: label("", "tiny", { w: 160, align: "left", fit: "shrink" }),
                  },
                ),
              },
            ),
          },
        ),
        shelves: list({ w: "fill", h: "fill", gap: 14, pad: 16 }, shelfRow()),
      },
    ),
  },
);
