/*
 * Arranges the announcement of a season: a cat and a sign above a paper with the time left and
 * five favourite heroes, all dropping in together.
 */
import type { Clips } from "#engine/clip";
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { shine, sign, squareButton } from "#uikit/pieces";
import { favourites } from "./parts";

/**
 * Grows from 0.4 past full size to 1.08 at 0.3, then settles at 1 by 0.42.
 */
const drop: Clips = {
  pop: {
    tracks: {
      "": {
        scale: [
          [0, 0.4],
          [0.3, 1.08, "backOut"],
          [0.42, 1],
        ],
      },
    },
  },
};

/**
 * The closing hint starts hidden; the dialog shows it after a while. The foot is nearly empty, but
 * as a member of the column it adds another gap of 26 below.
 */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _light: shine({ y: 120 }),
    _all: col(
      { gap: 26, w: 640, clips: drop, play: "pop" },
      {
        _cat: sprite("tex/run/dealer", { w: 640, h: 418 }),
        _sign: sign("", { y: 40 }),
        _paper: col(
          { pic: "tex/ui/panel/panel", w: 620, pad: 30, gap: 18 },
          {
            time: label("", "side", { w: 540, fit: "shrink" }),
            _head: row(
              { gap: 14 },
              {
                atHome: label("", "heading", { w: 430, fit: "shrink" }),
                info: squareButton("tex/ui/icon/info", { color: "second", small: true, scale: 0.75 }),
              },
            ),
            heroes: favourites(5),
          },
        ),
        close: label("随便点一下就关上", "scene", { w: 620, fit: "shrink", hidden: true }),
        _foot: box({ h: 4 }, {}),
      },
    ),
  },
);
