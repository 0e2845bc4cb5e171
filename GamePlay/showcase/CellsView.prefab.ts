/*
 * Lays out a scrolling sheet of cells, hero cards, faces, fighters, speech bubbles and text
 * styles. `CellsView` fills the pieces whose names have no underscore; the underscored ones hold
 * the layout or carry fixed pictures and texts. However deep a piece is nested, the view reaches
 * it directly, as in `ui.card1`, so a name that the view uses must stay the same here and there.
 */
import { box, col, grid, label, prefab, row, scroll, sprite } from "#engine/prefab";
import {
  bubble,
  emptyList,
  fighterCard,
  heroCard,
  heroFace,
  itemCell,
  sideEntry,
  skillButton,
  skillIcon,
} from "#uikit/pieces";

/**
 * Makes `cell0` to `cell13`, which the grid of 7 sets in two full rows. The number must not fall
 * below that of the looks in `CellsView`, which fills one cell for each. The cast is needed
 * because `Object.fromEntries` gives plain string keys, and the view could then not look up
 * `cell${i}` with its type.
 */
const cells = Object.fromEntries(
  Array.from({ length: 14 }, (_, i) => [`cell${i}`, itemCell({ w: 92, h: 92 })]),
) as Record<`cell${number}`, ReturnType<typeof itemCell>>;

/**
 * The ground lies outside the scroll, so it stays in place while the rows move over it. The scroll
 * keeps 36 free above and 48 below.
 */
export default prefab(
  "showcase",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _scroll: scroll(
      { left: 0, right: 0, top: 36, bottom: 48, pad: 14, gap: 20, dir: "col", align: "start" },
      {
        _cells: grid(7, { gap: 8 }, cells),
        _cards: row({ gap: 24, pad: 12 }, { card1: heroCard(), card2: heroCard(), card3: heroCard() }),
        _faces: row(
          { gap: 20 },
          { face: heroFace(), skill1: skillButton(), skill2: skillButton(), skill3: skillButton(), side: sideEntry() },
        ),
        _fighters: row(
          { gap: 26, pad: 46 },
          { fighter1: fighterCard(), fighter2: fighterCard(), awake1: skillIcon(), awake2: skillIcon() },
        ),
        _says: row(
          { gap: 60 },
          {
            _bubble: bubble(
              { tail: "down" },
              { _pad: row({ pad: 24 }, { _say: label("店长，客人又来闹啦！", "body") }) },
            ),
            _tip: row(
              { pic: "tex/ui/pill/tip", h: 72, pad: 30, gap: 12 },
              { _coin: sprite("tex/ui/icon/gold"), _no: label("金币不够啦", "tip") },
            ),
          },
        ),
        _styles: box(
          { pic: "tex/ui/panel/panel", w: 430 },
          {
            _lines: col(
              { pad: 24, gap: 8, align: "start" },
              {
                _a: row({ gap: 40 }, { _t: label("标题 40", "title"), _h: label("小标题 30", "heading") }),
                _b: row({ gap: 40 }, { _b: label("正文 26 说明文字", "body"), _s: label("次要 24", "side") }),
                _c: row(
                  { gap: 24 },
                  { _v: label("123,456,789", "value"), _g: label("+14.1万", "gain"), _l: label("缺 200", "lack") },
                ),
                _d: row(
                  { gap: 22 },
                  {
                    _1: label("凡", "q1"),
                    _2: label("良", "q2"),
                    _3: label("优", "q3"),
                    _4: label("珍", "q4"),
                    _5: label("名", "q5"),
                    _6: label("绝", "q6"),
                    _7: label("传", "q7"),
                  },
                ),
              },
            ),
          },
        ),
        _empty: box({ w: 680, h: 320 }, { empty: emptyList("bag") }),
      },
    ),
  },
);
