import type { Clips } from "#engine/clip";
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { awning, button, chip, closeButton, named, sign } from "#uikit/pieces";
import { faceWith, tool } from "../parts";
import { blessCard } from "./parts";

const burst: Clips = {
  pop: {
    tracks: {
      "": {
        scale: [
          [0, 0.2],
          [0.22, 1.25, "backOut"],
          [0.36, 1],
        ],
      },
    },
  },
};
/** A card comes out of the steam. */
const served = <N extends "card1" | "card2" | "card3">(name: N, left: number) =>
  box(
    { left, w: 208, top: 0, bottom: 0 },
    {
      ...named(name, blessCard({ w: "fill", h: "fill" })),
    },
  );

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _night: sprite("tex/treats/sky", { w: 720, h: 640, top: 0 }),
    stall: box(
      { left: 0, right: 0, bottom: 440, h: 560 },
      {
        gang: sprite("tex/treats/gang", { w: 720, h: 424, bottom: 566 }),
        _inside: sprite("tex/treats/inside", { w: 720, h: 560, bottom: 0 }),
        _awning: awning({ top: undefined, bottom: 530 }),
        _sign: sign("", { top: undefined, bottom: 520 }),
      },
    ),
    _counter: sprite("tex/treats/counter", { w: 720, h: 452, bottom: 0 }),
    cards: box(
      { left: 14, right: 14, bottom: 500, h: 400 },
      {
        _1: served("card1", 0),
        _2: served("card2", 242),
        _3: served("card3", 484),
        _steam: row(
          { left: -8, right: -8, bottom: -50, gap: 20 },
          { _a: sprite("tex/treats/steamer"), _b: sprite("tex/treats/steamer"), _c: sprite("tex/treats/steamer") },
        ),
      },
    ),
    combo: box(
      { w: 288, h: 120, bottom: 398, clips: burst, hidden: true },
      { _star: sprite("tex/treats/burst"), _word: label("凑齐啦！", "combo", { w: 220, angle: 5, fit: "shrink" }) },
    ),
    take: button("就要它", { size: "L", w: 280, bottom: 300, hidden: true }),
    hint: label("", "scene", { left: 40, right: 40, bottom: 340, fit: "shrink" }),
    _bag: tool("bag", "tex/ui/icon/bag", "背包", { left: 16, bottom: 56 }),
    who: box(
      { pic: "tex/ui/panel/panel", left: 128, right: 16, bottom: 56, h: 224, hidden: true },
      {
        whom: label("", "body", { left: 20, right: 20, top: 18, fit: "shrink" }),
        heroes: list({ left: 16, right: 16, top: 62, h: 136, dir: "row", gap: 10, pad: 6 }, faceWith()),
      },
    ),
    _top: box(
      { w: "fill", h: "fill", safe: true },
      { coins: chip({ left: 16, top: 16, w: 150 }), close: closeButton({ right: 16, top: 8, hidden: true }) },
    ),
  },
);
