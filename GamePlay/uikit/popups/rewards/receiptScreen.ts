import { box, col, type Kids, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, itemCell, price, receipt } from "../../pieces";

/** A line of the receipt; it stands in the middle however many it holds. */
const line = row({ w: "fill", h: 120, gap: 24 }, { a: itemCell(), b: itemCell(), c: itemCell(), d: itemCell() });

const TALL = 258;
/** The till counts what it prints, and who is there is happy about it. */
const crew = (size: number) =>
  box(
    { w: 720, h: TALL * size },
    {
      _crew: box(
        { w: 720, h: TALL, scale: size },
        {
          _courier: sprite("tex/receipt/courier", { bottom: -4, x: -180 }),
          till: box(
            { w: 210, h: 266, bottom: -4, x: 20 },
            { _till: sprite("tex/receipt/till"), count: label("", "chip", { top: 18, w: 84, fit: "shrink" }) },
          ),
          _pigeon: sprite("tex/receipt/pigeon", { bottom: -4, x: 232 }),
        },
      ),
    },
  );

/**
 * The receipt of what somebody got. It grows upwards: the buttons stay under the thumb. Above the till, which is so large,
 * there may be something else to say.
 */
export const receiptScreen = <K extends Kids>(before: K, size = 1) =>
  prefab(
    "common",
    { w: "fill", h: "fill" },
    {
      outside: box({ w: "fill", h: "fill" }, {}),
      light: sprite("tex/ui/fx/glow", { w: 720, h: 960, bottom: 400 }),
      all: col(
        { w: "fill", h: "fill" },
        {
          _air: box({ w: 1, h: "fill" }, {}),
          ...before,
          heroes: crew(size),
          bill: box(
            { w: 690 },
            {
              paper: receipt(
                {
                  _slot: box({ h: 2 }, {}),
                  title: label("", "heading", { w: 580, fit: "shrink" }),
                  about: label("", "side", { w: 580 }),
                  rewards: list({ w: 596, h: 150, gap: 24, pad: 14 }, line),
                },
                { top: 22 },
              ),
              _mouth: box({ pic: "tex/receipt/slot", w: 690, h: 48, top: 0 }, {}),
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
          _thumb: box({ w: 1, h: 130 }, {}),
        },
      ),
    },
  );
