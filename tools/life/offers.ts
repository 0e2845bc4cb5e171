import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { MarketType } from "#uikit/ConstUtils";
import { readShops } from "#uikit/enterShop";
import { TINS } from "../../GamePlay/shop/days/tinRules";
import { FREE } from "../../GamePlay/shop/midas/midasRules";
import { CashGiftStatus, isFreeGift, PACKS } from "../../GamePlay/shop/packs/packRules";
import type { Habit } from "./playing/Habit";

/** Packs on the house, by their page. */
function freePacks(): { openId: number; id: number }[] {
  const [activities, packs] = [getModel("ActivityModel"), getModel("ActivityCashGiftModel")];
  const runs = [...activities.getEvents(), ...activities.getTreats(), activities.getDiamondShopGiftData()];
  return runs.flatMap((run) => {
    if (run?.acType !== PACKS.page && run?.acType !== PACKS.daily) return [];
    const { openId } = run;
    const isLeft = (id: number) => packs.getShowStatusByOpenIdAndCashId(openId, id) !== CashGiftStatus.SoldOut;
    const free = packs.getShownPacks(openId).filter((id) => isFreeGift(tab.cashGift[id]!) && isLeft(id));
    return free.map((id) => ({ openId, id }));
  });
}
/** Pages with a drink on the house. */
const drinks = (): number[] =>
  getModel("ActivityModel")
    .getTreats()
    .flatMap(({ acType, openId }) =>
      acType === TINS && getModel("DailyRechargeModel").isCanGetEveryDayReward(openId) ? openId : [],
    );

/** What costs nothing: the shop's gift of the day, gold that pops, a lunch, a drink. */
export default {
  door: "shop",
  glows: () =>
    getModel("MarketModel").shopTabRed(MarketType.Common) ||
    getModel("MidasModel").checkMidasRed() ||
    freePacks().length + drinks().length > 0,
  visit() {
    readShops();
    const market = getModel("MarketModel");
    for (const { id } of market.getMarketDataBytype(MarketType.Common))
      if (tab.shop[id!]!.free && market.checkGoodsRed(id!, MarketType.Common))
        ask("MarketServer", "BuyItem", { id: id!, count: 1 });
    const isOpen = SystemUtils.checkSystemOpen("midas")[0];
    if (isOpen && getModel("MidasModel").getNowFreeTimes() > 0)
      ask("MidasServer", "Touch", { costType: FREE, times: 1 });
    for (const pack of freePacks()) ask("ActCashGiftServer", "TakeReward", pack);
    for (const openId of drinks()) ask("DayRcgServer", "TakeFreeReward", { openId });
  },
} satisfies Habit;
