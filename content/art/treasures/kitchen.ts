// Treasures of the closing crew, the couriers, Granny's shelf, the golden kitchen and the drawers.
import { at, box, curls, flat, type Look, oval, rod, shape, stroke } from "../characters/shapes";
import { C } from "../colours";
import type { Wonder } from "./wonders";

/**
 * Holds nothing but dark and light, so it can be spread next to line or inside without overriding
 * them.
 */
const soft: Look = { dark: [3, 3], light: [2, 2] };
/**
 * GOLD is also what lit paints with when it gets no fill.
 */
const [GOLD, RED, WOOD, STEEL, SNOW] = ["#FFC629", "#F0584C", "#DDA45E", "#D5DEE6", "#FFFDF6"];
/**
 * Without ry it is a circle. The fill comes after ry, so a coloured circle has to give its radius
 * twice, as in the cherry's 12, 12.
 */
export const lit = (x: number, y: number, rx: number, ry = rx, fill = GOLD) =>
  shape(oval(x, y, rx, ry), fill, { line: 5, dark: [2, 2], light: [2, 2] });
/**
 * Always round, with a line thinner than that of lit; the soap draws its three bubbles with it.
 */
const bubble = (x: number, y: number, r: number) =>
  shape(oval(x, y, r), "#D9F3FF", { line: 4, dark: [2, 2], light: [2, 2] });

/**
 * The ground is y 0 and heights are negative, with x 0 in the middle, as in the other treasures.
 * The feet come first, so the cabinet, which ends at -6, hides their upper half.
 */
const fridge = () =>
  shape(box(-46, -12, 20, 12, 4), "#54465A") +
  shape(box(26, -12, 20, 12, 4), "#54465A") +
  shape(box(-60, -178, 120, 172, 26), "#8ED6C6", {
    dark: [7, 7],
    light: [5, 5],
    inside: flat("M-70,-136H70V-130H-70Z", "#4F9C8D"),
  }) +
  rod("M-42,-116V-92", 12, STEEL) +
  shape(box(18, -166, 28, 20, 4), "#FFE483", { line: 4, plain: true });

/**
 * The scoop comes after the cone, so its drips hang over the rim at -84. The cherry is last and
 * sits across the scoop's top edge, at about -144.
 */
const iceCream = () =>
  shape("M-46,-84H46L8,-2Q0,4 -8,-2Z", "#E9A95A", {
    ...soft,
    inside: stroke("M-60,-60L20,20M-30,-90L40,-20M60,-60L-20,20M30,-90L-40,-20", 4, "#B5723A"),
  }) +
  shape(
    "M-62,-96C-66,-160 66,-160 62,-96Q66,-76 46,-78Q36,-62 22,-76Q10,-62 -4,-76Q-20,-60 -30,-76Q-64,-72 -62,-96Z",
    "#FFB3C6",
    {
      dark: [6, 6],
      light: [5, 5],
    },
  ) +
  lit(18, -150, 12, 12, "#F0433A");

/**
 * The handle is one path stroked 12 and then 5 wide, leaving 3.5 of dark edge on each side. Its
 * ends at -110 vanish behind the body, whose rim is at -116, and the two studs at x -62 and 62
 * mark where they are fixed.
 */
const bucket = () =>
  stroke("M-62,-110C-60,-176 60,-176 62,-110", 12) +
  stroke("M-62,-110C-60,-176 60,-176 62,-110", 5, STEEL) +
  shape("M-66,-116H66L50,-14Q48,-4 38,-4H-38Q-48,-4 -50,-14Z", "#9FB4C6", {
    dark: [7, 7],
    light: [5, 5],
    inside: stroke("M-70,-22H70", 5, "#7D93A6"),
  }) +
  shape(oval(0, -116, 68, 13), "#7FD3F0", { line: 6, dark: [2, 2], light: [2, 2] }) +
  lit(-62, -108, 8, 8, "#7D93A6") +
  lit(62, -108, 8, 8, "#7D93A6");

