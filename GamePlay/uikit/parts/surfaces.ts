// What things are written on, and the shop's signs around it.
import type { Place } from "#engine/data";
import { type BoxOptions, box, col, type Kids, label, type Names, piece, row, type Spec, sprite } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { redDot } from "./marks";

const STRIPE = 46;
const ENDS = 54;

/** The striped awning at the top of the screen. */
export const awning = (o: Place = {}) => sprite("tex/ui/panel/eaves", { w: "fill", h: 41, top: 0, tiled: true, ...o });
/** An awning with ends: an odd number of stripes, 46 each and 8 for its outline. */
export const roof = (stripes: number, o: Place = {}) =>
  row(
    { h: 62, ...o },
    {
      _left: sprite("tex/ui/panel/awningL", { w: 4, h: 62 }),
      _middle: sprite("tex/ui/panel/awning", { w: stripes * STRIPE + 8 - ENDS, h: 61, y: 0.5, tiled: true }),
      _right: sprite("tex/ui/panel/awningR", { w: 50, h: 62 }),
    },
  );

/** The wooden board with a title, as wide as the title needs; a long one shrinks before it reaches a corner. */
export const sign = (title: string, o: Place = {}): Spec<unknown, { title: Label }> =>
  box(
    { w: 520, h: 81, ...o },
    {
      _sign: box(
        { h: "fill" },
        {
          _board: box({ pic: "tex/ui/panel/sign", w: "fill", h: "fill" }, {}),
          _least: box({ w: 260, h: 1 }, {}),
          _title: row({ left: 48, right: 48, top: 12 }, { title: label(title, "title", { fit: "shrink" }) }),
        },
      ),
    },
  );

/** A thin line with a word in its middle, between groups of rows. */
export const divider = <N extends string>(name: N, text = "") =>
  row({ w: "fill", h: 36, gap: 24 }, {
    _a: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
    [name]: label(text, "side", { fit: "shrink" }),
    _b: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
  } as Record<N, Spec<Label>>);

/** What somebody says; the tail points to them. */
export const bubble = <K extends Kids>(
  { tail, tailAt = 48, ...o }: BoxOptions & { tail?: "down" | "up"; tailAt?: number },
  k: K,
): Spec<Box, Names<K>> => {
  const tails = {
    down: () => sprite("tex/ui/panel/bubbleTail", { left: tailAt, bottom: -31 }),
    up: () => sprite("tex/ui/panel/bubbleTailUp", { left: tailAt, top: -31 }),
  };
  return box({ pic: "tex/ui/panel/bubble", ...o }, { ...k, ...(tail && { _bubbleTail: tails[tail]() }) }) as Spec<
    Box,
    Names<K>
  >;
};

/** A till receipt, 646 wide and as long as its lines. */
export const receipt = <K extends Kids>(k: K, o: Place = {}): Spec<Box, Names<K>> =>
  col(
    { w: 646, ...o },
    {
      _paper: box(
        { pic: "tex/ui/panel/receipt", w: "fill" },
        {
          _lines: col(
            { w: "fill", pad: 30, gap: 14 },
            {
              _kids: col({ w: "fill", gap: 14 }, k),
              _tear: sprite("tex/ui/panel/dash", { w: 580, h: 4, tiled: true }),
              _foot: row(
                { w: "fill" },
                {
                  _thanks: label("谢谢惠顾，欢迎再来！", "side", { w: "fill", align: "left" }),
                  _code: sprite("tex/ui/panel/barcode"),
                },
              ),
            },
          ),
        },
      ),
      _torn: sprite("tex/ui/panel/receiptFoot", { y: 1 }),
    },
  ) as Spec<Box, Names<K>>;

export const sideEntryKids = {
  disc: sprite("tex/ui/entry/gold", { top: 0, w: 86, h: 86 }),
  icon: sprite("", { top: 11, w: 64, h: 64 }),
  _pill: box(
    { pic: "tex/ui/pill/label", bottom: 0, h: 30 },
    { _pad: row({ pad: 10 }, { name: label("", "tinyLight", { fit: "shrink" }) }) },
  ),
  red: redDot({ top: -4, right: 10 }),
};
/** A place on the edge of the main screen. */
export const sideEntry = (o: Place = {}) => piece("SideEntry", { w: 112, h: 112, ...o }, sideEntryKids);

export const figureKids = { who: sprite("") };
/** Somebody who fills a stage, whatever their size. */
export const figure = (o: Place = {}) => piece("Figure", { w: "fill", h: "fill", ...o }, figureKids);

/** Behind something worth celebrating; its middle is where the light comes from. */
export const shine = (o: Place = {}) => piece("Shine", { w: 0, h: 0, ...o }, {});
