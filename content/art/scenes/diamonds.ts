// The bar where diamonds are sold by the cup. Boba Bob serves them like ice, and Greedy Beak has taken them for some.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { boba } from "../characters/heroes/boba";
import { at, box, f, flat, oval, rod, shape, spark, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { currencies } from "../pieces/marks";
import type { Drawing } from "../svg";

/**
 * Each gem is a fresh diamond picture, moved to x, y and then tilted by turn in degrees; scale
 * defaults to full size. The heaps, the scoop, the drink and the espresso all get their diamonds
 * here.
 */
const gem = (x: number, y: number, scale = 1, turn = 0) => at(x, y, turn, currencies.diamond(), scale);
/** Rows of them, the lowest first: [from, to, how many]. */
const heap = (rows: [from: number, to: number, count: number, y: number][], scale = 1) =>
  rows
    .flatMap(([from, to, count, y], row) =>
      Array.from({ length: count }, (_, i) => {
        // Gems spread evenly with one on either end: from -108 to 108 with 6 gems the step is
        // 43.2. A single gem would divide 0 by 0, so it goes midway between the ends instead.
        const x = count > 1 ? from + ((to - from) * i) / (count - 1) : (from + to) / 2;
        // The tilt looks random but follows from gem and row, so a heap comes out the same at
        // every drawing. It stays between -20 and 19 degrees: the first row begins with -20, 17,
        // 14, 11, the second with 3. Rows are painted in their order, so a higher one overlaps the
        // one under it.
        return gem(f(x), y, scale, ((i * 37 + row * 23) % 40) - 20);
      }),
    )
    .join("");

/**
 * Also colours the handles of the espresso cup and of the jug, so a change here reaches beyond
 * glass().
 */
const GLASS = "#CDEFF7";
/** Glass is seen through: what is in it, then its shine and edge. */
const glass = (d: string, inside: string, shine: string, line = 6) =>
  shape(d, GLASS, {
    line: 0,
    plain: true,
    inside: inside + flat(d, "#FFFFFF", 0.22) + stroke(shine, 8, "#FFFFFF", 0.9),
  }) + stroke(d, line);

// ---- the bar
const [LEFT, TOP, W, H] = [-140, 0, 1000, 760];
/**
 * The height of the counter's upper edge. What bar() sets on or behind the counter is placed
 * relative to this, except the scoop, the drops and the sparks, whose heights are plain numbers
 * and have to be moved by hand.
 */
const COUNTER = 672;
/**
 * Bands of 60 with gaps of 60 in which the wall shows. The ninth runs from 820 to 880, past the
 * right edge at 860, so the pattern doesn't stop short of it.
 */
const stripes = () =>
  Array.from({ length: 9 }, (_, i) => flat(`M${LEFT + i * 120},${TOP}h60V${H}h-60Z`, "#FFB8A0", 0.5)).join("");
/**
 * x, y is the middle of its base, so y can be the upper edge of whatever it stands on.
 */
const cup = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    0,
    shape("M-20,-52H20L15,0H-15Z", colour, { line: 5, dark: [4, 0] }) +
      shape(box(-24, -60, 48, 11, 4), "#FFF9EA", { line: 5, plain: true }),
  );
/**
 * The board is painted after the cups and its outline closes over their bases. Cups begin 36 in
 * and stand 60 apart: four of them on a width of 250 end at 216, and a fifth at 276 would be in
 * the air.
 */
const shelf = (x: number, y: number, w: number, colours: string[]) =>
  colours.map((colour, i) => cup(x + 36 + i * 60, y, colour)).join("") +
  shape(box(x, y, w, 16, 6), "#C98845", { line: 5, dark: [0, 4] });

/**
 * The pile above the rim comes first, so that glass and rim cover its lowest row and it seems to
 * rise out of the bowl. The foot ends at 30; at the scale of 0.92 and 16 above the counter's edge
 * that is about 684, on the board, which reaches from 672 to 702.
 */
