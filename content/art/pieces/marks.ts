// Small marks that lie on cells, cards and buttons, and the game's own four currencies.
import { C, faces } from "../colours";
import { at, circle, type Drawing, line, path, rect } from "../svg";

/** A shape with the ink outline around it. */
export const outlined = (d: string, width: number) =>
  path(d, C.ink, { stroke: C.ink, "stroke-width": width, "stroke-linejoin": "round" });
/** A square picture of a shape drawn around its middle. */
const centred = (size: number, svg: string, scale = 1): Drawing => ({
  svg: at(size / 2, size / 2, svg, { scale }),
  w: size,
  h: size,
});

export function starShape(r: number, fill: string, outline = 4, colour = C.ink): string {
  const d = Array.from({ length: 10 }, (_, i) => {
    const a = -Math.PI / 2 + (i * Math.PI) / 5;
    const q = i % 2 ? r * 0.5 : r;
    return `${(q * Math.cos(a)).toFixed(1)} ${(q * Math.sin(a)).toFixed(1)}`;
  }).join("L");
  return path(`M${d}Z`, fill, {
    stroke: colour,
    "stroke-width": outline,
    "stroke-linejoin": "round",
    "paint-order": "stroke",
  });
}
/** Five stars make a tier, and each tier has its colour; 0 is a place without a star. */
const starTiers = ["#8A7A66", "#FFC629", "#6BD66B", "#5AB0FF", "#C77DFF", "#FF5A4C", "url(#rainbow)"];
export const stars = starTiers.map((_, tier) => tier);
/** Higher tiers have a spark in their middle, so that nobody needs to tell colours apart. */
export const star = (tier: number, r = 12) =>
  centred(2 * r + 6, starShape(r, starTiers[tier]!) + (tier > 1 ? starShape(r * 0.42, C.white, 0) : ""));

export const redDot = () =>
  centred(26, circle(0, 0, 13, C.ink) + circle(0, 0, 9.5, C.red) + circle(-3, -3.5, 2.6, "#FFB3A8"));
export const numberDot = (): Drawing => ({
  svg: rect(0, 0, 38, 34, 17, C.ink) + rect(4, 4, 30, 26, 13, C.red),
  w: 38,
  h: 34,
  slice: [17, 16, 17, 16],
});

export const lock = () =>
  centred(
    60,
    `<path d="M-9-2v-7a9 9 0 0 1 18 0v7" fill="none" stroke="${C.ink}" stroke-width="13"/><path d="M-9-2v-7a9 9 0 0 1 18 0v7" fill="none" stroke="#E8E2D6" stroke-width="5"/>` +
      rect(-18, -4, 36, 28, 8, C.ink) +
      rect(-14, 0, 28, 20, 5, "#FFC629") +
      circle(0, 8, 3.6, C.ink) +
      rect(-1.6, 8, 3.2, 8, 1.5, C.ink),
  );
export const tick = (colour = faces.good.face) =>
  centred(64, line("M-16 1L-5 12L17-12", 17, C.ink) + line("M-16 1L-5 12L17-12", 9, colour), 1.2);

/** "There is more to read." */
export const info = () =>
  centred(
    72,
    circle(0, 0, 32, C.ink) +
      circle(0, 0, 27, faces.second.lip) +
      circle(0, -2, 25, faces.second.face) +
      circle(0, -13, 5.4, C.white) +
      rect(-5, -5, 10, 22, 5, C.white),
  );

/** White strokes for buttons. */
const sign = (d: string) => {
  const stroke = (colour: string, width: number) =>
    path(d, "none", { stroke: colour, "stroke-width": width, "stroke-linecap": "round", "stroke-linejoin": "round" });
  return centred(64, stroke(C.ink, 15) + stroke(C.white, 8));
};
export const swap = () => sign("M-20 -8H18M8 -19L19 -8M20 9H-18M-8 20L-19 9");
export const again = () => sign("M-14 -12A19 19 0 1 1 -19 5M-16 -23V-10H-3");

export const coinShape = (r: number) =>
  circle(0, 0, r, C.ink) +
  circle(0, 0, r * 0.84, "#E8930C") +
  circle(0, -r * 0.07, r * 0.77, "#FFC629") +
  circle(0, -r * 0.07, r * 0.52, "#FFE27A") +
  rect(-r * 0.19, -r * 0.26, r * 0.38, r * 0.38, r * 0.06, "#C77D0A");

const gem = "M-19-5L-10-16H10L19-5L0 17Z";
const bolt = "M3-21L-14 3H-2L-6 21L14-5H2L8-21Z";
const ribbon = ["M-15-21H-3L4-4L-6 0Z", "M15-21H3L-4-4L6 0Z"] as const;

/** What is counted looks the same in the top bar, on a price and in a cell. Drawn around 0, 0 and 20 in radius. */
export const currencies = {
  gold: () => coinShape(20),
  diamond: () =>
    outlined(gem, 7) +
    path(gem, "#4FC3F7") +
    path("M-19-5L-10-16L-7-5ZM10-16L19-5H7Z", "#9BE6FF") +
    path("M-10-16H10L7-5H-7Z", "#D4F5FF") +
    path("M-7-5H7L0 17Z", "#2FA4E0"),
  power: () => outlined(bolt, 8) + path(bolt, "#FF8A2B") + path("M3-21L-14 3H-6L6-21Z", "#FFC98A"),
  medal: () =>
    outlined(ribbon.join(""), 7) +
    path(ribbon[0], "#5AA9F2") +
    path(ribbon[1], "#F0584C") +
    circle(0, 7, 16.5, C.ink) +
    circle(0, 7, 13, "#D98A0B") +
    circle(0, 6, 12, "#FFC629") +
    at(0, 6.4, starShape(8, "#FFF6D8", 0)),
};
export type Currency = keyof typeof currencies;
export const currency = (name: Currency, size: number) => centred(size, currencies[name](), size / 48);

/** The round ground of an entry at the side of the main screen. */
export const entryDisc = (light: string, dark: string) =>
  centred(
    86,
    circle(0, 3, 40, C.ink, 0.22) + circle(0, 0, 40, C.ink) + circle(0, 0, 35, light) + circle(0, 3, 32, dark),
  );
/** Around the one entry that ends soonest. */
export const entryRing = () =>
  centred(112, circle(0, 0, 54, "#FFE483", 0.35) + circle(0, 0, 49, "#FF8A2B") + circle(0, 0, 45, "#FFE483"));
