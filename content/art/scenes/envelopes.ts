// Red envelopes of the guild, as large as they are on their table.
import { bun } from "../arena/steamers";
import { at, box, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { envelope, envelopeItems, type Seal, torn } from "../union/envelopes";

const large = (svg: string) => (): Drawing => ({ svg: at(0, 0, 0, svg, 2), x: -64, y: -98, w: 128, h: 184 });

/** It lies on the street, and a bun keeps it shut. */
const street = at(
  0,
  0,
  -7,
  shape(box(-36, -26, 72, 52, 7), "#F0433A", { line: 5, dark: [4, 4], light: [3, 3] }) +
    stroke("M-35,-24L0,6L35,-24M-35,24L-14,2M35,24L14,2", 4) +
    bun(0, 4, 0.66),
);

export default {
  ...Object.fromEntries(
    Object.keys(envelopeItems).map((seal) => [`tex/envelope/${seal}`, large(envelope(seal as Seal))]),
  ),
  "tex/envelope/torn": large(torn()),
  "tex/envelope/street": (): Drawing => ({ svg: street, x: -44, y: -40, w: 88, h: 80 }),
} satisfies Pictures;
