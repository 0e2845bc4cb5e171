/*
 * Lays out the victory dialog: a shine, and resultKids with "rewards" as variant.
 */
import { prefab } from "#engine/prefab";
import { shine } from "#uikit/pieces";
import { resultKids } from "./parts";

export default prefab(
  "battleView",
  { w: "fill", h: "fill" },
  { _light: shine({ y: 250 }), all: resultKids("打赢了！", "rewards") },
);
