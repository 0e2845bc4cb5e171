/*
 * Lays out the screen of a freshly opened guild: its land behind everything, a speech bubble above
 * the cart, and buttons at the foot and in the corner. The view fills the land, slogan, name and
 * badge, and hides `tell` where there is no chat.
 */
import { box, col, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, closeButton, unionBadge } from "#uikit/pieces";

/**
 * The stall is 440 high in a box of 360 and stands on its bottom edge, so it rises 80 above the
 * box, behind the sign.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    _village: mask({ w: "fill", h: "fill" }, { land: sprite("", { w: 1124, h: 1620, y: 30 }) }),
    // Where the village will have its pot.
    _stage: col(
      { w: 720, gap: 26, y: 96 },
      {
        _says: bubble(
          { w: 600, tail: "down", tailAt: 360 },
          { _words: col({ w: "fill", pad: 28 }, { slogan: label("", "heading", { w: 540 }) }) },
        ),
        _cart: box(
          { w: 720, h: 360 },
          {
            _stall: sprite("tex/canteen/stall", { bottom: 0, w: 720, h: 440 }),
            _sign: box(
              { pic: "tex/ui/panel/sign", top: 0, w: 440, h: 88 },
              { name: label("", "title", { left: 24, right: 24, y: 2, fit: "shrink" }) },
            ),
            badge: unionBadge(140, { top: 206 }),
          },
        ),
      },
    ),
    _foot: box(
      { w: "fill", h: "fill", safe: true },
      {
        _buttons: row(
          { bottom: 60, gap: 20 },
          { other: button("换一句", { color: "second", w: 260 }), tell: button("告诉整条街", { w: 340 }) },
        ),
      },
    ),
    _corner: box({ w: "fill", h: "fill", safe: true }, { close: closeButton({ right: 18, top: 12 }) }),
  },
);
