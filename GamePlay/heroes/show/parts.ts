// Somebody steps into the light: a new hero, one in new clothes, or what a hero rides.
import { box, col, type Kids, label, prefab, row, sprite } from "#engine/prefab";
import { button, figure, qualityMark, shine } from "#uikit/pieces";

/** `news`: what is new about them; `lines`: what there is to say below their name. */
export const entrance = <K extends Kids, G extends string = "heroesView">(
  news: string,
  lines: K,
  goOn: string,
  group = "heroesView" as G,
) =>
  prefab(
    group,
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
              isNew: box({ pic: "tex/ui/pill/red", h: 44 }, { _new: row({ pad: 22 }, { news: label(news, "light") }) }),
            },
          ),
          scene: box(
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
                      quality: qualityMark(),
                      name: label("", "showName", { fit: "shrink" }),
                    },
                  ),
                  ...lines,
                },
              ),
            },
          ),
          _foot: box({ w: "fill", h: 140 }, { close: button(goOn, { size: "L", y: -6 }) }),
        },
      ),
    },
  );
