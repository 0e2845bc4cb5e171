import { box, holder, label, prefab, sprite } from "#engine/prefab";
import { costButton, several } from "#uikit/pieces";
import { gain } from "./parts";

const spice = box(
  { w: 150, h: 168 },
  {
    jar: sprite("", {}),
    icon: sprite("", { y: -10, w: 62, h: 62 }),
    /** What a finger hits. */
    whole: holder({ w: "fill", h: "fill" }),
    count: box(
      { pic: "tex/ui/pill/label", y: -68, w: 76, h: 36, hidden: true },
      { tries: label("", "chipSmall", { left: 6, right: 6, fit: "shrink" }) },
    ),
  },
);
const board = (y: number, w = 688) => sprite("tex/kitchen/board", { y, w, h: 40 });

export default prefab(
  "unionScene",
  { w: "fill", h: "fill" },
  {
    _counter: sprite("tex/kitchen/counter", { left: 0, right: 0, bottom: 0, h: 346, tiled: true }),
    stage: box(
      { left: 0, right: 0, top: 176, bottom: 346 },
      {
        shelf: box(
          { w: 700, h: 860 },
          {
            _one: board(-428),
            _two: board(-208),
            _three: board(12),
            _four: board(232, 300),
            lights: holder({ w: 0, h: 0 }),
            spices: several({ w: 0, h: 0, dir: undefined }, spice),
          },
        ),
      },
    ),
    _gains: box(
      { pic: "tex/ui/panel/panel", left: 16, right: 16, bottom: 200, h: 118 },
      { gains: several({ left: 24, top: 8, gap: 24 }, gain) },
    ),
    _try: box(
      { pic: "tex/ui/panel/panel", left: 16, right: 16, bottom: 30, h: 154 },
      {
        shelfName: label("", "heading", { left: 30, top: 26, w: 320, align: "left", fit: "shrink" }),
        about: label("", "side", { left: 30, top: 72, w: 320, align: "left" }),
        research: costButton({ right: 30, top: 24, w: 290 }),
        full: label("什么都试过了", "heading", { right: 30, top: 56, w: 290, fit: "shrink", hidden: true }),
      },
    ),
  },
);
