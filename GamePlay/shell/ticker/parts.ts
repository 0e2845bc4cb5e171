import type { Place } from "#engine/data";
import { box, label, piece, row } from "#engine/prefab";
import { redDot } from "#uikit/pieces";

export const tickerKids = {
  line: row(
    { left: 10, right: 14, h: "fill", gap: 10 },
    {
      slip: box({ pic: "tex/ui/pill/blue", h: 36 }, { _pad: row({ pad: 10 }, { channel: label("", "tinyLight") }) }),
      // What somebody says may be long; what the street tells must be read to its end.
      words: label("", "tinyLight", { w: "fill", align: "left", fit: "cut" }),
      news: label("", "tinyLight", { w: "fill", align: "left", fit: "shrink", hidden: true }),
    },
  ),
  unread: redDot({ left: -8, top: -12 }),
};
/** The street's one voice: what was won, who is new, who calls; and else the newest line of the chat. */
export const ticker = (o: Place = {}) =>
  piece("Ticker", { pic: "tex/ui/pill/night", h: 50, hidden: true, ...o }, tickerKids);
