// The stage on which stars get out of the steamer. Curtains and the star of lamps change with whoever comes.
import { lampPlaces, starCorners } from "#content/lamps";
import { at, curls, f, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";

export interface Stage {
  /** Outline of the star, and its curtains with their folds. */
  rim: string;
  curtain: string;
  fold: string;
}

/**
 * Corners and lamps are both worked out from this, so the lamps stay on the star when it changes.
 */
const RADIUS = 318;
export const star = ({ rim }: Stage): Drawing => {
  // One closed path for all the layers. The strokes are centred on it and the fill covers their
  // inner halves, so the rim shows 24 wide with 7 of outline around it.
  const d = `M${starCorners(RADIUS)
    .map((corner) => corner.map(f).join(","))
    .join("L")}Z`;
  const lamps = lampPlaces(RADIUS).map(([x, y]) => flat(oval(x, y, 9), "#FFD9A0"));
  return {
    svg:
      stroke(d, 62) +
      stroke(d, 48, rim) +
      flat(d, "#FFC629") +
      at(0, 0, 0, flat(d, "#FFD95E"), 0.86) +
      at(0, 0, 0, flat(d, "#FFE98F"), 0.66) +
      lamps.join(""),
    x: -350,
    y: -360,
    w: 700,
    h: 690,
  };
};
/**
 * A lit lamp, drawn around 0, 0. Its bright core of 11 is larger than the dots of 9 on the star
 * and hides one when laid over it.
 */
export const lamp = (): Drawing => ({
  svg: flat(oval(0, 0, 17), "#FFF3A8", 0.5) + flat(oval(0, 0, 11), "#FFFDF0"),
  x: -18,
  y: -18,
  w: 36,
  h: 36,
});

/** At the left edge. */
export const curtain = ({ curtain, fold }: Stage): Drawing => {
  // The folds follow the cloth as it is gathered. They start 42 apart, come within about 15 of
  // each other at y 560, where the cord is, and spread to about 28 at the bottom.
  const folds = [20, 62, 104].map((x) =>
    stroke(
      `M${x},-20C${x + 6},240 ${f(x * 0.8)},420 ${f(x * 0.36 + 16)},560C${f(x * 0.5 + 16)},640 ${f(x * 0.6 + 10)},760 ${f(x * 0.66)},900`,
      14,
      fold,
    ),
  );
  // The cloth starts at -20, above and left of the picture, so its outline there stays out of
  // sight. `drawn` has to include that overhang, while `w` and `h` give the size that counts.
  return {
    svg:
      shape("M-20,-20H150C150,220 130,420 58,560C84,620 92,760 96,920H-20Z", curtain, {
        dark: [10, 0],
        light: [0, 0],
        inside: folds.join(""),
      }) +
      stroke("M-10,540Q30,580 66,556", 24) +
      stroke("M-10,540Q30,580 66,556", 14, "#FFC629"),
    w: 156,
    h: 900,
    drawn: { x: -20, y: -20, w: 176, h: 940 },
  };
};
/** Its boards run towards the steamer. Half as large as it is shown. */
export const floor = (): Drawing => ({
  svg:
    flat("M0,0H360V350H0Z", "#6A57BE") +
    flat("M0,0H360V4H0Z", "#9C8BEA") +
    [-450, -280, -150, -50, 50, 150, 280, 450]
      .map((x) => stroke(`M${f(180 + x * 0.34)},5L${f(180 + x * 1.05)},380`, 2, "#5E4DB0"))
      .join("") +
    flat(oval(180, 38, 150, 22), "#584AA6"),
  w: 360,
  h: 350,
  drawn: { x: -310, y: 0, w: 980, h: 380 },
});

const STRAW = "#C98746";
const puff = (x: number, y: number, rx: number, ry: number, n: number) =>
  shape(curls(x, y, rx, ry, n), "#FFFFFF", { dark: [6, 8], light: [0, 0] });

/** Its open top is at 0, 0. */
export const basket = (): Drawing => {
  // Half the width of the opening, and the depth at the sides. The bottom sags further in the
  // middle, and the slats are longer than the basket is deep to reach it.
  const [half, deep] = [214, 128];
  const d = `M${-half},0V${deep - 34}Q${-half},${deep} ${50 - half},${deep + 8}Q0,${deep + 34} ${half - 50},${deep + 8}Q${half},${deep} ${half},${deep - 34}V0Z`;
  const slats = Array.from({ length: 14 }, (_, i) => stroke(`M${15 - half + i * 30},0v${deep + 40}`, 4, "#B9793F"));
  // A hoop's control point is 34 lower, so it dips 17 in the middle. The pale one sits 4 above the
  // broad one, as a shine on it.
  const hoop = (y: number, width: number, colour: string) =>
    stroke(`M${-half},${y}Q0,${y + 34} ${half},${y}`, width, colour);
  return {
    svg: shape(d, "#E2A45E", {
      line: 7,
      dark: [14, 10],
      light: [6, 0],
      inside: slats.join("") + hoop(58, 16, STRAW) + hoop(54, 5, "#F6CE94"),
    }),
    x: -220,
    y: -6,
    w: 440,
    h: 162,
  };
};
/** Steam behind whoever stands in it, and before them. */
export const steamBehind = (): Drawing => ({
  svg:
    shape(oval(0, 0, 212, 40), "#FFF3B8", { line: 7, plain: true }) +
    puff(-164, -4, 74, 44, 8) +
    puff(164, -4, 78, 46, 8) +
    puff(-90, -28, 50, 34, 7) +
    puff(92, -26, 46, 32, 7),
  x: -262,
  y: -84,
  w: 524,
  h: 148,
});
/**
 * Two low clouds that overlap around the middle, so that no gap opens at the feet.
 */
export const steamBefore = (): Drawing => ({
  svg: puff(-42, 6, 54, 24, 8) + puff(48, 8, 58, 24, 8),
  x: -118,
  y: -38,
  w: 240,
  h: 90,
});
/**
 * Gives bare markup and no frame, unlike its neighbours: whoever uses it has to place it and make
 * room for it.
 */
export const lid = (): string => {
  // The same curve as the lower edge of the dome, run the other way. If one changes, the other has
  // to follow, or the band leaves the edge.
  const rim = "M-196,0Q-100,40 0,40Q100,40 196,0";
  // The strands fan out from the knob: the one for 150 starts at 30, bends by way of 150 and ends
  // at 174, below the rim.
  const weave = [-150, -90, -30, 30, 90, 150].map((x) =>
    stroke(`M${f(x * 0.2)},-110Q${x},-60 ${f(x * 1.16)},50`, 4, STRAW),
  );
  return (
    shape("M-196,0C-190,-70 -90,-104 0,-104C90,-104 190,-70 196,0Q100,40 0,40Q-100,40 -196,0Z", "#EBB573", {
      line: 7,
      dark: [10, 10],
      light: [6, 6],
      inside: weave.join("") + stroke("M-170,-36Q0,6 170,-36M-120,-70Q0,-44 120,-70", 4, STRAW),
    }) +
    stroke(rim, 22) +
    stroke(rim, 10, STRAW) +
    shape("M-26,-102Q-26,-128 0,-128Q26,-128 26,-102", STRAW, { line: 7, dark: [3, 3] })
  );
};

/** Behind something worth having. */
export const halo = (outer: string, inner: string) => (): Drawing => ({
  svg: flat(starPath(70, 70, 68, 14, 0.82), outer) + flat(starPath(70, 70, 56, 14, 0.86), inner),
  w: 140,
  h: 140,
});
