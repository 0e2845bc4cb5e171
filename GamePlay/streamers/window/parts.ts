/*
 * Builds the two pieces that the layer's prefab puts together: `set` for the grid and `front` for
 * the large set above it. Both are functions, so each call gives a tree of its own. `VtuberLayer`
 * reaches nested nodes directly by name, such as `cell.knob` for a node inside `whole`, so a
 * renamed node must be renamed there too. Pictures and texts given here are mostly starting values
 * that `fill` and `showFront` replace. `front` also carries two clips, which `showFront` plays one
 * after the other.
 */
import type { Clip } from "#engine/clip";
import { box, label, mask, sprite } from "#engine/prefab";
import { bubble, redDot, slip, textBar } from "#uikit/pieces";

/** A television set on its shelf. */
export const set = () =>
  box(
    { w: 240, h: 256 },
    {
      _shelf: sprite("tex/streamers/shelf", { left: 0, w: 240, h: 30, top: 236 }),
      glow: sprite("tex/streamers/glow", { left: -4, top: 12, w: 248, h: 236, hidden: true }),
      whole: box(
        { left: 12, top: 28, w: 216, h: 208 },
        {
          set: sprite("tex/streamers/set/2", { left: -6, top: -34 }),
          who: sprite("", { left: 12, top: 12, w: 192, h: 122 }),
          dark: sprite("tex/streamers/dark", { left: 12, top: 12 }),
          shine: sprite("tex/streamers/shine", { left: 24, top: 20 }),
          knob: sprite("tex/streamers/knob", { left: 7, top: 127 }),
          level: label("", "knob", { left: 12, w: 52, top: 147 }),
          lock: sprite("tex/ui/mark/lock", { left: 9, top: 132, w: 58, h: 58 }),
          name: label("", "onSet", { left: 70, w: 126, top: 136, align: "left", fit: "shrink" }),
          bar: textBar({ left: 68, top: 166, w: 136, color: "main" }),
          tasks: box(
            { left: 68, top: 164, w: 136, h: 36 },
            {
              _board: sprite("tex/streamers/tasks", { left: 0 }),
              _tasks: label("任务", "tinyScene", { left: 42, w: 94, align: "left", fit: "shrink" }),
            },
          ),
          fake: label("VTUBER_FAKE", "crate", { w: 160, top: 154, angle: -3, fit: "shrink", hidden: true }),
          join: slip("green", "joins", "VTUBER_UI_1", { left: -8, top: -14, angle: -5 }),
          mark: sprite("", { right: -6, top: -18 }),
          red: redDot({ right: -8, top: -20 }),
        },
      ),
    },
  );

/** Somebody leans out; then only the light breathes. */
const comes: Clip = {
  tracks: {
    guest: {
      y: [
        [0, -240],
        [0.4, 0, "backOut"],
      ],
    },
  },
};
/**
 * Starts and ends at opacity 255, with 120 halfway at 1.2 seconds, so the loop of 2.4 seconds
 * closes without a jump. The track is called after the node it moves, `frontGlow` in `front`, as
 * `guest` is in the clip above; a new name on one side needs the same on the other. It has no end
 * of its own, which is why it comes second.
 */
const glows: Clip = {
  loop: true,
  tracks: {
    frontGlow: {
      opacity: [
        [0, 255],
        [1.2, 120, "sineInOut"],
        [2.4, 255, "sineInOut"],
      ],
    },
  },
};
/** The largest set: who can join leans out of it, and Pip brings what grows with time. */
export const front = () =>
  box(
    { w: 720, h: 456, hidden: true, clips: { comes, glows } },
    {
      _sun: sprite("tex/streamers/sun", { left: 0, top: 0 }),
      _shelf: sprite("tex/streamers/shelf", { left: 0, w: 720, h: 30, top: 452 }),
      _gifts: sprite("tex/streamers/gifts", { left: 398, top: 242 }),
      frontGlow: sprite("tex/streamers/glow", { left: 4, top: 172, w: 444, h: 288 }),
      open: box(
        { left: 24, top: 60, w: 404, h: 392 },
        {
          case: sprite("tex/streamers/case/5", { left: 0, top: 130, w: 404, h: 254 }),
          _glass: sprite("tex/streamers/warm", { left: 16, top: 146 }),
        },
      ),
      _stage: mask({ left: 0, top: 0, w: 720, h: 370 }, { guest: sprite("", { left: 16, top: 78, w: 397, h: 376 }) }),
      _fingers: sprite("tex/streamers/fingers", { left: 30, top: 352 }),
      frontName: label("", "onBigSet", { left: 106, w: 170, top: 386, align: "left", fit: "shrink" }),
      frontBar: textBar({ left: 284, top: 390, w: 128, color: "good" }),
      _join: slip("green", "frontJoins", "VTUBER_UI_1", { left: 18, top: 172, angle: -6, hidden: false }),
      _says: bubble(
        { tail: "down", tailAt: 16, left: 448, top: 112, w: 256, h: 108 },
        { hi: label("", "tiny", { left: 16, right: 16 }) },
      ),
    },
  );
