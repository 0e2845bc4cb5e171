/*
 * Lays out the list of all leaderboards: one card per board over a tiled cloth, with the title
 * above and the way back below. RankView fills the cards and reaches nested nodes directly by
 * name, such as ground inside card, so names within a card must stay unique.
 */
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { backButton, figure, redDot, sign, unionBadge } from "#uikit/pieces";

/**
 * best and badge share one spot, with their middles at 140 and 141, so only one of them may be
 * visible at a time. The figure starts 40 above the card and ends at 240, which leaves the name at
 * 262 free.
 */
const board = box(
  { w: 688, h: 230 },
  {
    card: box({ left: 0, top: 40, w: 688, h: 190 }, { ground: sprite("", { w: 688, h: 190 }) }),
    best: figure({ left: 40, top: 0, w: 200, h: 158 }),
    badge: unionBadge(130, { left: 76, top: 30 }),
    name: label("", "title", { left: 262, right: 120, top: 62, align: "left", fit: "shrink" }),
    _first: row(
      { pic: "tex/ui/pill/night", left: 246, right: 14, top: 142, h: 64, pad: 18, gap: 10 },
      {
        who: label("", "light", { w: "fill", align: "left", fit: "shrink" }),
        score: label("", "onPicture", { align: "right" }),
      },
    ),
    treats: box(
      { right: 6, top: 46, w: 104, h: 96 },
      { _gift: sprite("tex/ui/icon/gift", { w: 88, h: 88, angle: 8 }), waiting: redDot({ top: 0, right: 2 }) },
    ),
  },
);

export default prefab(
  "container",
  { w: "fill", h: "fill" },
  {
    _cloth: sprite("tex/ranks/cloth", { w: "fill", h: "fill", tiled: true }),
    _bar: box({ pic: "tex/ui/tab/bar", w: "fill", h: 172, bottom: 0 }, {}),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        boards: list({ left: 10, right: 10, top: 84, bottom: 118, gap: 8, pad: 6 }, board),
        _sign: sign("排行榜", { top: 0 }),
        close: backButton({ left: 16, bottom: 6 }),
      },
    ),
  },
);
