/*
 * Lays out the screen of a group's week: the room with its table above, a line of text below it,
 * and the field of day cards at the bottom. `EDGE` is the height that the table, the text and the
 * field are measured from, so they move together.
 */
import { box, label, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, itemCell, redDot, several, sign } from "#uikit/pieces";
import { room, timeLeft } from "../room";

const EDGE = 520;
/** Days stand four and three to a row. */
const [W, H] = [166, 290];

/**
 * The outer box has no size: the layer places each card around the middle of the field and widens
 * the last.
 */
const day = box(
  { w: 0, h: 0 },
  {
    place: box(
      { pic: "tex/ui/panel/card", w: W, h: H },
      {
        name: label("", "side", { top: 14 }),
        gift: itemCell({ w: 128, h: 128, top: 58 }),
        take: button("", { size: "S", bottom: 14, w: 146 }),
        later: label("", "side", { bottom: 36, left: 10, right: 10, fit: "shrink" }),
        red: redDot(),
      },
    ),
  },
);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    ...room(EDGE, [360, 330]),
    table: sprite("tex/event/group1", { top: EDGE - 380 }),
    _says: bubble(
      { right: 16, top: 190, h: 62, tail: "down", tailAt: 70 },
      { _pad: row({ pad: 18 }, { says: label("", "body") }) },
    ),
    _title: sign("", { top: 48 }),
    _left: timeLeft({ left: 20, top: 142 }),
    about: row({ pic: "tex/ui/pill/night", top: EDGE + 12, h: 44, pad: 20 }, { des: label("", "tinyLight") }),
    _table: box({ left: 0, right: 0, top: EDGE + 56, bottom: 0 }, { days: several({ w: 0, h: 0 }, day) }),
  },
);
