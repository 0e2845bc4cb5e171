// Treasures of the breakfast stall, the noodle band, the opening, the night market, the tea table and the bakery.

import { at, blob, box, curls, flat, type Look, oval, rod, shape, starPath, stroke } from "../characters/shapes";
import { C } from "../colours";
import { lit } from "./kitchen";
import type { Wonder } from "./wonders";

/**
 * Draws twenty treasures, each as one string of SVG pieces put together by a function without
 * arguments. Pieces are painted in the order they are joined, so whatever should be covered comes
 * first. The foot stands at y 0 and heights are negative. The table at the end pairs each function
 * with its face spot, half width and height; wonders.ts merges it with the kitchen ones, scales by
 * those sizes and lays the face on top. A changed outline therefore needs its row in the table
 * checked as well.
 */
const soft: Look = { dark: [3, 3], light: [2, 2] };
/**
 * Taken by position, so names and colours must keep the same order. RED is not the "#F0433A" that
 * several pictures below spell out.
 */
const [GOLD, RED, WOOD, DARK, SNOW] = ["#FFC629", "#F0584C", "#DDA45E", "#54465A", "#FFFDF6"];

/**
 * Tail and ears come before the body and head that hide their roots. The head reaches down to -68
 * and the body starts at -86, and the collar is laid over that overlap.
 */
const luckyCat = () =>
  shape("M44,-72Q76,-84 70,-132Q68,-152 52,-148Q36,-146 40,-126Q42,-100 28,-88Z", SNOW, { dark: [4, 4] }) +
  shape("M-54,-8Q-64,-60 -38,-86H38Q64,-60 54,-8Q0,4 -54,-8Z", SNOW, { dark: [6, 7] }) +
  shape("M-54,-124L-56,-172L-14,-152Z", SNOW, soft) +
  shape("M54,-124L56,-172L14,-152Z", SNOW, soft) +
  flat("M-46,-138L-48,-160L-28,-148ZM46,-138L48,-160L28,-148Z", "#FF8FA3") +
  shape(oval(0, -114, 60, 46), SNOW, { dark: [5, 6], light: [0, 0] }) +
  rod("M-38,-70Q0,-58 38,-70", 17, RED) +
  lit(0, -58, 12) +
  shape(oval(-6, -28, 19, 24), GOLD, { line: 5, dark: [3, 3], inside: stroke("M-6,-42V-14M-13,-28H1", 4, "#B46A05") });

const abacus = () => {
  // Two beads to a rod, 21 apart, with odd rods 8 higher: the first rod has them at -118 and -97,
  // the second at -126 and -105. Odd rods are also the red ones.
  const beads = [-46, -23, 0, 23, 46].map((x, i) =>
    [0, 1].map((k) => lit(x, -118 + 21 * k - (i % 2 ? 8 : 0), 11, 9, i % 2 ? RED : GOLD)).join(""),
  );
  // The rods repeat the x values of the beads by hand, so moving a column means changing both. The
  // window ends at -78, which keeps the board below it free for the face at -50.
  return (
    shape(box(-74, -146, 148, 142, 14), WOOD, { dark: [6, 7] }) +
    shape(box(-60, -134, 120, 56, 6), "#8A5A30", { line: 5, plain: true }) +
    stroke("M-46,-132V-80M-23,-132V-80M0,-132V-80M23,-132V-80M46,-132V-80", 4, "#F0C48A") +
    beads.join("")
  );
};

/**
 * The drawer starts at -34 while the body ends at -30, so it has to come later to cover the seam.
 * The knob likewise follows its lever.
 */
const till = () =>
  shape(box(-30, -158, 60, 34, 8), "#35C9B9", { ...soft, inside: flat(box(-20, -150, 40, 18, 4), "#FFF1B8") }) +
  shape("M-56,-124H56L74,-30H-74Z", "#35C9B9", { dark: [6, 7] }) +
  rod("M76,-92V-120", 13, "#D5DEE6") +
  lit(76, -124, 11, 11, RED) +
  [-36, -12, 12, 36].map((x) => lit(x, -110, 8, 7, SNOW)).join("") +
  shape(box(-80, -34, 160, 32, 8), "#A9682F", { dark: [4, 4] }) +
  shape(oval(0, -18, 12, 6), GOLD, { line: 4, plain: true });

/**
 * The handle starts and ends at x 50, within the mug's edge at 58, and is drawn first so that both
 * ends vanish behind the enamel. The red band runs out to 70 because shape is relied on to cut
 * what is inside at the outline.
 */
