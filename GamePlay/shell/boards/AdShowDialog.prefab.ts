/*
 * Lays out the board dialog: a picture, its words, a countdown that starts hidden, and two
 * buttons. The labels are empty because AdShowDialog fills them for each row.
 */
import { col, label, sprite } from "#engine/prefab";
import { button, dialog, foot } from "#uikit/pieces";

export default dialog("activity", "街头新鲜事", {
  picture: sprite("tex/poster/chests", { w: 602, h: 300 }),
  _words: col(
    { w: "fill", gap: 12 },
    {
      name: label("", "heading", { w: "fill", fit: "shrink" }),
      text: label("", "body", { w: "fill" }),
      joke: label("", "side", { w: "fill" }),
      timeLab: label("", "gain", { hidden: true }),
    },
  ),
  _foot: foot({ showNextNode: button("知道了", { color: "second" }), btnJump: button("去看看") }),
});
