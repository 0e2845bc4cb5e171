import { box, col, label, list, prefab, row } from "#engine/prefab";
import { button, itemCell, textBar, wayRow } from "../../pieces";

export default prefab(
  "common",
  { w: "fill", h: "fill" },
  {
    _panel: box(
      { pic: "tex/ui/panel/panel", w: 640 },
      {
        _lines: col(
          { w: "fill", pad: 32, gap: 18 },
          {
            _head: row(
              { w: "fill", gap: 22 },
              {
                icon: itemCell({ w: 112, h: 112 }),
                _names: col(
                  { w: "fill", gap: 8, align: "start" },
                  {
                    name: label("", "heading", { align: "left" }),
                    owned: label("", "side"),
                    have: textBar({ w: 330 }),
                  },
                ),
              },
            ),
            des: label("", "body", { w: "fill", align: "left" }),
            inside: list(
              { w: "fill", h: 120, columns: 5, gap: 16, pad: 10 },
              box({ w: 96, h: 96 }, { item: itemCell({ w: 96, h: 96 }) }),
            ),
            ways: list({ w: "fill", h: 200, gap: 10 }, wayRow()),
            lock: label("", "warning", { w: "fill" }),
            actions: row(
              { w: "fill", gap: 20 },
              {
                where: button("去哪儿找", { color: "second", w: 220 }),
                use: button("使用", { w: 220 }),
              },
            ),
          },
        ),
      },
    ),
  },
);