/**
 * The binding is painted last because it hides the joint: the stick ends at -110, the bristles
 * start at -112, and the band covers about -113 to -99.
 */
const broom = () =>
  rod("M0,-110L16,-194", 17, C.wood) +
  shape("M-30,-112H30Q62,-70 66,-8Q46,2 34,-6Q18,4 2,-6Q-14,4 -32,-6Q-48,2 -66,-8Q-62,-70 -30,-112Z", "#F2C04E", {
    dark: [7, 7],
    inside: stroke("M-44,-30V0M-16,-24V0M16,-24V0M44,-30V0", 4, "#C9862A"),
  }) +
  rod("M-36,-106H36", 15, RED);

/**
 * Of the three bubbles only the big one touches the bar: it reaches down to -95 and the bar's top
 * is at -98, so being drawn first puts it behind. The foam goes on last, over the lower corners.
 */
const soap = () =>
  bubble(50, -112, 17) +
  bubble(-44, -120, 12) +
  bubble(18, -134, 9) +
  shape("M-78,-54Q-80,-98 -44,-98H44Q80,-98 78,-54Q80,-8 44,-8H-44Q-80,-8 -78,-54Z", "#FF9EC4", {
    dark: [7, 7],
    light: [5, 5],
  }) +
  shape(curls(-56, -10, 22, 13, 6), SNOW, { line: 5, dark: [2, 2], light: [0, 0] }) +
  shape(curls(52, -8, 26, 13, 7), SNOW, { line: 5, dark: [2, 2], light: [0, 0] });

/**
 * Sticks, noodles, box, handle, from back to front. The box's front edge dips from -124 at the
 * corners to -112 in the middle, which lets the noodles show. The handle's control point is at
 * -90, so it sags only half the way, from -104 to -97.
 */
const takeout = () =>
  rod("M26,-126L44,-190", 12, "#E8503F") +
  rod("M40,-126L66,-182", 12, "#E8503F") +
  shape(curls(-4, -126, 48, 24, 8), "#FFD773", { dark: [3, 3], light: [0, 0] }) +
  shape("M-66,-124L-40,-112H40L66,-124L52,-16Q50,-4 38,-4H-38Q-50,-4 -52,-16Z", SNOW, {
    dark: [7, 7],
    light: [0, 0],
    inside: flat("M-80,-24H80V0H-80Z", "#F0433A"),
  }) +
  rod("M-56,-104Q0,-90 56,-104", 15, "#37C9B4");

/**
 * The cup ends at -156 and the bottle starts at -158, so the bottle covers the cup's lower edge
 * and no gap opens between them.
 */
const thermos = () =>
  shape("M-34,-156H34V-184Q34,-194 24,-194H-24Q-34,-194 -34,-184Z", "#F0433A", soft) +
  shape("M-34,-158H34Q50,-146 50,-128V-16Q50,-4 38,-4H-38Q-50,-4 -50,-16V-128Q-50,-146 -34,-158Z", "#5AA9F2", {
    dark: [7, 7],
    light: [5, 5],
    inside: flat("M-60,-128H60V-120H-60ZM-60,-28H60V-20H-60Z", SNOW),
  });

/**
 * The loaf is tilted around a point that has 62 of its length above and 22 below. The lower piece
 * has to stay behind the bag, whose zigzag edge runs between -126 and -114.
 */
const paperBag = () =>
  at(
    -20,
    -124,
    -14,
    shape(box(-15, -62, 30, 84, 15), "#E9A95A", {
      ...soft,
      inside: stroke("M-12,-44L12,-34M-12,-22L12,-12", 5, "#FBE0A6"),
    }),
  ) +
  shape(curls(28, -128, 20, 20, 7), "#7CC35C", { line: 5, ...soft }) +
  shape("M-56,-116L-42,-126L-28,-114L-14,-126L0,-114L14,-126L28,-114L42,-126L56,-116L62,-4H-62Z", "#D9A066", {
    dark: [7, 7],
    inside: stroke("M-46,-24L-30,-4M46,-24L30,-4", 4, "#A9682F"),
  });

