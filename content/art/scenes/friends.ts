// A picnic in the park: lunch for friends, places on the cloth, and whoever would like to come along.
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Mood } from "../characters/head";
import type { Pose } from "../characters/person";
import { at, box, curls, flat, INK, type Look, oval, shape, stroke } from "../characters/shapes";
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing, type Slice } from "../svg";
import { emoji } from "../symbols";

/**
 * This at comes from the shapes: the turn stands before the picture and the scale after it, unlike
 * the one in svg.
 */
const thing = (name: string, x: number, y: number, size: number, turn = 0, line = 4) =>
  at(x, y, turn, emoji(name, size, line));

// ---- the park
const [W, PARK] = [720, 372];
interface Guest {
  who: keyof typeof heroes;
  /**
   * The y values lie below PARK, 372, so the guests' origins are under the lower edge and their
   * legs are cut off there.
   */
  at: [x: number, y: number, scale: number];
  pose: Partial<Pose>;
  mood: Mood;
  /**
   * Mirrors the finished figure, so the pose is written as if the guest were not flipped.
   */
  flip?: boolean;
}
/**
 * Painted in this order, so where two guests overlap the later one is in front.
 */
const guests: Guest[] = [
  {
    who: "fish",
    at: [168, 392, 1.16],
    pose: { far: [150, 10], near: [-20, 40], head: 4 },
    mood: { mouth: "big", eyes: "happy" },
  },
  { who: "umbrella", at: [366, 384, 1.3], pose: { head: -4 }, mood: { mouth: "big" } },
  {
    who: "boxer",
    at: [556, 396, 1.16],
    pose: { far: { to: [58, -34], side: -1 }, near: { to: [-66, -62], side: 1 }, head: -4 },
    mood: { eyes: "happy" },
    flip: true,
  },
];
/**
 * The last two arguments scale the two axes. They must keep the same size and may differ only in
 * sign, or a flipped guest would be stretched.
 */
const guest = ({ who, at: [x, y, scale], pose, mood, flip }: Guest) =>
  at(x, y, 0, drawPerson(heroes[who], { pose, mood }, yaws.stand, false, true), scale, flip ? -scale : scale);

/**
 * Measured from the foot of the tree, like its crown, whose middle is at 0, -140.
 */
const apples = [
  [-40, -150],
  [10, -110],
  [34, -168],
  [-14, -186],
] as const;
/**
 * The trunk goes up to -90 and the crown comes down to about -70, painted over it, so no gap shows
 * between them.
 */
const tree = (x: number, y: number) =>
  at(
    x,
    y,
    0,
    shape("M-14,0L-10,-90H10L14,0Z", "#A9682F") +
      shape(curls(0, -140, 84, 70, 9, 0.6), "#5DB04A", { dark: [12, 12], light: [6, 6] }) +
      apples.map(([a, b]) => shape(oval(a, b, 9), C.red, { line: 4, dark: [2, 2], light: [1, 1] })).join(""),
    1.05,
  );

const FLAGS = 13;
const flagColours = ["#F0433A", "#FFC629", "#5AA9F2", "#FFF4DC", "#A45DE0"];
/** On the line between the trees, 0 to 1. */
const onLine = (t: number) => [100 + 532 * t, 170 + 64 * t * (1 - t)] as const;
/**
 * Made once, when the module loads, and not on each drawing. The line is 24 short straight pieces
 * along onLine; it sags by 16 in the middle, from 170 to 186.
 */
const flags =
  stroke(`M${Array.from({ length: 25 }, (_, i) => onLine(i / 24).join(",")).join("L")}`, 5) +
  Array.from({ length: FLAGS }, (_, i) => {
    // The half step keeps flags off both ends: the first is at t 0.038, x 120, and the last at
    // 0.962, x 612.
    const t = (i + 0.5) / FLAGS;
    const flag = shape("M-15,0H15L0,30Z", flagColours[i % 5]!, { line: 4.5, dark: [2, 2], light: [1, 1] });
    // Flags lean with the sagging line: about 11 degrees at the left, none for the seventh at t
    // 0.5, and 11 the other way at the right.
    return at(...onLine(t), (0.5 - t) * 24, flag);
  }).join("");

/**
 * The order is the depth: sky, rays, hills, trees, flags, guests, and last the two bands of 8 at
 * the bottom, which cross the guests' legs. Hills go down to 420 and are cut at PARK, so their
 * lower edge is never seen.
 */
