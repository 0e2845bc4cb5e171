/*
 * Lays out the phone screen as one tree: a wheel of light over the whole screen and, in front of
 * it, a phone with the crew on its upper edge, the player's card, the tasks, a grid of apps and a
 * cat below. ContainerDialog.ts fills it and reaches the parts without a leading underscore
 * directly through this.ui, however deep they lie. Parts listed later lie in front of earlier
 * ones, so the heap and the phone can hide the crew until it hops up. Negative insets put a part
 * outside the phone's frame.
 */
import type { Place } from "#engine/data";
import { box, col, label, list, mask, piece, prefab, row, sprite } from "#engine/prefab";
import { closeButton, playerHead, redDot, squareButton, textBar } from "#uikit/pieces";

const [W, H] = [656, 920];
/** From the middle of the screen down to the middle of the phone. */
const DOWN = 132;

const BEAMS = 16;
/** They shine from behind the crew. */
const beam = (i: number) => {
  // Beam i points i/16 of a turn clockwise from straight up. Its centre stands 320 from the hub,
  // half its length of 640, so its inner end meets the hub. Beam 4 has a = π/2: it sits at x 320,
  // y 0, turned by -90 degrees, and lies flat to the right.
  const a = (2 * Math.PI * i) / BEAMS;
  const [x, y] = [320 * Math.sin(a), 320 * Math.cos(a)];
  return sprite("tex/ui/fx/ray", { w: 126, h: 640, x, y, angle: (-360 * i) / BEAMS, opacity: 150 });
};

const tile = piece(
  "Button",
  { pic: "tex/ui/btn/sq/second", w: 120, h: 124, top: 10 },
  { icon: sprite("", { w: 82, h: 82, y: 3 }), text: label(), red: redDot({ top: -10, right: -10 }) },
);
/**
 * Three columns of 184 fill the list's width of 552 (656 less 52 on either side), and two rows of
 * 188 fill its height of 376. Six apps thus show without scrolling, which a test insists on.
 */
const app = box({ w: 184, h: 188 }, { tile, name: label("", "scene", { w: 152, bottom: 10, fit: "shrink" }) });

/**
 * Both words take the same width of 124, so the two bars start exactly below each other however
 * long the words are.
 */
const effort = (text: string) => label(text, "side", { w: 124, align: "left", fit: "shrink" });
const sitting = (who: "granny" | "courier" | "magician", o: Place) => sprite(`tex/ui/player/${who}`, o);

/**
 * Inside tasks, effort and lock take the same place, and refreshTasks shows one of them at a time.
 * What is to move with the phone has to be its child, for the entrance shifts only that node.
 */
export default prefab(
  "container",
  { w: "fill", h: "fill" },
  {
    _light: mask(
      { w: "fill", h: "fill" },
      {
        _wheel: box(
          { w: 0, h: 0, y: 340 },
          Object.fromEntries(Array.from({ length: BEAMS }, (_, i) => [`_${i}`, beam(i)])),
        ),
      },
    ),
    phone: box(
      { w: W, h: H, y: -DOWN },
      {
        crew: box(
          { w: W, h: 290, top: -302 },
          {
            granny: sitting("granny", { left: 0, bottom: 0 }),
            magician: sitting("magician", { left: 408, bottom: 0 }),
            courier: sitting("courier", { left: 155, bottom: 0 }),
          },
        ),
        _heap: sprite("tex/ui/player/heap", { top: -56 }),
        thief: sprite("tex/ui/player/thief", { right: -6, bottom: -142 }),
        _case: sprite("tex/ui/player/phone", { w: W, h: H, top: 0 }),
        _street: row(
          { left: 56, top: 42, h: 32, gap: 8 },
          { _signal: sprite("tex/ui/player/signal"), street: label("", "tiny", { w: 400, align: "left", fit: "cut" }) },
        ),
        _card: box(
          { pic: "tex/ui/panel/panel", left: 48, right: 48, top: 84, h: 216 },
          {
            head: playerHead({ left: 28, top: 34, w: 132, h: 132 }),
            newLook: redDot({ left: 148, top: 12 }),
            _who: col(
              { left: 190, right: 112, top: 24, gap: 8, align: "start" },
              {
                name: label("", "ownName", { w: "fill", align: "left", fit: "shrink" }),
                ribbon: box(
                  { pic: "tex/ui/player/ribbon", w: "fill", h: 48 },
                  { worn: label("", "ownTitle", { left: 26, right: 26, y: 3, fit: "shrink" }) },
                ),
                number: label("", "side"),
              },
            ),
            rename: squareButton("tex/ui/icon/pencil", { color: "good", small: true, right: 20, top: 20 }),
            copy: squareButton("tex/ui/player/copy", { color: "second", small: true, right: 20, top: 114 }),
          },
        ),
        tasks: box(
          { pic: "tex/ui/panel/card", left: 48, right: 48, top: 312, h: 132 },
          {
            _icon: sprite("tex/ui/icon/calendar", { left: 32, top: 14, w: 68, h: 68 }),
            _word: label("任务", "tiny", { left: 16, top: 88, w: 100, fit: "shrink" }),
            effort: col(
              { left: 132, top: 18, gap: 22 },
              {
                _day: row({ gap: 12 }, { _today: effort("今日"), day: textBar({ w: 270 }) }),
                _week: row({ gap: 12 }, { _thisWeek: effort("本周"), week: textBar({ w: 270, color: "second" }) }),
              },
            ),
            lock: row(
              { left: 132, right: 20, top: 0, bottom: 0, gap: 12 },
              { _lock: sprite("tex/ui/mark/lock", { w: 56, h: 56 }), opens: label("", "body", { fit: "shrink" }) },
            ),
            due: redDot({ top: -10, right: -8 }),
          },
        ),
        apps: list({ left: 52, right: 52, top: 462, h: 376, columns: 3 }, app),
        // On the floor, while there is one.
        cat: box(
          { left: 76, bottom: -146, w: 140, h: 150 },
          {
            _box: sprite("tex/ui/player/parcel", { bottom: 0 }),
            sleeper: sprite("tex/ui/player/cat", { bottom: 54 }),
            _snore: sprite("tex/ui/player/snore", { right: -18, top: -8 }),
          },
        ),
        close: closeButton({ right: -20, top: -24 }),
      },
    ),
  },
);
