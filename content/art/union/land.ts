// Where the houses of a village stand: hills, lanes and the place for the pot, in the season of its area.
import { at, box, flat, oval, type Point, stroke } from "../characters/shapes";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";

/** It goes on for `SIDE` to both sides of the screen, and its sky for `SKY` above it. */
const [W, H, SIDE, SKY] = [1124, 1560, 202, 60];

interface Season {
  sky: string;
  beams: string;
  /** The city behind. */
  city: string;
  /** From the farthest to the nearest. */
  hills: readonly [string, string, string, string];
  /**
   * One colour for three rims: on top of each hill, along the roads, and around the place for the
   * pot.
   */
  edge: string;
  path: string;
  steps: string;
  grass: string;
  /** What lies on the ground, and what stands at its sides. */
  strewn: readonly string[];
  /**
   * Handed out to the places in `beside` by index, starting over after the last: with five things,
   * the sixth place shows the first again.
   */
  things: readonly string[];
}
const seasons: readonly Season[] = [
  {
    sky: "#FFDDE9",
    beams: "#FFEAF2",
    city: "#F0B9CE",
    hills: ["#E2F3C4", "#D3ECAF", "#C4E49C", "#B5DB8B"],
    edge: "#F6FCE6",
    path: "#F1DDB2",
    steps: "#DCC18C",
    grass: "#8FBF62",
    strewn: ["cherry-blossom"],
    things: ["sailboat", "cherry-blossom", "blossom", "tulip", "anchor"],
  },
  {
    sky: "#FFE0B4",
    beams: "#FFEBCB",
    city: "#E8B184",
    hills: ["#F6D9A0", "#F1CB88", "#EABB74", "#E2AB64"],
    edge: "#FFF0CF",
    path: "#F3E0C0",
    steps: "#D9B78A",
    grass: "#C0813F",
    strewn: ["maple-leaf", "fallen-leaf"],
    things: ["mushroom", "maple-leaf", "deciduous-tree", "chestnut", "deciduous-tree"],
  },
  {
    sky: "#B7EAF6",
    beams: "#CCF2FA",
    city: "#8FCFE3",
    hills: ["#FBE6B0", "#F7DA9A", "#F2CD85", "#ECC074"],
    edge: "#FFF6DC",
    path: "#F6E3B4",
    steps: "#DDBF82",
    grass: "#D3A95C",
    strewn: ["spiral-shell"],
    things: ["palm-tree", "umbrella-on-ground", "crab", "coconut", "spiral-shell"],
  },
  {
    sky: "#D9CDF0",
    beams: "#E6DCF7",
    city: "#BFB2DE",
    hills: ["#EEF3FE", "#E2EAFB", "#D6E1F7", "#CAD8F3"],
    edge: "#FFFFFF",
    path: "#C9CBE8",
    steps: "#AEB6DA",
    grass: "#A9B9DE",
    strewn: [],
    things: ["evergreen-tree", "snowman", "evergreen-tree", "snow-capped-mountain", "evergreen-tree"],
  },
];

/**
 * T mirrors the control point, so a positive bend raises the left half and sinks the right one,
 * each by half its size: with 28, a hill at 400 runs between 386 and 414. The same form lies there
 * twice, the second 8 lower, which leaves the rim.
 */
const hill = (y: number, colour: string, bend: number, edge: string): string => {
  const [a, b, c] = [W / 4, W / 2, W];
  const top = (at: number) => `M0,${at}Q${a},${at - bend} ${b},${at}T${c},${at}V${H}H0Z`;
  return flat(top(y), edge) + flat(top(y + 8), colour);
};
/**
 * One for each of a season's `hills`. Each hill is filled down to the bottom of the picture, so a
 * nearer one has to be drawn after those behind it.
 */
const heights = [400, 600, 850, 1102];

const way = "M360,500C330,590 396,660 372,760C350,860 380,960 372,1060C362,1160 316,1250 360,1440";
/** Past the outer houses, out of the village. */
const lanes =
  "M-220,560Q0,520 112,546Q240,580 356,590M940,560Q740,520 612,546Q480,590 370,600M-220,790Q-40,780 114,800Q240,830 350,836M940,790Q760,780 606,800Q480,840 370,850" +
  "M-220,1090Q-20,1030 112,1052Q230,1090 366,1070M940,1090Q740,1030 612,1052Q480,1096 372,1090M-220,1330Q0,1290 112,1300Q230,1330 340,1310M940,1330Q740,1290 596,1300Q470,1340 350,1340";
const stones: Point[] = [
  [330, 650],
  [392, 700],
  [300, 1060],
  [420, 1110],
  [290, 1230],
  [440, 1300],
  [350, 1340],
  [372, 596],
];
/**
 * As for roads and stones, x counts from the left edge of the screen, which lies `SIDE` into the
 * picture: -120 comes out at 82.
 */
