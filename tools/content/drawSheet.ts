import type { Sheet } from "../../content/art/sheets";
import { type PictureEntry, type Share, store } from "./bundle";
import { kept } from "./cache";
import { pack } from "./pages";
import { pixelDocument, render } from "./render";

/** Pixels a unit: as many as a phone has that shows 720 units on 1080 pixels. */
export const scale = 1.5;
const round = (v: number) => Math.round(v * 100) / 100;

/** Draws the pictures of a sheet, packs them on pages and stores these. */
export function drawSheet({ bundle, name, pictures }: Sheet): Promise<Share> {
  const paths = Object.keys(pictures);
  const drawings = paths.map((path) => pictures[path]!());
  const documents = drawings.map((d) => pixelDocument(d, scale));
  const slices = drawings.map((d) => d.slice?.join() ?? "");
  return kept(`${bundle}-${name}`, [...paths, ...documents, ...slices], async () => {
    const cuts = await Promise.all(documents.map((svg, i) => render(svg, !!drawings[i]!.slice)));
    const { pages, places } = await pack(cuts);
    const entries = paths.map((path, i): [string, PictureEntry] => {
      const cut = cuts[i]!;
      const { w, h, slice } = drawings[i]!;
      const { page, x, y } = places[i]!;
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
      return [path, entry];
    });
    return {
      pages: pages.map((p) => store(bundle, `${name}.${p.type}`, p.file)),
      pictures: Object.fromEntries(entries),
    };
  });
}