/**
 * Knob, lid and jar each cover the foot of the one before. The curves' control points lie at 84
 * and 80, but the jar itself swells only to about 72 on each side. The paler oval has no line, so
 * it reads as part of the jar.
 */
const pickles = () =>
  lit(0, -162, 12, 9, C.wood) +
  shape("M-42,-132Q-40,-156 0,-156Q40,-156 42,-132Z", "#B5723A", soft) +
  shape("M-44,-134H44V-120C84,-100 80,-30 44,-4H-44C-80,-30 -84,-100 -44,-120Z", "#8A5A3A", {
    dark: [7, 8],
    light: [5, 5],
  }) +
  shape(oval(0, -66, 56, 42), "#B98458", { line: 0, plain: true });

/**
 * The cloth comes first and the glass covers most of its wavy hem. All checks are in one path:
 * drawn as separate pieces at 0.75 they would get darker where they cross.
 */
const jam = () =>
  shape(
    "M-62,-116L-46,-154Q0,-168 46,-154L62,-116Q46,-106 30,-116Q14,-106 0,-116Q-14,-106 -30,-116Q-46,-106 -62,-116Z",
    "#FFFDF6",
    {
      ...soft,
      inside: flat(
        "M-66,-146H66V-138H-66ZM-66,-128H66V-120H-66ZM-34,-170H-26V-100H-34ZM-4,-170H4V-100H-4ZM26,-170H34V-100H26Z",
        RED,
        0.75,
      ),
    },
  ) +
  shape("M-44,-110H44Q60,-102 60,-86V-20Q60,-4 44,-4H-44Q-60,-4 -60,-20V-86Q-60,-102 -44,-110Z", "#E0345C", {
    dark: [7, 7],
    light: [6, 6],
  }) +
  shape(box(-46, -88, 92, 64, 10), C.cream, { line: 5, plain: true });

/**
 * The pan's edge at -142 covers the flat underside of the green load at -140. The post is painted
 * over the pan but before the body, which hides its foot, so the parts look joined.
 */
const scale = () =>
  shape("M-36,-140C-36,-196 52,-196 46,-140Z", "#5CC84B", {
    ...soft,
    inside: stroke("M-20,-190Q-26,-160 -18,-136M4,-190V-136M28,-188Q36,-160 26,-136", 7, "#2E8B2B"),
  }) +
  shape("M-72,-142H72L54,-122H-54Z", STEEL, soft) +
  rod("M0,-122V-108", 22, "#8C9AA8") +
  shape("M-48,-114H48Q58,-114 62,-100L74,-12Q74,-4 64,-4H-64Q-74,-4 -74,-12L-62,-100Q-58,-114 -48,-114Z", "#F2A01F", {
    dark: [7, 7],
  }) +
  shape(oval(0, -60, 52, 46), SNOW, {
    line: 5,
    plain: true,
    inside: stroke("M0,-104V-96M-48,-60H-42M48,-60H42M-34,-92L-30,-87M34,-92L30,-87", 4, C.soft),
  });

/**
 * The pages reach x 64 and the cover only 50, so a strip of 14 shows at the right; the page lines
 * at 54 and 60 fall into it. The ribbon starts behind the book and shows only below its lower edge
 * at -12.
 */
const cookbook = () =>
  rod("M30,-20V-2", 13, RED) +
  shape(box(-56, -168, 120, 156, 8), "#F3E3C4", {
    plain: true,
    inside: stroke("M54,-160V-20M60,-160V-20", 2.5, "#C9975A"),
  }) +
  shape(box(-64, -172, 114, 160, 10), "#A45DE0", {
    dark: [7, 7],
    light: [5, 5],
    inside: flat("M-70,-180H-46V0H-70Z", "#6D2FA5"),
  }) +
  shape(
    "M-12,-152Q-30,-156 -24,-140Q-18,-128 -14,-126V-118H18V-126Q34,-134 26,-146Q20,-158 6,-150Q0,-162 -12,-152Z",
    SNOW,
    { line: 4, plain: true },
  );

