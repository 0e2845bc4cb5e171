/*
 * Lays out the errands' screen: a garden with a broccoli behind, a street with a cart and runners
 * along the bottom, and a panel with the list of errands. Pictures and texts left empty here
 * depend on the errand or runner and are filled when shown.
 */
import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { button, closeButton, emptyList, rewardStrip, several, sign } from "#uikit/pieces";

/**
 * One errand's card. Sign, gap and state text take 32 + 6 + 172 = 210, just the width of the name
 * above, and both shrink their text to stay clear of the awards.
 */
const errand = box(
  { pic: "tex/ui/panel/card", w: "fill", h: 138 },
  {
    _camp: box(
      { left: 14, w: 92, h: 92 },
      { disc: sprite("tex/ui/entry/gold", { w: 92, h: 92 }), camp: sprite("", { w: 60, h: 60 }) },
    ),
    name: label("", "body", { left: 118, top: 26, w: 210, align: "left", fit: "shrink" }),
    _state: row(
      { left: 116, top: 70, h: 36, gap: 6 },
      { sign: sprite("", { w: 32, h: 32 }), state: label("", "side", { w: 172, align: "left", fit: "shrink" }) },
    ),
    awards: rewardStrip({ size: 70, most: 2, right: 154 }),
    go: button("", { size: "S", right: 12, w: 144 }),
  },
);

/**
 * Garden and street lie outside the `safe` boxes and so reach the edges of the screen, while the
 * panel keeps within one. `tasks` and `nobody` have the same bounds, so the note for an empty list
 * stands exactly where the errands would; change both together.
 */
export default prefab(
  "mineDig",
  { w: "fill", h: "fill" },
  {
    _garden: sprite("tex/science/garden", { w: "fill", h: "fill" }),
    // It knows everybody who needs something.
    _seen: mask(
      { w: "fill", h: "fill" },
      {
        _broccoli: box({ w: "fill", h: "fill", safe: true }, { _wise: sprite("tex/science/broccoli", { top: -640 }) }),
      },
    ),
    street: box(
      { left: 0, right: 0, bottom: 0, h: 180 },
      {
        _road: sprite("tex/mine/street", { w: "fill", h: "fill" }),
        cart: sprite("tex/mine/cartSleeps", { left: 40, bottom: 16 }),
        runners: several(
          { left: 190, bottom: 20, h: 130, gap: 6 },
          box({ w: 124, h: 124 }, { who: sprite("", { w: 124, h: 120 }) }),
        ),
      },
    ),
    _all: box(
      { left: 0, right: 0, top: 0, bottom: 0, safe: true },
      {
        _panel: box(
          { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 330, bottom: 150 },
          {
            tasks: list({ left: 20, right: 20, top: 56, bottom: 24, gap: 10 }, errand),
            nobody: emptyList("desk", { left: 20, right: 20, top: 56, bottom: 24 }),
            _sign: sign("跑腿", { top: -40 }),
            close: closeButton({ right: -6, top: -20 }),
          },
        ),
      },
    ),
  },
);
