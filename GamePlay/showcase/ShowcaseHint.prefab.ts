/*
 * A small bubble with two lines, which `ShowcaseHint` fills from an item.
 */
import { col, label } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";

export default hintBubble("showcase", {
  _lines: col({ w: 300, pad: 24, gap: 8 }, { name: label("", "heading"), count: label("", "side") }),
});
