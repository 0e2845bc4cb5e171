// A page that tells of something: who is there, what it is about, and one button.
import type { Picture } from "#content/pictures.gen";
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { button, rewardStrip, sign } from "#uikit/pieces";
import { room, timeLeft } from "../room";

/** Where the table begins; with a queue in front of it the wall is higher. */
const [EDGE, LOW] = [640, 830];

/** `queue`: those who stand on the table's edge. */
export const notice = (queue?: Picture) => {
  const edge = queue ? LOW : EDGE;
  return prefab(
    "activity",
    { w: "fill", h: "fill" },
    {
      ...room(edge, [360, 460]),
      banner: sprite("", { top: queue ? 216 : edge - 380 }),
      _title: sign("", { top: 48 }),
      _left: timeLeft({ left: 20, top: 142 }),
      _table: box(
        { left: 28, right: 28, top: edge, bottom: 0 },
        {
          _paper: col(
            { pic: "tex/ui/panel/panel", w: "fill", pad: 36, gap: 22, ...(queue && { top: 44 }) },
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
      _queue: sprite(queue ?? "", { top: edge - 210 }),
    },
  );
};
export type Notice = ReturnType<typeof notice>;
