/*
 * Lays out the notice dialog: a prompt, a field for several lines, a letter counter and a button
 * to post.
 */
import { edit, label } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

export default dialog(
  "container",
  "黑板报",
  {
    _ask: label("想对大家说什么？", "heading", { w: "fill", fit: "shrink" }),
    typed: edit("给大家写句话", { w: "fill", h: 150, max: 200, lines: true }),
    letters: label("", "sideValue"),
    ok: button("写上去", { w: 300 }),
  },
  "explain",
);
