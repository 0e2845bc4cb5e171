/*
 * Gathers what the shop gives for nothing, and for who plays well also buys a daily bargain. The
 * lists of free packs and drinks serve twice: they light the red dot, and a visit turns each of
 * their entries into one request. Both are built from the activities that run at the moment.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { BARGAINS, Offer, offerOf } from "../../GamePlay/shop/days/bargainRules";
import { TINS } from "../../GamePlay/shop/days/tinRules";
import { FREE } from "../../GamePlay/shop/midas/midasRules";
import { CashGiftStatus, isFreeGift, PACKS } from "../../GamePlay/shop/packs/packRules";
import type { Habit } from "./playing/Habit";

/** Packs on the house, by their page. */
function freePacks(): { openId: number; id: number }[] {
  // Looks through events, treats and the diamond shop's gift, whose run may be absent; runs that
  // aren't a pack page or daily packs are passed over.
  const [activities, packs] = [getModel("ActivityModel"), getModel("ActivityCashGiftModel")];
  const runs = [...activities.getEvents(), ...activities.getTreats(), activities.getDiamondShopGiftData()];
  return runs.flatMap((run) => {
    if (run?.acType !== PACKS.page && run?.acType !== PACKS.daily) return [];
    const { openId } = run;
    const isLeft = (id: number) => packs.getShowStatusByOpenIdAndCashId(openId, id) !== CashGiftStatus.SoldOut;
    // A pack must be shown, free and not sold out, so one that has been taken drops out of the
    // list.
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

/** Half off, every day of the server's first weeks. */
function bargains(): void {
  const model = getModel("DailyDiscountModel");
  // Just the first bargain event counts; without one there is nothing to buy.
  const [run] = getModel("ActivityModel")
    .getEvents()
    .filter(({ acType }) => acType === BARGAINS);
  if (!run) return;
  const { openId } = run;
  const { leftCfg, left } = model.getDayData(openId, getModel("UserModel").serverOpenDay);
  // The price is a pair of item and count. There may be no offer for this day, and then enough
  // stays falsy and the purchase is skipped.
  const enough = leftCfg && getModel("ItemModel").getCountByItemId(leftCfg.price2[0]) >= leftCfg.price2[1];
  if (enough && offerOf(leftCfg, left) === Offer.Open) ask("DailyDiscountServer", "Buy", { openId, id: leftCfg.id });
}

/** What costs nothing: gold that pops, a lunch, a drink. Who plays well also buys the day's bargain. */
export default {
  door: "shop",
  glows: () => getModel("MidasModel").checkMidasRed() || freePacks().length + drinks().length > 0,
  visit(well) {
    const isOpen = SystemUtils.isOpen("midas");
    // Gold is touched once a visit, even if more free times are left.
    if (isOpen && getModel("MidasModel").getNowFreeTimes() > 0)
      ask("MidasServer", "Touch", { costType: FREE, times: 1 });
    // The list is made once before the loop, so each pack is asked for a single time.
    for (const pack of freePacks()) ask("ActCashGiftServer", "TakeReward", pack);
    for (const openId of drinks()) ask("DayRcgServer", "TakeFreeReward", { openId });
    if (well) bargains();
  },
} satisfies Habit;
