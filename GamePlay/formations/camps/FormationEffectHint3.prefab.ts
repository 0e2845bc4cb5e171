import { col, label, rich, row, sprite } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";
import { tierLines } from "./parts";

export default hintBubble("formationView", {
  _pad: col(
    { w: 540, pad: 26, gap: 10, align: "start" },
    {
      _head: row({ gap: 12 }, { icon: sprite("", { w: 48, h: 48 }), name: label("", "heading") }),
      tips: label("", "side", { w: "fill", align: "left" }),
      twice: rich("", { w: "fill", align: "left", style: "body", theme: "light", hidden: true }),
      tiers: tierLines(),
    },
  ),
});
