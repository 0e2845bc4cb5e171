// Six streets along one road. Somebody is on his way home with the cup.
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, clip, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { foe, hero, slab } from "../windows";

const W = 720;
/** The road winds: along a row of shops, down at its end, and back. */
const [BAND, LEFT, RIGHT, MIDDLE] = [100, 50, W - 50, 50];
/** Whoever walks there reaches so high above it. */
const TALL = 100;
/**
 * One path, four strokes from wide to narrow, each leaving a border of the one below: 5 of ink and
 * 8 of kerb on both sides, then the grey and the dashes. The order cannot be changed, or the wide
 * ones would cover the rest.
 */
const road = (d: string) =>
  path(d, "none", { stroke: C.ink, "stroke-width": 88 }) +
  path(d, "none", { stroke: "#DDE4EC", "stroke-width": 78 }) +
  path(d, "none", { stroke: "#98A5B8", "stroke-width": 62 }) +
  path(d, "none", { stroke: "#FFF4DC", "stroke-width": 6, "stroke-dasharray": "26 22" });
/**
 * The box starts TALL above the road to make room for walkers, who are drawn over it. `drawn`
 * takes in more on all sides, and the roads run past the box, so no blunt line end shows where two
 * pieces meet.
 */
const band =
  (d: string, people = "") =>
  (): Drawing => ({
    svg: road(d) + people,
    y: -TALL,
    w: W,
    h: BAND + TALL,
    drawn: { x: -60, y: -120, w: W + 120, h: BAND + 200 },
  });
const [fromLeft, fromRight] = [
  `M${LEFT} -40V0Q${LEFT} ${MIDDLE} ${LEFT + 50} ${MIDDLE}`,
  `M${RIGHT} -40V0Q${RIGHT} ${MIDDLE} ${RIGHT - 50} ${MIDDLE}`,
];
/**
 * Only the second half of a path: it starts with H and needs a beginning at height MIDDLE in front
 * of it. `first` becomes M-60 50H620Q670 50 670 100V140.
 */
const [downRight, downLeft] = [
  `H${RIGHT - 50}Q${RIGHT} ${MIDDLE} ${RIGHT} ${BAND}V140`,
  `H${LEFT + 50}Q${LEFT} ${MIDDLE} ${LEFT} ${BAND}V140`,
];

/**
 * The upright joints are at 30 in the upper row and 90 in the lower, half a slab apart, and the
 * lines run over the edge so that the tile repeats without gaps.
 */
const pavement = (): Drawing => ({
  svg:
    rect(0, 0, 120, 120, 0, "#EED9AE") +
    line("M-6 0H126M-6 60H126M30 0V60M90 60V120", 4, "#E0C793") +
    rect(34, 8, 50, 44, 4, "#F3E1BC"),
  w: 120,
  h: 120,
  drawn: { x: -10, y: -10, w: 140, h: 140 },
});

/** Whoever is the best of the street looks out of its window. */
const [SHOP, HIGH] = [300, 300];
/**
 * The place in this list is the shop's number, from 1, so a new row in between renumbers those
 * after it.
 */
