import { renderAsync } from "@resvg/resvg-js";
import { type Drawing, document } from "../../content/art/svg";

/** Pixels of a picture, cut down to what is visible. */
export interface Cut {
  /** Upper left corner of the cut in the whole picture, and sizes, in pixels. */
  x: number;
  y: number;
  w: number;
  h: number;
  whole: { w: number; h: number };
  /** Straight (not premultiplied) RGBA. */
  rgba: Uint8Array;
}

/** A drawing that fills whole pixels; `margin` pixels on each side are cut away once it is drawn. */
export interface Plan {
  svg: string;
  margin: number;
  /** Keeps empty edges. */
  whole: boolean;
}
export function plan(drawing: Drawing, scale: number): Plan {
  const { x = 0, y = 0, around = 0, slice } = drawing;
  const margin = Math.ceil(around * scale);
  const w = Math.ceil(drawing.w * scale - 0.01) + 2 * margin;
  const h = Math.ceil(drawing.h * scale - 0.01) + 2 * margin;
  const box = { x: x - margin / scale, y: y - margin / scale, w: w / scale, h: h / scale };
  const svg = document({ svg: drawing.svg, ...box }).replace(
    /width="[^"]*" height="[^"]*">/,
    `width="${w}" height="${h}">`,
  );
  return { svg, margin, whole: !!slice };
}

type Area = [left: number, top: number, right: number, bottom: number];
/** The smallest rectangle that holds all visible pixels of an area. */
function visible(pixels: Uint32Array, width: number, [x0, y0, x1, y1]: Area): Area {
  let left = x1;
  let top = y1;
  let right = 0;
  let bottom = 0;
  for (let y = y0; y < y1; y++) {
    const row = y * width;
    let x = x0;
    while (x < x1 && pixels[row + x] === 0) x++;
    if (x === x1) continue;
    let end = x1;
    while (pixels[row + end - 1] === 0) end--;
    if (x < left) left = x;
    if (end > right) right = end;
    if (y < top) top = y;
    bottom = y + 1;
  }
  return [left, top, right, bottom];
}

/** Draws in the background, on up to four cores. */
export async function render({ svg, margin, whole }: Plan): Promise<Cut> {
  const image = await renderAsync(svg, { font: { loadSystemFonts: false } });
  const { width, height } = image;
  const from = image.pixels;
  const all: Area = [margin, margin, width - margin, height - margin];
  const [left, top, right, bottom] = whole
    ? all
    : visible(new Uint32Array(from.buffer, from.byteOffset, width * height), width, all);
  if (right <= left) throw new Error(`Nothing to see in ${svg.slice(0, 300)}`);
  const w = right - left;
  const h = bottom - top;
  const rgba = new Uint8Array(w * h * 4);
  for (let y = 0, o = 0; y < h; y++)
    for (let x = 0, i = ((y + top) * width + left) * 4; x < w; x++, i += 4, o += 4) {
      const a = from[i + 3]!;
      if (!a) continue;
      // The renderer gives colours multiplied by their opacity.
      const k = 255 / a;
      rgba[o] = from[i]! * k + 0.5;
      rgba[o + 1] = from[i + 1]! * k + 0.5;
      rgba[o + 2] = from[i + 2]! * k + 0.5;
      rgba[o + 3] = a;
    }
  return { x: left - margin, y: top - margin, w, h, whole: { w: width - 2 * margin, h: height - 2 * margin }, rgba };
}
