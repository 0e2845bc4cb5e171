import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, emptyList, figure, itemCell, page, slip } from "#uikit/pieces";

const SCENE = { w: 688, h: 380 };

export default page(
  "bookView",
  {
    _scene: box(SCENE, {
      _garage: sprite("tex/ride/garage", SCENE),
      who: figure({ left: 40, w: 270, top: 54, bottom: 48 }),
      ride: figure({ right: 40, w: 330, top: 100, bottom: 50 }),
      _sign: row(
        { pic: "tex/ui/panel/sign", bottom: -34, w: 460, h: 81, gap: 12 },
        { name: label("", "scene", { w: 400, y: 3, fit: "shrink" }) },
      ),
    }),
    _paper: box(
      { pic: "tex/ui/panel/panel", w: 696, h: "fill" },
      {
        rides: list(
          { left: 16, right: 16, top: 48, bottom: 16, columns: 3, gap: 14, pad: 14 },
          box(
            { w: 200, h: 250 },
            {
              card: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
              thing: itemCell({ w: 132, h: 132, top: 22 }),
              _texts: col(
                { left: 10, right: 10, bottom: 16, gap: 2 },
                {
                  kind: label("", "q3", { w: "fill", fit: "shrink" }),
                  worth: label("", "side", { w: "fill", fit: "shrink" }),
                },
              ),
              fits: slip("green", "_fits", "很合适", { right: -8, top: -10 }),
            },
          ),
        ),
        none: emptyList("dressing", { left: 24, right: 24, top: 56, bottom: 24 }),
      },
    ),
    _buttons: row({ w: "fill", h: 96, gap: 16 }, { off: button("让它歇着", { color: "second", w: 300 }) }),
  },
  { title: "选座驾" },
);
