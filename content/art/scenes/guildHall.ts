// The guild's hall is a steamer: who is here steams, who is away is cold, and whoever wants in lifts the lid.

import { steam } from "../arena/steamers";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Mood } from "../characters/head";
import { boba } from "../characters/heroes/boba";
import { cook } from "../characters/heroes/cook";
import { fixer } from "../characters/heroes/fixer";
import { melon } from "../characters/heroes/melon";
import { bare, type Person } from "../characters/person";
import { at, box, curls, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { someone } from "../hosts";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";

const [WOOD, DEEP, LIGHT] = ["#EDBE7C", "#C98D45", "#F4CC92"];

// ---- the lid
const [W, RIM, FLOOR] = [720, 262, 297];
const hand = (x: number, skin: string) =>
  at(
    x,
    RIM + 2,
    0,
    shape("M-13,-6Q-13,-14 -6,-14Q0,-17 6,-14Q13,-14 13,-6V6Q13,12 0,12Q-13,12 -13,6Z", skin, {
      line: 5,
      dark: [2, 3],
      light: [1, 1],
    }) + stroke("M-4,-2V8M5,-2V8", 3),
  );
const peek = (who: Person, x: number, mood: Mood) =>
  someone(bare(who), x, RIM + 72, 0.98, { near: [-10, 10], far: [10, 10], head: 4 }, { brow: "up", ...mood }, 20);
const guests = () =>
  peek(fixer, 96, { mouth: "big" }) +
  peek(melon, 236, { mouth: "big", eyes: "happy" }) +
  peek(boba, 376, { mouth: "o", eyes: "wide" });
const lid = at(
  0,
  0,
  -1.5,
  shape("M-30,70C120,118 600,118 750,70V-40H-30Z", "#D9A05B", {
    line: 7,
    dark: [0, 10],
    light: [0, 0],
    inside:
      Array.from({ length: 13 }, (_, i) =>
        stroke(`M${i * 64 - 20},-40Q${i * 64 + (i - 6) * 4},40 ${i * 64 - 20 + (i - 6) * 8},130`, 4, "#B97B36"),
      ).join("") +
      [0, 34].map((y) => stroke(`M-30,${y - 8}C120,${y + 40} 600,${y + 40} 750,${y - 8}`, 4, "#B97B36")).join("") +
      stroke("M-30,62C120,110 600,110 750,62", 12, LIGHT),
  }),
);
/** He does what he can to look steamed. */
const bun = at(
  0,
  0,
  -6,
  shape("M-40,12C-48,-22 -24,-46 0,-48C24,-46 48,-22 40,12Q0,26 -40,12Z", "#FFF6E4", { line: 5, dark: [6, 6] }) +
    stroke("M0,-46Q-5,-30 -16,-24M0,-46Q6,-32 15,-26M0,-46V-30", 3.5, "#D9B98A"),
);
const top = (isAsked: boolean) => (): Drawing => ({
  svg:
    flat(`M0,0H${W}V${RIM + 20}H0Z`, "#A9E4F4") +
    rays(300, 300, 560, "#C9F0F8", { count: 22 }) +
    flat(oval(230, 230, 230, 150), "#FFF3C9", 0.8) +
    (isAsked ? guests() : steam(120, 236, 1.2) + steam(330, 240, 1)) +
    steam(24, 196, 0.9) +
    at(634, RIM + 30, 0, drawCreature(pigeon, resting, "front", false), 0.94) +
    at(634, 152, 0, bun, 0.92) +
    lid +
    shape(`M-20,${RIM - 4}H740V${RIM + 34}H-20Z`, DEEP, { line: 6, dark: [0, 8], light: [0, 6] }) +
    (isAsked ? [58, 134, 198, 274, 338, 414].map((x, i) => hand(x, i < 2 ? "#E8A878" : "#FFD2A6")).join("") : ""),
  w: W,
  h: FLOOR,
});
/** Woven bamboo; it repeats. */
const wall = (): Drawing => ({
  svg:
    flat("M0,0H120V92H0Z", WOOD) +
    flat(box(3, 3, 114, 40, 8), LIGHT) +
    flat(`${box(-57, 49, 114, 40, 8)}${box(63, 49, 114, 40, 8)}`, LIGHT),
  w: 120,
  h: 92,
});

// ---- its people
const tray = (face: string, rim: string, slat: string) => (): Drawing => {
  const [w, h] = [688, 118];
  const slats = Array.from({ length: 29 }, (_, i) => `M${14 + i * 24},${h - 13}v16`).join("");
  return {
    svg:
      flat(box(3, 8, w - 6, h, 20), INK, 0.22) +
      shape(box(3, 3, w - 6, h - 3, 20), face, {
        line: 5,
        plain: true,
        inside:
          flat(`M0,${h - 15}h${w}v20h${-w}Z`, rim) +
          stroke(slats, 4, slat) +
          stroke(`M0,${h - 16}h${w}`, 4) +
          flat(`M0,0h${w}v10h${-w}Z`, "#FFFFFF", 0.7),
      }),
    w,
    h: h + 8,
  };
};
const puff = (): Drawing => ({
  svg: [
    [20, 36, 15, 11],
    [32, 18, 10, 8],
  ]
    .map(([x, y, rx, ry]) => shape(curls(x!, y!, rx!, ry!, 6, 0.6), "#FFFFFF", { line: 3.5, plain: true }))
    .join(""),
  w: 52,
  h: 54,
});
/** The higher the hat, the higher the title. */
const hats: Record<string, string> = {
  head:
    shape("M-19,-14C-34,-24 -34,-46 -19,-46C-15,-60 15,-60 19,-46C34,-46 34,-24 19,-14Z", "#FFFFFF", {
      line: 4,
      dark: [3, 3],
      inside: stroke("M-7,-18V-36M7,-18V-36", 3, "#D8C7D6"),
    }) + shape(box(-20, -16, 40, 15, 4), "#FFC629", { line: 4, dark: [2, 2] }),
  sous:
    shape("M-19,-12C-33,-18 -32,-36 -18,-36C-12,-44 12,-44 18,-36C32,-36 33,-18 19,-12Z", "#FFFFFF", {
      line: 4,
      dark: [3, 3],
    }) + shape(box(-20, -15, 40, 14, 4), "#F0584C", { line: 4, dark: [2, 2] }),
  cook:
    shape("M-24,-14Q-26,-32 0,-32Q26,-32 24,-14Z", "#FFFFFF", { line: 4, dark: [3, 3] }) +
    shape(box(-22, -16, 44, 14, 4), "#5AA9F2", { line: 4, dark: [2, 2] }),
  helper:
    shape("M-24,-4Q-26,-30 0,-30Q26,-30 24,-4Q0,-12 -24,-4Z", "#5CC84B", {
      line: 4,
      dark: [3, 3],
      inside: [-12, 0, 12].map((x) => flat(oval(x, -18, 3), "#FFFFFF")).join(""),
    }) + shape("M22,-8l14,-7l-3,12l5,9Z", "#5CC84B", { line: 4, dark: [1, 1] }),
  trial:
    shape("M-20,-2V-26Q-20,-32 -14,-32H14Q20,-32 20,-26V-2Z", "#C3CCD3", { line: 4, dark: [4, 3] }) +
    stroke("M-24,-4H24", 9) +
    stroke("M-23,-4H23", 3, "#EEF2F4") +
    stroke("M-20,-20H-34", 9) +
    stroke("M-22,-20H-33", 3, "#7C4519"),
};

// ---- the door
/** So wide is the sign that the pigeon holds up; its words stand on a sheet of their own. */
const atTheDoor =
  at(456, 626, 0, someone(bare(boba), 0, 0, 1.06, {}, { mouth: "big" }, 20), 1, -1) +
  someone(bare(fixer), 262, 626, 1.1, { far: [150, 10] }, { mouth: "big", brow: "up" }, 20) +
  someone(bare(melon), 360, 640, 1.2, { near: [-8, 16], far: [12, 16] }, { mouth: "big", eyes: "happy" }, 20);
/** Only a ball of thorns comes rolling by. */
const nobody =
  flat("M208,632V520Q300,470 400,506T512,488V632Z", "#B5DB8B") +
  flat("M300,632Q330,560 352,504L372,502Q400,570 440,632Z", "#F1DDB2") +
  at(
    318,
    588,
    0,
    shape(oval(0, 0, 32), "#C98D45", { line: 5, dark: [5, 5] }) +
      stroke("M-24,-10Q0,-28 22,-8M-26,8Q2,-12 26,10M-10,26Q8,4 12,-26M-20,18Q-2,26 22,14", 4, "#8A5A26") +
      stroke("M-70,-6h22M-76,10h28", 5, "#FFFFFF"),
  );
const door = (isEmpty: boolean) => (): Drawing => ({
  svg:
    flat("M0,0H720V640H0Z", LIGHT) +
    Array.from({ length: 14 }, (_, row) =>
      Array.from({ length: 7 }, (_, i) =>
        flat(box(i * 120 - (row % 2 ? 60 : 0) + 3, row * 46 + 3, 114, 40, 8), "#F8D8A6"),
      ).join(""),
    ).join("") +
    flat("M196,632V300A164,164 0 0 1 524,300V632Z", INK) +
    flat("M208,632V300A152,152 0 0 1 512,300V632Z", "#A9E4F4") +
    flat("M208,632V440Q300,410 360,432T512,420V632Z", "#FFFFFF") +
    (isEmpty ? nobody : atTheDoor) +
    stroke("M202,632V300A158,158 0 0 1 518,300V632", 34) +
    stroke("M202,632V300A158,158 0 0 1 518,300V632", 22, DEEP) +
    someone(
      cook,
      isEmpty ? 142 : 104,
      640,
      1.2,
      isEmpty ? {} : { near: [-160, -10], far: [50, 30], tool: 8 },
      isEmpty ? { mouth: "flat", brow: "worry" } : { mouth: "big" },
      20,
    ) +
    (isEmpty ? "" : at(626, 636, 0, drawCreature(pigeon, resting, "front", false), 1.06)) +
    shape("M-20,628H740V660H-20Z", DEEP, { line: 6, dark: [0, 8], light: [0, 5] }),
  w: W,
  h: 664,
});
/** An application with room for its photo. */
const letter = (): Drawing => ({
  svg:
    flat(box(3, 10, 666, 166, 10), INK, 0.25) +
    shape(box(3, 3, 666, 166, 10), "#FFFDF5", {
      line: 5,
      plain: true,
      inside: stroke("M158,72H440M158,134H440", 3, "#E6DCC6"),
    }) +
    at(82, 86, -3, shape(box(-60, -62, 120, 126, 6), "#FFFFFF", { line: 5, dark: [2, 3], light: [0, 0] })),
  w: 672,
  h: 180,
});
const clip = (): Drawing => ({
  svg: at(
    24,
    34,
    12,
    stroke("M-8,-12V22q0,10 9,10t9,-10V-14q0,-14 -14,-14t-14,14V18", 8) +
      stroke("M-8,-12V22q0,10 9,10t9,-10V-14q0,-14 -14,-14t-14,14V18", 3.5, "#C3CCD3"),
  ),
  w: 48,
  h: 76,
});
const symbol =
  (name: string, size = 72) =>
  (): Drawing => ({
    svg: emoji(name, size, 4),
    x: -size / 2,
    y: -size / 2,
    w: size,
    h: size,
  });

const sign = (d: string) => (): Drawing => ({ svg: stroke(d, 17) + stroke(d, 9, "#FFFFFF"), w: 72, h: 72 });
const dots = (): Drawing => ({
  svg: [16, 36, 56].map((x) => flat(oval(x, 37, 8), INK) + flat(oval(x, 36, 5.5), "#FFFFFF")).join(""),
  w: 72,
  h: 72,
});

export default {
  "tex/guildHall/asked": top(true),
  "tex/guildHall/quiet": top(false),
  "tex/guildHall/wall": wall,
  "tex/guildHall/tray": tray("#FFFBF0", DEEP, "#A86F2E"),
  "tex/guildHall/own": tray("#FFF0C2", DEEP, "#A86F2E"),
  "tex/guildHall/cold": tray("#E3E7E4", "#AEB4AC", "#8F968E"),
  "tex/guildHall/puff": puff,
  "tex/guildHall/flake": symbol("snowflake", 40),
  "tex/guildHall/cross": sign("M20,20L52,52M52,20L20,52"),
  "tex/guildHall/tick": sign("M17,38L31,53L56,20"),
  "tex/guildHall/dots": dots,
  "tex/guildHall/toolbox": symbol("toolbox"),
  "tex/guildHall/exit": symbol("door"),
  "tex/guildHall/bell": symbol("bellhop-bell"),
  "tex/guildHall/door": door(false),
  "tex/guildHall/doorEmpty": door(true),
  "tex/guildHall/letter": letter,
  "tex/guildHall/clip": clip,
  ...Object.fromEntries(
    Object.entries(hats).map(([name, svg]) => [
      `tex/union/hat/${name}`,
      (): Drawing => ({ svg, x: -40, y: -62, w: 80, h: 66 }),
    ]),
  ),
} satisfies Pictures;
