// What the loading screen and the first dialogs need, and nothing more: the smallest bundle comes first.

import { heroes } from "./characters/cast";
import { popcornGun } from "./characters/guns/popcornGun";
import { near } from "./characters/portraits";
import { spark } from "./characters/shapes";
import { C } from "./colours";
import type { Pictures } from "./pictures";
import { stripes } from "./pieces/surfaces";
import { at, type Drawing, rect } from "./svg";
import { text, textWidth } from "./text";
import { painted } from "./words";

/** Its two halves, in white and in yellow: one line in Chinese, two in Latin letters. */
const halves = [
  { fill: "#FFFFFF", outline: "#F0433A" },
  { fill: "#FFC629", outline: "#B4500A" },
];
/** A half in letters that dance a little, around its middle. */
function dancing(letters: string, half: number, size: number, turns: number[]): string {
  const widths = [...letters].map((char) => textWidth(char, size));
  let x = -widths.reduce((a, b) => a + b) / 2;
  return [...letters]
    .map((char, i) => {
      const back = text(char, { size, fill: C.ink, outline: C.ink, width: size * 0.2 });
      const front = text(char, { size, ...halves[half]!, width: size * 0.1 });
      x += widths[i]!;
      return at(x - widths[i]! / 2, i % 2 ? size / 22 : -size / 22, back + at(0, -size / 27, front), {
        turn: turns[i % turns.length],
      });
    })
    .join("");
}

/** The name of the game over its awning. */
function logo(): Drawing {
  const [w, h] = [560, 236];
  const roof = stripes(
    0,
    ["red", "white", "red", "white", "red", "white", "red", "white", "red", "white", "red"],
    34,
    4,
  );
  const name = painted("店长英雄");
  const [first, second] = name.split(" ");
  const letters = second
    ? at(0, -42, dancing(first!, 0, 104, [-4, 3])) + at(0, 41, dancing(second, 1, 104, [3, -3]))
    : at(-124, 0, dancing(name.slice(0, 2), 0, 136, [-5, 3])) + at(124, 0, dancing(name.slice(2), 1, 136, [-3, 5]));
  return { svg: at(27, 0, roof) + at(w / 2, 136, letters), w, h };
}

/** The shop's people around the gun, with room for every umbrella and wand. */
function team(): Drawing {
  const [w, h] = [720, 520];
  const who = (name: keyof typeof heroes, x: number, y: number, scale = 1) => at(x, y, near(heroes[name]), { scale });
  return {
    svg:
      `<ellipse cx="360" cy="486" rx="310" ry="30" fill="${C.ink}" fill-opacity=".2"/>` +
      at(360, 440, popcornGun.draw({ recoil: 0, mood: "calm" }, "upRight"), { scale: 0.92 }) +
      who("umbrella", 126, 470) +
      who("fixer", 240, 490, 1.12) +
      who("magician", 620, 470) +
      spark(694, 328, 18, "#FFE483") +
      who("cook", 504, 490, 1.12),
    w,
    h,
  };
}

export const nameOfTheGame: Pictures = { "lc/logo": logo };
export const loading: Pictures = {
  "lc/team": team,
  common_white1: () => ({ svg: rect(0, 0, 8, 8, 0, C.white), w: 8, h: 8, slice: [2, 2, 2, 2] }),
};

/** Pieces of the kit that the first dialogs are made of. They lie here instead of with the others. */
export const firstPieces: readonly string[] = [
  "panel/panel",
  "panel/sign",
  "panel/awning",
  "panel/awningL",
  "panel/awningR",
  "panel/shade",
  "panel/bubble",
  "panel/bubbleTailUp",
  "btn/main",
  "btn/mainDown",
  "btn/second",
  "btn/secondDown",
  "btn/sq/second",
  "btn/sq/secondDown",
  "btn/close",
  "bar/troughL",
  "bar/mainL",
  "ctl/input",
  "pill/tip",
  "pill/night",
  "mark/dot",
  "mark/dotN",
  "icon/hourglass",
  "icon/language",
];
