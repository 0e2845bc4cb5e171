import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { button, figure, several, shine, skillIcon, stars } from "#uikit/pieces";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    wall: sprite("tex/ui/fx/rays", { w: "fill", h: "fill" }),
    _light: shine({ y: 190 }),
    _all: col(
      { w: "fill", h: "fill", safe: true },
      {
        _top: box(
          { w: "fill", h: 70 },
          {
            isNew: box(
              { pic: "tex/ui/pill/red", h: 44 },
              { _new: row({ pad: 22 }, { _word: label("新伙伴到店", "light") }) },
            ),
          },
        ),
        _scene: box(
          { w: "fill", h: "fill" },
          {
            _board: sprite("tex/ui/panel/podium", { bottom: 0 }),
            figure: figure({ left: 40, right: 40, top: 20, bottom: 50 }),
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
                    name: label("", "showName"),
                  },
                ),
                stars: stars({ size: "L" }),
                _job: row({ gap: 8 }, { camp: sprite("", { w: 36, h: 36 }), job: label("", "side") }),
                skills: several({ gap: 12 }, box({}, { icon: skillIcon() })),
              },
            ),
          },
        ),
        _foot: box({ w: "fill", h: 140 }, { close: button("太好了！", { size: "L", y: -6 }) }),
      },
    ),
  },
);
