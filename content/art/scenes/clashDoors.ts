// Three doors of the guilds' clash, each with what is behind it just now. Their frames are those of the games.
import { heroes } from "../characters/cast";
import { bare } from "../characters/person";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { around, clip, type Drawing } from "../svg";
import { emoji, picture } from "../symbols";
import { close, parcelShape } from "../union/night";

/** Of a door; what is behind it stands on its sill. */
const [W, SILL] = [224, 208];
/**
 * 112, the middle that the beams, the eyes and those behind the door are placed around.
 */
const MIDDLE = W / 2;
/**
 * Path data, from 14 to 210 both ways, which `behind` uses three times: to cut `inside`, to fill
 * the wall and to draw the frame's line. `out` comes after that line and is cut at 226, the lower
 * edge of the picture, so it can lean over the frame but not stand below it.
 */
const HOLE = box(14, 14, W - 28, 196, 18);
/** `out` reaches over the frame. */
const behind =
  (wall: string, beam: string, inside = "", out = "") =>
  (): Drawing => ({
    svg:
      clip(`<path d="${HOLE}"/>`, flat(HOLE, wall) + rays(MIDDLE, 120, 240, beam, { count: 14 }) + inside) +
      stroke(HOLE, 5) +
      clip(`<path d="M-20,-20H${W + 20}V226H-20Z"/>`, out),
    x: -10,
    y: -10,
    w: W + 24,
    h: 236,
  });
/**
 * Note the order: the size comes before the turn, while `at` takes the turn before the drawing.
 */
const thing = (name: string, x: number, y: number, size: number, turn = 0, line = 4) =>
  at(x, y, turn, emoji(name, size, line));

// ---- the score
const tally = (x: number, y: number, n: number, colour: string) =>
  stroke(
    Array.from({ length: n }, (_, i) => {
      // Each group of five moves on by 54. Mark 7 is the third of the second group: 54 + 2 * 11 =
      // 76 from the start.
      const group = Math.floor(i / 5) * 54;
      // The fifth mark is the stroke across the four before it, so it starts 5 to the left of the
      // group and runs 46 to the right, upwards.
      return i % 5 === 4 ? `M${x - 5 + group},${y + 30}l46,-24` : `M${x + (i % 5) * 11 + group},${y}l-2,34`;
    }).join(""),
    5,
    colour,
  );
/**
 * Fixed numbers for the picture, not a real score. Two full groups end at 37; the stroke across a
 * third would reach 91, beyond the board's edge at 74.
 */
const today = tally(-58, -40, 8, "#FF9C8A") + tally(-58, 10, 6, "#8EC2FA");
/**
 * Three steps in one line, the middle one highest, from -24 to 10; the crown is at -7, the middle
 * of that step.
 */
const best =
  stroke("M-58,44V14H-24V44M-24,14V-10H10V44M10,24H44V44M-64,44H50", 5, "#F4FBEF") + thing("crown", -7, -28, 34, 0, 3);
/**
 * `chalk` is drawn around the board's own middle, which is why its coordinates go below zero, and
 * it tilts with the board. The board is cut by the hole; whoever presents it is passed as `out`
 * and leans over the frame.
 */
const score = (chalk: string) =>
  behind(
    "#8FD0C4",
    "#A6DED3",
    at(
      MIDDLE - 10,
      96,
      -3,
      shape(box(-84, -62, 168, 128, 12), "#A9682F", { line: 5, dark: [0, 5] }) +
        shape(box(-74, -52, 148, 108, 6), "#2F5D50", { line: 4, plain: true }) +
        chalk,
    ),
    close(
      bare(heroes.melon),
      MIDDLE + 72,
      SILL + 30,
      0.84,
      { far: { to: [92, -62], side: 1 } },
      { mouth: "big" },
      -1,
      30,
    ),
  );

// ---- who helps
const parcel = at(MIDDLE, SILL - 6, 0, parcelShape, 1.16);
/**
 * Placed 30 below the sill, at 238, so her lowest part is cut off at 226 and she seems to stand
 * behind the door. The bowl is added after her and so lies in front.
 */
const granny =
  close(
    heroes.granny,
    MIDDLE - 34,
    SILL + 30,
    1.02,
    { near: [-18, 40], far: { to: [74, -62], side: 1 } },
    { mouth: "big" },
  ) + thing("steaming-bowl", MIDDLE + 54, 136, 74, 0, 4.5);
/**
 * `x` and `y` are the middle of the lower edge. The food is drawn first and the box over it, whose
 * rim at `y - 110` hides the lower parts, so the food seems to stick out.
 */
