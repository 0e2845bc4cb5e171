import { box, label, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { slots } from "../parts";
import { skillCard } from "./parts";

export default dialog(
  "treasure",
  "店长技能",
  {
    _slots: box(
      { pic: "tex/ui/panel/inset", w: "fill", h: 254 },
      { slots: slots({ top: 18, gap: 0 }), hint: label("", "body", { bottom: 34, w: 560, fit: "shrink" }) },
    ),
    _list: box(
      { w: "fill", h: 700 },
      {
        choices: list({ left: 0, right: 0, top: 0, bottom: 0, gap: 16, pad: 14 }, skillCard()),
        none: emptyList({ left: 0, right: 0, top: 0, bottom: 0, who: "magician" }),
      },
    ),
  },
  "busy",
);
