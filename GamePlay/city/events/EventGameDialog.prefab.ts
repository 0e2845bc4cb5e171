import { box, label, sprite } from "#engine/prefab";
import { button, itemCell, several } from "#uikit/pieces";
import { onStage, UNDER } from "../fans/parts";

/** The lamp runs along all of it. */
export const TRACK = 560;
const ZONE = 120;

export default onStage(
  { chest: sprite("tex/city/fans/chest/waits", { bottom: 148 }) },
  {
    game: box(
      { w: 696, top: UNDER, h: 330 },
      {
        _card: box({ pic: "tex/ui/panel/panel", w: "fill", h: "fill" }, {}),
        title: label("", "heading", { top: 26, w: 640, fit: "shrink" }),
        about: label("", "side", { top: 70, w: 640, fit: "shrink" }),
        _track: box({ pic: "tex/ui/panel/inset", w: TRACK + 40, h: 44, top: 160 }, {}),
        zone: box({ pic: "tex/ui/pill/good", w: ZONE, h: 36, top: 164, x: 96 }, {}),
        lamp: sprite("tex/city/fans/spot", { top: 100, x: -TRACK / 2 }),
        action: button("开始", { bottom: 24, w: 300 }),
      },
    ),
    prize: box(
      { w: 640, top: UNDER, h: 400, hidden: true },
      {
        _card: box({ pic: "tex/ui/panel/panel", w: "fill", h: "fill" }, {}),
        found: label("", "heading", { top: 30, w: 580, fit: "shrink" }),
        story: label("", "side", { top: 80, w: 580, h: 66 }),
        goods: several({ top: 152, gap: 20 }, box({ w: 120, h: 120 }, { gift: itemCell() })),
        take: button("领取", { color: "good", bottom: 24, w: 300 }),
      },
    ),
  },
  // The hall is full: rows of backs, each behind its rail, the last ones the largest and darkest.
  {
    _third: sprite("tex/city/fans/crowd", { bottom: 330, x: -40, scale: 1.15, tint: 0x8f6fc0 }),
    _thirdRail: sprite("tex/city/fans/carpet", { bottom: 296, tint: 0x8f6fc0 }),
    _second: sprite("tex/city/fans/crowd", { bottom: 120, x: 50, scale: 1.3, tint: 0x5f4391 }),
    _secondRail: sprite("tex/city/fans/carpet", { bottom: 66, tint: 0x5f4391 }),
    _last: sprite("tex/city/fans/crowd", { bottom: -90, scale: 1.5, tint: 0x2b1a45 }),
  },
);
