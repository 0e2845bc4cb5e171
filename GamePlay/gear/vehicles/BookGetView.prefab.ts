import { label } from "#engine/prefab";
import { entrance } from "../../heroes/show/parts";
import { bonusTable, skillBox } from "./parts";

export default entrance(
  "获得新座驾",
  { about: label("", "side", { w: "fill" }), _bonus: bonusTable(), _skill: skillBox("skill", "words") },
  "上车！",
  "bookView",
);
