import { box, holder, prefab, sprite } from "#engine/prefab";
import { roof, sign } from "#uikit/pieces";
import { applicants } from "./parts";

export default prefab(
  "drawCardView",
  { w: "fill", h: "fill" },
  {
    _sky: sprite("tex/ui/fx/rays", { w: "fill", h: "fill", tint: 0x6b54ba }),
    _floor: box({ pic: "tex/ui/draws/floor", left: 0, right: 0, bottom: 0, h: 290 }, {}),
    _stands: sprite("tex/ui/draws/stands", { w: 720, h: 300, bottom: 289 }),
    _lamps: sprite("tex/ui/draws/lamps", { w: 720, h: 70, top: 160 }),
    show: box(
      { w: 720, h: 1060, bottom: 156 },
      {
        halo: sprite("tex/ui/draws/burst", { w: 716, h: 716, y: 130, tint: 0x7a5fc6 }),
        flare: sprite("tex/ui/draws/burst", { w: 660, h: 660, y: 130 }),
        core: sprite("tex/ui/draws/burst", { w: 520, h: 520, y: 130 }),
        others: holder({ y: 84 }),
        best: box(
          { w: 260, h: 340, y: 130 },
          {
            door: sprite("", { hidden: true }),
            leaf: sprite("tex/ui/draws/leaf", { x: -104, hidden: true }),
            card: sprite("tex/ui/draws/card"),
          },
        ),
        corn: holder({ y: 130 }),
        _applicants: box({ left: 0, right: 0, bottom: 0, h: 300 }, applicants),
      },
    ),
    _counter: box(
      { w: 692, h: 160, bottom: 0 },
      {
        _paper: box({ pic: "tex/ui/panel/panel", left: 8, right: 8, top: 10, bottom: 0 }, {}),
        _roof: roof(15, { top: 0 }),
        _sign: sign("招聘会", { top: -22 }),
      },
    ),
    flash: box({ pic: "tex/ui/draws/white", w: "fill", h: "fill", hidden: true }, {}),
  },
);
