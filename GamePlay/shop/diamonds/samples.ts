import { VOUCHER } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import type { SamplePlayers } from "../../sampleGame";
import { MONTH_PASS } from "../cards/cardRules";

const [SMALL, CUP, PASS] = [1, 2, 7];
const DAY = 86_400;

/** Who has been here before: some diamonds were bought, and the pass nearly ends. */
function regular(call: Call): void {
  credit(call, VOUCHER, 100);
  call.player.reward.diamondShop = true;
  for (const product of [SMALL, CUP, PASS]) grantProduct(call, product);
  const card = call.player.sub.cards.find(({ id }) => id === MONTH_PASS)!;
  card.buyTime -= 28 * DAY - 60;
  card.lastTime = card.buyTime + 25 * DAY;
}

export default {
  DiamondShopView: {},
  "DiamondShopView:regular": {},
  DiamondShopView_Diamond: {},
} satisfies Samples;
/** The present for the first visit lies over all else. */
export const knowsIt = ({ player }: Call) => void (player.reward.diamondShop = true);
export const players: SamplePlayers = {
  DiamondShopView: knowsIt,
  DiamondShopView_Diamond: knowsIt,
  "DiamondShopView:regular": regular,
};
