import { col, label, row, sprite } from "#engine/prefab";
import { dialog, several } from "#uikit/pieces";
import { suitMembers } from "../parts";

export default dialog(
  "treasure",
  "",
  {
    _members: suitMembers(),
    _talents: col(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 22 },
      {
        steps: several(
          { w: "fill", dir: "col", gap: 12 },
          row(
            { w: "fill", gap: 12 },
            {
              done: sprite("tex/ui/mark/tick", { w: 34, h: 34 }),
              from: label("", "body", { w: 112, align: "left", fit: "shrink" }),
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
