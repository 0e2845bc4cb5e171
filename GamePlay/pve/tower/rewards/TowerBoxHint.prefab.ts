import { box } from "#engine/prefab";
import { hintBubble, rewardStrip } from "#uikit/pieces";

export default hintBubble("tower", {
  _pad: box({}, { rewards: rewardStrip({ size: 84, most: 4, left: 14, right: 14, top: 10, bottom: 12 }) }),
});
