// What the crowd shouts: two at a time over their heads, and a pull brings back the earlier ones.
import { pictureOf } from "#content/itemPicture";
import { BUN_CHIPS } from "#content/items";
import type { Place } from "#engine/data";
import { box, col, edit, label, list, row, sprite } from "#engine/prefab";
import { bubble, button } from "#uikit/pieces";

/** The tomato stands between two bubbles. */
const [BUBBLE, TOMATO, EDGE] = [226, 236, 16];
/** Longer ones are no shouts. */
const LETTERS = 30;

export const shouts = (o: Place = {}) =>
  list(
    { left: 0, right: 0, h: 180, dir: "row", gap: TOMATO, pad: EDGE, pages: true, ...o },
    box(
      { w: BUBBLE, h: 148 },
      {
        shout: bubble(
          { left: 0, right: 0, bottom: 30, tail: "down" },
          {
            _words: col(
              { left: 18, right: 14, top: 8, bottom: 12, align: "start" },
              {
                by: label("", "side", { fit: "cut", w: BUBBLE - 32, align: "left" }),
                words: label("", "tiny", { w: BUBBLE - 32, align: "left" }),
              },
            ),
            token: sprite(pictureOf(BUN_CHIPS), { right: -10, top: -22, w: 48, h: 48, hidden: true }),
          },
        ),
      },
    ),
  );
/** At the foot: a line to shout, beside the way to the fight. */
export const shoutLine = () =>
  row(
    { left: 16, right: 16, bottom: 114, h: 77, gap: 8 },
    {
      line: edit("喊一嗓子……", { w: "fill", h: 72, max: LETTERS }),
      send: button("发送", { color: "good", size: "S", w: 132 }),
      watch: button("看比赛", { size: "S", w: 152 }),
    },
  );