const tinMug = () =>
  rod("M50,-86C94,-92 94,-30 50,-36", 18, "#5AA9F2") +
  shape("M-58,-104H58V-22Q58,-4 40,-4H-40Q-58,-4 -58,-22Z", SNOW, {
    dark: [6, 7],
    light: [0, 0],
    inside:
      flat("M-70,-22H70V0H-70Z", RED) + stroke("M-70,-22H70", 4) + flat("M34,-104l18,0l0,14q-14,2 -18,-14z", "#B9AFA2"),
  }) +
  shape("M-64,-114H64V-99H-64Z", "#5AA9F2", { line: 5, dark: [2, 3], light: [1, 2] });

/** Whoever lifts the lid is looked at. */
const steamer = () => {
  // y is where the lower corners begin to round: the wall runs from y - 28 to y + 8 and the rim
  // from y - 36 to y - 22. For -8 that is a wall from -36 to 0 under a rim from -44 to -30.
  const tier = (y: number) =>
    shape(`M-72,${y}V${y - 28}H72V${y}Q72,${y + 8} 60,${y + 8}H-60Q-72,${y + 8} -72,${y}Z`, WOOD, {
      inside: stroke(`M-48,${y - 30}v40M-16,${y - 30}v40M16,${y - 30}v40M48,${y - 30}v40`, 3.5, "#B5723A"),
    }) + shape(`M-76,${y - 36}H76V${y - 22}H-76Z`, "#F0C48A", { line: 5, dark: [2, 3], light: [1, 2] });
  // Drawn with its foot on 0, 0, so that it tilts about its own edge when it is put on the bun.
  const lid =
    shape("M-56,0C-52,-30 -26,-38 0,-38C26,-38 52,-30 56,0Q0,12 -56,0Z", WOOD, {
      ...soft,
      inside: stroke("M-60,-12Q0,2 60,-12M-50,-26Q0,-14 50,-26M-24,-40L-34,10M24,-40L34,10M0,-40V10", 3, "#B5723A"),
    }) + lit(0, -42, 9, 7, C.wood);
  // The bun's foot at -62 disappears behind the upper tier, whose rim begins at -74. The lower
  // tier comes last, since its rim has to cover the bottom of the upper one, which ends at -30.
  return (
    shape("M-58,-62C-66,-112 -34,-148 0,-148C34,-148 66,-112 58,-62Z", SNOW, { dark: [6, 4], light: [0, 0] }) +
    at(6, -138, 9, lid) +
    tier(-38) +
    tier(-8)
  );
};

/** A golden pan; the egg in it has the face. */
const pan = () =>
  rod("M44,-116L84,-162", 24, C.wood) +
  shape(oval(0, -74, 76, 72), GOLD, { dark: [6, 7], light: [4, 5] }) +
  shape(oval(0, -72, 61, 57), "#6B5A66", { line: 5, dark: [-3, -4], light: [0, 0] }) +
  shape(
    blob([
      [-50, -76],
      [-38, -112],
      [-4, -110],
      [30, -118],
      [52, -86],
      [48, -50],
      [18, -30],
      [-14, -26],
      [-44, -42],
    ]),
    SNOW,
    { line: 5, dark: [3, 4], light: [0, 0] },
  ) +
  shape(oval(2, -70, 42, 38), "#FFB21E", { line: 5, dark: [3, 4] });

/**
 * The neck begins at -148, two units above the end of the cap, so no gap shows. The highest point
 * is -172 and the table says 176, which leaves a little room for the outline.
 */
const soy = () =>
  shape(box(-18, -172, 36, 26, 7), "#F0433A", soft) +
  shape(
    "M-14,-148H14V-130C44,-118 52,-100 52,-82V-18Q52,-4 38,-4H-38Q-52,-4 -52,-18V-82C-52,-100 -44,-118 -14,-130Z",
    "#7A4A3A",
    {
      light: [5, 5],
    },
  ) +
  shape(box(-52, -94, 104, 70, 4), C.cream, { line: 5, dark: [3, 3], light: [0, 0] });

