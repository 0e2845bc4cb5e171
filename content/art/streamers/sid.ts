// Sunny Sid: a fried egg for a hat, and a dumbbell for breakfast.
import { cap } from "../characters/head";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { short } from "../characters/props";
import { box, f, flat, oval, shape, stroke } from "../characters/shapes";

export const sid: Person = {
  skin: "#B97A50",
  eyes: "none",
  brow: "up",
  mouth: "grin",
  body: { shoulders: 27, belly: 25, height: 58, colour: P.white, leg: 17 },
  pants: P.blue,
  shoe: P.orange,
  sleeve: 0.3,
  sleeveColour: P.white,
  hair: (v) => cap(v.yaw, "#6B4A52", short, { radius: 45, top: 44 }),
  hat: (v) => {
    const [a, b] = [v.on(-26), v.on(26)];
    return (
      shape(
        "M-62,-26C-74,-44 -50,-52 -44,-62C-34,-84 -8,-72 4,-78C26,-88 40,-72 48,-62C70,-58 72,-36 56,-28C40,-14 26,-34 8,-26C-8,-16 -20,-30 -34,-24C-42,-18 -54,-16 -62,-26Z",
        P.white,
        { dark: [5, 6] },
      ) +
      shape(oval(0, -56, 22, 17), P.yellow, { line: 5, dark: [4, 4] }) +
      flat(oval(-8, -62, 6, 4), "#FFF3A8") +
      shape(box(a.x - 16, -6, 30, 21, 8), "#54465A", {
        line: 4,
        plain: true,
        inside: flat("M-60,-20H0L-40,30Z", "#FFFFFF", 0.25),
      }) +
      shape(box(b.x - 14, -6, 27, 21, 8), "#54465A", { line: 4, plain: true }) +
      stroke(`M${f(a.x + 12)},0H${f(b.x - 12)}`, 5)
    );
  },
  wear: (v) => (v.back ? "" : flat("M-60,-30H60V-22H-60ZM-60,-14H60V-6H-60Z", P.orange)),
  tool: () =>
    stroke("M-30,-4H30", 14) +
    stroke("M-30,-4H30", 6, P.steel) +
    [-32, 32].map((x) => shape(box(x - 10, -24, 20, 40, 6), P.black, { dark: [3, 3] })).join(""),
  stand: { near: [-120, -30], far: [60, 70], tool: 0, head: 3 },
};
