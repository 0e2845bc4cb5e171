/*
 * Builds the tree of nodes that the result dialogs share: the figures on top, the paper bill below
 * them, then the buttons and the countdown. `resultKids` passes a dialog's own nodes on to `bill`,
 * and `ResultDialog` later fills the common ones by name and hides what has no data. `thanks`
 * tells victory from defeat: it picks the cheering or the gloating clips and decides whether the
 * row of ways is seen.
 */
import { bar, box, col, type Kids, label, list, type Names, row, type Spec, sprite } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import { button, heroFace, itemCell, receipt, roof, several, sideEntry, sign } from "#uikit/pieces";
import { cheer, gloat } from "./clips";
import { matchResult } from "./matchParts";

/** Its cells stand in the middle however many there are. */
const rewardLine = row({ w: "fill", h: 120, gap: 24 }, { a: itemCell(), b: itemCell(), c: itemCell(), d: itemCell() });
/**
 * The names are also those of the tracks in `cheer` and `gloat`, so they change together. The
 * figures overlap, the left one reaching from -358 to -58 and the middle one from -213 to 213, so
 * their order matters too.
 */
const figures = {
  left: sprite("", { w: 300, h: 290, bottom: -4, x: -208 }),
  right: sprite("", { w: 300, h: 290, bottom: -4, x: 208 }),
  middle: sprite("", { w: 426, h: 412, bottom: -18 }),
};

/** Somebody whose wounds stay after the battle. */
const weary = () =>
  col(
    { w: 90, gap: 4 },
    {
      face: heroFace({ w: 84, h: 84 }),
      hp: bar("tex/ui/bar/goodS", { w: 84, h: 18, back: "tex/ui/bar/troughS" }),
      state: label("", "sideValue", { w: 90, fit: "shrink" }),
    },
  );

/**
 * The name takes whatever width badge and value leave, and shrinks when it is longer.
 */
const measured = () =>
  row(
    { pic: "tex/ui/panel/inset", w: 560, h: 68, gap: 14, pad: 18 },
    {
      measure: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
      isNew: row({ pic: "tex/ui/pill/red", h: 38, pad: 14 }, { _word: label("新纪录", "tinyLight") }),
      value: label("", "value"),
    },
  );

/**
 * `_own` is cast to a plain box because the names inside it aren't known here; `resultKids` adds
 * them to the type again. A line of rewards is 120 high with a gap of 24, which makes the pitch of
 * 144 in `ResultDialog`: six rewards take two lines, so the list becomes 288 high. Whoever changes
 * one has to change the other.
 */
const bill = (title: string, thanks: "rewards" | "ways", own?: Kids) =>
  col(
    { w: "fill", h: "fill" },
    {
      figures: box({ w: 720, h: 330, clips: thanks === "rewards" ? cheer : gloat }, figures),
      _bill: box(
        { w: 698 },
        {
          _paper: receipt(
            {
              _underTheRoof: box({ h: 26 }, {}),
              _head: row(
                { w: 590 },
                {
                  _left: box({ w: 116, h: 1 }, {}),
                  about: label("", "side", { w: "fill", fit: "shrink" }),
                  _right: box(
                    { w: 116, h: 77 },
                    { statistics: button("战报", { color: "second", size: "S", w: 116 }) },
                  ),
                },
              ),
              match: matchResult(),
              _own: col({ w: 590, gap: 14, hidden: !own }, own ?? {}) as Spec<Box>,
              records: several({ dir: "col", gap: 8, hidden: true }, measured()),
              crew: several({ gap: 8, hidden: true }, weary()),
              note: label("", "body", { w: "fill", hidden: true }),
              rewards: list({ w: 590, h: 140, gap: 24, pad: 8 }, rewardLine),
              ways: row(
                { gap: 18, hidden: thanks !== "ways" },
                { way1: sideEntry(), way2: sideEntry(), way3: sideEntry(), offer: sideEntry({ hidden: true }) },
              ),
            },
            { top: 8 },
          ),
          _roof: roof(15, { top: 0 }),
          _sign: sign(title, { top: -36 }),
        },
      ),
      _foot: col(
        { w: "fill", gap: 12, pad: 16 },
        {
          _buttons: row(
            { gap: 36 },
            {
              back: button("回店里", { color: "second", size: "L", w: 280 }),
              again: button("", { size: "L", w: 320 }),
            },
          ),
          _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { closing: label("", "hint") }),
        },
      ),
    },
  );
/**
 * Derived from what `bill` returns, so a node added there is known to `ResultDialog` without a
 * second list. `all` merely wraps the one tree as kids.
 */
export type ResultNodes = Names<{ all: ReturnType<typeof bill> }>;
/** Who was there, the bill of the battle with what only this one has, and where to go from here. */
export const resultKids = <K extends Kids = {}>(title: string, thanks: "rewards" | "ways", own?: K) =>
  bill(title, thanks, own) as Spec<Box, ResultNodes & Names<K>>;
