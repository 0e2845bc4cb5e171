// The one way to pay with money. What was bought comes later, as RechargeModel announces it.
import { VOUCHER } from "#content/items";
import type { Product } from "#content/tables/offers/recharge";
import { log, warning } from "#engine/log";
import { AudioManager } from "#main/AudioManager";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { SdkRejection } from "#main/sdk/events";
import type { PayItemInfo } from "#main/sdk/pay/PayBase";
import { DeviceInfo, SystemInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { globalNetworkDialog } from "#shared/notice";
import { GameTrackUtils } from "../sdk/GameTrackUtils";
import { type Survey, whyNotPay } from "../shop/purchase/minors";
import { itemName } from "./itemName";

const vouchers = (): number => getModel("ItemModel").getItemNumById(VOUCHER);
const closed = (): void => ShowTips(I18N("支付功能未开启"));

/** Whoever has the vouchers pays with them, everywhere. */
function Pay(row: Product): void {
  // The price itself is enough: 60 vouchers pay for a row of 60. A browser goes this way even with
  // too few, and PayWeb then shows the tip instead of asking the server.
  if (vouchers() >= row.rmb || Const.PLATFORM_IS_BROWSER) return PayWeb(row);
  // PayWxChatGame may start seconds after the tap, because whenAllowed can wait for the survey
  // first.
  if (Const.PLATFORM_IS_WECHAT) void whenAllowed(row, PayWxChatGame);
  else if (Const.PLATFORM_IS_APP) PayApp();
}

function PayWeb({ id, rmb }: Product): void {
  // Checked here again because Pay sends browsers on without a check, and PayWeb is also exported
  // for direct calls.
  if (vouchers() < rmb) return ShowTips(format(I18N("{0}不够"), itemName(VOUCHER)));
  GameTrackUtils.TrackAll("PayWeb");
  ask("RechargeServer", "CashBuy", { id });
}
function PayApp(): void {
  closed();
}

function PayWxChatGame(row: Product): void {
  const { pay } = SdkManager.getInstance();
  // Stands before the tracking, so an attempt that ends here is not counted as "PayWx".
  if (!SystemInfo.openPay || !pay) return closed();
  GameTrackUtils.TrackAll("PayWx");
  const item = itemOf(row);
  if (DeviceInfo.system.includes("iOS") || DeviceInfo.model.includes("iPhone X"))
    return pay.payWithCustomerService(item);
  if (DeviceInfo.system.includes("macOS")) {
    if (!SystemInfo.payCodeUrl) return closed();
    const show = (code: unknown) =>
      ShowDialog("common", "MacOsPayDialog", { paySpriteFrame: code as string, rechargeId: row.id });
    // Both handlers sit in one then, so notPaid hears only of a failed payWithMacOS, not of an
    // error thrown while the dialog opens.
    return void pay.payWithMacOS(item).then(show, notPaid);
  }
  // Paused before the purchase begins; success and failure both resume it, except when an earlier
  // payment is still open, whose own handler does so.
  AudioManager.pause();
  void pay.buyItem(item).then(AudioManager.resume, (e: Partial<SdkRejection> | undefined) => {
    notPaid(e);
    // The music still waits for the payment before this one.
    if (e?.errMsg !== "Sdk_Pay_Payment_Frequent") AudioManager.resume();
  });
}
/**
 * Only reasons that need their own words; notPaid gives any other the general text.
 */
const reasons: { [why in SdkRejection["errMsg"]]?: string } = {
  Sdk_Pay_Payment_Frequent: "上一笔付款还没结束",
  // The order is known, and confirmed again by itself.
  Sdk_Pay_Payment_Notify_Error: "钱已付，货马上就到",
};
/**
 * The default lets a rejection without a value pass; destructuring undefined would throw.
 */
function notPaid({ errMsg }: Partial<SdkRejection> = {}): void {
  log("not paid, or not confirmed", errMsg);
  ShowTips(I18N((errMsg && reasons[errMsg]) ?? "付款没有完成"));
}
function itemOf({ id, rmb, productName, productId_Android }: Product): PayItemInfo {
  const user = getModel("UserModel");
  return {
    prodId: productId_Android,
    prodPrice: rmb,
    prodName: Lang(productName),
    prodCount: 1,
    extraProdId: "",
    appInfo: JSON.stringify({ serverId: user.getServerId(), playerId: user.getUserId(), rechargeId: id }),
    mustcharge: 1,
  };
}

/** Seconds until a platform that does not say who pays is no longer waited for. */
const PATIENCE = 5;
/**
 * weakLock and weakUnlock must get the same key.
 */
const LOCK = "pay";
/** Where the platform knows minors, their limits hold before any payment. */
async function whenAllowed(row: Product, pay: (row: Product) => void): Promise<void> {
  const model = getModel("RechargeModel");
  const survey = SdkManager.getInstance().antiAddiction?.GetSurveyInfo();
  if (survey) {
    const views = ViewManager.Instance();
    views.weakLock(LOCK, PATIENCE);
    // The timer is not cancelled when the survey wins; its later rejection is already handled by
    // the race and changes nothing.
    const late = new Promise<never>((_, fail) => setTimeout(fail, 1000 * PATIENCE, "too late"));
    // Both outcomes are handled, so a failed or late survey still reaches the unlock below. An
    // answer that comes after 5 seconds is not stored.
    await Promise.race([survey, late]).then(
      (known) => model.setSdkData(known as Survey),
      (e) => warning("nobody knows who pays", e),
    );
    views.weakUnlock(LOCK);
  }
  // Read from the model rather than from the survey, so an answer stored earlier counts even when
  // this one fails. With nothing known, desc stays empty and the payment goes on.
  const known = model.getSdkData();
  const desc = known && whyNotPay(known, row.rmb);
  if (desc) globalNetworkDialog({ title: I18N("温馨提示"), desc, lab1: I18N("确定"), btnType: 1 });
  else pay(row);
}

export const PayUtils = { Pay, PayWeb, PayWxChatGame, PayApp };
