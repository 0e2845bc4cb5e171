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

/** Draws in the background, on up to four cores. */
export async function render(svg: string, keepWhole: boolean): Promise<Cut> {
  const image = await renderAsync(svg, { font: { loadSystemFonts: false } });
  const { width, height } = image;
  const from = image.pixels;
  let [left, top, right, bottom] = keepWhole ? [0, 0, width, height] : [width, height, 0, 0];
  if (!keepWhole)
    for (let y = 0, i = 3; y < height; y++)
      for (let x = 0; x < width; x++, i += 4)
        if (from[i]! > 2) {
          if (x < left) left = x;
          if (x >= right) right = x + 1;
          if (y < top) top = y;
          bottom = y + 1;
        }
  if (right <= left) throw new Error(`Nothing to see in ${svg.slice(0, 300)}`);
  const w = right - left;
  const h = bottom - top;
  const rgba = new Uint8Array(w * h * 4);
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++) {
      const i = ((y + top) * width + x + left) * 4;
      const o = (y * w + x) * 4;
      const a = from[i + 3]!;
      if (!a) continue;
      for (let c = 0; c < 3; c++) rgba[o + c] = Math.min(255, Math.round((from[i + c]! * 255) / a));
      rgba[o + 3] = a;
    }
  return { x: left, y: top, w, h, whole: { w: width, h: height }, rgba };
}
