import { box, col, label, prefab, row } from "#engine/prefab";
import { button, itemCell, several } from "../../pieces";

export default prefab(
  "common",
  { w: "fill", h: "fill" },
  {
    _panel: box(
      { pic: "tex/ui/panel/panel", w: 600 },
      {
        _lines: col(
          { w: "fill", pad: 32, gap: 16 },
          {
            _head: row(
              { w: "fill", gap: 24 },
              {
                icon: itemCell(),
                _texts: col(
                  { w: "fill", gap: 8, align: "start" },
                  { name: label("", "q3"), des: label("", "side", { w: "fill", align: "left" }) },
                ),
              },
            ),
            attributes: several({ dir: "col", gap: 6 }, row({}, { attribute: label("", "gain") })),
            lasts: label("", "side", { w: "fill" }),
            use: button("确定"),
          },
        ),
      },
    ),
  },
);
