// A ladder of gifts: at the left what everybody gets, at the right what is paid for, and between them the way up.
import "./textStyles";
import { box, type Kids, label, list, mask, sprite } from "#engine/prefab";
import { button, itemCell, priceButton, several } from "#uikit/pieces";

export const ROW = 148;
/** From the top of the card to the first row, and from the last one to the edge below the buttons. */
const [HEAD, FOOT] = [180, 122];
export const CELL_TOP = 26;

export const gifts = (top = CELL_TOP) => ({
  free: itemCell({ left: 88, top, w: 96, h: 96 }),
  paid: several(
    { left: 452, w: 268, top, h: 96, gap: 12 },
    box(
      { w: 96, h: 96 },
      {
        gift: itemCell({ w: 96, h: 96 }),
        lock: sprite("tex/ui/mark/lock", { right: -8, top: -18, w: 30, h: 34 }),
      },
    ),
  ),
});
/** `folder`: where its pictures lie. */
export const step = (folder: "pass" | "fund") =>
  box(
    { w: 720, h: ROW },
    {
      now: sprite("tex/pass/light", { left: 0, right: 0, top: 0, bottom: 0, tiled: true, hidden: true }),
      _ahead: sprite(`tex/${folder}/cold`, { x: 0 }),
      done: mask({ w: 184, h: ROW, top: 0 }, { _lit: sprite(`tex/${folder}/lit`, { top: 0 }) }),
      flames: sprite(`tex/${folder}/flames`, { bottom: 0, hidden: true }),
      piece: sprite(""),
      number: label("", "stepDone", { w: 100, fit: "shrink" }),
      ...gifts(),
      takeFree: button("领取", { size: "S", left: 68, w: 136, h: 54, top: 94, hidden: true }),
      takePaid: button("领取", { size: "S", left: 518, w: 136, h: 54, top: 94, hidden: true }),
    },
  );
const columnName = (
  pic: "tex/ui/pill/green" | "tex/ui/pill/yellow",
  text: string,
  style: "light" | "body",
  x: number,
) => box({ pic, x, top: 130, w: 216, h: 42 }, { _name: label(text, style, { left: 10, right: 10, fit: "shrink" }) });

/** `card`: how far the player is; `board`: what stays in sight below the list. */
export const ladder = <C extends Kids, B extends Kids>(
  folder: "pass" | "fund",
  paidName: string,
  card: C,
  boardHeight: number,
  board: B,
) =>
  box(
    { left: 0, right: 0, top: 424, bottom: 0 },
    {
      _behind: sprite("tex/pass/meadow", { left: 0, right: 0, top: 0, h: 122, tiled: true }),
      _free: sprite(`tex/${folder}/free`, { left: 0, w: 360, top: 122, bottom: FOOT, tiled: true }),
      _paid: sprite(`tex/${folder}/paid`, { right: 0, w: 360, top: 122, bottom: FOOT, tiled: true }),
      /** It goes on above the list. */
      way: sprite(`tex/${folder}/cold`, { x: 0, top: HEAD - ROW }),
      rows: list({ left: 0, right: 0, top: HEAD, bottom: FOOT + boardHeight }, step(folder)),
      _freeName: columnName("tex/ui/pill/green", "免费", "light", -224),
      _paidName: columnName("tex/ui/pill/yellow", paidName, "body", 226),
      ...board,
      _ground: sprite("tex/pass/meadow", { left: 0, right: 0, bottom: 0, h: FOOT, tiled: true }),
      buy: priceButton({ left: 16, right: 16, w: "fill", bottom: 10, h: 105 }),
      all: button("一键领取", { size: "L", left: 16, right: 16, w: "fill", bottom: 10, h: 105, hidden: true }),
      _card: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: 0, h: 122 }, card),
    },
  );

/** All that is paid for, and when each comes. */
export const paidGifts = (h: number) =>
  list(
    { w: "fill", h, columns: 5, gap: 12, pad: 10 },
    box(
      { w: 100, h: 136 },
      {
        gift: itemCell({ w: 96, h: 96, top: 6 }),
        when: label("", "tiny", { left: 0, right: 0, bottom: 2, fit: "shrink" }),
      },
    ),
  );
