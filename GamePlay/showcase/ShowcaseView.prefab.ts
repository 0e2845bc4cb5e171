import { box, col, holder, list, prefab, row, skeleton, sprite } from "#engine/prefab";
import { awning, backButton, button, chip, itemCell, subTabs } from "#uikit/pieces";

export default prefab(
  "showcase",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _awning: awning(),
    _all: col(
      { w: "fill", h: "fill", safe: true, pad: 16, gap: 16 },
      {
        _top: row({ w: "fill", gap: 14 }, { power: chip(), gold: chip(), diamond: chip() }),
        _stage: row(
          { w: "fill", h: 260 },
          {
            figure: holder({ w: 240, h: 240 }),
            portrait: skeleton("skeleton/courier", { w: 300, h: 260, play: "idle" }),
          },
        ),
        _panel: box(
          { w: "fill", h: "fill", pic: "tex/ui/panel/panel" },
          { items: list({ left: 8, right: 8, top: 10, bottom: 16, columns: 5, gap: 14, pad: 14 }, itemCellRow()) },
        ),
        tabs: subTabs(["全部", "材料", "碎片", "礼包"]),
        _foot: row(
          { w: "fill", gap: 16 },
          { back: backButton(), sound: button("听一听", { color: "second" }), ask: button("换个招牌") },
        ),
      },
    ),
  },
);

function itemCellRow() {
  return box({ w: 120, h: 120 }, { item: itemCell() });
}
