import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, emptyList, itemCell, page, topTabs } from "#uikit/pieces";

/** Badges reach over a cell's corner. */
const gift = box({ w: 86, h: 84 }, { gift: itemCell({ w: 74, h: 74, right: 2, bottom: 4 }) });
const letter = box(
  { w: "fill", h: 156 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 146, pad: 14, gap: 10 },
      {
        icon: sprite("", { w: 88, h: 88 }),
        _texts: col(
          { w: "fill", gap: 2 },
          {
            _head: row(
              { w: "fill", gap: 12 },
              { name: label("", "heading", { w: "fill", align: "left", fit: "cut" }), age: label("", "tiny") },
            ),
            _rest: row(
              { w: "fill", h: 84, gap: 12 },
              {
                gifts: list({ w: "fill", h: 84, dir: "row" }, gift),
                summary: label("", "side", { w: "fill", align: "left", fit: "cut" }),
                state: label("", "side"),
              },
            ),
          },
        ),
      },
    ),
  },
);

export default page(
  "mail",
  {
    _wall: sprite("tex/scene/post", { w: 720, h: 262 }),
    _panel: col(
      { pic: "tex/ui/panel/panel", w: 696, h: "fill", pad: 22, gap: 16 },
      {
        tabs: topTabs(["信件", "告示"]),
        _letters: box(
          { w: "fill", h: "fill" },
          { letters: list({ w: "fill", h: "fill" }, letter), none: emptyList("desk") },
        ),
        actions: row(
          { w: "fill", gap: 20 },
          { clear: button("删除已读", { color: "second" }), all: button("一键领取", { w: 300 }) },
        ),
      },
    ),
  },
  { title: "邮件" },
);