/**
 * The gold lower part starts at -44, with a dark line over the seam. The middle mark is 4 longer
 * than the other four.
 */
const timer = () =>
  lit(0, -156, 11, 9, RED) +
  shape("M0,-152C46,-152 68,-96 66,-60C64,-22 38,-4 0,-4C-38,-4 -64,-22 -66,-60C-68,-96 -46,-152 0,-152Z", SNOW, {
    dark: [7, 8],
    light: [0, 0],
    inside:
      flat("M-80,-44H80V10H-80Z", GOLD) +
      stroke("M-80,-44H80", 5) +
      stroke("M-44,-38V-28M-22,-38V-28M0,-38V-24M22,-38V-28M44,-38V-28", 4, "#B46A05"),
  });

/**
 * The blade is painted after the neck and hides its upper end. The slots are brown shapes laid on
 * top, not openings, so nothing behind the spatula shows through.
 */
const spatula = () =>
  rod("M0,-14V-72", 26, "#8E2F24") +
  rod("M0,-70V-90", 17, "#D98A0B") +
  shape("M-52,-88Q-60,-186 -48,-192H48Q60,-186 52,-88Q40,-80 0,-80Q-40,-80 -52,-88Z", GOLD, {
    dark: [7, 7],
    light: [6, 6],
  }) +
  [-24, 0, 24].map((x) => shape(box(x - 5, -182, 10, 26, 5), "#B46A05", { line: 4, plain: true })).join("");

/**
 * The band starts at -70 and is painted over the puff, which ends at -60; the 10 units of overlap
 * hide the puff's lower edge.
 */
const chefHat = () =>
  shape("M-54,-60C-96,-80 -88,-140 -50,-138C-42,-186 42,-186 50,-138C88,-140 96,-80 54,-60Z", SNOW, {
    dark: [7, 8],
    light: [0, 0],
    inside: stroke("M-26,-126Q-18,-96 -24,-70M26,-126Q18,-96 24,-70", 4, "#C9BFAF"),
  }) +
  shape(box(-62, -70, 124, 66, 12), "#FFF1D6", {
    dark: [6, 6],
    light: [0, 0],
    inside: flat("M-70,-18H70V0H-70Z", GOLD),
  });

/**
 * The knob's lowest point meets the dome's top at -136, with the dome in front. The plate comes
 * last and covers the dome's straight lower edge.
 */
const cloche = () =>
  lit(0, -148, 13, 12) +
  shape("M-78,-26C-80,-100 -44,-136 0,-136C44,-136 80,-100 78,-26Z", "#DCE5EC", {
    dark: [8, 8],
    light: [6, 6],
    inside: stroke("M-56,-60Q-50,-98 -24,-114", 8, "#FFF", 0.9),
  }) +
  shape("M-94,-28H94Q98,-10 70,-6H-70Q-98,-10 -94,-28Z", "#B9C6D2", { dark: [4, 4] });

/**
 * A single outline, so no line runs between tines and handle. The gaps all end at -140; a tine is
 * changed by moving its pair of x values.
 */
const fork = () =>
  shape(
    "M-46,-196Q-38,-202 -30,-196V-140H-18V-196Q-10,-202 -4,-196V-140H8V-196Q14,-202 22,-196V-140H32V-196Q40,-202 48,-196V-96Q48,-52 18,-46L16,-12Q0,2 -16,-12L-18,-46Q-48,-52 -48,-96Z",
    STEEL,
    {
      dark: [6, 6],
      light: [5, 5],
    },
  );

/**
 * The hollow is the same curve drawn again about 12 further in, without a line, so it looks like a
 * dent and not like a second part.
 */
const spoon = () =>
  rod("M0,-12V-76", 30, STEEL) +
  shape(
    "M0,-196C44,-196 62,-158 60,-126C58,-92 34,-72 0,-72C-34,-72 -58,-92 -60,-126C-62,-158 -44,-196 0,-196Z",
    STEEL,
    { dark: [7, 7], light: [6, 6] },
  ) +
  shape(
    "M0,-184C34,-184 50,-154 48,-126C46,-100 28,-84 0,-84C-28,-84 -46,-100 -48,-126C-50,-154 -34,-184 0,-184Z",
    "#EEF3F7",
    { line: 0, plain: true },
  );

