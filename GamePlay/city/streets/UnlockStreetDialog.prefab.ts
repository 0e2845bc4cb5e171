import { box, label, row, sprite } from "#engine/prefab";
import { dialog, itemCell, several } from "#uikit/pieces";

export default dialog(
  "cityBuild",
  "",
  {
    houses: several({ gap: 10 }, box({ w: 146, h: 78 }, { card: sprite("", { w: 146, h: 78 }) })),
    _makes: row({ gap: 16 }, { _word: label("这里会产出", "side"), product: itemCell({ w: 88, h: 88 }) }),
  },
  { who: "proud", shines: true },
);
