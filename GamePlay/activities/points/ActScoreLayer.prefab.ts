/*
 * Lays out the page with the jar: a stage with jar, singer and gift marks, then a line about the
 * event and the list of tasks. The layer moves the heap, the swimmer and the marks with the score,
 * so several tops here are mere starting values.
 */
import { pictureOf } from "#content/itemPicture";
import { TIP } from "#content/items";
import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, itemCell, several, sign } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";
import { room, timeLeft } from "../room";

/**
 * The stage ends 4 above this; the line about the event starts at 714 and the tasks at 764.
 */
const EDGE = 700;
/** The glass begins so far below the jar's rim. */
const GLASS = 26;
/** The jar with its shadow, and its glass within that. */
const whole = { w: 300, h: 560 };
/**
 * Leaves 16 free on both sides of the jar and 32 below the glass.
 */
const inside = { left: 16, top: GLASS, w: 268, h: 502 };

/**
 * Without a size of its own, the group lets the layer set the height of `mark` by y alone:
 * negative, counted down from the top of the page.
 */
const gift = box(
  { w: 0, h: 0 },
  {
    mark: box(
      { w: 152, h: 68 },
      {
        need: label("", "onBar", { left: 0, w: 56 }),
        peg: sprite("tex/tips/peg", { left: 50 }),
        award: itemCell({ right: 0, w: 68, h: 68 }),
      },
    ),
  },
);

/**
 * The heap lies in a mask, so it can slide up and down without showing outside the glass. There
 * are two swimmers: one moves with the level, the other waits above the rim and takes its place
 * when the jar is full. The jar's top of 162 and the 26 of `GLASS` are repeated in the layer, and
 * must be changed there too.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    ...room(EDGE, [560, 440]),
    _stage: box(
      { w: 720, h: EDGE - 4, top: 0 },
      {
        _singer: sprite("tex/tips/singer", { right: -12, bottom: 0 }),
        _note1: sprite("tex/tips/note1", { left: 418, top: 250, angle: 10 }),
        _note2: sprite("tex/tips/note2", { right: 10, top: 240, angle: -12 }),
        _note3: sprite("tex/tips/note3", { left: 404, top: 356, scale: 0.8, angle: -14 }),
      },
    ),
    _jar: box(
      { left: 20, top: 162, ...whole },
      {
        _back: sprite("tex/tips/back"),
        _inside: mask({ pic: "tex/tips/inside", ...inside }, { heap: sprite("tex/tips/heap", { top: 0 }) }),
        swimmer: sprite("tex/tips/swimmer", { top: 0 }),
        _front: sprite("tex/tips/front"),
        out: sprite("tex/tips/swimmer", { top: -140, hidden: true }),
        thrown: sprite(pictureOf(TIP), { w: 62, h: 62, hidden: true }),
        _have: row(
          { pic: "tex/ui/pill/chip", bottom: 34, h: 54, pad: 16, gap: 8 },
          { _tip: sprite(pictureOf(TIP), { w: 42, h: 42 }), score: label("", "chip") },
        ),
      },
    ),
    gifts: several({ w: 0, h: 0, left: 324, top: 0 }, gift),
    bubble: bubble(
      { left: 14, top: 52, h: 70, tail: "down", tailAt: 76 },
      { _pad: row({ pad: 20 }, { says: label("", "body") }) },
    ),
    _title: sign("", { top: 48, right: 0, w: 430 }),
    _left: timeLeft({ right: 16, top: 146 }),
    about: row(
      { pic: "tex/ui/pill/night", right: 16, top: EDGE + 14, h: 42, pad: 18 },
      { des: label("", "tinyLight") },
    ),
    tasks: list(
      { left: 16, right: 16, top: EDGE + 64, bottom: 0, gap: 10, pad: 4 },
      box({ w: "fill", h: 116 }, { task: taskRow() }),
    ),
  },
);
