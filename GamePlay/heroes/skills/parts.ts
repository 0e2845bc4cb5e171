/*
 * Lays out the skill bubble as one column: icon and names, description, numbers on an inset, notes
 * on the lock and the next step, and last the bond with its heroes. The bond is a column of its
 * own, so its line, texts and faces can be hidden together.
 */
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { heroFace, hintBubble, skillButton } from "#uikit/pieces";

/**
 * Goes with the list of members: 560 less the pad of 28 on both sides leaves 504, which is just 4
 * columns of 114 and 3 gaps of 16. Change one and the others must follow.
 */
const WIDTH = 560;

/** A bubble about a skill; what it lacks is hidden. */
export const skillBubble = () =>
  hintBubble("common", {
    _pad: col(
      { w: WIDTH, pad: 28, gap: 14, align: "start" },
      {
        _head: row(
          { w: "fill", gap: 20 },
          {
            icon: skillButton({ w: 96, h: 96 }),
            _names: col(
              { w: "fill", gap: 4, align: "start" },
              {
                name: label("", "heading"),
                _kinds: row({ gap: 8 }, { kind: label("", "side"), awakening: label("", "awakening") }),
              },
            ),
          },
        ),
        text: label("", "body", { w: "fill", align: "left" }),
        numbers: box(
          { pic: "tex/ui/panel/inset", w: "fill" },
          { worth: label("", "skillWorth", { left: 18, right: 18, top: 12, bottom: 12, align: "left" }) },
        ),
        locked: label("", "warning", { w: "fill", align: "left" }),
        next: label("", "side", { w: "fill", align: "left" }),
        bond: col(
          { w: "fill", gap: 10, align: "start" },
          {
            _line: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
            bondName: label("", "heading"),
            bondText: label("", "body", { w: "fill", align: "left" }),
            members: list(
              { w: "fill", h: 152, gap: 16, columns: 4 },
              col(
                { w: 114, gap: 8 },
                { face: heroFace(), memberName: label("", "side", { w: "fill", fit: "shrink" }) },
              ),
            ),
          },
        ),
      },
    ),
  });
