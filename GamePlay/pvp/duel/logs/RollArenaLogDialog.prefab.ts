import { box, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { battleRow } from "../../battleRow";

export default dialog("rollArena", "切磋记录", {
  _list: box({ w: "fill", h: 720 }, { duels: list({ w: "fill", h: "fill" }, battleRow), empty: emptyList() }),
});
