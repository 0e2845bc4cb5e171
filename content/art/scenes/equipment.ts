// The dressing room: pieces to hang up and to wear, in a better material for each quality, and the shop's badge for who
// has all four of them.

import { box, dark, flat, oval, type Point, shape, starPath, stroke } from "../characters/shapes";
import { C, mix, qualities } from "../colours";
import type { Pictures } from "../pictures";
import { outlined } from "../pieces/marks";
import { at, circle, type Drawing, line, path, rect } from "../svg";

/** From cardboard to diamond. Each stands out on the tile of its quality. */
const materials = ["#DDA45E", "#F08A4B", "#E4EBF1", "#FFC629", "#37C9B4", "#9BE6FF"];
/**
 * Only for the pale parts of the pieces, such as the hat's stripe and the toe of the shoe. Inside
 * ribbon the same name is a plain colour taken from the quality, which hides this function there.
 */
const light = (colour: string) => mix(colour, "#FFFFFF", 0.55);
const [RED, STEEL] = ["#F0433A", "#C9D3DC"];

/** Pictures around 0, 0, a little larger than on the wall: they are worn, too. */
const [SIZE, SCALE] = [168, 1.3];
/**
 * The scale works on the drawing alone, not on the box. A piece therefore has 84 / 1.3, about 64
 * units, to each side of 0, 0 before it leaves the 168 wide picture.
 */
const thing = (svg: string): Drawing => ({
  svg: `<g transform="scale(${SCALE})">${svg}</g>`,
  x: -SIZE / 2,
  y: -SIZE / 2,
  w: SIZE,
  h: SIZE,
});

const hat = (colour: string) =>
  `<g transform="translate(0 34)">${
    shape("M-46,-16C-48,-40 -28,-56 0,-56C28,-56 48,-40 46,-16Q0,-28 -46,-16Z", colour, {
      inside: flat("M-9,-60h18v60h-18z", light(colour)) + flat("M-34,-60h6v60h-6zM28,-60h6v60h-6z", dark(colour), 0.6),
    }) +
    shape("M-56,-16Q0,-36 56,-16Q60,-4 50,-4Q0,-22 -50,-4Q-60,-4 -56,-16Z", colour, { dark: [1, 3], light: [1, 1] }) +
    flat(oval(0, -30, 22), "#FFF9D6", 0.5) +
    shape(oval(0, -30, 13), STEEL, { line: 5, dark: [2, 2] }) +
    flat(oval(0, -30, 7.5), "#FFF9D6")
  }</g>`;

/**
 * Each x gives two diagonals that cross at x, 0. With 24 between the crossings and a slope of 1.2
 * they make diamonds 24 wide and about 29 high. The lines run from -110 to 110, far wider than the
 * apron, so they are of use only as the inside of a shape.
 */
const quilt = (colour: string) =>
  [-60, -36, -12, 12, 36, 60]
    .map((x) => stroke(`M${x - 50},-60L${x + 50},60M${x + 50},-60L${x - 50},60`, 3.5, dark(colour), 0.6))
    .join("");
const apron = (colour: string) => {
  // The neck loop and the two strings at the waist. Their inner ends lie within the body's
  // outline, and the body is drawn after them, so it hides where they start. The path is stroked
  // twice: wide for the outline, then narrow in the darker colour.
  const ribbons = "M-20,-40Q0,-66 20,-40M-36,-4Q-56,-2 -55,14M36,-4Q56,-2 55,14";
  return (
    stroke(ribbons, 12) +
    stroke(ribbons, 4.5, dark(colour)) +
    shape("M-24,-44H24Q26,-18 42,-10L46,44Q0,60 -46,44L-42,-10Q-26,-18 -24,-44Z", colour, {
      inside: quilt(colour) + flat("M-60,-50H60V-36H-60Z", light(colour)),
    }) +
    shape(box(-24, 6, 48, 30, 8), RED, { line: 5, dark: [3, 3] }) +
    flat(starPath(0, 21, 10, 5, 0.5), C.cream)
  );
};

