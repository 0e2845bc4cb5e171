import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, several } from "#uikit/pieces";

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { left: 36, right: 36, top: 22, bottom: 12, gap: 14 },
      {
        _talk: box(
          { pic: "tex/run/stock", w: "fill", h: "fill" },
          {
            title: label("", "heading", { left: 90, right: 24, top: 18, align: "left", fit: "shrink" }),
            _sign: sprite("tex/run/sign/event", { left: -6, top: -6, w: 72, h: 72 }),
            lines: list(
              { left: 24, right: 24, top: 66, bottom: 24, gap: 10 },
              row({ w: "fill", pad: 4 }, { line: label("", "body", { w: "fill", align: "left" }) }),
            ),
            // Over the lines, which would take the tap for themselves.
            more: box(
              { left: 0, right: 0, top: 0, bottom: 0 },
              { _word: label("点一下继续", "link", { bottom: 22, right: 26 }) },
            ),
          },
        ),
        answers: several({ dir: "col", gap: 6 }, box({}, { answer: button("", { color: "second", w: 560, h: 84 }) })),
      },
    ),
  },
);
