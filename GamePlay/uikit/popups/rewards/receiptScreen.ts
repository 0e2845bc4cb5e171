import type { Place } from "#engine/data";
import { box, col, type Kids, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, itemCell, price, receipt, roof, shine, sign } from "../../pieces";

/** A line of the receipt; it stands in the middle however many it holds. */
const line = row({ w: "fill", h: 120, gap: 24 }, { a: itemCell(), b: itemCell(), c: itemCell(), d: itemCell() });

/** Whoever is happy about it: `size` of them, standing so high. */
const guests = (size: number, foot: number) => {
  const who = (w: number, h: number, more: Place) => sprite("", { w: w * size, h: h * size, ...more });
  const beside = { bottom: foot - 4 };
  return {
    left: who(330, 319, { ...beside, x: -206 }),
    right: who(330, 319, { ...beside, x: 206 }),
    middle: who(408, 395, { bottom: foot - 18 }),
  };
};

/** The receipt of what somebody got; before those who are happy there may be something else to say. */
export const receiptScreen = <K extends Kids>(before: K, size = 1, foot = 0) =>
  prefab(
    "common",
    { w: "fill", h: "fill" },
    {
      outside: box({ w: "fill", h: "fill" }, {}),
      light: shine({ y: 250 }),
      all: col(
        { w: "fill", h: "fill" },
        {
          heroes: box({ w: 720, h: 330 }, { ...guests(size, foot), ...before }),
          bill: box(
            { w: 698 },
            {
              _paper: receipt(
                {
                  _roomForSign: box({ h: 14 }, {}),
                  about: label("今日营业额", "side"),
                  rewards: list({ w: 596, h: 150, gap: 24, pad: 14 }, line),
                },
                { top: 8 },
              ),
              _roof: roof(15, { top: 0 }),
              _sign: sign("恭喜获得", { top: -36 }),
            },
          ),
          foot: col(
            { w: "fill", gap: 12, pad: 16 },
            {
              costs: row({ w: "fill", gap: 40, hidden: true }, { cost1: price({ w: 290 }), cost2: price({ w: 290 }) }),
              _buttons: row(
                { gap: 40 },
                {
                  back: button("开心收下", { size: "L" }),
                  next: button("再来一次", { size: "L", w: 290, hidden: true }),
                },
              ),
              hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _hint: label("点空白处也能关闭", "hint") }),
            },
          ),
        },
      ),
    },
  );
