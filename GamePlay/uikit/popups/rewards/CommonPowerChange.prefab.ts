import { box, label, prefab, row, sprite } from "#engine/prefab";

const beat = {
  // The sign swells and settles.
  pop: {
    tracks: {
      "": {
        scale: [
          [0, 0.3],
          [0.14, 1.15, "quadOut"],
          [0.24, 1, "quadInOut"],
        ],
      },
      glow: {
        scale: [
          [0, 1],
          [0.3, 6, "quadOut"],
        ],
        opacity: [
          [0, 255],
          [0.5, 0],
        ],
      },
    },
  },
} as const;

export default prefab(
  "common",
  { w: "fill", h: "fill" },
  {
    sign: box(
      { w: 560, h: 120, y: 190, clips: beat },
      {
        glow: sprite("tex/ui/fx/glow", { w: 128, h: 128 }),
        _line: row(
          { gap: 14 },
          {
            _bolt: sprite("tex/ui/icon/power", { w: 84, h: 84 }),
            power: label("", "powerBig"),
            gain: label("", "powerGain"),
            _up: sprite("tex/ui/mark/up"),
          },
        ),
      },
    ),
  },
);
