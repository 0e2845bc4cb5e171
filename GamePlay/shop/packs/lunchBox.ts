/*
 * Builds one pack as a wide box: a tray that clips its picture on the left, texts and gifts beside
 * it, and the way to get it on the right. Everything starts empty but the words for sold out.
 * `buy`, `take` and `soldOut` share one corner, so whoever fills the box must leave at most one
 * visible.
 */
import { box, label, mask, row, sprite } from "#engine/prefab";
import { button, itemCell, priceButton, redDot, several, squareButton } from "#uikit/pieces";

/**
 * The height of a box; the tray ends at 223 and the buttons at 230, both within it.
 */
export const BOX = 256;
/**
 * Side by side, five gifts with gaps of 10 take 410 and end at 648 of 696.
 */
const GIFT = 74;

/** A pack: in the tray what it is about, beside that all of it, how much is left, and its price. */
export const lunchBox = () =>
  box(
    { w: 696, h: BOX },
    {
      box: sprite("tex/packs/red", { left: 0, top: 0 }),
      tray: mask(
        { left: 26, top: 25, w: 178, h: 198 },
        {
          hero: sprite("", { bottom: -6, scale: 1.16 }),
          podium: sprite("tex/packs/podium", { bottom: -14 }),
          things: several({ w: 0, h: 0 }, box({ w: 0, h: 0 }, { thing: sprite("") })),
        },
      ),
      trial: squareButton("tex/ui/icon/play", { small: true, color: "second", left: 30, top: 148 }),
      name: label("", "heading", { left: 238, w: 234, top: 30, align: "left", fit: "shrink" }),
      worth: row({ pic: "tex/ui/pill/red", right: 34, top: 34, h: 36, pad: 12 }, { yuan: label("", "tinyLight") }),
      gifts: several(
        { left: 238, top: 86, gap: 10 },
        box({ w: GIFT, h: GIFT }, { gift: itemCell({ w: GIFT, h: GIFT }) }),
      ),
      left: label("", "side", { left: 238, w: 236, top: 182, align: "left", fit: "shrink" }),
      buy: priceButton({ right: 34, top: 160, w: 190, h: 70 }),
      take: button("", { size: "S", right: 34, top: 160, w: 190, h: 70 }),
      soldOut: label("已售罄", "heading", { right: 34, top: 178, w: 190, fit: "shrink" }),
      isNew: redDot({ left: 6, top: -2 }),
    },
  );
