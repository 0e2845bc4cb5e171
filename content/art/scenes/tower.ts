// The tower: an office block, its rooms and whoever would rather work alone, and the popcorn bucket on its roof.
import { corn } from "../chests/popcorn";
import { C, mix, outline } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { coinShape } from "../pieces/marks";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";
import { cloud, foe, foeLeft, hero, lookout, slab, widths } from "../windows";

// ---- outside
const PANE = 44;
/** Far away it is always hazy. */
const HAZE = "#AEDDF3";
/**
 * Left edge, height, width and wall colour. The street skips the height but uses the same edges
 * and widths, so its walls continue those of the town.
 */
const houses = [
  [-10, 300, 90, "#9CCDE6"],
  [70, 270, 80, "#8DC1DE"],
  [560, 300, 90, "#9CCDE6"],
  [640, 380, 100, "#8DC1DE"],
] as const;
/** The town behind, as far down as somebody looks. */
const town = (foot: number): string =>
  houses
    .map(([x, h, w, wall]) => {
      // Rows are counted up from the foot, not down from the roof, so all houses share one grid. A
      // house of 300 gets floor(290 / 44) = 6 rows, and the 10 taken off keeps the top row away
      // from the roof. With a foot smaller than the house, only the rows that fit above it are
      // made; too small a foot gives none.
      const panes = Array.from({ length: Math.floor((Math.min(h, foot) - 10) / PANE) }, (_, i) =>
        rect(x + 14, foot - (i + 1) * PANE + 13, w - 28, 18, 3, "#FFF4C8", 0.55),
      );
      // A house taller than the foot runs out at the top, so it gets square corners there instead
      // of a rounded roof. The extra 8 carry the wall below the foot.
      return rect(x, foot - h, w, h + 8, h > foot ? 0 : 6, wall) + panes.join("");
    })
    .join("");
/**
 * The far skyline looks scattered but is the same at each drawing: (i * 37) % 60 lowers the roofs
 * by 0, 37, 14, 51, 28, 5 and 42. The band of haze comes after it and covers its feet, and the
 * nearer town comes last. As 704 is 16 panes, the window grid starts evenly at the top.
 */
const sky = (): Drawing => ({
  svg:
    rect(0, 0, 720, 704, 0, "#8ED4F5") +
    rays(324, 210, 900, "#A6DFF8", { count: 14 }) +
    cloud(80, 190, 1.1) +
    cloud(650, 240, 1.2) +
    [150, 214, 262, 330, 372, 446, 492]
      .map((x, i) => rect(x, 560 + ((i * 37) % 60), 76, 200, 4, mix(HAZE, "#8ED4F5", (i % 3) * 0.2)))
      .join("") +
    rect(150, 640, 410, 70, 0, HAZE) +
    town(704),
  w: 720,
  h: 704,
  drawn: { x: -600, y: -700, w: 1900, h: 1900 },
});
/**
 * Two rows of panes high, with each window 13 below its row's start as in the town, so copies set
 * under one another or under the sky keep the rhythm of 44. The walls overrun by 10 above and
 * below, which leaves no gap at the joints.
 */
const street = (): Drawing => ({
  svg:
    rect(0, 0, 720, 2 * PANE, 0, HAZE) +
    houses
      .map(
        ([x, , w, wall]) =>
          rect(x, -10, w, 2 * PANE + 20, 0, wall) +
          [0, 1].map((i) => rect(x + 14, i * PANE + 13, w - 28, 18, 3, "#FFF4C8", 0.55)).join(""),
      )
      .join(""),
  w: 720,
  h: 2 * PANE,
  drawn: { x: -20, y: -20, w: 780, h: 2 * PANE + 40 },
});

// ---- the house: a ceiling's edge, the lift on the left, and the room
const [W, FLOOR, LIT] = [632, 192, 264];
/**
 * EDGE is the thickness of a ceiling, SHAFT the x at which the room begins. Whatever a room holds
 * must lie right of SHAFT, or it is cut off.
 */
