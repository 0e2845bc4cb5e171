import { box, col, type Kids, label, mask, type Names, type Prefab, prefab, sprite } from "#engine/prefab";
import { tags } from "../page/parts";

/** How high the set and its guest are drawn, and what they leave free for the sign. */
export const FEAST = { drawn: 820, largest: 1, free: 112 };

const head = box(
  { w: 640, h: 48 },
  { name: label("", "q3", { left: 6, w: 270, align: "left", fit: "shrink" }), tags: tags({ right: 0 }) },
);
const show = box(
  { w: 720, h: FEAST.drawn, bottom: 0 },
  {
    _bunting: sprite("tex/streamers/feast/bunting", { left: -290, top: -50 }),
    _antenna: sprite("tex/streamers/antenna", { left: 184, top: 50 }),
    _glow: sprite("tex/streamers/glow", { left: 92, top: 94, w: 476, h: 516 }),
    case: sprite("tex/streamers/case/3", { left: 110, top: 112, w: 440, h: 480 }),
    _glass: sprite("tex/streamers/feastScreen", { left: 132, top: 134 }),
    confetti: sprite("tex/streamers/feast/confetti", { top: -60 }),
    _guest: mask({ left: 0, top: -100, w: 720, h: 800 }, { guest: sprite("", { left: 18, top: 241, w: 616, h: 583 }) }),
    _table: sprite("tex/streamers/feast/table", { left: -290, top: 384 }),
  },
);
/** On low screens it shrinks, and shows more of its sides. */
const stage = mask({ w: "fill", h: "fill" }, { show });
const ground = sprite("tex/streamers/feast/floor", { w: "fill", h: "fill" });
const frame = { ground, stage, head };

/** Somebody has done it: the same feast for whoever joins, and for breakthroughs. `k` stands on the panel below. */
export const feast = <K extends Kids>(title: string, k: K) =>
  prefab(
    "vtuber",
    { w: "fill", h: "fill" },
    {
      ground,
      _party: sprite("tex/streamers/feast/party", { top: 0 }),
      _all: col(
        { w: "fill", h: "fill", safe: true, gap: 0 },
        {
          stage,
          _panel: box(
            { pic: "tex/ui/panel/panel", w: 696 },
            { _lines: col({ w: "fill", pad: 28, gap: 14 }, { head, _kids: col({ w: 640, gap: 14 }, k) }) },
          ),
          _on: box({ w: "fill", h: 92 }, { _word: label("点一下继续", "scene") }),
        },
      ),
      _sign: box(
        { left: 0, right: 0, top: 0, h: 160, safe: true },
        {
          _board: box(
            { pic: "tex/ui/panel/sign", w: 500, h: 92, top: 30 },
            { _title: label(title, "feast", { w: 430, fit: "shrink", y: 2 }) },
          ),
        },
      ),
    },
  ) as unknown as Prefab<"vtuber", Names<K> & Names<typeof frame>>;
