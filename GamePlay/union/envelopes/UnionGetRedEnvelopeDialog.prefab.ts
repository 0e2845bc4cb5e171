/*
 * Lays out the dialog for a single red envelope: its sender, the player's own result, how much of
 * it is gone, and a row for each taker. Most texts, heads and prices are empty here and filled in
 * by the dialog's code. That code shows either `got` or `nothing`, which is why both start at the
 * same left edge.
 */
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, dialog, playerHead, price } from "#uikit/pieces";

const WIDE = 604;
const taker = row(
  { pic: "tex/ui/panel/card", w: WIDE, h: 92, pad: 12, gap: 14 },
  {
    head: playerHead({ w: 68, h: 68 }),
    name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
    lucky: row({ pic: "tex/ui/pill/yellow", h: 38, pad: 12 }, { _lucky: label("手气最好", "tiny") }),
    share: price(),
  },
);

/**
 * `_torn` and `envelope` share left 96, so once the code hides or fades out the whole envelope,
 * the torn one is what can be seen there.
 */
export default dialog(
  "union",
  "红包",
  {
    _from: row(
      { w: WIDE, h: 92, gap: 16 },
      { head: playerHead({ w: 84, h: 84 }), whose: label("", "heading", { w: 480, align: "left", fit: "shrink" }) },
    ),
    _own: box(
      { w: WIDE, h: 210 },
      {
        _torn: sprite("tex/envelope/torn", { left: 96 }),
        envelope: sprite("tex/envelope/goldEnvelope", { left: 96 }),
        got: col({ left: 260, w: 300, gap: 6 }, { _yours: label("您抢到了", "body"), gain: price({ scale: 1.5 }) }),
        nothing: label("这个红包里没有您的份", "body", { left: 260, w: 300 }),
      },
    ),
    _sum: row(
      { w: WIDE, gap: 12 },
      {
        count: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
        _inside: label("总共", "side"),
        all: price(),
      },
    ),
    takers: list({ w: WIDE, h: 392, gap: 6 }, taker),
    thank: button("说声谢谢", { color: "good", w: 320 }),
  },
  "thanks",
);
