// The wall of honor: frames with whoever was best in something, and sausages as long as what somebody did.
import type { Place } from "#engine/data";
import { box, label, mask, piece, row, sprite } from "#engine/prefab";
import { figure } from "#uikit/pieces";

const INSIDE = 14;
const inside = { left: INSIDE, right: INSIDE, top: INSIDE, bottom: INSIDE };
export const wallFrameKids = (isLarge: boolean) => ({
  _window: mask(inside, {
    ground: sprite("tex/report/ground/1", { w: "fill", h: "fill" }),
    person: sprite(""),
    thing: figure({ left: 16, right: 16, top: 26, bottom: isLarge ? 50 : 26 }),
  }),
  _wood: sprite(`tex/report/${isLarge ? "gold" : "silver"}`, { left: -14, right: -14, top: -14, bottom: -14 }),
  _plate: box(
    {
      pic: `tex/report/plate${isLarge ? "Best" : ""}`,
      w: isLarge ? 206 : 158,
      h: isLarge ? 80 : 72,
      bottom: isLarge ? -56 : -60,
    },
    {
      word: label("", "side", { left: 12, right: 12, top: 7, h: 30, fit: "shrink" }),
      _did: row(
        { left: 10, right: 10, top: isLarge ? 32 : 30, h: 38, gap: 8 },
        {
          icon: sprite("", { w: 34, h: 34 }),
          value: label("", isLarge ? "bestOnWall" : "onWall", { fit: "shrink" }),
        },
      ),
    },
  ),
});
const wallFrame = (isLarge: boolean, o: Place) => piece("WallFrame", o, wallFrameKids(isLarge));
export const large = () => wallFrame(true, { w: 272, h: 276, top: 72 });
export const small = (side: "left" | "right") => wallFrame(false, { w: 160, h: 172, top: 128, [side]: 19 });

/** So long is the longest. */
export const LONGEST = 330;
export const sausageKids = {
  bun: sprite("tex/report/bun", { left: -7, right: -7, h: 56 }),
  _meat: sprite("tex/report/sausage", { left: -3, right: -3, h: 36 }),
  mustard: sprite("tex/report/mustard", { h: 20, tiled: true }),
};
export const sausage = (o: Place) => piece("Sausage", { w: LONGEST, h: 50, ...o }, sausageKids);
