/*
 * Wraps one rich text in a bubble, with fixed distances to its four edges.
 */
import { box, rich } from "#engine/prefab";
import { hintBubble } from "../../pieces";

export default hintBubble("globalPrefab", {
  _pad: box({}, { text: rich("", { style: "body", left: 28, right: 28, top: 22, bottom: 24 }) }),
});
