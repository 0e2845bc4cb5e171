import { col, label, row } from "#engine/prefab";
import { hintBubble, itemCell, several } from "#uikit/pieces";

const line = row(
  { w: 440, gap: 14 },
  {
    item: itemCell({ w: 64, h: 64 }),
    _texts: col(
      { w: "fill", gap: 2, align: "start" },
      {
        total: label("", "value"),
        base: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
        vip: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
        boss: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
      },
    ),
  },
);

export default hintBubble("common", {
  _page: col(
    { pad: 26, gap: 16 },
    { _title: label("一小时挣多少", "heading"), lines: several({ dir: "col", gap: 16 }, line) },
  ),
});
