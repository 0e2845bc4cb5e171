// Shops along a lane that climbs: each has a window, a sign above it, and its door on the side of the stairs.
import type { Picture } from "#content/pictures.gen";
import type { Clip } from "#engine/clip";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { redDot } from "#uikit/pieces";

/** Its people stand so far above its lower edge; the sign hangs in its middle. */
const [WIDE, HIGH, FLOOR] = [560, 454, 14];
const pane = { left: { left: 174 }, right: { left: 50 } };

export const laneShopKids = (stairs: "left" | "right") => ({
  beams: sprite("tex/improve/beams", { left: 22, bottom: FLOOR, hidden: true }),
  front: sprite("tex/improve/hall"),
  closed: box(
    { w: "fill", h: "fill", hidden: true },
    {
      _shutters: sprite(stairs === "left" ? "tex/improve/closedLeft" : "tex/improve/closed"),
      _window: box(
        { ...pane[stairs], w: 336, h: 212, bottom: 54 },
        {
          _lock: sprite("tex/ui/mark/lock", { top: -14, w: 116, h: 116 }),
          _why: row(
            { pic: "tex/ui/panel/strip", top: 92, h: 60, pad: 24 },
            { why: label("", "heading", { fit: "shrink" }) },
          ),
          _paw: sprite("tex/hub/paw", { right: 4, bottom: -44 }),
        },
      ),
    },
  ),
  _sign: box(
    { pic: "tex/ui/panel/sign", top: 74, w: 360, h: 81 },
    { name: label("", "title", { left: 22, right: 22, top: 12, fit: "shrink" }) },
  ),
  bulbs: sprite("tex/improve/bulbs", { top: 59, hidden: true }),
  red: redDot({ left: 446, top: 62 }),
});
/** `stairs`: on which side of it they are. */
export const laneShop = (stairs: "left" | "right", floor: number) =>
  piece(
    "LaneShop",
    { w: WIDE, h: HIGH, [stairs === "left" ? "right" : "left"]: -14, bottom: floor - FLOOR, stairs } as object,
    laneShopKids(stairs),
  );

/** It could fly. */
const rides: Clip = {
  loop: true,
  tracks: {
    _lift: {
      y: [
        [0, 0],
        [3, 130, "quadInOut"],
        [5, 130],
        [8, 0, "quadInOut"],
        [10, 0],
      ],
    },
  },
};
/** Of Pip's parcels, one gets away every 8 s. */
const falls: Clip = {
  loop: true,
  tracks: {
    _parcel: {
      x: [
        [0, 0],
        [0.5, -34],
        [1, 24],
        [1.5, -16],
        [8, -16],
      ],
      y: [
        [0, 0],
        [0.5, -96, "quadIn"],
        [0.7, -80, "quadOut"],
        [1, -190, "quadIn"],
        [1.2, -176, "quadOut"],
        [1.5, -280, "quadIn"],
        [8, -280],
      ],
      angle: [
        [0, 0],
        [1.5, -400],
        [8, -400],
      ],
      opacity: [
        [0, 0],
        [0.05, 255],
        [1.5, 255],
        [1.6, 0],
        [8, 0],
      ],
    },
  },
};
const part = (pic: Picture, bottom: number) => sprite(pic, { left: 0, bottom });
/** From the lane's lower edge up. */
export const lane = () => ({
  _lower: part("tex/improve/lower", 0),
  _middle: part("tex/improve/middle", 476),
  _upper: part("tex/improve/upper", 892),
  _rides: box(
    { left: -2, bottom: 570, w: 120, h: 170, clips: { rides }, play: "rides" },
    { _lift: sprite("tex/improve/lift") },
  ),
  _falls: box(
    { left: 580, bottom: 380, w: 64, h: 64, clips: { falls }, play: "falls" },
    { _parcel: sprite("tex/ui/icon/box", { w: 60, h: 60 }) },
  ),
});
