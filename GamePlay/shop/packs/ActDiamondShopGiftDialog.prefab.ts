/*
 * Lays out the machine: a fixed head with title, clock and free gift, and below it a list of packs
 * behind glass. Texts start empty and are filled by the dialog. In a flap `buy` and `take` lie on
 * the same spot, so at most one of them may be visible.
 */
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { awning, bubble, button, itemCell, priceButton, redDot, several, sign } from "#uikit/pieces";
import { timeLeft } from "../../activities/room";

/**
 * Where the list begins; the front starts 2 higher, at 460, and both must move together.
 */
const FIRST = 462;

/** A pack behind glass: what matters above, the rest below it. */
const flap = box(
  { w: 216, h: 294 },
  {
    glass: sprite("tex/packsShop/flap", { top: 4 }),
    large: several({ top: 46, gap: 8 }, box({ w: 74, h: 74 }, { gift: itemCell({ w: 74, h: 74 }) })),
    small: several({ top: 125, gap: 12 }, box({ w: 60, h: 60 }, { gift: itemCell({ w: 60, h: 60 }) })),
    left: label("", "tiny", { left: 8, right: 8, top: 199, fit: "shrink" }),
    buy: priceButton({ w: 180, top: 225, h: 62 }),
    take: button("", { size: "S", w: 180, top: 225, h: 62 }),
    worth: row({ pic: "tex/ui/pill/red", left: -2, top: -4, h: 36, pad: 10 }, { yuan: label("", "tinyLight") }),
    says: bubble(
      { left: 14, w: 188, top: -12, h: 58, tail: "down", tailAt: 84 },
      { _joke: label("五星好评。", "body", { left: 12, right: 12, fit: "shrink" }) },
    ),
  },
);

/**
 * Three flaps of 216 and two gaps of 12 make 672, just what margins of 24 leave on a screen 720
 * wide.
 */
export default prefab(
  "recharge",
  { w: "fill", h: "fill" },
  {
    _front: sprite("tex/packsShop/front", { left: 0, right: 0, top: FIRST - 2, bottom: 0, tiled: true }),
    _machine: sprite("tex/packsShop/machine", { top: 0 }),
    _roof: awning(),
    _title: sign("", { top: 120, left: 170, w: 380 }),
    clock: row({ left: 20, top: 400, h: 48 }, { _left: timeLeft() }),
    free: box(
      { right: 22, top: 250, w: 148, h: 170 },
      {
        gift: itemCell({ top: 0, w: 100, h: 100 }),
        take: button("", { size: "S", top: 96, w: 140, h: 66 }),
        red: redDot({ right: 14, top: -14 }),
      },
    ),
    packs: list({ left: 24, right: 24, top: FIRST, bottom: 0, columns: 3, gap: 12, pad: 12 }, flap),
  },
);
