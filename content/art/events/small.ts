// What events are paid in.
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";

export const bean = () =>
  at(
    0,
    0,
    32,
    shape(oval(0, 0, 24, 33), "#B87148", { line: 5, dark: [6, 6], light: [4, 4] }) +
      stroke("M2,-28Q-12,0 2,28", 5, "#7C4222"),
  );

/**
 * The same outline as the dragon's heart, kept separately: a change here doesn't reach the other.
 */
const HEART = "M0,15C-20,0 -15,-15 -6,-14Q-1,-13 0,-7Q1,-13 6,-14C15,-15 20,0 0,15Z";
/** A coin given with love: 50 wide; `wide` makes it lie. */
export const tip = (x: number, y: number, scale = 1, turn = 0, wide = scale) =>
  at(
    x,
    y,
    turn,
    flat(oval(0, 0, 25), INK) +
      flat(oval(0, 0, 20.5), "#C98A5A") +
      flat(oval(0, -1.5, 18.5), "#FFE9D0") +
      at(0, 0, 0, flat(HEART, "#F0433A"), 0.72),
    scale,
    wide,
  );

const GLASS = "M-20,14H20Q22,20 26,24Q30,28 30,36V66Q30,78 18,78H-18Q-30,78 -30,66V36Q-30,28 -26,24Q-22,20 -20,14Z";
/**
 * The lower three come first, so the upper two lie on them. At half size each is about 25 wide.
 */
const tips: [x: number, y: number][] = [
  [-20, 70],
  [0, 72],
  [20, 68],
  [-10, 54],
  [12, 52],
];
/**
 * The glass is drawn from y 14 to 78 and moved up by 40, which puts the jar roughly around 0, 0.
 * The lid is drawn last to cover the top edge of the glass.
 */
export const jar = () =>
  at(
    0,
    -40,
    0,
    shape(GLASS, "#C4EBE4", {
      line: 5,
      dark: [4, 4],
      light: [3, 3],
      inside: tips.map(([x, y]) => tip(x, y, 0.5)).join(""),
    }) + shape(box(-25, 6, 50, 13, 6), "#F0433A", { line: 5, dark: [0, 3] }),
  );
