// The stove: places are those of its picture, tex/ui/heroHang/stove.
import type { Place } from "#engine/data";
import { box, label, piece, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/** From dish to dish, and the middle of the first one and of the pot. */
export const [PITCH, FIRST, POT] = [98, 58, 578];
/** The middle of the plates, the foot of the fire, and where the steps are counted. */
const [PLATE, FIRE, COUNTER] = [84, 158, 180];
const round = (size: number) => ({ w: size, h: size, top: PLATE - size / 2 });
const tongue = (x: number, size: number) => ({ w: size * 0.85, h: size, x, top: FIRE - size });

const dish = box(
  { w: PITCH, h: 232 },
  {
    all: box(
      { w: "fill", h: "fill" },
      {
        left: sprite("", tongue(-24, 34)),
        right: sprite("", tongue(24, 34)),
        middle: sprite("", tongue(0, 40)),
        glow: sprite("tex/ui/fx/glow", round(170)),
        plate: box(round(98), {
          rim: sprite("tex/ui/heroHang/rim", { w: "fill", h: "fill" }),
          steps: sprite("tex/ui/heroHang/full", { w: "fill", h: "fill", fill: "radial" }),
          _plate: sprite("tex/ui/heroHang/plate", { w: "fill", h: "fill" }),
          food: sprite("", { w: 54, h: 54 }),
        }),
        count: label("", "sideValue", { top: COUNTER }),
      },
    ),
  },
);
export const stoveKids = {
  noodle: sprite("tex/ui/heroHang/noodle", { left: FIRST, top: PLATE - 6, w: POT - FIRST, h: 12, fill: "bar" }),
  dishes: several({ left: FIRST - PITCH / 2, top: 0 }, dish),
  pot: sprite("", { left: POT - 84, top: -18, w: 168, h: 170 }),
  count: label("", "sideValue", { x: POT - 664 / 2, top: COUNTER }),
};
export const stove = (o: Place = {}) =>
  piece("Stove", { pic: "tex/ui/heroHang/stove", w: 664, h: 232, ...o }, stoveKids);
