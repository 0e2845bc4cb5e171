import { col, label, list, row, toggle } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

const language = row(
  { w: "fill", h: 112 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 24, gap: 16 },
      {
        _words: col({ w: "fill", gap: 2, align: "start" }, { name: label("", "heading"), hello: label("", "side") }),
        on: toggle(),
      },
    ),
  },
);

export default dialog("container", "语言", {
  languages: list({ w: "fill", h: 360, gap: 12 }, language),
  choose: button("", { size: "L" }),
});
