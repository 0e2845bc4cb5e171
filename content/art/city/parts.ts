// What the city is built of: windows, doors, awnings, pavement and whatever stands around.
import { box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import { at, clip } from "../svg";
import { emoji } from "../symbols";

const LIT = "#FFF0A8";
/**
 * The last argument to emoji is size / 18, held between 2.5 and 4: size 54 gives 3, while anything
 * under 45 stays at 2.5 and anything over 72 at 4.
 */
export const thing = (name: string, x: number, y: number, size: number, turn = 0): string =>
  at(x, y, emoji(name, size, Math.max(2.5, Math.min(4, size / 18))), { turn });

/** A lit window with a round top. */
export function pane(x: number, y: number, w: number, h: number, lit = LIT): string {
  // The window is centred on x, y, and low is its bottom edge. Two corners of 0.42 w leave 0.16 w
  // flat on top. h must not be smaller than r, or the sides would run past the sill.
  const [left, low, r] = [x - w / 2, y + h / 2, w * 0.42];
  return (
    shape(`M${left},${low}V${low - h + r}q0,${-r} ${r},${-r}h${w - 2 * r}q${r},0 ${r},${r}V${low}Z`, lit, {
      line: 5,
      plain: true,
      inside: flat(`M${x - w * 0.1},${y - h / 2}h${w * 0.3}l${-w * 0.5},${h}h${-w * 0.3}Z`, "#FFFFFF", 0.6),
    }) + stroke(`M${left - 2},${low + 1}h${w + 4}`, 5, "#FFFBEA")
  );
}
/** A few of them side by side. */
export const panes = (y: number, ...places: readonly number[]): string =>
  places.map((x) => pane(x, y, 27, 25)).join("");

/**
 * Stands on y = 0 and grows upwards. The arch is a half circle of radius w / 2, so a door of 46 by
 * 66 has straight sides up to -43 and its top at -66.
 */
export const door = (x: number, w: number, h: number, colour: string): string =>
  shape(`M${x - w / 2},0V${-h + w / 2}a${w / 2},${w / 2} 0 0,1 ${w},0V0Z`, colour, { line: 7, light: [3, 3] }) +
  flat(oval(x + w / 4, -h * 0.38, 3.5), "#FFE483");

/** Scalloped, hanging from 0, 0. */
export function awning(w: number, colour: string, stripes = 5, h = 20): string {
  const s = w / stripes;
  // The path has come down the right side, so the scallops run leftwards with -s. Together they
  // are w wide and end exactly under the left corner, where Z closes the side.
  const scallops = Array.from({ length: stripes }, () => `a${s / 2},${s / 2.4} 0 0,1 ${-s},0`).join("");
  // Even stripes get the colour and odd ones stay cream, so an odd count gives both ends the
  // colour. Stripes reach 20 below h, enough to fill scallops s / 2.4 deep while s is at most 48.
  return shape(`M${-w / 2},0H${w / 2}V${h}${scallops}Z`, "#FFF9EA", {
    line: 5,
    dark: [0, 4],
    light: [0, 2],
    inside: Array.from({ length: stripes }, (_, i) =>
      i % 2 ? "" : flat(`M${-w / 2 + i * s},0h${s}v${h + 20}h${-s}Z`, colour),
    ).join(""),
  });
}

export const shade = (w: number, h = w * 0.2): string => flat(oval(0, 0, w, h), INK, 0.2);

export const broccoli = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    shade(26, 7) +
      shape("M-9,0V-34H9V0Q0,5 -9,0Z", "#B7DD78", { line: 5 }) +
      shape(
        "M-34,-34q-14,-16 0,-28q-2,-22 20,-20q14,-18 30,0q22,-2 20,20q12,14 -2,28q-8,10 -22,2q-12,10 -24,0q-14,8 -22,-2Z",
        "#4FA548",
        { line: 5 },
      ) +
      stroke("M-24,-52q0,-14 14,-14M4,-70q12,-4 18,8", 5, "#8CD66E"),
    { scale: size },
  );

/**
 * The relative curves add up to zero and end where they began. Whoever changes one must make up
 * for it in another, or Z draws a straight cut.
 */
export const puff = (): string =>
  shape("M-24,8q-14,-4 -8,-18q4,-12 16,-8q8,-14 22,-4q16,-4 18,10q10,10 -2,18q-10,10 -22,4q-14,8 -24,-2Z", "#FFFFFF", {
    line: 4,
    plain: true,
  }) + stroke("M-18,6q10,8 18,0q12,6 20,-2", 4, "#E4D5C4");

/** A street's ground: a wooden board with pavement on it. */
export function board(w: number, h: number, top: string, deep = 24): string {
  const r = 52;
  // Rounded up, so a last row that fits only in part is still drawn: h = 100 gives lines at 0, 40
  // and 80, and the clip below cuts off what hangs over.
  const rows = Array.from({ length: Math.ceil(h / 40) }, (_, row) => {
    // Odd rows are shifted by 42, half a stone, so that joints never meet in neighbouring rows.
    const joints = Array.from(
      { length: Math.floor(w / 84) },
      (_, i) => `M${42 + i * 84 + (row % 2) * 42},${row * 40}v40`,
    );
    return `M0,${row * 40}H${w}${joints.join("")}`;
  });
  const face = box(0, 0, w, h, r);
  // From back to front: shadow, dark wood, a lighter edge 7 deep, pavement. The clip is needed
  // because the rows run straight to 0 and w, past the round corners.
  return (
    flat(box(-4, 8, w + 8, h + deep + 6, r + 4), INK, 0.16) +
    shape(box(0, 0, w, h + deep, r), "#A9682F", { line: 9, dark: [0, 8], light: [0, 0] }) +
    flat(box(0, 0, w, h + 7, r), "#D99A5E") +
    clip(
      `<path d="${face}"/>`,
      flat(face, top) + stroke(rows.join(""), 3, mix(top, "#B97B48", 0.28)) + flat(`M0,0H${w}v6H0Z`, "#FFFFFF", 0.55),
    )
  );
}
