// Small marks on cells, cards and buttons.
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { named } from "./lines";

export const redDotKids = {
  dot: sprite("tex/ui/mark/dot"),
  many: box(
    { pic: "tex/ui/mark/dotN", hidden: true, h: 34 },
    { _pad: row({ pad: 10 }, { count: label("", "badge") }) },
  ),
};
/** Hidden until `show(true)` or `show(3)`. */
export const redDot = (o: Place = { top: -10, right: -10 }) => piece("RedDot", { w: 34, h: 34, ...o }, redDotKids);

export type StarSize = "S" | "M" | "L";
const starGaps = { S: -6, M: -5, L: -6 };
/** Five stars, as many lit as `show` says. S on cells, M on cards, L under a name. */
export const stars = ({ size = "S", ...o }: Place & { size?: StarSize } = {}) =>
  piece("Stars", { h: 30, size, ...o } as Place, { row: row({ gap: starGaps[size] }, {}) });

/** A word on a slip at the corner of a cell or card. */
export const slip = <N extends string>(
  color: "red" | "green" | "purple" | "blue",
  name: N,
  text: string,
  o: Place = {},
) =>
  box(
    { pic: `tex/ui/pill/${color}`, h: 36, hidden: true, ...o },
    { _pad: row({ pad: 10 }, named(name, label(text, "tinyLight", { fit: "shrink" }))) },
  );

export const qualityMarkKids = { _pad: row({ pad: 18 }, { name: label("", "light") }) };
/** The name of a quality on its colour. */
export const qualityMark = (o: Place = {}) =>
  piece("QualityMark", { pic: "tex/ui/pill/q1", h: 44, ...o }, qualityMarkKids);

export const priceTagKids = { off: label("", "tag", { x: -8 }) };
/** What a discount takes off: `show("-50%")`. */
export const priceTag = (o: Place = {}) =>
  piece("PriceTag", { pic: "tex/ui/pill/price", w: 108, h: 52, angle: 12, hidden: true, ...o }, priceTagKids);
