import { label, row, sprite } from "#engine/prefab";
import { dialog, lineUp } from "../../pieces";

export default dialog(
  "globalPrefab",
  "对手阵容",
  {
    strength: row({ gap: 8 }, { _bolt: sprite("tex/ui/icon/power", { w: 44, h: 44 }), power: label("", "value") }),
    _team: lineUp(),
  },
  "busy",
);
