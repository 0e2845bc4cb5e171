// How packs are taken and bought, wherever they are shown.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import type { CashGift } from "#content/tables/offers/cashGift";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { S_NotifyRecharge } from "#proto/gen/messages";
import { claim } from "#uikit/claim";
import type { Button } from "#uikit/pieces/Button";
import type { PriceButton } from "#uikit/pieces/PriceButton";
import { showRewardView } from "#uikit/rewards";
import { CashGiftStatus, isChoice } from "./packRules";

const model = () => getModel("ActivityCashGiftModel");

/** Free, for diamonds, or a choice that is open. */
export function takePack(openId: number, row: CashGift): void {
  const { id } = row;
  // Without a choice the server is asked at once; with one, nothing is sent until the player has
  // picked.
  if (!isChoice(row)) return claim("ActCashGiftServer", "TakeReward", { openId, id });
  ShowDialog("common", "ChooseRewardDialog", {
    showData: row.gift,
    get: true,
    // The server takes a list of picks, here with one index into row.gift.
    clickCallBack: (index) => claim("ActCashGiftServer", "TakeReward", { openId, id, index: [index] }),
  });
}
/** After a purchase of one of these packs: what came, or the choice. */
export function celebrate(openId: number, grant: S_NotifyRecharge | undefined): void {
  const { actId = 0 } = model().getCashActDataByOpenId(openId) ?? {};
  // Found by product, since the grant doesn't name the pack. Purchases of other things find none
  // and end below.
  const bought = tab.activity[actId]?.task?.find((pack) => tab.cashGift[pack]!.rechargeId === grant?.rechargeId);
  const row = bought && tab.cashGift[bought];
  // The grant's rechargeId has to be checked too: a missing one would equal that of a pack without
  // a product, and the wrong row would be found.
  if (!grant?.rechargeId || !row) return;
  // ToClaim needs the new count: 1 bought against 0 taken. If the model doesn't have it yet, the
  // grant is shown as a reward instead.
  if (isChoice(row) && model().getShowStatusByOpenIdAndCashId(openId, row.id) === CashGiftStatus.ToClaim)
    takePack(openId, row);
  else showRewardView({ rewardData: grant });
}

/**
 * What a cell must have for showWays; lunch boxes and the flaps of the machine both do.
 */
interface Ways {
  buy: PriceButton;
  take: Button;
}
/** A price, or a yellow button for what costs nothing. */
export function showWays({ buy, take }: Ways, openId: number, row: CashGift): void {
  const { id, adBuy, diamond, vipLimit = 0 } = row;
  const { ToBuy, ToBuyWithDiamonds, ToClaim, ToWatchAd } = CashGiftStatus;
  const status = model().getShowStatusByOpenIdAndCashId(openId, id);
  // ToBuy alone isn't enough: a pack of price 0 has that status too and gets the yellow button.
  const isPriced = status === ToBuyWithDiamonds || (status === ToBuy && row.price > 0);
  buy.visible = isPriced;
  // For a sold-out pack both are hidden.
  take.visible = !isPriced && status !== CashGiftStatus.SoldOut;
  const what = Lang(row.name);
  const cost = [DIAMONDS, diamond ?? 0] as [number, number];
  // The reason goes to the price button for products alone; packs for diamonds are shown without
  // it.
  const why = getModel("UserModel").getViplevel() < vipLimit ? format(Lang("BUY_LIMIT3"), vipLimit) : undefined;
  if (status === ToBuyWithDiamonds) buy.show({ what, cost, buy: () => takePack(openId, row) });
  else if (isPriced) buy.show({ what, product: row.rechargeId!, why });
  take.text = status === ToClaim ? I18N("选一样") : Lang("FREE");
  take.icon = status === ToWatchAd ? "tex/ui/appraisal/video" : "";
  // Set anew at each drawing, because the handler holds the run, row and status of that moment.
  take.onTap(() => {
    if (status !== ToWatchAd) return takePack(openId, row);
    // takePack is handed over as a callback, so the tap itself claims nothing. adBuy is there, as
    // statusOf gives ToWatchAd just to rows that have it.
    getModel("AdvertiseModel").playAd(adBuy!, undefined, false, () => takePack(openId, row), "shilijia");
  });
}
