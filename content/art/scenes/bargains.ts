// Two bargains a day at the barber's. He cuts prices, and sometimes he misses.
import { heroes } from "../characters/cast";
import { pigeon } from "../characters/enemies/pigeon";
import { cap } from "../characters/head";
import type { Person } from "../characters/person";
import { short } from "../characters/props";
import { at, box, flat, INK, oval, type Point, shape, spark, stroke } from "../characters/shapes";
import { beast, who } from "../offers/people";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** Wider than the screen: low ones show it smaller. */
const [LEFT, TOP, W, H] = [-240, -160, 1200, 740];
/**
 * The right edge, -240 + 1200 = 960. The lower edge is at -160 + 740 = 580.
 */
const RIGHT = LEFT + W;
/**
 * Where wall and floor meet. Those who stand are placed a little below it, 18 for the barber and
 * 26 for the pigeon, so that they are on the tiles and not against the wall.
 */
const FLOOR = 500;
/**
 * Shared by the clip and by the jagged line drawn over it; both must use the same x, or the line
 * would leave the edge of the hair.
 */
const CUT = 4;

const { dancer } = heroes;
/**
 * Keeps what lies on one side of CUT, within y -160 to 80. With left set, that is x from -120 to
 * 4; hair reaching beyond these bounds would be cut off as well.
 */
const half = (inner: string, left: boolean) =>
  clip(`<path d="${left ? `M-120,-160H${CUT}V80H-120Z` : `M${CUT},-160H120V80H${CUT}Z`}"/>`, inner);
/** Fifty percent. */
const halfOff: Person = {
  ...dancer,
  // The hair behind the head is cut too, or it would still show on the shaved side. The
  // exclamation mark relies on the dancer having such hair: a hero without it would throw when
  // drawn.
  hairBack: (v) => half(dancer.hairBack!(v), true),
  // Short hair covers the whole head first, then the remaining long half goes over it, and last
  // the zigzag from y -80 to -15 hides the straight edge of the clip.
  hair: (v) =>
    cap(v.yaw, "#C79ABB", short, { radius: 44, top: 43 }) +
    half(dancer.hair!(v), true) +
    stroke(`M${CUT},-80l4,9l-5,9l5,9l-4,10l4,9l-4,9l3,10`, 6),
  holdsNear: false,
  tool: undefined,
  farTool: undefined,
  pack: undefined,
};

/**
 * The counts belong to the width: 15 stripes every 80 and 20 boards every 60 both make 1200, so a
 * change of W needs new counts. The long line starts and ends 10 outside the picture, which keeps
 * its ends out of sight.
 */
const wall = () =>
  flat(`M${LEFT},${TOP}H${RIGHT}V${FLOOR}H${LEFT}Z`, "#8FD6CF") +
  Array.from({ length: 15 }, (_, i) => flat(`M${LEFT + 80 * i},${TOP}h40V${FLOOR}h-40Z`, "#A5E1DA")).join("") +
  flat(`M${LEFT},${FLOOR - 110}H${RIGHT}V${FLOOR}H${LEFT}Z`, "#F7F0DD") +
  stroke(`M${LEFT - 10},${FLOOR - 112}H${RIGHT + 10}`, 7) +
  Array.from({ length: 20 }, (_, i) => stroke(`M${LEFT + 30 + 60 * i},${FLOOR - 106}V${FLOOR}`, 3, "#DCCFB2")).join("");
/**
 * Used by the big floor and by the small repeating one, so size and colours stay the same in both.
 */
const tile = (x: number, y: number, isDark: boolean) => flat(`M${x},${y}h60v60h-60Z`, isDark ? "#E9CD9A" : "#F2DDB4");
const floor = () =>
  Array.from({ length: 40 }, (_, i) => {
    // Twenty tiles to a row, and an even sum is dark. For i 23 that is column 3, row 1: the tile
    // lies at x -60, y 560, and the sum of 4 makes it dark. The two rows end at 620, beyond the
    // lower edge at 580.
    const [column, row] = [i % 20, Math.floor(i / 20)];
    return tile(LEFT + 60 * column, FLOOR + 60 * row, (column + row) % 2 === 0);
  }).join("") + stroke(`M${LEFT - 10},${FLOOR}H${RIGHT + 10}`, 7);
