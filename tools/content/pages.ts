import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";
import sharp from "sharp";
import type { Cut } from "./render";

// The work runs in the background on four threads; each picture keeps to one.
sharp.concurrency(1);

const border = 2;
const largest = 2048;

export interface Page {
  file: Buffer;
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
  const reach = (edge: boolean) => (edge ? 1 : 0);
  const up = reach(cut.y === 0);
  const down = reach(cut.y + cut.h === cut.whole.h);
  const left = reach(cut.x === 0);
  const right = reach(cut.x + cut.w === cut.whole.w);
  for (let y = -up; y < cut.h + down; y++) {
    const from = Math.min(cut.h - 1, Math.max(0, y)) * cut.w * 4;
    const row = cut.rgba.subarray(from, from + cut.w * 4);
    const at = ((y0 + y) * width + x0) * 4;
    to.set(row, at);
    if (left) to.set(row.subarray(0, 4), at - 4);
    if (right) to.set(row.subarray(-4), at + row.length);
  }
}

/** A palette shares its entries: what was solid may come back this much less so. */
const nearlySolid = 248;

async function encode(rgba: Uint8Array, width: number, height: number): Promise<Page> {
  const raw = { raw: { width, height, channels: 4 as const } };
  // Flat colours need no more than a palette, and what then is lossless WebP is smaller than any lossy form.
  const palette = await sharp(rgba, raw).png({ palette: true, quality: 90, dither: 0, effort: 3 }).toBuffer();
  const pixels = await sharp(palette).ensureAlpha().raw().toBuffer();
  for (let i = 3; i < pixels.length; i += 4) if (pixels[i]! >= nearlySolid) pixels[i] = 255;
  const file = await sharp(pixels, raw).webp({ lossless: true, effort: 4 }).toBuffer();
  return { file, width, height };
}

type Packer = MaxRectsPacker<{ x: number; y: number; width: number; height: number; data: number }>;

/** Places as many cuts as one page takes, from one of them on. */
function fill(cuts: Cut[], first: number, side: number): Packer["bins"][number] {
  let end = first;
  for (let free = side ** 2; free >= 0 && end < cuts.length; end++) free -= cuts[end]!.w * cuts[end]!.h;
  for (;;) {
    const packer: Packer = new MaxRectsPacker(side, side, border, {
      smart: true,
      pot: false,
      square: false,
      border: 1,
    });
    const some = cuts.slice(first, end).map((c, i) => ({ x: 0, y: 0, width: c.w, height: c.h, data: first + i }));
    packer.addArray(some as never[]);
    if (packer.bins.length === 1) return packer.bins[0]!;
    end = first + Math.floor((end - first) * 0.97);
  }
}

/**
 * Packs pictures on pages. What is listed first lies on the first page, however long the list grows: later pictures cost
 * nothing before somebody sees them. The places are in the order of the cuts.
 */
export async function pack(cuts: Cut[], side = largest): Promise<{ pages: Page[]; places: Place[] }> {
  const places: Place[] = [];
  const pages: Page[] = [];
  while (places.length < cuts.length) {
    const bin = fill(cuts, places.length, side);
    const rgba = new Uint8Array(bin.width * bin.height * 4);
    for (const r of bin.rects) {
      places[r.data] = { page: pages.length, x: r.x, y: r.y };
      paste(cuts[r.data]!, rgba, bin.width, r.x, r.y);
    }
    pages.push(await encode(rgba, bin.width, bin.height));
  }
  return { pages, places };
}
