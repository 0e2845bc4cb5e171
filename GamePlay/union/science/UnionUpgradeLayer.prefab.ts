import { box, label, mask, prefab, sprite } from "#engine/prefab";
import { redDot, several, sideEntry } from "#uikit/pieces";
import { gain, ingredient, job } from "./parts";

/** Where the counter ends and the cards begin, from the bar below. */
export const CARDS = 480;

export default prefab(
  "unionScene",
  { w: "fill", h: "fill" },
  {
    _light: sprite("tex/kitchen/light", { bottom: 520 }),
    _counter: sprite("tex/kitchen/counter", { left: 0, right: 0, bottom: 0, h: 556, tiled: true }),
    stage: box(
      { left: 0, right: 0, top: 170, bottom: CARDS },
      {
        leftCrew: sprite("", { left: -4, bottom: -2 }),
        rightCrew: sprite("", { right: -8, bottom: -2 }),
        blender: box(
          { w: 450, h: 570 },
          {
            _jar: sprite("tex/kitchen/blender", { left: 0, top: 0 }),
            _inside: mask(
              { pic: "tex/kitchen/inside", left: 44, top: 20, w: 300, h: 368 },
              { juice: sprite("", { top: 0 }) },
            ),
            _front: sprite("tex/kitchen/front", { left: 24, top: 0 }),
            who: sprite("", { left: 160, top: 430, w: 68, h: 68 }),
          },
        ),
        ingredients: several({ w: 0, h: 0, dir: undefined }, ingredient),
      },
    ),
    recipe: box(
      { pic: "tex/ui/panel/card", left: 16, w: 452, bottom: 356, h: 118 },
      {
        skill: sprite("", { left: 12, top: 11, w: 92, h: 92 }),
        lock: sprite("tex/ui/mark/lock", { left: 26, top: 24, w: 64, h: 64 }),
        name: label("", "heading", { left: 118, right: 92, top: 16, align: "left", fit: "shrink" }),
        level: label("", "value", { right: 22, top: 18 }),
        next: label("", "side", { left: 118, right: 16, bottom: 24, align: "left", fit: "shrink" }),
        red: redDot({ right: -6, top: -8 }),
      },
    ),
    crew: sideEntry({ left: 482, bottom: 360 }),
    reset: sideEntry({ left: 596, bottom: 360 }),
    _gains: box(
      { pic: "tex/ui/panel/panel", left: 16, right: 16, bottom: 220, h: 118 },
      { gains: several({ left: 4, top: 8, gap: 0 }, gain) },
    ),
    jobs: several({ left: 16, w: 688, bottom: 30, gap: 8 }, job),
  },
);
