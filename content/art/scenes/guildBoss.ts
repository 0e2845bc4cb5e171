// The guild boss in the big rice cooker. A sushi belt brings the next one when this one falls.
import { catlord } from "../characters/bosses/catlord";
import { claw } from "../characters/bosses/claw";
import { digger } from "../characters/bosses/digger";
import type { Act, Creature } from "../characters/creature";
import { boxer } from "../characters/heroes/boxer";
import { cook } from "../characters/heroes/cook";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { digit, text } from "../text";

const W = 720;
const plain = (colour: string) => (): Drawing => ({ svg: flat("M0,0H16V16H0Z", colour), w: 16, h: 16 });

// ---- the cooker from inside: its marks count cups
const cups = [
  ["4", 308],
  ["3", 540],
] as const;
const pot = (): Drawing => ({
  svg:
    flat(`M0,0H${W}V680H0Z`, "#8A94B8") +
    rays(360, 400, 20, "#97A1C4", 1, 1000, 0.3) +
    cups
      .map(
        ([n, y]) =>
          stroke(`M${W - 14},${y}h-46M${W - 14},${y - 46}h-26M${W - 14},${y + 46}h-26`, 6, "#C9D0E6") +
          at(W - 80, y, 0, text(n, { size: 34, fill: "#C9D0E6", face: digit })),
      )
      .join("") +
    flat(oval(360, 400, 262), "#F4DDB4") +
    rays(360, 400, 18, "#FFEFCF", 1, 262),
  w: W,
  h: 680,
});
const grain = (x: number, y: number, turn: number) =>
  at(x, y, turn, flat(oval(0, 0, 9, 4), "#FFFFFF") + stroke("M-5,3q5,2 10,0", 2, "#D9CFC0"));
/** Rice in heaps; below its picture the colour goes on. */
const rice = (colour: string, seed: number, wave: number) => (): Drawing => {
  const crest = Array.from({ length: 8 }, (_, i) => `q48,${i % 2 ? wave : -wave} 96,0`).join("");
  return {
    svg: shape(`M-20,180V24${crest}V180Z`, colour, {
      line: 5,
      plain: true,
      inside: Array.from({ length: 40 }, (_, i) =>
        grain((i * 83 + seed) % 730, 42 + ((i * 47 + seed) % 76), (i * 53) % 180),
      ).join(""),
    }),
    w: W,
    h: 130,
  };
};

// ---- the belt
const belt = (): Drawing => ({
  svg:
    flat("M0,0H48V140H0Z", INK) +
    flat("M0,6H48V134H0Z", "#3E4668") +
    flat("M0,6H48V12H0Z", "#6B749C") +
    flat("M0,124H48V134H0Z", "#2F3652") +
    stroke("M24,22V112", 4, "#2F3652"),
  w: 48,
  h: 140,
});
const plate = (): Drawing => ({
  svg:
    flat(oval(70, 34, 62, 16), INK, 0.25) +
    shape(oval(70, 28, 62, 17), "#5AA9F2", { line: 5, dark: [2, 4] }) +
    flat(oval(70, 24, 46, 10), "#FFFFFF"),
  w: 140,
  h: 54,
});
const cloche = (): Drawing => ({
  svg:
    shape("M-46,2C-46,-44 -24,-62 0,-62C24,-62 46,-44 46,2Q0,14 -46,2Z", "#D5DEE6", {
      line: 5,
      dark: [5, 5],
      light: [4, 4],
    }) +
    shape(oval(0, -66, 8), "#F2A01F", { line: 5, plain: true }) +
    stroke("M-28,-20Q-24,-42 -8,-48", 6, "#FFFFFF"),
  x: -54,
  y: -80,
  w: 108,
  h: 96,
});
const cross = (): Drawing => ({
  svg: stroke("M12,12L64,56M64,12L12,56", 15) + stroke("M12,12L64,56M64,12L12,56", 7, "#F0584C"),
  w: 76,
  h: 68,
});
const light = (): Drawing => ({
  svg: flat(oval(84, 84, 84), "#FFE483") + rays(84, 84, 14, "#FFF6D0", 1, 82),
  w: 168,
  h: 168,
});

// ---- who is in it; the ground between their feet is the middle of the lower edge
const [BOSS_W, BOSS_H] = [440, 440];
const plaster = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    turn,
    shape(box(-26, -9, 52, 18, 9), "#F6C79A", { line: 4, plain: true }) +
      flat(box(-9, -7, 18, 14, 2), "#FFE9CF") +
      [-4, 4].map((v) => flat(oval(v, 0, 1.8), "#C98845")).join(""),
  );
