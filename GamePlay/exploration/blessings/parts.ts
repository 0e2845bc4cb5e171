// Blessings as cards.
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { several, slip } from "#uikit/pieces";

/**
 * Negative insets push the ring 16 beyond the card: around 208 by 400 it measures 240 by 432.
 */
const around = { left: -16, right: -16, top: -16, bottom: -16 };
/**
 * The ground hangs 8 below the card's box, so a height of 400 gives a picture of 408.
 */
const whole = { left: 0, right: 0, top: 0, bottom: -8 };
const GROUND = "tex/treats/card3";

/**
 * The picture is wider than its cell: at a gap of 4 the plates start 48 apart, so neighbours 56
 * wide overlap by 8.
 */
const plate = box(
  { w: 44, h: 44 },
  { plate: sprite("tex/treats/plate", { w: 56, h: 56 }), dish: sprite("", { w: 34, h: 34 }) },
);
/** Below the head: the picture, on short cards a lower one, so that the words stay clear of the plates. */
export const [VIEW, LOW_VIEW] = [130, 92];
/**
 * A function, so that each card gets its own tree. Both sides fill the same place and the back
 * starts hidden; whoever turns the card has to switch the two. The view starts where the head
 * ends, at 46, and with VIEW reaches 176, just above the name at 182.
 */
export const blessCardKids = () => ({
  ring: box({ pic: "tex/run/ring", ...around, hidden: true }, {}),
  sides: box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    {
      front: box(
        { pic: GROUND, ...whole },
        {
          view: sprite("", { left: 10, right: 10, h: VIEW, top: 46 }),
          icon: sprite("", { w: 112, h: 112, top: 55 }),
          name: label("", "treat3", { left: 10, right: 10, top: 182, fit: "shrink" }),
          does: label("", "tiny", { left: 12, right: 12, top: 218, align: "centre" }),
          plates: several({ bottom: 40, gap: 4 }, plate),
          head: box(
            { left: 0, right: 0, top: 0, h: 46 },
            {
              suit: label("", "tinyLight", { left: 8, right: 36, y: 1, fit: "shrink" }),
              turn: sprite("tex/treats/turn", { w: 24, h: 24, right: 7 }),
            },
          ),
          raise: slip("green", "_up", "升级", { right: -8, top: 148 }),
        },
      ),
      behind: box(
        { pic: GROUND, ...whole, hidden: true },
        {
          heading: label("", "tinyLight", { left: 12, right: 12, top: 12, fit: "shrink" }),
          members: several(
            { dir: "col", gap: 10, top: 66 },
            row({ h: 34 }, { member: label("", "tiny", { w: 180, fit: "shrink" }) }),
          ),
          count: label("", "value", { bottom: 74 }),
          again: label("", "link", { left: 10, right: 10, bottom: 30, fit: "shrink" }),
        },
      ),
    },
  ),
});
/**
 * The caller's place is spread last, so it may also override the width and height.
 */
export const blessCard = (o: Place = {}) => piece("BlessCard", { w: 208, h: 400, ...o }, blessCardKids());