const [EDGE, SHAFT] = [24, 142];
/**
 * Face and lip are set in by 4, so the ink beneath shows as an outline. The lit room uses this a
 * second time in gold, at 240, and ends with it: 240 + 24 = 264.
 */
const edge = (y: number, face = "#E3D3EE", lip = "#B7A0C9") =>
  rect(0, y, W, EDGE, 7, C.ink) + rect(4, y + 4, W - 8, 16, 4, lip) + rect(4, y + 4, W - 8, 9, 4, face);
/**
 * The foot is the y at which the room ends. Wall, skirting, floor and things are drawn too wide on
 * purpose and cut to the room, whose right edge is at 619. Things come last within the cut, so
 * they stand in front of the wall. The ink line at the shaft has to follow the cut, since it
 * covers its left edge.
 */
const walls = (foot: number, wall: string, things: string): string =>
  rect(8, 0, W - 16, foot, 0, C.ink) +
  rect(13, EDGE, SHAFT - 13, foot - EDGE, 0, "#59618A") +
  clip(
    rect(SHAFT, EDGE, W - SHAFT - 13, foot - EDGE, 0, "#000"),
    rect(SHAFT, 0, W, foot, 0, wall) +
      rect(SHAFT, foot - 58, W, 44, 0, mix(wall, "#5A1646", 0.18)) +
      rect(SHAFT, foot - 62, W, 5, 0, mix(wall, C.white, 0.5)) +
      rect(SHAFT, foot - 16, W, 16, 0, "#B9793F") +
      rect(SHAFT, foot - 16, W, 4, 0, "#E2A45E") +
      things,
  ) +
  rect(SHAFT - 5, EDGE, 6, foot - EDGE, 0, C.ink);
/**
 * Closed doors, made for the height of a dark room only: 42 + 150 = 192. The lit room is taller
 * and draws an open cabin in their place.
 */
const doors =
  rect(22, 42, 112, 150, 10, C.ink) +
  rect(27, 47, 102, 145, 6, "#8B97B8") +
  rect(27, 47, 50, 145, 6, "#A3AECB") +
  rect(76, 47, 4, 145, 0, C.ink) +
  rect(34, 56, 8, 118, 4, "#C6CFE4") +
  rect(86, 56, 8, 118, 4, "#A9B5D2");
const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, emoji(name, size), { turn });
/**
 * The legs end at 180, a little below the floor's upper edge at 176, so the desk stands on the
 * boards and not behind them. Draw it before the things that belong on it.
 */
const desk = (x: number, w = 150, wood = "#C98845") =>
  slab(x, 122, w, 18, 6, wood, 5) +
  slab(x + 10, 136, 30, 44, 4, mix(wood, "#5A1646", 0.1), 3) +
  slab(x + w - 22, 136, 12, 44, 3, mix(wood, "#5A1646", 0.1), 2);
/**
 * The upper left corner is fixed at 160,44, and the contents use the room's coordinates, not the
 * frame's. To centre something, add half the size: the clock in the frame of 74 sits at 160 + 37 =
 * 197 and 44 + 37 = 81. What goes beyond the glass is cut.
 */
const frame = (w: number, h: number, inner: string, glass = "#BFE9F7") =>
  rect(160, 44, w, h, 8, C.ink) + clip(rect(165, 49, w - 10, h - 10, 4, "#000"), rect(160, 44, w, h, 0, glass) + inner);
/**
 * Drawn around its own middle and only then moved, so it turns on the spot.
 */
const paper = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    rect(-13, -17, 26, 34, 3, C.ink) +
      rect(-10, -14, 20, 28, 1, C.white) +
      [-8, -2, 4].map((line) => rect(-6, line, 12, 3, 1, "#9AB8D8")).join(""),
    { turn },
  );
