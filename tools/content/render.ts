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

/** A drawing in whole pixels. */
export interface Plan {
  svg: string;
  /** Size of the picture, and where in it the upper left corner of what is drawn lies. */
  w: number;
  h: number;
  left: number;
  top: number;
  /** Keeps empty edges. */
  whole: boolean;
}
export function plan(drawing: Drawing, scale: number): Plan {
  const { x = 0, y = 0, w, h, slice } = drawing;
  const drawn = drawing.drawn ?? { x, y, w, h };
  const left = Math.floor((drawn.x - x) * scale);
  const top = Math.floor((drawn.y - y) * scale);
  const width = Math.ceil(drawn.w * scale - 0.01);
  const height = Math.ceil(drawn.h * scale - 0.01);
  const box = { x: x + left / scale, y: y + top / scale, w: width / scale, h: height / scale };
  const svg = document({ svg: drawing.svg, ...box }).replace(
    /width="[^"]*" height="[^"]*">/,
    `width="${width}" height="${height}">`,
  );
  return { svg, w: Math.ceil(w * scale - 0.01), h: Math.ceil(h * scale - 0.01), left, top, whole: !!slice };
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
export async function render({ svg, whole, ...place }: Plan): Promise<Cut> {
  const image = await renderAsync(svg, { font: { loadSystemFonts: false } });
  const { width, height } = image;
  const from = image.pixels;
  const all: Area = [
    Math.max(0, -place.left),
    Math.max(0, -place.top),
    Math.min(width, place.w - place.left),
    Math.min(height, place.h - place.top),
  ];
  const pixels = new Uint32Array(from.buffer, from.byteOffset, width * height);
  const [left, top, right, bottom] = whole ? all : visible(pixels, width, all);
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
  return { x: left + place.left, y: top + place.top, w, h, whole: { w: place.w, h: place.h }, rgba };
}
