// What hangs in the shops for coins that players have won.
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { type Drawing, rect } from "../svg";

/** Around a word, as a rubber stamp leaves it. */
const stamp = (): Drawing => ({
  svg:
    `<rect x="4" y="4" width="64" height="56" rx="14" fill="${C.ink}" fill-opacity=".35" stroke="#FFE9C2" stroke-width="7"/>` +
    rect(4, 4, 64, 56, 14, "#FFE9C2", 0.08),
  w: 72,
  h: 64,
  slice: [24, 24, 24, 24],
});

export default { "tex/shop/stamp": stamp } satisfies Pictures;
