// What the friends' picnic is put together from.
import type { Clips } from "#engine/clip";
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { button, playerHead, redDot } from "#uikit/pieces";
import { somebody } from "../somebody";

/** With the gap to the next one. */
export const PLACE = { w: 352, h: 224 };

/**
 * The lunch button, drawn without words or icon because both depend on the friend's look. The
 * words keep to 96 units at the left and shrink to fit, while the icon sits at the right and rises
 * 8 above the edge. In `place` it has the same corner as `yes` and `act`, so they would cover each
 * other if shown together.
 */
const lunch = piece(
  "Button",
  { pic: "tex/ui/btn/secondS", w: 184, h: 77, right: 14, bottom: 14, size: "S" } as object,
  {
    text: label("", "secondS", { left: 12, w: 96, y: 4, fit: "shrink" }),
    icon: sprite("", { right: 4, top: -8, w: 76, h: 76 }),
    red: redDot(),
  },
);

/** Somebody on the cloth, and what can be done about it. */
export const place = box(PLACE, {
  mat: box({ pic: "tex/friends/here", left: -4, right: -4, top: -4, bottom: -4 }, {}),
  _in: box(
    { left: 8, right: 8, top: 8, bottom: 8 },
    {
      head: playerHead({ left: 20, top: 20, w: 100, h: 100 }),
      _who: col(
        { left: 140, top: 14, w: 184, gap: 0, align: "start" },
        {
          name: label("", "body", { w: 172, align: "left", fit: "shrink" }),
          street: label("", "side", { w: 184, align: "left", fit: "shrink" }),
          _power: row(
            { gap: 2 },
            { _bolt: sprite("tex/ui/icon/power", { w: 30, h: 30, x: -4 }), power: label("", "value") },
          ),
        },
      ),
      seen: box(
        { pic: "tex/ui/pill/green", left: 9, top: 110, w: 122, h: 36 },
        { when: label("", "tinyLight", { left: 7, right: 7, fit: "shrink" }) },
      ),
      stage: label("", "side", { left: 16, w: 108, top: 156, fit: "shrink" }),
      lunch,
      no: button("", { color: "danger", size: "S", w: 88, right: 110, bottom: 14 }),
      yes: button("", { color: "good", size: "S", w: 88, right: 14, bottom: 14 }),
      act: button("", { color: "second", size: "S", w: 184, right: 14, bottom: 14 }),
      done: label("", "side", { right: 14, w: 184, bottom: 36, fit: "shrink" }),
    },
  ),
});

/**
 * Seconds shared out among the three who duck, one third for each.
 */
const TURN = 6;
/** The curious behind the hedge duck and come up again, one after the other. */
const ducking = (n: number): Clips => {
  // The ducks start at seconds 1, 3 and 5 for n = 0, 1 and 2, and each is over a second later. The
  // loop lasts TURN + 2 = 8 seconds for all three, which keeps them in step. A fourth would end at
  // 8 as well and collide with the closing key.
  const at = 1 + n * (TURN / 3);
  return {
    idle: {
      loop: true,
      tracks: {
        "": {
          y: [
            [0, 0],
            [at, 0],
            [at + 0.15, -90, "quadIn"],
            [at + 0.7, -90],
            [at + 1, 0, "backOut"],
            [TURN + 2, 0],
          ],
        },
      },
    },
  };
};
/** Room for the tallest hats. */
const TALL = 80;
/**
 * Shared by hands and faces so that they line up: around 92 the hands reach from 28 to 156 and the
 * face from 32 to 152.
 */
const MIDDLES = [92, 226, 358] as const;
const hands = (n: number) =>
  box(
    { left: MIDDLES[n]! - 64, top: 124, w: 128, h: 36 },
    { _l: sprite("tex/friends/hand", { left: 0 }), _r: sprite("tex/friends/hand", { right: 0 }) },
  );
/**
 * Faces count from 1, so `curious(0)` holds `face1`. The cast is there because a computed key
 * loses its literal type. The mask in `hedge` starts TALL above the hedge, so `top: TALL` brings
 * the box level with the hedge's own upper edge.
 */
const curious = (n: number) =>
  box({ left: MIDDLES[n]! - 60, top: TALL, w: 120, h: 130, clips: ducking(n), play: "idle" }, {
    [`face${n + 1}`]: somebody(0.49, -76),
  } as Record<`face${1 | 2 | 3}`, ReturnType<typeof somebody>>);

/** Who would like to come along looks over the hedge. */
export const hedge = () =>
  box(
    { left: 0, bottom: -12, w: 720, h: 492 },
    {
      faces: mask({ left: 0, top: -TALL, w: 720, h: 200 + TALL }, { _1: curious(0), _2: curious(1), _3: curious(2) }),
      _leaves: sprite("tex/friends/hedge", { left: 0, bottom: 0 }),
      hands1: hands(0),
      hands2: hands(1),
      hands3: hands(2),
      candidate: sprite("tex/friends/candidate", { left: 450, top: 46 }),
      want: row({ pic: "tex/ui/panel/strip", left: 112, top: 136, h: 60, pad: 20 }, { wanting: label("", "body") }),
    },
  );
