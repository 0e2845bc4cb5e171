/*
 * Lays out two views in one dialog: a small panel for a new handbook level, and a full scene with
 * bottle, foam, gains and items for an award. Both start hidden, and `HeroBookLevelDialog` makes
 * exactly one of them visible.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { named, rewardStrip, shine, sign } from "#uikit/pieces";
import { bottle } from "./parts";

/**
 * An icon with the old value and what follows it. The names come in as literal types, so four uses
 * in one prefab stay apart and `ui.oldAtk` or `ui.newHpPro` is still known to the compiler.
 */
const rise = <B extends string, A extends string>(icon: "fight" | "heart", before: B, after: A) =>
  row(
    { gap: 12 },
    {
      _icon: sprite(`tex/ui/icon/${icon}`, { w: 44, h: 44 }),
      ...named(before, label("", "value")),
      ...named(after, label("", "gain")),
    },
  );

/**
 * The bottle is the same piece as in the handbook's head, enlarged from 112 by 186 to about 164 by
 * 272. It stands after the foam in the scene. The labels for values are empty here; the dialog
 * writes them when it opens.
 */
export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    close: box({ w: "fill", h: "fill" }, {}),
    /** Only a few words, over the list. */
    up: box(
      { pic: "tex/ui/panel/panel", w: 480, y: 120, hidden: true },
      {
        _lines: col(
          { w: "fill", pad: 28, gap: 14 },
          {
            newLevel: label("", "heading", { fit: "shrink" }),
            _gains: row(
              { gap: 40 },
              { _atk: rise("fight", "oldAtk", "moreAtk"), _hp: rise("heart", "oldHp", "moreHp") },
            ),
          },
        ),
      },
    ),
    award: box(
      { w: "fill", h: "fill", hidden: true },
      {
        _light: shine({ y: 260 }),
        _all: col(
          { w: "fill", h: "fill" },
          {
            _scene: box(
              { w: 560, h: 430 },
              {
                foam: sprite("tex/ui/heroes/foam", { top: 0, w: 240, h: 221 }),
                bottle: bottle({ bottom: 34, scale: 1.46 }),
                _spy: sprite("tex/ui/heroes/wetSpy", { right: 30, bottom: 0 }),
              },
            ),
            _sign: sign("开瓶啦！"),
            _panel: box(
              { pic: "tex/ui/panel/panel", w: 620 },
              {
                _lines: col(
                  { w: "fill", pad: 30, gap: 16 },
                  {
                    _all: label("全体英雄", "side"),
                    _gains: row(
                      { gap: 48 },
                      { _atk: rise("fight", "oldAtkPro", "newAtkPro"), _hp: rise("heart", "oldHpPro", "newHpPro") },
                    ),
                    items: rewardStrip({ size: 104 }),
                  },
                ),
              },
            ),
            _room: box({ h: 28 }, {}),
            _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
          },
        ),
      },
    ),
  },
);
