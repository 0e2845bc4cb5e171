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

/** The SVG document that fills whole pixels at this scale. */
export function pixelDocument(drawing: Drawing, scale: number): string {
  const w = Math.ceil(drawing.w * scale - 0.01);
  const h = Math.ceil(drawing.h * scale - 0.01);
  return document({ ...drawing, w: w / scale, h: h / scale }).replace(
    /width="[^"]*" height="[^"]*">/,
    `width="${w}" height="${h}">`,
  );
}

/** The smallest rectangle that holds all visible pixels: left, top, right, bottom. */
function visible(pixels: Uint32Array, width: number, height: number): [number, number, number, number] {
  let left = width;
  let top = height;
  let right = 0;
  let bottom = 0;
  for (let y = 0; y < height; y++) {
    const row = y * width;
    let x = 0;
    while (x < width && pixels[row + x] === 0) x++;
    if (x === width) continue;
    let end = width;
    while (pixels[row + end - 1] === 0) end--;
    if (x < left) left = x;
    if (end > right) right = end;
    if (y < top) top = y;
    bottom = y + 1;
  }
  return [left, top, right, bottom];
}

/** Draws in the background, on up to four cores. */
export async function render(svg: string, keepWhole: boolean): Promise<Cut> {
  const image = await renderAsync(svg, { font: { loadSystemFonts: false } });
  const { width, height } = image;
  const from = new Uint8Array(image.pixels);
  const area = keepWhole ? [0, 0, width, height] : visible(new Uint32Array(from.buffer), width, height);
  const [left, top, right, bottom] = area as [number, number, number, number];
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
  return { x: left, y: top, w, h, whole: { w: width, h: height }, rgba };
}
