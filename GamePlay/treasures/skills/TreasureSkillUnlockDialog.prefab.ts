/*
 * Lays out the screen for a newly opened slot: a light, a sign, two onlookers with the slot and
 * its lock between them, and a word on what was won. In the clip the lock shakes until 0.5 while
 * the slot waits at 0.6 of its size; then the lock flies up and fades out by 1.1, and the slot
 * jumps to 1.3 and settles at 1. The tracks find their nodes by name, so `_slot` and `_lock` must
 * be called the same in both places.
 */
import type { Clips } from "#engine/clip";
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { shine, sign } from "#uikit/pieces";
import { wonder } from "../parts";

/** The lock jumps off, and the slot springs open. */
const spring: Clips = {
  spring: {
    tracks: {
      _slot: {
        scale: [
          [0, 0.6],
          [0.5, 0.6],
          [0.62, 1.3, "quadOut"],
          [0.8, 0.94],
          [0.92, 1],
        ],
      },
      _lock: {
        y: [
          [0, 0],
          [0.5, 0],
          [1.1, 320, "quadOut"],
        ],
        angle: [
          [0, 0],
          [0.2, 9],
          [0.3, -9],
          [0.4, 9],
          [0.5, 0],
          [1.1, 220],
        ],
        opacity: [
          [0, 255],
          [0.7, 255],
          [1.1, 0],
        ],
      },
    },
  },
};

/**
 * The clip hangs on `scene`, the parent of the nodes it moves, and the dialog starts it there by
 * the name `spring`.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 160 }),
    _all: col(
      { w: 660, gap: 30 },
      {
        _sign: sign("技能槽位解锁"),
        scene: box(
          { w: 660, h: 320, clips: spring },
          {
            left: wonder({ left: 0, bottom: 36, w: 190, h: 190 }),
            right: wonder({ right: 0, bottom: 36, w: 190, h: 190 }),
            _slot: box(
              { w: 240, h: 240 },
              {
                _cell: sprite("tex/ui/skill/empty", { w: "fill", h: "fill" }),
                _plus: sprite("tex/ui/btn/plus", { w: 108, h: 114 }),
              },
            ),
            _lock: sprite("tex/ui/mark/lock", { w: 170, h: 170 }),
          },
        ),
        _says: box(
          { pic: "tex/ui/panel/panel", w: 560 },
          { _pad: row({ pad: 30 }, { _word: label("上阵的店长技能 +1", "heading", { w: 500, fit: "shrink" }) }) },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
