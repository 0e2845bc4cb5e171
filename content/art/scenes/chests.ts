// The stall where chests are opened: the chests themselves, who looks on, and what flies about.
import { box, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { type Chest, chests, closed, sneezing, standing } from "../chests/boxes";
import { crowd, flyingCat, sleepingCat } from "../chests/crowd";
import { cup, cupFront, tea } from "../chests/cup";
import type { Mood } from "../chests/faces";
import { corn } from "../chests/popcorn";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, type Drawing, rect } from "../svg";
import { emoji, picture } from "../symbols";

/**
 * One scale serves the chests and the sleeping cat, so the cat keeps its proportion to the chest
 * it lies on. `bed` also multiplies by it to get the picture's height from the chest's own units:
 * if `chest.bed` were -100, that is 1.9 * 112 = 212.8, rounded to 213.
 */
const LARGE = 1.9;

/** Cut off where the cat lies, so that it fits on any of them. */
const bed = (chest: Chest, mood: Mood): Drawing => ({
  ...standing(closed(chest, mood), 300, Math.round(LARGE * (12 - chest.bed)), LARGE),
  drawn: { x: 0, y: -100, w: 300, h: 400 },
});
/** On the counter, awake and asleep; after the sneeze without its lid, which flies with the cat. */
const kind = (name: string, chest: Chest): Pictures => ({
  // Awake and asleep both take their size from `chest.bed` and not from the mood, so one can
  // replace the other without a jump.
  [`tex/ui/main/${name}Chest`]: () => bed(chest, "awake"),
  [`tex/ui/main/${name}ChestAsleep`]: () => bed(chest, "sleep"),
  [`tex/ui/main/${name}ChestOpen`]: () => standing(sneezing(chest), 300, 400, LARGE),
  // Moving the lid by `-chest.top` brings the height `chest.top` to 0 in the cat's drawing, so
  // lids of tall and low chests meet the cat at the same spot.
  [`tex/ui/main/${name}ChestLid`]: () => ({
    svg: at(130, 160, flyingCat(at(0, -chest.top, chest.lid)), { scale: 1.3 }),
    w: 260,
    h: 230,
  }),
});

/**
 * Neighbours overlap, and the later one is drawn on top: the first ends at -24 + 130 = 106, the
 * second starts at 96. Between 206 and 530 the middle stays free.
 */
const HOUSES = [
  { x: -24, w: 130, top: 0, wall: "#2E93AE", window: "#48ABC4" },
  { x: 96, w: 110, top: 80, wall: "#3AA0BA", window: "#55B7CE" },
  { x: 530, w: 110, top: 60, wall: "#3AA0BA", window: "#55B7CE" },
  { x: 620, w: 140, top: -20, wall: "#2E93AE", window: "#48ABC4" },
];
const windows = [0, 1, 2, 3, 4, 5, 6, 7];
const houses = (): Drawing => ({
  svg: HOUSES.map(
    ({ x, w, top, wall, window }) =>
      flat(`M${x},400V${top + 40}h${w}V400Z`, wall) +
      flat(box(x - 6, top + 30, w + 12, 16, 6), wall) +
      windows
        .map((i) => {
          const lit = i % 3 === 1;
          // Two columns by `i % 2`, four rows by `i / 2`. Window 5 of the house at 96 (w 110, top
          // 80) is in column 1, row 2: x = 96 + 55 - 38 + 46 = 159, y = 80 + 70 + 124 = 274.
          const place = box(x + w / 2 - 38 + (i % 2) * 46, top + 70 + Math.floor(i / 2) * 62, 28, 36, 5);
          return flat(place, lit ? "#FFE9A8" : window, lit ? 0.8 : 0.6);
        })
        .join(""),
  ).join(""),
  w: 720,
  h: 400,
  drawn: { x: -40, y: 0, w: 810, h: 400 },
});

