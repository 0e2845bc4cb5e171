/*
 * Lays out the dialog of the lunch carrier from the foot of the screen upwards. The view fills in
 * texts and pictures by name, however deep a piece is nested: `trial` lies in `_ways` but is
 * reached as `ui.trial`. Tiers, stage, name and fist get their height from the view's `resize`, as
 * it depends on the screen.
 */
import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, closeButton, itemCell, priceButton, several, sign } from "#uikit/pieces";
import { night } from "../night";

/** From the foot of the screen to what the carrier stands on. */
const FOOT = 318;
/**
 * On a screen 720 wide this leaves 660, the width of a tier.
 */
const around = { left: 30, right: 30 };

/**
 * The outer box has no size; the view moves `whole` inside it. Four gifts end at 196 + 4 * 98 + 3
 * * 8 = 612 and fit into 660, a fifth would not.
 */
const tier = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 660, h: 200 },
      {
        front: sprite(""),
        steam: sprite("tex/starter/steam", { left: 98, top: -44, hidden: true }),
        day: label("", "onTier", { left: 48, w: 140, top: 88, fit: "shrink" }),
        gifts: several({ left: 196, top: 64, gap: 8 }, box({ w: 98, h: 98 }, { gift: itemCell({ w: 98, h: 98 }) })),
      },
    ),
  },
);

/**
 * `buy` and `take` share their place at 56, and the view shows one of them at a time. Above them,
 * `_ways` spans 176 to 269.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _night: night(),
    frame: box({ pic: "tex/starter/frame", ...around, top: 112, bottom: FOOT }, {}),
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: 0 },
      {
        show: box(
          { w: 720, h: 440, bottom: 0 },
          {
            guest: sprite("tex/starter/guest", { bottom: 0 }),
            _says: bubble(
              { left: 388, top: -30, h: 84, tail: "down", tailAt: 22 },
              { _pad: row({ pad: 24 }, { _joke: label("我不是午饭。", "heading") }) },
            ),
          },
        ),
      },
    ),
    tiers: several({ w: 0, h: 0, bottom: FOOT }, tier),
    _foot: sprite("tex/starter/foot", { bottom: FOOT - 22 }),
    fist: sprite("tex/starter/fist", { left: 366 }),
    name: row(
      { pic: "tex/ui/pill/night", left: 168, h: 48, pad: 22, gap: 8 },
      { camp: sprite("", { w: 34, h: 34 }), hero: label("", "light") },
    ),
    _sign: sign("首充礼包", { top: 84 }),
    close: closeButton({ right: 16, top: 64 }),
    plain: label("只付一次，每层都等您来拿。", "hint", { left: 20, right: 20, bottom: 276, fit: "shrink" }),
    _ways: row(
      { left: 16, right: 16, bottom: 176, h: 93, gap: 12 },
      {
        trial: button("打一场试试", { color: "second", icon: "tex/ui/icon/fight", w: "fill" }),
        team: button("进队看看", { color: "second", icon: "tex/ui/icon/shield", w: 240 }),
      },
    ),
    buy: priceButton({ w: 688, h: 109, bottom: 56 }),
    take: button("", { size: "L", w: 688, bottom: 56 }),
  },
);
