// A house of the village with its plate, and somebody who stands around the pot.
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { bubble, figure, redDot } from "#uikit/pieces";

/** Of a house's picture; the middle of its foot is at the first two. */
const [FOOT_X, FOOT_Y, WIDE, HIGH] = [150, 290, 310, 342];
/** Over a roof hangs the name of the house behind: whoever taps there means that one. */
const NAME = 90;
/** The land goes on for so much to the left of the screen. */
export const SIDE = 202;

export const villageHouseKids = {
  picture: sprite("", { left: 0, bottom: 12, w: WIDE, h: 330 }),
  _foot: row(
    { left: 0, w: 2 * FOOT_X, bottom: 4, h: 40 },
    {
      plate: box(
        { pic: "tex/union/plate", h: 40 },
        {
          _name: row({ pad: 16 }, { name: label("", "skillName", { fit: "shrink" }) }),
          lock: sprite("tex/ui/mark/lock", { right: -26, top: -18, w: 44, h: 44, hidden: true }),
          red: redDot({ right: -14, top: -14 }),
        },
      ),
    },
  ),
  says: bubble(
    { left: 76, bottom: 232, w: 150, h: 60, tail: "down", tailAt: 62, hidden: true },
    { said: label("", "warning", { left: 10, right: 10, fit: "shrink" }) },
  ),
};
/** The middle of its foot stands there; places are those of a screen of 720. `over`: so much of its top belongs to others. */
export const villageHouse = (x: number, y: number, over = NAME) =>
  piece("VillageHouse", { left: SIDE + x - FOOT_X, top: y - FOOT_Y + over, w: WIDE, h: HIGH - over }, villageHouseKids);

const [VILLAGER_W, VILLAGER_H] = [186, 214];
export const villagerKids = {
  who: figure({ left: 18, top: 30, w: 150, h: 156 }),
  plate: row(
    { left: 0, w: VILLAGER_W, top: 0, h: 36 },
    {
      pill: box(
        { pic: "tex/ui/pill/label", h: 32 },
        { _pad: row({ pad: 8 }, { name: label("", "tinyLight", { fit: "cut" }) }) },
      ),
    },
  ),
};
/** Hidden until somebody comes. */
export const villager = (o: Place = {}) =>
  piece("Villager", { left: 0, top: 0, w: VILLAGER_W, h: VILLAGER_H, hidden: true, ...o }, villagerKids);
/** The piece's own place for somebody whose feet are there. */
export const standingAt = ([x, y]: readonly [number, number]): Place => ({
  left: SIDE + x - VILLAGER_W / 2,
  top: y - 186,
});
