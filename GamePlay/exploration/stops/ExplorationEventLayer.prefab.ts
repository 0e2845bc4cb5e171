import { box, col, holder, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { breathing } from "#uikit/breath";
import { button, figure, sign } from "#uikit/pieces";

/** Over the lower edge of the window. */
const SIGN = 36;

/** The card has opened: whoever speaks stands in it, as large as fits. */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    card: box(
      { pic: "tex/run/stock", left: 20, right: 20, bottom: 2, h: 740 },
      {
        _all: col(
          { left: 14, right: 14, top: 14, bottom: 26 },
          {
            window: box(
              { w: "fill", h: "fill" },
              {
                _cut: mask(
                  { left: 0, right: 0, top: 0, bottom: 0, shape: "round" },
                  {
                    _wall: box({ pic: "tex/run/wall", w: "fill", h: "fill" }, {}),
                    _rays: sprite("tex/run/elite", { w: 1110, h: 620, bottom: 0 }),
                    _glow: sprite("tex/ui/fx/glow", { w: 560, h: 560, bottom: -40, opacity: 110 }),
                    treats: sprite("tex/run/treats", { top: 4, hidden: true }),
                    _floor: box({ pic: "tex/run/floor", left: 0, right: 0, bottom: 0, h: 52 }, {}),
                    own: figure({ left: 14, w: 168, h: 200, bottom: 16 }),
                    _room: box(
                      { left: 176, right: 4, top: 16, bottom: 14, clips: breathing(), play: "idle" },
                      { who: figure() },
                    ),
                  },
                ),
                _rim: box({ pic: "tex/run/frame", left: -2, right: -2, top: -2, bottom: -2 }, {}),
                _name: sign("", { bottom: -SIGN, w: 600, scale: 0.9 }),
              },
            ),
            _gap: holder({ h: SIGN + 4 }),
            lines: list({ w: 616, h: 112, gap: 2 }, row({ w: "fill" }, { line: label("", "side", { w: "fill" }) })),
            gain: row(
              { pic: "tex/ui/pill/green", h: 48, pad: 20, hidden: true },
              { gainText: label("", "tinyLight", { fit: "shrink" }) },
            ),
            answers: list({ w: 616, h: 10, gap: 6 }, row({ w: "fill" }, { answer: button("", { w: 608, h: 80 }) })),
            _hint: holder({ h: 4 }),
          },
        ),
        // Over the lines, which would take the tap for themselves.
        more: box({ left: 0, right: 0, top: 0, bottom: 0 }, { _word: label("点一下继续", "link", { bottom: 28 }) }),
      },
    ),
  },
);
