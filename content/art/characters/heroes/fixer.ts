/*
 * Builds a hero whose headgear is worked out from the view instead of drawn from a fixed path.
 * `protectors` asks the view for two side points, runs a band between them and sets a cup on each;
 * the Person uses it directly as `hat`. Where front and back differ, hairBack and wear branch on
 * `v.back`.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person, View } from "../person";
import { at, box, f, flat, oval, shape, stroke } from "../shapes";

/** A drill is loud: a band over the head, and a large cup on each ear. */
function protectors(v: View): string {
  // The one behind the head looks out beside it.
  const ears = [-86, 86].map((side) => v.on(side, 46)).map(({ x, k }) => ({ x: k < 0 ? 50 * Math.sign(x) : x, k }));
  // Only x comes from the ears. The band's feet stay at y 0 and its control points stand straight
  // above them at -70, so the arch narrows by itself when the two points draw together.
  const [left, right] = ears.map(({ x }) => f(x));
  const band = `M${left},0C${left},-70 ${right},-70 ${right},0`;
  const cup = ({ x, k }: { x: number; k: number }) => {
    // The cup gets thinner as it turns away: k = 1 gives 19, k = 0.5 gives 15.5 and k = 0 gives
    // 12. Below zero it is behind the head, and a fixed 9 is used.
    const wide = k < 0 ? 9 : 12 + 7 * k;
    return at(
      x,
      2,
      0,
      shape(oval(0, 0, wide, 20), P.blue, { dark: [3, 2], inside: flat(oval(0, 0, wide * 0.45, 9), P.yellow) }),
    );
  };
  // Yellow at width 6 over a stroke of 15 leaves a border of 4.5 on both sides. The cups come last
  // because they have to hide the band's ends.
  return stroke(band, 15) + stroke(band, 6, P.yellow) + ears.map(cup).join("");
}

export const fixer: Person = {
  iris: "#2E8B7A",
  details: (v) =>
    flat(oval(v.on(30).x, 17, 8, 4.5), "#54465A", 0.35) +
    stroke(`M${f(v.on(24).x)},17l9,-5M${f(v.on(28).x)},20l7,-4`, 2.4, "#54465A") +
    [-48, -42, -36].map((a, i) => flat(oval(v.on(a).x, 9 + (i % 2) * 4, 1.5), "#A85E32")).join(""),
  attack: "thrust",
  skin: P.tan,
  eyes: "lash",
  brow: "bold",
  mouth: "grin",
  beard: (v) => at(v.on(-38).x, 18, -24, shape(box(-8, -3.5, 16, 8, 3), "#F7E3C0", { line: 3, plain: true })),
  browColour: "#8C3A1E",
  body: { shoulders: 21, belly: 22, colour: "#F7E3C0" },
  pants: P.blue,
  shoe: "#A86A3A",
  sleeve: 0.5,
  sleeveColour: "#F7E3C0",
  glove: P.orange,
  // From the front the tail is pushed 24 to the left so that it shows beside the head; from behind
  // it drops that shift and tilts by -20 instead.
  hairBack: (v) => {
    const b = v.on(180, 44);
    return at(
      b.x * 0.9 - 24 * (v.back ? 0 : 1),
      -10,
      v.back ? -20 : 0,
      shape("M10,-16C-20,-34 -46,-10 -40,22C-38,36 -30,42 -24,44C-26,28 -10,20 10,10Z", "#D9542B"),
    );
  },
  hair: (v) =>
    cap(
      v.yaw,
      "#D9542B",
      [
        [-180, 24],
        [-110, 20],
        [-92, 4],
        [-80, 20],
        [-66, -4],
        [-40, -16],
        [-12, -20],
        [16, -6],
        [40, -18],
        [66, -4],
        [80, 18],
        [92, 4],
        [110, 20],
      ],
      { radius: 45, top: 47 },
    ),
  hat: protectors,
  wear: (v) =>
    flat("M-40,-24H40V30H-40Z", P.blue) +
    flat("M-19,-60h8v40h-8zM11,-60h8v40h-8z", P.blue) +
    (v.back
      ? ""
      : flat(box(-6, -18, 18, 14, 3), "#3D78C4") +
        flat(oval(-14, -22, 3), P.yellow) +
        flat(oval(15, -22, 3), P.yellow)),
  tool: () =>
    shape("M-16,-34L16,-34L11,-60L6,-84L0,-104L-6,-84L-11,-60Z", P.steel, {
      dark: [5, 0],
      light: [2, 0],
      inside: stroke("M-20,-38L20,-50M-18,-56L18,-68M-14,-74L14,-84", 5, "#6F7C88"),
    }) +
    shape(box(-17, -42, 34, 15, 5), P.grey, { dark: [4, 2] }) +
    shape("M-21,-30H21Q28,2 20,26Q0,34 -20,26Q-28,2 -21,-30Z", P.red, {
      inside: flat("M-30,8H30V17H-30Z", P.yellow) + flat(oval(-4, -12, 6), P.cream),
    }) +
    shape(box(12, -6, 30, 13, 5), P.black, { dark: [2, 2] }),
  stand: { near: { to: [-4, -10], side: 1 }, far: { to: [36, -27], side: 1 }, tool: 70, lean: -4, head: 2 },
  holdsFar: true,
};
