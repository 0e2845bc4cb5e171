import { col, label, list, sprite } from "#engine/prefab";
import { button, cardRow, dialog, itemCell, several, thing, wayRow } from "../../pieces";

/** What the player has that gives the missing thing at once. */
const remedy = cardRow(
  { pic: "tex/ui/panel/lord", h: 108 },
  {
    own: itemCell({ w: 80, h: 80 }),
    _texts: col(
      { w: "fill", align: "start" },
      { name: label("", "body", { fit: "shrink" }), count: label("", "side") },
    ),
    use: button("使用", { size: "S" }),
  },
);

export default dialog(
  "common",
  "",
  {
    _thing: thing(),
    remedies: several({ dir: "col", w: "fill", gap: 10 }, remedy),
    where: sprite("tex/scene/where", { w: 602, h: 156 }),
    ways: list({ w: "fill", h: 200, gap: 10 }, wayRow()),
  },
  "explain",
);