/** After hours: only the next floor has its lights on. */
const dusk = (wall: string, things: string) => (): Drawing => ({
  svg: walls(FLOOR, wall, things) + doors + rect(13, EDGE, W - 26, FLOOR - EDGE, 0, "#2A2760", 0.18) + edge(0),
  w: W,
  h: FLOOR,
  drawn: { x: -20, y: -40, w: W + 40, h: FLOOR + 80 },
});
/**
 * The dark rooms get a violet veil over walls and doors, but their ceiling's edge is drawn after
 * it and keeps its full colour. The lit room goes without the veil, and its foot is at 244 instead
 * of 192, so the lift's parts there have their own measures.
 */
const rooms: Pictures = {
  "tex/tower/room/1": dusk(
    "#8FB2F2",
    frame(92, 64, "", "#CFE9FF") +
      desk(432) +
      thing("desktop-computer", 492, 96, 62) +
      thing("fish", 554, 106, 32) +
      paper(248, 96, 20) +
      paper(212, 152, -34),
  ),
  "tex/tower/room/2": dusk(
    "#7FD0BC",
    frame(
      132,
      86,
      path("M176 114L204 88L232 100L276 60", "none", { stroke: C.red, "stroke-width": 8, "stroke-linejoin": "round" }),
      C.white,
    ) +
      desk(432) +
      thing("hot-beverage", 474, 102, 40) +
      thing("doughnut", 534, 106, 36) +
      thing("potted-plant", 182, 156, 52),
  ),
  "tex/tower/room/3": dusk(
    "#F0B878",
    frame(74, 74, thing("mantelpiece-clock", 197, 81, 56), "#FFF0CC") +
      desk(432, 150, "#A9682F") +
      thing("printer", 482, 98, 58) +
      thing("roll-of-paper", 548, 106, 34) +
      paper(260, 146, 74) +
      paper(276, 68, -12),
  ),
  "tex/tower/room/4": dusk(
    "#B7A0E8",
    frame(104, 70, thing("framed-picture", 212, 79, 74), "#EBDFFF") +
      desk(432) +
      thing("card-file-box", 482, 98, 54) +
      thing("bento-box", 548, 108, 36) +
      thing("wastebasket", 190, 158, 46),
  ),
  "tex/tower/room/boss": dusk(
    "#D0668C",
    frame(
      96,
      76,
      circle(204, 88, 20, "#FFE9A8") + rect(172, 80, 26, 50, 0, "#7FB6D6") + rect(218, 70, 24, 60, 0, "#7FB6D6"),
    ) +
      desk(438, 150, "#A9682F") +
      thing("money-bag", 480, 94, 52) +
      thing("telephone", 546, 102, 42),
  ),
  "tex/tower/room/lit": () => ({
    svg:
      walls(244, "#FFD56B", rays(400, 144, 480, "#FFE596", { count: 14 }) + thing("potted-plant", 590, 196, 70)) +
      // The lift is here.
      rect(18, 38, 120, 206, 10, C.ink) +
      rect(23, 43, 116, 201, 6, "#FFF4C8") +
      rect(23, 43, 116, 12, 6, C.white) +
      rect(23, 182, 116, 6, 3, "#D9A05B") +
      rect(18, 38, 14, 206, 6, C.ink) +
      rect(22, 43, 6, 201, 3, "#A3AECB") +
      edge(0) +
      edge(240, "#FFC629", "#D98A0B"),
    w: W,
    h: LIT,
    drawn: { x: -400, y: -400, w: 1500, h: 1100 },
  }),
};
/** Floors that are done: blinds down. */
const below = (): Drawing => ({
  svg:
    rect(0, -4, W, 146, 0, "#8E7FB0") +
    rect(0, -4, 5, 146, 0, C.ink) +
    rect(W - 5, -4, 5, 146, 0, C.ink) +
    [28, 148, 268, 388, 508]
      .map(
        (x) =>
          rect(x, 20, 96, 98, 8, "#8172A6") +
          rect(x + 5, 25, 86, 88, 4, "#A294C4") +
          [42, 60, 78, 96].map((y) => rect(x + 5, y, 86, 4, 0, "#9586B8")).join(""),
      )
      .join(""),
  w: W,
  h: 138,
  drawn: { x: -10, y: -10, w: W + 20, h: 158 },
});
/**
 * Slats of 16 at steps of 20 leave 4 of ink between them, and eleven of them fill the 220. The 13
 * free on both sides are the same as in the rooms, so the blind fits between the outer walls.
 */
