import type { Clips } from "#engine/clip";
import { box, label, prefab, row, sprite } from "#engine/prefab";
import { duelist } from "./parts";

/** The bands come from both sides and meet; then the bang. */
const clips: Clips = {
  come: {
    tracks: {
      rival: {
        x: [
          [0, 800],
          [0.3, 0, "quadOut"],
        ],
      },
      own: {
        x: [
          [0, -800],
          [0.3, 0, "quadOut"],
        ],
      },
    },
  },
  found: {
    tracks: {
      bang: {
        scale: [
          [0, 0.5],
          [0.2, 1.25, "quadOut"],
          [0.32, 1],
        ],
      },
    },
  },
};

export default prefab(
  "rollArena",
  { w: "fill", h: "fill" },
  {
    _dark: box({ pic: "tex/ui/panel/shade", w: "fill", h: "fill" }, {}),
    show: box(
      { w: 720, h: 1030, clips },
      {
        rival: duelist("rival", { top: 40 }),
        own: duelist("own", { bottom: 40 }),
        bang: box(
          { w: 400, h: 200, y: 14 },
          { _burst: sprite("tex/ui/duel/burst", { w: 420, h: 210 }), _vs: label("VS", "round", { y: 2 }) },
        ),
        _told: row({ pic: "tex/ui/pill/night", bottom: -50, h: 56, pad: 28 }, { told: label("", "light") }),
      },
    ),
  },
);
