/*
 * Lays out the weekly pizza as a column of wall, table and foot bar, with the sign over it in a
 * box of its own. The wall holds the scene with the tub, the table holds the ring of slices, and
 * the bar holds the way back and a line on what comes next. `slices` has one pattern that is
 * repeated for each day, while `today` exists once and stands in for whichever slice is in front.
 */
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { backButton, button, itemCell, redDot, several, sign } from "#uikit/pieces";
import { call, slice, tub } from "./parts";

/** Today's slice, pulled out of the pizza: the whole of it is a button. */
const today = box(
  { w: 0, h: 0, y: -82 },
  {
    dough: sprite("tex/week/today", { angle: 180 }),
    bite: box(
      { w: 250, h: 330, y: -200 },
      {
        art: sprite("tex/week/bottle", { y: 10 }),
        gift: itemCell({ w: 112, h: 112, y: 10 }),
        claim: button("领取", { color: "good", size: "S", w: 168, y: -96 }),
        dot: redDot({ right: 34, bottom: 86 }),
      },
    ),
  },
);

/**
 * Heights are starting values: the view sets the wall's height and scales scene and pizza to fit
 * the screen. The pizza's top of 358 is also the view's `MIDDLE`, so change both together. `pizza`
 * and `today` have no size, which makes them points: their parts are placed around them and shrink
 * towards them when scaled.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill" },
      {
        wall: box(
          { w: "fill", h: 546 },
          {
            _wall: sprite("tex/event/wall", { w: "fill", h: "fill", tiled: true }),
            scene: box(
              { w: 720, h: 0, bottom: 0 },
              {
                _light: sprite("tex/event/light", { y: 170 }),
                _cook: sprite("tex/week/cook", { x: -238, y: 61 }),
                _umbrella: sprite("tex/week/umbrella", { x: 256, y: 69 }),
                tub: tub(),
              },
            ),
            call: call({ right: 14, bottom: 214 }),
          },
        ),
        _table: box(
          { w: "fill", h: "fill" },
          {
            _cloth: sprite("tex/event/cloth", { w: "fill", h: "fill", tiled: true }),
            _edge: sprite("tex/event/edge", { left: 0, right: 0, top: -11 }),
            pizza: box(
              { w: 0, h: 0, top: 358 },
              {
                rays: sprite("tex/week/rays", { y: -258 }),
                _courier: sprite("tex/week/courier", { x: -268, y: -431 }),
                board: sprite("tex/week/board"),
                slices: several({ w: 0, h: 0 }, slice()),
                today,
                web: sprite("tex/week/web"),
                beak: sprite("tex/week/beak", { x: 235, y: -440 }),
              },
            ),
          },
        ),
        _foot: box(
          { pic: "tex/ui/tab/bar", w: "fill", h: 120 },
          {
            close: backButton({ left: 16, top: 14 }),
            next: label("", "light", { left: 128, right: 24, fit: "shrink" }),
          },
        ),
      },
    ),
    sign: box({ w: "fill", h: "fill", safe: true }, { _title: sign("每天一片", { top: 4 }) }),
  },
);
