import { list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { battleRow } from "../../battleRow";

export default dialog(
  "rollArena",
  "切磋记录",
  {
    duels: list({ w: "fill", h: 720 }, battleRow),
    empty: emptyList("ring", { h: 320 }),
  },
  "report",
);
