// Buttons. Their heights include the shadow under them.
import type { Picture } from "#content/pictures.gen";
import type { Place } from "#engine/data";
import { col, label, piece, row, sprite } from "#engine/prefab";
import type { ButtonColor, ButtonSize } from "../pieces/buttonLooks";
import { redDot } from "./marks";

type ButtonOptions = Place & {
  color?: ButtonColor;
  size?: ButtonSize;
  /** A small picture before the word. */
  icon?: Picture;
};
const heights = { L: 109, M: 93, S: 77 };
const widths = { L: 336, M: 240, S: 160 };
const iconSizes = { L: 46, M: 40, S: 34 };

const buttonParts = (text: string, { color = "main", size = "M", icon }: ButtonOptions) => ({
  _line: row(
    { left: 14, right: 14, top: 0, bottom: 0, y: 4, gap: 8 },
    {
      icon: sprite(icon ?? "", { w: iconSizes[size], h: iconSizes[size], hidden: !icon }),
      text: label(text, `${color}${size}`, { fit: "shrink" }),
    },
  ),
  red: redDot({ top: -8, right: -6 }),
});
export type ButtonKids = ReturnType<typeof buttonParts>;

export const button = (text = "", o: ButtonOptions = {}) => {
  const { color = "main", size = "M", icon: _, ...place } = o;
  const pic = `tex/ui/btn/${color}${size === "S" ? "S" : ""}` as const;
  return piece("Button", { pic, w: widths[size], h: heights[size], size, ...place } as Place, buttonParts(text, o));
};

const signed =
  (pic: "back" | "close" | "plus" | "minus" | "left" | "right" | "get", w: number, h = w) =>
  (o: Place = {}) =>
    piece("Button", { pic: `tex/ui/btn/${pic}`, w, h, ...o }, buttonParts("", {}));
/** At the lower left of whole screens. */
export const backButton = signed("back", 88, 92);
export const closeButton = signed("close", 72, 76);
export const plusButton = signed("plus", 72, 76);
export const minusButton = signed("minus", 72, 76);
/** To the next and the one before. */
export const leftButton = signed("left", 88);
export const rightButton = signed("right", 88);
/** The small green plus on a number. */
export const getButton = signed("get", 38);

/** A square button with a picture on it; `small`: 72 instead of 88. */
export const squareButton = (icon: Picture, o: Place & { color?: ButtonColor; small?: boolean } = {}) => {
  const { color = "good", small, ...place } = o;
  const side = small ? 72 : 88;
  const pic = `tex/ui/btn/sq/${color}${small ? "S" : ""}` as const;
  return piece(
    "Button",
    { pic, w: side, h: side + 4, ...place },
    {
      _icon: sprite(icon, { w: side * 0.7, h: side * 0.7, y: 4 }),
      icon: sprite("", { hidden: true }),
      text: label(),
      red: redDot(),
    },
  );
};

export const priceButtonKids = {
  _lines: col(
    { left: 14, right: 14, h: "fill", gap: 0, y: 4 },
    {
      _line: row(
        { w: "fill", gap: 10 },
        {
          text: label("", "goodM", { fit: "shrink" }),
          coin: sprite("", { w: 36, h: 36, hidden: true }),
          price: label("", "goodPrice"),
        },
      ),
      note: label("", "goodS", { w: "fill", fit: "shrink" }),
    },
  ),
};
/** Sells something: what is bought, and its price. Whatever takes money, vouchers or diamonds for an offer is one of these. */
export const priceButton = (o: Place = {}) =>
  piece("PriceButton", { pic: "tex/ui/btn/good", w: 336, h: 101, ...o }, priceButtonKids);

export const costButtonKids = {
  _lines: col(
    { left: 12, right: 12, h: "fill", gap: 0, y: 4 },
    {
      text: label("", "mainM", { fit: "shrink" }),
      price: row({ gap: 6 }, { coin: sprite("tex/ui/icon/gold", { w: 30, h: 30 }), cost: label("", "price") }),
      why: label("", "offS", { fit: "shrink" }),
    },
  ),
  red: redDot({ top: -8, right: -6 }),
};
/** What is done and what it costs. */
export const costButton = (o: Place = {}) =>
  piece("CostButton", { pic: "tex/ui/btn/main", w: 208, h: 101, ...o }, costButtonKids);
