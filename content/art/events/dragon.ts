// The paper dragon of the welcome party. Its body is as long as the score; its mane is popcorn.
import { at, box, curls, flat, limb, oval, type Point, shape, stroke } from "../characters/shapes";
import { corn } from "../chests/popcorn";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const [RED, DARK, GOLD] = ["#F0433A", "#B92D28", "#FFC629"];

/** The tail, then a stretch that can be of any length, then the end under the neck. */
const body = (): Drawing => {
  // Both lines run level from x 90 to 238, and that lets the picture grow. It spans -44 to 296, so
  // the 150 and 70 in `slice` leave 106 to 226 for the middle, inside the level part. A curve or
  // mark there would be pulled out of shape.
  const back = "M10,20C24,62 50,62 90,58H238";
  const belly = "M52,98C70,100 80,98 90,97H238";
  // The tail comes first, so the body covers its root. Then one line is drawn 106, 94 and 84 wide:
  // 6 of outline stay on each side, and moving the red up by 5 leaves 10 of dark below it and none
  // above.
  return {
    svg:
      at(
        10,
        10,
        -10,
        shape("M-16,20C-44,4 -36,-26 -18,-44C-14,-26 2,-34 8,-56C22,-40 34,-10 18,20Z", GOLD, {
          line: 6,
          dark: [5, 4],
        }),
      ) +
      stroke(back, 106) +
      stroke(back, 94, DARK) +
      at(-2, -5, 0, stroke(back, 84, RED)) +
      stroke(belly, 14, GOLD) +
      at(0, -7, 0, stroke(belly, 3, DARK)),
    x: -44,
    y: -50,
    w: 340,
    h: 170,
    slice: [150, 10, 70, 10],
  };
};
const fin = (): Drawing => ({
  svg: shape("M-17,8Q-12,-18 6,-24Q4,-6 17,8Z", GOLD, { line: 5, dark: [3, 2], light: [1, 1] }),
  x: -24,
  y: -32,
  w: 48,
  h: 44,
});

/** Whose feet these are can be seen. The first ones are nobody's who was asked. */
const crew: [trousers: string, shoe: string][] = [
  ["#FF8E7A", ""],
  ["#4A6FB5", "#E5473C"],
  ["#6A4FB8", "#43E0D0"],
  ["#F2701E", "#5B3B26"],
  ["#E5473C", "#54465A"],
];
/**
 * Three toes from one point. The foot strokes them twice, wide and then narrow, so they get an
 * outline without a closed shape.
 */
const CLAWS = "M0,0L13,5M0,0L4,8M0,0L-9,5";
const legs = (i: number) => (): Drawing => {
  // `i` has to be 0 to 4. Past the end of `crew` the unpacking throws, and the `!` keeps the type
  // checker from warning.
  const [trousers, shoe] = crew[i]!;
  // `lift` raises the foot alone; hip and knee stay. With x 15 and lift 9 the joints are 15,0,
  // then 23,24, then 20.25,39.
  const one = (x: number, lift: number) => {
    const joints: [Point, Point, Point] = [
      [x, 0],
      [x * 1.2 + 5, 24],
      [x * 1.35, 48 - lift],
    ];
    // Without a shoe colour the foot is claws in the colour of the leg, and the leg below is 12
    // wide instead of 20.
    const foot = shoe
      ? shape("M-11,-9Q-13,6 -7,6H15Q20,6 17,-2Q13,-8 4,-10Z", shoe, { line: 5, dark: [2, 3], light: [1, 1] })
      : stroke(CLAWS, 12) + stroke(CLAWS, 5, trousers);
    return limb(joints, shoe ? 20 : 12, trousers) + at(...joints[2], lift ? -16 : 0, foot);
  };
  // Odd pairs lift the left foot, even ones the right, so neighbours under the body are out of
  // step.
  return { svg: one(-14, i % 2 ? 9 : 0) + one(15, i % 2 ? 0 : 9), x: -44, y: -8, w: 92, h: 74 };
};

/**
 * Places in the face's own coordinates. Each piece is turned 62 degrees further than the one
 * before, so that the same popcorn doesn't look repeated.
 */
