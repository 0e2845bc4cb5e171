/*
 * Lays out the rename dialog with one text field and one button; the field's max of 40 stands
 * until oninit replaces it.
 */
import { edit, label } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

export default dialog(
  "container",
  "换块招牌",
  {
    _ask: label("商会以后叫什么？", "heading", { w: "fill", fit: "shrink" }),
    typed: edit("商会的名字", { w: "fill", h: 76, max: 40 }),
    ok: button("挂上去", { w: 300 }),
  },
  "busy",
);
