import { platform } from "#engine/platform";
import { answered } from "../native/SDKAdapter";
import { SDKInterface } from "../native/SDKInterface";
import { UserInfo } from "../records";
import { PayBase, type PayItemInfo } from "./PayBase";

interface Types {
  result?: { store_payment?: { paytype?: string }[] };
}

/** Payments of an app, which its shell makes with the device's store. */
export class AndroidPay extends PayBase {
  /** What the shell was last asked to charge. */
  currentBuyItem: object | undefined;

  override async buyItem(item: PayItemInfo): Promise<true> {
    const { userId } = UserInfo;
    if (userId) SDKInterface.SetUserId(String(userId));
    if (platform.kind === "android") item.payType ||= await this.payTypeOf(item);
    this.trackStart("googleplay", item);
    const { prodId, prodName, prodCount, orderId, payType, extraData: extra } = item;
    const request = { prodId, prodName, prodCount, orderId, payType, extra };
    this.currentBuyItem = request;
    await answered((heard) => SDKInterface.Pay(request, heard)).catch(() => Promise.reject());
    return true;
  }
  private async payTypeOf({ prodId, prodName }: PayItemInfo): Promise<string> {
    const text = await answered((heard) => SDKInterface.GetPayTypes({ prodId, prodName }, heard));
    const type = (JSON.parse(text) as Types)?.result?.store_payment?.[0]?.paytype;
    if (!type) throw "can not find payType!";
    return type;
  }

  override async GetSkuDetailsList(): Promise<unknown> {
    const text = await answered((heard) => SDKInterface.GetSkuDetailsList(heard)).catch(() => Promise.reject());
    const details = JSON.parse(text || "null");
    return details ?? Promise.reject();
  }
}
