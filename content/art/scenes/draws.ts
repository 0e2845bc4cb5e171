// The job fair in the evening: stands with their lamps on, who waits there, and the cards.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { student } from "../characters/heroes/student";
import { at, box, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { standing } from "../chests/boxes";
import { strictCat } from "../chests/crowd";
import { card, door, type Light, leaf } from "../draws/cards";
import type { Pictures } from "../pictures";
import { type Drawing, rect } from "../svg";

/** What the light tells: the best that is among the cards. */
const lights: Record<string, Light> = {
  Blue: { bright: "#F2FAFF", beam: "#BFE0FF", wall: "#8EC2FA", person: "#1F4F8C" },
  Red: { bright: "#FFF3EE", beam: "#FFC9BD", wall: "#FF9C8A", person: "#8E1B14" },
  Orange: { bright: "#FFFBE6", beam: "#FFEFA6", wall: "#FFD95E", person: "#B8540C" },
};

/**
 * x is the left edge and w the full width. The insets are fixed while the awning scales with w, so
 * a narrow stand loses its opening first.
 */
const stand = (x: number, w: number): string => {
  // Four stripes fill the width exactly: 44 each for a stand of 176.
  const stripe = w / 4;
  // Each stripe hangs straight down to 56 and ends in half an ellipse as wide as itself. At 44
  // wide the curve adds about 18.5, so the hem ends near 74.5, just over the upper edge of the
  // opening at 74.
  const hem = [0, 1, 2, 3].map((i) =>
    flat(
      `M${x + i * stripe},10h${stripe}v46a${stripe / 2},${stripe * 0.42} 0 0 1 ${-stripe},0Z`,
      i % 2 ? "#7A62CC" : "#9C86E2",
    ),
  );
  // Painted from back to front: the dark body, the opening with its lit upper part, the counter
  // that covers the lower edge of the opening, and the awning last.
  return (
    flat(`M${x + 10},300V40h${w - 20}V300Z`, "#46338C") +
    flat(box(x + 24, 74, w - 48, 84, 8), "#8E6BD0") +
    flat(box(x + 24, 74, w - 48, 40, 8), "#A983E0") +
    flat(box(x + 4, 156, w - 8, 16, 6), "#6B54BA") +
    hem.join("")
  );
};
/**
 * Each stand goes 40 beyond its side of the 720: one begins at -40, the other ends at 760. The
 * area given as drawn is wider than the picture so that it holds both.
 */
const stands = (): Drawing => ({
  svg: stand(-40, 176) + stand(584, 176),
  w: 720,
  h: 300,
  drawn: { x: -40, y: 0, w: 810, h: 300 },
});

/**
 * Lamps pick by their number modulo 3, so 0, 1, 6 and 7 come out yellow, red, yellow, red.
 */
const bulbs = ["#FFC629", "#FF8F7F", "#6FD0F5"];
/**
 * Of eight even places along the cord only the two outer ones on each side have a lamp, and the
 * middle stays free.
 */
const lamps = (): Drawing => ({
  svg:
    stroke("M-10,6Q360,34 730,6", 4) +
    [0, 1, 6, 7]
      .map((i) => {
        // The middle of the lamp's eighth, as a share of the width: lamp 0 gets 0.0625 and hangs
        // at 45, lamp 7 gets 0.9375 and hangs at 675.
        const t = (i + 0.5) / 8;
        const lamp =
          stroke("M0,0V10", 4) +
          shape(oval(0, 25, 16, 15), bulbs[i % 3]!, { line: 5, dark: [3, 3] }) +
          stroke("M-7,11H7M-6,39H6", 5);
        // The height follows the cord. Its curve starts at 6 with a control point 28 lower, which
        // gives 6 + 2 · 28 · t · (1 - t). Lamp 0 hangs at about 9.3, and the middle would be at
        // 20. If the cord changes, the 56 has to change with it.
        return at(t * 720, 6 + 56 * t * (1 - t), 0, lamp);
      })
      .join(""),
  w: 720,
  h: 70,
  drawn: { x: -12, y: 0, w: 744, h: 70 },
});

/** Hat, moustache and tie: nobody would take it for a pigeon. */
const disguise =
  shape("M-26,-152Q-26,-184 2,-184Q30,-184 30,-152Z", "#6A5272", {
    dark: [4, 3],
    inside: flat("M-40,-162H40V-152H-40Z", "#F0433A"),
  }) +
  shape(box(-38, -156, 80, 12, 6), "#7D6486", { dark: [2, 2] }) +
  shape(
    "M2,-97Q-8,-106 -18,-99Q-30,-92 -36,-102Q-34,-82 -18,-84Q-6,-85 2,-92Q10,-85 22,-84Q38,-82 40,-102Q34,-92 22,-99Q12,-106 2,-97Z",
    "#5A3020",
    { line: 4, plain: true },
  ) +
  shape("M-7,-76H9L12,-68L1,-34L-10,-68Z", "#F0433A", { line: 4, dark: [2, 2] });

/** No pigeons, without a word. */
const noPigeons = (): string => {
  // The ring and its bar come after the bird, so they cross it out. The bar ends about 35 from the
  // centre, under the ring's radius of 36, and so runs into the ring. The disc reaches down to -54
  // and covers the top of the post at -66.
  const bird = "M-22,8Q-20,-14 -2,-14Q0,-26 12,-25Q20,-24 21,-17L29,-14L21,-11Q20,14 -2,15H-16L-32,20Z";
  return (
    stroke("M0,0V-66", 16) +
    stroke("M0,0V-66", 7, "#C98746") +
    at(
      0,
      -100,
      -5,
      shape(oval(0, 0, 46), "#FFF4DC", { dark: [4, 4] }) +
        flat(bird, "#6B7F9E") +
        stroke(oval(0, 0, 36), 9, "#F0433A") +
        stroke("M-25,-25L25,25", 9, "#F0433A"),
    )
  );
};

/**
 * The ribbons come first and the star hides where they begin. Around the centre at 52, 54 the
 * star's tips leave 4 at the sides, and the ribbons end at 116 of 120.
 */
const rosette = (): Drawing => ({
  svg: at(
    52,
    54,
    0,
    shape("M-26,18L-34,60L-18,52L-6,62L0,24ZM26,18L34,60L18,52L6,62L0,24Z", "#F0433A", { dark: [3, 3] }) +
      shape(starPath(0, 0, 48, 14, 0.86), "#FFC629", { dark: [5, 5] }) +
      shape(oval(0, 0, 32), "#FFF4DC", { line: 4.5, dark: [3, 3], light: [0, 0] }),
  ),
  w: 104,
  h: 120,
});

/**
 * The keys of lights end up in the names, as in tex/ui/draws/doorBlue, so renaming one renames its
 * picture. The guest's disguise is turned by 2 to go with the pigeon's lean of 2; change both
 * together.
 */
export default {
  "tex/ui/draws/floor": () => ({
    svg: rect(0, 0, 16, 32, 0, "#C9A6C8") + rect(0, 0, 16, 8, 0, "#E3C3DC"),
    w: 16,
    h: 32,
    slice: [4, 12, 4, 4],
  }),
  "tex/ui/draws/white": () => ({ svg: rect(0, 0, 16, 16, 0, "#FFFDF5"), w: 16, h: 16, slice: [4, 4, 4, 4] }),
  "tex/ui/draws/stands": stands,
  "tex/ui/draws/lamps": lamps,
  // White: it takes the colour of the light.
  "tex/ui/draws/burst": () => ({ svg: flat(starPath(160, 160, 158, 16, 0.72), "#FFFFFF"), w: 320, h: 320 }),
  "tex/ui/draws/card": card,
  ...Object.fromEntries(Object.entries(lights).map(([name, light]) => [`tex/ui/draws/door${name}`, () => door(light)])),
  "tex/ui/draws/leaf": leaf,
  "tex/ui/draws/yawn": () =>
    standing(
      drawPerson(student, { pose: { head: -4 }, mood: { eyes: "sleepy", mouth: "yawn" } }, yaws.stand, true, true),
      300,
      340,
      1.36,
    ),
  "tex/ui/draws/guest": () =>
    standing(
      drawCreature(pigeon, { ...resting, strike: 0.01, lean: 2 }, "front") + at(0, 0, 2, disguise),
      260,
      290,
      1.22,
    ),
  "tex/ui/draws/cat": () => standing(at(0, 0, 0, strictCat(), 1, -1), 260, 200, 1.4),
  "tex/ui/draws/noPigeons": () => standing(noPigeons(), 120, 190, 1),
  "tex/ui/draws/rosette": rosette,
} satisfies Pictures;
