// The Starter: a lunch carrier with a tier for each of three days. Whoever comes along stands where lunch should be.
import { heroes } from "../characters/cast";
import { pigeon } from "../characters/enemies/pigeon";
import type { Person } from "../characters/person";
import { at, box, curls, flat, oval, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const STEEL = "#C7D0DA";
/**
 * From the upper edge of one tier's body to the bottom of its picture. The box in `tier` is typed
 * out as -20 to 180, the first 20 being room for the lip, so a new height has to be carried over
 * there by hand.
 */
const TIER = 180;
/** The upper rim of the first tier. */
const RIM = 668;

/**
 * Three puffs, smaller and fainter in outline the higher they are; `k` scales them together around
 * x, y, and `a` is how dense they are.
 */
const steam = (x: number, y: number, k: number, a = 0.85) =>
  at(
    x,
    y,
    0,
    flat(curls(0, 0, 30, 18, 7, 0.6), "#F3DFC0", a) +
      flat(curls(24, -26, 19, 13, 6, 0.6), "#F3DFC0", a) +
      flat(curls(8, -50, 11, 8, 6, 0.6), "#F3DFC0", a),
    k,
  );

/** The lid stands open behind him, polished like a mirror. */
const lid = () =>
  at(
    300,
    478,
    -5,
    shape(oval(0, 0, 222, 216), "#F0584C", { line: 7, dark: [12, 12], light: [9, 9] }) +
      shape(oval(0, 0, 190, 184), "#FFE9A8", {
        line: 6,
        dark: [0, 0],
        light: [0, 0],
        inside:
          rays(0, 20, 14, "#FFF7D6", 1, 420, 0.2) +
          stroke("M-150,-70Q-118,-140 -40,-166", 13, "#FFFFFF") +
          stroke("M-6,-172H4", 13, "#FFFFFF"),
      }),
  );

/** It holds the tiers; what is below its handle grows with them. */
const frame = (): Drawing => {
  // The legs are straight from 316 down and run on to 1000, far past the picture's 400, so no line
  // end shows at the bottom.
  const d = "M16,1000V316Q16,16 330,16Q644,16 644,316V1000";
  // One path drawn three times: a wide outline, the steel, and a thin shine. The replacement moves
  // the shine of the right leg 3 inwards, and it looks for "644," as text, so the commas in `d`
  // matter: written with a space, the shine would stay in the middle without any error.
  return {
    svg: stroke(d, 30) + stroke(d, 18, STEEL) + stroke(d.replaceAll("644,", "641,"), 5, "#F1F6FA"),
    w: 660,
    h: 400,
    drawn: { x: 0, y: 0, w: 660, h: 400 },
    slice: [330, 20, 340, 40],
  };
};

/**
 * `seed` does two things: an even one mirrors the flowers left to right, and each step turns them
 * 11 degrees further. With 0 the first flower is at x = 262, unturned; with 1 it is at -262,
 * turned by 11. The third number is not the outer radius: petals reach 1.34 times as far, about 23
 * for 17. Nothing comes nearer than 200 to the middle, which stays plain.
 */
const flowers = (seed: number, colour: string, heart: string) =>
  [
    [-262, 116, 17],
    [-216, 138, 11],
    [270, 40, 14],
    [-286, 72, 9],
    [284, 132, 10],
  ]
    .map(([x, y, r], i) =>
      at(
        x! * (seed % 2 ? 1 : -1),
        y!,
        i * 20 + seed * 11,
        [0, 72, 144, 216, 288]
          .map((a) => at(0, 0, a, flat(oval(0, -r! * 0.72, r! * 0.46, r! * 0.62), colour)))
          .join("") + flat(oval(0, 0, r! * 0.36), heart),
      ),
    )
    .join("");
/**
 * Gives back a function, so a tier is drawn only when its picture is asked for. The lip is laid
 * over the body's square upper edge, and the two steel clasps come last, over the sides.
 */
const tier = (seed: number, colour: string, petal: string, heart: string) => (): Drawing => {
  // The lower corners are 42 wide and 42 high: with TIER at 180 the side ends at 130 and the
  // bottom lies at 172.
  const front = `M-296,0H296V${TIER - 50}Q296,${TIER - 8} 254,${TIER - 8}H-254Q-296,${TIER - 8} -296,${TIER - 50}Z`;
  return {
    svg:
      shape(front, colour, { line: 7, dark: [9, 9], light: [7, 0], inside: flowers(seed, petal, heart) }) +
      shape(box(-306, -14, 612, 28, 14), "#FFF9EA", { line: 7, dark: [0, 7], light: [0, 4] }) +
      [-306, 306]
        .map((x) => shape(box(x - 15, 40, 30, 56, 9), STEEL, { line: 6, dark: [4, 5], light: [3, 3] }))
        .join(""),
    x: -330,
    y: -20,
    w: 660,
    h: 200,
  };
};

/** Who comes along: see the Starter's row. He leans on the rim, his sign in the other hand. */
const star: Person = { ...heroes.neon };
/**
 * The guest's picture stops at the rim, so a hand that reaches over it needs a picture of its own.
 * The skin comes from the same hero as the guest, which keeps the two alike.
 */
const fist = (x: number, y: number) =>
  at(
    x,
    y,
    0,
    shape(box(-30, -26, 60, 50, 21), heroes.neon.skin, { line: 7, dark: [4, 6], light: [3, 3] }) +
      stroke("M-11,2v13M4,3v13M18,2v10", 5),
  );

/**
 * The same path twice, 15 wide for the outline and 6 for the metal, which leaves 4.5 of outline on
 * both sides. A change to one has to be made to the other.
 */
const fork =
  stroke("M0,26V-34M-12,-66V-46Q-12,-34 0,-34Q12,-34 12,-46V-66M0,-66V-34", 15) +
  stroke("M0,26V-34M-12,-66V-46Q-12,-34 0,-34Q12,-34 12,-46V-66M0,-66V-34", 6, "#DCE7F0");
/**
 * The stripes reach to 40 while the cloth ends at 34; they are passed as `inside` and not laid on
 * top. Both sets are see-through, so the crossings come out darker, as in checked cloth.
 */
const napkin = shape("M-34,-12Q0,4 34,-12Q30,34 2,54Q-28,34 -34,-12Z", "#FFFFFF", {
  line: 5,
  dark: [4, 5],
  inside:
    flat("M-40,2H40V10H-40ZM-40,22H40V30H-40Z", "#F58E7C", 0.7) +
    flat("M-16,-20H-8V60H-16ZM10,-20H18V60H10Z", "#F58E7C", 0.5),
});

/** He looks out at the top. */
const guest = (): Drawing => ({
  svg: [
    lid(),
    steam(112, 646, 1.2, 1),
    steam(456, 646, 1, 1),
    who(
      star,
      [292, 806, 2.2],
      { near: [-74, -30], far: [52, -66], tool: -12, lean: 4, head: 5 },
      { mouth: "big", brow: "up" },
      { yaw: 16 },
    ),
    beast(pigeon, [588, 662, 1.42], { open: 0 }),
    at(552, 562, 8, napkin, 0.9),
    at(640, 616, 16, fork, 1.1),
    spark(132, 300, 15, "#FFFDE8"),
    spark(560, 380, 12, "#FFFDE8"),
    spark(96, 470, 10, "#FFFDE8"),
  ].join(""),
  y: RIM - 440,
  w: 720,
  h: 440,
  drawn: { x: 0, y: RIM - 440, w: 720, h: 440 },
});

/**
 * The three tiers differ only in colours and seed, 0 to 2. The box of the fist runs from -38 to 38
 * around the origin, so whoever places it counts from the middle of the hand.
 */
export default {
  "tex/starter/guest": guest,
  "tex/starter/fist": (): Drawing => ({ svg: fist(0, 0), x: -38, y: -34, w: 76, h: 66 }),
  "tex/starter/frame": frame,
  "tex/starter/tier1": tier(0, "#F0584C", "#FFB3A8", "#FFE483"),
  "tex/starter/tier2": tier(1, "#F2A01F", "#FFDF8A", "#F0584C"),
  "tex/starter/tier3": tier(2, "#2FA79E", "#8FE3D8", "#FFE483"),
  /** What it stands on. */
  "tex/starter/foot": (): Drawing => ({
    svg: shape(box(4, 4, 660, 30, 12), STEEL, { line: 7, dark: [0, 6], light: [0, 4] }),
    w: 668,
    h: 38,
  }),
  /** A tier that can be claimed is warm. */
  "tex/starter/steam": (): Drawing => ({ svg: steam(36, 84, 1), w: 96, h: 110 }),
} satisfies Pictures;
