// The melon fund: a vine grows with every stage. One of the melons is new here.
import { heroes } from "../characters/cast";
import { durian } from "../characters/enemies/durian";
import { at, box, flat, oval, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";

/** Wider and higher than the screen: low ones show it smaller. */
const [LEFT, TOP, W, FOOT] = [-260, -140, 1240, 430];
/**
 * Fruit and hat share this green; the disguise depends on it.
 */
const RIND = "#3FA34A";
const [WIDE, ROW] = [184, 148];

/**
 * The stem is at 0, 0, so a turn swings the leaf around the point where it grows. At 0 it points
 * up, at about 180 it hangs.
 */
const leaf = (x: number, y: number, turn: number, k = 1, colour = "#6CC04E") =>
  at(
    x,
    y,
    turn,
    shape("M0,0C-26,-8 -34,-30 -20,-46Q-10,-40 -6,-52Q0,-62 6,-52Q10,-40 20,-46C34,-30 26,-8 0,0Z", colour, {
      line: 5,
      dark: [4, 4],
      inside: stroke("M0,0V-46M0,-16L-16,-30M0,-16L16,-30", 3.5, "#3E8E3A"),
    }),
    k,
  );
/** Ripe ones are reached, pale ones still grow. */
const fruit = (x: number, y: number, isRipe: boolean, k = 1, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(
      "M-68,0C-68,-34 -38,-48 0,-48C38,-48 68,-34 68,0C68,34 38,48 0,48C-38,48 -68,34 -68,0Z",
      isRipe ? RIND : "#D3E5A4",
      {
        line: 7,
        dark: [8, 8],
        light: [5, 5],
        inside: isRipe
          ? stroke("M-4,-52C-52,-34 -52,34 -4,52M4,-52C52,-34 52,34 4,52M0,-52V52", 11, "#22703A")
          : stroke("M-4,-52C-52,-34 -52,34 -4,52M4,-52C52,-34 52,34 4,52", 6, "#B4CE7E"),
      },
    ) + (isRipe ? flat(oval(-34, -22, 12, 6), "#FFFFFF", 0.55) : ""),
    k,
  );

/** A part of the trellis: what grows on it goes on in the next row. */
const trellis = (isGrown: boolean) => (): Drawing => {
  // Crossed slats for the row above, this one and the one below. The neighbours' lines reach into
  // this part with their thick ends, so the pattern goes on over the seam.
  const slats = [-148, 0, 148].map((y) => `M-92,${y}L92,${y + 148}M92,${y}L-92,${y + 148}`).join("");
  // Each T mirrors the bend before it, so the vine swings left and right in steps of 74 and
  // repeats after 148, which is ROW. It is back at x 0 with the same slope on each seam; another
  // ROW needs another vine.
  const vine = "M0,-148Q-42,-111 0,-74T0,0T0,74T0,148T0,222";
  const green = isGrown ? "#6CC04E" : "#BBD98E";
  return {
    svg:
      flat(`M-92,0H92V${ROW}H-92Z`, "#8FD0E0") +
      stroke(slats, 17) +
      stroke(slats, 9, "#E7BE82") +
      stroke("M-86,-10V160M86,-10V160", 21) +
      stroke("M-86,-10V160M86,-10V160", 11, "#C98845") +
      stroke(vine, 15) +
      stroke(vine, isGrown ? 8 : 7, isGrown ? "#4E9E3C" : "#B9D58C") +
      leaf(-56, 46, -60, 0.78, green) +
      leaf(58, 44, 58, 0.78, green),
    x: -WIDE / 2,
    w: WIDE,
    h: ROW,
  };
};

const post = (x: number) => shape(box(x, 20, 34, 520, 6), "#B5713A", { line: 7, dark: [8, 0], light: [5, 0] });
/**
 * The long bar comes last and lies over posts and beams. It sticks out by 20 beyond LEFT and the
 * right side, so its ends stay off the page.
 */
const pergola = () =>
  post(2) +
  post(684) +
  [-160, -60, 60, 200, 340, 480, 620, 760, 860]
    .map((x) => shape(box(x, 104, 30, 76, 8), "#A9682F", { line: 6, dark: [6, 6] }))
    .join("") +
  shape(box(LEFT - 20, 126, W + 40, 36, 8), "#C98845", { line: 7, dark: [0, 9], light: [0, 5] });
const bunch = () => {
  // Runs from -270 to 990, a little past the garden's -260 and 980, so that no end of the vine
  // shows.
  const d = "M-270,150Q-130,120 -10,142Q120,180 240,146T480,150T730,142T990,150";
  const leaves = [
    [-120, 150, 170],
    [40, 130, 170],
    [118, 176, 200],
    [300, 160, 160],
    [420, 128, 20],
    [620, 176, 190],
    [694, 130, 150],
    [840, 160, 200],
  ] as const;
  return stroke(d, 14) + stroke(d, 7, "#4E9E3C") + leaves.map(([x, y, turn]) => leaf(x, y, turn, 0.9)).join("");
};
/** The other half of her hat. Nobody will notice. */
const disguised = () => {
  const stripes =
    "M-42,-10C-50,-40 -34,-70 -4,-88M-16,-16C-24,-44 -14,-72 -2,-88M16,-16C24,-44 14,-72 2,-88M42,-10C50,-40 34,-70 4,-88";
  // The pale rim is the second shape, as it has to cover the crown's lower edge and the ends of
  // its stripes.
  const hat =
    shape("M-58,-14C-62,-62 -34,-86 0,-86C34,-86 62,-62 58,-14Q0,-38 -58,-14Z", RIND, {
      dark: [9, 5],
      inside: stroke(stripes, 8, "#22703A"),
    }) + shape("M-61,-10Q0,-36 61,-10Q63,-19 58,-23Q0,-46 -58,-23Q-63,-19 -61,-10Z", "#EAF5C4", { dark: [2, 2] });
  // Only the durian is clipped. The hat reaches far above the clip's top at -122 and would lose
  // its crown inside it. The cut at 20 ends up near 412 + 28 = 440, below FOOT, so it is not seen.
  return at(
    398,
    412,
    4,
    clip(`<path d="M-90,-122H90V20H-90Z"/>`, beast(durian, [0, 0, 1], {}, "front")) + at(0, -88, -3, hat, 1.08),
    1.4,
  );
};

/**
 * The order matters. Stems come before what hangs on them: the one at 640 ends at 290, where the
 * fruit begins, and the hat covers the end of the other. The bunch then hides the stems' upper
 * ends, and the hero is in front. She is a copy without her farTool, so heroes.melon stays as it
 * is.
 */
const garden = (): Drawing => ({
  x: LEFT,
  y: TOP,
  w: W,
  h: FOOT - TOP,
  drawn: { x: LEFT, y: TOP, w: W, h: FOOT - TOP },
  svg: [
    flat(`M${LEFT},${TOP}h${W}V${FOOT}h-${W}Z`, "#BFE9F2"),
    rays(200, 290, 20, "#FFFFFF", 0.34, 1100),
    flat(oval(-100, 470, 300, 120), "#8CCB68"),
    flat(oval(130, 470, 260, 130), "#A6DA7A"),
    flat(oval(880, 480, 300, 140), "#A6DA7A"),
    flat(oval(600, 480, 300, 120), "#8CCB68"),
    pergola(),
    stroke("M398,140Q408,166 400,196", 15),
    stroke("M398,140Q408,166 400,196", 7, "#4E9E3C"),
    stroke("M640,150Q646,220 634,290", 14),
    stroke("M640,150Q646,220 634,290", 6, "#4E9E3C"),
    fruit(640, 330, true, 0.86, 8),
    disguised(),
    bunch(),
    who(
      { ...heroes.melon, farTool: undefined, farArmInFront: false },
      [178, 446, 1.62],
      { near: [84, 8], far: [-34, -70], lean: 6, head: 5 },
      { mouth: "smirk", brow: "sly", eyes: "open" },
      { yaw: 30 },
    ),
  ].join(""),
});
const melon = (isRipe: boolean) => (): Drawing => ({ svg: fruit(0, 0, isRipe), x: -76, y: -56, w: 152, h: 112 });
/**
 * Petals have outlines of their own, so the middle is painted last to hide where they meet.
 */
const flower = (x: number, y: number, k: number) =>
  at(
    x,
    y,
    0,
    [0, 72, 144, 216, 288]
      .map((a) => at(0, 0, a, shape(oval(0, -13, 9, 12), "#FFE066", { line: 4, dark: [2, 2], light: [1, 1] })))
      .join("") + shape(oval(0, 0, 7), "#F2A01F", { line: 3.5, plain: true }),
    k,
  );
/** Around the melon of now. */
const glad = (): Drawing => ({
  svg: spark(-70, -112, 12, "#FFFDE8") + spark(78, -40, 12, "#FFFDE8") + flower(66, -6, 0.7),
  x: -WIDE / 2,
  y: -130,
  w: WIDE,
  h: 134,
});
/**
 * The stripe fills the left half, so tiles side by side give even upright stripes of 30.
 */
const cloth = (ground: string, stripe: string) => (): Drawing => ({
  svg: flat("M0,0H60V60H0Z", ground) + flat("M0,0H30V60H0Z", stripe),
  w: 60,
  h: 60,
});

/**
 * The keys are what pictures are asked for by, and they need not match the drawing: flames shows
 * the sparks and the flower of glad.
 */
export default {
  "tex/fund/garden": garden,
  "tex/fund/cold": trellis(false),
  "tex/fund/lit": trellis(true),
  "tex/fund/flames": glad,
  "tex/fund/ripe": melon(true),
  "tex/fund/pale": melon(false),
  "tex/fund/free": cloth("#D8F0BC", "#C6E7A4"),
  "tex/fund/paid": cloth("#FFE9A0", "#FFDF85"),
} satisfies Pictures;