const pole = () => {
  // Slanted bands that repeat every 44. Red starts at -170 and is 20 high, blue starts 22 later
  // and is 10 high, so each round leaves gaps of 2 and 12 in which the pole's cream shows. They
  // are wider than the pole, 80 against 48, so that their ends do not show on it.
  const stripes = (from: number, wide: number) =>
    Array.from({ length: 9 }, (_, i) => `M-40,${from + 44 * i}l80,-40v${wide}l-80,40Z`).join("");
  return at(
    676,
    268,
    0,
    shape(box(-24, -130, 48, 200, 10), "#FFFDF5", {
      line: 7,
      dark: [8, 0],
      light: [5, 0],
      inside: flat(stripes(-170, 20), "#F0433A") + flat(stripes(-148, 10), "#4A90E2"),
    }) +
      shape(box(-32, -148, 64, 26, 10), "#FFC629", { line: 6, dark: [4, 4] }) +
      shape(box(-32, 62, 64, 26, 10), "#FFC629", { line: 6, dark: [4, 4] }) +
      shape(oval(0, -166, 20), "#FFE483", { line: 6, dark: [4, 4] }),
  );
};
/**
 * Painted from the back forwards: the seat comes last and covers the lower end of the backrest and
 * the top of the stem. Chair, customer and cape all stand at x 404 and have to be moved together.
 */
const chair = () =>
  at(
    404,
    FLOOR + 8,
    0,
    shape(box(-12, -70, 24, 66, 4), "#D5DEE6", { line: 6, dark: [6, 0] }) +
      shape(oval(0, 0, 66, 15), "#9AA5B4", { line: 7, dark: [4, 5] }) +
      shape(box(-78, -210, 156, 130, 30), "#D9433A", { line: 7, dark: [8, 8], light: [5, 5] }) +
      shape(box(-96, -112, 192, 46, 20), "#F0584C", { line: 7, dark: [6, 8], light: [5, 4] }),
  );
/** Under it sits the customer, who has not seen it yet. */
const cape = () =>
  at(
    404,
    FLOOR - 60,
    0,
    shape(
      "M-26,-100Q0,-88 26,-100C74,-84 92,-30 104,16Q80,34 54,20Q28,38 0,22Q-28,38 -54,20Q-80,34 -104,16C-92,-30 -74,-84 -26,-100Z",
      "#FFFDF5",
      {
        line: 7,
        dark: [9, 8],
        light: [4, 4],
        inside: stroke(
          "M-44,-70Q-70,-20 -72,40M44,-70Q70,-20 72,40M-14,-84Q-20,0 -18,40M14,-84Q20,0 18,40",
          5,
          "#C9DCE8",
        ),
      },
    ),
  );
/**
 * The same tuft at any scale: 1.34 for the big one by the pigeon, 0.42 for the two on the floor.
 */
const curls = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(
      "M0,18C-24,24 -40,14 -36,0A15,15 0 0,1 -30,-24A16,16 0 0,1 -6,-38A16,16 0 0,1 20,-34A15,15 0 0,1 36,-14A14,14 0 0,1 34,10Q20,22 0,18Z",
      "#A34A82",
      { line: 6, dark: [5, 5], inside: stroke("M-20,-8q8,-10 14,0M4,-18q8,-8 12,2M0,6q8,-8 14,0", 4, "#C76CA6") },
    ),
    size,
  );
/**
 * The order of the list is the order of painting. The customer goes between chair and cape, so
 * that the cape hides the body, and the barber follows so that his arm and tool can pass in front
 * of both.
 */
const barber = (): Drawing => ({
  x: LEFT,
  y: TOP,
  w: W,
  h: H,
  svg: [
    wall(),
    floor(),
    pole(),
    chair(),
    who(
      halfOff,
      [404, FLOOR - 26, 1.5],
      { near: [-20, 20], far: [20, 20], nearLeg: [-6, 4], farLeg: [6, -4], head: 0 },
      { mouth: "big", brow: "up" },
      { yaw: 4 },
    ),
    cape(),
    who(
      heroes.barber,
      [128, FLOOR + 18, 1.62],
      { near: [-30, 50], far: { to: [74, -112], side: -1 }, tool: -22, head: 6, lean: 4 },
      { mouth: "grin", eyes: "wink", brow: "sly" },
      { yaw: 26, shadow: true },
    ),
    beast(pigeon, [622, FLOOR + 26, 1.16]),
    curls(604, 340, 1.34, 8),
    curls(506, FLOOR + 20, 0.42, 30),
    curls(296, FLOOR + 28, 0.42, -20),
    spark(476, 196, 12, "#FFFDE8"),
    spark(262, 300, 10, "#FFFDE8"),
  ].join(""),
});

