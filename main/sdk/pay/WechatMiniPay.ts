// Payments in the messaging app: an order at the platform's pay service, the runtime's own payment, and the pay service
// again, which confirms the order and tells the game server.
import { platform } from "#engine/platform";
import { I18N } from "../../text";
import type { SdkRejection } from "../events";
import { clickStatEventType } from "../ga/clickStatEventType";
import { emContentType } from "../http/HttpBase";
import { SystemInfo, UserInfo } from "../records";
import { SdkUtils } from "../SdkUtils";
import { asked, wx } from "../wx";
import { type CachedPayOrder, type OrderId, orderCache } from "./orderCache";
import { Patience } from "./Patience";
import { PayBase, type PayItemInfo } from "./PayBase";

interface ChargeInfo {
  chargeCoin: number;
  /** In yuan. */
  chargeTotal: number;
  chargeData: OrderId & {
    mode: string;
    env: number;
    offerId: string;
    platform: string;
    zoneId: string;
    buyQuantity: number;
    mustcharge: number;
  };
}
interface Answer<R = object> {
  result?: R & { code: number; info?: unknown };
}

const CHANNEL = "wx_midas";
const CHARGE = "wxapp.iap.v2";
/** Coins for a yuan. */
const COINS = 10;
/** What the runtime says when the player changed their mind. */
const CANCELLED = [1, -2, 2];
const CODES = "gameclient/GameChargeCon/payQrcode";

const refusal = (
  errMsg: SdkRejection["errMsg"],
  errData: unknown,
  errCode?: SdkRejection["errCode"],
): SdkRejection => ({ errMsg, errData, ...(errCode !== undefined && { errCode }) });
const seconds = (n: number): Promise<void> => new Promise((done) => setTimeout(done, 1000 * n));

/** Who pays, and with which device. */
const player = () => ({ sdk_game_zone_id: UserInfo.serverId || 0, sdk_game_role_id: UserInfo.roleId || 0 });
const device = () => ({
  wxAppId: SystemInfo.wxAppId,
  clientId: SystemInfo.clientId,
  imei: "null",
  uuid: SdkUtils.getLocalUUID(),
});
const told = ({ buyItem, mode, offerId, platformOrderId }: CachedPayOrder) => ({
  pay_prodid: buyItem.prodId,
  pay_mode: mode,
  pay_offerid: offerId,
  pay_platformorderid: platformOrderId,
});

export class WechatMiniPay extends PayBase {
  isPaying = false;
  private readonly patience = new Patience(this.notifer);

  /** Ends when the order is confirmed. One purchase at a time. */
  override async buyItem(item: PayItemInfo): Promise<PayItemInfo> {
    if (this.isPaying) throw refusal("Sdk_Pay_Payment_Frequent", "is paying");
    this.isPaying = true;
    try {
      const { charge, order } = await this.order(item);
      // From here on money may have gone: the order is known before that, and until it has come to something.
      this.recordCacheOrder(order);
      const payment = this.pay(charge, order);
      const isAnswered = await this.patience.isAnswered(payment);
      if (isAnswered) await payment;
      else this.hearLater(payment, order);
      wx().showLoading({ title: I18N("验证订单...") });
      await this.confirm(order, CHANNEL).catch((e) => {
        throw isAnswered ? e : refusal("Sdk_Pay_Payment_Error", e);
      });
      return item;
    } finally {
      this.isPaying = false;
      wx().hideLoading();
    }
  }

  private async order(item: PayItemInfo): Promise<{ charge: ChargeInfo; order: CachedPayOrder }> {
    const { prodId, prodName, prodPrice, prodCount } = item;
    wx().showLoading({ title: I18N("创建订单...") });
    this.step("clickStatEventTypeClickWXPayStart", [prodId, prodPrice, prodName, prodCount]);
    this.trackStart(CHANNEL, item);
    try {
      const charge = await this.createOrder(item);
      const { notifyUrl, platformOrderId, mode, offerId, mustcharge } = charge.chargeData ?? {};
      if (!notifyUrl || !platformOrderId || (mustcharge !== 0 && mustcharge !== 1))
        throw refusal("Sdk_Pay_Create_Order_Fail", charge);
      const { chargeCoin } = charge;
      const cached = { notifyUrl, platformOrderId, chargeCoin, mustcharge: 0, mode, offerId } as const;
      const order = { ...cached, time: Date.now(), buyItem: item, retryCnt: 0 };
      this.step("clickStatEventCreatPayOrderSuccess", [0, prodId, mode, offerId, platformOrderId]);
      this.bi?.track("pay_order_success", told(order));
      return { charge, order };
    } catch (e) {
      const { errMsg = "", errCode = 0 } = e as SdkRejection;
      this.bi?.track("pay_order_fail", { pay_prodid: prodId, msdk_err_msg: errMsg, msdk_err_code: errCode });
      throw e;
    } finally {
      wx().hideLoading();
    }
  }

