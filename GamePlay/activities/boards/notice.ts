// A page that tells of something: who is there, what it is about, and one button.
import type { Picture } from "#content/pictures.gen";
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { button, rewardStrip, sign } from "#uikit/pieces";
import { room, timeLeft } from "../room";

const EDGE = 640;

/** `foot`: stands below the paper. */
export const notice = (foot?: Picture) =>
  prefab(
    "activity",
    { w: "fill", h: "fill" },
    {
      ...room(EDGE, [360, 460]),
      banner: sprite("", { top: EDGE - 380 }),
      _title: sign("", { top: 48 }),
      _left: timeLeft({ left: 20, top: 142 }),
      _table: box(
        { left: 28, right: 28, top: EDGE, bottom: foot ? 230 : 0 },
        {
          _paper: col(
            { pic: "tex/ui/panel/panel", w: "fill", pad: 36, gap: 22 },
            {
              head: label("", "heading", { w: "fill" }),
              about: label("", "body", { w: "fill" }),
              gifts: rewardStrip({ size: 104, most: 4 }),
              joke: label("", "side", { w: "fill" }),
              go: button("前往", { size: "L" }),
            },
          ),
        },
      ),
      _foot: sprite(foot ?? "", { bottom: 0 }),
    },
  );
export type Notice = ReturnType<typeof notice>;
