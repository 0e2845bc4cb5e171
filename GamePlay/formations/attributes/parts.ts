// The pages about what heroes bring along: the room where two of them trade it, and who could.
import { box, col, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { button, cardRow, emptyList, figure, heroFace, itemCell, named, several } from "#uikit/pieces";

/**
 * Three lines of two cards make room for a team of six.
 */
const [LINES, COLUMNS] = [3, 2];
/**
 * Two cards and the gap between them are 2 * 296 + 10 = 602 wide, just the width of the room
 * above. Change one and the other has to follow.
 */
const [CARD, GAP, ROOM] = [{ w: 296, h: 116 }, 10, 270];
/**
 * The height of it all: 270 + 3 * (116 + 10) = 648. The list starts a gap below the room, at 280,
 * and its three cards with two gaps between them take 368, so the last card ends at 648 as well.
 */
export const PAGE = ROOM + LINES * (CARD.h + GAP);
/**
 * Four pieces with gaps of 4 take 4 * 40 + 3 * 4 = 172. Beside the face a card has 296 - 2 * 10 -
 * 88 - 12 = 176 left, so a fifth piece would not fit.
 */
const GEAR = 40;

/** One of the two who trade: a number calls for them. */
const trader = <N extends string, M extends string>(name: N, numberName: M, number: string, x: number) =>
  box(
    { w: 200, h: 190, bottom: 26, x },
    {
      _light: sprite("tex/ui/formation/plateHere", { w: 156, h: 78, bottom: -10 }),
      ...named(name, figure()),
      ...named(numberName, label(number, "cooldown", { bottom: 4 })),
    },
  );

/**
 * Builds a new prefab on each call. Names without an underscore are what a layer reaches through
 * its `ui`, however deep they are nested: `trade` lies in `traders` in `_room`, and is still
 * tapped as `layer.ui.trade`. They therefore have to stay unique within the page, while the names
 * inside a card belong to the cell's own `ui`. The ride starts out hidden, in the same room where
 * the two traders stand.
 */
export const tradePage = () =>
  prefab(
    "formationView",
    { w: "fill", h: "fill" },
    {
      _room: box(
        { w: 602, h: ROOM, top: 0 },
        {
          lockers: sprite("tex/scene/shift"),
          _window: mask(
            { w: "fill", h: "fill", shape: "rect" },
            { garage: sprite("tex/ride/garage", { w: 602, h: 304, bottom: 0 }) },
          ),
          traders: box(
            { w: "fill", h: "fill" },
            {
              _first: trader("first", "firstNumber", "1", -160),
              _second: trader("second", "secondNumber", "2", 160),
              _swap: sprite("tex/ui/mark/swap", { w: 72, h: 72, y: 14 }),
              trade: button("互换", { size: "S", w: 140, y: -64 }),
            },
          ),
          ride: figure({ w: 240, h: 150, bottom: 30, hidden: true }),
          hintPill: row(
            { pic: "tex/ui/pill/night", top: 12, right: 12, h: 46, pad: 18 },
            { hint: label("", "light", { w: 456, fit: "shrink" }) },
          ),
        },
      ),
      crew: list(
        { w: "fill", top: ROOM + GAP, h: LINES * (CARD.h + GAP), gap: GAP, columns: COLUMNS },
        box(CARD, {
          card: cardRow(
            { h: CARD.h, pad: 10, gap: 12 },
            {
              face: heroFace({ w: 88, h: 88 }),
              _about: col(
                { w: "fill", align: "start", gap: 2 },
                {
                  name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
                  _brings: row(
                    { w: "fill", gap: 8 },
                    {
                      gear: several(
                        { gap: 4 },
                        col(
                          { w: GEAR, gap: 0 },
                          {
                            piece: itemCell({ w: GEAR, h: GEAR }),
                            what: label("", "tiny", { w: GEAR, fit: "shrink" }),
                          },
                        ),
                      ),
                      growth: label("", "side", { w: "fill", align: "left" }),
                    },
                  ),
                },
              ),
            },
          ),
        }),
      ),
      none: emptyList("dressing"),
    },
  );
