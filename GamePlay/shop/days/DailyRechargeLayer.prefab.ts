/*
 * Lays out the rocket page: a masked stage with sky, town and rocket above, and a panel with the
 * shown day's gifts below. The tins have no place of their own here; the page's code stacks them
 * between the fins and the nose. That code also fills the empty texts and picks parts by name, so
 * names and sizes here are tied to it.
 */
import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, itemCell, redDot, several, sign } from "#uikit/pieces";
import { timeLeft } from "../../activities/room";

/**
 * Height of the panel, from which the edges above it are counted. The panel stands 12 off the foot
 * and ends at 262, while the stage begins at 256, so no gap shows between them.
 */
const PANEL = 250;
/** The rocket's foot on the stage. */
const FOOT = 1106;

/**
 * The cell has no size, so the row of five adds no offsets of its own and each `whole` can be
 * placed from one common point. A size given here would push the tins apart sideways.
 */
const tin = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 316, h: 150 },
      {
        tin: sprite("tex/tins/missing", { w: "fill", h: "fill" }),
        day: label("", "chip", { left: 28, w: 136, top: 72, fit: "shrink" }),
        gift: itemCell({ left: 182, top: 28, w: 94, h: 94 }),
      },
    ),
  },
);

/**
 * The height of `show`, 1136, is repeated as `FIT.drawn` in the page's code. On a screen 720 wide
 * the panel is 696 wide and its button begins at 452; four gifts end at 438, so a fifth would run
 * into the button.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _sky: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL },
      { _bands: sprite("tex/tins/sky", { left: 0, right: 0, bottom: 0, h: 1310, tiled: true }) },
    ),
    _ground: box(
      { left: 0, right: 0, bottom: 0, h: PANEL + 20 },
      { _g: sprite("tex/tins/ground", { w: "fill", h: "fill", tiled: true }) },
    ),
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL + 6 },
      {
        show: box(
          { w: 720, h: 1136, bottom: 0 },
          {
            _moon: sprite("tex/tins/moon", { left: 4, top: 36 }),
            _star1: sprite("tex/tins/star", { left: 28, top: 200 }),
            _star2: sprite("tex/tins/star", { left: 462, top: 320 }),
            _star3: sprite("tex/tins/star", { left: 678, top: 322 }),
            _star4: sprite("tex/tins/star", { left: 688, top: 548 }),
            _star5: sprite("tex/tins/star", { left: 24, top: 408 }),
            _town: sprite("tex/tins/town", { top: 860 }),
            _tower: sprite("tex/tins/tower", { left: 380, top: 420 }),
            _fins: sprite("tex/tins/fins", { left: 6, top: FOOT - 120 }),
            tins: several({ w: 0, h: 0, left: 0, top: 0 }, tin),
            _nose: sprite("tex/tins/nose", { left: 82, top: 174 }),
            _says: bubble(
              { left: 352, top: 226, h: 70, tail: "down", tailAt: 14 },
              { _pad: row({ pad: 22 }, { _joke: label("燃料真香。", "heading") }) },
            ),
            free: itemCell({ left: 548, top: 850, w: 112, h: 112 }),
            drink: button("", { size: "S", left: 530, top: 958, w: 148, h: 70 }),
            freeRed: redDot({ left: 640, top: 836 }),
          },
        ),
      },
    ),
    _title: sign("", { top: 48, right: 16, w: 348 }),
    _left: timeLeft({ right: 16, top: 134 }),
    _panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 12, h: PANEL },
      {
        day: label("", "heading", { left: 28, top: 20 }),
        worth: label("", "side", { right: 28, w: 400, top: 24, align: "right", fit: "shrink" }),
        gifts: several({ left: 24, top: 70, gap: 10 }, box({ w: 96, h: 96 }, { gift: itemCell({ w: 96, h: 96 }) })),
        go: button("", { size: "L", right: 20, top: 66, w: 224 }),
        _rule: label("哪天花过钱，哪天就有一罐。七天里攒五罐", "side", {
          left: 28,
          right: 28,
          top: 192,
          fit: "shrink",
        }),
      },
    ),
  },
);
