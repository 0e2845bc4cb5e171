/*
 * Lays out the draw screen in two groups. The scenery of sky, star, lamps, curtains and floor lies
 * outside the safe area, while the stage with the steamer and the content with panel, entries and
 * buttons lie inside it. The two are apart because the stage is scaled to the screen and the
 * content keeps its size, and because the content is hidden while the star arrives. The named
 * parts are shared out: the steamer moves lid and figure, the score boxes fill the bar and
 * cartons, and the news fills its pill.
 */
import { box, holder, label, mask, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, costButton, redDot, several, sideEntry, sign, slip, squareButton } from "#uikit/pieces";

/** Entries begin below the top bar. */
const TOP = 124;

/** The steamer and who gets out of it; drawn for this height, its lower edge on the panel's. */
const show = {
  _press: sprite("tex/guest/press", { x: -293, y: -250 }),
  _granny: sprite("tex/guest/granny", { x: 284, y: -206 }),
  steamer: box(
    { w: 720, h: 2, y: -288 },
    {
      _behind: sprite("tex/guest/steamBehind", { y: 85 }),
      star2: sprite("tex/ui/draws/burst", { y: 280, w: 560, h: 560, tint: 0xfff3a8, hidden: true }),
      figure: sprite("", { y: 316 }),
      thrown: holder({ y: 120, w: 0, h: 0 }),
      _basket: sprite("tex/guest/basket"),
      _before: sprite("tex/guest/steamBefore", { y: 68 }),
      _name: sign("", { y: -24, scale: 0.86 }),
      _guest: slip("red", "_what", "星光嘉宾", { x: -104, y: 22, angle: -6, hidden: false }),
      lid: sprite("tex/guest/lid"),
    },
  ),
};

/** A take-away box over its place on the bar. */
const carton = box(
  { w: 0, h: 0 },
  {
    crate: box(
      { w: 140, h: 190, bottom: 0 },
      {
        halo: sprite("", { w: 148, h: 148, bottom: 16, hidden: true }),
        paper: sprite("", { bottom: 32 }),
        gift: sprite("", { w: 46, h: 46, bottom: 54 }),
        clover: sprite("tex/guest/clover", { w: 62, h: 62, bottom: 60 }),
        amount: label("", "onPicture", { bottom: 40, x: 16 }),
        tick: sprite("tex/ui/mark/tick", { w: 62, h: 62, bottom: 50 }),
        dot: redDot({ right: 12, top: 22 }),
      },
    ),
    need: label("", "sideValue", { y: 4, w: 110 }),
  },
);

/**
 * Trough, filling and cartons share the left edge at 16, so a carton's x can be a share of the
 * bar: half of 616 puts it at 308. The width 616 and the shortest filling of 36, which equals the
 * bar's height, are repeated as numbers in the score boxes and must change together. The news
 * window is 40 high, less than the 44 by which a line rolls, and it masks the line on its way out
 * and in.
 */
const panel = box(
  { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 132, h: 300 },
  {
    _points: row({ left: 22, top: 18, h: 44, gap: 8 }, { _word: label("积分", "side"), points: label("", "value") }),
    newsPill: box(
      { pic: "tex/ui/pill/night", right: 16, top: 18, w: 470, h: 44, hidden: true },
      {
        _horn: sprite("tex/ui/icon/megaphone", { left: 12, w: 32, h: 32 }),
        _window: mask(
          { left: 52, right: 16, h: 40 },
          {
            line: row(
              { w: "fill", gap: 8 },
              {
                who: label("", "tinyLight", { w: "fill", align: "right", fit: "shrink" }),
                puzzle: sprite("tex/ui/item/puzzle", { w: 28, h: 28 }),
                what: label("", "guestNews"),
              },
            ),
          },
        ),
      },
    ),
    _trough: sprite("tex/ui/bar/troughL", { left: 16, bottom: 60, w: 616, h: 36 }),
    filled: box({ pic: "tex/ui/bar/mainL", left: 16, bottom: 60, w: 36, h: 36 }, {}),
    cartons: several({ w: 0, h: 0, left: 16, bottom: 28 }, carton),
  },
);

/**
 * The panel ends 132 + 300 = 432 above the safe area's foot and the stage begins at 428, so the
 * two overlap by 4 and leave no gap. The height 954 of the show is also the one the view fits it
 * by. The back with star and lamps is not a child of the stage, so the view has to give it the
 * same scale and place on every resize. The medal starts hidden and appears when there is luck to
 * show.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    sky: sprite("tex/ui/fx/rays", { w: "fill", h: "fill" }),
    back: box({ w: 0, h: 0 }, { star: sprite("", { y: 36 }), lamps: holder({ y: 21, w: 0, h: 0 }) }),
    left: sprite("", { left: 0, top: 0, w: 156, h: 900 }),
    right: sprite("", { right: 0, top: 0, w: 156, h: 900, flipX: true }),
    floor: sprite("tex/guest/floor", { left: 0, right: 0, bottom: 0 }),
    _roof: awning(),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        stage: box({ left: 0, right: 0, top: 60, bottom: 428 }, { show: box({ w: 720, h: 954, bottom: 0 }, show) }),
        content: box(
          { w: "fill", h: "fill" },
          {
            _crowd: sprite("tex/guest/crowd", { bottom: 392 }),
            clock: row(
              { pic: "tex/ui/pill/night", top: 68, h: 48, pad: 18, gap: 8 },
              { _watch: sprite("tex/ui/icon/clock", { w: 34, h: 34 }), time: label("", "chip") },
            ),
            tricks: sideEntry({ left: 8, top: TOP - 40 }),
            tasks: sideEntry({ left: 8, top: TOP + 80 }),
            rules: squareButton("tex/ui/icon/question", { color: "second", small: true, left: 28, top: TOP + 204 }),
            trials: sideEntry({ right: 8, top: TOP - 40 }),
            offers: sideEntry({ right: 8, top: TOP + 80 }),
            _panel: panel,
            close: backButton({ left: 16, bottom: 10 }),
            one: costButton({ left: 120, bottom: 2, w: 240, h: 109 }),
            ten: costButton({ right: 16, bottom: 2, w: 328, h: 109 }),
            medal: box(
              { w: 104, h: 104, left: 316, bottom: 64, hidden: true },
              {
                _medal: sprite("tex/guest/medal", { w: 104, h: 104 }),
                luck: label("", "guestLuck", { y: -14, x: 4, angle: 6 }),
              },
            ),
          },
        ),
      },
    ),
  },
);