const blind = (): Drawing => ({
  svg:
    rect(13, 0, W - 26, 220, 0, C.ink) +
    Array.from({ length: 11 }, (_, i) => rect(13, i * 20, W - 26, 16, 0, i % 2 ? "#A294C4" : "#B3A6D2")).join(""),
  w: W,
  h: 220,
});

// ---- the roof
const washing = (): Drawing => ({
  svg:
    line(`M42 ${FLOOR}V96M206 ${FLOOR}V108`, 9, C.ink) +
    line("M42 100Q122 122 206 112", 4, C.ink) +
    thing("t-shirt", 152, 142, 52, 4) +
    foe("sock", 88, FLOOR - 8, 0.42) +
    foeLeft("pigeon", 530, FLOOR - 6, 0.6),
  w: W,
  h: FLOOR,
  drawn: { x: -20, y: -40, w: W + 40, h: FLOOR + 100 },
});
/**
 * Offsets from the middle of the bucket's foot, upwards negative; the rim is at -100. These lie
 * behind the prizes, and three more are drawn after the prizes so that those look half buried.
 */
const kernels = [
  [-62, -112],
  [-36, -130],
  [-8, -120],
  [20, -136],
  [48, -120],
  [66, -108],
  [-50, -98],
  [0, -100],
  [34, -100],
] as const;
/**
 * The side is divided into seven stripes, and only the even ones are painted, which makes both
 * outer ones red. They narrow from 21.2 at the rim to 16 at the foot. Seven times 21.2 is 0.4 more
 * than the rim's 148, and the cut to the bucket's side takes that off.
 */
const stripes = [0, 2, 4, 6]
  .map((i) => path(`M${-74 + i * 21.2} -100h21.2L${-56 + (i + 1) * 16} 0h-16Z`, C.red))
  .join("");
/**
 * Used both as the painted side and as the shape that cuts stripes and shading, so these stay
 * within the bucket if it changes.
 */
const side = "M-74 -100H74L56 0H-56Z";
/** The prize of a block. The number says how far up it stands. */
const bucket =
  kernels.map(([x, y]) => corn(x, y, 0.95)).join("") +
  thing("gem-stone", -26, -140, 50, -14) +
  at(42, -134, coinShape(19)) +
  at(-62, -126, coinShape(16)) +
  thing("wrapped-gift", 10, -128, 50, 10) +
  [-44, 0, 44].map((x) => corn(x, -104, 0.95, x)).join("") +
  path(side, "#FFF9EA", outline(9)) +
  clip(
    path(side, "#000"),
    stripes + rect(-80, -100, 160, 8, 0, C.white, 0.5) + path("M44 -100H80V0H30Z", "#5A1646", { "fill-opacity": 0.2 }),
  ) +
  circle(0, -50, 30, C.ink) +
  circle(0, -50, 25, "#FFC629") +
  at(0, -50, text("10", { size: 30, fill: C.white, outline: "#6B3A05" }));

// ---- the lift's buttons
const disc = (r: number, face: string, mark = "", ring = false): (() => Drawing) => {
  // The 16 leave room for a ring of 8 all round, whether there is one or not, so a button keeps
  // its size when it gains the ring: 70 for a radius of 27. Within this function the name hides
  // the bucket's outline above.
  const side = 2 * r + 16;
  // The face is 2 smaller than the darker disc and 2 higher, so they touch at the top and the dark
  // shows below as an edge: for a radius of 27 the dark disc reaches from -23 to 23, the face from
  // -23 to 19.
  return () => ({
    svg: at(
      side / 2,
      side / 2,
      (ring ? circle(0, 0, r + 8, "#FF8A2B") + circle(0, 0, r + 4, "#FFE483") : "") +
        circle(0, 0, r, C.ink) +
        circle(0, 0, r - 4, mix(face, "#5A1646", 0.3)) +
        circle(0, -2, r - 6, face) +
        mark,
    ),
    w: side,
    h: side,
  });
};
/**
 * Marks are drawn around the button's middle. The bucket has its origin at its foot, so it goes
 * down by 14: at this scale its side is 24 high and reaches from 14 up to -10.
 */
