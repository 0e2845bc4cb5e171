/*
 * Sets up sample screens for the packs: which arguments each opens with, what its player has
 * bought and which day it is. The three records belong together by their keys, so a renamed sample
 * has to be renamed in each of them.
 */
import { VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { samplePage } from "../../activities/samplePage";
import type { SampleDays, SamplePlayers } from "../../sampleGame";
import { ShopPlace } from "../../shell/topBar/shopTabs";

const [PAGE, DAILY, DAY] = [60, 61, 13];
/** Some packs were bought. */
const bought =
  (...packs: number[]) =>
  (call: Call): void => {
    credit(call, VOUCHER, 1000);
    call.player.reward.diamondShop = true;
    // Without packs the loop does nothing, and the player just has the vouchers and the open shop.
    for (const pack of packs) grantProduct(call, tab.cashGift[pack]!.rechargeId!);
  };

export default {
  ActCashGiftDialog: samplePage(PAGE),
  "NormalActView:packs": { actId: 252 },
  ActDailyBenefitsLayer: samplePage(DAILY),
  ActDiamondShopGiftDialog: {},
  "DiamondShopView:packs": { tabIndex: ShopPlace.Packs },
} satisfies Samples;
export const players: SamplePlayers = {
  ActCashGiftDialog: bought(19),
  "NormalActView:packs": bought(),
  ActDailyBenefitsLayer: bought(25),
  "DiamondShopView:packs": bought(3, 6),
};
export const days: SampleDays = { ActCashGiftDialog: DAY, "NormalActView:packs": DAY };
