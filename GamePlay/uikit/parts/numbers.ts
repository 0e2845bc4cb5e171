// What counts, fills or is chosen by number.
import type { Place } from "#engine/data";
import { bar, box, label, piece, row, sprite } from "#engine/prefab";
import { getButton, minusButton, plusButton } from "./buttons";
import { redDot } from "./marks";

export const chipKids = {
  icon: sprite("", { left: -2, w: 50, h: 50 }),
  value: label("", "chip", { left: 52, right: 14, align: "left", fit: "shrink" }),
  get: getButton({ right: 3, hidden: true }),
  red: redDot({ right: -6, top: -8 }),
};
/** A number over the scene with its symbol: counts up and down when it changes. */
export const chip = (o: Place = {}) => piece("Chip", { pic: "tex/ui/pill/chip", w: 220, h: 48, ...o }, chipKids);

type BarSize = "L" | "M" | "S";
type BarColor = "main" | "good" | "second" | "danger";
const barHeights = { L: 36, M: 28, S: 20 };
export const textBarKids = (color: BarColor, size: BarSize) => ({
  fill: bar(`tex/ui/bar/${color}${size}`, { w: "fill", h: "fill", back: `tex/ui/bar/trough${size}` }),
  text: label("", "onBar", { left: 10, right: 10, fit: "shrink" }),
});
/** A bar with "18/30" in its middle. */
export const textBar = (o: Place & { color?: BarColor; size?: BarSize } = {}) => {
  const { color = "good", size = "M", ...place } = o;
  return piece("TextBar", { w: 318, h: barHeights[size], ...place }, textBarKids(color, size));
};

export const stepperKids = {
  _row: row(
    { gap: 10 },
    {
      minus: minusButton(),
      _value: box(
        { pic: "tex/ui/ctl/input", w: 116, h: 72 },
        { value: label("1", "value", { w: 100, fit: "shrink" }) },
      ),
      plus: plusButton(),
    },
  ),
};
/** A number between two buttons. */
export const stepper = (o: Place = {}) => piece("Stepper", { w: 280, h: 76, ...o }, stepperKids);

export const priceKids = {
  _line: row(
    { gap: 8 },
    {
      icon: sprite("", { w: 40, h: 40 }),
      _numbers: row({}, { count: label("", "value"), rest: label("", "value") }),
    },
  ),
};
/** An item's small picture and a number: what something costs, or what the player has of what it costs. */
export const price = (o: Place = {}) => piece("Price", { h: 40, ...o }, priceKids);

export const tickBoxKids = {
  _line: row(
    { gap: 12 },
    {
      _box: box(
        { pic: "tex/ui/ctl/input", w: 56, h: 56 },
        { mark: sprite("tex/ui/mark/tick", { w: 60, h: 60, x: 4, y: 6, hidden: true }) },
      ),
      text: label("", "side"),
    },
  ),
};
/** A choice beside a text: "don't ask again". */
export const tickBox = (o: Place = {}) => piece("TickBox", { h: 60, ...o }, tickBoxKids);
