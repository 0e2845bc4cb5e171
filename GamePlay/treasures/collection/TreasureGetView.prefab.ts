/*
 * Lays out the view that presents a new treasure: rays and light behind, then a column with the
 * heading, the treasure on its podium, a panel about it and the hint to tap on. The quality, name,
 * description and effects have no content here and must be filled when the view is used.
 */
import { box, col, label, prefab, row, scroll, sprite } from "#engine/prefab";
import { qualityMark, shine } from "#uikit/pieces";
import { sections, wonder } from "../parts";

/**
 * Order matters: wall, outside and _light come before _all, so they lie beneath it. In the column
 * the scene takes the height that is left after the heading of 70, the hint of 44, three gaps of
 * 10 and the panel. The scroll is fixed at 440, so a long list of effects scrolls and does not
 * squeeze the podium.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    wall: sprite("tex/ui/fx/rays", { w: "fill", h: "fill" }),
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 260 }),
    _all: col(
      { w: "fill", h: "fill", safe: true, gap: 10 },
      {
        _top: box(
          { w: "fill", h: 70 },
          {
            _new: box(
              { pic: "tex/ui/pill/red", h: 44 },
              { _pad: row({ pad: 22 }, { _word: label("获得新宝物", "light") }) },
            ),
          },
        ),
        scene: box(
          { w: "fill", h: "fill" },
          {
            _board: sprite("tex/ui/panel/podium", { bottom: 0 }),
            wonder: wonder({ left: 120, right: 120, top: 20, bottom: 56 }),
          },
        ),
        _panel: col(
          { pic: "tex/ui/panel/panel", w: 690, pad: 26, gap: 10 },
          {
            _rank: row(
              { gap: 14 },
              {
                quality: qualityMark(),
                name: label("", "showName", { fit: "shrink" }),
              },
            ),
            about: label("", "side", { w: "fill" }),
            _does: scroll({ w: "fill", h: 440, dir: "col" }, { does: sections() }),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
