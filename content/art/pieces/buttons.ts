import { C, type FaceName, faces, mix } from "../colours";
import { circle, type Drawing, line, rect } from "../svg";

const shadow = (w: number, h: number, down: number, r: number) => rect(0, down, w, h, r, C.ink, 0.22);

type Look = "large" | "small" | "pressed";

/** A button to write on: shadow, outline, lip, rim, face, gloss. */
export function button(kind: FaceName, look: Look = "large"): Drawing {
  const w = 96;
  const h = 70;
  const r = 24;
  const c = faces[kind];
  // Small and in the corner: nearer to a letter it would be read as an accent.
  const gloss = kind === "off" ? "" : rect(14, 12, 14, 6, 3, C.white, 0.85);
  const svg =
    look === "pressed"
      ? rect(0, 4, w, h - 4, r, C.ink) +
        rect(4, 8, w - 8, h - 12, r - 4, c.lip) +
        rect(4, 11, w - 8, h - 15, r - 4, mix(c.face, c.lip, 0.3))
      : shadow(w, h, 5, r) +
        rect(0, 0, w, h, r, C.ink) +
        rect(4, 4, w - 8, h - 8, r - 4, c.lip) +
        rect(4, 4, w - 8, h - 17, r - 4, c.rim) +
        rect(4, 9, w - 8, h - 22, r - 5, c.face) +
        gloss;
  return { svg, w, h: h + 5, slice: [52, 28, 28, 38] };
}

const squareBody = (kind: FaceName, size: number, r: number, pressed: boolean) => {
  const c = faces[kind];
  return pressed
    ? rect(0, 3, size, size - 3, r, C.ink) +
        rect(4, 7, size - 8, size - 11, r - 4, c.lip) +
        rect(4, 10, size - 8, size - 14, r - 4, mix(c.face, c.lip, 0.3))
    : shadow(size, size, 4, r) +
        rect(0, 0, size, size, r, C.ink) +
        rect(4, 4, size - 8, size - 8, r - 4, c.lip) +
        rect(4, 4, size - 8, size - 14, r - 4, c.rim) +
        rect(4, 8, size - 8, size - 18, r - 5, c.face);
};

/** A square button to put a symbol on; 88 large or 72 small. */
export function square(kind: FaceName, size: 88 | 72 = 88, pressed = false): Drawing {
  const r = size === 88 ? 26 : 22;
  const small = 2 * r + 16;
  const border = r + 4;
  return {
    svg: squareBody(kind, small, r, pressed),
    w: small,
    h: small + 4,
    slice: [border, border, border, border + 4],
  };
}

/** A square button with its sign on it: paths around its middle. */
export function signed(kind: FaceName, size: 88 | 72, sign: string, wide = 10, outlined = true): Drawing {
  const outline = outlined ? line(sign, wide + 8, faces[kind].ink) : "";
  const mark = `<g transform="translate(${size / 2} ${size / 2 - 2})">${outline}${line(sign, wide, C.white)}</g>`;
  return { svg: squareBody(kind, size, size === 88 ? 26 : 22, false) + mark, w: size, h: size + 4 };
}

export const signs = {
  back: "M10-20L-12 0L10 20",
  cross: "M-12-12L12 12M12-12L-12 12",
  plus: "M-12 0H12M0-12V12",
  minus: "M-12 0H12",
};

/** The small round plus at the end of a number. */
export const roundPlus = (): Drawing => ({
  svg:
    circle(19, 19, 19, C.ink) +
    circle(19, 19, 15, faces.good.lip) +
    circle(19, 17.5, 13.5, faces.good.face) +
    line("M19 11V24M12.5 17.5H25.5", 5, C.white),
  w: 38,
  h: 38,
});