const park = (): Drawing => ({
  svg: clip(
    `<path d="M0,0H${W}V${PARK}H0Z"/>`,
    flat(`M0,0H${W}V${PARK}H0Z`, "#A9E4F4") +
      rays(360, 420, 700, "#BDEDF8", { count: 22 }) +
      flat("M0,214Q180,150 380,206T720,190V420H0Z", "#8FD05E") +
      flat("M0,262Q220,214 440,262T720,250V420H0Z", "#A6DE70") +
      tree(44, 300) +
      tree(690, 296) +
      flags +
      guests.map(guest).join("") +
      flat(`M0,356H${W}v8H0Z`, INK) +
      flat(`M0,364H${W}v8H0Z`, C.white),
  ),
  w: W,
  h: PARK,
  drawn: { x: -200, y: -200, w: 1120, h: 900 },
});
/**
 * One check. The tile is two of them each way, a column and a row of the same red at 0.42. Where
 * these cross, the red adds up to about 0.66, which gives the darker check, and the tile repeats
 * without a seam.
 */
const SQUARE = 48;
const cloth = (): Drawing => ({
  svg:
    flat(`M0,0H${2 * SQUARE}V${2 * SQUARE}H0Z`, "#FFEBDD") +
    flat(`M0,0H${SQUARE}V${2 * SQUARE}H0Z`, "#F79A8C", 0.42) +
    flat(`M0,0H${2 * SQUARE}V${SQUARE}H0Z`, "#F79A8C", 0.42),
  w: 2 * SQUARE,
  h: 2 * SQUARE,
});

// ---- lunch
const rice = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape("M0,-30C14,-30 34,6 32,18Q30,28 0,28Q-30,28 -32,18C-34,6 -14,-30 0,-30Z", C.white, {
      line: 5,
      dark: [4, 4],
      light: [0, 0],
    }) +
      shape(box(-12, 10, 24, 18, 3), "#46604A", { line: 4, plain: true }) +
      stroke("M-14,0q4,-6 8,0M6,0q4,-6 8,0", 3.5) +
      flat(oval(-17, 5, 4, 2.6) + oval(17, 5, 4, 2.6), "#FF9C8A", 0.8),
    scale,
  );
/**
 * Food first, basket over it. A rice ball at y -84 ends at -56, so the basket's edge at -68 hides
 * its lower 12 and it seems to sit inside. Anything moved up by more than that would float.
 */
const basket = (): Drawing => ({
  svg:
    flat(oval(0, 4, 170, 14), INK, 0.22) +
    rice(-96, -84, 1, -8) +
    rice(-40, -98, 1.1, 4) +
    thing("fried-shrimp", 20, -106, 74, 8) +
    rice(84, -84, 1, 10) +
    thing("broccoli", 122, -78, 48, 8) +
    thing("broccoli", -132, -76, 44, -8) +
    thing("dumpling", 52, -80, 56, -6) +
    shape("M-158,-68H158L146,-8Q144,0 134,0H-134Q-144,0 -146,-8Z", C.red, {
      dark: [10, 8],
      light: [5, 4],
      inside: flat("M-170,-68H170V-56H-170Z", "#FF8F7F"),
    }) +
    flat(box(-52, -44, 104, 30, 15), "#FFF4DC") +
    thing("red-heart", 0, -29, 28, 0, 0),
  x: -176,
  y: -156,
  w: 352,
  h: 176,
});

const CLOTH = "#FF8FC4";
const dots = [
  [-26, 8],
  [-4, 22],
  [22, 6],
  [30, 28],
  [-34, 30],
  [0, 0],
] as const;
/**
 * The front of the box, shared by the open and the empty lunch. It has to come last in both,
 * because it hides the lower part of what lies inside.
 */
const box1 =
  shape("M-42,-4H42L38,30Q37,36 30,36H-30Q-37,36 -38,30Z", C.red, { line: 5, dark: [5, 5], light: [3, 2] }) +
  flat(box(-20, 8, 40, 18, 8), "#FFF4DC") +
  thing("red-heart", 0, 17, 16, 0, 0);
/**
 * The dark inside behind the front. Its lower edge runs from -42 to 42 at y -4, exactly along the
 * upper edge of box1, so the two must be changed together.
 */
