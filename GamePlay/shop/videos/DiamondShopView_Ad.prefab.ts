import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { awning, bubble, button, itemCell, priceButton, redDot, textBar } from "#uikit/pieces";

/** From the foot: the card that spares all this, the list, and what many videos bring. */
const [CARD, SHOW] = [132, 480];

const video = box(
  { w: 216, h: 206 },
  {
    ticket: box(
      { pic: "tex/ui/panel/card", left: 0, right: 0, top: 4, bottom: 4 },
      {
        name: label("", "side", { left: 10, right: 10, top: 6, fit: "shrink" }),
        gift: itemCell({ left: 26, w: 68, h: 68, top: 54 }),
        left: label("", "heading", { right: 12, w: 90, top: 64, fit: "shrink" }),
        watch: button("", { size: "S", w: 184, bottom: 6, h: 66 }),
      },
    ),
  },
);

export default prefab(
  "recharge",
  { w: "fill", h: "fill" },
  {
    _floor: sprite("tex/cinema/floor", { left: 0, right: 0, top: SHOW - 2, bottom: 0, tiled: true }),
    _hall: mask({ left: 0, right: 0, top: 0, h: SHOW }, { _picture: sprite("tex/cinema/hall", { top: -160 }) }),
    _roof: awning(),
    _says: bubble(
      { left: 16, top: 214, h: 64, tail: "down", tailAt: 120 },
      { _pad: row({ pad: 20 }, { _joke: label("别剧透。", "heading") }) },
    ),
    _many: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, top: SHOW - 8, h: 116 },
      {
        about: label("", "side", { left: 24, w: 390, top: 18, align: "left", fit: "shrink" }),
        seen: textBar({ left: 24, w: 390, top: 58 }),
        prize: itemCell({ right: 186, top: 14, w: 78, h: 78 }),
        take: button("领取", { size: "S", right: 18, top: 18, w: 156 }),
        manyRed: redDot({ right: 8, top: 8 }),
      },
    ),
    videos: list({ left: 24, right: 24, top: SHOW + 116, bottom: 0, columns: 3, gap: 12, pad: 4 }, video),
    card: box(
      { pic: "tex/ui/panel/lord", left: 12, right: 12, bottom: 8, h: CARD },
      {
        _crate: sprite("tex/cinema/tab", { left: 22, top: 20 }),
        _what: label("再也不看视频", "heading", { left: 122, w: 320, top: 24, align: "left", fit: "shrink" }),
        _how: label("奖励照拿，一直有效", "side", { left: 122, w: 320, top: 66, align: "left", fit: "shrink" }),
        buy: priceButton({ right: 20, top: 14, w: 214, h: 93 }),
      },
    ),
  },
);
