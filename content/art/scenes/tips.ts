// Carrie Oke sings for tips.
import { drawPerson } from "../characters/draw";
import { singer } from "../characters/heroes/singer";
import { at } from "../characters/shapes";
import { tips } from "../events/tips";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/** As far as the table lets one see her. */
const star = (): Drawing => ({
  svg: at(
    0,
    0,
    0,
    drawPerson(singer, { pose: { near: { to: [50, -24], side: 1 }, tool: 24 } }, 18, false, true),
    1.98,
    -1.98,
  ),
  x: -170,
  y: -440,
  w: 340,
  h: 364,
});

export default { ...tips, "tex/tips/singer": star } satisfies Pictures;
