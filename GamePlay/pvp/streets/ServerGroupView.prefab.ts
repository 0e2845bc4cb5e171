/*
 * Lays out a town that scrolls, built of blocks with two shops and a stretch of road each, between
 * an awning above and a row of buttons below. At a block height of 372, the shops, 318 high and 78
 * above the bottom, reach 24 past its top.
 */
import { box, col, holder, label, prefab, row, scroll, sprite } from "#engine/prefab";
import { awning, backButton, emptyList, figure, several, slip, squareButton } from "#uikit/pieces";

/**
 * The house is as large as the box around it and gives the view a named child for taps on the
 * whole shop. The shutter covers most of the figure and stays hidden unless the shop is closed.
 * The guild label is hidden too until there is a name for it.
 */
const shop = box(
  { w: 300, h: 318 },
  {
    house: box(
      { w: 300, h: 318 },
      {
        front: sprite("tex/streets/shop1", { bottom: 0 }),
        who: figure({ left: 40, right: 40, top: 72, h: 166 }),
        shutter: sprite("tex/streets/shutter", { top: 98, w: 238, h: 134, hidden: true }),
        _sign: box(
          { pic: "tex/ui/panel/sign", top: 0, w: 216, h: 70 },
          { name: label("", "scene", { left: 20, right: 20, top: 14, fit: "shrink" }) },
        ),
        _sill: box(
          { pic: "tex/streets/sill", left: 10, right: 10, bottom: 6, h: 84 },
          {
            _best: col(
              { left: 14, right: 14, y: 2 },
              {
                best: label("", "body", { w: "fill", fit: "shrink" }),
                strength: row(
                  { gap: 4, h: 34 },
                  {
                    flash: sprite("tex/ui/icon/power", { w: 28, h: 28 }),
                    power: label("", "sideValue"),
                    guild: label("", "side", { w: 146, x: 6, align: "left", fit: "shrink", hidden: true }),
                  },
                ),
              },
            ),
          },
        ),
        mine: slip("green", "_mine", "我", { left: -4, top: 24 }),
      },
    ),
  },
);
/** Two shops, the road before them, and where it comes down from the row above. */
const block = box(
  { w: "fill", h: "fill" },
  {
    _least: holder({ w: 1, h: 372 }),
    down: sprite("tex/streets/down", { top: 0, bottom: 100, w: 88, tiled: true }),
    road: sprite("tex/streets/first", { bottom: 0 }),
    shops: several({ bottom: 78, gap: 10 }, shop),
  },
);

/**
 * The town ends 140 above the bottom, which leaves room for the foot. The empty notice has a place
 * of its own over the town and does not replace it, so closed shops can still be seen around it.
 */
export default prefab(
  "serverGroup",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/streets/pavement", { w: "fill", h: "fill", tiled: true }),
    _town: scroll(
      { left: 0, right: 0, top: 46, bottom: 140 },
      { blocks: several({ dir: "col", w: "fill", h: "fill" }, block) },
    ),
    empty: emptyList("park", { left: 16, right: 16, bottom: 160, h: 440 }),
    _roof: awning(),
    _foot: row(
      { left: 16, right: 16, bottom: 48, gap: 20 },
      {
        close: backButton(),
        _words: col(
          { w: "fill", align: "start" },
          { title: label("邻街", "title", { fit: "shrink" }), group: label("", "body", { fit: "shrink" }) },
        ),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true }),
      },
    ),
  },
);
