import { VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import type { SamplePlayers } from "../../sampleGame";
import { ShopPlace } from "../../shell/topBar/shopTabs";

/** Where there are videos, some were seen today. */
function guest({ player }: Call): void {
  player.reward.diamondShop = true;
  player.switch.ids.push(...Object.values(tab.advertiseAdd).map((ad) => ad!.systemSwitch));
  player.adRI = { adInfos: { 5: 3, 6: 1 }, timesReward: {}, times: { todayTimes: 4, totalTiems: 40 } };
}
function member(call: Call): void {
  guest(call);
  credit(call, VOUCHER, 100);
  grantProduct(call, PRODUCT.noVideos);
  call.player.adRI.times.todayTimes = 10;
}

export default {
  "DiamondShopView:videos": { tabIndex: ShopPlace.Videos },
  "DiamondShopView:spared": { tabIndex: ShopPlace.Videos },
  DiamondShopView_Ad: {},
  GetAdCardView: undefined,
} satisfies Samples;
export const players: SamplePlayers = {
  "DiamondShopView:videos": guest,
  "DiamondShopView:spared": member,
  DiamondShopView_Ad: guest,
};
