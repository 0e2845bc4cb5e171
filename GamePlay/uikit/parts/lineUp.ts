// Line-ups to look at: the main gun and six seats, and who has won with whom.
import { box, col, label, row, type TextOptions } from "#engine/prefab";
import { button } from "./buttons";
import { heroFace, playerHead } from "./cells";
import { several } from "./lines";

const FACE = 84;
/** A victory: whose, what is special about it, and who fought; `showCrew` fills `crew`. */
export const victory = (what: TextOptions = { fit: "shrink" }) =>
  col(
    { pic: "tex/ui/panel/card", w: 602, pad: 16, gap: 14 },
    {
      _who: row(
        { w: "fill", gap: 14 },
        {
          head: playerHead({ w: 80, h: 80 }),
          _texts: col(
            { w: "fill", gap: 2, align: "start" },
            {
              what: label("", "heading", { w: "fill", align: "left", ...what }),
              name: label("", "side", { w: "fill", align: "left", fit: "cut" }),
            },
          ),
          report: button("战报", { color: "second", size: "S", w: 130 }),
        },
      ),
      crew: several({ gap: 10 }, box({ w: FACE, h: FACE }, { face: heroFace({ w: FACE, h: FACE }) })),
    },
  );

const member = () =>
  box(
    { w: 142, h: 138 },
    {
      face: heroFace({ top: 0 }),
      name: label("", "tiny", { bottom: 0, w: 142, fit: "shrink" }),
    },
  );
/** A team as it stands in battle, the gun in the middle of those behind; `showLineUp` fills it. */
export const lineUp = () =>
  col(
    { pic: "tex/ui/panel/inset", w: "fill", pad: 12, gap: 18 },
    { behind: several({ gap: 24 }, member()), before: several({ gap: 4 }, member()) },
  );
