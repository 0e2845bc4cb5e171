// A letter that wants an answer. The pigeon brought it, and follows the crumbs to whatever it is about.
import { freezer } from "../characters/enemies/freezer";
import { pigeon } from "../characters/enemies/pigeon";
import { beast, thing } from "../characters/placed";
import { at, box, curls, flat, INK, shape } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Name } from "../streamers/people";
import type { Drawing } from "../svg";
import { picture } from "../symbols";
import chat from "./chat";

/**
 * Builds the pictures for a letter and its answer: striped edges, a stretchable sheet, the street
 * with crumbs, the pigeon, and one subject for each writer. The functions in the export make their
 * drawings on request, while the subjects are made once at load and only wrapped by the last
 * entries. Two chat bubbles are reused under letter names, so a change in the chat scene shows
 * here too.
 */
const W = 720;
const STRIPE = 30;
/** The edge of a letter from far away: stretched between its corners, so it is striped along each side by itself. */
const stripes = (wide: boolean) => (): Drawing => {
  const long = 4 * STRIPE;
  // The colours repeat after four stripes, 4 * 30 = 120, the length of the picture. The slant
  // leaves the lower right corner open: the fourth stripe ends at 103 there, and the fifth, red
  // like the first, fills 103 to 120 so that copies join up.
  const svg = ["#F0584C", "#FFFDF5", "#5AA9F2", "#FFFDF5", "#F0584C"]
    .map((c, i) => flat(`M${i * STRIPE - 17},17l17,-17h${STRIPE}l-17,17Z`, c))
    .join("");
  return wide
    ? { svg, w: long, h: 17, drawn: { x: -20, y: 0, w: long + 60, h: 17 } }
    : { svg: at(17, 0, 90, svg), w: 17, h: long, drawn: { x: 0, y: -20, w: 17, h: long + 60 } };
};
/**
 * The inner panel's round corners end 38 from the top and sides but 48 from the bottom, as the
 * shadow adds height. The slice of 44 and 54 keeps them out of the stretched middle.
 */
const sheet = (): Drawing => ({
  svg:
    flat(box(0, 8, 120, 120, 26), INK, 0.28) +
    shape(box(4, 4, 112, 112, 24), "#FFFDF5", { line: 7, plain: true }) +
    flat(box(24, 24, 72, 72, 14), "#FFF4DC"),
  w: 120,
  h: 130,
  slice: [44, 44, 44, 54],
});

const crumbs = [
  [300, 94, 20],
  [352, 100, 80],
  [410, 92, 10],
  [452, 102, 50],
  [498, 94, 110],
] as const;
const street = (): Drawing => ({
  svg:
    flat(`M0,10H${W}V220H0Z`, "#8C7FB8") +
    flat(`M0,0H${W}V14H0Z`, INK) +
    flat(`M0,3H${W}V11H0Z`, "#D4694A") +
    crumbs
      .map(([x, y, turn]) => at(x, y, turn, shape("M-9,-6L4,-9L10,3L-3,9Z", "#E9A04C", { line: 4, plain: true })))
      .join(""),
  w: W,
  h: 220,
});
const postman = (): Drawing => ({
  svg: beast(pigeon, 0, 0, 0.86, { open: 0.5, lean: 14 }, "side"),
  x: -80,
  y: -130,
  w: 190,
  h: 146,
});

/** What each of them writes about. */
const subjects: { [name in Name]: string } = {
  max: beast(freezer, 0, 56, 0.84, { open: 1 }),
  nate: thing("full-moon-face", 0, 0, 112, -6, 5),
  bea: thing("shopping-bags", 0, 0, 112, 6, 5),
  flossie: at(0, 0, 0, shape(curls(0, 0, 54, 38, 8), "#FFB3DC", { line: 6, dark: [5, 7] })),
  sid: thing("sun-with-face", 0, 0, 112, 8, 5),
  lilly: thing("hot-pepper", 0, 0, 108, 8, 5),
  pete: thing("ear", 0, 0, 104, 6, 5),
  gran: thing("yarn", 0, 0, 108, 0, 5),
  fox: thing("package", 0, 0, 112, -5, 5),
};

export default {
  "tex/letter/sheet": sheet,
  "tex/letter/across": stripes(true),
  "tex/letter/down": stripes(false),
  "tex/letter/street": street,
  "tex/letter/postman": postman,
  "tex/letter/seal": () => picture(thing("love-letter", 0, 0, 56, -8, 3), 64),
  "tex/letter/said": chat["tex/chat/talk"],
  "tex/letter/answered": chat["tex/chat/talkMine"],
  ...Object.fromEntries(
    Object.entries(subjects).map(([name, svg]) => [
      `tex/letter/about/${name}`,
      (): Drawing => ({ svg, x: -90, y: -90, w: 180, h: 160, drawn: { x: -100, y: -130, w: 200, h: 220 } }),
    ]),
  ),
} satisfies Pictures;
