/*
 * A page with one list; `mode` is the pattern of its rows, and `ModesView` fills the name and
 * answers the two buttons.
 */
import { label, list, row } from "#engine/prefab";
import { button, page } from "#uikit/pieces";

const mode = row(
  { w: "fill", h: 108, pad: 16, gap: 12, pic: "tex/ui/panel/strip" },
  {
    name: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
    team: button("布阵", { color: "second", size: "S", w: 150 }),
    fight: button("挑战", { size: "S", w: 170 }),
  },
);

export default page("showcase", { modes: list({ w: "fill", h: "fill", pad: 8, gap: 8 }, mode) }, { title: "样品仓库" });
