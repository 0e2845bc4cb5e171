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
      { pic: "tex/ui/pill/tip", h: 72, clips: beat },
      {
        glow: sprite("tex/ui/fx/glow", { w: 128, h: 128 }),
        _line: row(
          { gap: 4, pad: 12 },
          {
            _bolt: sprite("tex/ui/icon/power", { w: 54, h: 54 }),
            power: label("", "powerBig"),
          },
        ),
        gain: label("", "powerGain", { left: 56, bottom: -38 }),
      },
    ),
  },
);