const mane: Point[] = [
  [-84, -34],
  [-92, 16],
  [-66, 62],
  [-22, 78],
  [-52, -70],
];
/**
 * Drawn around 0, 0, so it can be turned and scaled in place. It serves the hearts in the air and
 * the one in the eye.
 */
const HEART = "M0,15C-20,0 -15,-15 -6,-14Q-1,-13 0,-7Q1,-13 6,-14C15,-15 20,0 0,15Z";
const heart = (x: number, y: number, scale: number, turn: number) =>
  at(x, y, turn, shape(HEART, "#FF5F8F", { line: 4, dark: [2, 2], light: [1, 1] }), scale);
/** It is in love with a sweet. The middle of the picture is where its body ends. */
const head = (): Drawing => {
  const neck = "M-34,0Q-10,-40 -4,-108";
  // Painted from back to front. Jaw, mouth and tongue come before the red head, which covers their
  // upper ends. The teeth are filled as closed shapes but stroked as open ones, so no line
  // separates them from the gum.
  const face = [
    shape(curls(-26, 4, 70, 74, 12), "#FFF6E4", { line: 7, dark: [7, 7] }),
    mane.map(([x, y], i) => corn(x, y, 1.15, i * 62)).join(""),
    shape("M-20,-62Q-46,-84 -40,-112Q-16,-108 -4,-84L6,-62Z", GOLD, { line: 6, dark: [4, 3] }),
    shape("M22,-62Q10,-92 24,-114Q44,-102 44,-78L42,-58Z", GOLD, { line: 6, dark: [4, 3] }),
    shape("M-34,22Q0,30 34,34L92,46Q98,66 74,70Q10,78 -26,56Z", "#D9342B", { line: 7, dark: [5, 6] }),
    flat("M-10,20L86,14L84,46Q30,56 -8,44Z", "#7C2030"),
    shape("M14,36Q50,22 88,38Q104,52 96,66Q82,70 74,54Q44,56 14,48Z", "#FF8FA0", { line: 5, dark: [3, 3] }),
    shape(
      "M-58,14C-66,-44 -30,-72 12,-68C40,-66 52,-52 58,-38Q92,-48 106,-28Q116,-4 96,16Q40,24 10,26Q-30,30 -58,14Z",
      RED,
      {
        line: 7,
        dark: [6, 8],
        light: [5, 5],
        inside: flat("M-70,12Q0,20 120,4V40H-70Z", GOLD),
      },
    ),
    flat("M40,22l8,15l9,-16zM66,20l8,15l8,-16z", "#FFFFFF"),
    stroke("M40,22l8,15l9,-16M66,20l8,15l8,-16", 4),
    shape(oval(90, -24, 13, 10), "#5CC84B", { line: 5, dark: [2, 3] }),
    shape(oval(16, -28, 25, 26), "#FFFFFF", {
      line: 6,
      plain: true,
      inside: at(24, -28, 6, shape(HEART, "#FF5F8F", { line: 3.5, plain: true })),
    }),
    stroke("M-12,-58Q12,-72 38,-54", 12) + stroke("M-12,-58Q12,-72 38,-54", 5, "#5CC84B"),
    flat(oval(-22, 0, 13, 8), "#FF9C8A", 0.8),
  ].join("");
  // The neck is layered like the body, with the same outline of 6, so the two match where they
  // meet. The face goes over the neck's upper end. The hearts are added outside the face and don't
  // share its tilt and scale.
  return {
    svg:
      stroke(neck, 90) +
      stroke(neck, 78, DARK) +
      at(-3, -3, 0, stroke(neck, 68, RED)) +
      at(32, -140, -6, face, 0.98) +
      heart(116, -236, 0.7, -14) +
      heart(146, -204, 1, 12),
    x: -100,
    y: -270,
    w: 270,
    h: 320,
  };
};

