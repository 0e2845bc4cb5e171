/*
 * Lays out a dialog about the skill of a suit: a head with icon, kind, waits and text, then the
 * members, then a list with a row per star. The height of 356 suits a list that scrolls; the
 * dialog lowers it when one row is enough. In a row `ground` is apart from the line, so that the
 * current star can get another picture, and `now` is hidden until then.
 */
import { box, col, label, list, rich, row } from "#engine/prefab";
import { dialog, skillButton, stars } from "#uikit/pieces";
import { suitMembers } from "../parts";

export default dialog(
  "treasure",
  "",
  {
    _head: row(
      { w: "fill", gap: 18 },
      {
        skill: skillButton(),
        _about: col(
          { w: "fill", gap: 6, align: "start" },
          {
            _kind: box(
              { pic: "tex/ui/pill/night", h: 40 },
              { _pad: row({ pad: 16 }, { kind: label("", "tinyLight", { fit: "shrink" }) }) },
            ),
            waits: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            does: rich("", { w: "fill", style: "body", theme: "light" }),
          },
        ),
      },
    ),
    _members: suitMembers(),
    levels: list(
      { w: "fill", h: 356, gap: 8 },
      box(
        { w: "fill" },
        {
          ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
          _line: row(
            { w: "fill", pad: 16, gap: 16 },
            {
              stars: stars({ size: "M" }),
              text: rich("", { w: "fill", style: "body", theme: "light" }),
              now: label("TREASURE_NOW", "gain", { hidden: true }),
            },
          ),
        },
      ),
    ),
    _rule: label("TREASURE_SUIT_4", "side", { w: "fill" }),
  },
  "team",
);
