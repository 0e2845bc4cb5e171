// The morning delivery: the doorstep, Pip with another crate, and whoever has signed for it.
import { heroes } from "../characters/cast";
import { pigeon } from "../characters/enemies/pigeon";
import type { Person, Pose } from "../characters/person";
import { at, box, flat, oval, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";
import { cloud, foe } from "../windows";

/** Wider than the screen: low ones show it smaller. */
const [LEFT, TOP, W, H] = [-140, -460, 1000, 700];
/**
 * The line where the houses meet the street. Houses and door run a little past it, so that no gap
 * opens along the ground.
 */
const FLOOR = 470;

/**
 * y is the top of the wall, and the wider slab above it overlaps by 2 to close the seam. Windows
 * are offsets from the wall's upper left corner: [30, 40] in the house at -140, 280 comes to -110,
 * 320. Each row needs both numbers, as a missing one would put NaN into the path.
 */
const house = (x: number, w: number, y: number, c: string, lit: number[][] = []) =>
  flat(`M${x},${y}h${w}V${FLOOR + 10}h${-w}Z`, c) +
  flat(`M${x - 8},${y - 12}h${w + 16}v14h${-w - 16}Z`, c) +
  lit.map(([a, b]) => flat(box(x + a!, y + b!, 24, 30, 5), "#FFE9A8")).join("");

/**
 * The shutter has a groove every 70, and the lit opening is painted over them. Both run to 900,
 * past the picture's right edge at 860, so their right side never shows.
 */
const door = () =>
  shape(`M556,-470H900V${FLOOR + 8}H556Z`, "#2F9E98", {
    line: 6,
    dark: [0, 0],
    light: [6, 0],
    inside: stroke(
      "M556,-440H900M556,-370H900M556,-300H900M556,-230H900M556,-160H900M556,-90H900M556,-20H900M556,50H900M556,120H900M556,190H900M556,260H900M556,330H900M556,400H900",
      4,
      "#25827D",
    ),
  }) +
  shape(`M596,176Q596,160 612,160H900V${FLOOR + 6}H596Z`, "#FFD978", {
    line: 6,
    plain: true,
    inside: flat(`M640,160H900V${FLOOR}H640Z`, "#FFEBB0"),
  });

/** Everybody's washing hangs over the street, and somebody who only came along to be dried. */
const washing = (): string => {
  // Finds a point on the washing line, from 0 at the left end to 1 at the door. It is the
  // quadratic curve of the stroke below, worked out by hand, so both must keep the same three
  // points. Halfway, the weights are 0.25, 0.5 and 0.25, which gives 203, -135.
  const at01 = (t: number) => {
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    return [-150 * a + 203 * b + 556 * c, -190 * a - 60 * b - 230 * c] as const;
  };
  const peg = (x: number, y: number) => shape(box(x - 5, y - 12, 10, 26, 4), "#FFC629", { line: 4, plain: true });
  // A piece is 96 high and its middle hangs 44 below the line, so its top reaches 4 above it,
  // where the pegs painted afterwards seem to hold it.
  const hung = (t: number, name: string, turn: number) => {
    const [x, y] = at01(t);
    return at(x, y + 44, turn, emoji(name, 96, 4)) + peg(x - 20, y) + peg(x + 20, y);
  };
  // 0.61 is midway between the jeans at 0.43 and the scarf at 0.79. One peg sits 4 lower than the
  // other.
  const [x, y] = at01(0.61);
  return (
    stroke("M-150,-190Q203,-60 556,-230", 6) +
    hung(0.27, "t-shirt", -4) +
    hung(0.43, "jeans", 3) +
    foe("sock", x, y + 158, 1.05) +
    peg(x - 16, y + 4) +
    peg(x + 16, y) +
    hung(0.79, "scarf", 5)
  );
};

/**
 * A copy, so the courier in the shared cast keeps his tool and his own arm length. The undefined
 * has to be written out, or the tool would come along with the rest and fill the hand he needs
 * here.
 */
const pip: Person = { ...heroes.courier, farTool: undefined, armLength: 34 };
const clipboard = at(
  0,
  -6,
  0,
  shape(box(-24, -34, 48, 60, 6), "#C98845", { line: 5, dark: [3, 3] }) +
    flat(box(-17, -24, 34, 44, 3), "#FFFDF5") +
    shape(box(-10, -40, 20, 12, 4), "#C7D0DA", { line: 4, plain: true }) +
    stroke("M-10,-14H10M-10,-6H4", 3, "#C9B79C") +
    at(2, 10, 10, stroke("M0,4V-8M0,4L-7,-6M0,4L7,-6M0,4V9", 3.6, "#D9342B")),
);

/**
 * TOP is negative and H is the y of the lower edge, not a height, so the picture is 700 + 460 =
 * 1160 high. The list is in painting order: the street covers the feet of the houses, the door
 * covers the end of the washing line at 556, and the student comes after the door to stand in
 * front of it.
 */
const step = (): Drawing => ({
  x: LEFT,
  y: TOP,
  w: W,
  h: H - TOP,
  drawn: { x: LEFT, y: TOP, w: W, h: H - TOP },
  svg: [
    flat(`M${LEFT},${TOP}h${W}V${H}h-${W}Z`, "#FFD9A6"),
    rays(330, 350, 22, "#FFE6BE", 1, 900),
    flat(oval(330, 350, 190), "#FFEFC4"),
    flat(oval(330, 350, 146), "#FFF8DC"),
    house(-140, 110, 280, "#EFA28C", [[30, 40]]),
    house(-20, 130, 250, "#F5B596", [
      [40, 40],
      [84, 40],
      [84, 100],
    ]),
    house(96, 96, 316, "#EFA28C", [[20, 34]]),
    house(470, 110, 284, "#F5B596", [
      [24, 30],
      [24, 90],
    ]),
    flat(`M${LEFT},${FLOOR}h${W}V${H}h-${W}Z`, "#C9A7C0"),
    flat(`M${LEFT},${FLOOR}h${W}v10h-${W}Z`, "#F3D3CF"),
    cloud(70, -300, 1.2),
    cloud(420, -360, 0.8),
    washing(),
    door(),
    who(heroes.student, [654, 478, 1.16], {}, { mouth: "yawn", eyes: "sleepy" }, { yaw: -24, shadow: true }),
    flat(oval(344, 506, 150, 20), "#9C7596", 0.6),
    spark(206, 200, 13, "#FFFDE8"),
    spark(262, 168, 9, "#FFFDE8"),
    spark(414, 150, 12, "#FFFDE8"),
  ].join(""),
});
/** In front of the crates: he pushes one more onto them, or waves once they are gone. */
const people = (pose: Partial<Pose>) => (): Drawing => ({
  w: 720,
  h: 340,
  y: 200,
  svg:
    who(pip, [148, 506, 1.3], pose, { mouth: "big", brow: "up" }, { yaw: 34, shadow: true }) +
    beast(pigeon, [588, 514, 1.08]) +
    at(518, 470, -8, clipboard, 1.1),
});
/**
 * The hands are given as points to reach, unlike the plain pairs in waves, so that they stay put
 * against the crate.
 */
const pushes: Partial<Pose> = {
  near: { to: [-48, -40], side: -1 },
  far: { to: [66, -34], side: -1 },
  lean: 8,
  head: -8,
  nearLeg: [-26, 8],
  farLeg: [18, -10],
};
const waves: Partial<Pose> = { near: [-40, 10], far: [150, 20], lean: -2, head: 4 };
/**
 * Only the label takes the colour. It is painted last, over the straps and the joint, which are
 * drawn past the box so that they run right up to its outline.
 */
const crate = (colour: string) => (): Drawing => ({
  svg:
    shape(box(-112, -64, 224, 74, 8), "#D98F45", {
      line: 6,
      dark: [0, 8],
      light: [0, 6],
      inside: stroke("M-112,-26H112", 6, "#A9682F") + stroke("M-84,-70V16M84,-70V16", 14, "#F0B368"),
    }) + shape(box(-58, -50, 116, 44, 10), colour, { line: 5, dark: [2, 5], light: [2, 3] }),
  x: -118,
  y: -70,
  w: 236,
  h: 86,
});
/** A leaf of the calendar. */
const leaf = (): Drawing => ({
  w: 150,
  h: 140,
  svg:
    flat(box(8, 20, 136, 118, 18), "#3B2416", 0.2) +
    shape(box(7, 14, 136, 116, 16), "#FFFFFF", {
      line: 5,
      dark: [0, 6],
      light: [0, 0],
      inside: flat("M0,0H150V42H0Z", "#F0433A"),
    }) +
    stroke("M7,42H143", 5) +
    [44, 106].map((x) => stroke(`M${x},6V24`, 13) + stroke(`M${x},7V23`, 5, "#FFF4DC")).join(""),
});

/**
 * The plain sky and floor repeat the two background colours of the doorstep, so they can carry on
 * the scene beyond its edges. Change a colour in one place and a seam appears.
 */
export default {
  "tex/cards/step": step,
  "tex/cards/sky": () => ({ svg: flat("M0,0H80V80H0Z", "#FFD9A6"), w: 80, h: 80 }),
  "tex/cards/floor": () => ({ svg: flat("M0,0H80V80H0Z", "#C9A7C0"), w: 80, h: 80 }),
  "tex/cards/pushes": people(pushes),
  "tex/cards/waves": people(waves),
  "tex/cards/crate1": crate("#4A90E2"),
  "tex/cards/crate2": crate("#A45DE0"),
  "tex/cards/crate3": crate("#5CC84B"),
  "tex/cards/leaf": leaf,
} satisfies Pictures;
