/*
 * Pairs each sample of a card screen with a player who fits it. The default export holds the data
 * a screen is opened with, and `players` changes the account through the server's own features.
 * Both tables share their keys, so a key renamed in one has to be renamed in the other.
 */
import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../../server/Feature";
import { grantProduct } from "../../../server/features/recharge";
import subscribe from "../../../server/features/subscribe";
import { samplePage } from "../../activities/samplePage";
import type { SamplePlayers } from "../../sampleGame";
import { DIVIDEND, MINE_CARD, MONTH_PASS } from "./cardRules";

const [ACT, CARDS, PASS] = [1, 50, 7];
const DAY = 86_400;
/** The pass was bought so many days ago, and claimed that much later. */
const bought = (ago: number, claimed: number) => (call: Call) => {
  // The grant goes first: it makes the card that the next line looks up and takes for granted.
  grantProduct(call, PASS);
  const card = call.player.sub.cards.find(({ id }) => id === MONTH_PASS)!;
  // With 28 and 25 the last claim lands 3 days and 59 seconds before the purchase just made.
  card.buyTime -= ago * DAY + 60;
  card.lastTime = card.buyTime + claimed * DAY + 1;
};

export default {
  ActDividenCardDialog: undefined,
  MonthGetDialog: () => ({ config: tab.monthCard[MONTH_PASS]! }),
  "ActivityWelfareView:cards": { actId: ACT },
  ActMonthLayer: samplePage(CARDS),
  "ActMonthLayer:waiting": samplePage(CARDS),
  "ActMonthLayer:claimed": samplePage(CARDS),
  "ActMonthLayer:over": samplePage(CARDS),
  "ActMonthLayer:mine": () => {
    // The selection lives in the model, not in the init data, so it is set before the page opens.
    getModel("MonthModel").setSelectCardId(MINE_CARD);
    return samplePage(CARDS)();
  },
} satisfies Samples;
export const players: SamplePlayers = {
  "ActivityWelfareView:cards": bought(28, 25),
  "ActMonthLayer:waiting": bought(28, 25),
  "ActMonthLayer:claimed": bought(5, 5),
  // All others are there.
  "ActMonthLayer:over": (call) => {
    for (const product of [PRODUCT.foreverCard, PRODUCT.noVideos, PRODUCT.mineCard]) grantProduct(call, product);
    subscribe.services.Subscribe.ActiveByCond(call, { cardId: DIVIDEND });
    bought(31, 29)(call);
  },
};
