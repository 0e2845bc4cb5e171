// The guild's village: its houses with and without snow, and the pot in its middle.

import { steam } from "../arena/steamers";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { at, box, flat, oval, shape, spark, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { coinShape } from "../pieces/marks";
import { pill } from "../pieces/surfaces";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";
import { houses } from "../union/houses";

const house = (draw: (cold: boolean) => string, cold: boolean) => (): Drawing => ({
  svg: draw(cold),
  x: -150,
  y: -290,
  w: 310,
  h: 330,
});

/** One pot, two soups. */
const soups = flat("M-110,-40H0Q34,-14 0,3T0,44H-110Z", "#FFF0C2") + stroke("M0,-40Q34,-14 0,3T0,44", 6, "#D9743A");
const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 3.5));
const pot = (): Drawing => ({
  svg:
    flat(oval(0, 82, 150, 34), "#B9722E", 0.4) +
    [-76, -28, 28, 76].map((x, i) => at(x, 96, 0, emoji("fire", 52 + (i % 2) * 8, 4))).join("") +
    shape("M-118,0V30C-112,70 -70,88 0,88C70,88 112,70 118,30V0Z", "#D9743A", {
      line: 7,
      dark: [12, 10],
      light: [6, 2],
      inside: stroke("M-124,34Q0,92 124,34", 8, "#F3A05C"),
    }) +
    [-1, 1]
      .map((k) => {
        const ear = `M${k * 116},14q${k * 30},-2 ${k * 26},22t${-k * 32},12`;
        return stroke(ear, 15) + stroke(ear, 5, "#F3A05C");
      })
      .join("") +
    shape(oval(0, 0, 118, 42), "#F3A05C", { line: 7, plain: true }) +
    shape(oval(0, 3, 102, 33), "#F0584C", { line: 5, plain: true, inside: soups }) +
    thing("dumpling", -52, -6, 40, -12) +
    thing("fried-shrimp", 54, -2, 46, 20) +
    thing("ear-of-corn", -12, 14, 34, 60) +
    thing("broccoli", 22, -16, 30) +
    spark(-126, 78, 9, "#FFF9D0") +
    spark(132, 66, 11, "#FFF9D0"),
  x: -170,
  y: -60,
  w: 340,
  h: 200,
});

/** A cook like any other. */
const hat =
  shape("M-36,-24C-66,-48 -52,-86 -28,-78C-18,-98 20,-98 28,-80C54,-84 62,-48 36,-24Z", "#FFFFFF", {
    inside: stroke("M-14,-30V-52M12,-30V-54", 4, "#D8C7D6"),
  }) + shape("M-38,-34Q0,-42 38,-34V-18Q0,-27 -38,-18Z", "#F0433A", { dark: [2, 2] });
const beard = shape(
  "M0,0Q14,-10 34,-2Q42,0 46,-10Q50,14 22,16Q8,16 0,8Q-8,16 -22,16Q-50,14 -46,-10Q-42,0 -34,-2Q-14,-10 0,0Z",
  "#7C4519",
  { line: 5, dark: [2, 3] },
);
const cook = (): Drawing => ({
  svg: at(
    0,
    0,
    0,
    drawCreature(raccoon, resting, "front", false) + at(2, -120, -4, hat, 0.96) + at(1, -92, 3, beard, 0.72),
    0.92,
  ),
  x: -100,
  y: -220,
  w: 200,
  h: 230,
});
const guard = (): Drawing => ({
  svg: at(0, 0, 0, drawCreature(pigeon, { ...resting, open: 1 }, "side", false), 0.46, -0.46),
  x: -70,
  y: -90,
  w: 140,
  h: 100,
});
const envelope = (): Drawing => ({
  svg: at(
    0,
    0,
    -6,
    shape(box(-22, -29, 44, 58, 6), "#F0433A", { line: 4, dark: [3, 3], light: [2, 2] }) +
      stroke("M-22,-18L0,-2L22,-18", 4) +
      at(0, 3, 0, coinShape(12)),
  ),
  x: -36,
  y: -36,
  w: 72,
  h: 72,
});

/** What falls from the sky, by area; in the south it is sunlight. */
const falling =
  (svg: string): (() => Drawing) =>
  () => ({ svg, x: -16, y: -16, w: 32, h: 32 });

export default {
  "tex/union/falls/1": falling(emoji("cherry-blossom", 26, 2)),
  "tex/union/falls/2": falling(emoji("maple-leaf", 28, 2)),
  "tex/union/falls/4": falling(flat(oval(0, 0, 7), "#FFFFFF")),
  ...Object.fromEntries(
    houses.flatMap((draw, i) => [
      [`tex/union/house/${i + 1}`, house(draw, false)],
      [`tex/union/cold/${i + 1}`, house(draw, true)],
    ]),
  ),
  "tex/union/pot": pot,
  "tex/union/steam": () => ({ svg: steam(0, 0), x: -40, y: -70, w: 100, h: 100 }),
  "tex/union/cook": cook,
  "tex/union/guard": guard,
  "tex/union/sign": () => picture(emoji("construction", 72), 72),
  "tex/union/envelope": envelope,
  "tex/union/guilds": () => picture(emoji("clipboard", 72), 72),
  "tex/union/plate": () => pill(40, "#FFF4DC", { r: 12, outline: 4 }),
  "tex/union/plateOff": () => pill(40, "#DCD5C8", { r: 12, outline: 4 }),
} satisfies Pictures;
