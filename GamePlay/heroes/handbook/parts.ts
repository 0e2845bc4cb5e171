// The heroes' handbook on screens: what it adds, and the bottle that fills toward its next award.
import type { Place } from "#engine/data";
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { named, redDot, textBar } from "#uikit/pieces";

/**
 * Glass and label are both as large as the bottle, so their pictures lie exactly over each other.
 */
const whole = { w: "fill", h: "fill" } as const;
/**
 * The drink sits in a mask, so it shows only inside the glass while `Bottle` moves it up and down.
 * `Bottle` takes its names from here: `light`, `drink` and `awards` must stay.
 */
export const bottleKids = {
  light: sprite("tex/ui/fx/glow", { left: -30, right: -30, top: 8, bottom: -14, hidden: true }),
  _glass: sprite("tex/ui/heroes/bottle", whole),
  _inside: mask({ pic: "tex/ui/heroes/inside", top: 10, w: 96, h: 169 }, { drink: sprite("tex/ui/heroes/drink") }),
  _label: sprite("tex/ui/heroes/label", whole),
  awards: redDot({ top: 50, right: -2 }),
};
/**
 * `o` is spread last, so a caller can place or scale the bottle and even replace its size.
 */
export const bottle = (o: Place = {}) => piece("Bottle", { w: 112, h: 186, ...o }, bottleKids);

/**
 * The caller names both labels, since attack and health stand in the same head.
 */
const gain = <V extends string, M extends string>(icon: "fight" | "heart", value: V, more: M) =>
  row(
    { w: "fill", gap: 8, align: "start" },
    {
      _icon: sprite(`tex/ui/icon/${icon}`, { w: 38, h: 38 }),
      ...named(value, label("", "value")),
      ...named(more, label("", "bookShare")),
    },
  );
/**
 * The lines end 164 from the right: the bottle takes 112 and stands 20 from the edge, which leaves
 * 32 between them. `showBook` fills everything that has a value.
 */
export const bookHead = () =>
  box(
    { pic: "tex/ui/panel/lord", w: "fill", h: 178 },
    {
      _lines: col(
        { left: 22, right: 164, top: 14, bottom: 16, gap: 10 },
        {
          _title: row(
            { w: "fill", h: 42, gap: 14 },
            {
              _name: label("英雄图鉴", "heading", { w: "fill", align: "left", fit: "shrink" }),
              _pill: box(
                { pic: "tex/ui/pill/night", h: 40 },
                { _pad: row({ pad: 18 }, { bookLevel: label("", "light") }) },
              ),
            },
          ),
          progress: textBar({ w: "fill", color: "main", size: "L" }),
          _gains: row(
            { w: "fill" },
            { _atk: gain("fight", "bookAtk", "bookAtkPro"), _hp: gain("heart", "bookHp", "bookHpPro") },
          ),
        },
      ),
      bottle: bottle({ right: 20, bottom: 3 }),
    },
  );
