import { label, row } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";
import { plot } from "../parts";

export default dialog(
  "cityBuild",
  "",
  {
    _makes: row({ gap: 16 }, { _word: label("这里会产出", "side"), product: itemCell({ w: 88, h: 88 }) }),
  },
  { ...plot(), shines: true },
);
