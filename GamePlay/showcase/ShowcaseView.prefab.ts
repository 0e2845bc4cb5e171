/*
 * Lays out a street with a figure, a shelf of items, tabs for their kinds and two buttons.
 * `ShowcaseView` fills the shelf by the chosen tab, so the tabs must keep the order of `kinds` in
 * `stock`.
 */
import { box, col, holder, list, row, skeleton } from "#engine/prefab";
import { button, itemCell, page, subTabs } from "#uikit/pieces";

const cell = box({ w: 120, h: 120 }, { item: itemCell() });

/**
 * `lane` ends 360 from the right, clear of the waving figure, which takes up 40 to 340.
 */
export default page(
  "showcase",
  {
    _all: col(
      { w: "fill", h: "fill", pad: 16, gap: 16 },
      {
        _street: box(
          { w: "fill", h: 230 },
          {
            lane: holder({ left: 60, right: 360, bottom: 0, h: 1 }),
            waving: skeleton("skeleton/courier", { right: 40, w: 300, h: 230, play: "idle" }),
          },
        ),
        _shelf: box(
          { w: "fill", h: "fill", pic: "tex/ui/panel/panel" },
          { items: list({ left: 8, right: 8, top: 10, bottom: 16, columns: 5, gap: 14, pad: 14 }, cell) },
        ),
        kinds: subTabs(["全部", "材料", "碎片", "礼包"]),
        _actions: row(
          { w: "fill", gap: 16 },
          { ring: button("摇铃铛", { color: "second", w: 300 }), rename: button("换个招牌", { w: 300 }) },
        ),
      },
    ),
  },
  { title: "样品仓库" },
);
