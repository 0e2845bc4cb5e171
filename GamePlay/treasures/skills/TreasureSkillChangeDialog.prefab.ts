import { box, label, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { skillCard, skillStage } from "./parts";

export default dialog(
  "treasure",
  "店长技能",
  {
    hint: label("", "body", { w: "fill", fit: "shrink" }),
    _list: box(
      { w: "fill", h: 664 },
      {
        choices: list({ left: 0, right: 0, top: 0, bottom: 0, gap: 16, pad: 14 }, skillCard()),
        none: emptyList("cabinet", { left: 0, right: 0, top: 0, bottom: 0 }),
      },
    ),
  },
  skillStage(),
);
