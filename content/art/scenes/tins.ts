// Five days, five tins: what a rocket is made of when the fuel was delicious.
import { heroes } from "../characters/cast";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, flat, INK, oval, shape, spark, starPath, stroke } from "../characters/shapes";
import { beast, who } from "../offers/people";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** The ground on which the rocket stands. Wider than the screen: low ones show it smaller. */
const [LEFT, W, FOOT] = [-240, 1200, 1106];
const RIGHT = LEFT + W;
/**
 * Height and width of a tin. The tins and the empty place share these and the same box, 316 by 150
 * from -4,-4, so one can take the other's place without a shift.
 */
const [TIN, WIDE] = [142, 308];

/**
 * Each band is painted from its own height down to 1310, and the next one covers its lower part.
 * So the list must rise, and the first entry must start at 0: the second shows from 500 to 760
 * only because the third is laid over it.
 */
const bands: [from: number, colour: string][] = [
  [0, "#5064B4"],
  [500, "#6A74C6"],
  [760, "#9A84CE"],
  [1000, "#D795BE"],
  [1180, "#F7B796"],
];
/** It ends at the ground, and goes on above as it begins. */
const sky = (): Drawing => ({
  w: 40,
  h: 1310,
  svg: bands.map(([y, colour]) => flat(`M0,${y}H40V1310H0Z`, colour)).join(""),
});
const town = (): Drawing => {
  // A smaller y makes a taller house. The one at 500 overlaps its neighbour, which ends at 510,
  // and so does the one at 610, so later entries stand in front.
  const houses: [x: number, w: number, y: number, colour: string][] = [
    [-220, 140, 960, "#7A5FA6"],
    [-60, 150, 940, "#8A6BB0"],
    [400, 110, 900, "#8A6BB0"],
    [500, 120, 960, "#7A5FA6"],
    [610, 130, 880, "#8A6BB0"],
    [780, 130, 930, "#7A5FA6"],
  ];
  // The three windows step left, right, left, each 46 lower. The third ends 148 below the roof:
  // with a roof at 960 that is 1108, just above the ground's line at 1110. A lower house would
  // lose part of it.
  const windows = (x: number, y: number) =>
    [0, 1, 2].map((i) => flat(box(x + 20 + (i % 2) * 44, y + 26 + 46 * i, 24, 30, 4), "#FFE08A", 0.9)).join("");
  // Houses run down to 1200, past the picture's end at 1150, and the ground painted after them
  // hides their feet. The line's ends also overshoot by 10 on both sides, so they fall outside the
  // picture.
  return {
    x: LEFT,
    y: 860,
    w: W,
    h: 290,
    svg:
      houses.map(([x, w, y, colour]) => flat(`M${x},${y}h${w}V1200h-${w}Z`, colour) + windows(x, y)).join("") +
      flat(`M${LEFT},${FOOT + 4}H${RIGHT}V1150H${LEFT}Z`, "#7D5A8C") +
      stroke(`M${LEFT - 10},${FOOT + 4}H${RIGHT + 10}`, 7) +
      flat(`M${LEFT},${FOOT + 8}H${RIGHT}v14H${LEFT}Z`, "#A580B0"),
  };
};
/** Somebody has been there before. */
const moon = (): Drawing => ({
  x: -84,
  y: -84,
  w: 168,
  h: 168,
  svg:
    flat(oval(0, 0, 84), "#FFF3C8", 0.16) +
    at(
      0,
      0,
      -12,
      shape("M-54,0A54,54 0 1,1 20,50Q24,36 10,32Q12,18 -4,18Q-4,6 -18,8Q-22,-4 -34,4Q-42,-6 -54,0Z", "#FFD98A", {
        line: 6,
        dark: [5, 6],
        inside: [
          [-18, -26],
          [16, -30],
          [34, 0],
          [8, -4],
          [28, 26],
        ]
          .map(([x, y]) => flat(oval(x!, y!, 8, 7), "#D99A4A"))
          .join(""),
      }),
    ),
});
const star = (): Drawing => ({ w: 24, h: 24, svg: flat(starPath(12, 12, 9, 4, 0.4), "#FFF3C8") });

