/*
 * Samples of the diamond shop on its VIP tab; a function in `players` prepares the player for the
 * sample of the same key.
 */
import { VIP_POINTS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { credit } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { ShopPlace } from "../../shell/topBar/shopTabs";
import { knowsIt } from "../diamonds/samples";

const vip = { tabIndex: ShopPlace.Vip };
export default {
  "DiamondShopView:vip": vip,
  "DiamondShopView:vip4": vip,
  "DiamondShopView:vip15": vip,
  DiamondShopView_Vip: {},
} satisfies Samples;
export const players: SamplePlayers = {
  "DiamondShopView:vip": knowsIt,
  "DiamondShopView:vip4"(call) {
    knowsIt(call);
    credit(call, VIP_POINTS, 240);
    // A level counts as bought once its number is a key here, which makes `packRefusal` refuse
    // level 4.
    call.player.vip.buy[4] = true;
  },
  "DiamondShopView:vip15"(call) {
    knowsIt(call);
    credit(call, VIP_POINTS, 10_000);
  },
};
