// Headphones, from one ear to the other.

import type { View } from "../characters/person";
import { box, f, flat, shape, stroke } from "../characters/shapes";

export const phones = (v: View, c: string) => {
  const [a, b] = [v.on(-88, 46), v.on(88, 46)];
  return (
    stroke(`M${f(a.x)},0C${f(a.x - 8)},-62 ${f(b.x + 8)},-62 ${f(b.x)},0`, 17) +
    stroke(`M${f(a.x)},0C${f(a.x - 8)},-62 ${f(b.x + 8)},-62 ${f(b.x)},0`, 7, c) +
    [a, b]
      .map(
        (p) =>
          shape(box(p.x - 12, -12, 24, 38, 11), c, { dark: [4, 4] }) + flat(box(p.x - 3, -4, 6, 22, 3), "#FFFFFF", 0.5),
      )
      .join("")
  );
};
