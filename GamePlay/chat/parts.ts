// What the chat's window is put together from.
import type { Flow, Place } from "#engine/data";
import { box, col, holder, label, list, row, type Spec, sprite, type Ui } from "#engine/prefab";
import { button, playerHead, redDot, slip, unionBadge } from "#uikit/pieces";
import type { ChatScrollView } from "./ChatScrollView";

/** A guild that has seats free. */
const invitation = () =>
  box(
    { w: 568, h: 224, hidden: true },
    {
      _bar: sprite("tex/chat/invitation", { left: -16, top: -16, w: 600, h: 256 }),
      badge: unionBadge(100, { left: 24, top: 12 }),
      region: slip("blue", "area", "", { right: 20, top: -10, angle: -4 }),
      _who: row(
        { left: 28, top: 134, h: 38, gap: 10 },
        { guild: label("", "heading", { fit: "shrink" }), level: label("", "side") },
      ),
      offer: label("", "side", { left: 28, right: 170, top: 174, align: "left", fit: "cut" }),
      join: button("", { color: "good", size: "S", w: 136, right: 20, top: 134 }),
    },
  );
/** Where a bubble's words begin, alone and beside a picture. */
export const [ALONE, BESIDE] = [28, 114];
/**
 * The same as `ALONE`, so a picture stands where the words would otherwise begin. It ends at 28 +
 * 72 = 100, and `BESIDE` at 114 leaves a gap of 14. The words start out at `ALONE` here, so
 * showing a picture also means moving them, or the two overlap.
 */
const PICTURE_AT = 28;
/**
 * What one saying may consist of, the same keys for both sides, so that a cell can be filled
 * without asking whose it is. Only the bubble shows from the start, with the name above it for
 * others; picture, link, sticker and invitation begin hidden. As cells in a list may serve again
 * for another line, whoever fills one should set each of these both ways, shown or hidden.
 */
const said = (mine: boolean) => ({
  name: label("", "talker", { h: 28, hidden: mine }),
  talk: box(
    { pic: mine ? "tex/chat/talkMine" : "tex/chat/talk" },
    {
      _least: holder({ w: 100, h: 64 }),
      picture: sprite("", { left: PICTURE_AT, w: 72, h: 72, hidden: true }),
      words: col(
        { left: ALONE, right: mine ? 32 : 26, top: 14, bottom: 16, gap: 4, align: "start" },
        { text: label("", "body", { align: "left" }), link: label("", "link", { hidden: true }) },
      ),
    },
  ),
  sticker: sprite("", { w: 164, h: 160, hidden: true }),
  card: invitation(),
});
/** One line: others' heads stand at the left, the player's at the right. */
const line = (mine: boolean) =>
  col(
    { w: "fill", gap: 10 },
    {
      time: box(
        { pic: "tex/ui/pill/label", h: 30, hidden: true },
        { _pad: row({ pad: 12 }, { when: label("", "tinyLight") }) },
      ),
      _line: box(
        { w: "fill" },
        {
          head: playerHead({ ...(mine ? { right: 16 } : { left: 16 }), top: 4, w: 80, h: 80 }),
          _said: mine
            ? col({ left: 64, right: 100, top: 8, gap: 2, align: "end" }, said(true))
            : col({ left: 104, right: 12, top: 0, gap: 2, align: "start" }, said(false)),
        },
      ),
    },
  );
/**
 * Drawn from `line` itself, so a key renamed there shows up as a type error wherever a cell is
 * filled. One type covers both sides because `mine` is a plain boolean to the compiler; `talk`
 * builds both layouts and hands them over as `cell` and `mine`. A key given to one side alone
 * would no longer be there for sure.
 */
export type TalkCell = Ui<ReturnType<typeof line>>;

/** A talk, its newest line at the foot. */
export const talk = (o: Place & Flow = {}): Spec<ChatScrollView> => ({
  d: { gap: 16, pad: 8, ...o, t: "ChatScrollView", cell: line(false).d, mine: line(true).d },
});

/** The tray of stickers. */
export const stickers = (o: Place = {}) =>
  list(
    { dir: "row", pad: 6, ...o },
    box(
      { w: 113, h: 150 },
      {
        picture: sprite("", { w: 132, h: 129, top: -8 }),
        word: label("", "tiny", { top: 116, w: 108, fit: "shrink" }),
      },
    ),
  );

/** Those whom the player talks with. */
export const conversations = (o: Place = {}) =>
  list(
    { dir: "row", gap: 8, ...o },
    box(
      { w: 156, h: 118 },
      {
        chosen: box({ pic: "tex/ui/pill/label", w: "fill", h: "fill", hidden: true }, {}),
        face: playerHead({ top: 8, w: 72, h: 72 }),
        who: label("", "tinyLight", { top: 84, w: 148, fit: "shrink" }),
        unread: redDot({ top: -2, right: 28 }),
      },
    ),
  );
