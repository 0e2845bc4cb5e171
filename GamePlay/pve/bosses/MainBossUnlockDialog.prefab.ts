import type { Clips } from "#engine/clip";
import { box, col, label, row, sprite } from "#engine/prefab";
import { button, dialog, figure, itemCell, shine } from "#uikit/pieces";
import { gain } from "./parts";

/** Into the water with him, and then he scrubs. */
const washing: Clips = {
  plop: {
    tracks: {
      who: {
        y: [
          [0, 260],
          [0.35, -16, "quadIn"],
          [0.5, 0, "quadOut"],
        ],
      },
      _tub: {
        scaleY: [
          [0.33, 1],
          [0.4, 0.86],
          [0.56, 1, "backOut"],
        ],
      },
    },
  },
  scrub: {
    loop: true,
    tracks: {
      who: {
        angle: [
          [0, 0],
          [0.3, 3, "sineInOut"],
          [0.9, -3, "sineInOut"],
          [1.2, 0, "sineInOut"],
        ],
      },
    },
  },
};
export default dialog("mainBoss", "整章打赢！", {
  scene: box(
    { w: 440, h: 330, clips: washing },
    {
      _light: shine({ y: 20 }),
      who: figure({ w: 300, h: 270, bottom: 70 }),
      _tub: sprite("tex/bosses/tub", { w: 366, h: 174, bottom: 0 }),
    },
  ),
  says: label("", "body", { w: "fill" }),
  _gains: row({ gap: 40 }, { _1: gain("gold", 40), _2: gain("medals", 40) }),
  tip: col({ gap: 10 }, { _new: label("新的小费", "side"), item: itemCell() }),
  ok: button("太好了", { w: 280 }),
});