  private async pay(charge: ChargeInfo, order: CachedPayOrder): Promise<void> {
    const { buyItem, mode, offerId, platformOrderId } = order;
    const step = [buyItem.prodId, mode, offerId, platformOrderId];
    const about = { pay_charge_channel: CHANNEL, ...told(order) };
    try {
      await this.payOrder(charge);
    } catch (e) {
      const { errCode = 0 } = e as SdkRejection;
      const cancelled = CANCELLED.includes(Number(errCode));
      const errMsg = cancelled ? "Sdk_Pay_Payment_Cancel" : "Sdk_Pay_Payment_Error";
      if (cancelled) {
        orderCache.remove(order);
        this.cancelOrder(platformOrderId).catch((wrong) => this.logger.warn(this.tag, "cancelOrder", wrong.errMsg));
      }
      this.bi?.track("pay_charge_fail", { msdk_err_msg: errMsg, msdk_err_code: errCode, ...about });
      this.step("clickStatEventTypeWXPayFail", [...step, JSON.stringify(e)]);
      throw refusal(errMsg, e, errCode);
    }
    this.step("clickStatEventTypeWXPaySuccess", step);
    this.bi?.track("pay_charge_success", about);
  }

  /** Nobody waited any longer; what was paid counts all the same. */
  private hearLater(payment: Promise<void>, order: CachedPayOrder): void {
    payment
      .then(() => (orderCache.holds(order) ? this.confirm(order, CHANNEL) : undefined))
      .catch((wrong) => this.logger.warn(this.tag, "a late answer", wrong.errMsg));
  }

  private async confirm(order: CachedPayOrder, pay_charge_channel: string): Promise<void> {
    const about = { pay_charge_channel, ...told(order) };
    try {
      await this.verifyOrder(order.notifyUrl, order.platformOrderId);
    } catch (e) {
      this.bi?.track("pay_notify_fail", about);
      throw e;
    }
    this.bi?.track("pay_notify_success", about);
  }

  // ---- the pay service ----
  async createOrder(item: PayItemInfo): Promise<ChargeInfo> {
    const { gameId, loginUrl } = SystemInfo;
    const form = {
      userId: UserInfo.userId,
      game_area: UserInfo.serverId,
      appId: gameId,
      ...device(),
      prodId: item.prodId,
      prodName: item.prodName,
      prodCount: item.prodCount || 1,
      prodPrice: item.prodPrice,
      chargeType: CHARGE,
      gameId,
      mustcharge: item.mustcharge || 1,
      prodOrderId: item.extraProdId || "",
      ...player(),
      osName: platform.kind,
      ...(item.appInfo && { appInfo: item.appInfo }),
    };
    const wrong = (data: unknown, code?: number) => refusal("Sdk_Pay_Create_Order_Fail", data, code);
    const answer = await this.post<{ chargeInfo: ChargeInfo }>(`${loginUrl}open/v4/pay/order`, form).catch((e) =>
      Promise.reject(wrong(e)),
    );
    if (!answer?.result) throw wrong(answer);
    if (answer.result.code !== 0) throw wrong(answer.result, answer.result.code);
    return answer.result.chargeInfo;
  }

  async payOrder({ chargeData, chargeTotal }: ChargeInfo): Promise<void> {
    const { mode, env, offerId, platform, zoneId, mustcharge } = chargeData;
    if (!mustcharge) return;
    const buyQuantity = chargeData.buyQuantity || COINS * chargeTotal;
    const order = { mode, env, offerId, buyQuantity, platform, currencyType: "CNY", zoneId } as const;
    await asked((o) => wx().requestMidasPayment({ ...order, ...o })).catch((e) =>
      Promise.reject(refusal("Sdk_Pay_Payment_Fail", "", e?.errCode)),
    );
  }

