import type { Sheet } from "../../content/art/sheets";
import type { Drawing } from "../../content/art/svg";
import { type PictureEntry, type Share, store } from "./bundle";
import { kept } from "./cache";
import { type Place, pack } from "./pages";
import { type Cut, pixelDocument, render } from "./render";

/** Pixels a unit: as many as a phone has that shows 720 units on 1080 pixels. */
export const usual = 1.5;
const round = (v: number) => Math.round(v * 100) / 100;

/** Draws the pictures of a sheet, packs them on pages and stores these. Equal pictures lie there once. */
export function drawSheet({ bundle, name, pictures, scale = usual }: Sheet): Promise<Share> {
  const paths = Object.keys(pictures);
  const drawings = paths.map((path) => pictures[path]!());
  const documents = drawings.map((d) => pixelDocument(d, scale));
  const slices = drawings.map((d) => d.slice?.join() ?? "");
  return kept(`${bundle}-${name}`, [`${scale}`, ...paths, ...documents, ...slices], async () => {
    const different = [...new Set(documents)];
    const whole = new Set(documents.filter((_, i) => drawings[i]!.slice));
    const cuts = await Promise.all(different.map((svg) => render(svg, whole.has(svg))));
    const { pages, places } = await pack(cuts);
    const entries = paths.map((path, i): [string, PictureEntry] => {
      const at = different.indexOf(documents[i]!);
      return [path, entryOf(drawings[i]!, cuts[at]!, places[at]!, scale)];
    });
    return {
      pages: pages.map((p) => store(bundle, `${name}.${p.type}`, p.file)),
      scales: pages.map(() => scale),
      pictures: Object.fromEntries(entries),
    };
  });
}

function entryOf({ w, h, slice }: Drawing, cut: Cut, { page, x, y }: Place, scale: number): PictureEntry {
  const entry: PictureEntry = {
    p: page,
    x,
    y,
    w: round(Math.min(cut.w / scale, w - cut.x / scale)),
    h: round(Math.min(cut.h / scale, h - cut.y / scale)),
  };
  if (cut.w < cut.whole.w || cut.h < cut.whole.h)
    Object.assign(entry, { ow: round(w), oh: round(h), ox: round(cut.x / scale), oy: round(cut.y / scale) });
  if (slice) entry.slice = slice;
  return entry;
}
