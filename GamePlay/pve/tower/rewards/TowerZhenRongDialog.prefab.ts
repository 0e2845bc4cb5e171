import { box, label, list } from "#engine/prefab";
import { dialog, emptyList, victory } from "#uikit/pieces";

export default dialog(
  "tower",
  "谁上去过",
  {
    about: label("", "side", { w: "fill" }),
    window: box(
      { w: "fill", h: 440 },
      { players: list({ w: "fill", h: "fill", gap: 12 }, victory()), none: emptyList({ who: "student" }) },
    ),
  },
  "busy",
);
