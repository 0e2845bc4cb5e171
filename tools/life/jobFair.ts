import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { OPEN_FAIR } from "../../GamePlay/draws/fair/fairRules";
import type { Habit } from "./playing/Habit";

/** Diamonds that stay for tomorrow's bargains and quick shifts. */
const KEPT = 1000;

/** Hires with every ticket there is. Who plays well spends here what diamonds are left. */
export default {
  door: "card",
  glows: () => getModel("DrawModel").showRedDot(),
  visit(well) {
    const model = getModel("DrawModel");
    if (model.isFree(OPEN_FAIR)) ask("DrawServer", "HeroFree", { id: OPEN_FAIR });
    while (model.hasTen(OPEN_FAIR)) ask("DrawServer", "Hero", { id: OPEN_FAIR, count: 10 });
    const [camp] = model.getGropDrawId();
    while (model.hasTen(camp)) ask("DrawServer", "Hero", { id: camp, count: 10 });
    const [, price] = tab.cardConfig[OPEN_FAIR]!.priceB2!;
    while (well && getModel("ItemModel").getItemNumById(DIAMONDS) >= price + KEPT)
      ask("DrawServer", "HeroDiamond", { id: OPEN_FAIR, count: 10 });
  },
} satisfies Habit;