const tufts: Point[] = [
  [226, 620],
  [508, 600],
  [214, 848],
  [508, 1100],
  [222, 1096],
  [24, 846],
  [700, 860],
  [20, 1340],
  [700, 1120],
  [-90, 640],
  [800, 660],
  [-120, 1180],
  [830, 1190],
];
const tuft = ([x, y]: Point, colour: string) =>
  stroke(`M${x - 8},${y}q-2,-8 -6,-10M${x},${y}v-13M${x + 8},${y}q2,-8 6,-10`, 4, colour);
/** Beside the houses, where only those who look around come. */
const beside: Point[] = [
  [-108, 470],
  [832, 478],
  [-122, 716],
  [838, 730],
  [-104, 980],
  [826, 990],
  [-126, 1250],
  [836, 1262],
];
/** Where the pot stands. */
const POT: Point = [360, 858];

export function land(area: number): Drawing {
  // Areas count from 1 to 4; with any other number there is no season to take apart, and this
  // throws.
  const { sky, beams, city, hills, edge, path, steps, grass, strewn, things } = seasons[area - 1]!;
  // The foot is at 430 whatever the height, below the lowest dip of the first hill at 414, so no
  // gap opens under it. The windows end 118 below the roof, which fits the lowest house of 130.
  const house = (x: number, w: number, h: number) =>
    flat(box(x, 430 - h, w, h, 6), city) +
    [0, 1, 2, 3].map((i) => flat(box(x + 12, 446 - h + i * 30, w - 24, 12, 3), "#FFE9B8")).join("");
  // Widths go from 56 to 80, less than the 82 from one house to the next, so none overlap. House 1
  // is 80 wide and 210 high.
  const houses = Array.from({ length: 14 }, (_, i) =>
    house(-200 + i * 82, 56 + ((i * 7) % 4) * 8, 130 + ((i * 5) % 7) * 16),
  );
  // Remainders scatter the pieces, so each drawing comes out the same: piece 6 lies at -108, 656.
  // Where nothing is strewn the length is 0, and no symbol is looked up in the empty list.
  const litter = Array.from({ length: strewn.length ? 40 : 0 }, (_, i) => {
    const [x, y] = [-190 + ((i * 197) % 1100), 470 + ((i * 331) % 900)];
    return at(x, y, (i * 47) % 360, emoji(strewn[i % strewn.length]!, 22, 2));
  });
  // The opposite condition to `litter`: snow falls just where nothing is strewn.
  const flakes = Array.from({ length: strewn.length ? 0 : 70 }, (_, i) =>
    flat(oval(-196 + ((i * 197) % 1110), 130 + ((i * 331) % 1250), 3 + (i % 3) * 1.4), "#FFFFFF", 0.95),
  );
  const [px, py] = POT;
  // Houses have to come first: the list is cut at `houses.length` below, one part going behind the
  // hills and the rest in front. Both rims are stroked before both fills, so no rim crosses the
  // way where a lane joins it; 178 under 162 leaves 8 on each side.
  const placed = [
    ...houses,
    stroke(way, 178, edge) + stroke(lanes, 64, edge) + stroke(way, 162, path) + stroke(lanes, 48, path),
    // The only warm place.
    flat(oval(px, py + 78, 214, 106), edge),
    flat(oval(px, py + 78, 204, 96), "#F2B36B"),
    flat(oval(px, py + 80, 190, 84), "#FFD58E"),
    flat(oval(px, py + 82, 150, 62), "#FFE9B4"),
    ...stones.flatMap(([x, y]) => [0, 1, 2].map((i) => flat(oval(x + (i % 2) * 20, y + i * 18, 6, 8), steps))),
    ...tufts.map((place) => tuft(place, grass)),
    ...litter,
    ...beside.map(
      ([x, y], i) =>
        flat(oval(x + 4, y + 4, 46, 11), "#5A5F9A", 0.3) +
        at(x, y - 44, 0, emoji(things[i % things.length]!, 104, 4.5)),
    ),
    ...flakes,
    flat(oval(px, 772, 184), "#FFE9B4", 0.75),
    rays(px, 772, 184, "#FFF6D8", { count: 16 }),
  ];
  return {
    w: W,
    h: H + SKY,
    y: -SKY,
    svg:
      flat(`M0,${-SKY}H${W}V${H}H0Z`, sky) +
      rays(W / 2, 330, 1000, beams, { count: 22 }) +
      flat(oval(W / 2, 330, 190), "#FFF3E4", 0.7) +
      // The city stands behind the first hill.
      at(SIDE, 0, 0, placed.slice(0, houses.length).join("")) +
      heights.map((y, i) => hill(y, hills[i]!, i % 2 ? -22 : 28, edge)).join("") +
      at(SIDE, 0, 0, placed.slice(houses.length).join("")),
  };
}
