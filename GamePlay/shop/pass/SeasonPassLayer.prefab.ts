/*
 * Lays out the season's page: a picture on top, the ladder with level, progress and two buttons at
 * its head, and a board near the foot. On the board `next` and `last` take the same place, and the
 * layer shows one of them at a time. The empty texts and pictures here are filled by the layer.
 */
import { box, label, mask, prefab, sprite } from "#engine/prefab";
import { button, redDot, sign, squareButton, textBar } from "#uikit/pieces";
import { timeLeft } from "../../activities/room";
import { gifts, ladder } from "./parts";

/**
 * Height of the board and of what lies in it; the ladder is given the same number, so they change
 * together.
 */
const BOARD = 118;

/**
 * `next` takes its kids from `gifts`, as the rows of the ladder do, so `Ladder.fillGifts` can fill
 * it too.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    stage: mask(
      { left: 0, right: 0, top: 0, h: 424 },
      { show: box({ w: 720, h: 424 }, { _park: sprite("tex/pass/park", { x: 0, top: -140 }) }) },
    ),
    rules: squareButton("tex/ui/icon/question", { small: true, color: "second", left: 24, top: 48 }),
    _title: sign("", { top: 44, left: 400, w: 304 }),
    _left: timeLeft({ right: 32, top: 130 }),
    ladder: ladder(
      "pass",
      "有通行证",
      {
        level: label("", "heading", { left: 28, top: 14, w: 330, align: "left", fit: "shrink" }),
        progress: textBar({ color: "main", size: "L", left: 24, top: 58, w: 336 }),
        tasks: button("任务", { size: "S", color: "second", left: 376, top: 20, w: 136 }),
        more: button("加几级", { size: "S", color: "second", left: 520, top: 20, w: 156 }),
      },
      BOARD,
      {
        board: box(
          { left: 0, right: 0, bottom: 122, h: BOARD },
          {
            _wood: sprite("tex/pass/board", { left: 0, right: 0, top: 0, h: BOARD, tiled: true }),
            next: box(
              { left: 0, right: 0, top: 0, h: BOARD },
              { _star: sprite("tex/pass/star"), great: label("", "stepDone", { w: 80, fit: "shrink" }), ...gifts(11) },
            ),
            last: box(
              { left: 0, right: 0, top: 0, h: BOARD },
              {
                box: sprite("", { left: 60, w: 96, h: 96 }),
                boxes: label("", "onPicture", { left: 140, bottom: 14 }),
                boxRed: redDot({ left: 146, top: 8 }),
                filled: textBar({ color: "main", size: "L", w: "fill", left: 210, right: 40, top: 58 }),
                _why: label("烤完了？多出来的炭都换成盒饭", "light", { left: 210, right: 40, top: 18, fit: "shrink" }),
              },
            ),
          },
        ),
      },
    ),
  },
);
