import { col, label, row, sprite } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";

export default hintBubble("common", {
  _pad: col(
    { w: 460, pad: 26, gap: 10, align: "start" },
    {
      _head: row({ gap: 12 }, { icon: sprite("", { w: 48, h: 48 }), name: label("", "heading") }),
      text: label("", "body", { w: "fill", align: "left" }),
    },
  ),
});
