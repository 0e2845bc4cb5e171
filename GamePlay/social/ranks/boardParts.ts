// The tree of every leaderboard: the best three on a sundae, everybody else below.
import { box, col, label, list, type Names, row, sprite } from "#engine/prefab";
import { backButton, emptyList, itemCell, playerHead, redDot, several, sign, unionBadge } from "#uikit/pieces";
import { sundae } from "./parts";

const LINE = 88;
/**
 * One place below the best three. head and badge stand side by side in the row, and
 * Leaderboard.fill shows one of them at most; the badge starts hidden because most of the filling
 * is done for players. The name column takes what is left, so a long score narrows it.
 */
const entry = box(
  { w: "fill", h: LINE },
  {
    _line: row(
      { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 12, gap: 14 },
      {
        place: label("", "value", { w: 64, fit: "shrink" }),
        head: playerHead({ w: 66, h: 66 }),
        badge: unionBadge(70, { hidden: true }),
        _who: col(
          { w: "fill", gap: 0 },
          {
            name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
            note: label("", "tiny", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        sign: sprite("", { w: 36, h: 37 }),
        score: label("", "value", { align: "right" }),
      },
    ),
  },
);
/**
 * The tile is 92 of the 100 high and changes its picture when its board is chosen; the word
 * shrinks between margins of 8.
 */
const tab = box(
  { w: 138, h: 100 },
  {
    tile: box({ w: "fill", h: 92 }, {}),
    word: label("", "tab", { left: 8, right: 8, fit: "shrink" }),
    red: redDot({ top: 0, right: 0 }),
  },
);

/**
 * Plain nodes rather than a finished prefab, so that a board can put them into a container of its
 * own. The heights depend on each other: the panel ends 190 above the bottom while the own plate
 * reaches up to 136 + 116 = 252, so the rows keep 62 free to end above the plate. The panel's top
 * of 734 is the value that showGoal sets when there is no goal.
 */
export const leaderboardKids = {
  _cloth: sprite("tex/ranks/cloth", { w: "fill", h: "fill", tiled: true }),
  _sundae: sundae({ top: 0 }),
  _title: sign("", { top: 40 }),
  _over: box(
    { w: "fill", h: "fill", safe: true },
    {
      goal: row(
        { pic: "tex/ui/panel/strip", left: 12, right: 12, top: 726, h: 108, pad: 18, gap: 14 },
        {
          _gift: box(
            { w: 80, h: 80 },
            { _box: sprite("tex/ui/icon/gift", { w: 80, h: 80 }), treats: redDot({ top: -4, right: -8 }) },
          ),
          _words: col(
            { w: "fill", gap: 2, align: "start" },
            {
              aim: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
              about: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
          prizes: several({ gap: 12 }, box({ w: 76, h: 76 }, { prize: itemCell({ w: 76, h: 76 }) })),
        },
      ),
      panel: box(
        { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 734, bottom: 190 },
        {
          rows: list({ left: 14, right: 14, top: 12, bottom: 62, gap: 8, pad: 4 }, entry),
          none: emptyList("ring", { left: 22, right: 22, top: 20, bottom: 70 }),
        },
      ),
      _own: row(
        { pic: "tex/ui/arena/plate1", left: 4, right: 4, bottom: 136, h: 116, pad: 18, gap: 16 },
        {
          ownPlace: label("", "levelOnCard", { w: 100 }),
          ownHead: playerHead({ w: 80, h: 80 }),
          ownBadge: unionBadge(84, { hidden: true }),
          ownName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
          ownSign: sprite("", { w: 36, h: 37 }),
          ownScore: label("", "value", { align: "right" }),
        },
      ),
      _foot: row(
        { left: 16, right: 0, bottom: 8, h: 104, gap: 14 },
        { close: backButton(), tabs: list({ w: "fill", h: 104, dir: "row", gap: 8 }, tab) },
      ),
    },
  ),
};
/**
 * Taken from the tree, so renaming a node here shows up as a type error where Leaderboard uses it.
 */
export type LeaderboardNodes = Names<typeof leaderboardKids>;
