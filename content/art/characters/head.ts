// The head is a ball: eyes, mouth and hairline are places on it, so one description gives every view.

import { mix } from "../colours";
import type { View } from "./person";
import { at, box, dark, f, flat, INK, oval, type Point, rad, shape, stroke } from "./shapes";

/**
 * Spans about 43 to each side of 0, and from -42 to 36 in height. Features placed at radius 41
 * stay just inside it, while a cap at 45 lies just outside.
 */
export const headShape = "M-43,-3C-43,-30 -25,-42 0,-42C25,-42 43,-30 43,-3C44,22 27,36 1,36C-25,36 -44,22 -43,-3Z";

/**
 * Wraps degrees into -180 up to, but not including, 180: 190 becomes 730 % 360 - 180 = -170. The
 * remainder keeps its sign in JavaScript, so angles below -540 would fall out of that range.
 */
const turned = (a: number) => ((a + 540) % 360) - 180;
/** Where an angle around the head lies (0 is the nose), and how wide things look there: 0 at the edge, less behind it. */
export function on(yaw: number, angle: number, radius = 41): { x: number; k: number } {
  // Turning the head only adds yaw to the angle. At yaw 40 the eye at 26 comes to 66, which gives
  // x 37.5 and k 0.41; past 90 k is negative, and callers use that to leave things out.
  const p = rad(turned(angle + yaw));
  return { x: radius * Math.sin(p), k: Math.cos(p) };
}

/** Width by the view, side, colours of lid and iris. */
type Eye = (k: number, side: number, lid: string, iris: string) => string;
/**
 * k scales widths and sideways offsets but no heights, so an eye narrows as it turns without
 * shrinking. The highlight sits to the left in both eyes, as one light would make it.
 */
const open: Eye = (k, _side, _lid, iris) =>
  flat(oval(0, 0, 8.6 * k, 11.5), INK) +
  flat(oval(-1.8 * k, -4, 4 * k, 4.6), "#FFF") +
  flat(oval(1.6 * k, 6, 3.4 * k, 2.4), iris);
/**
 * With satisfies each entry is checked as an Eye while the keys stay literal, so Mood can name
 * exactly these looks.
 */
export const eyes = {
  open,
  lash: (k, side, lid, iris) =>
    open(k, side, lid, iris) +
    stroke(
      side < 0
        ? `M${f(-7 * k)},-5L${f(-13 * k)},-9M${f(-8 * k)},0L${f(-13.5 * k)},-2`
        : `M${f(7 * k)},-5L${f(13 * k)},-9M${f(8 * k)},0L${f(13.5 * k)},-2`,
      3.5,
    ),
  wide: (k) =>
    shape(oval(0, -1, 11 * k, 12.5), "#FFFFFF", { line: 4, plain: true }) +
    flat(oval(2 * k, 0, 5.6 * k, 7.4), INK) +
    flat(oval(0, -3, 2.2 * k, 2.6), "#FFF"),
  // The curve gets only halfway to its control point: with ends at 3 and control at -11 the top
  // lies at -4.
  happy: (k) => stroke(`M${f(-8 * k)},3Q0,${-11} ${f(8 * k)},3`, 5),
  // The lid is the last thing inside, so it covers the iris down to y 0, where the thick lash line
  // hides its edge.
  sleepy: (k, _side, lid) =>
    shape(oval(0, 1, 11 * k, 10), "#FFFFFF", {
      line: 0,
      plain: true,
      inside:
        flat(oval(1, 4, 5.6 * k, 7), INK) + flat(oval(-1, 4, 2 * k, 2), "#FFF") + flat(box(-14, -14, 28, 14, 1), lid),
    }) +
    stroke(`M${f(-11 * k)},0H${f(11 * k)}`, 4.5) +
    stroke(`M${f(-7 * k)},13Q0,16 ${f(7 * k)},13`, 3, "#9C6A8E"),
  wink: (k, side, lid, iris) =>
    side < 0 ? open(k, side, lid, iris) : stroke(`M${f(-8 * k)},-1Q0,7 ${f(8 * k)},-2`, 5),
  // The point of each chevron faces the nose, hence the mirrored paths.
  hurt: (k, side) =>
    stroke(
      side < 0 ? `M${f(-7 * k)},-7L${f(6 * k)},0L${f(-7 * k)},7` : `M${f(7 * k)},-7L${f(-6 * k)},0L${f(7 * k)},7`,
      5,
    ),
  out: (k) => stroke(`M${f(-6 * k)},-6L${f(6 * k)},6M${f(6 * k)},-6L${f(-6 * k)},6`, 5),
  // For people who draw something else there, such as the dancer with her glasses.
  none: () => "",
} satisfies Record<string, Eye>;

