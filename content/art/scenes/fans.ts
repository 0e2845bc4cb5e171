// The houses of the city are stars, and these are their fans: a stage, a red carpet, and whoever came without a ticket.
import { at, box, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import { houses } from "../city/houses";
import { thing } from "../city/parts";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";
import { foe } from "../windows";

/**
 * The width shared by the hall, the crowd, the hearts and the carpet, which lets them lie on top
 * of each other. Some paths have the numbers written out, such as 740 for the stage's edge or 360
 * for the middle, and don't follow a change here.
 */
const W = 720;
/** The stage's edge, and what there is above the picture for tall screens. */
const [STAGE, HIGH] = [470, 200];
/**
 * The ground in front of the stage and the small floor tile both use it, so the tile can carry on
 * below the hall without a seam.
 */
const HALL = "#4A2F6E";
const heart = "M0,26C-40,0 -32,-30 -14,-30Q-2,-30 0,-14Q2,-30 14,-30C32,-30 40,0 0,26Z";

/**
 * Drawn once, for the left. Side 1 moves it to the right edge and mirrors it, so it hangs inwards
 * again. It starts at -20 to keep the outline of its outer edge out of the picture.
 */
const curtain = (side: 0 | 1): string =>
  at(
    side * W,
    0,
    0,
    shape(`M-20,${-HIGH}H150V0Q140,200 60,330Q40,400 66,520H-20Z`, "#E0455A", {
      line: 7,
      dark: [10, 0],
      inside: [18, 52, 88, 122]
        .map((x) => stroke(`M${x},${-HIGH}V0Q${x - 4},220 ${x * 0.42},350Q${x * 0.3},420 ${x * 0.5},520`, 7, "#B52A44"))
        .join(""),
    }) + shape(box(-20, 336, 84, 24, 12), "#FFC629", { line: 6, dark: [0, 5] }),
    1,
    side ? -1 : 1,
  );
/**
 * From 20 wide at the lamp to 240 wide on the stage. The two in the hall land on 210 to 450 and on
 * 270 to 510; together that is just the width of the bright oval on the stage.
 */
const beam = (x: number, to: number, colour: string): string =>
  flat(`M${x - 10},40L${to - 120},${STAGE + 20}H${to + 120}L${x + 10},40Z`, colour, 0.32);
/**
 * The cable stays upright and only the lamp itself turns. A negative turn points it to the right,
 * so the left lamp has -16 and the right one 16, both towards the middle.
 */
const lamp = (x: number, turn: number, colour: string): string =>
  stroke(`M${x},${-HIGH}V0`, 10) +
  at(
    x,
    24,
    turn,
    stroke("M0,-30V0", 10) +
      shape("M-18,-6H18L26,34H-26Z", "#54465A", { line: 6, dark: [4, 4] }) +
      shape(oval(0, 34, 26, 9), colour, { line: 5, plain: true }),
  );
/**
 * Painted from back to front. The beams and the curtains reach below the stage's edge, and the
 * ground and the board of the stage, painted later, cut them off. The box starts at -200, so 0
 * remains the top of the ordinary picture and the rest is spare height.
 */
const hall = (): Drawing => ({
  svg:
    flat(`M0,${-HIGH}H${W}V${STAGE + 200}H0Z`, "#5B3A8E") +
    rays(360, 330, 1000, "#6B47A3", { count: 20 }) +
    beam(190, 330, "#FFE483") +
    beam(530, 390, "#FFB3D6") +
    curtain(0) +
    curtain(1) +
    flat(`M0,${STAGE}H${W}V${STAGE + 200}H0Z`, HALL) +
    shape(`M-20,${STAGE}H740V${STAGE + 36}H-20Z`, "#C98845", { line: 7, dark: [0, 10], light: [0, 5] }) +
    Array.from(
      { length: 9 },
      (_, i) =>
        flat(oval(40 + i * 80, STAGE + 19, 9), "#FFE483") + flat(oval(40 + i * 80, STAGE + 19, 15), "#FFE483", 0.35),
    ).join("") +
    lamp(190, -16, "#FFE483") +
    lamp(530, 16, "#FFB3D6") +
    flat(oval(360, STAGE + 4, 150, 22), "#FFF6C8", 0.8),
  y: -HIGH,
  w: W,
  h: HIGH + STAGE + 200,
});

/** It knows that it is a star. */
const star = (): Drawing => {
  const { foot, floors, top } = houses.tea!;
  // They are joined to the top of the house and move with it: up by 84 and by another 44, so their
  // upper rim ends at -194.
  const glasses =
    shape("M-58,-66H-4Q-2,-34 -29,-32Q-58,-32 -58,-66ZM4,-66H58Q58,-32 29,-32Q2,-34 4,-66Z", "#3E3448", {
      line: 5,
      plain: true,
      inside: flat("M-50,-72H-34L-46,-30H-60ZM12,-72H28L16,-30H2Z", "#FFFFFF", 0.35),
    }) + stroke("M-8,-60H8", 7);
  // Turned by 24 around 126, -150, its handle ends near 107, -108. That is where the stand begins,
  // so the two have to be moved together.
  const microphone = at(
    126,
    -150,
    24,
    stroke("M0,8V46", 17) +
      stroke("M0,8V46", 8, "#54465A") +
      shape(oval(0, -6, 19, 20), "#C9D3DC", {
        line: 6,
        dark: [4, 4],
        inside: stroke("M-20,-12H20M-20,0H20M-8,-30V20M8,-30V20", 3, "#8E9AA4"),
      }),
  );
  const stand = "M108,-108L140,-74V0M112,2H168";
  return {
    svg:
      foot +
      at(0, -84, 0, floors[0]! + at(0, -44, 0, top + glasses)) +
      stroke(stand, 14) +
      stroke(stand, 6, "#8E9AA4") +
      microphone,
    x: -110,
    y: -290,
    w: 290,
    h: 320,
  };
};

/** What they hold up says it without words. */
const poster = (x: number, y: number, turn: number, colour: string, inside: string): string =>
  at(
    x,
    y,
    turn,
    stroke("M0,37V107", 15) +
      stroke("M0,37V107", 7, "#E8C48A") +
      shape(box(-46, -37, 92, 74, 8), colour, { line: 6, dark: [4, 5], light: [2, 2] }) +
      inside,
  );
/**
 * The heart reaches from -30 to 26, and the shift by 2 puts its middle on 0 at size 1. A colour of
 * undefined falls back to red, which the floating hearts use for every second one.
 */
const love = (size: number, colour = "#F0433A"): string =>
  at(0, 2, 0, shape(heart, colour, { line: 5, dark: [4, 4], light: [2, 2] }), size);
const away: [number, number, number] = [1, 0, 5];
/**
 * The posters come first, so that the fans stand in front of the poles.
 */
const crowd = (): Drawing => ({
  svg:
    poster(96, 58, -8, "#FFFDF5", love(1)) +
    poster(668, 76, 10, "#FFFDF5", thing("bubble-tea", 0, 0, 62)) +
    poster(546, 48, 6, "#E9B676", thing("hot-dog", 0, 0, 66, -14)) +
    foe("raccoon", 92, 300, 1.12, away) +
    foe("sock", 232, 306, 1.06, away) +
    foe("crab", 372, 308, 0.98, away) +
    foe("pigeon", 508, 306, 1.16, away) +
    foe("vending", 646, 304, 0.86, away),
  w: W,
  h: 262,
});
const hearts = (): Drawing => ({
  svg:
    [
      [176, 130, -14],
      [548, 94, 12],
      [236, 40, 10],
      [590, 200, -10],
    ]
      .map(([x, y, turn], i) => at(x!, y!, turn!, love(0.62, i % 2 ? "#FF9ADB" : undefined)))
      .join("") +
    spark(470, 20, 14, "#FFFDE8") +
    spark(250, 110, 12, "#FFFDE8"),
  w: W,
  h: 240,
});

// ---- the red carpet: a post for each level
const carpet = (): Drawing => ({
  svg: shape("M-20,4H740V64H-20Z", "#E0455A", { line: 6, dark: [0, 8], light: [0, 5] }),
  w: W,
  h: 68,
});
/**
 * The origin is the middle of the knob. A rope begins at 0, 4 in its own picture, so one placed at
 * the same point starts right at the knob.
 */
const post = (pole: string, knob: string) => (): Drawing => ({
  svg:
    stroke("M0,0V112", 22) +
    stroke("M0,0V112", 12, pole) +
    shape(oval(0, 0, 27), knob, { line: 5, dark: [2, 4], light: [2, 2] }),
  x: -32,
  y: -32,
  w: 64,
  h: 158,
});
/** From one post to the next, 140 away. */
const rope = (colour: string) => (): Drawing => ({
  svg: stroke("M0,4Q70,42 140,4", 18) + stroke("M0,4Q70,42 140,4", 9, colour),
  y: -8,
  w: 140,
  h: 44,
});

// ---- the game of timing
const spot = (): Drawing => ({
  svg:
    flat("M-12,0L-40,74H40L12,0Z", "#FFE483", 0.6) +
    shape("M-18,-30H18L26,4H-26Z", "#54465A", { line: 6, dark: [4, 4] }) +
    shape(oval(0, 4, 26, 8), "#FFF6C8", { line: 5, plain: true }),
  x: -44,
  y: -40,
  w: 88,
  h: 118,
});
/** A chest with a mood: it sulks, and it opens when its moment is met. */
const chest = (mood: "sulks" | "waits" | "opens") => (): Drawing => {
  const open = mood === "opens";
  // A golden strip with a line along its upper edge. In the lid it runs from -22 to 8, past the
  // rim at 0, so no wood shows below it.
  const band = (y: number, h: number) => flat(box(-110, y, 220, h, 0), "#FFC629") + stroke(`M-110,${y}h220`, 4);
  // Its lower rim lies on 0, so one drawing serves both ways: set down flat at -124 when shut, or
  // lifted to -132 and tilted by -8 when open.
  const lid = shape("M-104,0V-34Q-104,-84 -54,-84H54Q104,-84 104,-34V0Z", "#B9793F", {
    line: 7,
    dark: [0, 8],
    light: [0, 5],
    inside: band(-22, 30),
  });
  // Slanted brows over small eyes for sulking, two arcs for joy, and plain round eyes while it
  // waits.
  const eyes =
    mood === "sulks"
      ? stroke("M-50,-82l28,11M50,-82l-28,11", 7) + flat(oval(-34, -60, 7, 9) + oval(34, -60, 7, 9), INK)
      : open
        ? stroke("M-48,-62q13,-17 26,0M22,-62q13,-17 26,0", 7)
        : flat(oval(-34, -66, 8, 10) + oval(34, -66, 8, 10), INK);
  // The negative 13 bends the line upwards into a frown, the 17 bends it down into a smile.
  // Waiting and open share the smile.
  const mouth = mood === "sulks" ? "M-15,-30q15,-13 30,0" : "M-17,-40q17,17 34,0";
  // An open lid is painted before the box and the presents after it, so they rise in front of the
  // lid. The picture's box is the same for each mood and has room for the light up to -250; the
  // chest stays in place when its mood changes.
  return {
    svg:
      flat(oval(0, 4, 118, 16), INK, 0.25) +
      (open ? flat("M-92,-112L-170,-250H170L92,-112Z", "#FFF6C8", 0.75) + at(0, -132, -8, lid) : "") +
      shape(box(-104, -122, 208, 122, 16), "#D99A5E", {
        line: 7,
        dark: [7, 8],
        light: [5, 4],
        inside: stroke("M-110,-86H110M-110,-44H110", 4, "#B9793F"),
      }) +
      shape(box(-104, -132, 208, 26, 10), "#FFC629", { line: 6, dark: [0, 5] }) +
      eyes +
      stroke(mouth, 6) +
      flat(oval(-62, -44, 10) + oval(62, -44, 10), "#FF9C8A", 0.8) +
      (open
        ? thing("gem-stone", -46, -152, 58, -10) +
          thing("wrapped-gift", 36, -160, 72, 8) +
          spark(0, -218, 16, "#FFFDE8")
        : at(0, -124, 0, lid)),
    x: -175,
    y: -256,
    w: 350,
    h: 280,
  };
};

/**
 * Each value is a function that draws when it is called. The calls of post, rope and chest only
 * fix colours or a mood and return such a function.
 */
export default {
  "tex/city/fans/hall": hall,
  "tex/city/fans/floor": () => ({ svg: flat("M0,0H8V8H0Z", HALL), w: 8, h: 8, slice: [2, 2, 2, 2] }),
  "tex/city/fans/star": star,
  "tex/city/fans/crowd": crowd,
  "tex/city/fans/hearts": hearts,
  "tex/city/fans/badge": () => ({ svg: love(1.9), x: -70, y: -66, w: 140, h: 130 }),
  "tex/city/fans/carpet": carpet,
  "tex/city/fans/post/done": post("#FFC629", "#FFE9A0"),
  "tex/city/fans/post/now": post("#FFC629", "#FFC629"),
  "tex/city/fans/post/later": post("#B9B3C6", "#DCD5E6"),
  "tex/city/fans/rope/gold": rope("#FFC629"),
  "tex/city/fans/rope/red": rope("#B43A6A"),
  "tex/city/fans/spot": spot,
  "tex/city/fans/chest/sulks": chest("sulks"),
  "tex/city/fans/chest/waits": chest("waits"),
  "tex/city/fans/chest/opens": chest("opens"),
} satisfies Pictures;