const lunch = (x: number, y: number) =>
  thing("cooked-rice", x - 40, y - 118, 62, -10) +
  thing("fried-shrimp", x + 8, y - 140, 78, 10) +
  thing("dumpling", x + 48, y - 110, 58, 8) +
  at(
    x,
    y - 4,
    0,
    shape("M-74,-106H74L60,-6Q59,0 54,0H-54Q-59,0 -60,-6Z", "#FFF9EA", {
      line: 6,
      dark: [8, 4],
      light: [4, 4],
      inside: flat("M-90,-20H90V10H-90Z", "#F0433A") + flat("M-90,-106H90V-92H-90Z", "#F0433A"),
    }) + thing("red-heart", 0, -56, 44),
  );

// ---- the fight, and what comes after it
const boxer = close(
  heroes.boxer,
  MIDDLE - 26,
  SILL + 40,
  1.16,
  { near: [-30, 110], far: { to: [104, -92], side: 1 }, lean: 10 },
  { mouth: "shout", brow: "bold" },
  1,
  34,
);
/**
 * A shutter let down by `count` slats of 15, with a dark bar below. With 8 the bar ends at 14 +
 * 120 + 8 = 142 and leaves a gap; with 13 it starts at 209 and the hole, which ends at 210, is
 * closed.
 */
const slats = (count: number) =>
  Array.from(
    { length: count },
    (_, i) =>
      flat(`M14,${14 + i * 15}H210v15H14Z`, i % 2 ? "#8792B8" : "#98A3C8") +
      flat(`M14,${26 + i * 15}H210v3H14Z`, "#6E79A4"),
  ).join("") + flat(`M14,${14 + count * 15}H210v8H14Z`, INK);
/**
 * They span 150 to 188 and so fit below the bar of 8 slats at 142; one slat more would reach 157
 * and cover their tops if drawn after them. The pupils are moved 5 right and 3 down, which gives
 * the look its direction.
 */
const eyes = [-26, 26]
  .map((x) => flat(oval(MIDDLE + x, 169, 17, 19), "#FFFFFF") + flat(oval(MIDDLE + x + 5, 172, 8.5), INK))
  .join("");
/**
 * Bow, box, lid, in this order, so that the lid covers the knot. The lower edge is at `y`, and `k`
 * scales from there, so a bigger one grows upwards and stays on its ground.
 */
const present = (x: number, y: number, k = 1, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape("M-8,-100Q-56,-140 -54,-108Q-52,-88 -6,-94ZM8,-100Q56,-140 54,-108Q52,-88 6,-94Z", "#F0433A", {
      line: 5.5,
      dark: [3, 4],
      light: [3, 3],
    }) +
      shape(box(-50, -72, 100, 72, 8), "#FFC629", {
        line: 6,
        dark: [7, 6],
        light: [4, 4],
        inside: flat("M-13,-90H13V10H-13Z", "#F0433A"),
      }) +
      shape(box(-58, -96, 116, 32, 8), mix("#FFC629", "#FFFFFF", 0.25), {
        line: 6,
        dark: [4, 5],
        light: [3, 3],
        inside: flat("M-13,-120H13V10H-13Z", "#F0433A"),
      }),
    k,
  );
/**
 * The shadow stays on the sill while the present is drawn 14 higher, and so seems to be in the
 * air.
 */
const hop = flat(oval(MIDDLE, SILL, 52, 9), INK, 0.3);

/**
 * For `behind`, the third argument is cut by the hole and the fourth reaches over the frame.
 * Helpers, prizes and the boxer therefore pass an empty third one, while shutters, eyes and the
 * present stay within.
 */
export default {
  "tex/clash/door/today": score(today),
  "tex/clash/door/best": score(best),
  "tex/clash/door/spies": behind("#8B5FD0", "#A07ADF", "", parcel),
  "tex/clash/door/team": behind("#8B5FD0", "#A07ADF", "", granny),
  "tex/clash/door/prizes": behind("#8B5FD0", "#A07ADF", "", lunch(MIDDLE, SILL)),
  "tex/clash/door/fight": behind("#FFB84A", "#FFD073", "", boxer),
  "tex/clash/door/look": behind("#2A2440", "#332C4E", slats(8) + eyes),
  "tex/clash/door/shut": behind("#2A2440", "#332C4E", slats(13)),
  "tex/clash/door/present": behind("#FFB84A", "#FFD073", hop + present(MIDDLE, SILL - 14, 1.32, -6)),
  "tex/clash/lunch": () => ({ svg: at(50, 92, 0, lunch(0, 0), 0.5), w: 100, h: 100 }),
  "tex/clash/toolbox": () => picture(emoji("toolbox", 72), 72),
  "tex/clash/present": () => ({ svg: present(0, 0, 1.16), x: -76, y: -162, w: 152, h: 168 }),
  "tex/clash/presentLight": around(106, () => flat(oval(0, 0, 104), "#FFE483", 0.7) + rays(0, 0, 104, "#FFF6D0")),
  "tex/clash/shadow": () => ({ svg: flat(oval(64, 10, 60, 9), INK, 0.2), w: 128, h: 20 }),
} satisfies Pictures;
