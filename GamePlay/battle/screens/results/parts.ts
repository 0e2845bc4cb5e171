import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, itemCell, receipt, roof, sideEntry, sign } from "#uikit/pieces";
import { cheer, gloat } from "./clips";

/** Its cells stand in the middle however many there are. */
const rewardLine = row({ w: "fill", h: 120, gap: 24 }, { a: itemCell(), b: itemCell(), c: itemCell(), d: itemCell() });
const figures = {
  left: sprite("", { w: 300, h: 290, bottom: -4, x: -208 }),
  right: sprite("", { w: 300, h: 290, bottom: -4, x: 208 }),
  middle: sprite("", { w: 426, h: 412, bottom: -18 }),
};

/** Who was there, the bill of the battle, and where to go from here. */
export const resultKids = (title: string, thanks: "rewards" | "ways") =>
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
              rewards: list({ w: 590, h: 140, gap: 24, pad: 8, hidden: thanks !== "rewards" }, rewardLine),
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
