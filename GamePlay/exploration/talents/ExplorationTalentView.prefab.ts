/*
 * Lays out the talent screen in three parts: a scene with a line of progress and time, the tree,
 * and a panel about the chosen talent. The tree takes the height that the two fixed parts leave.
 * Its rows repeat one talent cell, and the view decides which lines, marks and tile of a cell are
 * seen. Three cells of 228 make 684 and fit the row of 690. They stand without a gap because the
 * line to the left starts 63 before its cell and ends 63 inside it, which bridges two neighbouring
 * tiles.
 */
import { box, col, label, list, mask, row, sprite } from "#engine/prefab";
import { bubble, costButton, page, several, slip } from "#uikit/pieces";

/** A talent, and the lines that lead to it from above and from the left. */
const talent = box(
  { w: 228, h: 186 },
  {
    up: box({ pic: "tex/ui/bar/troughS", w: 36, h: 20, top: -2, angle: 90 }, {}),
    left: box({ pic: "tex/ui/bar/troughS", w: 126, h: 20, left: -63, top: 68 }, {}),
    tile: box(
      { w: 120, h: 120, top: 22 },
      {
        ring: sprite("tex/ui/cell/chosen", { left: -9, right: -9, top: -9, bottom: -9, hidden: true }),
        ground: sprite("tex/ui/cell/4", { left: 0, right: 0, top: 0, bottom: -4 }),
        icon: sprite("", { w: 80, h: 80, y: 2 }),
        tick: sprite("tex/ui/mark/tick", { w: 48, h: 48, right: -12, bottom: -10, hidden: true }),
        // It can be learned now.
        ready: sprite("tex/ui/btn/get", { w: 48, h: 48, right: -14, bottom: -12, hidden: true }),
        skips: slip("blue", "_skips", "绕过", { left: -20, top: -14 }),
      },
    ),
    plate: row(
      { pic: "tex/ui/pill/label", h: 32, pad: 12, bottom: 4 },
      { name: label("", "tinyLight", { fit: "shrink" }) },
    ),
  },
);

/**
 * The view reaches named parts straight from its ui, however deep they are nested here, so moving
 * one is harmless while renaming it is not. In the lower panel, tip and chosen take turns: the
 * view shows one and hides the other. The same holds for activate and done.
 */
export default page(
  "exploration",
  {
    // Whoever learns something here annoys him, and he knows it.
    _school: mask(
      { w: "fill", h: 216 },
      {
        _town: sprite("tex/run/town", { w: 720, h: 700, top: -170 }),
        _cat: sprite("tex/run/dealer", { w: 460, h: 300, x: 130, top: -6 }),
        _says: bubble(
          { left: 24, top: 34, w: 270, h: 104 },
          { _words: label("学这个，是想赢我？", "body", { left: 18, right: 18 }) },
        ),
        _state: row(
          { pic: "tex/ui/pill/night", h: 44, pad: 20, gap: 30, bottom: 8 },
          { active: label("", "tinyLight"), time: label("", "tinyLight") },
        ),
      },
    ),
    tree: list({ w: 696, h: "fill", pad: 6 }, row({ w: 690, h: 186 }, { talents: several({ gap: 0 }, talent) })),
    _about: box(
      { pic: "tex/ui/panel/panel", w: 696, h: 186 },
      {
        tip: label("点一个天赋看看", "side", { w: 600 }),
        chosen: row(
          { left: 26, right: 26, top: 20, bottom: 26, gap: 20 },
          {
            _tile: box(
              { w: 112, h: 112 },
              {
                _ground: sprite("tex/ui/cell/5", { left: 0, right: 0, top: 0, bottom: -4 }),
                picture: sprite("", { w: 76, h: 76, y: 2 }),
              },
            ),
            _words: col(
              { w: "fill", align: "start", gap: 4 },
              {
                title2: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                does: label("", "body", { w: "fill", align: "left" }),
              },
            ),
            activate: costButton({ w: 200 }),
            done: sprite("tex/ui/mark/tick", { w: 84, h: 84 }),
          },
        ),
      },
    ),
  },
  { title: "ROGUE_TEXT_14", gap: 10 },
);
