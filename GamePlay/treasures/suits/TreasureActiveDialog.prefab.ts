import { box, col, label, row, sprite } from "#engine/prefab";
import { dialog, itemCell, several } from "#uikit/pieces";

export default dialog(
  "treasure",
  "",
  {
    members: several({ gap: 12 }, box({ w: 112, h: 112 }, { one: itemCell({ w: 104, h: 104 }) })),
    _talents: col(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 22 },
      {
        steps: several(
          { w: "fill", dir: "col", gap: 12 },
          row(
            { w: "fill", gap: 12 },
            {
              done: sprite("tex/ui/mark/tick", { w: 34, h: 34 }),
              from: label("", "value", { w: 92, fit: "shrink" }),
              text: label("", "body", { w: "fill", align: "left" }),
            },
          ),
        ),
      },
    ),
    _rule: label("只算最高的一档", "side", { w: "fill" }),
  },
  "proud",
);