const insideOf = shape("M-42,-4L-34,-14H34L42,-4Z", "#8E1B14", { line: 5, plain: true });
const knot: Look = { line: 5, dark: [3, 3] };
const lunches = {
  open:
    thing("red-heart", 24, -52, 28, 12, 3) +
    thing("red-heart", -2, -48, 19, -12, 3) +
    insideOf +
    rice(-19, -12, 0.66, -8) +
    thing("fried-shrimp", 18, -18, 42, 10, 3) +
    thing("broccoli", 4, -6, 26, 0, 3) +
    box1,
  tied:
    shape("M-44,34Q-48,-2 -18,-14H18Q48,-2 44,34Q0,42 -44,34Z", CLOTH, {
      line: 5,
      dark: [6, 5],
      light: [4, 3],
      inside: dots.map(([x, y]) => flat(oval(x, y, 4.5), C.white)).join(""),
    }) +
    shape("M-4,-14C-18,-44 -46,-40 -42,-24Q-38,-10 -4,-12Z", CLOTH, knot) +
    shape("M4,-14C18,-44 46,-40 42,-24Q38,-10 4,-12Z", CLOTH, knot) +
    shape(oval(0, -14, 10, 9), mix(CLOTH, "#8E1B5A", 0.25), { line: 5, dark: [1, 2] }),
  empty: insideOf + flat(oval(-16, -9, 3) + oval(2, -7, 3) + oval(18, -10, 3), "#FFF4DC") + box1,
};
/**
 * The three states share one page and one origin, so a lunch can go from open to tied to empty
 * without a jump.
 */
const lunch = (state: keyof typeof lunches) => (): Drawing => ({ svg: lunches[state], w: 112, h: 112, x: -56, y: -66 });

// ---- places on the cloth: who is here has a bright one
const PLACE = 112;
/**
 * Each pair is the fill and then the lip, which also colours the thin line inside.
 */
const places = {
  here: ["#FFFBF0", "#8CCB6E"],
  away: ["#DDE4E2", "#A9B8B8"],
  gift: ["#FFF3C4", "#F2A01F"],
} as const;
const place = (kind: keyof typeof places) => (): Drawing => {
  const [fill, lip] = places[kind];
  // A gift has two bright rims instead of a shadow. The wider one sticks out by 11, just inside
  // the margin of 12 that the page leaves on each side.
  const around =
    kind === "gift"
      ? flat(box(-11, -11, PLACE + 22, PLACE + 22, 36), "#FF8A2B") +
        flat(box(-7, -7, PLACE + 14, PLACE + 14, 32), "#FFE483")
      : flat(box(0, 5, PLACE, PLACE, 26), INK, 0.2);
  // The page is 136 wide. The corners end 12 + 26 = 38 from its edge, within the slice of 52, so
  // only the straight 32 in the middle is stretched. A rounder corner or a wider margin has to
  // stay below 52.
  return {
    svg:
      around +
      flat(box(0, 0, PLACE, PLACE, 26), INK) +
      flat(box(4, 4, PLACE - 8, PLACE - 8, 22), lip) +
      flat(box(4, 4, PLACE - 8, PLACE - 14, 22), fill) +
      stroke(box(12, 12, PLACE - 24, PLACE - 30, 16), 3, lip, 0.55),
    w: PLACE + 24,
    h: PLACE + 24,
    x: -12,
    y: -12,
    slice: [52, 52, 52, 52] as Slice,
  };
};

// ---- the hedge
const HEDGE = 392;
/**
 * Thirteen arcs of 62 make 806, so from x -20 the hedge reaches 786, past both sides of the page.
 * The steps of 5 and -5 take turns, so the bumps start at 38 or 43 and never drift away. The
 * radius of 33 must stay above half the width, 31.
 */
const bumps = Array.from({ length: 13 }, (_, i) => `a33,30 0 0 1 62,${i % 2 ? -5 : 5}`).join("");
const scattered = (points: readonly (readonly [number, number])[], draw: (x: number, y: number) => string) =>
  points.map(([x, y]) => draw(x, y)).join("");
const leaves = [
  [40, 72],
  [140, 102],
  [250, 62],
  [330, 112],
  [430, 72],
  [540, 102],
  [646, 68],
  [690, 122],
  [60, 212],
  [200, 202],
  [380, 218],
  [560, 208],
  [120, 334],
  [300, 322],
  [480, 336],
  [660, 322],
] as const;
const blossoms = [
  [44, 76],
  [424, 60],
  [704, 68],
  [76, 344],
  [360, 336],
  [620, 346],
] as const;
/**
 * Each petal is turned around 0, 0 before the flower is moved to its place. The yellow middle
 * comes last and covers the petals' inner ends.
 */
