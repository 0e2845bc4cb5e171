// A breakthrough is a feast, and so is whoever joins: the fridge is back, and it has brought everything.
import { freezer } from "../characters/enemies/freezer";
import { pigeon } from "../characters/enemies/pigeon";
import { beast, rays, thing } from "../characters/placed";
import { at, box, flat, oval, shape, spark, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const W = 720;
const paints = ["#F0433A", "#FFC629", "#5CC84B", "#5AA9F2", "#FF9ADB", "#FFFFFF"];

const party = (): Drawing => ({
  svg:
    flat(`M0,0H${W}V980H0Z`, "#16646E") +
    rays(330, 470, 20, "#1F7F88", 1, 1500, 0.2) +
    flat(oval(330, 470, 370), "#FFD65A", 0.22) +
    flat(oval(330, 470, 300), "#FFE483", 0.3),
  w: W,
  h: 980,
});
/** Where the stage is small, more of its sides is seen. */
const SIDE = 290;
const bunting = (): Drawing => ({
  svg:
    stroke(`M${-SIDE - 20},-50Q360,170 ${W + SIDE + 20},-50`, 10) +
    Array.from({ length: 17 }, (_, i) => {
      const t = (i - 8) / 8;
      return at(
        360 + t * 610,
        60 - 96 * t * t,
        -t * 18,
        shape("M-24,0H24L0,46Z", paints[i % 5]!, { line: 5, dark: [3, 4] }),
      );
    }).join(""),
  x: -SIDE,
  y: -50,
  w: W + 2 * SIDE,
  h: 170,
  drawn: { x: -SIDE - 60, y: -80, w: W + 2 * SIDE + 120, h: 230 },
});
const confetti = (): Drawing => ({
  svg:
    Array.from({ length: 46 }, (_, i) =>
      at(
        (i * 173 + 31) % 712,
        6 + ((i * 97) % 640),
        i * 47,
        flat(i % 3 ? box(-9, -5, 18, 10, 3) : oval(0, 0, 7), paints[i % 6]!),
      ),
    ).join("") +
    spark(72, 330, 18, "#FFFDE8") +
    spark(640, 240, 16, "#FFFDE8"),
  w: W,
  h: 660,
});

const food: [name: string, x: number, y: number, size: number, turn: number][] = [
  ["shortcake", 62, 260, 104, 0],
  ["pizza", 160, 282, 92, -10],
  ["bubble-tea", 236, 262, 104, 0],
  ["hot-dog", 372, 286, 96, 8],
  ["dumpling", 454, 284, 82, 0],
];
const half = "C-20,-30 -62,-34 -58,0C-62,34 -20,30 -4,0Z";
const bow = at(
  604,
  68,
  -6,
  shape(`M-4,0${half}`, "#F0433A", { line: 6, dark: [4, 5], light: [2, 2] }) +
    shape("M4,0C20,-30 62,-34 58,0C62,34 20,30 4,0Z", "#F0433A", { line: 6, dark: [4, 5], light: [2, 2] }) +
    shape(oval(0, 0, 13, 14), "#FF8F7F", { line: 6, dark: [2, 3] }),
);
/** Its upper edge is at 300; the guests stand behind it. */
const table = (): Drawing => ({
  svg:
    beast(freezer, 604, 308, 1.5, { open: 1, lean: -4 }) +
    bow +
    flat(`M${-SIDE},330H${W + SIDE}V436H${-SIDE}Z`, "#0F4E57") +
    shape(`M${-SIDE - 20},300H${W + SIDE + 20}V380${"l-38,22l-38,-22".repeat(18)}Z`, "#FFF9EA", {
      line: 7,
      dark: [0, 8],
      light: [0, 5],
      inside: Array.from({ length: 19 }, (_, i) => flat(`M${i * 76 - 308},294h38v120h-38Z`, "#F0584C", 0.78)).join(""),
    }) +
    food.map(([name, x, y, size, turn]) => thing(name, x, y, size, turn, 4.5)).join("") +
    beast(pigeon, 660, 428, 0.9, { open: 1 }, "side", true),
  x: -SIDE,
  w: W + 2 * SIDE,
  h: 436,
  drawn: { x: -SIDE - 60, y: -20, w: W + 2 * SIDE + 120, h: 500 },
});

/** Under all of it, as far as the screen goes. */
const floor = (): Drawing => ({ svg: flat("M0,0H8V8H0Z", "#0F4E57"), w: 8, h: 8, slice: [2, 2, 2, 2] });

export const feast: Pictures = {
  "tex/streamers/feast/floor": floor,
  "tex/streamers/feast/party": party,
  "tex/streamers/feast/bunting": bunting,
  "tex/streamers/feast/confetti": confetti,
  "tex/streamers/feast/table": table,
};
