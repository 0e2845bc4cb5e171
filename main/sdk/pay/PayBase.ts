// Purchases with real money, as the game asks for them. What was bought comes from the game server.
import { SdkBase } from "../SdkBase";

export interface PayItemInfo {
  /** The product's name at the pay service and in stores. */
  prodId: string;
  prodName: string;
  /** In yuan. */
  prodPrice: number;
  prodCount: number;
  /** The game's own number for the order. */
  extraProdId: string;
  /** Comes back to the game server with the payment. */
  appInfo: string;
  /** 1: the platform must charge. */
  mustcharge: 0 | 1;
  // Apps only.
  payType?: string;
  orderId?: string;
  extraData?: string;
}

/** Where nobody can be charged nothing happens. */
export class PayBase extends SdkBase {
  readonly tag = "pay";

  async buyItem(_item: PayItemInfo): Promise<unknown> {
    return undefined;
  }
  payWithCustomerService(item: PayItemInfo): void {
    this.logger.log(this.tag, item.prodId);
  }
  /** Gives the address of a picture to scan and pay with. */
  async payWithMacOS(_item: PayItemInfo): Promise<string> {
    return "";
  }
  /** Orders of earlier runs that were paid, perhaps, and never confirmed. */
  async checkCacheOrder(_delaySeconds: number): Promise<void> {}
  /** What the store says of its products. */
  async GetSkuDetailsList(): Promise<unknown> {
    return undefined;
  }

  protected trackStart(pay_charge_channel: string, { prodId, prodPrice, prodName, prodCount }: PayItemInfo): void {
    this.bi?.track("pay_order_start", {
      pay_charge_channel,
      pay_prodid: prodId,
      pay_prodprice: prodPrice,
      pay_prodname: prodName,
      pay_prodcount: prodCount,
    });
  }
}
export class WebbrowserPay extends PayBase {}
