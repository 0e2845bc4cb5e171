import { box, col, label, mask, row } from "#engine/prefab";
import { dialog } from "#uikit/pieces";
import { battleField, playerSkills } from "../parts";

export default dialog("battleView", "免费试用", {
  _window: box(
    { w: 626, h: 960 },
    {
      _street: mask({ left: 12, right: 12, top: 12, bottom: 12 }, { field: battleField() }),
      _frame: box({ pic: "tex/ui/trial/window", w: "fill", h: "fill" }, {}),
      _foot: col({ bottom: 22 }, { skills: playerSkills() }),
    },
  ),
  caption: label("", "heading", { w: 602 }),
  _hint: row({ w: "fill" }, { _words: label("随便点一下就关上", "side") }),
});
