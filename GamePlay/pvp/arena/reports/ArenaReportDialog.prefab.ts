import { box, list } from "#engine/prefab";
import { dialog, emptyList } from "#uikit/pieces";
import { battleRow } from "../../battleRow";

export default dialog("arena", "最近的比赛", {
  _list: box({ w: "fill", h: 720 }, { battles: list({ w: "fill", h: "fill" }, battleRow), empty: emptyList() }),
});
