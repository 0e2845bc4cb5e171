import { box, col, holder, label, list, prefab, row, scroll, sprite } from "#engine/prefab";
import { backButton, button, several } from "#uikit/pieces";
import { BEND, boss, dot, income, PRIZES, pennant, tip } from "./parts";

/** Reaches out of its panel; a tap empties it. */
const jar = box(
  { w: 220, h: 236, right: 8, bottom: 10 },
  {
    _back: sprite("tex/bosses/jar"),
    tips: several({ columns: 4, w: 160, bottom: 26 }, tip),
    _front: sprite("tex/bosses/jarFront"),
    _paper: box(
      { pic: "tex/ui/panel/card", w: 126, h: 46, top: 44, angle: 4 },
      { _word: label("小费", "tiny", { w: 104, fit: "shrink" }) },
    ),
    _count: row({ pic: "tex/ui/pill/night", h: 46, pad: 18, bottom: 12 }, { count: label("", "chip") }),
    full: dot(),
  },
);

export default prefab(
  "mainBoss",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/bg/1/bg", { w: "fill", h: "fill", tiled: true }),
    _all: col(
      { w: "fill", h: "fill", safe: true },
      {
        street: scroll(
          { w: "fill", h: "fill" },
          {
            _top: holder({ h: PRIZES }),
            bosses: several({ dir: "col" }, boss),
            end: box({ w: 720, h: 16 }, { _road: sprite("tex/bosses/street2", { w: 720, h: BEND, top: 0 }) }),
          },
        ),
        _foot: col(
          { w: "fill", gap: 14, pad: 12 },
          {
            _panel: box(
              { pic: "tex/ui/panel/panel", w: 696, h: 226 },
              {
                _texts: col(
                  { left: 26, top: 18, w: 420, gap: 10, align: "start" },
                  {
                    chipIn: label("打赢的首领天天交钱", "heading", { w: 420, fit: "shrink", align: "left" }),
                    _gold: income("gold"),
                    _medals: income("medals"),
                    _next: row(
                      { gap: 8 },
                      {
                        _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }),
                        nextTip: label("", "side", { w: 370, fit: "shrink", align: "left" }),
                      },
                    ),
                  },
                ),
                jar,
              },
            ),
            _buttons: row({ w: 696, gap: 16 }, { close: backButton(), fight: button("", { size: "L", w: 592 }) }),
          },
        ),
      },
    ),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        _steam: sprite("tex/bosses/steam", { w: 720, h: 180, top: 24 }),
        _top: row(
          { left: 14, right: 0, top: 62, h: 116, gap: 12 },
          {
            _sign: box(
              { pic: "tex/ui/panel/sign", w: 290, h: 81 },
              { _title: label("首领街", "title", { w: 240, y: 4, fit: "shrink" }) },
            ),
            prizes: list({ w: "fill", h: 116, dir: "row" }, pennant),
          },
        ),
      },
    ),
  },
);
