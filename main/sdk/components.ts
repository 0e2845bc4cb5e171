// What the game asks of a platform's own services. Each platform builds those that it has.

/** Answers are parsed JSON; failures reject with an `SdkRejection`. */
export interface SdkHttp {
  get<T>(url: string, params?: Record<string, string>): Promise<T>;
  post<T>(url: string, data: string | object, contentType: number): Promise<T>;
}
export interface SdkAccount {
  login(): Promise<unknown>;
  checkUserInfoScopeState(): Promise<unknown>;
  getUserInfo(withCredentials: boolean): Promise<{ nickName: string; avatarUrl: string }>;
  /** A native button over one of the game's: only a tap on it may ask for the player's picture. */
  createUserInfoButton(
    rect: { left: number; top: number; width: number; height: number },
    onSuccess: () => void,
    onFail?: () => void,
  ): { destroy(): void } | undefined;
  getWxEncryptedData(encryptedData: string, iv: string): Promise<{ data: unknown }>;
}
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
export interface SdkChannel {
  /** The platform's own object. */
  readonly platform: unknown;
  /** To where the friends' ranking is drawn. */
  sendMsg(message: object): void;
}
/** Protects minors. */
export interface SdkAntiAddiction {
  GetSurveyInfo(): Promise<object>;
}