/**
 * The butter is last, lying over the tip of the blade, and rises above it to about -208. That
 * makes this the tallest treasure, with 214 in the table below.
 */
const butterKnife = () =>
  rod("M-4,-14V-66", 34, "#5AA9F2") +
  shape("M-46,-66Q-54,-170 -20,-192Q34,-198 48,-140Q54,-96 42,-66Q0,-58 -46,-66Z", STEEL, {
    dark: [7, 7],
    light: [6, 6],
  }) +
  shape("M-34,-192Q-30,-212 -2,-208Q34,-204 36,-178Q22,-170 16,-180Q6,-168 -4,-182Q-18,-172 -34,-192Z", "#FFE483", {
    line: 5,
    ...soft,
  });

/**
 * The pot starts at -88 and covers the lid's edge at -84, so the two close without a gap.
 */
const cooker = () =>
  shape(oval(0, -128, 14, 10), "#54465A", { line: 5, dark: [2, 2], light: [1, 1] }) +
  shape("M-66,-84C-66,-114 -38,-126 0,-126C38,-126 66,-114 66,-84Z", "#FFFFFF", { light: [0, 0] }) +
  shape("M-72,-88H72V-26Q72,-4 48,-4H-48Q-72,-4 -72,-26Z", "#FF8FA3", { dark: [6, 7], light: [4, 4] });

/**
 * The heap is painted before the bucket, which hides its lower half. The stripes narrow towards
 * the foot like the bucket does, the left one from 22 to 18 wide. The cream label has to come
 * after them.
 */
const popper = () =>
  shape(curls(0, -134, 58, 34, 11), "#FFF6D8", { dark: [5, 5], light: [0, 0] }) +
  shape(curls(40, -170, 15, 13, 5), "#FFF6D8", { line: 5, ...soft }) +
  shape("M-68,-120H68L56,-14Q54,-4 44,-4H-44Q-54,-4 -56,-14Z", SNOW, {
    dark: [7, 7],
    light: [0, 0],
    inside: flat("M-70,-124H-48L-40,0H-58ZM-24,-124H24L18,0H-18ZM48,-124H70L58,0H40Z", "#F0433A"),
  }) +
  shape(oval(0, -66, 46, 36), C.cream, { line: 5, plain: true });

/**
 * The base comes after the cup and covers its foot, so the cup seems to stand behind the front
 * edge. The two posts are last and bridge the space from the upper part, ending at -62, down to
 * the base at -16.
 */
const coffee = () =>
  shape(box(-40, -178, 80, 24, 8), "#54465A", soft) +
  shape(box(-72, -158, 144, 96, 18), "#E8503F", { dark: [7, 7], light: [5, 5] }) +
  shape(box(-18, -64, 36, 14, 4), "#54465A", { line: 5 }) +
  shape("M-18,-40H22V-22Q20,-12 8,-12H-4Q-18,-12 -18,-22Z", SNOW, { line: 5, ...soft }) +
  stroke("M22,-34Q34,-34 30,-24Q28,-20 20,-20", 5) +
  shape(box(-76, -16, 152, 13, 5), "#54465A", soft) +
  rod("M-62,-60V-18M62,-60V-18", 13, "#C9D3DC");

/**
 * The chimney is first, so the dome hides its foot. The stone joints stay near the edges and leave
 * the middle free above the mouth. The flame reaches 26 to each side and up to -44, within the
 * mouth's 42 and -52.
 */
