import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { MarketType } from "#uikit/ConstUtils";
import { MarketState } from "../../GamePlay/shop/marketState";
import { JOBS, ORDERS } from "../../GamePlay/union/science/scienceRules";
import type { Habit } from "./playing/Habit";

/** Places of the guild's shop: the day's herbs, more herbs, honey. */
const SHELVES = 3;
const science = () => getModel("UnionSceneModel");

function shop(): void {
  const market = getModel("MarketModel");
  const wanted = () =>
    market
      .getMarketDataBytype(MarketType.Union)
      .slice(0, SHELVES)
      .find((goods) => market.getMarketItemState(goods) === MarketState.OK);
  for (let goods = wanted(); goods; goods = wanted()) ask("MarketServer", "BuyItem", { id: goods.id!, count: 1 });
}

/** Takes home what the day's coins buy, and cooks all of it. */
export default {
  door: "unionSkill",
  glows: () => getModel("MarketModel").shopTabRed(MarketType.Union) || science().getTechRedPoint(),
  visit() {
    if (!getModel("UnionModel").checkHasUnion()) return;
    shop();
    const steps = JOBS.flatMap((career) => ORDERS.map((order) => ({ career, order })));
    const recipe = () => JOBS.find((career) => science().checkSkillRedPoint(career));
    const ingredient = () => steps.find(({ career, order }) => science().checkAttrRedPoint(career, order));
    for (let career = recipe(), step = ingredient(); career || step; career = recipe(), step = ingredient()) {
      if (career) ask("GuildTechServer", "CareerSkillUp", { career });
      else if (step) ask("GuildTechServer", "CareerAttrUp", step);
    }
    while (science().checkForGingRedPoint()) ask("GuildTechServer", "Research", {});
  },
} satisfies Habit;
