// A talk by letter: the streamer's lines from the left, the player's from the right.
import type { Flow, Place } from "#engine/data";
import { box, col, holder, label, type Spec, type Ui } from "#engine/prefab";
import { playerHead } from "#uikit/pieces";
import { face } from "../face";
import type { VtuberChatScrollView } from "./VtuberChatScrollView";

const HEAD = 76;
/** Of a bubble's words, at the side of its tail and at the other. */
const [TAIL, PLAIN] = [36, 28];

const words = (mine: boolean) =>
  box(
    { pic: mine ? "tex/letter/answered" : "tex/letter/said", ...(mine ? { right: 0 } : { left: 0 }) },
    {
      _least: holder({ w: 110, h: 66 }),
      _words: col(
        { left: mine ? PLAIN : TAIL, right: mine ? TAIL : PLAIN, top: 16, bottom: 18 },
        { text: label("", "body", { align: "left" }) },
      ),
    },
  );
const line = (mine: boolean) => {
  const side = mine ? "right" : "left";
  const other = mine ? "left" : "right";
  return box(
    { w: "fill" },
    {
      writer: box({ [side]: 0, top: 0, hidden: mine }, { _face: face(HEAD - 4) }),
      head: playerHead({ [side]: 4, top: 0, w: HEAD - 4, h: HEAD - 4, hidden: !mine }),
      _said: box({ [side]: HEAD + 10, [other]: 10, top: 4 }, { _words: words(mine) }),
    },
  );
};
export type LineCell = Ui<ReturnType<typeof line>>;

export const talk = (o: Place & Flow = {}): Spec<VtuberChatScrollView> => ({
  d: { gap: 14, pad: 6, ...o, t: "VtuberChatScrollView", cell: line(false).d, mine: line(true).d },
});
