/*
 * Lays out the wave warning as a clipped street whose empty `wave` box the dialog fills with
 * runners, above a blank line it rewrites as the countdown falls.
 */
import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, sign } from "#uikit/pieces";

/**
 * Half of it, 360, centres the title on the street's upper edge and the countdown on its lower
 * one; both stand outside the mask, which would otherwise cut them.
 */
const SCENE = 720;

/**
 * The dialog reaches `closeNode`, `wave` and `lb` through `ui`, so these names must match there.
 */
export default prefab(
  "mainView",
  { w: "fill", h: "fill" },
  {
    closeNode: box({ w: "fill", h: "fill" }, {}),
    _street: mask(
      { w: "fill", h: SCENE },
      {
        _ground: sprite("tex/wave/street", { w: 720, h: SCENE }),
        wave: box({ w: 0, h: 0, y: -46 }, {}),
        // He has waited for this all day.
        _pop: sprite("tex/hero/gun", { w: 330, h: 319, x: 236, y: -50, flipX: true }),
      },
    ),
    _dare: bubble(
      { x: 206, y: 152, h: 68, tail: "down", tailAt: 110 },
      { _pad: row({ pad: 22 }, { _says: label("都冲我来！", "body") }) },
    ),
    _title: sign("敌潮来袭！", { y: SCENE / 2 }),
    _way: row({ pic: "tex/ui/pill/night", h: 62, pad: 30, y: -SCENE / 2 }, { lb: label("", "tip") }),
  },
);
