import { box, label, row, scroll } from "#engine/prefab";
import { dialog, several } from "#uikit/pieces";

const line = row(
  { w: 560, h: 40, gap: 8 },
  { name: label("", "side", { w: "fill", align: "left", fit: "shrink" }), value: label("", "gain") },
);

export default dialog("treasure", "总加成", {
  _core: box({ pic: "tex/ui/panel/card", w: "fill" }, { core: several({ dir: "col", pad: 16, gap: 4 }, line) }),
  more: label("附加属性", "heading"),
  extra: scroll(
    { w: "fill", h: 420, dir: "col" },
    {
      _extra: box({ pic: "tex/ui/panel/inset", w: "fill" }, { all: several({ dir: "col", pad: 16, gap: 4 }, line) }),
    },
  ),
});
