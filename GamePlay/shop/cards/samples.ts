import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../../server/Feature";
import { grantProduct } from "../../../server/features/recharge";
import { samplePage } from "../../activities/samplePage";
import type { SamplePlayers } from "../../sampleGame";
import { MINE_CARD, MONTH_PASS } from "./cardRules";

const [CARDS, PASS] = [50, 7];
const DAY = 86_400;
/** The pass was bought so many days ago, and claimed that much later. */
const bought = (ago: number, claimed: number) => (call: Call) => {
  grantProduct(call, PASS);
  const card = call.player.sub.cards.find(({ id }) => id === MONTH_PASS)!;
  card.buyTime -= ago * DAY + 60;
  card.lastTime = card.buyTime + claimed * DAY + 1;
};

export default {
  ActDividenCardDialog: undefined,
  MonthGetDialog: () => ({ config: tab.monthCard[MONTH_PASS]! }),
  ActMonthLayer: samplePage(CARDS),
  "ActMonthLayer:waiting": samplePage(CARDS),
  "ActMonthLayer:claimed": samplePage(CARDS),
  "ActMonthLayer:mine": () => {
    getModel("MonthModel").setSelectCardId(MINE_CARD);
    return samplePage(CARDS)();
  },
} satisfies Samples;
export const players: SamplePlayers = {
  "ActMonthLayer:waiting": bought(28, 25),
  "ActMonthLayer:claimed": bought(5, 5),
};
