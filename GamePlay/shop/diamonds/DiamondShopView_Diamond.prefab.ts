import { box, col, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { awning, bubble, button, itemCell, priceButton, priceTag, redDot, several } from "#uikit/pieces";

const [GOODS, CARD] = [252, 190];
const PANEL = 2 * GOODS + CARD + 66;

const goods = box(
  { w: "fill", h: GOODS },
  {
    _card: box({ pic: "tex/ui/panel/card", left: 0, right: 0, top: 0, bottom: 8 }, {}),
    heap: sprite("", { top: 8, w: 132, h: 120 }),
    count: row({ left: 8, right: 8, top: 128, h: 40, gap: 6 }, { gem: label("", "value"), more: label("", "gain") }),
    twice: priceTag({ left: -4, top: 6, scale: 0.86 }),
    buy: priceButton({ w: 202, bottom: 16, h: 68 }),
  },
);

/** The month pass: what it brings, and what can be done about it now. */
const card = box(
  { pic: "tex/ui/panel/lord", w: "fill", h: CARD },
  {
    _line: row(
      { left: 8, right: 14, top: 0, bottom: 6, gap: 10 },
      {
        _crate: box(
          { w: 124, h: "fill" },
          {
            _picture: sprite("tex/cards/crate", { w: 124, h: 114, top: 36 }),
            left: label("", "tinyScene", { w: 54, top: 112, fit: "shrink" }),
          },
        ),
        _about: col(
          { w: "fill", gap: 6, align: "start" },
          {
            _title: row(
              { gap: 10 },
              { name: label("", "heading", { fit: "shrink" }), _when: label("每天都有", "side") },
            ),
            gifts: several({ gap: 8 }, box({ w: 66, h: 70 }, { gift: itemCell({ w: 66, h: 66, top: 0 }) })),
            perks: label("", "tiny", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        _ways: col(
          { w: 200, gap: 4 },
          { claim: button("", { w: 200, h: 78 }), renew: priceButton({ w: 200, h: 100 }) },
        ),
      },
    ),
    doubled: box(
      { pic: "tex/ui/pill/red", left: 130, top: -16, h: 36, hidden: true },
      { _pad: row({ pad: 12 }, { double: label("", "tinyLight") }) },
    ),
    red: redDot({ top: -8, right: -4 }),
  },
);

export default prefab(
  "recharge",
  { w: "fill", h: "fill" },
  {
    _front: sprite("tex/diamonds/front", { left: 0, right: 0, bottom: 0, h: PANEL, tiled: true }),
    // The bar is wider than any screen, for low ones show it smaller.
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL - 18 },
      {
        show: box(
          { w: 720, h: 440, bottom: 0 },
          {
            _bar: sprite("tex/diamonds/bar", { x: 0, bottom: -52, w: 1000, h: 760 }),
            _says: bubble(
              { left: 16, top: 0, w: 272, h: 76, tail: "down", tailAt: 96 },
              { _joke: label("那不是冰块。", "heading", { left: 16, right: 16, fit: "shrink" }) },
            ),
          },
        ),
      },
    ),
    _roof: awning(),
    _panel: box({ pic: "tex/ui/panel/panel", left: 6, right: 6, bottom: 6, h: PANEL }, {}),
    _shelves: col(
      { left: 24, right: 24, bottom: 26, h: PANEL - 44, gap: 12 },
      { card, goods: list({ w: "fill", h: 2 * GOODS + 10, columns: 3, gap: 8 }, goods) },
    ),
  },
);
