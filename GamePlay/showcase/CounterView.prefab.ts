/*
 * Lays out a whole page as a frame: a receipt on top, a panel with tabs at its left side, and a
 * bar of six tabs at the foot. `CounterView` fills the named pieces, while the underscored ones
 * carry their own texts.
 */
import { box, col, label, row } from "#engine/prefab";
import { barTab, bottomBar, button, divider, itemCell, page, priceTag, receipt, sideTabs } from "#uikit/pieces";

/**
 * `item1` to `item4` lie on the receipt and `item5` on the card, but the view fills them in one
 * loop, so their numbers must run on without a gap.
 */
export default page(
  "showcase",
  {
    _receipt: receipt({
      _title: label("今日营业额", "side"),
      _items: row({ gap: 24 }, { item1: itemCell(), item2: itemCell(), item3: itemCell(), item4: itemCell() }),
    }),
    _side: box(
      { w: "fill", h: "fill" },
      {
        _panel: box(
          { pic: "tex/ui/panel/panel", left: 130, right: 12, top: 0, bottom: 0 },
          {
            _rows: col(
              { w: "fill", pad: 24, gap: 16 },
              {
                _line: divider("_seats", "上阵英雄 6/6"),
                _goods: box(
                  { pic: "tex/ui/panel/card", w: 184, h: 200 },
                  { item5: itemCell(), off: priceTag({ left: -10, top: 30 }) },
                ),
                _use: button("使用"),
              },
            ),
          },
        ),
        kinds: sideTabs(
          [
            ["每日", "tex/ui/icon/calendar"],
            ["钻石", "tex/ui/icon/diamond"],
            ["礼包", "tex/ui/icon/gift"],
          ],
          { left: 4, top: 20 },
        ),
      },
    ),
    _foot: bottomBar({
      fight: barTab(),
      heroes: barTab(),
      forge: barTab(),
      boxes: barTab(),
      games: barTab(),
      union: barTab(),
    }),
  },
  { title: "奶奶的杂货铺" },
);
