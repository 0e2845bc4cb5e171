// A place on a shop's shelf, wherever the shop stands.
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, priceTag, redDot } from "#uikit/pieces";

/**
 * Pins a piece to the four edges of its parent; the card's ground and the veil over it share this.
 */
const whole = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * `buy` and `locked` lie on the same strip, 70 high and 8 from the bottom, so whoever fills a card
 * shows one and hides the other. `sold` begins hidden.
 */
export const goodsCardKids = {
  _card: box({ pic: "tex/ui/panel/card", ...whole }, {}),
  name: label("", "goodsName", { left: 10, right: 10, top: 12, fit: "shrink" }),
  item: itemCell({ top: 50, w: 104, h: 104 }),
  off: priceTag({ left: -12, top: 42, scale: 0.86 }),
  left: label("", "goodsLeft", { left: 10, right: 10, top: 162, fit: "shrink" }),
  buy: button("", { color: "good", size: "S", left: 8, right: 8, bottom: 8, h: 70 }),
  locked: row(
    { left: 12, right: 8, bottom: 8, h: 70, gap: 6 },
    {
      _lock: sprite("tex/ui/mark/lock", { w: 38, h: 38 }),
      why: label("", "goodsLeft", { w: "fill", align: "left" }),
    },
  ),
  sold: box(
    { pic: "tex/ui/card/veil", ...whole, hidden: true },
    {
      _stamp: box(
        { pic: "tex/shop/stamp", w: 174, h: 64, angle: 10, y: 26 },
        { gone: label("已售罄", "stamped", { left: 10, right: 10, fit: "shrink" }) },
      ),
    },
  ),
  red: redDot({ top: -8, right: -4 }),
};
/**
 * `o` is spread last, so a size given there wins over 184 by 274.
 */
export const goodsCard = (o: Place = {}) => piece("GoodsCard", { w: 184, h: 274, ...o }, goodsCardKids);
