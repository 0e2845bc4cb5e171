import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { button, figure, shine } from "#uikit/pieces";
import { bonusTable, skillBox } from "./parts";

export default prefab(
  "bookView",
  { w: "fill", h: "fill" },
  {
    wall: sprite("tex/ui/fx/rays", { w: "fill", h: "fill" }),
    _light: shine({ y: 220 }),
    _all: col(
      { w: "fill", h: "fill", safe: true },
      {
        _top: box(
          { w: "fill", h: 70 },
          {
            _new: box(
              { pic: "tex/ui/pill/red", h: 44 },
              { _pad: row({ pad: 22 }, { _word: label("获得新座驾", "light") }) },
            ),
          },
        ),
        scene: box(
          { w: "fill", h: "fill" },
          {
            _board: sprite("tex/ui/panel/podium", { bottom: 0 }),
            ride: figure({ left: 90, right: 90, top: 60, bottom: 56 }),
          },
        ),
        _panel: box(
          { pic: "tex/ui/panel/panel", w: 680 },
          {
            _lines: col(
              { w: "fill", pad: 30, gap: 14 },
              {
                _rank: row(
                  { gap: 14 },
                  {
                    _quality: box(
                      { pic: "tex/ui/pill/yellow", h: 44 },
                      { _pad: row({ pad: 20 }, { quality: label("", "rank") }) },
                    ),
                    name: label("", "showName", { fit: "shrink" }),
                  },
                ),
                about: label("", "side", { w: "fill" }),
                _bonus: bonusTable(),
                _skill: skillBox("skill", "words"),
              },
            ),
          },
        ),
        _foot: box({ w: "fill", h: 140 }, { close: button("上车！", { size: "L", y: -6 }) }),
      },
    ),
  },
);
