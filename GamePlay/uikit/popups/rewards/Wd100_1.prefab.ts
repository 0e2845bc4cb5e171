import { col } from "#engine/prefab";
import { hintBubble, rewardStrip } from "../../pieces";

export default hintBubble("globalPrefab", {
  _pad: col({ pad: 10 }, { items: rewardStrip() }),
});