/**
 * Only the nose uses these. Its box starts at -144 and is 288 wide, so it stays centred on 0. The
 * 10 added there is half of BASE, and the two have to change together.
 */
const [X, BASE] = [WIDE / 2, 20];
/**
 * The order counts: the table below takes the entries by position for tins 1 to 5.
 */
const foods: [label: string, food: string][] = [
  ["#F2A01F", "ear-of-corn"],
  ["#5CB85C", "pea-pod"],
  ["#F0584C", "tomato"],
  ["#4A90E2", "fish"],
  ["#F0539A", "peach"],
];
/**
 * Returns a function, so the table can hold five tins before one is drawn. The metal rims come
 * after the body and cover its ends. The pale bands lie at 24 to 36 and 106 to 118, just clear of
 * the rims, which end at 20 and begin again at 122.
 */
const tin = (label: string, food: string) => (): Drawing => ({
  x: -4,
  y: -4,
  w: WIDE + 8,
  h: TIN + 8,
  svg:
    shape(box(8, 8, WIDE - 16, TIN - 16, 10), label, {
      line: 7,
      dark: [16, 4],
      light: [7, 3],
      inside:
        flat(`M0,24h${WIDE}v12h-${WIDE}ZM0,${TIN - 36}h${WIDE}v12h-${WIDE}Z`, "#FFF9EA") +
        flat(box(34, 0, 16, TIN, 2), "#FFFFFF", 0.28),
    }) +
    shape(box(0, 0, WIDE, 20, 9), "#D5DEE6", { line: 6, dark: [8, 4], light: [4, 3] }) +
    shape(box(0, TIN - 20, WIDE, 20, 9), "#D5DEE6", { line: 6, dark: [8, 4], light: [4, 3] }) +
    at(88, 46, -8, emoji(food, 46, 4)),
});
/** Still to come. */
const missing = (): Drawing => {
  // Round caps lengthen each dash by the width of the line and shorten the gap as much: "16 12" at
  // width 5 shows dashes of 21 and gaps of 7.
  const line = (d: string, w: number, dash: string, alpha: number) =>
    `<path d="${d}" fill="none" stroke="#FFFFFF" stroke-width="${w}" stroke-dasharray="${dash}" stroke-linecap="round" stroke-opacity="${alpha}"/>`;
  // The two inner lines, at 30 and 112, run along the middle of a real tin's pale bands.
  return {
    x: -4,
    y: -4,
    w: WIDE + 8,
    h: TIN + 8,
    svg:
      flat(box(8, 6, WIDE - 16, TIN - 12, 16), "#FFFFFF", 0.16) +
      line(box(8, 6, WIDE - 16, TIN - 12, 16), 5, "16 12", 1) +
      line(`M14,30H${WIDE - 14}M14,${TIN - 30}H${WIDE - 14}`, 3.5, "12 10", 0.7),
  };
};
/**
 * Drawn around x = 0. The fins' inner edges at 138 lie within half a tin's width, 154, so a tin
 * centred over them hides their roots.
 */