/** The hand holds it in the middle. */
const spatula = (colour: string) =>
  `<g transform="translate(0 12) scale(.82)">${
    shape(box(-7, -4, 14, 56, 7), "#8A4B9E", {
      line: 5,
      dark: [2, 0],
      inside: stroke("M-10,14l20,-8M-10,28l20,-8M-10,42l20,-8", 4, "#C58BD6"),
    }) +
    shape(box(-19, -12, 38, 13, 6), RED, { line: 5, dark: [2, 2] }) +
    shape("M-7,-12V-26L-27,-38V-76Q-27,-86 -17,-86H17Q27,-86 27,-76V-38L7,-26V-12Z", colour, {
      dark: [6, 3],
      light: [4, 3],
    }) +
    stroke("M-12,-72V-48M0,-72V-48M12,-72V-48", 6)
  }</g>`;

/**
 * It grows from 0, 0 to the upper left. The shoe is painted over that root, so the wing seems to
 * come from behind the heel.
 */
const wing = "M0,0C-10,-8 -34,-10 -44,-28C-34,-26 -32,-26 -30,-28C-38,-34 -40,-40 -42,-50C-24,-46 -4,-30 6,-6Z";
/**
 * The order matters: wing, upper, laces, sole. The sole comes last because it covers the lower
 * edge of the upper, which ends at 12 while the sole begins at 8.
 */
const shoe = (colour: string) =>
  `<g transform="translate(4 10) scale(.92)">${
    `<g transform="translate(-30 -2) scale(.8)">${shape(wing, "#FFFFFF", { line: 6, dark: [3, 3] })}</g>` +
    shape("M-46,-34Q-28,-24 -14,-34L-4,-38Q10,-12 40,-10Q54,-8 52,12H-46Z", colour, {
      inside: flat("M22,-20Q44,-10 60,-14V14H30Q18,-2 22,-20Z", light(colour)) + flat("M-50,-40H-30V20H-50Z", RED),
    }) +
    stroke("M-2,-20l14,-7M8,-12l13,-7", 5, "#FFFFFF") +
    shape(box(-50, 8, 106, 15, 7), "#FFFFFF", { dark: [2, 3] })
  }</g>`;

/**
 * The keys become picture names, tool3 for example, so renaming one renames its pictures. These
 * functions take a colour, while cap and ribbon take the number of the quality.
 */
const pieces = { hat, apron, tool: spatula, shoes: shoe };

// ---- the badge: a bottle cap
const TEETH = 18;
/**
 * Two points for each tooth, 10 degrees apart, by turns at 0.9 of the radius and at the full
 * radius. For r = 66 the first lies at 59.4, 0 and the next one 66 from the middle. Straight lines
 * join them, and Z closes the last gap.
 */
const crown = (r: number) =>
  `M${Array.from({ length: 2 * TEETH }, (_, i) => {
    const a = (i * Math.PI) / TEETH;
    const d = i % 2 ? r : 0.9 * r;
    return `${(d * Math.cos(a)).toFixed(1)} ${(d * Math.sin(a)).toFixed(1)}`;
  }).join("L")}Z`;
/** Without a badge yet it is of plain tin. */
const cap = (quality: number): Drawing => {
  // Qualities count from 1 and the list from 0. Quality 0 looks up index -1, finds undefined and
  // gets the colours of tin; the test on the next line treats 0 as false for the same reason.
  const { tile, lip } = qualities[quality - 1] ?? { tile: "#D9CDB8", lip: "#A79E90" };
  const [face, edge] = quality ? ["#FFC629", "#D98A0B"] : ["#E8E2D6", "#A79E90"];
  const r = 66;
  return {
    svg:
      outlined(crown(r), 10) +
      path(crown(r), edge!) +
      at(0, -4, path(crown(0.97 * r), face!)) +
      circle(0, 0, 0.76 * r, C.ink) +
      circle(0, 0, 0.7 * r, lip) +
      circle(0, -3, 0.68 * r, tile) +
      path("M-33 -18A38 38 0 0 1 7 -37", "none", {
        stroke: "#fff",
        "stroke-width": 7,
        "stroke-linecap": "round",
        "stroke-opacity": 0.75,
      }),
    x: -74,
    y: -74,
    w: 148,
    h: 148,
  };
};
/**
 * Both tails in one path, each with a notch at 86. Their inner edges, at 60 to 64, end under the
 * board, which reaches out to 76 and is painted later.
 */