const bowl = () => {
  // The sides are 300 apart at the top, and the rim of 316 overhangs them by 8 on either side. The
  // rows inside get shorter towards the bottom, as the bowl does; a wider row would be cut by its
  // wall.
  const d = "M-150,-104H150Q146,0 60,10H-60Q-146,0 -150,-104Z";
  return (
    heap(
      [
        [-108, 108, 6, -112],
        [-80, 80, 5, -142],
        [-46, 46, 3, -172],
        [0, 0, 1, -200],
      ],
      1.5,
    ) +
    glass(
      d,
      heap(
        [
          [-60, 60, 4, -12],
          [-100, 100, 6, -44],
          [-124, 124, 7, -78],
        ],
        1.4,
      ),
      "M-128,-84Q-122,-30 -84,-10",
      7,
    ) +
    shape(box(-158, -114, 316, 18, 9), "#EAFBFF", { line: 6, dark: [0, 5], light: [0, 0] }) +
    shape("M-70,8H70L84,30H-84Z", "#8FD3E3", { line: 6, dark: [0, 4] })
  );
};
/** Pushed into the heap; paper, like every drink that thinks something of itself. */
const parasol = () =>
  stroke("M0,0L14,-104", 7) +
  at(
    14,
    -104,
    12,
    shape("M-58,8Q-40,-44 0,-46Q40,-44 58,8Q40,-4 29,8Q14,-6 0,8Q-14,-6 -29,8Q-40,-4 -58,8Z", "#F0584C", {
      line: 5,
      dark: [4, 4],
      inside:
        flat("M-29,8Q-24,-36 0,-46Q-8,-20 0,8Q-14,-6 -29,8Z", "#FFDF8A") +
        flat("M29,8Q24,-36 0,-46Q40,-44 58,8Q40,-4 29,8Z", "#FFDF8A"),
    }),
  );
/**
 * The gems come before the metal, which hides their lower halves, so they lie in the scoop and not
 * on it. The origin is where blade and handle meet.
 */
const scoop = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    turn,
    gem(-18, -56, 1.05, -14) +
      gem(16, -58, 1.05, 12) +
      gem(0, -76, 1.05, 4) +
      shape("M-44,-46H44Q42,-8 12,-4V34Q0,42 -12,34V-4Q-42,-8 -44,-46Z", "#C7D0DA", { line: 6, dark: [6, 4] }),
  );

/** The straw has swallowed one, and he pulls. */
const drink = () => {
  // One path gives the white straw and the red tint on it, so both bend alike. It begins at -92,
  // behind the lid that spans -104 to -90 and is painted last. The bulge lies on the straw and the
  // gem on the bulge, which makes it look swallowed.
  const d = "M2,-92Q12,-140 58,-146";
  return (
    rod(d, 20, "#FFFFFF") +
    stroke(d, 12, "#F0584C", 0.5) +
    shape(oval(20, -130, 22, 20), "#FFFFFF", {
      line: 6,
      plain: true,
      inside: flat(oval(20, -130, 30), "#F0584C", 0.3),
    }) +
    gem(20, -128, 0.7, 12) +
    glass(
      "M-42,-96H42L32,0H-32Z",
      flat("M-60,-66H60V10H-60Z", "#E9C08F") + gem(-14, -62, 0.9, 12) + gem(16, -66, 0.9, -16),
      "M-28,-80L-22,-18",
    ) +
    shape(box(-48, -104, 96, 14, 6), "#FFF9EA", { line: 5, plain: true })
  );
};
/**
 * side is 1 for drops flying to the right and -1 for the left; it mirrors both the offset and the
 * tilt. From 700, 500 with side 1 the second drop lands at 718, 524.
 */
const drops = (x: number, y: number, side: number) =>
  [0, 1]
    .map((i) =>
      at(
        x + side * i * 18,
        y + i * 24,
        side * 40,
        shape("M0,-13Q10,2 0,8Q-10,2 0,-13Z", "#8FD8F2", { line: 4, plain: true }),
      ),
    )
    .join("");

/**
 * Order is depth: wall, shelves, Bob and scoop, then the counter over his lower half, then what
 * stands on it. His own tool is taken away because the scoop is drawn apart. His far hand at 70,
 * -92, scaled by 1.5 and moved to 104, 712, comes to 209, 574, next to the scoop at 206, 572.
 * Whoever changes his place, size or arm has to move the scoop as well.
 */
