// The season pass: a barbecue in the park. The levels are pieces on one long skewer, and the coals glow as far as it is done.
import { heroes } from "../characters/cast";
import { pigeon } from "../characters/enemies/pigeon";
import type { Person } from "../characters/person";
import { at, box, curls, f, flat, oval, shape, spark, starPath, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/** Wider and higher than the screen: low ones show it smaller. */
const [LEFT, TOP, W, FOOT] = [-260, -140, 1240, 430];
const SKY = "#BDEBF4";
/**
 * The near hill in `park` and the tile `tex/pass/meadow` share this colour, so the tile can carry
 * on below the picture without a seam.
 */
const MEADOW = "#86CB5C";
/** A level's part of the grill. */
const [WIDE, ROW] = [184, 148];

/**
 * Later calls cover earlier ones, so the order of the blossoms in `park` decides which lie in
 * front.
 */
const blossom = (x: number, y: number, rx: number, ry: number, count: number, colour = "#FFB3CC") =>
  shape(curls(x, y, rx, ry, count), colour, { line: 6, dark: [8, 12], light: [6, 6] });
const petals = [
  [180, 250, 20],
  [236, 210, 70],
  [520, 226, -30],
  [596, 330, 40],
  [470, 180, 10],
  [120, 320, -50],
  [430, 250, 60],
] as const;
/**
 * The same path is stroked twice, 46 wide and then 34, which leaves a rim of 6 on either side.
 * `ladder` and the skewer get their outlines in the same way.
 */
const trunk = (d: string) => stroke(d, 46) + stroke(d, 34, "#9A6240");

/** What is on the skewer: grilled it has marks and shines, raw it is pale. */
const kinds = {
  meat: ["#C9673B", "#F0A9A0"],
  pepper: ["#58A83C", "#BFE3A0"],
  onion: ["#B668C9", "#E6C9EE"],
  corn: ["#F5B32A", "#FBE7A6"],
  tomato: ["#E5482F", "#F7B3A6"],
} as const;
type Kind = keyof typeof kinds;
const piece = (kind: Kind, w: number, h: number, isDone: boolean): string => {
  const isRound = kind === "tomato" || kind === "onion";
  // Three grill marks, placed as parts of the width. Each leans 20 to the right on its way down:
  // with w 116 the first runs from x -44.8 to -24.8. They go from -h to h, past the piece at both
  // ends, and so are handed over as `inside`.
  const marks = [-0.3, 0.02, 0.34].map((k) => `M${f(w * k - 10)},${-h}L${f(w * k + 10)},${h}`).join("");
  // Round kinds ignore the corner radius. For the others 0.42 of the height keeps the corners
  // under half the height on flat pieces; at h 76 that would be 31.9, so the limit of 22 holds.
  const d = isRound ? oval(0, 0, w / 2, h / 2) : box(-w / 2, -h / 2, w, h, Math.min(22, h * 0.42));
  const inside = isDone ? stroke(marks, 8, "#5A1F10", 0.3) : "";
  return (
    shape(d, kinds[kind][isDone ? 0 : 1], { line: 5, dark: [5, 7], light: [4, 4], inside }) +
    (isDone ? stroke(`M${f(-w * 0.32)},${f(-h * 0.24)}h${f(w * 0.16)}`, 6, "#FFF6D8", 0.85) : "")
  );
};
/**
 * The order of the keys in `kinds` gives the numbers: meat is `done1` and `raw1`, tomato is
 * `done5` and `raw5`. A new kind belongs at the end, or the ones after it change their names. The
 * frame leaves 6 around the piece of 116 by 76 for its outline.
 */
const pieces: Pictures = Object.fromEntries(
  (Object.keys(kinds) as Kind[]).flatMap((kind, i) =>
    [true, false].map((isDone) => [
      `tex/pass/${isDone ? "done" : "raw"}${i + 1}`,
      () => ({ svg: piece(kind, 116, 76, isDone), x: -64, y: -44, w: 128, h: 88 }),
    ]),
  ),
);

/** Coals from the top of a row to its foot: the next row goes on where they end. */
const coals = (isLit: boolean): string => {
  const colours = isLit ? ["#E8421A", "#FF7A1F", "#F65A1C"] : ["#5B5560", "#6B6570", "#4E4853"];
  const shines = isLit ? ["#FFB02E", "#FFD95E", "#FF9A2E"] : ["#8A8490", "#8A8490", "#8A8490"];
  // Looks random but gives the same value for the same i, so the cold and the lit grill have their
  // coals in the same places and can take each other's place. `%` keeps the sign in JavaScript;
  // adding 1 and taking the rest again turns -0.25 into 0.75, so the result stays from 0 up to 1.
  const chance = (i: number) => (((Math.sin(i * 91.7) * 1e4) % 1) + 1) % 1;
  const coal = (x: number, y: number, i: number) =>
    flat(oval(x, y, 17, 14), colours[i % 3]!) +
    flat(oval(x - 2, y - 3, isLit ? 9 : 8, isLit ? 6 : 4), shines[i % 3]!, isLit ? 1 : 0.7);
  return Array.from({ length: 30 }, (_, i) => {
    const [line, place] = [Math.floor(i / 5), i % 5];
    // Places are 31 apart around the middle, shaken by up to 5 either way. Odd lines move 12 to
    // the right so that the coals don't stand in columns.
    const x = -62 + 31 * place + 10 * chance(i) - 5 + (line % 2) * 12;
    // Centres lie between about 9 and 139 of the 148, and a coal is 14 high from its middle, so
    // some stick out over an edge. The shift of 7 takes another value than x does, so both don't
    // shake together.
    const y = (line + 0.5) * (ROW / 6) + 6 * chance(i + 7) - 3;
    // Those at an edge lie in both rows.
    return [-ROW, 0, ROW].map((by) => coal(x, y + by, i)).join("");
  }).join("");
};
const steel = (x: number) => flat(`M${x},0h16v${ROW}h-16Z`, "#9AA6B8") + flat(`M${x + 3},0h4v${ROW}h-4Z`, "#C9D3DF");
const edges = (...xs: number[]) => xs.map((x) => flat(`M${x},0h6v${ROW}h-6Z`, "#3B2416")).join("");
/**
 * The coals come first, then the steel sides over their ends, the dark edges over the steel, and
 * the skewer down the middle. Everything but the coals runs straight from 0 to ROW, so rows join
 * when stacked. The paths have 92 and 184 written out: they must change along with WIDE.
 */
const grill = (isLit: boolean) => (): Drawing => ({
  svg:
    flat(`M-92,0h184v${ROW}h-184Z`, "#3A2B33") +
    coals(isLit) +
    steel(-89) +
    steel(73) +
    edges(-92, -73, 67, 86) +
    flat(`M-10,0h20v${ROW}h-20Z`, "#3B2416") +
    flat(`M-5,0h10v${ROW}h-10Z`, "#D5DCE4"),
  x: -WIDE / 2,
  w: WIDE,
  h: ROW,
});

/**
 * The foot of the flame is at 0,0 and its tip 88 above, so x and y say where it stands and k makes
 * it grow upwards from there.
 */
const flame = (x: number, y: number, k: number, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(
      "M0,0C-26,-4 -30,-34 -12,-54C-12,-42 -4,-40 -2,-46C-4,-66 4,-78 16,-88C12,-66 34,-50 28,-22C26,-8 14,0 0,0Z",
      "#FF7A1F",
      {
        line: 5,
        dark: [0, 0],
        light: [0, 0],
        inside: flat("M2,2C-14,-2 -16,-20 -4,-34C0,-24 6,-30 8,-44C18,-32 20,-4 2,2Z", "#FFD23F"),
      },
    ),
    k,
  );
/**
 * The two big flames come first and stand 4 higher, so the small ones lie in front of them.
 */
const flames = (): Drawing => ({
  svg:
    flame(-62, -4, 0.8, -8) +
    flame(58, -4, 0.9, 8) +
    flame(-38, 0, 0.5, 4) +
    flame(34, 0, 0.54, -6) +
    spark(76, -74, 11, "#FFF3A8"),
  x: -100,
  y: -92,
  w: 200,
  h: 96,
});

/**
 * The legs spread from 30 to 62 either side of x. A rung at part t of the height reaches 30 + 32 *
 * t, which is just where the legs are: 39.6 at t 0.3. The top board comes last and covers the
 * upper ends of the legs.
 */
const ladder = (x: number, y: number, h: number) => {
  const leg = (d: string) => stroke(d, 17) + stroke(d, 8, "#E8A33A");
  return (
    leg(`M${x + 30},${y}L${x + 62},${y + h}`) +
    leg(`M${x - 30},${y}L${x - 62},${y + h}`) +
    [0.3, 0.62].map((t) => leg(`M${x - 30 - 32 * t},${y + h * t}H${x + 30 + 32 * t}`)).join("") +
    shape(box(x - 46, y - 10, 92, 18, 8), "#FFC65A", { line: 6, dark: [2, 5], light: [2, 2] })
  );
};
/** Her drill turns the skewer. */
const jill: Person = {
  ...heroes.fixer,
  tool: undefined,
  // `tool` is emptied above, so the drill has to be taken from `heroes.fixer` itself; reading it
  // from `jill` would find nothing.
  farTool: (seen) => at(0, 0, 0, heroes.fixer.tool!(seen), 0.8),
  holdsFar: true,
  holdsNear: true,
  armLength: 36,
};
const sauce = (x: number, y: number, turn: number, k: number) =>
  at(
    x,
    y,
    turn,
    shape("M0,-16Q14,4 8,12Q0,19 -8,12Q-14,4 0,-16Z", "#E5482F", { line: 5, dark: [2, 2], light: [2, 2] }),
    k,
  );
const feather = (x: number, y: number, turn: number) =>
  at(x, y, turn, shape("M0,-18Q12,-4 0,18Q-12,-4 0,-18Z", "#9FB0D0", { line: 5, dark: [2, 2], light: [0, 0] }));

/**
 * The list is painted from back to front: sky, hills, trunks, then the blossoms that hide the
 * upper ends of the trunks. The ladder comes before Jill so that she stands in front of it, and
 * the meat covers the skewer. Trunks and skewer reach down to FOOT or past it, so no end of theirs
 * shows above the lower edge.
 */
const park = (): Drawing => ({
  x: LEFT,
  y: TOP,
  w: W,
  h: FOOT - TOP,
  drawn: { x: LEFT, y: TOP, w: W, h: FOOT - TOP },
  svg: [
    flat(`M${LEFT},${TOP}h${W}V${FOOT}h-${W}Z`, SKY),
    rays(360, 300, 18, "#D4F5F8", 1, 900),
    flat(`M${LEFT},360Q-60,300 0,330Q160,250 330,320T720,290Q840,260 980,330V${FOOT}H${LEFT}Z`, "#A9DD7C"),
    flat(`M${LEFT},400Q-60,370 0,390Q200,330 420,384T720,370Q860,350 980,390V${FOOT}H${LEFT}Z`, MEADOW),
    trunk("M60,430C70,330 30,250 44,150"),
    trunk("M668,430C650,330 700,260 690,150"),
    blossom(-190, 150, 150, 110, 13, "#FF9FC0"),
    blossom(-120, 30, 190, 110, 15),
    blossom(900, 150, 150, 110, 13, "#FF9FC0"),
    blossom(850, 30, 190, 110, 15),
    blossom(20, 190, 130, 96, 13, "#FF9FC0"),
    blossom(710, 200, 120, 100, 13, "#FF9FC0"),
    blossom(90, 90, 190, 92, 17),
    blossom(650, 84, 190, 92, 17),
    blossom(360, -40, 330, 90, 21, "#FFC6D9"),
    petals.map(([x, y, turn]) => at(x, y, turn, flat("M0,-9Q10,0 0,9Q-10,0 0,-9Z", "#FF9DBD"))).join(""),
    ladder(246, 336, 110),
    stroke("M360,300V440", 20),
    stroke("M360,300V440", 10, "#D5DCE4"),
    stroke("M254,366A106,30 0 0,0 300,404", 8, "#FFFFFF"),
    stroke("M276,420A106,30 0 0,0 330,434", 6, "#FFFFFF", 0.8),
    at(360, 368, -6, piece("meat", 104, 60, true)),
    // He wanted a bite and can't let go.
    at(538, 376, -46, beast(pigeon, [0, 0, 1.1], { mood: "hurt" })),
    feather(620, 226, -24),
    feather(648, 384, 50),
    feather(640, 300, 10),
    who(
      jill,
      [246, 330, 1.34],
      { near: { to: [62, -30], side: 1 }, far: { to: [84, -34], side: -1 }, farTool: 180, lean: 6, head: 8 },
      { mouth: "big", brow: "up" },
      { yaw: 30 },
    ),
    sauce(286, 384, -110, 0.7),
    sauce(432, 250, 40, 0.7),
    sauce(478, 222, 50, 0.5),
  ].join(""),
});

/**
 * Two half-clear stripes cross on a tile of 60. Where both lie, the stripe colour covers 0.75,
 * where one lies 0.5, and the last quarter is plain ground; repeated, this makes a checked cloth.
 */
const checks = (ground: string, stripe: string) => (): Drawing => ({
  svg: flat("M0,0H60V60H0Z", ground) + flat("M0,0H30V60H0Z", stripe, 0.5) + flat("M0,0H60V30H0Z", stripe, 0.5),
  w: 60,
  h: 60,
});
/**
 * Each band spans the whole width, so the board can be repeated sideways without a seam. Its dark
 * edges are at the top and bottom only, so it doesn't repeat downwards as one board.
 */
const board = (): Drawing => ({
  svg:
    flat("M0,0H60V118H0Z", "#A9682F") +
    flat("M0,0H60V6H0ZM0,112H60V118H0Z", "#3B2416") +
    flat("M0,6H60V12H0Z", "#C98845") +
    flat("M0,40H60V44H0ZM0,78H60V82H0Z", "#8C5220"),
  w: 60,
  h: 118,
});
const star = (): Drawing => ({
  svg:
    flat(oval(0, 0, 62, 50), "#FFE483", 0.35) +
    shape(starPath(0, 4, 56, 5, 0.62), "#FFC629", { line: 6, dark: [5, 6], light: [4, 4] }),
  x: -64,
  y: -58,
  w: 128,
  h: 116,
});

export default {
  ...pieces,
  "tex/pass/park": park,
  "tex/pass/meadow": () => ({ svg: flat("M0,0H40V40H0Z", MEADOW), w: 40, h: 40 }),
  "tex/pass/cold": grill(false),
  "tex/pass/lit": grill(true),
  "tex/pass/flames": flames,
  "tex/pass/free": checks("#F3FBE6", "#CDEBB4"),
  "tex/pass/paid": checks("#FFEFA8", "#FFD65A"),
  "tex/pass/light": () => ({ svg: flat("M0,0H40V40H0Z", "#FFFFFF", 0.62), w: 40, h: 40 }),
  "tex/pass/board": board,
  "tex/pass/star": star,
} satisfies Pictures;
