import { label } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";
import { badge } from "../../arena/news/parts";

export default dialog("rollArena", "新赛季", {
  _badge: badge(),
  points: label("", "heading", { w: "fill", fit: "shrink" }),
  about: label("", "body", { w: "fill" }),
  ok: button("开打！", { w: 280 }),
});
