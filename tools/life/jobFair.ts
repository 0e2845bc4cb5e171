import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { OPEN_FAIR } from "../../GamePlay/draws/fair/fairRules";
import type { Habit } from "./playing/Habit";

/** Hires with every ticket there is, and nobody for diamonds. */
export default {
  door: "card",
  glows: () => getModel("DrawModel").showRedDot(),
  visit() {
    const model = getModel("DrawModel");
    if (model.isFree(OPEN_FAIR)) ask("DrawServer", "HeroFree", { id: OPEN_FAIR });
    while (model.hasTen(OPEN_FAIR)) ask("DrawServer", "Hero", { id: OPEN_FAIR, count: 10 });
    const [camp] = model.getGropDrawId();
    while (model.hasTen(camp)) ask("DrawServer", "Hero", { id: camp, count: 10 });
  },
} satisfies Habit;