const wok = () => {
  // One path is stroked three times: 17 wide, then 9.5 in yellow, which leaves 3.75 of the first
  // on either side, then a thin shine moved up and to the left. Strands within one path share
  // these layers, so no edge shows where they cross.
  const noodle = (d: string) => stroke(d, 17) + stroke(d, 9.5, "#FFD773") + at(-1, -1.5, 0, stroke(d, 3, "#FFF0B8"));
  // Sticks, heap, noodles, handles, wok: the wok must be last, because the strands start at -96 or
  // -94, right at its rim, and their cut ends would show.
  return (
    rod("M26,-126L62,-192", 13, "#E8503F") +
    rod("M40,-124L86,-184", 13, "#E8503F") +
    shape("M-62,-92C-76,-128 -44,-162 2,-158C48,-162 76,-126 62,-92Z", "#F2B93C", { dark: [4, 4], light: [0, 0] }) +
    noodle("M-56,-96C-70,-130 -40,-154 -16,-144C6,-134 -4,-112 -20,-116") +
    noodle("M56,-96C72,-124 48,-158 16,-152C-8,-148 0,-122 18,-124") +
    noodle("M-34,-94C-30,-110 -10,-104 0,-96M12,-94C22,-116 46,-112 44,-96") +
    shape("M-90,-92q-22,-4 -20,14q2,16 28,14z", GOLD, soft) +
    shape("M90,-92q22,-4 20,14q-2,16 -28,14z", GOLD, soft) +
    shape("M-94,-96H94C94,-38 56,-2 0,-2C-56,-2 -94,-38 -94,-96Z", "#D9382F", {
      dark: [7, 8],
      light: [4, 5],
      inside: flat("M-100,-98H100V-84H-100Z", GOLD) + stroke("M-100,-84H100", 4),
    })
  );
};

/**
 * Each part hides the foot of the one above it: the knob covers the crown's base, and the collar
 * at -122 covers the knob's lowest edge at -120.
 */
const mill = () =>
  shape("M-22,-158L-30,-190L-12,-176L0,-198L12,-176L30,-190L22,-158Z", GOLD, soft) +
  shape(oval(0, -142, 32, 22), "#C98746", { dark: [4, 4] }) +
  shape("M-22,-122H22L28,-106H-28Z", "#FFE483", { line: 5, dark: [2, 2], light: [1, 1] }) +
  shape(
    "M-36,-106H36C36,-90 46,-78 52,-56C58,-30 54,-4 44,-4H-44C-54,-4 -58,-30 -52,-56C-46,-78 -36,-90 -36,-106Z",
    "#B5723A",
    {
      dark: [6, 7],
      inside: flat("M-60,-16H60V0H-60Z", "#8A4F22"),
    },
  );

/**
 * The rim starts at -42, over the bell's lower edge at -36, and the clapper follows the rim so
 * that it hangs in front.
 */
const bell = () =>
  rod("M0,-150V-140", 22, C.wood) +
  lit(0, -162, 13, 11, RED) +
  shape("M-22,-132Q0,-146 22,-132C48,-116 50,-76 66,-36H-66C-50,-76 -48,-116 -22,-132Z", GOLD, {
    dark: [7, 8],
    light: [5, 5],
  }) +
  shape("M-74,-42H74Q80,-22 70,-20H-70Q-80,-22 -74,-42Z", "#FFD95E", { dark: [4, 4] }) +
  lit(0, -12, 14, 11, "#D98A0B");

const neon = () => {
  // One star for all three strokes, so they stay on the same line: a wide faint one for the glow,
  // a narrower pink one and a white core. The board has the same centre and is 20 larger.
  const star = starPath(0, -88, 78, 5, 0.62);
  return (
    rod("M-34,-24V-8M34,-24V-8", 13, "#8C9AA8") +
    shape(starPath(0, -88, 98, 5, 0.64), "#4A2F66", { dark: [5, 6], light: [2, 2] }) +
    stroke(star, 17, "#FF4F8B", 0.35) +
    stroke(star, 9, "#FF8FC0") +
    stroke(star, 3.5, "#FFF") +
    shape(oval(0, -84, 46, 37), "#FFD3E6", { line: 0, plain: true })
  );
};

/**
 * The upper cap is painted before the paper and the lower one after it, so the paper laps over one
 * and tucks behind the other. The pale oval comes after the ribs to keep them from running through
 * the face.
 */
const lantern = () =>
  stroke("M0,-166V-152", 5) +
  shape(box(-24, -156, 48, 18, 5), GOLD, soft) +
  shape(oval(0, -84, 78, 58), "#F0433A", {
    dark: [7, 8],
    light: [5, 5],
    inside: stroke("M-26,-150Q-58,-84 -26,-20M26,-150Q58,-84 26,-20", 4, "#B52A22", 0.8),
  }) +
  shape(oval(0, -80, 52, 38), "#FFB35C", { line: 0, plain: true }) +
  shape(box(-24, -34, 48, 16, 5), GOLD, soft) +
  stroke("M-10,-16V-2M0,-16V0M10,-16V-2", 5, "#D98A0B");