type Plasters = readonly [number, number, number][];
const bosses: { [name: string]: readonly [Creature, size: number, Plasters] } = {
  catlord: [
    catlord,
    1.14,
    [
      [-70, -190, -24],
      [84, -120, 74],
    ],
  ],
  claw: [
    claw,
    1.14,
    [
      [-64, -90, -24],
      [102, -130, 74],
    ],
  ],
  digger: [
    digger,
    1.14,
    [
      [-60, -150, -24],
      [90, -110, 74],
    ],
  ],
};
const inCooker =
  (name: string, act: Partial<Act>, hurt = false) =>
  (): Drawing => {
    const [creature, size, plasters] = bosses[name]!;
    return {
      svg: beast(creature, [0, 0, size], act, "front") + (hurt ? plasters.map((one) => plaster(...one)).join("") : ""),
      x: -BOSS_W / 2,
      y: -BOSS_H + 20,
      w: BOSS_W,
      h: BOSS_H,
    };
  };
const tired = (): Drawing => ({
  svg: who(boxer, [110, 236, 1.2], { near: [6, 10], far: [26, 6], lean: 16, head: 8 }, { mouth: "o", eyes: "sleepy" }),
  w: 230,
  h: 240,
});
const ready = (): Drawing => ({
  svg: who(
    cook,
    [110, 276, 1.18],
    { near: [-150, -20], far: [50, 40], tool: 8 },
    { mouth: "big" },
    { flip: true, yaw: 4 },
  ),
  w: 200,
  h: 280,
});
const sign = (): Drawing => ({
  svg: stroke("M-52,-26L0,-62L52,-26", 5) + shape(box(-88, -30, 176, 70, 8), "#FFF4DC", { line: 5, dark: [3, 4] }),
  x: -94,
  y: -68,
  w: 188,
  h: 116,
});
/** When the last one has fallen: a plate, some grains, and a crown that nobody wanted. */
const eaten = (): Drawing => ({
  svg:
    flat(oval(0, -4, 186, 40), INK, 0.2) +
    shape(oval(0, -26, 180, 44), "#5AA9F2", { line: 6, dark: [4, 8] }) +
    shape(oval(0, -36, 136, 28), "#FFFFFF", { line: 4, plain: true }) +
    [-84, -52, 70, 94, 40].map((x, i) => grain(x, -34 + (i % 3) * 6, i * 47)).join("") +
    at(
      6,
      -46,
      -14,
      shape("M-52,0L-62,-46L-30,-26L0,-62L30,-26L62,-46L52,0Q0,12 -52,0Z", "#FFC629", { dark: [5, 4], light: [4, 3] }),
    ),
  x: -BOSS_W / 2,
  y: -BOSS_H + 20,
  w: BOSS_W,
  h: BOSS_H,
});
const drop = (): Drawing => ({
  svg: shape("M14,4Q28,26 14,34Q0,26 14,4Z", "#7CC8F5", { line: 4, dark: [2, 2] }),
  w: 28,
  h: 40,
});
/** For the job and the camp that fight better; code gives it their colours. */
const badge = (): Drawing => ({ svg: shape(oval(24, 24, 21), "#FFFFFF", { line: 5, plain: true }), w: 48, h: 48 });

export default {
  "tex/cooker/wall": plain("#8A94B8"),
  "tex/cooker/pot": pot,
  "tex/cooker/riceFar": rice("#F1EADF", 20, 16),
  "tex/cooker/rice": rice("#FFFBF2", 0, 20),
  "tex/cooker/below": plain("#FFFBF2"),
  "tex/cooker/belt": belt,
  "tex/cooker/plate": plate,
  "tex/cooker/cloche": cloche,
  "tex/cooker/cross": cross,
  "tex/cooker/light": light,
  "tex/cooker/tired": tired,
  "tex/cooker/ready": ready,
  "tex/cooker/sign": sign,
  "tex/cooker/drop": drop,
  "tex/cooker/eaten": eaten,
  "tex/cooker/badge": badge,
  ...Object.fromEntries(
    Object.keys(bosses).flatMap((name) => [
      [`tex/cooker/boss/${name}`, inCooker(name, { open: 0.2 })],
      [`tex/cooker/hurt/${name}`, inCooker(name, { lean: 6, open: 0.25, mood: "hurt" }, true)],
    ]),
  ),
} satisfies Pictures;
