// The street before a great wave: the sky is red and the shops are shut.
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing, line, path, rect } from "../svg";

const [W, H] = [720, 720];
/** Where the shops stand, and both edges of the road. */
const [SHOPS, ROAD, KERB] = [196, 236, 620];
const shops = ["#B5524A", "#9C4A63", "#B8663F", "#8D4A78", "#A9554A"];

/** The shutters are down. */
const shop = (colour: string, i: number): string => {
  const [x, w] = [i * 150 - 20, 142];
  const top = i % 2 ? 62 : 84;
  const stripes = Array.from({ length: 3 }, (_, n) => rect(x + 8 + n * 46, top + 26, 22, 24, 0, "#FFE2C4")).join("");
  const slats = Array.from({ length: 4 }, (_, n) => rect(x + 22, top + 66 + n * 16, w - 44, 4, 0, C.ink, 0.35)).join(
    "",
  );
  return (
    rect(x, top, w, SHOPS - top + 8, 10, C.ink) +
    rect(x + 5, top + 5, w - 10, SHOPS - top, 7, colour) +
    rect(x + 2, top + 24, w - 4, 30, 6, C.ink) +
    rect(x + 6, top + 28, w - 12, 22, 4, "#E2574C") +
    stripes +
    rect(x + 18, top + 60, w - 36, SHOPS - top - 60, 4, "#E9A868") +
    slats
  );
};
const street = (): Drawing => ({
  svg: clip(
    rect(0, 0, W, H, 0, "#000"),
    rect(0, 0, W, H, 0, "#F0614A") +
      rays(-40, 430, 1100, "#F77E58", { count: 26 }) +
      shops.map(shop).join("") +
      rect(0, SHOPS, W, ROAD - SHOPS, 0, "#EFC79A") +
      rect(0, SHOPS, W, 5, 0, C.ink) +
      rect(0, ROAD - 6, W, KERB - ROAD + 12, 0, C.ink) +
      rect(0, ROAD, W, KERB - ROAD, 0, "#B9A7B4") +
      Array.from({ length: 6 }, (_, i) => rect(i * 130 + 20, (ROAD + KERB) / 2 - 5, 72, 10, 5, "#FFE9D6")).join("") +
      rect(0, KERB + 6, W, H - KERB, 0, "#EFC79A") +
      Array.from({ length: 7 }, (_, i) => line(`M${i * 110 + 60} ${KERB + 10}l-26 90`, 4, "#DDAE7E")).join("") +
      path(`M0 ${H}V${H - 6}H${W}V${H}Z`, C.ink),
  ),
  w: W,
  h: H,
  drawn: { x: -200, y: -200, w: 1120, h: 1120 },
});

export default { "tex/wave/street": street } satisfies Pictures;
