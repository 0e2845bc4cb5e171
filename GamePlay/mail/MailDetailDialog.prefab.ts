import { box, col, label, list, rich, row, scroll, sprite } from "#engine/prefab";
import { button, dialog, itemCell } from "#uikit/pieces";

/** Badges reach over a cell's corner. */
const gift = box({ w: 118, h: 118 }, { gift: itemCell({ w: 100, h: 100, right: 4, bottom: 6 }) });

export default dialog(
  "mail",
  "",
  {
    _paper: col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 22, gap: 12 },
      {
        _top: row(
          { w: "fill", gap: 12 },
          {
            sender: label("", "side", { w: "fill", align: "left", fit: "cut" }),
            sent: label("", "side"),
          },
        ),
        _line: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
        window: scroll(
          { w: "fill", h: 380, dir: "col", align: "start" },
          { content: rich("", { w: "fill", style: "body" }) },
        ),
      },
    ),
    gifts: list({ w: "fill", h: 118, dir: "row" }, gift),
    left: col(
      { w: "fill", gap: 4 },
      { expires: label("", "heading"), kept: label("", "side", { w: "fill", fit: "shrink" }) },
    ),
    action: button("领取"),
  },
  "door",
);
