/*
 * Lays out the dialog for an awakened skill: the icon enlarged 1.7 times, then its name and
 * description, then a hint. The icon sits in a box of fixed size. `outside` fills the view, so a
 * tap anywhere around can close it.
 */
import { box, col, label, prefab, row } from "#engine/prefab";
import { shine, sign, skillIcon } from "#uikit/pieces";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 180 }),
    _all: col(
      { w: 640, gap: 20 },
      {
        _sign: sign("技能觉醒"),
        _skill: box({ w: 300, h: 300 }, { skill: skillIcon({ scale: 1.7 }) }),
        words: box(
          { pic: "tex/ui/panel/panel", w: "fill" },
          {
            _lines: col(
              { w: "fill", pad: 32, gap: 14 },
              { name: label("", "heading"), what: label("", "body", { w: "fill" }) },
            ),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