// ---- its stall
/** What still waits stands on steamers. */
const steamer = (): Drawing => {
  // `inset` is taken from both sides: 2 gives a tray 60 wide from -30, still centred on 0.
  const tray = (y: number, inset: number) =>
    shape(box(-32 + inset, y, 64 - 2 * inset, 32, 8), "#E9B46B", {
      line: 5,
      dark: [4, 4],
      light: [3, 3],
      inside:
        flat(`M-50,${y + 10}H50V${y + 23}H-50Z`, "#F6D79C") +
        stroke([-18, -6, 6, 18].map((x) => `M${x},${y + 12}V${y + 21}`).join(""), 3, "#C98D45", 0.7),
    });
  return { svg: tray(34, 0) + tray(0, 2), x: -36, y: -4, w: 72, h: 74 };
};
/** A ridge to stand on, an awning, and below it the dark in which lanterns hang. */
const stall = (): Drawing => {
  const w = 48;
  // Stripe 0 runs from -24 to 24 and stripe 15 from 696 to 744, so sixteen cover the width of 720
  // with half a stripe over at each end. The arc runs from right to left and bulges down by 19.
  const stripe = (i: number) =>
    shape(`M${i * w - 24},36h${w}v36a${w / 2},19 0 0,1 ${-w},0Z`, i % 2 ? "#FFF9EA" : RED, {
      line: 5,
      dark: [0, 7],
      light: [0, 0],
    });
  // The awning overlaps the ridge by 2, and the last stroke hides that seam.
  return {
    svg:
      flat("M0,30H720V240H0Z", "#4B2A3F") +
      shape(box(-10, 0, 740, 38, 4), "#C98845", { line: 6, dark: [0, 7], light: [0, 5] }) +
      Array.from({ length: 16 }, (_, i) => stripe(i)).join("") +
      stroke("M-10,36H730", 6),
    y: -4,
    w: 720,
    h: 244,
  };
};

/**
 * From the outside in: paper, inner glow, core. The keys are also the states that `lantern`
 * accepts, so a new state starts here.
 */
const looks = {
  open: ["#F0584C", "#FF9C6A", "#FFE0A0"],
  now: ["#FFC629", "#FFE483", "#FFFBE0"],
  shut: ["#84688A", "#977C9C", "#A68BAA"],
} as const;
const lantern = (look: keyof typeof looks) => (): Drawing => {
  const [paper, inner, light] = looks[look];
  const isLit = look !== "shut";
  const frame = isLit ? "#D98A0B" : "#6B5272";
  // The halo lies at the very back, 76 wide to each side for "now" and 62 for "open"; "shut" has
  // none. The two caps come last because they cover the paper's upper and lower ends by 5.
  return {
    svg: [
      isLit ? flat(oval(0, 0, look === "now" ? 76 : 62), "#F08A3C", 0.35) : "",
      stroke("M0,-74V-42", 5),
      stroke("M0,40V62", 9) + stroke("M0,44V60", 4, isLit ? GOLD : "#84688A"),
      shape(oval(0, 0, 44, 39), paper, {
        line: 6,
        dark: [5, 6],
        light: [4, 4],
        inside:
          flat(oval(0, 2, 30, 34), inner) +
          flat(oval(0, 4, 17, 26), light, isLit ? 0.9 : 0.4) +
          stroke("M-24,-40Q-38,0 -24,40M24,-40Q38,0 24,40", 2.6, paper),
      }),
      [-47, 34].map((y) => shape(box(-20, y, 40, 13, 5), frame, { line: 5, dark: [1, 2] })).join(""),
    ].join(""),
    x: -80,
    y: -80,
    w: 160,
    h: 160,
  };
};

/**
 * The names count legs from 1, `crew` counts from 0.
 */
export const dragon = {
  "tex/party/body": body,
  "tex/party/fin": fin,
  "tex/party/legs1": legs(0),
  "tex/party/legs2": legs(1),
  "tex/party/legs3": legs(2),
  "tex/party/legs4": legs(3),
  "tex/party/legs5": legs(4),
  "tex/party/head": head,
  "tex/party/steamer": steamer,
  "tex/party/stall": stall,
  "tex/party/open": lantern("open"),
  "tex/party/now": lantern("now"),
  "tex/party/shut": lantern("shut"),
} satisfies Pictures;