const oven = () =>
  shape(box(-24, -190, 34, 44, 5), "#A6806A", soft) +
  shape("M-86,-4V-70C-86,-128 -50,-160 0,-160C50,-160 86,-128 86,-70V-4Z", "#D9A98C", {
    dark: [8, 8],
    light: [5, 5],
    inside: stroke("M-90,-40H-50M50,-40H90M-88,-74H-60M60,-74H88M-60,-134L-48,-120M60,-134L48,-120", 4, "#A6745A"),
  }) +
  shape("M-42,-4V-24Q-40,-52 0,-52Q40,-52 42,-24V-4Z", "#4A2F1E", { line: 5, plain: true }) +
  shape("M-26,-6Q-30,-28 -12,-38Q-8,-24 0,-44Q14,-34 12,-24Q26,-26 24,-6Z", "#FF8A2B", {
    line: 0,
    plain: true,
    inside: flat("M-12,-4Q-10,-20 2,-24Q12,-14 10,-4Z", "#FFE483"),
  });

/**
 * The liquid's surface is a wave around -158: with control points 10 away it rises to -163 on the
 * left and sinks to -153 on the right. The handle lies behind the jar, and the base covers the
 * jar's lower edge.
 */
const blender = () =>
  shape(box(-22, -196, 44, 18, 6), "#54465A", soft) +
  rod("M46,-162C84,-160 80,-96 40,-96", 14, STEEL) +
  shape("M-52,-180H52L38,-72H-38Z", "#E4F6FB", {
    dark: [6, 6],
    light: [0, 0],
    inside: flat("M-60,-158Q-30,-168 0,-158Q30,-148 60,-158V-60H-60Z", "#9BD66B"),
  }) +
  shape("M-40,-74H40L56,-12Q56,-4 46,-4H-46Q-56,-4 -56,-12Z", "#A45DE0", { dark: [6, 6] }) +
  lit(0, -34, 12);

/**
 * Noodles and grips come before the bowl, whose rim at -104 hides their inner ends. The four holes
 * keep to the sides, leaving the middle of the bowl empty.
 */
const colander = () => {
  // Both strokes are made in one call, so a later noodle lies over an earlier one with its edge
  // intact. The edge is (17 - 9.5) / 2 = 3.75 wide.
  const noodle = (d: string) => stroke(d, 17) + stroke(d, 9.5, "#FFD773");
  return (
    noodle("M-50,-100C-60,-134 -30,-146 -14,-134C2,-124 -8,-104 -22,-108") +
    noodle("M48,-100C62,-128 34,-152 10,-142C-8,-134 2,-112 16,-112") +
    rod("M-82,-94H-100M82,-94H100", 17, "#37C9B4") +
    shape("M-86,-104H86C86,-44 54,-14 28,-14H-28C-54,-14 -86,-44 -86,-104Z", "#5FDCC8", {
      dark: [7, 8],
      light: [5, 5],
    }) +
    [
      [-62, -84],
      [62, -84],
      [-48, -40],
      [48, -40],
    ]
      .map(([x, y]) => shape(oval(x!, y!, 5.5), "#1F8F86", { line: 3, plain: true }))
      .join("") +
    shape("M-30,-16H30L36,-4H-36Z", "#37C9B4", soft)
  );
};

/**
 * Grip and board are one outline, and the hole in the grip is a painted dot. The grain is kept to
 * short strokes near the corners, away from the middle.
 */
const board = () =>
  shape(
    "M-18,-150V-178Q-18,-194 0,-194Q18,-194 18,-178V-150H46Q62,-150 62,-134V-20Q62,-4 46,-4H-46Q-62,-4 -62,-20V-134Q-62,-150 -46,-150Z",
    WOOD,
    {
      dark: [7, 7],
      light: [5, 5],
      inside: stroke("M-40,-136V-112M36,-138V-120M-44,-30V-10M44,-36V-8", 3.5, "#B5723A"),
    },
  ) +
  shape(oval(0, -176, 7), "#8A5A30", { line: 4, plain: true }) +
  at(36, -118, -24, shape("M-16,8L0,-14L16,8Z", "#F0433A", { line: 4, plain: true }));

/**
 * The arms start behind the round body, which is painted over them. The screw begins at -34,
 * exactly where the body's oval ends (-84 + 50), so moving or resizing the body means moving the
 * screw too.
 */
