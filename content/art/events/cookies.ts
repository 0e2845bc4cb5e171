// Cookies, one for each day of a month. The icing has the color of the gift's quality.
import { at, f, flat, INK, oval, type Point, rad, shape, starPath, stroke } from "../characters/shapes";
import { qualities } from "../colours";
import { around } from "../svg";

/** A round thing that nobody has cut with a compass. */
export function wobbly(r: number, seed: number, by = 0.05, n = 9): string {
  const p = Array.from({ length: n }, (_, i): Point => {
    // The seed turns the starting point and also shifts the waves below. There is no chance in it:
    // the same arguments give the same outline, which lets callers lay several layers exactly on
    // each other.
    const a = rad((360 * i) / n + seed * 31);
    // The radius stays within by of r: 56 with 0.05 lies between 53.2 and 58.8.
    const q = r * (1 + by * Math.sin(seed * 7.3 + i * 2.4));
    return [Math.cos(a) * q, Math.sin(a) * q];
  });
  // The loop asks for points from -1 to n + 1, so the index wraps: with n = 9, -1 is point 8 and
  // 10 is point 1.
  const q = (i: number) => p[(i + n) % n]!;
  const k = 0.19;
  let d = `M${q(0).map(f)}`;
  for (let i = 0; i < n; i++) {
    const [a, b, c, e] = [q(i - 1), q(i), q(i + 1), q(i + 2)];
    // The handles at a point follow the line between its two neighbours, on both sides of it, so
    // the curves meet without a corner. A larger k gives longer handles.
    d += `C${f(b[0] + (c[0] - a[0]) * k)},${f(b[1] + (c[1] - a[1]) * k)} ${f(c[0] - (e[0] - b[0]) * k)},${f(c[1] - (e[1] - b[1]) * k)} ${c.map(f)}`;
  }
  return `${d}Z`;
}
const chips = (seed: number, colour: string) =>
  Array.from({ length: 7 }, (_, i) => {
    // Seven steps of 51 degrees make 357, nearly a full round. At 48 from the middle the chips
    // peep out beside the icing, which reaches 46 at most.
    const a = rad(i * 51 + seed * 23);
    return at(Math.cos(a) * 48, Math.sin(a) * 48, i * 40, flat("M-5,-3L3,-5L6,2L-2,5Z", colour));
  }).join("");

function cookie(quality: number): string {
  // Qualities count from 1, the list from 0. Anything but a whole number from 1 to 7 finds no
  // entry and throws here.
  const { tile, light, lip } = qualities[quality - 1]!;
  const icing = wobbly(43, quality + 4, 0.07, 11);
  // The icing is filled with the lip colour and again 4 higher with the tile colour, which leaves
  // a rim below. The seventh lip is a reference to a gradient, so a plain violet takes its place.
  return (
    flat(oval(2, 8, 57, 54), INK, 0.2) +
    shape(wobbly(56, quality), "#E3A152", { line: 5, dark: [4, 6], light: [3, 3], inside: chips(quality, "#8A4B22") }) +
    shape(icing, tile, {
      line: 4,
      plain: true,
      inside:
        flat(icing, lip.startsWith("url") ? "#4A2A78" : lip) +
        at(0, -4, 0, flat(icing, tile)) +
        flat(oval(0, 0, 30), light, 0.75),
    })
  );
}
/** Eaten. */
const crumbs = (seed: number) =>
  flat(wobbly(52, seed), "#E9D2A4") +
  flat(wobbly(44, seed), "#F1DEB8") +
  Array.from({ length: 8 }, (_, i) => {
    const a = rad(i * 77 + seed * 41);
    // Scatters the crumbs between 18 and 51 from the middle: seed 1 at i = 3 gives 18 + 46 % 34 =
    // 30.
    const r = 18 + ((i * 13 + seed * 7) % 34);
    // Every third piece, from the first on, is a dark chip: three of the eight.
    const [d, colour] = i % 3 ? ["M-6,-4L3,-6L7,2L-2,6Z", "#D0873A"] : ["M-4,-3L3,-3L4,3L-3,3Z", "#8A4B22"];
    return at(Math.cos(a) * r, Math.sin(a) * r, i * 50 + seed * 9, flat(d!, colour!));
  }).join("") +
  stroke("M-15,1L-4,11L16,-10", 12, "#FFFDF5") +
  stroke("M-15,1L-4,11L16,-10", 6, "#8FCB78");
/** Missed: it can still be baked. */
const dough = () =>
  flat(oval(2, 8, 55, 52), INK, 0.16) +
  shape(wobbly(54, 2, 0.11, 8), "#F8E6BF", {
    line: 5,
    dark: [5, 7],
    light: [4, 4],
    inside: flat(oval(-18, -22, 15, 8), "#FFF8E2") + chips(2, "#C79A6A"),
  });
/**
 * The same outline three times, each stroke narrower, so rims of 4 and 3.5 remain at both sides.
 * Its radius is that of a cookie, so it runs along the edge.
 */
const ring = () =>
  flat(starPath(0, 0, 84, 14, 0.76), "#FFE483") +
  stroke(wobbly(56, 3), 22) +
  stroke(wobbly(56, 3), 14, "#FF8A2B") +
  stroke(wobbly(56, 3), 7, "#FFE483");

export const cookies = {
  "tex/month/cookie1": around(66, () => cookie(1)),
  "tex/month/cookie2": around(66, () => cookie(2)),
  "tex/month/cookie3": around(66, () => cookie(3)),
  "tex/month/cookie4": around(66, () => cookie(4)),
  "tex/month/cookie5": around(66, () => cookie(5)),
  "tex/month/cookie6": around(66, () => cookie(6)),
  "tex/month/cookie7": around(66, () => cookie(7)),
  "tex/month/crumbs1": around(66, () => crumbs(1)),
  "tex/month/crumbs2": around(66, () => crumbs(2)),
  "tex/month/dough": around(66, dough),
  "tex/month/ring": around(88, ring),
};
