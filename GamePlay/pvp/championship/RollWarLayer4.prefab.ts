/*
 * Lays out the knock-out page: a bracket panel and the finals share the space above the three
 * stage tabs, and the layer shows one of them at a time. The tops of crowd, floor, panel and plate
 * depend on the stage and are set by the layer's resize(). The tab texts are empty until the layer
 * renames them.
 */
import { box, prefab, row, sprite } from "#engine/prefab";
import { roof, several, sign, squareButton, topTabs } from "#uikit/pieces";
import { crowd } from "./board/parts";
import { tree } from "./brackets/parts";
import { finals } from "./finals/parts";

/** The stages of the knock-out stand above the main tabs, where the thumb is. */
const STAGES = { bottom: 132, h: 68 };
/**
 * 132 + 68 + 12 = 212: the bracket panel ends here, 12 above the tabs, and the finals end 8
 * higher, at 220.
 */
export const FOOT = STAGES.bottom + STAGES.h + 12;

export default prefab(
  "rollWar",
  { w: "fill", h: "fill" },
  {
    // Sky and crowd are those of the bets, but each stage has them elsewhere.
    _sky: sprite("tex/championship/sky", { top: 0 }),
    floor: sprite("tex/arena/floor", { left: 0, right: 0, bottom: 0, tiled: true }),
    crowd: crowd({ top: 0 }),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        finals: finals({ left: 0, right: 0, top: 0, bottom: FOOT + 8 }),
        brackets: box(
          { left: 4, right: 4, top: 0, bottom: FOOT },
          {
            _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
            groups: row(
              { top: 64, gap: 12, h: 22 },
              { dots: several({ gap: 10 }, box({ w: 18, h: 18 }, { dot: sprite("tex/ui/championship/dot") })) },
            ),
            tree: tree({ left: -4, right: -4, top: 86, bottom: 14 }),
            _roof: roof(16, { top: -14 }),
            left: squareButton("tex/ui/btn/left", { color: "second", small: true, left: 116, top: -46 }),
            right: squareButton("tex/ui/btn/right", { color: "second", small: true, right: 116, top: -46 }),
          },
        ),
        plate: box({ w: 520, h: 81 }, { _sign: sign("") }),
        stages: topTabs(["", "", ""], { left: 16, right: 16, ...STAGES }),
      },
    ),
  },
);
