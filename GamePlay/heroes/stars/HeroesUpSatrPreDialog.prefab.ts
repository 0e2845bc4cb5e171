/*
 * Lays out the preview of who will gain stars: a spoken wish with a rule, a list of cards with
 * stars before and after, the button, and a stage with figures. `onStage` and `alone` hold the
 * same piece in two sizes, and the dialog fills one of them, depending on whether one hero rises
 * or several. The list's height of 640 is replaced when the dialog opens.
 */
import { box, col, label, list, mask, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, figure, heroFace, says, several, shine, stars } from "#uikit/pieces";

/** Somebody with the new star overhead. */
const riser = (w: number, h: number, size: number) =>
  box({ w, h }, { one: figure({ top: size, bottom: 0 }), star: sprite("", { top: 0, w: size, h: size }) });

/**
 * The negative gap makes the figures overlap: each next one starts 134 further on, so four of 214
 * take 616. In each of them the figure begins below the star, which leaves it 180 of the 240.
 */
export default dialog(
  "heroesView",
  "升星预览",
  {
    _says: says({
      _wish: label("碎片攒够啦，快给我们升星！", "body", { w: "fill" }),
      rule: row({ gap: 10 }, { newer: sprite(""), _worth: label("一颗胜过一颗", "side"), older: sprite("") }),
    }),
    risers: list(
      { w: "fill", h: 640, gap: 10 },
      cardRow(
        { h: 144, pad: 16, gap: 20 },
        {
          face: heroFace({ w: 108, h: 108 }),
          _about: col(
            { w: "fill", gap: 4, align: "start" },
            {
              name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
              _rise: row(
                { gap: 10 },
                {
                  now: stars({ size: "M" }),
                  _arrow: sprite("tex/ui/mark/up", { w: 34, h: 34, angle: -90 }),
                  next: stars({ size: "M" }),
                },
              ),
              brings: label("", "gainWords", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
          _price: col({ gap: 0 }, { cost: label("", "value"), _pieces: label("英雄碎片", "side") }),
        },
      ),
    ),
    action: button("", { size: "L" }),
  },
  {
    stall: "tex/ui/host/stage",
    h: 340,
    goods: {
      _lit: mask(
        { left: 4, right: 4, top: 0, bottom: 4, opacity: 140, shape: "rect" },
        { _light: shine({ bottom: 150 }) },
      ),
      onStage: several({ bottom: 24, gap: -80 }, riser(214, 240, 60)),
      alone: several({ bottom: 14 }, riser(420, 282, 72)),
    },
  },
);
