// A hero and a main gun as the roster shows them.
import type { Place } from "#engine/data";
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { figure, heroCard, named, redDot, slip, stars, textBar } from "#uikit/pieces";

const CARD = { w: 160, h: 220 };
/** Somebody at full size, whose head is where a card has it. */
const FIGURE = { w: 372, h: 360, top: -44 };
/** Above the card there is room for hair. */
const HAIR = 46;

export const rosterCardKids = {
  whole: box(
    { ...CARD, top: 16 },
    {
      glow: sprite("tex/ui/cell/claim", { left: -9, right: -9, top: -9, bottom: -9, hidden: true }),
      card: heroCard({ ...CARD, top: 0 }),
      applies: box(
        { w: "fill", h: "fill", hidden: true },
        {
          // The frame is too small for so much zeal.
          _window: mask({ left: 5, right: 5, top: -HAIR, bottom: 50 }, { figure: sprite("", FIGURE) }),
          _glints: sprite("tex/ui/heroes/glints", { top: -8 }),
          _sign: box(
            { pic: "tex/ui/heroes/sign", w: 168, h: 64, bottom: 40, angle: 4 },
            { _words: label("招我吧！", "applicant", { left: 26, right: 26, fit: "shrink" }) },
          ),
        },
      ),
      cap: sprite("", { left: -10, top: 56, w: 60, h: 60, hidden: true }),
    },
  ),
  chips: box(
    { w: 160, h: 38, bottom: -2 },
    {
      bar: textBar({ right: 0, w: 146, color: "second" }),
      fullBar: textBar({ right: 0, w: 146, color: "main" }),
      _piece: sprite("tex/ui/item/puzzle", { left: -2, w: 38, h: 38 }),
    },
  ),
  reached: label("", "rosterEnd", { bottom: 4, w: 156, fit: "shrink" }),
};
export const rosterCard = (o: Place = {}) => piece("RosterCard", { w: 168, h: 272, ...o }, rosterCardKids);

const gain = <N extends string>(icon: "fight" | "heart", name: N) =>
  row({ gap: 6 }, { _icon: sprite(`tex/ui/icon/${icon}`, { w: 34, h: 34 }), ...named(name, label("", "bookShare")) });

export const gunCardKids = {
  _line: row(
    { left: 14, right: 20, top: 0, bottom: 4, gap: 20 },
    {
      _whole: box(
        { w: 236, h: 216 },
        {
          frame: sprite("", { left: 0, right: 0, top: 0, bottom: -5 }),
          figure: figure({ left: 12, right: 12, top: 14, bottom: 16 }),
          tag: slip("green", "tagText", "", { left: -10, top: -10 }),
          gunCap: sprite("", { left: -16, top: 70, w: 60, h: 60, hidden: true }),
        },
      ),
      _texts: col(
        { w: "fill", gap: 7, align: "start" },
        {
          name: label("", "q4", { w: "fill", align: "left", fit: "shrink" }),
          manners: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          stars: stars({ size: "M" }),
          gains: col(
            { gap: 2, align: "start" },
            {
              _all: label("全体主炮", "side"),
              _both: row({ gap: 14 }, { _atk: gain("fight", "atk"), _hp: gain("heart", "hp") }),
            },
          ),
          bar: textBar({ w: "fill", color: "second" }),
        },
      ),
    },
  ),
  red: redDot({ top: -6, right: -4 }),
};
/** Height of a main gun's card. */
export const GUN = 250;
/** A main gun that can be made or get a star says so. */
export const gunCard = (o: Place = {}) =>
  piece("GunCard", { pic: "tex/ui/panel/card", w: "fill", h: GUN, ...o }, gunCardKids);

/** One of the buttons that choose whom to show. */
export const filterTab = () =>
  box(
    { w: 76, h: 84 },
    {
      tile: box(
        { pic: "tex/ui/tab/sub", w: 76, h: 76 },
        {
          icon: sprite("", { w: 52, h: 52, y: 4 }),
          word: label("", "tabOn", { y: 4, left: 6, right: 6, fit: "shrink" }),
        },
      ),
      mark: redDot({ top: -4, right: -6 }),
    },
  );
