/*
 * Lays out the guild's rules, a recruiting text with its counter, and the paying button under
 * them.
 */
import { box, col, edit, label, row } from "#engine/prefab";
import { costButton, dialog } from "#uikit/pieces";
import { arrows } from "./arrows";

/**
 * Each arrows row yields three names, such as least, leastBack and leastOn, to which the dialog's
 * code ties its texts and taps.
 */
export default dialog(
  "union",
  "门规",
  {
    _rules: col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 18, gap: 4 },
      { _who: arrows("who", "谁能加入"), _least: arrows("least", "最低战力") },
    ),
    _post: col(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 18, gap: 12 },
      {
        _head: row(
          { w: "fill" },
          {
            _title: label("向全街喊一声", "heading", { w: "fill", align: "left", fit: "shrink" }),
            letters: label("", "sideValue"),
          },
        ),
        words: edit("来和我们一起吃饭", { w: "fill", h: 104, max: 200, lines: true }),
        _note: label("会有两位店长马上来问", "side", { w: "fill", fit: "shrink" }),
      },
    ),
    _foot: box({ w: "fill", h: 104 }, { post: costButton({ w: 320 }) }),
  },
  "papers",
);
