// The vault: the door is open, and the PIN has always been on the wall.
import { at, flat, INK, oval, shape } from "../../characters/shapes";
import { shadow, standing } from "../scenery";
import { block, disc, icon, words } from "./parts";
import { paper, pool, room, skirting, tiles } from "./rooms";

const coin =
  disc(0, 0, 16, INK) +
  disc(0, 0, 12.5, "#E8930C") +
  disc(0, -1.5, 11, "#FFC629") +
  flat("M-3.5,-5h7v7h-7Z", "#C77D0A");
const coins = (wide: number, rows: number): string =>
  shadow(wide * 13) +
  Array.from({ length: rows }, (_, row) => {
    const count = wide - row * 2;
    return Array.from({ length: count }, (_, i) =>
      at((i - (count - 1) / 2) * 25 + ((i * 7 + row) % 5), -8 - row * 16 - ((i * 5) % 6), 0, coin),
    ).join("");
  }).join("");
const ingots =
  shadow(60) +
  [
    [-34, 0],
    [34, 0],
    [0, -26],
  ]
    .map(([x, y]) =>
      at(x!, y!, 0, shape("M-34,0L-24,-28H24L34,0Z", "#FFC629", { line: 5, dark: [5, 4], light: [3, 3] })),
    )
    .join("");
const locker = (open: boolean) =>
  block(0, 0, 58, 48, open ? "#46506B" : "#A9B8CC", 5) +
  (open ? icon("mouse-face", 29, 28, 34, 0, 3) : disc(44, 24, 5, INK) + flat("M10,12h20v8h-20Z", "#FFE483"));
const lockers = (columns: number, open: number): string =>
  Array.from({ length: columns * 6 }, (_, i) =>
    at((i % columns) * 62, Math.floor(i / columns) * 52, 0, locker(i === open)),
  ).join("");
const twelve = (draw: (i: number) => string) =>
  Array.from({ length: 12 }, (_, i) => at(0, 0, i * 30, draw(i))).join("");
const door =
  shape(oval(0, 0, 150), "#8494AC", { line: 6, dark: [12, 12], light: [6, 6] }) +
  shape(oval(0, 0, 118), "#FFDF7E", {
    line: 6,
    plain: true,
    inside: twelve(() => flat("M0,0L-16,-140H16Z", "#FFECAE")),
  }) +
  at(0, 110, 0, coins(9, 4)) +
  icon("gem-stone", -46, 44, 50, -14) +
  icon("money-bag", 40, 40, 74) +
  twelve(() => disc(0, -134, 7, INK) + disc(0, -135, 4.5, "#D6DEE6"));
const pin = at(0, 0, -6, block(-52, -26, 104, 52, "#FFE483", 3) + words("PIN 1234", 24, 88));

export const vault = () =>
  room(
    tiles("#C3CFDD", "#B7C4D4", "#AAB8CA") +
      paper("#7F8FA9") +
      at(-78, 66, 0, lockers(5, 16)) +
      at(500, 66, 0, lockers(5, 11)) +
      skirting("#5E6C86") +
      pool(360, 430, 240, "#FFE27A", 0.45) +
      at(360, 236, 0, door) +
      at(128, 306, 0, pin) +
      at(640, 476, 0, ingots) +
      at(64, 500, 0, coins(9, 5)) +
      at(60, 690, 0, standing("money-bag", 104)) +
      at(668, 700, 0, coins(7, 4)) +
      at(70, 900, 0, ingots) +
      at(660, 1480, 0, coins(9, 5)) +
      at(80, 1500, 0, coins(7, 4)),
  );
