import { col, list, row } from "#engine/prefab";
import { hintBubble, itemCell } from "../../pieces";

export default hintBubble("globalPrefab", {
  _pad: col(
    { pad: 10 },
    {
      items: list(
        { w: 110, h: 120, dir: "row", gap: 14, pad: 12 },
        row({ w: 96, h: 96 }, { item: itemCell({ w: 96, h: 96 }) }),
      ),
    },
  ),
});
