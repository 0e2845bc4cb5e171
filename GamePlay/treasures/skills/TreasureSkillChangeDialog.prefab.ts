import { box, label, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { slots } from "../parts";
import { skillCard } from "./parts";

export default dialog(
  "treasure",
  "店长技能",
  {
    _slots: box(
      { w: "fill", h: 236 },
      { slots: slots({ top: 0 }), hint: label("", "side", { bottom: 24, w: 580, fit: "shrink" }) },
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