const ends = "M-64 -14L-98 -22L-86 0L-98 22L-60 18ZM64 -14L98 -22L86 0L98 22L60 18Z";
const ribbon = (quality: number): Drawing => {
  const { tile, light, lip } = qualities[quality - 1] ?? { tile: "#B7AE9F", light: "#D9D2C4", lip: "#8A8172" };
  return {
    svg:
      outlined(ends, 8) +
      path(ends, lip) +
      rect(-76, -22, 152, 44, 12, C.ink) +
      rect(-72, -18, 144, 36, 8, lip) +
      rect(-72, -18, 144, 30, 8, tile) +
      rect(-66, -18, 132, 4, 2, light),
    x: -104,
    y: -28,
    w: 208,
    h: 56,
  };
};

// ---- what connects them
/** A string of lights from the edge of a piece to the badge; the other side has it mirrored. */
type Bow = [from: Point, over: Point, to: Point];
/**
 * The three points are the start, the control point and the end of a quadratic curve. The string
 * passes below or above the middle one only by its pull and doesn't touch it.
 */
const bows: Record<"High" | "Low", [bow: Bow, bulbs: number]> = {
  High: [
    [
      [0, 0],
      [62, 32],
      [124, 12],
    ],
    3,
  ],
  Low: [
    [
      [0, 160],
      [28, 34],
      [84, 0],
    ],
    4,
  ],
};
/**
 * Lit or not, the bulb keeps its place and size; only the glow and the colours change. So one
 * picture can replace the other without a jump.
 */
const bulb = (lit: boolean) =>
  (lit ? circle(0, 8, 22, "#FFE483", 0.55) : "") +
  rect(-5, -6, 10, 9, 2, C.ink) +
  circle(0, 10, 12.5, C.ink) +
  circle(0, 10, 9, lit ? "#FFDB4D" : "#8C7F6C") +
  circle(-3, 7, 3, "#fff", lit ? 1 : 0.45);
const lights = (name: keyof typeof bows, lit: boolean): Drawing => {
  const [[from, over, to], bulbs] = bows[name];
  // The same curve that the Q in the path below draws. Change one without the other and the bulbs
  // no longer hang on their string.
  const along = (t: number, i: 0 | 1) => (1 - t) ** 2 * from[i] + 2 * t * (1 - t) * over[i] + t * t * to[i];
  const hung = Array.from({ length: bulbs }, (_, k) => {
    // Spreads the bulbs evenly and keeps them off both ends. Three of them get t = 0.1875, 0.5 and
    // 0.8125, and the middle one of High hangs at 62, 19.
    const t = (k + 0.6) / (bulbs + 0.2);
    return at(along(t, 0), along(t, 1), bulb(lit));
  });
  // The box is measured from the two ends, with 20 to spare at each side and 42 below. The control
  // point isn't counted, so a bow that sags much deeper needs a larger margin for its bulbs.
  return {
    svg: line(`M${from.join(" ")}Q${over.join(" ")} ${to.join(" ")}`, 5, C.ink) + hung.join(""),
    x: -20,
    y: -14,
    w: Math.max(from[0], to[0]) + 40,
    h: Math.max(from[1], to[1]) + 56,
  };
};