const blossom = (x: number, y: number) =>
  at(
    x,
    y,
    0,
    [0, 72, 144, 216, 288].map((turn) => at(0, 0, turn, flat(oval(0, -7, 5, 6), "#FFD9E8"))).join("") +
      flat(oval(0, 0, 4), "#FFC629"),
  );
/**
 * The shape goes down to 440 while the page ends at HEDGE, 392, so neither its lower outline nor
 * its sides are seen.
 */
const hedge = (): Drawing => ({
  svg: shape(`M-20,440V38${bumps}V440Z`, "#4FA544", {
    dark: [0, 0],
    light: [0, 10],
    inside:
      scattered(leaves, (x, y) => stroke(`M${x - 18},${y}q9,-14 18,0q9,-14 18,0`, 5, "#3B8A38")) +
      scattered(blossoms, blossom),
  }),
  w: W,
  h: HEDGE,
  drawn: { x: -30, y: 0, w: 840, h: 450 },
});
const hand = (): Drawing => ({
  svg:
    shape("M-13,-6Q-13,-14 -6,-14Q0,-17 6,-14Q13,-14 13,-6V6Q13,12 0,12Q-13,12 -13,6Z", "#FFD2A6", {
      line: 5,
      dark: [2, 3],
      light: [1, 1],
    }) + stroke("M-4,-2V8M5,-2V8", 3),
  x: -18,
  y: -20,
  w: 36,
  h: 36,
});

/** He has filled in the form himself. */
const ticked = (y: number, hearts: number) =>
  shape(box(-46, y - 11, 22, 22, 4), C.white, { line: 4, plain: true }) +
  stroke(`M-42,${y}l7,7l13,-18`, 5, "#D9342B") +
  Array.from({ length: hearts }, (_, i) => thing("red-heart", -4 + i * 27, y, 24, 0, 3)).join("");
/**
 * The form is painted after the pigeon and so is in front of him. Its stick comes before the
 * sheet, which hides the upper end. The rows tilt with the sheet, since they are drawn inside the
 * same turned group.
 */
const candidate = (): Drawing => ({
  svg:
    at(118, 182, 0, drawCreature(pigeon, resting, "front", false), 0.9) +
    at(
      12,
      100,
      -6,
      stroke("M0,40V96", 12) +
        stroke("M0,40V92", 5, "#C98845") +
        shape(box(-62, -46, 124, 92, 8), C.white, { line: 5, dark: [3, 3], light: [0, 0] }) +
        ticked(-19, 1) +
        ticked(17, 2),
    ),
  x: -64,
  y: 34,
  w: 250,
  h: 166,
});

const round = (svg: string): Drawing => ({ svg, x: -36, y: -36, w: 72, h: 72 });
const bye = () => round(thing("waving-hand", 0, 0, 62));
/**
 * Only the path, so that blocked can join the slash to it and stroke both as one sign. With a line
 * of 12 it reaches 29 + 6 = 35, just inside the page's 36.
 */
const ring = oval(0, 0, 29);
/**
 * The wide stroke leaves a dark edge of 3 on either side of the red one. Ring and slash share both
 * strokes, so no dark line crosses the red where they meet.
 */
const blocked = () =>
  round(
    at(0, 62, 0, drawCreature(pigeon, resting, "front", false), 0.5) +
      stroke(`${ring}M-20,-20L20,20`, 12) +
      stroke(`${ring}M-20,-20L20,20`, 6, C.red),
  );

export default {
  "tex/friends/park": park,
  "tex/friends/cloth": cloth,
  "tex/friends/basket": basket,
  "tex/friends/hedge": hedge,
  "tex/friends/hand": hand,
  "tex/friends/candidate": candidate,
  "tex/friends/bye": bye,
  "tex/friends/blocked": blocked,
  "tex/friends/here": place("here"),
  "tex/friends/away": place("away"),
  "tex/friends/gift": place("gift"),
  "tex/friends/lunchOpen": lunch("open"),
  "tex/friends/lunchTied": lunch("tied"),
  "tex/friends/lunchEmpty": lunch("empty"),
} satisfies Pictures;
