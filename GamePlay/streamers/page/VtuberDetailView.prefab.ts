import { box, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, bubble, itemCell, leftButton, redDot, rightButton, textBar } from "#uikit/pieces";
import { gains, keys, step, tags, television } from "./parts";

export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/streamers/wall", { w: "fill", h: "fill", tiled: true }),
    _halo: sprite("tex/streamers/halo", { top: 0 }),
    _roof: awning(),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _set: television(),
        sweep: box({ pic: "tex/ui/panel/light", left: 52, top: 94, w: 516, h: 392, opacity: 0 }, {}),
        subtitle: bubble(
          { left: 68, top: 400, w: 484, h: 76, hidden: true },
          { said: label("", "tiny", { left: 18, right: 18 }) },
        ),
        letter: box(
          { left: 484, top: 82, w: 88, h: 88 },
          { _letter: sprite("tex/streamers/mark/letter", { w: 88, h: 88 }), letterRed: redDot({ right: -2, top: -2 }) },
        ),
        keys: keys(),
        knob: box(
          { left: 42, top: 504, w: 108, h: 116 },
          { _knob: sprite("tex/streamers/knobBig"), level: label("", "knobBig", { w: 80, y: -2, fit: "shrink" }) },
        ),
        name: label("", "onBigSet", { left: 156, w: 300, top: 500, align: "left", fit: "shrink" }),
        about: sprite("tex/ui/icon/info", { left: 462, top: 500, w: 44, h: 44 }),
        tags: tags({ left: 154, top: 548 }),
        exp: textBar({ left: 154, top: 594, w: 320, size: "L", color: "main" }),
        gains: gains({ left: 482, top: 554 }),
        layoutNode: holder({ left: 0, right: 0, top: 648, h: 366 }),
        reward: box(
          { left: 16, top: 1026, w: 104, h: 124 },
          {
            light: sprite("tex/ui/fx/glow", { top: -18, w: 120, h: 120 }),
            _cell: box({ top: 0, w: 84, h: 84 }, { gift: itemCell({ w: 84, h: 84 }) }),
            from: label("", "scene", { bottom: 2, w: 104, fit: "shrink" }),
          },
        ),
        // Beside the way back, so that low screens have room for two of them.
        _steps: box(
          { pic: "tex/ui/panel/panel", left: 128, right: 12, top: 1022, bottom: 8 },
          { steps: list({ left: 20, right: 20, top: 18, bottom: 22, gap: 8 }, step("fill")) },
        ),
        previous: leftButton({ left: -6, top: 250, w: 80, h: 80 }),
        next: rightButton({ right: -6, top: 250, w: 80, h: 80 }),
        _foot: row({ left: 24, bottom: 16 }, { close: backButton() }),
        flight: holder({ left: 0, right: 0, top: 0, h: 1000 }),
      },
    ),
  },
);
