// What the game asks of a platform's payments.

export interface SdkItem {
  prodId: string;
  prodName: string;
  prodPrice: number;
  prodCount: number;
  appInfo: string;
}
export interface SdkPay {
  buyItem(item: SdkItem): Promise<unknown>;
  payWithCustomerService(item: SdkItem): void;
  /** Gives the picture of a code to pay with. */
  payWithMacOS(item: SdkItem): Promise<unknown>;
  GetSkuDetailsList(): Promise<unknown>;
}