/** Where a bargain is shown off. */
const mirror = (frame: string, glass: string, edge: string) => (): Drawing => {
  const [w, h] = [336, 700];
  // The outline moved inwards by i on every side: arch(29) runs from 29 to 307 across and from 29
  // to 671 down. The upper bends always start at y 100, so they tighten from 100 to 71, and an
  // inset must stay below 100. The lower corners keep their 20.
  const arch = (i: number) =>
    `M${i},${h - i - 20}Q${i},${h - i} ${i + 20},${h - i}H${w - i - 20}Q${w - i},${h - i} ${w - i},${h - i - 20}V100Q${w - i},${i} ${w - 100},${i}H100Q${i},${i} ${i},100Z`;
  // Seven pairs of bulbs from y 124 to 640. At 15 from the edge they sit in the middle of the
  // frame, which is 29 wide.
  const sides = [0, 1, 2, 3, 4, 5, 6].flatMap((i): Point[] => [
    [15, 124 + 86 * i],
    [w - 15, 124 + 86 * i],
  ]);
  // These follow the bend at the top. The last one is on the middle line and is therefore listed
  // without a partner.
  const arc: Point[] = [
    [38, 46],
    [w - 38, 46],
    [108, 16],
    [w - 108, 16],
    [w / 2, 15],
  ];
  // The box begins 4 outside the arch to leave room for its outline, and the 14 of extra height
  // also holds the shadow, which lies 7 lower.
  return {
    x: -4,
    y: -4,
    w: w + 8,
    h: h + 14,
    svg:
      at(0, 7, 0, flat(arch(0), INK, 0.2)) +
      shape(arch(0), frame, { line: 7, dark: [6, 8], light: [4, 5] }) +
      shape(arch(29), "#FFF9EA", {
        line: 6,
        plain: true,
        inside:
          flat(`M0,0h${w}v318h-${w}Z`, glass) +
          flat("M40,318L220,0h44L84,318ZM110,318L290,0h16L126,318Z", "#FFFFFF", 0.5) +
          stroke(`M0,318h${w}`, 5, edge),
      }) +
      [...sides, ...arc]
        .map(([x, y]) => shape(oval(x, y, 10), "#FFF6C8", { line: 4, dark: [2, 3], light: [1, 1] }))
        .join(""),
  };
};
/** A day on the string. */
const tag = (face: string) => (): Drawing => ({
  w: 96,
  h: 92,
  svg:
    shape("M48,4L84,26Q90,30 90,38V78Q90,86 82,86H14Q6,86 6,78V38Q6,30 12,26Z", face, {
      line: 5,
      dark: [4, 6],
      light: [3, 4],
    }) + shape(oval(48, 22, 7), "#4A2F1E", { line: 0, plain: true }),
});

/**
 * The small wall and floor pictures hold exactly one round of their pattern, 80 for a pair of
 * stripes and 120 for two tiles each way, so copies join without a seam. The string is drawn 10
 * past both sides for the same reason.
 */
export default {
  "tex/bargains/barber": barber,
  "tex/bargains/wall": () => ({
    w: 80,
    h: 80,
    svg: flat("M0,0H80V80H0Z", "#8FD6CF") + flat("M0,0H40V80H0Z", "#A5E1DA"),
  }),
  "tex/bargains/floor": () => ({
    w: 120,
    h: 120,
    svg: tile(0, 0, false) + tile(60, 0, true) + tile(0, 60, true) + tile(60, 60, false),
  }),
  "tex/bargains/string": () => ({
    w: 60,
    h: 12,
    svg: stroke("M-10,6H70", 10) + stroke("M-10,6H70", 4, "#F7F0DD"),
  }),
  "tex/bargains/mirror": mirror("#D9433A", "#CFEFF0", "#9CCFD2"),
  "tex/bargains/golden": mirror("#F2A01F", "#F9E2AE", "#E5B860"),
  "tex/bargains/now": tag("#FFC629"),
  "tex/bargains/day": tag("#FFF9EA"),
  "tex/bargains/later": tag("#C4BCAE"),
  // Through the old price.
  "tex/bargains/strike": () => ({ w: 66, h: 7, svg: flat(box(0, 0, 66, 7, 3), "#D9342B") }),
  "tex/bargains/tab": () => picture(emoji("scissors", 80), 84),
} satisfies Pictures;
