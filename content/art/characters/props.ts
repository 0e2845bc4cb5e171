// Things that several characters share.
import type { Hairline } from "./head";
import { P } from "./palette";
import type { View } from "./person";
import { at, box, f, flat, type Look, oval, shape, stroke } from "./shapes";

/** Short hair: the hairline of most men. */
export const short: Hairline = [
  [-180, 28],
  [-110, 24],
  [-84, 16],
  [-64, 12],
  [-56, -8],
  [-36, -15],
  [-18, -9],
  [2, -17],
  [24, -9],
  [46, -14],
  [60, -6],
  [70, 12],
  [100, 22],
];

/**
 * The place is the middle of the lower edge, and a turn goes around that point. The tape reaches
 * down 0.42 of the height.
 */
export const parcel = (x: number, y: number, w: number, h: number, turn = 0) =>
  at(
    x,
    y,
    turn,
    shape(box(-w / 2, -h, w, h, 4), P.card, { inside: flat(`M-5,${-h}h10v${h * 0.42}h-10z`, "#F6DDA6") }) +
      stroke(`M${w / 2 - 15},-8h7`, 3),
  );

export const wheel = (x: number, y: number, r: number, hub = P.grey) =>
  shape(oval(x, y, r), P.black, { dark: [2, 2], light: [1, 1] }) +
  shape(oval(x, y, r * 0.42), hub, { line: 3, plain: true });

/** The peak of a cap. */
export function visor(v: View, colour: string, y = -12): string {
  // From behind the head hides the peak.
  if (v.back) return "";
  const a = v.on(-62, 45);
  const b = v.on(62, 45);
  const m = v.on(0, 45);
  // When the right corner has turned away, the edge of the dome at 46 stands in for it. The front
  // is pushed further out the more the head turns: with m.x at 0 the lower curve is pulled towards
  // 14 and ends at 0, with m.x at 45 towards 77 and ends at 58.5.
  return shape(
    `M${f(a.x)},${y - 2}Q${f(m.x)},${y - 12} ${f(b.k < 0 ? 46 : b.x)},${y - 2}Q${f(m.x + (18 * m.x) / 45 + 14)},${y + 12} ${f(m.x + m.x * 0.3)},${y + 11}Q${f(a.x + 4)},${y + 10} ${f(a.x)},${y - 2}Z`,
    colour,
    { dark: [2, 3], light: [1, 2] },
  );
}
/** The round part of a cap or helmet. */
export const dome = (colour: string, y = -14, look: Look = {}, bow = 8) =>
  shape(`M-46,${y}C-48,-40 -28,-56 0,-56C28,-56 48,-40 46,${y}Q0,${y - bow} -46,${y}Z`, colour, look);

/** A glowing tube. */
export const tube = (d: string, colour: string) =>
  stroke(d, 26, colour, 0.3) + stroke(d, 18) + stroke(d, 10, colour) + stroke(d, 3.6, "#FFF4FB");
