/*
 * Lays out the screen in layers: the night behind, then street, top and doors, then a dark veil,
 * and over that the office button with its drawer. Pictures and words left empty here are filled
 * in by the view, which also shows and hides veil and drawer together.
 */
import { box, label, prefab, sprite } from "#engine/prefab";
import { backButton, bubble, button, redDot, several, sideEntry, squareButton } from "#uikit/pieces";
import { clashDoor, clashStreet, clashTop, DOOR } from "./parts";

/**
 * The three calls step by a door's width plus a gap of 12, so a new `DOOR.w` moves them along.
 */
const door = (left: number) => clashDoor({ left, bottom: 150 });
/** A way in: its disc, and its name below. */
const way = box(
  { w: 171, h: 162 },
  {
    go: box(
      { w: "fill", h: "fill" },
      {
        disc: sprite("tex/ui/entry/gold", { top: 10, w: 104, h: 104 }),
        icon: sprite("", { top: 26, w: 72, h: 72 }),
        name: label("", "heading", { left: 6, right: 6, top: 116, h: 40, fit: "shrink" }),
        red: redDot({ top: 2, right: 24 }),
      },
    ),
  },
);

/**
 * `veil` has to stay between `_all` and `_over`: it covers the doors but leaves drawer and button
 * free. Four ways of 171 make up the row of 684, so eight ways take two rows, 324 of the drawer's
 * 364 in height.
 */
export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/war/night", { w: "fill", h: "fill", tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _street: clashStreet(),
        top: clashTop(),
        _beam: sprite("tex/war/shelf", { bottom: 486, w: 720, h: 34 }),
        score: door(12),
        help: door(12 + DOOR.w + 12),
        fight: door(12 + 2 * (DOOR.w + 12)),
        close: backButton({ left: 16, bottom: 10 }),
        rules: squareButton("tex/ui/icon/question", { color: "second", left: 118, bottom: 10 }),
        prizes: sideEntry({ left: 216, bottom: -2 }),
      },
    ),
    // One door for the rest: all that leaders need.
    veil: box(
      { w: "fill", h: "fill", hidden: true },
      { _dark: sprite("tex/war/dark", { w: "fill", h: "fill", opacity: 150, tiled: true }) },
    ),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        drawer: bubble(
          { left: 12, right: 12, bottom: 124, h: 364, tail: "down", tailAt: 500, hidden: true },
          { ways: several({ columns: 4, gap: 0, w: 684 }, way) },
        ),
        office: button("办公室", {
          size: "L",
          color: "second",
          right: 16,
          bottom: 4,
          w: 366,
          icon: "tex/clash/toolbox",
        }),
      },
    ),
  },
);
