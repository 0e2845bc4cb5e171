/*
 * Lays out a list of languages above one large button. A row is a card with name, greeting and
 * tick; the row's and the button's texts are empty until the dialog fills them.
 */
import { col, label, list, row, sprite } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

const language = row(
  { w: "fill", h: 112 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 24, gap: 16 },
      {
        _words: col({ w: "fill", gap: 2, align: "start" }, { name: label("", "heading"), hello: label("", "side") }),
        on: sprite("tex/ui/mark/tick", { w: 64, h: 64 }),
      },
    ),
  },
);

export default dialog(
  "container",
  "语言",
  {
    languages: list({ w: "fill", h: 360, gap: 12 }, language),
    choose: button("", { size: "L" }),
  },
  "place",
);
