import { box, col, label, row } from "#engine/prefab";
import { hintBubble, skillButton } from "#uikit/pieces";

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
            _names: col({ w: "fill", gap: 4, align: "start" }, { name: label("", "heading"), kind: label("", "side") }),
          },
        ),
        text: label("", "body", { w: "fill", align: "left" }),
        numbers: box(
          { pic: "tex/ui/panel/inset", w: "fill" },
          { worth: label("", "skillWorth", { left: 18, right: 18, top: 12, bottom: 12, align: "left" }) },
        ),
        locked: label("", "warning", { w: "fill", align: "left" }),
        next: label("", "side", { w: "fill", align: "left" }),
      },
    ),
  });
