// What the loading screen and the first dialogs need, and nothing more: the smallest bundle comes first.

import { heroes } from "./characters/cast";
import { popcornGun } from "./characters/guns/popcornGun";
import { near } from "./characters/portraits";
import { C } from "./colours";
import type { Pictures } from "./pictures";
import { stripes } from "./pieces/surfaces";
import { at, type Drawing, rect } from "./svg";
import { text } from "./text";

/** The name of the game over its awning. */
function logo(): Drawing {
  const [w, h] = [560, 236];
  const roof = stripes(
    0,
    ["red", "white", "red", "white", "red", "white", "red", "white", "red", "white", "red"],
    34,
    4,
  );
  const letters = [..."店长英雄"].map((char, i) =>
    at(
      -186 + i * 124,
      i % 2 ? 6 : -6,
      text(char, { size: 136, fill: C.ink, outline: C.ink, width: 28 }) +
        at(
          0,
          -5,
          text(char, {
            size: 136,
            fill: i < 2 ? "#FFFFFF" : "#FFC629",
            outline: i < 2 ? "#F0433A" : "#B4500A",
            width: 14,
          }),
        ),
      { turn: [-5, 3, -3, 5][i] },
    ),
  );
  return { svg: at(27, 0, roof) + at(w / 2, 136, letters.join("")), w, h };
}

/** The shop's people behind the gun. */
function team(): Drawing {
  const [w, h] = [680, 520];
  const who = (name: keyof typeof heroes, x: number, y: number, scale: number) =>
    at(x, y, near(heroes[name]), { scale });
  return {
    svg:
      `<ellipse cx="340" cy="486" rx="310" ry="30" fill="${C.ink}" fill-opacity=".2"/>` +
      at(340, 440, popcornGun.draw({ recoil: 0, mood: "calm" }, "upRight"), { scale: 0.92 }) +
      who("umbrella", 84, 470, 1) +
      who("fixer", 208, 490, 1.12) +
      who("magician", 612, 470, 1) +
      who("cook", 492, 490, 1.12),
    w,
    h,
  };
}

export const loading: Pictures = {
  "lc/logo": logo,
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
  "btn/main",
  "btn/mainDown",
  "btn/second",
  "btn/secondDown",
  "btn/close",
  "bar/troughL",
  "bar/mainL",
  "ctl/input",
  "pill/tip",
  "pill/night",
  "mark/dot",
  "mark/dotN",
  "icon/hourglass",
];