const throat = "#8C2B34";
const teeth = (d: string) => flat(d, "#FFF");
const mouthLook = (inside: string) => ({ line: 4, plain: true, inside });
export const mouths = {
  smile: () =>
    shape("M-11,-4Q0,-1 11,-4Q10,11 0,11Q-10,11 -11,-4Z", throat, mouthLook(flat(oval(1, 11, 7, 5), "#F47C7C"))),
  big: () =>
    shape(
      "M-14,-6Q0,-2 14,-6Q14,14 0,14Q-14,14 -14,-6Z",
      throat,
      mouthLook(flat(oval(1, 14, 9, 7), "#F47C7C") + teeth("M-14,-8H14V-1Q0,3 -14,-1Z")),
    ),
  grin: () => shape("M-12,-5Q0,0 13,-7Q13,8 1,8Q-10,8 -12,-5Z", "#FFFFFF", mouthLook(stroke("M-14,1Q0,4 14,0", 2.5))),
  smirk: () => stroke("M-8,1Q2,6 11,-4", 4.5),
  flat: () => stroke("M-8,1Q0,-2 8,1", 4.5),
  soft: () => stroke("M-8,-2Q0,6 8,-2", 4.5),
  frown: () => stroke("M-9,4Q0,-5 9,4", 4.5),
  o: () => shape(oval(0, 2, 5.5, 7), throat, { line: 4, plain: true }),
  yawn: () => shape(oval(0, 3, 8, 9), throat, mouthLook(flat(oval(0, 10, 6, 5), "#F47C7C"))),
  shout: () =>
    shape(
      "M-12,-6Q0,-10 13,-6Q12,13 1,13Q-11,13 -12,-6Z",
      throat,
      mouthLook(flat(oval(1, 13, 8, 6), "#F47C7C") + teeth("M-14,-11H14V-3Q0,-5 -14,-3Z")),
    ),
  none: () => "",
} satisfies Record<string, () => string>;

/** Tilt and height. */
export const brows = {
  calm: [0, 0],
  up: [-4, -6],
  bold: [12, 1],
  worry: [-14, -2],
  sly: [8, -3],
} satisfies Record<string, Point>;

/** What a moment changes in a face. */
export interface Mood {
  eyes?: keyof typeof eyes;
  mouth?: keyof typeof mouths;
  brow?: keyof typeof brows;
}

/**
 * Each feature is looked up in the mood first, then in the person, then in a default. The pieces
 * are drawn around 0,0 and moved into place here.
 */
