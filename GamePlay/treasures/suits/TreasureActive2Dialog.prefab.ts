/*
 * Lays out a reward screen with two faces in one column: the shelf for a suit that has become
 * whole, and a panel that sets the skill before and after a new star one above the other. The
 * dialog shows one and hides the other, while the sign and the closing hint serve both.
 */
import { box, col, label, prefab, rich, row, sprite } from "#engine/prefab";
import { shine, sign, skillButton, stars } from "#uikit/pieces";
import { shelfRow, suitMembers } from "../parts";

/**
 * The sign's word fits a suit that was just completed; for a new star the dialog sets another
 * title. `outside` fills the screen to take the closing tap.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    outside: box({ w: "fill", h: "fill" }, {}),
    _light: shine({ y: 240 }),
    _all: col(
      { w: 688, gap: 22 },
      {
        _sign: sign("套装激活"),
        _room: box({ h: 20 }, {}),
        shelf: box({ w: "fill" }, { _shelf: shelfRow() }),
        change: col(
          { pic: "tex/ui/panel/panel", w: "fill", pad: 30, gap: 16 },
          {
            _crew: suitMembers(),
            _skill: row(
              { w: "fill", gap: 18 },
              { icon: skillButton(), skillName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }) },
            ),
            _before: col(
              { w: "fill", gap: 6, align: "start" },
              { before: stars({ size: "S" }), was: rich("", { w: 620, style: "side", theme: "light" }) },
            ),
            _arrow: sprite("tex/treasure/down"),
            _after: col(
              { w: "fill", gap: 6, align: "start" },
              { after: stars({ size: "S" }), does: rich("", { w: 620, style: "body", theme: "light" }) },
            ),
          },
        ),
        _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
      },
    ),
  },
);
