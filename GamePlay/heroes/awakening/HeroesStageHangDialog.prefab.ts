/*
 * Lays out the celebration of a completed stage: the figure before its blaze, the sign, and a
 * panel with a line of text above a list of skill icons. The panel is given a width but no height,
 * and the dialog decides how many icons the list holds when it calls `skills.show`.
 */
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { button, several, shine, sign, skillIcon } from "#uikit/pieces";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _light: shine({ y: 330 }),
    _all: col(
      { w: "fill", h: "fill" },
      {
        _figure: box(
          { w: 660, h: 470 },
          {
            blaze: sprite("", { w: 590, h: 182, bottom: 0 }),
            figure: sprite("", { w: 530, h: 512, bottom: -20 }),
          },
        ),
        _sign: sign(""),
        _panel: box(
          { pic: "tex/ui/panel/panel", w: 680 },
          {
            _lines: col(
              { w: "fill", pad: 32, gap: 20 },
              {
                what: label("", "heading", { w: "fill" }),
                skills: several({ gap: 8 }, box({}, { icon: skillIcon() })),
              },
            ),
          },
        ),
        _foot: box({ w: "fill", h: 150 }, { close: button("太好了！", { size: "L", y: -10 }) }),
      },
    ),
  },
);
