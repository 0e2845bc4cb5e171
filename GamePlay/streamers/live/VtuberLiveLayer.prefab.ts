import type { Clips } from "#engine/clip";
import { box, col, holder, label, mask, particles, prefab, row, sprite } from "#engine/prefab";
import { button, costButton, rewardStrip, squareButton, textBar, tickBox } from "#uikit/pieces";
import { tags } from "../page/parts";
import { FANS, guests, phones, plates, SHOW } from "./parts";

const onAir: Clips = {
  onAir: {
    loop: true,
    tracks: {
      lamp: {
        opacity: [
          [0, 255],
          [0.8, 120, "sineInOut"],
          [1.6, 255, "sineInOut"],
        ],
      },
      _steam: {
        y: [
          [0, 0],
          [0.8, 10, "sineInOut"],
          [1.6, 0, "sineInOut"],
        ],
      },
    },
  },
};
const hearts = {
  pic: "tex/live/heart",
  rate: 1.6,
  life: [2.2, 3],
  speed: [50, 80],
  direction: [80, 100],
  area: [340, 30],
  scale: [0.5, 0.9],
  opacity: [255, 0],
} as const;
/** How far the foot of the column reaches into the bar below, which keeps clear of the edge itself. */
const BELOW = 34;
/** The pot reaches over the edge of the table. */
const SPILL = 30;

const show = box(
  { w: SHOW.w, h: SHOW.drawn, bottom: SPILL },
  {
    _ring: sprite("tex/live/ring", { top: 4 }),
    _guests: mask({ left: -60, right: -60, top: -60, bottom: 24 }, { guests: guests() }),
    _table: sprite("tex/live/table", { left: -160, bottom: 0 }),
    hearts: particles(hearts, { bottom: 150 }),
    _soup: sprite("tex/live/soup", { bottom: 22 }),
    surprise: sprite("", { w: 180, h: 156, bottom: 22, hidden: true }),
    _steam: sprite("tex/live/steam", { bottom: 50 }),
    _pot: sprite("tex/live/pot", { bottom: -26 }),
  },
);

export default prefab(
  "vtuber",
  { w: "fill", h: "fill", clips: onAir, play: "onAir" },
  {
    _floor: sprite("tex/live/floor", { w: "fill", h: "fill" }),
    _studio: sprite("tex/live/backdrop", { top: 0 }),
    _inside: mask(
      { w: "fill", h: "fill" },
      {
        _all: col(
          { left: 0, right: 0, top: 0, bottom: -BELOW, safe: true },
          {
            _bar: holder({ w: "fill", h: 54 }),
            _topics: box(
              { w: "fill", h: 52 },
              {
                sign: box(
                  { left: 16, w: 150, h: 42 },
                  {
                    lamp: sprite("tex/live/glow"),
                    plate: box({ pic: "tex/ui/pill/red", w: "fill", h: "fill" }, {}),
                    _dot: sprite("tex/live/lamp", { left: 12 }),
                    _onAir: label("VTUBER_ON_AIR", "scene", { left: 36, right: 10, fit: "shrink" }),
                  },
                ),
                _today: row(
                  { right: 16, gap: 8 },
                  {
                    _fire: sprite("tex/live/fire", { w: 36, h: 36 }),
                    _word: label("VTUBER_TOPICS", "scene"),
                    topics: tags(),
                  },
                ),
              },
            ),
            _callers: box(
              { w: "fill", h: 166 },
              { _pipe: sprite("tex/live/pipe", { w: "fill", h: 20, top: 0 }), phones: phones() },
            ),
            stage: box(
              { w: "fill", h: "fill", z: 1 },
              { _window: mask({ left: 0, right: 0, top: -60, bottom: -SPILL }, { show }) },
            ),
            _counter: box(
              { w: "fill", h: 126 },
              { _wood: sprite("tex/live/front", { w: "fill", h: "fill", tiled: true }), plates: plates() },
            ),
            fans: mask(
              { w: "fill", h: FANS.most },
              {
                _ground: sprite("tex/live/floor", { w: "fill", h: "fill" }),
                _street: sprite("tex/live/fans", { top: 6 }),
              },
            ),
            _panel: box(
              { pic: "tex/ui/panel/panel", w: 696, h: 184 },
              {
                level: label("", "heading", { left: 28, w: 196, top: 18, align: "left", fit: "shrink" }),
                bar: textBar({ left: 232, w: 436, top: 20, size: "L", color: "main" }),
                _light: mask(
                  { left: 236, w: 428, top: 20, h: 36 },
                  { sweep: sprite("tex/live/light", { hidden: true }) },
                ),
                rewards: rewardStrip({ size: 84, most: 3.8, left: 16, top: 62 }),
                nobody: label("VTUBER_NOBODY", "side", { left: 28, w: 360, top: 84, align: "left" }),
                all: squareButton("tex/live/list", { small: true, color: "second", left: 412, top: 78 }),
                ten: tickBox({ left: 500, top: 86 }),
              },
            ),
            _gap: holder({ w: "fill", h: 14 }),
            _buttons: row(
              { w: 688, h: 109, gap: 16 },
              {
                best: button("最佳搭配", { color: "second", size: "L", w: 264 }),
                go: costButton({ w: "fill", h: 109 }),
              },
            ),
          },
        ),
      },
    ),
  },
);