const opener = () =>
  rod("M-42,-88L-70,-160M42,-88L70,-160", 18, STEEL) +
  lit(-72, -166, 13, 13, RED) +
  lit(72, -166, 13, 13, RED) +
  rod("M0,-128V-150", 17, STEEL) +
  shape(box(-30, -172, 60, 24, 11), RED, soft) +
  shape(oval(0, -84, 56, 50), "#C9D3DC", { dark: [7, 7], light: [6, 6] }) +
  stroke("M0,-34Q-14,-28 0,-22Q14,-16 0,-10Q-10,-6 0,-2", 12) +
  stroke("M0,-34Q-14,-28 0,-22Q14,-16 0,-10Q-10,-6 0,-2", 5, STEEL);

/**
 * The sweets are first, then the tin, then the rim. The green box ends at -116, above the tin's
 * edge at -112, and only the rim, which starts at -118, hides its foot.
 */
const cookieTin = () =>
  shape(oval(-30, -126, 27), "#D99A4E", {
    ...soft,
    inside: [
      [-40, -132],
      [-22, -136],
      [-28, -118],
    ]
      .map(([x, y]) => flat(oval(x!, y!, 4.5), "#6B3A1E"))
      .join(""),
  }) +
  shape(box(14, -150, 30, 34, 5), "#5CC84B", {
    line: 5,
    inside: stroke("M10,-142H50M10,-133H50M10,-124H50", 3, "#2E8B2B"),
  }) +
  stroke("M52,-112L66,-158", 7) +
  stroke("M52,-112L66,-158", 3, SNOW) +
  shape("M-80,-112H80V-22Q80,-4 60,-4H-60Q-80,-4 -80,-22Z", "#3F7FD0", {
    dark: [7, 7],
    light: [5, 5],
    inside: flat("M-90,-22H90V-14H-90Z", GOLD),
  }) +
  shape("M-86,-118H86V-100H-86Z", "#6FA8EE", { line: 5, dark: [2, 3] }) +
  shape(oval(0, -58, 52, 36), C.cream, { line: 5, plain: true });

/**
 * The first number after the point follows the half width and the last one the height, with a
 * little to spare for the line: the fridge reaches 60 to each side and 178 up, and has 64 and 184.
 * For pickles, jam, scale, popper and cookieTin the point lies 6 above the centre of the pale
 * panel, so move both together. With satisfies the exact names stay known to the type checker
 * while each entry is still checked as a Wonder.
 */
export const kitchen = {
  fridge: [fridge, [0, -84], 64, 184],
  iceCream: [iceCream, [0, -110], 70, 168],
  bucket: [bucket, [0, -62], 74, 168],
  dancingBroom: [broom, [0, -66], 72, 204],
  soap: [soap, [0, -60], 86, 148],
  takeout: [takeout, [0, -60], 76, 198],
  thermos: [thermos, [0, -86], 56, 200],
  paperBag: [paperBag, [0, -66], 68, 194],
  pickles: [pickles, [0, -72], 80, 176],
  jam: [jam, [0, -62], 68, 166],
  scale: [scale, [0, -66], 80, 188],
  cookbook: [cookbook, [2, -78], 72, 178],
  timer: [timer, [0, -88], 72, 170],
  spatula: [spatula, [0, -126], 62, 198],
  chefHat: [chefHat, [0, -46], 90, 180],
  cloche: [cloche, [0, -78], 100, 164],
  fork: [fork, [0, -98], 54, 204],
  spoon: [spoon, [0, -136], 66, 200],
  butterKnife: [butterKnife, [0, -118], 56, 214],
  cooker: [cooker, [0, -56], 78, 142],
  popper: [popper, [0, -72], 76, 188],
  coffee: [coffee, [0, -118], 80, 182],
  oven: [oven, [0, -96], 92, 194],
  blender: [blender, [0, -116], 84, 200],
  colander: [colander, [0, -66], 112, 158],
  board: [board, [0, -76], 68, 198],
  opener: [opener, [0, -90], 90, 182],
  cookieTin: [cookieTin, [0, -64], 92, 168],
} satisfies Record<string, Wonder>;
