// While there is no match to see: what comes next, and what can be done until then. And who stands before the crowd.
import type { Place } from "#engine/data";
import { box, col, label, rich, row, sprite } from "#engine/prefab";
import { button, figure, roof, sideEntry, squareButton } from "#uikit/pieces";

/** Their feet stand this high. */
export const contenders = (bottom: number) => ({
  redHero: figure({ left: 10, w: 310, h: 310, bottom }),
  versus: sprite("tex/championship/versus", { bottom: bottom + 30 }),
  blueHero: figure({ right: 10, w: 310, h: 310, bottom }),
});
export const entries = (o: Place = {}) =>
  row(
    { left: 16, right: 16, bottom: 110, h: 112, gap: 12, ...o },
    { ranks: sideEntry(), prizes: sideEntry(), team: sideEntry(), logs: sideEntry(), shop: sideEntry() },
  );

/** The height of the panel, and where it stands. */
export const [WAITING, WAITING_FOOT] = [540, 234];
export const waiting = () =>
  box(
    { left: 16, right: 16, bottom: WAITING_FOOT, h: WAITING },
    {
      _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
      _lines: col(
        { left: 36, right: 36, top: 92, gap: 12 },
        {
          headline: label("", "heading", { w: 500, fit: "shrink" }),
          caption: label("", "body", { w: "fill", fit: "shrink" }),
          _time: row(
            { pic: "tex/ui/pill/chip", w: 400, h: 76, gap: 12 },
            { _clock: sprite("tex/ui/icon/clock", { w: 52, h: 52 }), time: label("", "powerBig") },
          ),
          need: rich("", { style: "body", w: "fill", align: "centre" }),
          standing: rich("", { style: "body", w: "fill", align: "centre" }),
        },
      ),
      go: button("", { w: 400, bottom: 36 }),
      _roof: roof(15, { top: 0 }),
      rules: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 14, top: 62 }),
    },
  );
