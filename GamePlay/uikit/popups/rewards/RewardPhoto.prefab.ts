import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { button, rewardStrip, shine } from "../../pieces";

/** Hung up by its pegs, it swings once. */
const swing = {
  swing: {
    tracks: {
      "": {
        angle: [
          [0, -3],
          [0.3, 7, "sineInOut"],
          [0.7, 0, "sineInOut"],
          [1, 2.4, "sineInOut"],
        ],
      },
    },
  },
} as const;

export default prefab(
  "common",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/fx/rays", { w: "fill", h: "fill", tint: 0x6e4b9e }),
    _light: shine({ y: 200 }),
    outside: box({ w: "fill", h: "fill" }, {}),
    _line: sprite("tex/photo/line", { w: 720, h: 60, top: 96 }),
    photo: box(
      { w: 640, h: 828, top: 172, clips: swing, play: "swing", angle: 2.4 },
      {
        _paper: sprite("tex/photo/paper"),
        _sky: sprite("tex/photo/behind", { left: 34, top: 34 }),
        _prize: box({ top: 110, w: 232, h: 232 }, { prize: sprite("") }),
        _crew: sprite("tex/photo/crew", { left: 34, top: 34 }),
        _words: col(
          { top: 664, gap: 6 },
          {
            title: label("", "photo", { w: 560, fit: "shrink" }),
            where: label("", "side"),
          },
        ),
        _peg1: sprite("tex/photo/peg", { left: 150, top: -50 }),
        _peg2: sprite("tex/photo/peg", { right: 150, top: -50 }),
      },
    ),
    _foot: col(
      { bottom: 118, gap: 12 },
      {
        more: col({ gap: 4 }, { _and: label("还有这些", "scene"), others: rewardStrip({ size: 100 }) }),
        ok: button("开心收下", { size: "L" }),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _anywhere: label("点空白处也能关闭", "hint") }),
      },
    ),
  },
);
