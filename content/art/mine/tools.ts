// The tools of the mine are alive, too.
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";

const eye = (x: number, y: number, r: number, lookX = 0, lookY = 0): string =>
  shape(oval(x, y, r, r * 1.12), "#FFFFFF", { line: 5, plain: true }) +
  flat(oval(x + lookX, y + lookY, r * 0.46, r * 0.56), INK) +
  flat(oval(x + lookX - r * 0.14, y + lookY - r * 0.2, r * 0.16), "#FFFFFF");

const drill =
  shape("M-30,34L30,34L20,58L10,78L0,98L-10,78L-20,58Z", "#C9D3DC", {
    line: 6,
    dark: [7, 0],
    light: [3, 0],
    inside: stroke("M-34,54L34,40M-30,74L28,60M-24,92L22,80", 7, "#7C8996"),
  }) +
  shape(box(-34, 22, 68, 18, 7), "#9AA3AD", { line: 6, dark: [4, 3] }) +
  shape(box(-74, -36, 44, 20, 9), "#54465A", { line: 6, dark: [2, 3] }) +
  shape(box(30, -36, 44, 20, 9), "#54465A", { line: 6, dark: [2, 3] }) +
  shape("M-40,-58Q0,-76 40,-58Q50,-14 36,24Q0,34 -36,24Q-50,-14 -40,-58Z", "#F0433A", {
    line: 6,
    dark: [8, 6],
    light: [4, 4],
    inside: flat("M-60,-70H60V-46H-60Z", "#FFC629"),
  }) +
  eye(-15, -20, 13, 3, 4) +
  eye(17, -20, 13, 3, 4) +
  stroke("M-32,-38L-8,-30M34,-38L12,-30", 6) +
  shape("M-14,4Q0,8 16,3Q14,18 1,18Q-12,18 -14,4Z", "#FFFFFF", {
    line: 4,
    plain: true,
    inside: stroke("M-16,11H18", 2.5),
  });

export const kernel = (x: number, y: number, size: number, turn = 0): string =>
  at(
    x,
    y,
    turn,
    shape(
      "M-4,-21C4,-27 15,-21 13,-12C23,-12 26,0 18,6C21,16 10,23 2,17C-4,25 -18,21 -16,10C-26,7 -25,-7 -15,-8C-18,-17 -10,-24 -4,-21Z",
      "#FFF3CF",
      {
        line: 5.5,
        plain: true,
        inside: flat(oval(6, 8, 12, 9), "#FBE0A0") + stroke("M-3,-10q6,1 5,7M8,2q-5,0 -6,6", 3.4, "#E3A63F"),
      },
    ),
    size,
  );
const bomb =
  stroke("M22,-52Q34,-84 62,-76", 13) +
  stroke("M22,-52Q34,-84 62,-76", 6, "#E2B879") +
  stroke(starPath(66, -78, 24, 8, 0.5), 7) +
  flat(starPath(66, -78, 24, 8, 0.5), "#FF9A3C") +
  flat(starPath(66, -78, 13, 8, 0.55), "#FFF3A8") +
  at(18, -50, 20, shape(box(-17, -12, 34, 20, 5), "#9AA3AD", { line: 6, dark: [3, 3] })) +
  shape(oval(0, 8, 58), "#6A5A86", { line: 6, dark: [11, 11], light: [5, 5] }) +
  flat(oval(-26, -20, 15, 9), "#B7A6D6") +
  eye(-18, 2, 16, 4, -4) +
  eye(20, 2, 16, 4, -4) +
  shape("M-18,28Q0,33 20,27Q18,48 1,48Q-16,48 -18,28Z", "#8C2B34", {
    line: 5,
    plain: true,
    inside: flat("M-24,22H26V35Q0,38 -24,35Z", "#FFFFFF"),
  }) +
  kernel(-66, 40, 0.95) +
  kernel(68, 42, 1.05, 40);

const laser =
  flat(starPath(0, 98, 44, 8, 0.5), "#FF5FB4") +
  flat(starPath(0, 98, 28, 8, 0.55), "#FFD0EC") +
  stroke("M0,40V92", 34, "#FF5FB4", 0.4) +
  stroke("M0,40V92", 20, "#FF8FD0") +
  stroke("M0,40V92", 9, "#FFFFFF") +
  shape("M-26,22H26L36,56H-36Z", "#9AA3AD", { line: 6, dark: [5, 4] }) +
  shape("M-36,-66Q0,-80 36,-66L42,16Q0,34 -42,16Z", "#23A99B", {
    line: 6,
    dark: [8, 6],
    light: [4, 4],
    inside: flat("M-60,-90H60V-54H-60Z", "#FF5FB4") + flat("M-60,4H60V12H-60Z", "#8FF0E0"),
  }) +
  shape("M-38,-36H38L34,-14Q24,-4 8,-16L0,-26L-8,-16Q-24,-4 -34,-14Z", "#3B2A55", {
    line: 5,
    plain: true,
    inside: stroke("M-26,-16L-14,-34M12,-16L24,-34", 6, "#8F7FD0"),
  }) +
  stroke("M-9,4Q4,10 14,0", 5);

const bit = (colour: string): string =>
  at(
    0,
    0,
    40,
    shape("M-17,-6H17L11,12L5,24L0,34L-5,24L-11,12Z", "#C9D3DC", {
      line: 5,
      dark: [4, 0],
      inside: stroke("M-18,8L18,0M-14,22L14,14", 5, "#7C8996"),
    }) + shape(box(-20, -30, 40, 26, 7), colour, { line: 5, dark: [4, 4], light: [2, 2] }),
    1.14,
  );

/** As things that lie in the bag. */
export const toolItems = {
  drill: () => bit("#F0433A"),
  goldDrill: () => bit("#FFC629"),
  popBomb: () => at(-2, 7, 0, bomb, 0.44),
  laser: () => at(10, -10, 28, laser, 0.44),
};
/** In their places below the shaft. */
export const toolPictures = {
  "tex/mine/drill": (): Drawing => ({ svg: at(96, 76, -14, drill, 0.9), w: 192, h: 172 }),
  "tex/mine/bomb": (): Drawing => ({ svg: at(92, 96, 0, bomb, 0.86), w: 192, h: 172 }),
  "tex/mine/laser": (): Drawing => ({ svg: at(106, 68, 28, laser, 0.8), w: 192, h: 172 }),
};
