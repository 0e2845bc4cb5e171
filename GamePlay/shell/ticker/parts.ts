import type { Place } from "#engine/data";
import { box, label, piece, row } from "#engine/prefab";
import { redDot } from "#uikit/pieces";

/** At its right end there is room for an envelope. */
const ENVELOPE = 84;
export const tickerKids = {
  _line: row(
    { left: 12, right: ENVELOPE, h: "fill", gap: 10 },
    {
      slip: box({ pic: "tex/ui/pill/blue", h: 36 }, { _pad: row({ pad: 10 }, { channel: label("", "tinyLight") }) }),
      words: label("", "tinyLight", { w: "fill", align: "left", fit: "cut" }),
    },
  ),
  unread: redDot({ left: -8, top: -12 }),
};
/** The newest line of the chat, and the way there. */
export const ticker = (o: Place = {}) =>
  piece("Ticker", { pic: "tex/ui/pill/night", h: 56, hidden: true, ...o }, tickerKids);
