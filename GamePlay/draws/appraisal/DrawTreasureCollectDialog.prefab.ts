/*
 * Lays out the pop-up of one gallery room: exhibits on the wall, its description, the line about
 * the sure prize beside the button for the odds, a grid of prizes in five columns, and a foot with
 * the day's count over two buttons with costs. The dialog's code fills the texts and cells and
 * sets the taps.
 */
import { box, col, label, list, rich, row } from "#engine/prefab";
import { button, costButton, dialog, itemCell } from "#uikit/pieces";
import { exhibits } from "./parts";

export default dialog("drawCardView", "", {
  _wall: exhibits(206),
  about: label("", "body", { w: "fill" }),
  _line: row(
    { w: "fill", gap: 14 },
    {
      sure: rich("", { w: "fill", style: "side", theme: "light" }),
      preview: button("概率", { size: "S", color: "second", icon: "tex/ui/icon/search", w: 190 }),
    },
  ),
  _inset: box(
    { pic: "tex/ui/panel/inset", w: "fill", h: 372 },
    {
      things: list(
        { left: 10, right: 10, top: 8, bottom: 8, columns: 5, gap: 12, pad: 12 },
        box({ w: 98, h: 98 }, { thing: itemCell({ w: 98, h: 98 }) }),
      ),
    },
  ),
  _foot: col(
    { w: "fill", gap: 10 },
    {
      today: label("", "side", { w: "fill", fit: "shrink" }),
      _buttons: row({ gap: 26 }, { one: costButton({ w: 288, h: 109 }), ten: costButton({ w: 288, h: 109 }) }),
    },
  ),
});