/**
 * The spout reaches x 104 on one side only, yet half a width counts for both sides, hence 108.
 * Twice that is more than the height plus 6, so here the width decides the scale.
 */
const kettle = () =>
  rod("M-46,-102C-50,-166 50,-166 46,-102", 17, C.wood) +
  shape("M50,-70Q82,-74 84,-104L104,-110Q104,-44 54,-34Z", "#2BB7A8", { dark: [3, 4] }) +
  shape(
    "M-66,-50C-68,-92 -40,-112 0,-112C40,-112 68,-92 66,-50C66,-16 50,-4 30,-4H-30C-50,-4 -66,-16 -66,-50Z",
    "#35C9B9",
    {
      dark: [6, 7],
      light: [4, 5],
      inside: flat("M-80,-16H80V4H-80Z", "#1F8F86"),
    },
  ) +
  shape("M-34,-108Q0,-126 34,-108Q20,-100 0,-100Q-20,-100 -34,-108Z", "#2BB7A8", { dark: [1, 1], light: [1, 1] }) +
  lit(0, -124, 10);

/**
 * The handle's control points lie at x 88, but the curve itself gets only to 77.5, which is how 86
 * can do as half the width.
 */
const mug = () =>
  rod("M46,-82C88,-88 88,-30 46,-34", 18, "#A45DE0") +
  shape(curls(0, -112, 48, 26, 9), SNOW, { dark: [4, 4], light: [0, 0] }) +
  lit(14, -142, 11, 11, "#F0433A") +
  shape("M-56,-106H56V-24Q56,-4 36,-4H-36Q-56,-4 -56,-24Z", "#B877F0", { dark: [6, 7], light: [4, 5] });

/**
 * The dipper is painted first and stands behind the jar; the honey comes last, so its drips run
 * down over the glass. Spreading soft after line is harmless, as it holds only dark and light.
 */
const honey = () =>
  rod("M24,-138L52,-176", 14, C.wood) +
  shape(oval(20, -130, 20, 15), "#E9A95A", { line: 5, inside: stroke("M2,-136H40M2,-126H40", 4, C.wood) }) +
  shape("M-52,-112H52C76,-92 78,-30 52,-4H-52C-78,-30 -76,-92 -52,-112Z", "#C9803A", { dark: [7, 8], light: [4, 5] }) +
  shape(
    "M-58,-126H58Q66,-112 56,-104Q50,-74 42,-104Q30,-92 24,-102Q12,-62 0,-102Q-12,-90 -20,-102Q-32,-80 -42,-104Q-64,-106 -58,-126Z",
    GOLD,
    {
      line: 5,
      ...soft,
    },
  );

const cakes = () => {
  const plate = (y: number, r: number) => shape(oval(0, y, r, 8), "#BFE9F2", { line: 5, dark: [2, 3] });
  // From top to bottom, so that each plate covers the foot of the cake above: the top cake ends at
  // -148 and its plate begins at -152. Swapping the order would put cakes in front of their
  // plates.
  return (
    lit(0, -184, 9, 9, "#F0433A") +
    shape("M-22,-148V-164Q0,-180 22,-164V-148Z", "#FFB3C6", { line: 5, ...soft }) +
    plate(-144, 38) +
    shape("M-42,-112V-132Q0,-142 42,-132V-112Z", "#FFE1A0", {
      line: 5,
      ...soft,
      inside: flat("M-50,-126H50V-118H-50Z", "#8C5B36"),
    }) +
    plate(-108, 60) +
    shape("M-66,-20V-84Q-66,-100 -48,-100H48Q66,-100 66,-84V-20Z", "#FF8FA3", {
      dark: [6, 7],
      inside: flat(
        "M-80,-104H80V-84Q66,-68 53,-84Q40,-66 27,-84Q13,-68 0,-84Q-13,-66 -27,-84Q-40,-68 -53,-84Q-66,-66 -80,-84Z",
        SNOW,
      ),
    }) +
    plate(-12, 84)
  );
};

/**
 * The slices hang around -108 and -116 and reach 26 lower, to about -82 and -90. The body's top is
 * at -98 and is drawn later, so they seem to stick in the slots; raising a slice by much more
 * would bare its end.
 */
