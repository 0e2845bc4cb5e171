/*
 * Lays out a bubble with a picture and a name that shrinks to fit, then one row for each attribute
 * the panel passes in, then the skill as rich text.
 */
import { col, label, rich, row } from "#engine/prefab";
import { hintBubble, itemCell, several } from "../../pieces";

export default hintBubble("common", {
  _page: col(
    { w: 480, pad: 26, gap: 12 },
    {
      _head: row(
        { w: "fill", gap: 18 },
        { icon: itemCell({ w: 88, h: 88 }), name: label("", "q3", { fit: "shrink" }) },
      ),
      attributes: several({ dir: "col", gap: 4 }, row({}, { attribute: label("", "gain") })),
      skill: rich("", { w: "fill", style: "body" }),
    },
  ),
});
