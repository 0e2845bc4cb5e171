// Where treasures are found: shelves that race, the bang, and who stands around.

import { catlord } from "../characters/bosses/catlord";
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { granny } from "../characters/heroes/granny";
import { at, flat, oval, shape, stroke } from "../characters/shapes";
import { standing } from "../chests/boxes";
import { C, mix, qualities } from "../colours";
import type { Pictures } from "../pictures";
import { type Drawing, rect } from "../svg";
import { emoji, picture } from "../symbols";

/** In the dusk behind the light. */
const dusk = (colour: string) => mix(colour, "#2A1440", 0.5);
const [W, H, BOARD] = [180, 168, 24];
/** A place on the shelves between two posts; whoever stands in it comes on top. */
const place = (q: number) => (): Drawing => ({
  svg:
    rect(0, 0, W, H, 0, dusk(mix(qualities[q - 1]!.tile, "#5A3A5E", 0.3))) +
    rect(0, 0, W, 12, 0, C.ink, 0.25) +
    rect(0, H - BOARD, W, BOARD, 0, C.ink) +
    rect(0, H - BOARD + 4, W, BOARD - 8, 0, dusk("#C98845")) +
    rect(0, H - BOARD + 4, W, 5, 0, dusk("#EDB878")) +
    [0, W].map((x) => rect(x - 9, 0, 18, H, 0, C.ink) + rect(x - 5, 0, 10, H, 0, dusk("#A9682F"))).join(""),
  w: W,
  h: H,
});

/** Jagged, wider than high. */
const jagged = (rx: number, ry: number, rays: number, turn: number, deep = 0.78): string => {
  const corners = Array.from({ length: 2 * rays }, (_, i) => {
    const a = (i * Math.PI) / rays + turn;
    const q = i % 2 ? deep : 1 + 0.09 * Math.sin(1.7 * i + 1);
    return `${(rx * q * Math.cos(a)).toFixed(1)} ${(ry * q * Math.sin(a)).toFixed(1)}`;
  });
  return `M${corners.join("L")}Z`;
};
const burst = (): Drawing => ({
  svg:
    shape(jagged(220, 200, 17, 0.13), "#FF8A2B", { line: 6, plain: true }) +
    flat(jagged(193, 175, 17, 0.13), "#FFC629") +
    flat(jagged(154, 139, 17, 0.23), "#FFF0A6") +
    flat(oval(0, 12, 100), "#FFFDF0"),
  x: -250,
  y: -226,
  w: 500,
  h: 452,
});
const bang = (): Drawing => ({
  svg: shape(jagged(158, 70, 15, 0.1), "#FF8A2B", { line: 6, plain: true }) + flat(jagged(136, 58, 15, 0.1), "#F0433A"),
  x: -182,
  y: -84,
  w: 364,
  h: 168,
});
/** From above, half as large as it is shown. */
const light = (): Drawing => ({
  svg: flat("M125,0H235L350,440H10Z", "#FFE9A0", 0.22) + flat("M150,0H210L305,440H55Z", "#FFE9A0", 0.25),
  w: 360,
  h: 440,
});
const floor = (): Drawing => ({
  svg:
    rect(0, 0, 180, 120, 0, "#D9A066") +
    rect(0, 0, 180, 4, 0, C.ink) +
    rect(0, 4, 180, 10, 0, "#F0C48A") +
    stroke("M0,66H180M40,14V66M130,66V120", 3, "#BF8448", 0.7),
  w: 180,
  h: 120,
});
/** The air behind something fast. */
const streak = (): Drawing => ({ svg: stroke("M6,6V154", 8, "#FFFFFF", 0.55), w: 12, h: 160 });

/** A little film, and somebody pays for the next try. */
const video = () =>
  shape("M-30,-20Q-30,-26 -24,-26H24Q30,-26 30,-20V16Q30,22 24,22H-24Q-30,22 -30,16Z", "#5AA9F2", {
    line: 5,
    dark: [3, 3],
  }) + shape("M-9,-15L14,-2L-9,11Z", "#FFFFFF", { line: 4, plain: true });

const valuing = { mood: { mouth: "big", eyes: "happy" } } as const;
const thrown = { spoon: "spoon", fork: "fork-and-knife", tomato: "tomato", egg: "egg", garlic: "garlic" };

const own: Pictures = {
  ...Object.fromEntries([3, 4, 5, 6].map((q, i) => [`place${i + 1}`, place(q)])),
  burst,
  bang,
  light,
  floor,
  streak,
  granny: () => standing(drawPerson(granny, valuing, 30, false, true), 210, 330, 1.3),
  // He needs more room than there is.
  catlord: () => ({
    ...standing(at(0, 0, 0, drawCreature(catlord, resting, "front", false), 1, -1), 310, 300, 0.84),
    w: 258,
    drawn: { x: 0, y: 0, w: 310, h: 300 },
  }),
  video: () => picture(video(), 72),
  ...Object.fromEntries(
    Object.entries(thrown).map(([name, symbol]) => [name, () => picture(emoji(symbol, 64, 4), 64)]),
  ),
};
export default Object.fromEntries(Object.entries(own).map(([name, draw]) => [`tex/ui/appraisal/${name}`, draw]));
