import { label } from "#engine/prefab";
import { button, chalkGrowth, dialog, says } from "#uikit/pieces";
import { matchResult } from "../../../battle/screens/results/matchParts";

export default dialog(
  "rollArena",
  "不战而胜",
  {
    _says: says({ about: label("", "body", { w: "fill" }) }),
    _points: chalkGrowth(),
    match: matchResult(),
    ok: button("确认", { w: 280 }),
  },
  "report",
);
