/*
 * Lays out the rename dialog: a sign with a text field, a note on how long a name may be, and a
 * free and a paid button, of which the dialog shows one.
 */
import { box, col, edit, label, row, sprite } from "#engine/prefab";
import { button, costButton, dialog } from "#uikit/pieces";

export default dialog("container", "改个名字", {
  _sign: box(
    { pic: "tex/ui/panel/inset", w: "fill" },
    {
      _cat: sprite("tex/ui/player/cat", { right: 28, top: -64, scale: 0.86 }),
      _all: col(
        { w: "fill", pad: 28, gap: 16 },
        { _ask: label("招牌上写什么？", "heading"), typed: edit("新名字", { w: 480, h: 72, max: 14 }) },
      ),
    },
  ),
  _why: label("一个汉字占两个字母的位置，招牌能写下14个字母", "side", { w: "fill" }),
  _button: row({}, { free: button("免费改名", { w: 300 }), paid: costButton({ w: 300 }) }),
});
