// A parcel after a great moment. Pip is at the door, and the cat from his barrow has moved in.
import { heroes } from "../characters/cast";
import { at, box, flat, oval, shape, spark, starPath, stroke } from "../characters/shapes";
import { corn } from "../chests/popcorn";
import { who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/** Its rim and its foot, and the highest thing behind it. */
const [RIM, FOOT, TOP] = [760, 1344, 160];
/**
 * The door and box pictures share this width and one coordinate system, so they fit together when
 * laid over each other at their own y.
 */
const W = 720;
/** The street in the evening, through the open door. */
const door = () => {
  // The outline is filled once and then stroked twice for the wooden frame. Its lower edge at y
  // 820 lies below the door picture, which ends at 800, so no sill shows. The crescent moon is a
  // light circle partly covered by one in the colour of the upper sky; change both blues together.
  const d = `M84,${RIM + 60}V184H636V${RIM + 60}Z`;
  // Lit windows are given as offsets from the house's top left corner: a house at 84,470 with the
  // pair 16,26 gets a window at 100,496. The walls run down to 840, past the picture's end.
  const house = (x: number, w: number, y: number, c: string, lit: number[][]) =>
    flat(`M${x},${y}h${w}V${RIM + 80}h${-w}Z`, c) +
    lit.map(([a, b]) => flat(box(x + a!, y + b!, 26, 34, 5), "#FFE08A")).join("");
  return (
    shape(d, "#4B5BB0", {
      line: 0,
      plain: true,
      inside:
        flat(`M84,420H636V${RIM + 60}H84Z`, "#6A70C4") +
        flat(`M84,540H636V${RIM + 60}H84Z`, "#9A84CE") +
        flat(oval(560, 268, 34), "#FFF3C8") +
        flat(oval(546, 260, 30), "#4B5BB0") +
        [
          [130, 250],
          [210, 226],
          [330, 262],
          [430, 232],
          [470, 330],
          [606, 380],
        ]
          .map(([x, y]) => flat(starPath(x!, y!, 8, 4, 0.4), "#FFF3C8"))
          .join("") +
        flat(oval(300, 540, 272), "#8E9AEC", 0.55) +
        flat(oval(300, 540, 204), "#B9C2FA", 0.6) +
        house(84, 96, 470, "#3C4690", [
          [16, 26],
          [54, 26],
          [16, 84],
          [54, 142],
        ]) +
        house(520, 120, 430, "#3C4690", [
          [20, 30],
          [66, 30],
          [66, 90],
          [20, 150],
        ]) +
        house(410, 110, 520, "#4A539E", [
          [18, 30],
          [64, 86],
        ]),
    }) +
    stroke(d, 34) +
    stroke(d, 21, "#B5713A") +
    stroke(`M78,${RIM + 60}V178H642V${RIM + 60}`, 5, "#D9964F")
  );
};

/**
 * Shared by the cat and its paws, which are separate pictures and must match.
 */
const ORANGE = "#FFB25E";
/** It lived in the topmost parcel of the barrow. This one is larger. */
const cat = (x: number, y: number) => {
  // The sign mirrors the ear's x values, while the shading keeps its direction, so the light falls
  // the same way on both. Ears are painted before the head, which hides their lower ends.
  const ear = (s: 1 | -1) =>
    shape(`M${s * 74},-44L${s * 66},-118Q${s * 60},-126 ${s * 52},-118L${s * 14},-78Z`, ORANGE, {
      line: 7,
      dark: [5, 4],
      inside: flat(`M${s * 62},-60L${s * 58},-100L${s * 34},-74Z`, "#FF8E8E"),
    });
  // The tips reach 98 from the middle. The exported cat is scaled by 1.2, so they end near 118,
  // inside the picture's half width of 130.
  const whisker = "M-58,-10L-98,-18M-58,2L-98,6M58,-10L98,-18M58,2L98,6";
  return at(
    x,
    y,
    5,
    ear(-1) +
      ear(1) +
      shape("M-82,-14C-86,-66 -46,-88 0,-88C46,-88 86,-66 82,-14C80,40 44,56 0,56C-44,56 -80,40 -82,-14Z", ORANGE, {
        line: 7,
        dark: [10, 10],
        light: [6, 6],
        inside:
          flat("M-10,-96H10L5,-56H-5ZM-36,-92H-20L-18,-62H-26ZM20,-92H36L26,-62H18Z", "#E8862E") +
          flat(oval(0, 26, 46, 32), "#FFF3DC") +
          flat("M-96,-6L-66,2L-96,12ZM96,-6L66,2L96,12Z", "#E8862E"),
      }) +
      stroke("M-50,-18Q-36,-36 -22,-18M22,-18Q36,-36 50,-18", 8) +
      flat(oval(-52, 6, 13, 8), "#FF8E8E", 0.7) +
      flat(oval(52, 6, 13, 8), "#FF8E8E", 0.7) +
      shape("M-9,-2H9Q9,7 0,10Q-9,7 -9,-2Z", "#F0433A", { line: 4, plain: true }) +
      stroke("M0,10V18M-18,18Q-9,30 0,18Q9,30 18,18", 5.5) +
      stroke(whisker, 4.5),
  );
};
/**
 * Drawn around its own middle and kept apart from the cat, so the paws can be layered separately
 * from the head.
 */
const paw = (x: number, y: number) =>
  at(
    x,
    y,
    0,
    shape(box(-30, -24, 60, 50, 24), ORANGE, { line: 7, dark: [4, 6], light: [3, 3] }) + stroke("M-9,6v14M9,6v14", 5),
  );

/**
 * The parcel and the lid picture use the same cardboard.
 */
const CARD = "#D9A05B";
const parcel = () => {
  // The lower corners are rounded by 26, while the upper ones stay square to meet the flaps and
  // the inner wall at the rim.
  const d = `M44,${RIM}H676V${FOOT - 26}Q676,${FOOT} 650,${FOOT}H70Q44,${FOOT} 44,${FOOT - 26}Z`;
  const PRINT = "#A66A2E";
  // An arrow pointing up. Its shaft runs from y 1318 to 1288 and the head peaks at 1286, so the
  // tip covers the end of the shaft.
  const up = (x: number) => stroke(`M${x},${FOOT - 26}v-30M${x - 11},${FOOT - 46}l11,-12l11,12`, 6, PRINT);
  // A paw print of one pad and four toes, built around 0,0 so that it can be tilted by 14 degrees
  // as one piece.
  const print = at(
    606,
    FOOT - 38,
    14,
    flat(oval(0, 7, 13, 11), PRINT) +
      [
        [-16, -5],
        [-6, -14],
        [6, -14],
        [16, -5],
      ]
        .map(([x, y]) => flat(oval(x!, y!, 5, 6.5), PRINT))
        .join(""),
  );
  // The prints come after the tape and the shaded strip under the rim, so nothing on the front
  // covers them.
  return shape(d, CARD, {
    line: 8,
    dark: [12, 12],
    light: [8, 0],
    inside:
      flat(`M316,${RIM}H404V${FOOT}H316Z`, "#F6DDA6", 0.75) +
      flat(`M30,${RIM}H690V${RIM + 16}H30Z`, "#A66A2E", 0.5) +
      up(104) +
      up(134) +
      stroke(`M88,${FOOT - 16}H150`, 6, PRINT) +
      print,
  });
};
/**
 * Mirror images about x 360: a point at x on one flap is at 720 - x on the other. Change them in
 * pairs. Their tips reach -10 and 730, just past the picture's sides.
 */
const flaps = () =>
  shape(`M44,${RIM}L-10,${RIM + 70}L8,${RIM + 96}L60,${RIM + 34}Z`, "#E9B676", { line: 7, dark: [4, 6] }) +
  shape(`M676,${RIM}L730,${RIM + 70}L712,${RIM + 96}L660,${RIM + 34}Z`, "#E9B676", { line: 7, dark: [4, 6] });
/**
 * The back wall of the open parcel. It goes into the door picture before Pip, while the front is
 * in the box picture, so he stands between the two. It ends 4 below the rim, so the front overlaps
 * it and no gap opens.
 */
const inside = () => shape(`M44,${RIM + 4}L96,${RIM - 56}H624L676,${RIM + 4}Z`, "#8A5222", { line: 8, plain: true });
/** Popcorn keeps it from rattling. */
const packing = (from: number, to: number, y: number, seed: number) =>
  Array.from({ length: Math.ceil((to - from) / 34) }, (_, i) =>
    corn(from + i * 34, y + ((i * 7 + seed) % 3) * 9 - 9, 0.98, i * 67 + seed * 20),
  ).join("");

/** Both hands are free. */
const pip = { ...heroes.courier, farArmInFront: false, behind: undefined, holdsNear: false, farTool: undefined };

/**
 * Both large pictures start at x 0 and differ in y and height. The door covers y 160 to 800 and
 * the box 710 to 1354, so they overlap by 90. Moving the rim changes both ranges.
 */
const around = (svg: string, y: number, h: number): Drawing => ({ svg, y, w: W, h, drawn: { x: 0, y, w: W, h } });

/**
 * In the box picture the popcorn comes first, so the parcel's front hides its lower part. Its two
 * runs start pieces from 74 to 414 and from 590 to 658, which leaves a gap between them.
 */
export default {
  /** Who has brought it. */
  "tex/parcels/door": () =>
    around(
      door() +
        inside() +
        who(
          pip,
          [244, 934, 2.6],
          { near: [-138, -24], far: [6, 10], lean: 4, head: 5 },
          { mouth: "big", eyes: "happy" },
          { yaw: 22 },
        ) +
        packing(96, 640, RIM - 34, 1) +
        spark(422, 466, 12, "#FFFDE8") +
        spark(132, 420, 12, "#FFFDE8"),
      TOP,
      RIM - TOP + 40,
    ),
  "tex/parcels/cat": (): Drawing => ({ svg: at(0, 0, 0, cat(0, 0), 1.2), x: -130, y: -170, w: 260, h: 250 }),
  "tex/parcels/paws": (): Drawing => ({ svg: paw(-66, 0) + paw(66, 0), x: -110, y: -36, w: 220, h: 76 }),
  "tex/parcels/dotOn": () => ({ svg: shape(oval(10, 10, 8), "#FFF9EA", { line: 4, plain: true }), w: 20, h: 20 }),
  "tex/parcels/dot": () => ({ svg: shape(oval(10, 10, 8), "#A66A2E", { line: 4, plain: true }), w: 20, h: 20 }),
  /** A lid on which one of several gifts lies. */
  "tex/parcels/lid": () => ({
    svg: shape("M8,4H132L138,18V28Q138,32 134,32H6Q2,32 2,28V18Z", CARD, {
      line: 4,
      dark: [4, 5],
      inside: flat("M58,0H82V36H58Z", "#F6DDA6", 0.75),
    }),
    w: 140,
    h: 36,
  }),
  "tex/parcels/box": () =>
    around(
      packing(74, 420, RIM - 8, 2) + packing(590, 660, RIM - 8, 4) + parcel() + flaps(),
      RIM - 50,
      FOOT - RIM + 60,
    ),
} satisfies Pictures;