const fins = (): Drawing => ({
  x: -220,
  y: -120,
  w: 440,
  h: 170,
  svg:
    shape("M-138,-110L-212,-18V8L-138,-14Z", "#E8433A", { line: 7, dark: [5, 6] }) +
    shape("M138,-110L212,-18V8L138,-14Z", "#E8433A", { line: 7, dark: [8, 6] }) +
    shape("M-66,-4H66L88,40H-88Z", "#8E97A6", { line: 7, dark: [8, 4] }),
});
/** The pilot has tested the fuel. */
const nose = (): Drawing => {
  const cone = "M-132,0C-128,-90 -60,-176 0,-206C60,-176 128,-90 132,0Q0,18 -132,0Z";
  // Nine slanting lines and their mirror images make the waffle. They start at -260 to 156 and 260
  // to -156, beyond the cone's foot at 132 on either side, so no corner of it stays bare.
  const grid = Array.from({ length: 9 }, (_, i) => `M${52 * i - 260},20l170,-240M${260 - 52 * i},20l-170,-240`).join(
    "",
  );
  // Six bolts, 60 degrees apart. Their radius of 64 is about the middle of the metal ring between
  // the glass at 55 and the rim at 72.
  const bolts = [0, 1, 2, 3, 4, 5].map((i) => (i * Math.PI) / 3);
  // The order makes the window: ring on cone, then glass and pilot cut to a circle, then a line
  // that covers the cut edge, and the gleam on top.
  return {
    x: -X + 10,
    y: -214,
    w: WIDE - BASE,
    h: 230,
    svg:
      shape(cone, "#E9A95A", { line: 8, dark: [14, 4], light: [8, 5], inside: stroke(grid, 5, "#C47F34") }) +
      shape(oval(0, -70, 72), "#D5DEE6", { line: 7, dark: [6, 6], light: [4, 4] }) +
      clip(
        `<path d="${oval(0, -70, 55)}"/>`,
        flat(oval(0, -70, 55), "#2E3C78") + beast(raccoon, [-2, 104, 1.42], {}, "front"),
      ) +
      stroke(oval(0, -70, 55), 6) +
      stroke("M-38,-88Q-28,-110 -8,-114", 8, "#FFFFFF", 0.75) +
      bolts.map((a) => flat(oval(64 * Math.cos(a), 64 * Math.sin(a) - 70, 4), INK)).join(""),
  };
};

/** Scaffold and ladder, with Luna Park on top. */
const tower = (): Drawing => {
  const [a, b, deck] = [452, 706, 822];
  // Two crosses, one above the other. Each is 140 high, as much as the step between them, so the
  // first ends at 972 where the second begins.
  const braces = [0, 140]
    .map(
      (y) =>
        `M${a + 10},${deck + 10 + y}L${b - 10},${deck + 150 + y}M${b - 10},${deck + 10 + y}L${a + 10},${deck + 150 + y}`,
    )
    .join("");
  const [post, rails] = [`M${b - 6},${deck}V1126`, `M${a - 22},${deck}V1126M${a + 30},${deck}V1126`];
  // The rungs are 52 long, the distance between the two rails. The last one is at 1108, about
  // level with the ground.
  const rungs = Array.from({ length: 8 }, (_, i) => `M${a - 22},${deck + 34 + 36 * i}h52`).join("");
  // Each beam is stroked twice, wide and then narrower in its own colour, and what stays uncovered
  // is its outline: 24 under 13 leaves 5.5 on both sides. The deck follows the uprights to hide
  // their tops, and the hero comes after the deck to stand in front of it.
  return {
    x: 380,
    y: 420,
    w: 370,
    h: 720,
    svg: [
      stroke(braces, 16) + stroke(braces, 7, "#C98845"),
      stroke(post, 24) + stroke(post, 13, "#A9682F"),
      stroke(rails, 19) + stroke(rails, 9, "#FFC629"),
      stroke(rungs, 17) + stroke(rungs, 8, "#FFC629"),
      shape(box(a - 58, deck - 10, 340, 28, 8), "#C98845", { line: 7, dark: [0, 7], light: [0, 4] }),
      who(
        heroes.rocket,
        [584, deck - 8, 1.52],
        { near: [-58, 96], far: [150, 20], head: -4, lean: -4 },
        { mouth: "big", eyes: "happy" },
        { yaw: 16, flip: true },
      ),
      spark(420, 700, 14, "#FFFDE8"),
    ].join(""),
  };
};

export default {
  "tex/tins/sky": sky,
  "tex/tins/ground": () => ({ w: 40, h: 40, svg: flat("M0,0H40V40H0Z", "#7D5A8C") }),
  "tex/tins/town": town,
  "tex/tins/moon": moon,
  "tex/tins/star": star,
  "tex/tins/tower": tower,
  "tex/tins/fins": fins,
  "tex/tins/nose": nose,
  "tex/tins/missing": missing,
  "tex/tins/1": tin(...foods[0]!),
  "tex/tins/2": tin(...foods[1]!),
  "tex/tins/3": tin(...foods[2]!),
  "tex/tins/4": tin(...foods[3]!),
  "tex/tins/5": tin(...foods[4]!),
  "tex/tins/tab": () => picture(emoji("rocket", 80), 84),
} satisfies Pictures;
