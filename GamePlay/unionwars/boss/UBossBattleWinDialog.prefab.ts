/*
 * The shared result layout with the boss's toll and a line of text, before a light that uncounted
 * fights hide.
 */
import { label, prefab } from "#engine/prefab";
import { shine } from "#uikit/pieces";
import { resultKids } from "../../battle/screens/results/parts";
import { bossToll } from "./parts";

export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    light: shine({ y: 250 }),
    _all: resultKids("干得漂亮！", "rewards", { toll: bossToll(), told: label("", "heading", { w: 590 }) }),
  },
);
