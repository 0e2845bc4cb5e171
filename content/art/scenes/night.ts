// Behind whatever is offered at night: beams, and the lamps of the street. Half as large as it is shown.
import { flat, oval } from "../characters/shapes";
import { rays } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const [W, H] = [360, 812];
const lamps: [x: number, y: number, r: number, colour: string][] = [
  [20, 44, 15, "#FF9A3C"],
  [345, 34, 11, "#43C6B8"],
  [7, 216, 10, "#FFC629"],
  [354, 264, 13, "#FF5F8F"],
  [10, 500, 14, "#43C6B8"],
  [353, 600, 10, "#FFC629"],
  [12, 744, 13, "#FF5F8F"],
  [346, 752, 15, "#FF9A3C"],
  [180, 800, 9, "#FF5F8F"],
  [74, 782, 7, "#FFC629"],
];
const night = (): Drawing => ({
  w: W,
  h: H,
  drawn: { x: 0, y: 0, w: W, h: H },
  svg:
    flat(`M0,0H${W}V${H}H0Z`, "#1C120C") +
    rays(180, 240, 20, "#3A2615", 1, 900) +
    lamps.map(([x, y, r, c]) => flat(oval(x, y, r), c, 0.2) + flat(oval(x, y, r * 0.62), c, 0.22)).join(""),
});
/** What shines most of all, in three steps. */
const glow = (): Drawing => ({
  w: 360,
  h: 360,
  svg:
    flat(oval(180, 180, 178), "#6B4512", 0.6) +
    flat(oval(180, 180, 132), "#B97A14", 0.5) +
    flat(oval(180, 170, 86), "#FFC629", 0.4),
});

export default { "tex/offers/night": night, "tex/offers/glow": glow } satisfies Pictures;
