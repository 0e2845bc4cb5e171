import { box, label, prefab, sprite } from "#engine/prefab";

/** Drops in, wobbles, and goes. */
const drop = {
  tracks: {
    board: {
      y: [
        [0, 500],
        [0.35, 0, "quadIn"],
        [0.45, 26, "quadOut"],
        [0.55, 0, "quadIn"],
        [1.7, 0],
        [2, 700, "quadIn"],
      ],
      angle: [
        [0, -8],
        [0.35, -8],
        [0.5, 5],
        [0.65, -3],
        [0.8, 0],
      ],
    },
  },
} as const;

export default prefab(
  "mainView",
  { w: "fill", h: "fill", hidden: true, clips: { drop } },
  {
    board: box(
      { w: 480, h: 420, y: 80 },
      {
        figure: sprite("", { w: 340, h: 329, top: 0 }),
        _sign: box(
          { pic: "tex/ui/panel/sign", w: 440, h: 100, bottom: 20 },
          { word: label("", "title", { w: 400, y: 4, fit: "shrink" }) },
        ),
      },
    ),
  },
);
