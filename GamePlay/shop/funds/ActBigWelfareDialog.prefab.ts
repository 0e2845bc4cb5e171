import { box, label, list } from "#engine/prefab";
import { dialog, says } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";

export default dialog(
  "activity",
  "大家的份",
  {
    _says: says({ _words: label("买基金的店长越多，大家的礼物越多。您买不买都有份。", "body", { w: "fill" }) }),
    tasks: list({ w: "fill", h: 628, gap: 10, pad: 2 }, box({ w: "fill", h: 116 }, { task: taskRow() })),
  },
  "thanks",
);