// ---- the room
const plate = (): Drawing => ({
  svg:
    rect(0, 5, 60, 65, 18, C.ink, 0.2) +
    rect(0, 0, 60, 66, 18, C.ink) +
    rect(4, 4, 52, 58, 14, C.edge) +
    rect(4, 4, 52, 53, 14, "#FFFBF0"),
  w: 60,
  h: 70,
  slice: [22, 24, 22, 26],
});
const hook = (): Drawing => ({
  svg: rect(5, 12, 14, 22, 5, C.ink) + circle(12, 12, 12, C.ink) + circle(12, 12, 7, STEEL),
  w: 24,
  h: 34,
});
/**
 * Nothing marks the left and right ends, so copies side by side join into one long shelf.
 */
const shelf = (): Drawing => ({
  svg:
    rect(0, 20, 40, 12, 0, "#2B7580", 0.45) +
    rect(0, 0, 40, 24, 0, C.ink) +
    rect(0, 4, 40, 16, 0, C.wood) +
    rect(0, 4, 40, 6, 0, C.woodLight),
  w: 40,
  h: 32,
});
/** A board with holes; the wall's own colour shines through. */
const holes = (): Drawing => ({
  // The faint ground keeps the distance between the holes: empty edges are cut off.
  svg: rect(0, 0, 40, 40, 0, "#3F98A3", 0.02) + circle(20, 20, 4.5, "#3F98A3", 0.5),
  w: 40,
  h: 40,
});
const floor = (): Drawing => {
  const gaps = [0, 1, 2, 3, 4, 5].map((i) => {
    // A row is 28 high: 24 of board and a gap of 4. The first starts at 26, right below the beam
    // along the wall.
    const y = 26 + 28 * i;
    // The remainder scatters the joints, so that they don't line up: 60, 191, 322, 103, 234, 15.
    // It stays below 350, which keeps a joint of 4 within the width of 360.
    return rect(0, y + 22, 360, 4, 0, "#C98A44") + rect((i * 131 + 60) % 350, y, 4, 24, 0, "#C98A44");
  });
  return {
    svg:
      rect(0, 0, 360, 200, 0, "#E2A45E") +
      rect(0, 0, 360, 26, 0, C.ink) +
      rect(0, 4, 360, 18, 0, C.wood) +
      rect(0, 4, 360, 6, 0, C.woodLight) +
      rect(0, 26, 360, 8, 0, C.ink, 0.18) +
      gaps.join(""),
    w: 360,
    h: 200,
  };
};
/**
 * The middle is fixed at 164, half the rug's width. The widest ellipse has that radius, too, and
 * just touches both edges.
 */
const ellipse = (y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="164" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
const rug = (): Drawing => ({
  svg:
    ellipse(50, 164, 36, C.ink) +
    ellipse(46, 160, 33, "#B52A22") +
    ellipse(38, 160, 33, C.ink) +
    ellipse(37, 156, 29, "#F0584C") +
    ellipse(36, 124, 21, C.cream),
  w: 328,
  h: 88,
});

/**
 * The number in the name is the one that draw receives: from 1, the first entry is hat1 and calls
 * draw(1). Nothing is drawn yet, each entry only holds a function.
 */
const byQuality = <T>(name: string, from: number, draw: (quality: number) => T) =>
  Object.fromEntries(qualities.slice(0, 6 - from + 1).map((_, i) => [`${name}${i + from}`, () => draw(i + from)]));

const pictures: Pictures = {
  ...Object.assign(
    {},
    ...Object.entries(pieces).map(([name, draw]) => byQuality(name, 1, (q) => thing(draw(materials[q - 1]!)))),
  ),
  ...byQuality("cap", 0, cap),
  ...byQuality("ribbon", 0, ribbon),
  ...Object.assign(
    {},
    ...(["High", "Low"] as const).map((name) => ({
      [`lights${name}`]: () => lights(name, false),
      [`lights${name}On`]: () => lights(name, true),
    })),
  ),
  plate,
  hook,
  shelf,
  holes,
  floor,
  rug,
};
/**
 * The folder is put in front here, once for all, so hat1 ends up as tex/gear/hat1.
 */
export default Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [`tex/gear/${name}`, draw]));
