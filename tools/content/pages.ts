import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";
import sharp from "sharp";
import type { Cut } from "./render";

const border = 2;
const largest = 2048;

export interface Page {
  file: Buffer;
  type: "webp" | "png";
  width: number;
  height: number;
}
export interface Place {
  page: number;
  x: number;
  y: number;
}

/** Copies a cut onto a page; where it fills its box to the edge, its last pixels are repeated outside, so that tiles meet without a seam. */
function paste(cut: Cut, to: Uint8Array, width: number, x0: number, y0: number): void {
  const reach = {
    left: cut.x === 0 ? 1 : 0,
    top: cut.y === 0 ? 1 : 0,
    right: cut.x + cut.w === cut.whole.w ? 1 : 0,
    bottom: cut.y + cut.h === cut.whole.h ? 1 : 0,
  };
  for (let y = -reach.top; y < cut.h + reach.bottom; y++)
    for (let x = -reach.left; x < cut.w + reach.right; x++) {
      const fx = Math.min(cut.w - 1, Math.max(0, x));
      const fy = Math.min(cut.h - 1, Math.max(0, y));
      const i = (fy * cut.w + fx) * 4;
      to.set(cut.rgba.subarray(i, i + 4), ((y0 + y) * width + x0 + x) * 4);
    }
}

async function encode(rgba: Uint8Array, width: number, height: number): Promise<Page> {
  const raw = { raw: { width, height, channels: 4 as const } };
  // Flat colours: 256 of them are enough for a page, and what then is lossless WebP is smaller than any lossy form.
  const palette = await sharp(rgba, raw).png({ palette: true, colours: 256, dither: 0, effort: 8 }).toBuffer();
  const webp = await sharp(palette).webp({ lossless: true, effort: 5 }).toBuffer();
  return webp.length < palette.length
    ? { file: webp, type: "webp", width, height }
    : { file: palette, type: "png", width, height };
}

/** Packs pictures on as few pages as they need. The places are in the order of the cuts. */
export async function pack(cuts: Cut[]): Promise<{ pages: Page[]; places: Place[] }> {
  const packer = new MaxRectsPacker<{ x: number; y: number; width: number; height: number; data: number }>(
    largest,
    largest,
    border,
    { smart: true, pot: false, square: false, border: 1 },
  );
  packer.addArray(cuts.map((c, data) => ({ x: 0, y: 0, width: c.w, height: c.h, data })) as never[]);
  const places: Place[] = [];
  const pages: Page[] = [];
  for (const [page, bin] of packer.bins.entries()) {
    const rgba = new Uint8Array(bin.width * bin.height * 4);
    for (const r of bin.rects) {
      places[r.data] = { page, x: r.x, y: r.y };
      paste(cuts[r.data]!, rgba, bin.width, r.x, r.y);
    }
    pages.push(await encode(rgba, bin.width, bin.height));
  }
  return { pages, places };
}
