import type { Sheet } from "../../content/art/sheets";
import type { Drawing } from "../../content/art/svg";
import { drawnIn } from "../../content/art/words";
import { type PictureEntry, type Share, store } from "./bundle";
import { kept } from "./cache";
import { type Place, pack } from "./pages";
import { type Cut, type Plan, plan, render } from "./render";

/** Pixels a unit: as many as a phone has that shows 720 units on 1080 pixels. */
export const usual = 1.5;
const round = (v: number) => Math.round(v * 100) / 100;

/** Draws the pictures of a sheet, packs them on pages and stores these. Equal pictures lie there once. */
export function drawSheet({
  bundle,
  name,
  language,
  pictures,
  atlases = {},
  scale = usual,
  side,
  shrinks,
}: Sheet): Promise<Share> {
  const paths = Object.keys(pictures);
  let drawings: Drawing[] = [];
  let plans: Plan[] = [];
  const input = () => {
    drawings = drawnIn(language, () => paths.map((path) => pictures[path]!()));
    plans = drawings.map((d) => plan(d, scale));
    return [
      `${scale} ${side}${shrinks ? " shrinks" : ""}`,
      ...paths,
      ...plans.map((p) => p.svg),
      ...drawings.map((d) => `${d.slice}`),
    ];
  };
  return kept(`${bundle}-${name}`, input, async () => {
    const nameOf = (p: Plan) => `${p.whole}${p.svg}`;
    const different = new Map(plans.map((p) => [nameOf(p), p]));
    const order = [...different.keys()];
    const cuts = await Promise.all([...different.values()].map(render));
    const { pages, places } = await pack(cuts, side);
    const entries = paths.map((path, i): [string, PictureEntry] => {
      const at = order.indexOf(nameOf(plans[i]!));
      return [path, entryOf(drawings[i]!, cuts[at]!, places[at]!, scale)];
    });
    return {
      pages: pages.map((p, i) => store(bundle, `${name}${i ? `_${i + 1}` : ""}.webp`, p.file)),
      scales: pages.map(() => scale),
      pictures: Object.fromEntries(entries),
      atlases,
      shrinks,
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
