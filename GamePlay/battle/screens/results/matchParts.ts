// Where players met: both sides with what they won or lost, and the way through the leagues.
import { box, col, label, piece, row, sprite } from "#engine/prefab";
import { playerHead, textBar } from "#uikit/pieces";

/**
 * Side of the square heads. The height of the whole strip and the room kept free for names and
 * points follow from it.
 */
const HEAD = 84;
/** Whoever won wears the crown, and a stamp may say what becomes of the other. */
export const matchFaceKids = {
  head: playerHead({ w: HEAD, h: HEAD }),
  crown: sprite("tex/ui/icon/crown", { w: 54, h: 54, y: 40, hidden: true }),
  stamp: row(
    { pic: "tex/ui/pill/stamp", w: 116, h: 38, y: -31, hidden: true },
    {
      word: label("", "warning", { w: 98, fit: "shrink" }),
    },
  ),
};
/**
 * Crown and stamp start hidden: `MatchFace.show` gives the crown to the winner at once, but
 * uncovers the stamp only after its pause.
 */
const face = () => piece("MatchFace", { w: HEAD, h: HEAD }, matchFaceKids);
/**
 * Keeps names and points clear of the heads: 84 + 12 = 96 on either side leaves 398 of the 590 in
 * the middle.
 */
const between = { left: HEAD + 12, right: HEAD + 12 };

/**
 * `MatchResult` puts the names of faces, names and points together from "own" or "enemy" and an
 * ending, so both sides need the same set under the same pattern. `rank` and `league` stay hidden
 * until there is something to show in them.
 */
export const matchResultKids = {
  sides: box(
    { w: "fill", h: HEAD },
    {
      _faces: row({ w: "fill" }, { ownFace: face(), _apart: box({ w: "fill", h: 1 }, {}), enemyFace: face() }),
      _names: row(
        { ...between, top: 4, gap: 16 },
        {
          ownName: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
          enemyName: label("", "body", { w: "fill", fit: "shrink", align: "right" }),
        },
      ),
      _points: row(
        { ...between, bottom: 0, h: 44 },
        {
          _own: box({ w: "fill", h: 36 }, { ownPoints: label("", "gain", { left: 0 }) }),
          score: label("", "powerBig"),
          _enemy: box({ w: "fill", h: 36 }, { enemyPoints: label("", "gain", { right: 0 }) }),
        },
      ),
    },
  ),
  rank: row(
    { pic: "tex/ui/panel/inset", w: "fill", h: 84, gap: 14, pad: 18, hidden: true },
    {
      _cup: sprite("tex/ui/icon/rank", { w: 54, h: 54 }),
      place: label("", "heading"),
      climbed: sprite("tex/ui/mark/up", { w: 36, h: 36 }),
      places: label("", "gain"),
    },
  ),
  league: row(
    { pic: "tex/ui/panel/inset", w: "fill", h: 112, gap: 16, pad: 18, hidden: true },
    {
      _cap: box({ w: 88, h: 88 }, { cap: sprite("", { w: 96, h: 99 }) }),
      _way: col(
        { w: "fill", gap: 6 },
        {
          way: textBar({ w: "fill", color: "main", size: "L" }),
          next: label("", "side", { w: "fill", fit: "shrink" }),
        },
      ),
    },
  ),
};
/**
 * As wide as the other lines of the bill, and hidden until the dialog has a match to show.
 */
export const matchResult = () => piece("MatchResult", { dir: "col", w: 590, gap: 14, hidden: true }, matchResultKids);
