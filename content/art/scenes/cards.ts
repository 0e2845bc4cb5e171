// What comes with the cards that bring something every morning.
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { currencies } from "../pieces/marks";
import type { Drawing } from "../svg";

const bottle = (x: number, turn: number) =>
  at(
    x,
    -76,
    turn,
    shape("M-13,-58H13V-46Q24,-38 24,-22V30H-24V-22Q-24,-38 -13,-46Z", "#FFFFFF", {
      line: 5,
      dark: [5, 0],
      light: [0, 0],
    }) +
      shape(box(-15, -68, 30, 14, 5), "#F0433A", { line: 5, dark: [2, 2], light: [2, 2] }) +
      flat(oval(-8, -22, 3, 4.4), INK) +
      flat(oval(9, -22, 3, 4.4), INK) +
      stroke("M-4,-14q4,5 9,0", 3.2),
  );
const diamond = (x: number, y: number, turn: number, scale: number) => at(x, y, turn, currencies.diamond(), scale);

const boards = () =>
  shape(box(-112, -64, 224, 74, 8), "#D98F45", {
    line: 6,
    dark: [0, 8],
    light: [0, 6],
    inside: stroke("M-112,-26H112", 6, "#A9682F") + stroke("M-84,-70V16M84,-70V16", 14, "#F0B368"),
  }) + shape(box(-58, -50, 116, 44, 10), "#F2A01F", { line: 5, dark: [2, 5], light: [2, 3] });

/** A crate of a morning, with milk and diamonds. Its plate is empty: the day stands on it. */
const crate = (): Drawing => ({
  w: 240,
  h: 220,
  svg: at(
    120,
    204,
    0,
    bottle(-76, -8) +
      bottle(76, 7) +
      diamond(-26, -74, -12, 1.7) +
      diamond(28, -72, 14, 1.7) +
      diamond(2, -108, 4, 2) +
      boards(),
  ),
});
/** The same once it was opened: the lid leans at it, and somebody has left a feather. */
const opened = (): Drawing => ({
  w: 240,
  h: 220,
  svg: at(
    120,
    204,
    0,
    shape(box(-106, -96, 212, 60, 8), "#7A4A24", { line: 6, dark: [0, 0], light: [0, 0] }) +
      stroke("M-92,-66l20,-12M-60,-62l12,-18M-20,-64l26,-10M34,-62l10,-16M62,-64l24,-10", 6, "#FFD65C") +
      at(
        22,
        -84,
        24,
        shape("M0,26C-20,10 -18,-30 4,-52C22,-28 18,8 0,26Z", "#A7B4C6", { line: 5, dark: [4, 0], light: [2, 0] }) +
          stroke("M1,44V-30", 4),
      ) +
      boards() +
      at(
        -100,
        -28,
        -70,
        shape(box(-52, -9, 104, 18, 6), "#F0B368", { line: 6, dark: [0, 4], light: [0, 3] }) +
          stroke("M-34,-4v8M34,-4v8", 5, "#A9682F"),
      ),
  ),
});

export default { "tex/cards/crate": crate, "tex/cards/opened": opened } satisfies Pictures;
