import { C, type FaceName, faces } from "../colours";
import { circle, clip, type Drawing, line, path, rect } from "../svg";

/** The trough of a bar. */
export const trough = (h: number): Drawing => ({
  svg: rect(0, 0, h + 8, h, h / 2, C.ink) + rect(4, 4, h, h - 8, h / 2 - 4, C.trough),
  w: h + 8,
  h,
  slice: [h / 2 + 2, h / 2 - 1, h / 2 + 2, h / 2 - 1],
});

/** What fills a trough: 4 smaller on every side, drawn to be cut off at its value. */
export function fill(kind: FaceName, h: number): Drawing {
  const c = faces[kind];
  const inner = h - 8;
  const w = inner + 16;
  return {
    svg: clip(
      rect(0, 0, w, inner, inner / 2, "#000"),
      rect(0, 0, w, inner, 0, c.lip) +
        rect(0, 0, w, inner * 0.8, 0, c.face) +
        (h > 20 ? rect(5, inner * 0.16, w - 10, inner * 0.22, inner * 0.11, c.rim) : ""),
    ),
    w,
    h: inner,
    slice: [inner / 2 + 3, inner / 2 - 1, inner / 2 + 3, inner / 2 - 1],
  };
}

export const toggle = (on: boolean): Drawing => ({
  svg:
    rect(0, 0, 112, 56, 28, C.ink) +
    rect(4, 4, 104, 48, 24, on ? faces.good.lip : "#857D70") +
    rect(4, 8, 104, 44, 22, on ? faces.good.face : "#B9B2A6"),
  w: 112,
  h: 56,
});
export const knob = (grip = false): Drawing => ({
  svg:
    circle(29, 29, 29, C.ink) +
    circle(29, 29, 25, "#E9D3A2") +
    circle(29, 27, 23, C.white) +
    (grip ? rect(22, 17, 4, 20, 2, C.edge) + rect(32, 17, 4, 20, 2, C.edge) : ""),
  w: 58,
  h: 58,
});

export const input = (): Drawing => ({
  svg: rect(0, 0, 56, 72, 20, C.ink) + rect(4, 4, 48, 64, 16, "#D9C69C") + rect(4, 9, 48, 59, 15, C.white),
  w: 56,
  h: 72,
  slice: [24, 28, 24, 24],
});

/** The strip of tabs at the top of a panel, and the tile of the chosen one. */
export const tabTrack = (): Drawing => ({
  svg: rect(0, 0, 60, 68, 24, C.ink) + rect(4, 4, 52, 60, 20, "#C99A59") + rect(4, 9, 52, 55, 19, C.edge),
  w: 60,
  h: 68,
  slice: [28, 33, 28, 33],
});
export const tabTile = (): Drawing => ({
  svg: rect(0, 0, 52, 56, 20, C.ink) + rect(3, 3, 46, 50, 17, C.edge) + rect(3, 3, 46, 45, 17, "#FFFDF5"),
  w: 52,
  h: 56,
  slice: [24, 26, 24, 28],
});

/** Tabs over the bottom bar: 76 high, the chosen one 92. */
export const subTab = (on: boolean): Drawing => {
  const c = faces.main;
  return on
    ? {
        svg:
          rect(0, 0, 56, 92, 22, C.ink) +
          rect(4, 4, 48, 84, 18, c.lip) +
          rect(4, 4, 48, 75, 18, c.rim) +
          rect(4, 9, 48, 70, 17, c.face),
        w: 56,
        h: 92,
        slice: [26, 44, 26, 46],
      }
    : {
        svg: rect(0, 0, 56, 76, 20, C.ink) + rect(4, 4, 48, 68, 16, C.tan) + rect(4, 4, 48, 60, 16, C.inset),
        w: 56,
        h: 76,
        slice: [24, 36, 24, 38],
      };
};

/** Tabs at the left side of a panel; the chosen one is open to the right, where it grows together with the panel. */
export const sideTab = (on: boolean): Drawing => {
  const whole = on
    ? clip(rect(0, 0, 128, 120, 0, "#000"), rect(0, 0, 200, 120, 26, C.ink)) + rect(4, 4, 200, 112, 22, C.cream)
    : rect(0, 0, 120, 112, 22, C.ink) + rect(4, 4, 112, 104, 18, C.tan) + rect(4, 4, 112, 96, 18, C.edge);
  return on
    ? { svg: whole, w: 136, h: 120, slice: [30, 58, 14, 58] }
    : { svg: whole, w: 120, h: 112, slice: [26, 52, 26, 54] };
};

/** The bar at the foot of the screen, the tile of its chosen tab and the line between two tabs. */
export const bottomBar = (): Drawing => ({
  svg:
    rect(0, 0, 16, 166, 0, C.ink) +
    rect(0, 6, 16, 160, 0, "#6B4226") +
    rect(0, 6, 16, 8, 0, "#9B6A3F") +
    rect(0, 116, 16, 50, 0, "#5A3620"),
  w: 16,
  h: 166,
  slice: [4, 20, 4, 60],
});
export const bottomTab = (): Drawing => ({
  svg:
    rect(0, 0, 124, 240, 26, C.ink) +
    rect(5, 5, 114, 240, 21, faces.main.rim) +
    rect(5, 11, 114, 240, 20, faces.main.face),
  w: 124,
  h: 186,
  slice: [40, 40, 40, 10],
});
export const bottomLine = (): Drawing => ({ svg: rect(0, 0, 4, 76, 2, "#54331D"), w: 4, h: 76 });

/** A cooling skill is dark; the darker wedge over it shrinks. */
export const skillRing = (): Drawing => ({
  svg: rect(0, 0, 126, 126, 41, "#FFE483") + rect(4, 4, 118, 118, 37, "#FF8A2B"),
  w: 126,
  h: 126,
});
export const skillShade = (alpha: number): Drawing => ({
  svg: rect(0, 0, 102, 102, 29, "#23140B", alpha),
  w: 102,
  h: 102,
});

/** A place for a skill, as round as the skills themselves. */
export const skillPlace = (): Drawing => ({
  svg: rect(0, 0, 102, 102, 29, "#EED3A1") + rect(3, 5, 96, 94, 26, C.inset),
  w: 102,
  h: 102,
});

export const arrow = (d: string, size: number): Drawing => ({
  svg: `<g transform="translate(${size / 2} ${size / 2})">${line(d, 24, C.ink)}${line(d, 13, C.white)}</g>`,
  w: size,
  h: size,
});
export const upArrow = (fillColour = "#3FA336"): Drawing => ({
  svg: path("M13 0L26 15H18V24H8V15H0Z", fillColour),
  w: 26,
  h: 24,
});