export function face({ c, yaw, close }: View, mood: Mood): string {
  const y = c.faceY ?? 3;
  const [tilt, lift] = brows[mood.brow ?? c.brow ?? "calm"];
  let s = "";
  for (const side of [-1, 1]) {
    const { x, k } = on(yaw, side * 26);
    // cos 71 is about 0.32, so the eye at 26 vanishes once yaw passes 45 or so. The softened width
    // below keeps a visible eye from getting narrower than about 0.56.
    if (k < 0.32) continue;
    const wide = 0.35 + 0.65 * k;
    // The person's own iris colour counts only in a close view; otherwise the iris is brown.
    s += at(x, y, 0, eyes[mood.eyes ?? c.eyes ?? "open"](wide, side, dark(c.skin), (close && c.iris) || "#8C5B36"));
    const brow = stroke(`M${f(-8 * wide)},1Q0,-4 ${f(8 * wide)},1`, c.browWidth ?? 5, c.browColour ?? INK);
    // Tilt is mirrored by side, so bold gives 12 on the left and -12 on the right. A negative lift
    // raises the brow.
    s += at(x, y - 16 + lift, -side * tilt, brow);
  }
  const mouth = on(yaw, 2, 38);
  // The nose has the larger radius, 44 against 38, so it travels further than the mouth as the
  // head turns.
  const nose = on(yaw, 0, 44);
  if (mouth.k > 0.2)
    s += at(mouth.x, y + 20, 0, mouths[mood.mouth ?? c.mouth ?? "smile"](), 1, Math.max(0.55, mouth.k));
  if (nose.k > 0.2 && yaw < 40)
    s +=
      c.nose === "big"
        ? shape(oval(nose.x, y + 7, 9, 7), mix(c.skin, "#E8604C", 0.3), { line: 4, dark: [1, 2], light: [1, 1] })
        : flat(oval(nose.x, y + 10, 3.6, 2.6), dark(dark(c.skin)));
  return s;
}

/** Points [angle around the head, height], in the order of the angles. */
export type Hairline = Point[];
interface CapLook {
  radius?: number;
  top?: number;
  /** Soft instead of pointed strands. */
  round?: boolean;
  inside?: string;
}
/** Hair as one cap, cut along a hairline. */
export function cap(yaw: number, colour: string, hairline: Hairline, look: CapLook = {}): string {
  const { radius: R = 45, top = 49, round, inside } = look;
  // Height of the hairline at an angle, linear between neighbours; the points must rise in angle.
  // The last point joins the first one a full turn later: with 110 at 22 and -180 at 24, angle 145
  // is halfway and gives 23. An empty hairline gives 0.
  const heightAt = (angle: number) => {
    const a = turned(angle);
    for (const [i, [from, y]] of hairline.entries()) {
      const last = i === hairline.length - 1;
      const [to, next] = hairline[(i + 1) % hairline.length]!;
      const end = to + (last ? 360 : 0);
      const t = last && a < from ? a + 360 : a;
      // Two points at the same angle would divide by zero without the 1.
      if (t >= from && t <= end) return y + (next - y) * ((t - from) / (end - from || 1));
    }
    return 0;
  };
  // Yaw is taken off to find which part of the hair has turned to the edge of the view.
  const left = heightAt(-66 - yaw);
  const right = heightAt(66 - yaw);
  // Only points less than 60 from the front are kept, sorted from right to left, because the
  // outline has already run over the crown from left to right. At 60 x is 0.87 of the radius, so
  // none gets past the corners.
  const seen = hairline
    .map(([a, y]): Point => [turned(a + yaw), y])
    .filter(([a]) => Math.abs(a) < 60)
    .sort((a, b) => b[0] - a[0])
    .map(([a, y]): Point => [R * Math.sin(rad(a)), y]);
  const edge: Point[] = [[R, right], ...seen, [-R, left]];
  let d = `M${-R},${f(left)}C${-R - 3},${f(Math.min(left, 0) - 26)} ${-R * 0.62},${-top} 0,${-top}C${R * 0.62},${-top} ${R + 3},${f(Math.min(right, 0) - 26)} ${R},${f(right)}`;
  for (const [i, [x, y]] of edge.entries()) {
    // The crown curve already ends at the first point.
    if (!i) continue;
    const [px, py] = edge[i - 1]!;
    const middle = (px + x) / 2;
    // Round strands leave and arrive level, which joins them smoothly; the others bend once, by a
    // control point that depends on whether the edge goes down or up, and meet in a tip.
    d += round
      ? `C${f(middle)},${f(py)} ${f(middle)},${f(y)} ${f(x)},${f(y)}`
      : `Q${f(middle + (y > py ? 3 : -1))},${f((py + y) / 2 + (y > py ? -3 : 3))} ${f(x)},${f(y)}`;
  }
  return shape(`${d}Z`, colour, { inside });
}
