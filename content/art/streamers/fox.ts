// Box Fox: a box, with somebody in it.
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { at, box, f, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { emoji } from "../symbols";

export const fox: Person = {
  skin: P.skin,
  eyes: "none",
  brow: "calm",
  mouth: "none",
  noEars: true,
  body: { shoulders: 21, belly: 23, height: 54, colour: "#FF8A2B", leg: 17 },
  pants: "#6B7FA8",
  shoe: P.white,
  sleeveColour: "#FF8A2B",
  hat: (v) => {
    const e = (s: number) =>
      shape(`M${s * 50},-46L${s * 46},-84L${s * 14},-50Z`, P.card, {
        dark: [3, 3],
        inside: flat(`M${s * 44},-46L${s * 42},-70L${s * 24},-50Z`, "#8A4A3A"),
      });
    const [a, b, m] = [v.on(-26), v.on(26), v.on(0)];
    const eye = (x: number, k: number) =>
      flat(oval(x, -6, 9 * k, 12), INK) + flat(oval(x - 2, -10, 4 * k, 4.8), "#FFF");
    return (
      e(-1) +
      e(1) +
      shape(box(-54, -52, 108, 94, 6), P.card, {
        dark: [9, 6],
        inside:
          flat(`M${f(m.x - 9)},-60h18v34h-18Z`, "#F6DDA6") +
          flat("M-60,16Q-20,6 0,40L-60,60ZM60,16Q20,6 0,40L60,60Z", "#F6DDA6"),
      }) +
      shape(box(a.x - 15, -24, b.x - a.x + 30, 34, 13), P.skin, {
        line: 5,
        plain: true,
        inside: flat(box(-60, -30, 120, 14, 1), "#B5734A", 0.5),
      }) +
      eye(a.x, 1) +
      eye(b.x, 0.85) +
      shape(oval(m.x, 19, 8, 6), "#54465A", { line: 4, plain: true }) +
      stroke(`M${f(m.x - 12)},28q6,7 12,0q6,7 12,0`, 4.5) +
      stroke("M-44,20l12,2M-44,30l12,-2M46,20l-10,2M46,30l-10,-2", 3.5)
    );
  },
  tool: () => at(0, -14, 10, emoji("package", 56, 4)),
  stand: { near: [-58, -76], far: [58, 78], tool: -12, head: 4 },
};
