/*
 * Lays out the dialog that tells of new features: `news` with street, shop and words, `picture`
 * with the coin and its countdown, and `burst`, a glow. Coin and glow lie beside `news` and not in
 * it, because SystemOpenView hides `news` while the coin still flies, then lets the glow spread
 * where it landed. The exported numbers are the places on a high screen, from which its `resize`
 * works out those on lower ones.
 */
import { box, col, holder, label, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, several } from "#uikit/pieces";

/** The shop with its street, from the coin's height down to everybody's feet. */
const STAGE = { w: 720, h: 1090, y: 122 };
/**
 * Ring and icon are centred in this height: 8 + 116 + 8 and 32 + 68 + 32 both give 132.
 */
const COIN = 132;
/** From where things stand on a high screen; low ones are more crowded. */
export const SIGN = { name: 158, now: 104, coin: 66 };
/**
 * On the lowest screens the crowd gets 410 * 0.18 = 73.8 shorter, and `resize` lifts `top` and
 * `ribbon` alike by half of that, 36.9, so that the ribbon stays with the people.
 */
export const CROWD = { top: 694, h: 410, ribbon: 912 };
/**
 * The gap below the words; on the lowest screens it becomes 5 - 14 = -9, a little past the edge of
 * their box.
 */
export const WORDS = 5;

/**
 * Each half of the ribbon hangs from a 2 by 2 box at its side of the stage, so that turning the
 * box swings the half about that side.
 */
export default prefab(
  "systemOpen",
  { w: "fill", h: "fill" },
  {
    news: box(
      { w: "fill", h: "fill" },
      {
        sky: box({ pic: "tex/opened/plain", w: "fill", h: "fill" }, {}),
        _stage: box(STAGE, {
          _pavement: sprite("tex/opened/pavement", { top: 800 }),
          _sky: sprite("tex/opened/sky", { top: -300 }),
          marquee: box(
            { pic: "tex/opened/marquee", top: SIGN.name, w: 380, h: 182 },
            {
              name: label("", "marquee", { left: 50, right: 50, top: 26, h: 80, fit: "shrink" }),
              above: several({ top: 1, gap: 0 }, box({ w: 46, h: 28 }, { bulb: sprite("") })),
              below: several({ top: 103, gap: 0 }, box({ w: 46, h: 28 }, { bulb: sprite("") })),
            },
          ),
          shop: sprite("", { top: 310, w: 720, h: 490 }),
          // Who has no window of their own.
          thing: sprite("", { top: 474, w: 190, h: 190, hidden: true }),
          now: row(
            { pic: "tex/ui/pill/red", top: SIGN.now, h: 56, pad: 24, angle: 3 },
            { _now: label("新功能开启", "tip") },
          ),
          crowd: box(
            { w: 720, h: CROWD.h, top: CROWD.top },
            {
              _first: sprite("tex/opened/first", { left: 0, top: 0 }),
              _cutter: sprite("tex/opened/cutter", { left: 330, top: 0 }),
            },
          ),
          ribbonLeft: box(
            { left: 0, top: CROWD.ribbon, w: 2, h: 2 },
            { _half: sprite("tex/opened/ribbonLeft", { left: 0, top: 0 }) },
          ),
          ribbonRight: box(
            { right: 0, top: CROWD.ribbon, w: 2, h: 2 },
            { _half: sprite("tex/opened/ribbonRight", { right: 0, top: 0 }) },
          ),
          confetti: holder({ top: 440, w: 2, h: 2 }),
        }),
        _foot: box(
          { w: "fill", h: "fill", safe: true },
          {
            words: col(
              { bottom: WORDS, gap: 30 },
              {
                _says: bubble(
                  { w: 580, tail: "up", tailAt: 440 },
                  { _pad: row({ w: "fill", pad: 26 }, { des: label("", "heading", { w: "fill" }) }) },
                ),
                go: button("瞧瞧", { w: 360 }),
              },
            ),
          },
        ),
      },
    ),
    picture: box(
      { right: 18, top: SIGN.coin, w: COIN, h: COIN },
      {
        _coin: sprite("tex/opened/coin", { top: 0 }),
        ring: sprite("tex/opened/ring", { top: 8, w: 116, h: 116, fill: "radial" }),
        icon: sprite("", { top: 32, w: 68, h: 68 }),
        time: row({ pic: "tex/ui/pill/label", bottom: -10, h: 34, pad: 12 }, { countdown: label("", "badge") }),
      },
    ),
    burst: sprite("tex/ui/fx/glow", { w: 260, h: 260, hidden: true }),
  },
);