const bulbs = ["#F0433A", "#FFC629", "#5CC84B"];
const lanterns = (): Drawing => ({
  svg:
    stroke("M-10,6Q360,46 730,6", 4) +
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((i) => {
        const t = (i + 0.5) / 8;
        const lamp =
          stroke("M0,0V10", 4) +
          shape(oval(0, 25, 16, 15), bulbs[i % 3]!, { line: 5, dark: [3, 3] }) +
          stroke("M-7,11H7M-6,39H6", 5);
        // The height follows the string's own curve: from 6 over a control point at 46 back to 6
        // gives 6 + 80t(1 - t), which is 26 in the middle. Change the string and this has to
        // change with it.
        return at(t * 720, 6 + 80 * t * (1 - t), lamp);
      })
      .join(""),
  w: 720,
  h: 76,
  drawn: { x: -12, y: 0, w: 744, h: 76 },
});

/** A comic burst to write on. */
const boom = (): Drawing => {
  const points = Array.from({ length: 26 }, (_, i) => {
    const a = (i * Math.PI) / 13 - 1.5;
    // Odd points lie inward at 0.74, even ones take one of four lengths in turn, which makes 13
    // uneven spikes. `i / 2` is a whole number for even `i` alone, so the parity test must come
    // first.
    const far = i % 2 ? 0.74 : [1, 1.12, 0.95, 1.06][(i / 2) % 4]!;
    return `${(150 * far * Math.cos(a)).toFixed(1)},${(60 * far * Math.sin(a)).toFixed(1)}`;
  });
  const burst = `M${points.join("L")}Z`;
  // The line goes below the fill, so just its outer half shows. The longest spike, 150 * 1.12 =
  // 168 plus 5 of line, still fits the 180 on either side.
  return {
    svg: at(180, 75, stroke(burst, 10) + flat(burst, "#FF8A2B") + at(0, 0, flat(burst, "#FFB03A"), { scale: 0.84 })),
    w: 360,
    h: 150,
  };
};
const flash = (): Drawing => ({
  svg: at(160, 160, flat(starPath(0, 0, 156, 15, 0.66), "#FFE27A") + flat(starPath(0, 2, 118, 15, 0.7), "#FFF6CC")),
  w: 320,
  h: 320,
});

/** Light around the chest; it turns. */
const beams = (): Drawing => ({ svg: rays(220, 220, 218, "#54B8D1", { count: 12 }), w: 440, h: 440 });

/** A full umbrella needs more room. */
const widths: { [name: string]: number } = { dotHappy: 440 };
const person = (name: string, draw: () => string) => () => standing(draw(), widths[name] ?? 350, 440, 1.4);
/**
 * Later entries win where names are equal: someone in `crowd` called `cup` or `sky` would be
 * replaced by the fixed picture further down, without an error.
 */
export default {
  ...Object.assign({}, ...Object.entries(chests).map(([name, chest]) => kind(name, chest))),
  ...Object.fromEntries(Object.entries(crowd).map(([name, draw]) => [`tex/ui/chests/${name}`, person(name, draw)])),
  "tex/ui/chests/sky": () => ({ svg: rect(0, 0, 16, 16, 0, "#3FA7C2"), w: 16, h: 16, slice: [4, 4, 4, 4] }),
  "tex/ui/chests/floor": () => ({
    svg: rect(0, 0, 16, 32, 0, "#EED9AE") + rect(0, 0, 16, 8, 0, "#FFF1CF"),
    w: 16,
    h: 32,
    slice: [4, 12, 4, 4],
  }),
  "tex/ui/chests/cat": () => standing(sleepingCat(), 300, 170, LARGE),
  "tex/ui/chests/jobs": () => picture(emoji("briefcase", 72), 72),
  "tex/ui/chests/wonders": () => picture(emoji("crystal-ball", 72), 72),
  "tex/ui/chests/rides": () => picture(emoji("motor-scooter", 72), 72),
  "tex/ui/chests/rays": beams,
  "tex/ui/chests/houses": houses,
  "tex/ui/chests/lanterns": lanterns,
  "tex/ui/chests/boom": boom,
  "tex/ui/chests/flash": flash,
  "tex/ui/chests/corn": () => ({ svg: corn(26, 26), w: 52, h: 52 }),
  "tex/ui/chests/cup": cup,
  "tex/ui/chests/tea": tea,
  "tex/ui/chests/cupFront": cupFront,
} satisfies Pictures;
