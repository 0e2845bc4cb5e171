/*
 * Lays out the hall of fame: the podium, below it a panel with a cheer for each winner and the
 * news of the championship, and the entries at the foot. The podium's bottom is at 424 + 228 - 4 =
 * 648, so it reaches 4 units into the panel and no gap shows between them.
 */
import { box, col, label, prefab, rich, row, sprite } from "#engine/prefab";
import { button, several, sign, squareButton } from "#uikit/pieces";
import { podium } from "../arena/podium/parts";
import { entries } from "./board/waiting";

/** The panel below the best three. */
export const [PANEL, FOOT] = [424, 228];

/**
 * The button and the hearts are named apart because RollWarLayer1 hides both where a place has no
 * winner.
 */
const cheer = box(
  { w: 210, h: 114 },
  {
    cheer: button("加油", { color: "good", size: "S", w: 196, top: 0 }),
    hearts: row(
      { pic: "tex/ui/pill/night", bottom: 0, h: 34, pad: 12, gap: 6 },
      { _heart: sprite("tex/ui/icon/heart", { w: 26, h: 26 }), likes: label("", "badge") },
    ),
  },
);

/**
 * today fits into the gap between the cheers, which end at 26 + 114 = 140, and the news, which
 * begin at 424 - 24 - 212 = 188.
 */
export default prefab(
  "rollWar",
  { w: "fill", h: "fill", safe: true },
  {
    _sign: sign("卷王争霸", { top: -6 }),
    rules: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 16, top: -2 }),
    podium: podium({ bottom: PANEL + FOOT - 4 }, "tex/championship/plinth"),
    _panel: box(
      { left: 16, right: 16, bottom: FOOT, h: PANEL },
      {
        _paper: box({ pic: "tex/ui/panel/panel", w: "fill", h: "fill" }, {}),
        cheers: several({ top: 26, gap: 16 }, cheer),
        _news: col(
          { pic: "tex/ui/panel/inset", left: 24, right: 24, bottom: 24, h: 212, gap: 8 },
          {
            current: label("", "heading", { w: 600, fit: "shrink" }),
            when: rich("", { style: "body", w: 600, align: "centre" }),
            need: rich("", { style: "body", w: 600, align: "centre" }),
            last: label("", "side", { w: 600, fit: "shrink" }),
          },
        ),
        today: label("", "side", { top: 148, w: 600, fit: "shrink" }),
      },
    ),
    _entries: entries(),
  },
);
