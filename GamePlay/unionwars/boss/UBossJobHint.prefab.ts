/*
 * A bubble with two lines, which `UBossJobHint` fills.
 */
import { col, label } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";

export default hintBubble("common", {
  _lines: col({ pad: 32, gap: 6 }, { camp: label("", "body"), job: label("", "body") }),
});