const bar = (): Drawing => ({
  w: W,
  h: H,
  x: LEFT,
  svg: [
    flat(`M${LEFT},${TOP}h${W}V${H}H${LEFT}Z`, "#FFC9B0"),
    stripes(),
    flat(oval(350, 470, 240), "#FFE9D2", 0.85),
    flat(oval(350, 470, 176), "#FFF8EC", 0.9),
    shelf(-120, 356, 250, ["#5CC84B", "#F2A01F", "#A45DE0", "#5AA9F2"]),
    shelf(590, 356, 250, ["#F0584C", "#5AA9F2", "#FFC629", "#5CC84B"]),
    at(
      104,
      COUNTER + 40,
      0,
      drawPerson(
        { ...boba, tool: undefined },
        {
          pose: { near: { to: [-58, -52], side: 1 }, far: { to: [70, -92], side: -1 }, lean: 3, head: 4 },
          mood: { mouth: "big", brow: "up" },
        },
        24,
        false,
        true,
      ),
      1.5,
    ),
    scoop(206, 572, 24),
    shape(box(LEFT - 20, COUNTER, W + 40, 30, 4), "#F0BC80", { line: 6, dark: [0, 6], light: [0, 4] }),
    flat(`M${LEFT},${COUNTER + 32}h${W}V${H}H${LEFT}Z`, "#B9743C"),
    stroke(`M${LEFT},${COUNTER + 33}h${W}`, 6),
    at(404, COUNTER - 172, 0, parasol(), 1.05),
    at(342, COUNTER - 16, 0, bowl(), 0.92),
    at(654, COUNTER + 14, 0, drawCreature(pigeon, { ...resting, mood: "hurt", lean: 4 }, "side", true), 1.18, -1.18),
    at(508, COUNTER + 14, 0, drink(), 0.9),
    drops(700, 500, 1),
    spark(228, 408, 13, "#FFFFFF"),
    spark(486, 470, 11, "#FFFFFF"),
    spark(330, 372, 9, "#FFFFFF"),
  ].join(""),
});

// ---- what is sold: each larger than the one before
const sold = (inner: string) => (): Drawing => ({ svg: at(88, 140, 0, inner), w: 176, h: 160 });
/**
 * Like the five after it, this is drawn around 0, 0, which sold() puts at 88, 140 of a picture of
 * 176 by 160. That leaves -88 to 88 across and -140 to 20 in height. Gems and handle come before
 * the cup, which covers their ends.
 */
const espresso = () =>
  gem(-10, -46, 1, -12) +
  gem(14, -44, 1, 14) +
  shape("M30,-32q24,0 20,16q-4,14 -26,12", GLASS, { line: 6, plain: true }) +
  shape("M-34,-40H34Q34,0 10,2H-10Q-34,0 -34,-40Z", "#FFF9EA", {
    line: 6,
    dark: [6, 5],
    inside: flat("M-60,-26H60V-16H-60Z", "#F0584C"),
  }) +
  shape("M-46,2H46Q40,12 0,12Q-40,12 -46,2Z", "#FFF9EA", { line: 5, plain: true });
/**
 * Two heaps make one: a pile behind the rim, and rows inside that narrow with the cup. The lid
 * covers the seam between them and also the lower end of the straw, which lies at about -71 while
 * the lid spans -76 to -63.
 */
const toGo = () =>
  heap(
    [
      [-26, 26, 3, -74],
      [-12, 12, 2, -92],
    ],
    1,
  ) +
  at(20, -96, 18, rod("M0,26V-14", 14, "#F0584C")) +
  glass(
    "M-42,-70H42L30,8H-30Z",
    heap(
      [
        [-16, 16, 2, -8],
        [-22, 22, 3, -32],
        [-28, 28, 3, -56],
      ],
      0.9,
    ),
    "M-28,-56L-22,-14",
  ) +
  shape(box(-48, -76, 96, 13, 6), "#EAFBFF", { line: 5, plain: true });
