import { box, col, label } from "#engine/prefab";
import { button, cardRow, dialog, foot, itemCell, several, textBar } from "#uikit/pieces";

const task = box(
  { w: "fill", h: 128 },
  {
    _card: cardRow(
      { h: 120 },
      {
        gift: itemCell({ w: 88, h: 88 }),
        _what: col(
          { w: "fill", gap: 8, align: "start" },
          { des: label("", "body", { w: "fill", align: "left", fit: "shrink" }), progress: textBar({ w: "fill" }) },
        ),
        take: button("", { size: "S", w: 150 }),
      },
    ),
  },
);

export default dialog(
  "friend",
  "游戏圈",
  {
    tasks: several({ w: "fill", dir: "col", gap: 4 }, task),
    _ways: foot({ group: button("官方群", { color: "second" }), enter: button("进入游戏圈") }),
  },
  "thanks",
);
