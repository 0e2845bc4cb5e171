/*
 * Lays out two boards, one for a lost stage and one for a won one, and holds the clip that moves
 * each. The root starts hidden; BattleResult shows it, picks the board and plays "drop" for a
 * defeat or "pop" for a victory. Clip tracks find their nodes by key, so "board" and "victory"
 * must be named alike in both.
 */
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
/** Pops up below the heroes, who jump for joy, and is gone after a second. */
const pop = {
  tracks: {
    victory: {
      scale: [
        [0.15, 0.3],
        [0.37, 1, "backOut"],
      ],
      opacity: [
        [0.15, 0],
        [0.23, 255],
        [1.1, 255],
        [1.25, 0],
      ],
    },
  },
} as const;

/**
 * The label's key is the given name, so the cast keeps it exact for ui.defeat and ui.won.
 */
const sign = <N extends string>(name: N, bottom?: number) =>
  box({ pic: "tex/ui/panel/sign", w: 440, h: 100, bottom }, {
    [name]: label("", "title", { w: 400, y: 4, fit: "shrink" }),
  } as Record<N, ReturnType<typeof label>>);

export default prefab(
  "mainView",
  { w: "fill", h: "fill", hidden: true, clips: { drop, pop } },
  {
    board: box(
      { w: 480, h: 420, y: 80 },
      { figure: sprite("tex/hero/raccoon", { w: 340, h: 329, top: 0 }), _sign: sign("defeat", 20) },
    ),
    victory: box(
      { w: 480, h: 150, bottom: 440 },
      { _glow: sprite("tex/ui/fx/glow", { w: 640, h: 360 }), _sign: sign("won") },
    ),
  },
);