/**
 * The handle is one path stroked twice, 20 wide and then 8 wide in glass, which leaves an edge of
 * 6 like that of the body. It comes before the body so that both ends disappear behind it.
 */
const jug = () =>
  heap(
    [
      [-34, 34, 4, -84],
      [-18, 18, 2, -102],
    ],
    0.95,
  ) +
  stroke("M46,-66q36,2 32,30q-4,24 -34,22", 20) +
  stroke("M46,-66q36,2 32,30q-4,24 -34,22", 8, GLASS) +
  glass(
    "M-54,-80H50Q44,-56 54,-30Q58,8 30,8H-34Q-58,8 -54,-30Q-48,-56 -54,-80Z",
    heap(
      [
        [-34, 34, 4, -6],
        [-38, 38, 4, -32],
        [-36, 36, 4, -58],
      ],
      0.9,
    ),
    "M-40,-60Q-38,-44 -44,-20",
  );
/**
 * Nothing shows through metal, so only the pile above the rim is drawn. The same goes for the
 * barrel and the bath.
 */
const bucket = () =>
  heap(
    [
      [-46, 46, 5, -68],
      [-32, 32, 4, -88],
      [-12, 12, 2, -106],
    ],
    1,
  ) +
  shape("M-64,-62H64L50,8H-50Z", "#9FB4C6", { line: 6, dark: [8, 6], inside: stroke("M-70,-28H70", 9, "#C7D5E2") }) +
  shape(box(-70, -70, 140, 14, 6), "#DCE7F0", { line: 5, dark: [0, 4] });
/**
 * The hoops come after the staves and lie across them. They run from -80 to 80, wider than the
 * belly at 70, so they reach both sides.
 */
const barrel = () =>
  heap(
    [
      [-42, 42, 5, -82],
      [-28, 28, 3, -102],
      [0, 0, 1, -116],
    ],
    1,
  ) +
  shape("M-52,-76H52Q70,-34 52,8H-52Q-70,-34 -52,-76Z", "#C98845", {
    line: 6,
    dark: [8, 6],
    inside:
      stroke("M-26,-80Q-36,-34 -26,12M0,-80V12M26,-80Q36,-34 26,12", 4, "#A9682F") +
      stroke("M-80,-56H80M-80,-12H80", 12, "#8A97A6"),
  });
/**
 * The feet come before the tub, which hides their tops. They reach down to 17 without their
 * outline, and the picture ends at 20, so there is hardly room to lower them.
 */
const bath = () =>
  heap(
    [
      [-52, 52, 6, -60],
      [-42, 42, 5, -80],
      [-26, 26, 4, -98],
      [0, 0, 1, -112],
    ],
    1,
  ) +
  [-44, 44].map((x) => shape(oval(x, 8, 10, 9), "#FFC629", { line: 5, plain: true })).join("") +
  shape("M-72,-54H72Q70,6 36,6H-36Q-70,6 -72,-54Z", "#FFFFFF", { line: 6, dark: [8, 8] }) +
  shape(box(-78, -62, 156, 16, 8), "#FFF9EA", { line: 6, dark: [0, 4] }) +
  at(50, -66, 0, shape("M-7,0V-26Q-7,-36 6,-36H18V-24H8V0Z", "#FFC629", { line: 5, dark: [2, 2] }));

/**
 * The place in this list becomes the number in the name: espresso is tex/diamonds/1 and bath is
 * tex/diamonds/6. Inserting one in the middle renumbers those after it.
 */
const sizes = [espresso, toGo, jug, bucket, barrel, bath];
/** Its front goes on below. */
const front = (): Drawing => ({
  w: 120,
  h: 120,
  svg: flat("M0,0H120V120H0Z", "#B9743C") + flat("M0,0H5V120H0Z", "#9C5E2C"),
});
/**
 * The six sizes are drawn once, while the module loads, and sold() keeps the finished string. The
 * bar and its front are drawn when their functions are called.
 */
export default {
  "tex/diamonds/bar": bar,
  "tex/diamonds/front": front,
  ...Object.fromEntries(sizes.map((draw, i) => [`tex/diamonds/${i + 1}`, sold(draw())])),
} satisfies Pictures;
