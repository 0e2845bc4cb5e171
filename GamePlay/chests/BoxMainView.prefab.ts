/*
 * Lays out the chest stall: sky at the back, then a column with score card, stage and counter, and
 * `air` over everything for prizes in flight. BoxMainView reaches the parts by their keys, so a
 * renamed key has to be changed there too. It also fills in the empty texts and pictures, and fits
 * the sky and the acting group to the screen.
 */
import type { ParticleKind } from "#engine/Particles";
import { box, col, holder, label, list, mask, particles, prefab, rich, row, sprite, toggle } from "#engine/prefab";
import { button, leftButton, redDot, rightButton, roof, sign, textBar } from "#uikit/pieces";

/** The main screen's bar with the stage stands above. */
const TOP = 128;

/**
 * Every slot has these, but BoxMainView shows them only on the chosen kind, and only while some of
 * it are held.
 */
const sparkling: ParticleKind = {
  pic: "tex/ui/fx/spark",
  rate: 2.5,
  life: [0.7, 1.2],
  speed: [4, 14],
  direction: [60, 120],
  area: [52, 46],
  scale: [0.75, 0.1],
  spin: [-90, 90],
};
/**
 * One kind of chest on the counter. The inner `slot` is what moves when chosen, while the outer
 * box keeps its place in the row. Inside a height of 136 the inner one takes 108 and stands 4 up,
 * which leaves 24 above it: enough for the rise of 10 and the red dot that sticks out by 8.
 */
const slot = box(
  { w: 132, h: 136 },
  {
    slot: box(
      { w: 124, h: 108, bottom: 4 },
      {
        plate: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
        kind: sprite("", { w: 96, h: 96, y: 6 }),
        glints: particles(sparkling, { w: 2, h: 2 }),
        held: label("", "onPicture", { right: 8, bottom: 4 }),
        waits: redDot({ top: -8, right: -8 }),
      },
    ),
  },
);

/**
 * The space on top, the card and the counter take 128 + 112 + 362 = 602, and the stage gets the
 * rest: 678 on a screen 1280 high, but only 498 on one of 1100, where the acting group of 620 has
 * to shrink. The stage's light begins 100 above the stage, so the card needs its `z` to stay in
 * front of it. The cat needs one as well, because the gap of -28 lets it overlap the chest that
 * follows. The sky's bottom of 410 is just a start, replaced in `resize`. `air` stands last and
 * covers the whole view, so that what flies from chest to card passes over both.
 */
export default prefab(
  "boxView",
  { w: "fill", h: "fill" },
  {
    sky: box({ pic: "tex/ui/chests/sky", left: 0, right: 0, top: 0, bottom: 410 }, {}),
    _all: col(
      { w: "fill", h: "fill" },
      {
        _top: holder({ h: TOP }),
        card: box(
          { pic: "tex/ui/panel/strip", w: 692, h: 112, z: 1 },
          {
            cup: box(
              { left: 14, top: -12, w: 88, h: 121 },
              {
                _cup: sprite("tex/ui/chests/cup", { w: "fill", h: "fill" }),
                tea: sprite("tex/ui/chests/tea", { w: 88, h: 80, bottom: 5, fill: "column" }),
                _front: sprite("tex/ui/chests/cupFront", { w: "fill", h: "fill" }),
              },
            ),
            _level: box(
              { pic: "tex/ui/pill/label", left: 14, bottom: 2, h: 32, w: 92 },
              { level: label("", "badge", { left: 6, right: 6, fit: "shrink" }) },
            ),
            next: label("", "body", { left: 126, right: 166, top: 14, align: "left", fit: "shrink" }),
            score: textBar({ left: 124, top: 56, w: 396, color: "main", size: "L" }),
            rules: box({ pic: "tex/ui/pill/night", right: 112, top: 8, w: 44, h: 44 }, { _q: label("?", "tinyLight") }),
            claim: box(
              { pic: "tex/ui/btn/sq/off", right: 14, top: 8, w: 92, h: 96 },
              {
                prize: sprite("", { w: 76, h: 76, y: 10 }),
                state: label("", "onPicture", { left: 4, right: 4, bottom: 8, fit: "shrink" }),
                due: redDot({ top: -10, right: -8 }),
              },
            ),
          },
        ),
        stage: box(
          { w: "fill", h: "fill" },
          {
            _light: mask(
              { left: 0, right: 0, top: -100, bottom: 60 },
              { wheel: sprite("tex/ui/chests/rays", { w: 1700, h: 1700, bottom: -700 }) },
            ),
            _houses: sprite("tex/ui/chests/houses", { w: 720, h: 400, bottom: 60 }),
            _lanterns: sprite("tex/ui/chests/lanterns", { w: 720, h: 76, top: 78 }),
            acting: box(
              { w: 720, h: 620, bottom: 0 },
              {
                flash: sprite("tex/ui/chests/flash", { w: 640, h: 640, bottom: -20, hidden: true }),
                pip: sprite("tex/ui/chests/pip", { x: -250, bottom: -12 }),
                dot: sprite("tex/ui/chests/dot", { x: 226, bottom: -12 }),
                chest: col(
                  { w: 300, bottom: -6, gap: -28 },
                  { cat: sprite("tex/ui/chests/cat", { z: 1 }), body: sprite("") },
                ),
                corn: holder({ bottom: 240 }),
                lid: sprite("", { w: 260, h: 230, hidden: true }),
                boom: box(
                  { w: 360, h: 150, x: -170, top: 30, angle: 8, hidden: true },
                  {
                    _burst: sprite("tex/ui/chests/boom"),
                    _word: label("阿嚏！", "sneeze", { w: 230, fit: "shrink" }),
                  },
                ),
              },
            ),
            skipping: row({ right: 16, top: 12, gap: 12 }, { _skip: label("CHEST_11", "scene"), skip: toggle() }),
          },
        ),
        counter: box(
          { w: 692, h: 362 },
          {
            _paper: box({ pic: "tex/ui/panel/panel", left: 8, right: 8, top: 10, bottom: 0 }, {}),
            _roof: roof(15, { top: 0 }),
            _sign: sign("", { top: -22 }),
            odds: rich("", { style: "tiny", left: 18, right: 18, top: 70, align: "centre" }),
            previous: leftButton({ left: 40, top: 115 }),
            following: rightButton({ right: 40, top: 115 }),
            open: button("", { top: 111, size: "L" }),
            kinds: list({ left: 14, right: 14, bottom: 6, h: 136, dir: "row" }, slot),
          },
        ),
      },
    ),
    // What flies from the chest to the card.
    air: holder({ w: "fill", h: "fill" }),
  },
);
