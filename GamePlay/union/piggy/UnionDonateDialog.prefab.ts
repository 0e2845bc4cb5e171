/*
 * Lays out the piggy bank's screen from top to bottom: the pig with its fund, the shelf with the
 * boxes, the ways to give, and the paper with the log. `carton`, `gift`, `line` and `place` are
 * templates, repeated by several() or list() for the entries that the dialog passes in. A `line`
 * holds both a date and an entry, of which the dialog shows one at a time. Heights around the
 * belly are reckoned from BELLY and those of the boxes from SHELF, so each group moves as a whole
 * when its constant changes.
 */
import { box, col, holder, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, closeButton, redDot, several, sideEntry, sign, textBar } from "#uikit/pieces";

/** The glass of the belly: its middle, from the top of the yard. */
const [BELLY, WIDE, HIGH] = [504, 216, 162];
/** Where the shelf begins. */
const SHELF = 736;
/** In the middle of the screen's width. */
const light = { left: -10, right: -10, top: -10, bottom: -12 };

/** What everybody gets when the guild has given enough. */
const carton = box(
  { w: 140, h: 210 },
  {
    glow: sprite("tex/piggy/glow", { bottom: 32 }),
    box: sprite("", { bottom: 40 }),
    tick: sprite("tex/ui/mark/tick", { bottom: 52, w: 50, h: 50 }),
    lacks: row(
      { pic: "tex/ui/pill/yellow", bottom: 86, h: 42, pad: 12, angle: 3 },
      { more: label("", "tiny", { fit: "shrink" }) },
    ),
    need: textBar({ bottom: -1, w: 116, size: "M" }),
    spot: holder({ left: 4, right: 4, top: 40, bottom: 0 }),
  },
);
/** A way to give. */
const gift = box(
  { w: 220, h: 336 },
  {
    light: sprite("tex/ui/panel/light", light),
    card: sprite("tex/ui/panel/card", { left: 0, right: 0, top: 0, bottom: 0 }),
    name: label("", "heading", { left: 12, right: 12, top: 14, fit: "shrink" }),
    dish: sprite("", { top: 50 }),
    _gains: row(
      { left: 10, right: 10, top: 164, h: 44, gap: 10 },
      {
        gain: label("", "gain"),
        coin: row({ gap: 4 }, { icon: sprite("", { w: 38, h: 38 }), own: label("", "value") }),
      },
    ),
    give: button("", { left: 10, w: 200, top: 212, h: 78 }),
    left: label("", "gain", { left: 10, right: 10, top: 292 }),
    red: redDot({ right: -6, top: 200 }),
  },
);
/** A day's date, or who gave what. */
const line = box(
  { w: 526, h: 56 },
  {
    day: row({ pic: "tex/ui/pill/stamp", left: 0, h: 40, pad: 14 }, { date: label("", "side") }),
    entry: row(
      { w: "fill", h: "fill", gap: 14 },
      {
        time: label("", "sideValue", { w: 72, align: "left" }),
        what: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
        fund: label("", "gain"),
      },
    ),
  },
);
/**
 * Serves twice: repeated in `places` for the best givers, and once as `own` for the player, so the
 * columns line up above and below the dividing line. Its 420 match that line and fit into the
 * bubble, which has 500 - 2 * 24 = 452 inside. The name takes what the rank, the gaps and the
 * value leave over, and shrinks if it is too long.
 */
const place = row(
  { w: 420, h: 62, gap: 12 },
  {
    place: label("", "value", { w: 44 }),
    who: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
    value: label("", "gain"),
  },
);

/**
 * The mask runs from 504 - 81 = 423 to 585, and its coins begin at 162, its full height, so they
 * are out of sight until the dialog sets their height. The boxes start at 736 + 48 - 210 = 574
 * and, being 210 high, end 48 below the shelf's top edge. The paper is tied to top and bottom and
 * so takes up whatever height the screen has to spare. Veil and ranking start hidden and are shown
 * and hidden together.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/piggy/wall", { w: "fill", h: "fill", tiled: true }),
    _yard: sprite("tex/piggy/yard", { top: 0 }),
    _belly: mask(
      { top: BELLY - HIGH / 2, w: WIDE, h: HIGH, shape: "ellipse" },
      { coins: sprite("tex/piggy/coins", { top: HIGH }) },
    ),
    _glass: sprite("tex/piggy/glass", { top: BELLY - 92, w: 236, h: 184 }),
    _fund: row(
      { pic: "tex/ui/pill/night", top: BELLY - 28, h: 54, pad: 18, gap: 2 },
      { fund: label("", "powerBig"), most: label("", "chip") },
    ),
    _says: bubble(
      { left: 30, top: 186, w: 216, h: 70, tail: "down", tailAt: 166 },
      { _noButtons: label("不收纽扣。", "body", { left: 14, right: 14, fit: "shrink" }) },
    ),
    coin: sprite("tex/piggy/coin", { top: 0, hidden: true }),
    _title: sign("储钱罐", { top: 56 }),
    close: closeButton({ right: 24, top: 58 }),
    _shelf: sprite("tex/piggy/shelf", { top: SHELF }),
    boxes: several({ left: 10, w: 700, top: SHELF + 48 - 210, gap: 0 }, carton),
    gifts: several({ left: 16, w: 688, top: 826, gap: 14 }, gift),
    noVideos: box(
      { left: 24, right: 24, top: 1166, h: 44 },
      { _about: label("MONTHCARD_FREEAD_TIPS_3", "link", { left: 0, right: 0, fit: "shrink" }) },
    ),
    paper: box(
      { pic: "tex/ui/panel/panel", left: 16, right: 16, top: 1190, bottom: 48 },
      {
        log: list({ left: 24, w: 526, top: 10, bottom: 18 }, line),
        quiet: label("今天您来开个头吧", "side", { left: 24, w: 520, fit: "shrink" }),
        best: sideEntry({ right: 2, top: 6 }),
      },
    ),
    veil: box({ w: "fill", h: "fill", hidden: true }, {}),
    ranking: bubble(
      { right: 24, bottom: 250, w: 500, tail: "down", tailAt: 400, hidden: true },
      {
        _all: col(
          { w: "fill", pad: 24, gap: 4 },
          {
            _what: label("今天谁最大方", "heading"),
            places: several({ dir: "col", gap: 0 }, place),
            _line: sprite("tex/ui/panel/line", { w: 420, h: 4 }),
            own: place,
          },
        ),
      },
    ),
  },
);