const colours: [wall: string, light: string, dark: string][] = [
  ["#FFD65A", "#F0433A", "#C22D26"],
  ["#9ADCF2", "#4A90E2", "#2A6DB5"],
  ["#B9E6A8", "#3FA36B", "#2C7F50"],
  ["#F7B7C8", "#A45DE0", "#7D3FB8"],
  ["#FFC59A", "#F2A01F", "#C77D0A"],
  ["#B4F2EA", "#2A8FA5", "#1F6F84"],
];
const shop =
  ([wall, light, dark]: (typeof colours)[number]) =>
  (): Drawing => {
    // An odd number of flaps, so the awning begins and ends with the coloured one.
    const [n, y] = [7, 34];
    const s = SHOP / n;
    // Half an ellipse back to the left, as wide as a flap and 0.42 of that deep, so about 43 by
    // 18; sweeping this way, it hangs down.
    const arc = `a${s / 2} ${s * 0.42} 0 0 1 ${-s} 0Z`;
    const flap = (i: number) => `M${i * s} ${y}h${s}v34${arc}`;
    const all = Array.from({ length: n }, (_, i) => i);
    // The window comes first and the awning over it. All flaps are outlined before any is filled,
    // otherwise an outline would cut into its neighbour. The dark hem starts 28 down and goes 6
    // straight, which is the flap's 34, so both end in the same curve. The box is 4 wider on both
    // sides for half of the 8 wide outline.
    return {
      svg:
        rect(14, HIGH - 12, SHOP - 20, 14, 7, C.ink, 0.25) +
        rect(8, 40, SHOP - 16, HIGH - 44, 16, C.ink) +
        rect(13, 45, SHOP - 26, HIGH - 54, 12, mix(wall, C.ink, 0.2)) +
        rect(13, 45, 10, HIGH - 54, 5, C.white, 0.3) +
        rect(26, 56, SHOP - 52, 168, 12, C.ink) +
        clip(
          rect(31, 61, SHOP - 62, 158, 8, "#000"),
          rect(0, 0, SHOP, HIGH, 0, wall) + rays(SHOP / 2, 150, 300, mix(wall, C.white, 0.45), { count: 14 }),
        ) +
        all
          .map((i) => path(flap(i), C.ink, { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }))
          .join("") +
        all
          .map(
            (i) =>
              path(flap(i), i % 2 ? "#FFF9EA" : light) +
              path(`M${i * s} ${y + 28}h${s}v6${arc}`, i % 2 ? "#EBD6AC" : dark),
          )
          .join("") +
        rect(0, y, SHOP, 6, 0, C.white, 0.35),
      x: -4,
      w: SHOP + 8,
      h: HIGH + 6,
    };
  };
/** Nobody is there; it hangs below the awning. */
const shutter = (): Drawing => ({
  svg:
    rect(0, 0, 238, 134, 6, C.ink) +
    rect(4, 0, 230, 130, 4, "#C9B79A") +
    [0, 1, 2, 3, 4]
      .map((i) => rect(4, 26 * i, 230, 6, 0, "#A8957A") + rect(4, 26 * i + 6, 230, 5, 0, "#DDCFB6"))
      .join("") +
    at(119, 66, emoji("zzz", 74, 4), { turn: -8 }),
  w: 238,
  h: 134,
});
/** What lies on the sill stands before whoever looks out. */
const sill = (): Drawing => ({ svg: slab(0, 0, 96, 84, 14, "#FFF4DC", 6), w: 96, h: 84, slice: [24, 24, 24, 28] });

const thief = foe("raccoon", 670, 26, 0.54) + at(670, -62, emoji("trophy", 50, 4), { turn: -14 });

/**
 * The pieces fit by their ends: `first` leaves at the right, `back` comes in there and leaves at
 * the left, `last` comes in at the left and runs out of the picture. `down` is a straight piece as
 * wide as the road's ink, 88.
 */
export default {
  "tex/streets/first": band(`M-60 ${MIDDLE}${downRight}`, hero("courier", 636, 64, 0.62, { motion: "walk", frame: 1 })),
  "tex/streets/back": band(`${fromRight}${downLeft}`, thief),
  "tex/streets/last": band(`${fromLeft}H${W + 60}`),
  "tex/streets/down": (): Drawing => ({
    svg: at(44, 0, road("M0 -24V120")),
    w: 88,
    h: 96,
    drawn: { x: -10, y: -40, w: 120, h: 180 },
  }),
  "tex/streets/pavement": pavement,
  ...Object.fromEntries(colours.map((own, i) => [`tex/streets/shop${i + 1}`, shop(own)])),
  "tex/streets/sill": sill,
  "tex/streets/shutter": shutter,
} as Pictures;