const toaster = () =>
  [-28, 26]
    .map((x, i) =>
      at(
        x,
        -108 - i * 8,
        i ? 6 : -5,
        shape("M-24,26V-20Q-34,-26 -28,-38Q-20,-50 0,-48Q20,-50 28,-38Q34,-26 24,-20V26Z", "#E9A95A", {
          ...soft,
          inside: flat("M-16,40V-16Q-24,-24 -18,-32Q-10,-40 0,-39Q10,-40 18,-32Q24,-24 16,-16V40Z", "#FBE0A6"),
        }),
      ),
    )
    .join("") +
  rod("M74,-66V-40", 14, GOLD) +
  shape(box(-52, -12, 24, 12, 4), DARK) +
  shape(box(28, -12, 24, 12, 4), DARK) +
  shape("M-70,-22Q-74,-92 -50,-98H50Q74,-92 70,-22Q70,-8 56,-8H-56Q-70,-8 -70,-22Z", RED, {
    dark: [6, 7],
    light: [4, 5],
    inside: flat("M-80,-26H80V0H-80Z", "#C9D3DC") + stroke("M-80,-26H80", 4),
  });

/**
 * The whole pin leans by 5 about its foot, which carries its middle to the right; the face in the
 * table is at x 6 for that reason.
 */
const pin = () =>
  at(
    0,
    0,
    5,
    rod("M0,-12V-10M0,-178V-172", 26, RED) +
      shape(box(-46, -162, 92, 146, 24), "#E8B878", {
        dark: [7, 6],
        light: [4, 4],
        inside: stroke("M-30,-150v30M30,-52v26", 3, "#C98746"),
      }),
  );

/**
 * Every wire is a rod of its own, so each keeps its edges where they meet at the top. The handle
 * hides the open ends at -92.
 */
const whisk = () =>
  [
    "M-14,-92C-62,-120 -50,-192 0,-194C50,-192 62,-120 14,-92",
    "M-8,-92C-30,-130 -24,-190 0,-194C24,-190 30,-130 8,-92",
    "M0,-92V-194",
  ]
    .map((d) => rod(d, 13, "#D5DEE6"))
    .join("") +
  shape("M-40,-92Q0,-106 40,-92L50,-24Q50,-4 30,-4H-30Q-50,-4 -50,-24Z", "#37C9B4", { dark: [6, 7], light: [4, 4] });

/**
 * The red tie is last because it lies on the seam at -126, where the ruffle and the sack meet.
 */
const flour = () =>
  shape(curls(34, -152, 22, 15, 6), SNOW, { line: 5, dark: [3, 3], light: [0, 0] }) +
  shape("M-34,-126Q-58,-150 -40,-162Q0,-148 40,-162Q58,-150 34,-126Z", "#F3E3C4", soft) +
  shape("M-38,-126H38Q70,-100 66,-30Q64,-4 40,-4H-40Q-64,-4 -66,-30Q-70,-100 -38,-126Z", "#FFF1D6", {
    dark: [7, 8],
    light: [0, 0],
    inside: flat("M-80,-30H80V0H-80Z", "#9CCB6B") + stroke("M-80,-30H80", 4),
  }) +
  rod("M-40,-126H40", 14, RED);

/** How each is drawn, where its face is, half its width and its height. */
export const stalls = {
  luckyCat: [luckyCat, [0, -118], 78, 174],
  abacus: [abacus, [0, -50], 78, 150],
  till: [till, [0, -76], 90, 162],
  tinMug: [tinMug, [0, -66], 88, 118],
  steamer: [steamer, [0, -98], 80, 186],
  pan: [pan, [2, -80], 94, 172],
  soy: [soy, [0, -70], 56, 176],
  wok: [wok, [0, -58], 114, 196],
  mill: [mill, [0, -62], 58, 200],
  brassBell: [bell, [0, -84], 80, 176],
  neon: [neon, [0, -92], 100, 190],
  roundLantern: [lantern, [0, -90], 82, 168],
  kettle: [kettle, [0, -66], 108, 158],
  mug: [mug, [0, -62], 86, 156],
  honey: [honey, [0, -58], 78, 182],
  cakes: [cakes, [0, -60], 88, 196],
  toaster: [toaster, [0, -66], 84, 170],
  rollingPin: [pin, [6, -96], 70, 192],
  whisk: [whisk, [0, -56], 62, 200],
  flour: [flour, [0, -82], 72, 172],
} satisfies Record<string, Wonder>;
