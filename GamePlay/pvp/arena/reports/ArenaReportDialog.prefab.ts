import { list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { battleRow } from "../../battleRow";

export default dialog(
  "arena",
  "最近的比赛",
  {
    battles: list({ w: "fill", h: 720 }, battleRow),
    empty: emptyList("ring", { h: 320 }),
  },
  "report",
);