const small = at(0, 14, bucket, { scale: 0.24 });
const tick = line("M-9 -2l7 7l12 -14", 6, C.white);

// ---- the camps' towers, with their own people at the door
type Who = Parameters<typeof hero>[0];
/**
 * The first call fixes the camp, the second draws it. Of the eight windows only the upper ones at
 * 248 and 392 are yellow, as only there x + i divides by 4. The strip of ground is painted after
 * the door and hides its foot, and the people stand on it at 158, in front of both.
 */
const camp =
  (wall: string, [left, doorman, right]: [Who, Who, Who], sign: string) =>
  (): Drawing =>
    lookout(
      widths.wide,
      rect(0, 0, 688, 200, 0, "#8ED4F5") +
        rays(344, 120, 600, "#A6DFF8", { count: 14 }) +
        cloud(90, 80, 1) +
        cloud(600, 100, 1) +
        rect(170, 0, 348, 200, 0, C.ink) +
        rect(175, 0, 338, 200, 0, wall) +
        [190, 248, 392, 450]
          .map((x) => [24, 70].map((y, i) => rect(x, y, 44, 32, 4, (x + i) % 4 ? "#CFE9FF" : "#FFE9A8")).join(""))
          .join("") +
        slab(302, 62, 84, 120, 10, mix(wall, C.ink, 0.35), 4) +
        rect(0, 150, 688, 50, 0, "#EED9AE"),
      at(344, 26, emoji(sign, 88, 4)) +
        hero(left, 112, 158, 0.7, { motion: "walk", frame: 1, side: "side" }) +
        hero(doorman, 344, 158, 0.7) +
        hero(right, 574, 158, 0.7, { motion: "attack", frame: 1, side: "side", flip: true }),
    );

/**
 * The values are functions, so loading this table draws only the parts built above as constants.
 * In the strip, 6 of the height are for the shadow, and the 36 in its slice takes them in: 30 for
 * the corner and 6 below.
 */
export default {
  "tex/tower/sky": sky,
  "tex/tower/street": street,
  ...rooms,
  "tex/tower/below": below,
  "tex/tower/blind": blind,
  "tex/tower/washing": washing,
  "tex/tower/bucket": () => ({ svg: at(100, 180, bucket), w: 200, h: 186, drawn: { x: -20, y: -20, w: 240, h: 226 } }),
  "tex/tower/floor": disc(36, "#F3DDB3"),
  "tex/tower/floorBoss": disc(36, "#F0433A"),
  "tex/tower/strip": () => ({
    svg: rect(0, 6, 72, 72, 24, C.ink, 0.25) + slab(0, 0, 72, 72, 24, "#C9D3DC", 8),
    w: 72,
    h: 78,
    slice: [30, 30, 30, 36] as [number, number, number, number],
  }),
  "tex/tower/stop/next": disc(27, "#FFF4DC"),
  "tex/tower/stop/boss": disc(27, "#F0584C"),
  "tex/tower/stop/done": disc(27, "#8D97A2", tick),
  "tex/tower/stop/now": disc(27, "#FFC629", "", true),
  "tex/tower/stop/box": disc(27, "#FFF4DC", small),
  "tex/tower/stop/boxNow": disc(27, "#FFC629", small, true),
  "tex/tower/camp/1": camp("#F2B27A", ["courier", "dancer", "umbrella"], "house-with-garden"),
  "tex/tower/camp/2": camp("#E98A80", ["granny", "boxer", "tea"], "dragon-face"),
  "tex/tower/camp/3": camp("#C79BE8", ["student", "neon", "magician"], "headphone"),
  "tex/tower/camp/4": camp("#86C7E0", ["diver", "camera", "canoe"], "airplane"),
} satisfies Pictures;