  /** A confirmed order is forgotten. When the line fails it is tried again by itself, each time after a longer pause. */
  async verifyOrder(notifyUrl: string, platformOrderId: string): Promise<object> {
    const order = { notifyUrl, platformOrderId };
    const wrong = (data: unknown, code?: number) => refusal("Sdk_Pay_Payment_Notify_Error", data, code);
    const who = { ...player(), userId: UserInfo.userId, appId: SystemInfo.gameId, ...device() };
    let answer: Answer;
    try {
      answer = await this.post(notifyUrl, { ...who, platformOrderId, osName: platform.kind });
    } catch (e) {
      const retry = orderCache.takeRetry(order);
      if (retry)
        void seconds(2 ** retry)
          .then(() => this.verifyOrder(notifyUrl, platformOrderId))
          .catch((again) => this.logger.warn(this.tag, "verifyOrder", again.errMsg));
      throw wrong(e);
    }
    if (!answer?.result) throw wrong(answer);
    if (answer.result.code !== 0) throw wrong(answer.result.info, answer.result.code);
    orderCache.remove(order);
    return answer;
  }

  async cancelOrder(platformOrderId: string): Promise<true> {
    const { gameId: appId, clientId, loginUrl } = SystemInfo;
    const order = { platformOrderId, appId, userId: UserInfo.userId, clientId, payType: CHARGE };
    const form = { ...order, ...player(), osName: platform.kind };
    await this.post(`${loginUrl}open/v4/pay/cancelorder`, form).catch((e) =>
      Promise.reject(refusal("Sdk_Pay_Payment_Cancel_Error", e)),
    );
    return true;
  }
  private post<R>(url: string, form: object): Promise<Answer<R>> {
    return this.http!.post(url, form, emContentType.FORM_URLENCODED);
  }

  // ---- orders that are still open ----
  recordCacheOrder(order: CachedPayOrder): boolean {
    const isNew = orderCache.record(order, (dropped) => this.lost("cache_order_limit", dropped));
    if (!isNew) this.logger.log(this.tag, "order is known", order.platformOrderId);
    return isNew;
  }
  /** All of them in turn, each after a longer pause. */
  override async checkCacheOrder(delaySeconds: number): Promise<void> {
    for (const order of orderCache.expire()) this.lost("order_expire", order);
    let pause = delaySeconds;
    for (const order of orderCache.all()) {
      await seconds(pause);
      pause *= 2;
      const confirmed = await this.confirm(order, `${CHANNEL}_cache`).then(
        () => true,
        () => false,
      );
      this.notifer.emit("SDK_PAY_VERIFY_CACHE_ORDER", confirmed, order);
    }
  }
  private lost(pay_err_info: string, order: CachedPayOrder): void {
    this.bi?.track("pay_order_error", { pay_err_info, pay_order_info: JSON.stringify(order) });
  }

  // ---- where the runtime can't charge ----
  /** Phones of a maker who wants to sell by itself: somebody in the chat helps. */
  override payWithCustomerService(item: PayItemInfo): void {
    const { wxIosPayFz, loginUrl, customerImg } = SystemInfo;
    const session = {
      ...whoBuys(item),
      appInfo: item.appInfo,
      fzTrue: wxIosPayFz,
      ...(wxIosPayFz === 1 && { fzUrl: loginUrl }),
      phone_maker: UserInfo.brand || "0",
      phone_model: UserInfo.model,
      phone_carrier: "0",
      token: UserInfo.token,
    };
    this.trackStart("iOS_cs", item);
    wx().openCustomerServiceConversation({
      sessionFrom: JSON.stringify(session),
      showMessageCard: true,
      sendMessageImg: customerImg,
      sendMessageTitle: I18N("回复任意消息继续"),
    });
  }
  override async payWithMacOS(item: PayItemInfo): Promise<string> {
    const { wxAppId: appId, wxIosPayFz: fzTrue, payCodeUrl } = SystemInfo;
    if (!payCodeUrl) throw refusal("Sdk_Pay_Create_Order_Fail", "nobody makes codes to pay with");
    const query = { appId, fzTrue, ...whoBuys(item), serverId: UserInfo.serverId, appInfo: item.appInfo };
    const url = `${payCodeUrl}${CODES}?${SdkUtils.formDataEncode(query)}`;
    await platform.loadImage(url);
    return url;
  }

  private step(name: keyof typeof clickStatEventType, values: unknown[]): void {
    this.bi?.clickStat(clickStatEventType[name], values);
  }
}

const whoBuys = ({ prodId, prodPrice, prodName }: PayItemInfo) => {
  const { roleId, userId } = UserInfo;
  return { prodId, prodPrice, prodName, roleId: roleId || userId, userId };
};
