/*
 * Lays out a bubble with a face and a fixed sentence on top, and below a line two lists that the
 * panel fills: the moods, and the reasons for them. Parts are 320 wide, so that their edges line
 * up.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { hintBubble, several } from "../../pieces";

/**
 * The text gets what the others leave: 320 less the icon's 44 and two gaps of 14 is 248, less the
 * width of the value.
 */
const mood = row(
  { w: 320, gap: 14 },
  {
    when: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
    icon: sprite("", { w: 44, h: 44 }),
    value: label("", "value"),
  },
);

export default hintBubble("common", {
  _page: col(
    { pad: 26, gap: 12 },
    {
      // Whose mood it is, and what it does.
      _about: row(
        { w: 320, gap: 14 },
        {
          _face: box(
            { w: 84, h: 84 },
            { _disc: sprite("tex/ui/entry/red", { w: 84, h: 84 }), face: sprite("", { w: 66, h: 66 }) },
          ),
          _does: label("士气高，敌人强", "body", { w: "fill", align: "left" }),
        },
      ),
      _line: box({ pic: "tex/ui/panel/line", w: 320, h: 4 }, {}),
      moods: several({ dir: "col", gap: 8 }, mood),
      why: several(
        { dir: "col", gap: 4 },
        box({ w: 320, h: 32 }, { reason: label("", "side", { left: 0 }), by: label("", "side", { right: 0 }) }),
      ),
    },
  ),
});
