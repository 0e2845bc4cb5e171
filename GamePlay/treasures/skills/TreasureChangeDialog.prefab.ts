import { box, label, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { skillCard, skillStage } from "./parts";

export default dialog(
  "treasure",
  "选择店长技能",
  {
    _hint: label("拖动技能图标，放上或换下", "body", { w: "fill", fit: "shrink" }),
    room: box(
      { w: "fill", h: 664 },
      {
        free: list({ left: 0, right: 0, top: 0, bottom: 0, gap: 16, pad: 14 }, skillCard()),
        none: emptyList("cabinet", { left: 0, right: 0, top: 0, bottom: 0 }),
      },
    ),
  },
  skillStage(),
);
