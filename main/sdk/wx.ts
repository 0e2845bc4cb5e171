// What the platform layer uses of the messaging app's runtime. Older apps lack the optional ones.
import type { HostRecord, Rect } from "./IDevice";

/**
 * R is what success receives. All three are optional, so an operation can be started without
 * caring for its outcome, as WechatShare does when it resets the menu.
 */
export type Callbacks<R = unknown> = { success?(r: R): void; fail?(e: { errMsg: string }): void; complete?(): void };
/**
 * For calls whose fields are not worth typing: any name passes the compiler and the answer is any,
 * so a misspelt field shows only at run time.
 */
export type Options = Record<string, unknown> & Callbacks<any>;

/** What somebody is called, and their picture. */
export interface WxUser {
  nickName: string;
  avatarUrl: string;
}
/** The user with the proof of it, when it was asked for. */
export interface WxUserInfo {
  userInfo?: WxUser;
  encryptedData?: string;
  iv?: string;
}
/**
 * Lies over the game as a native element, so it stays on the screen until destroy is called.
 */
export interface WxButton {
  onTap(f: (r: WxUserInfo) => void): void;
  destroy(): void;
}
export interface WxOpened extends HostRecord {
  path?: string;
  referrerInfo?: { appId?: string };
}
export interface WxNetwork {
  /**
   * Optional because two calls share this type: a change of network tells it, while getNetworkType
   * gives the type of network only.
   */
  isConnected?: boolean;
  errMsg?: string;
  networkType: string;
}
export interface WxSystem {
  platform: string;
  brand: string;
  model: string;
  system: string;
  version: string;
  SDKVersion: string;
  benchmarkLevel: number;
}
/**
 * Nothing but parameterList is optional, so every update states the settings in full and does not
 * lean on those of an earlier one.
 */
export interface WxShareMenu {
  withShareTicket: boolean;
  isUpdatableMessage: boolean;
  activityId: string;
  templateInfo: { parameterList?: { name: string; value: string }[] };
}
export interface WxCard {
  title: string;
  imageUrl: string;
  imageUrlId?: string;
  /**
   * Pairs such as a=1&b=2 without a question mark. Values must be encoded by the caller; they come
   * back as the query when somebody opens the card.
   */
  query: string;
}

export interface WxPayment {
  mode: string;
  env: number;
  offerId: string;
  buyQuantity: number;
  platform: string;
  currencyType: "CNY";
  zoneId: string;
}

export interface WxAdError {
  errCode?: number;
  errMsg?: string;
}
/** An advertisement. Those that lie over the game have a style; the others are loaded, and closed. */
export interface WxAd {
  style: { left: number; top: number; width?: number };
  load(): Promise<void>;
  show(): Promise<void>;
  hide(): Promise<void>;
  destroy(): void;
  onLoad(f: () => void): void;
  onError(f: (e: WxAdError) => void): void;
  /**
   * Removing a listener needs the very function that was registered; a new arrow function with the
   * same body removes nothing. The same holds for offClose.
   */
  offError(f: (e: WxAdError) => void): void;
  onResize(f: (size: { width: number; height: number }) => void): void;
  /**
   * The argument may be missing, so a handler must allow for that before it reads isEnded to
   * decide on a reward.
   */
  onClose(f: (r?: { isEnded?: boolean }) => void): void;
  offClose(f: (r?: { isEnded?: boolean }) => void): void;
  isShow?(): boolean;
}
/**
 * O adds what one kind of advertisement needs besides its unit id, such as the style of a banner;
 * left out, the id is enough.
 */
type MakeAd<O = {}> = (o: { adUnitId: string } & O) => WxAd;

export interface WxFiles {
  access(o: { path: string } & Callbacks): void;
  /**
   * Returns nothing when the path exists and throws when it does not, so it is used inside a try.
   */
  accessSync(path: string): void;
  mkdir(o: Options): void;
  mkdirSync(path: string, parents: boolean): void;
  rmdir(o: Options): void;
  readdir(o: Options): void;
  readdirSync(path: string): string[];
  readFile(o: Options): void;
  unzip(o: Options): void;
  renameSync(from: string, to: string): void;
  rename(o: { oldPath: string; newPath: string } & Callbacks): void;
  /**
   * Moves the temporary file, so tempFilePath is of no use after a success.
   */
  saveFile(o: { tempFilePath: string; filePath: string } & Callbacks): void;
  unlink(o: { filePath: string } & Callbacks): void;
  getSavedFileList(o: Callbacks<{ fileList: { filePath: string }[] }>): void;
  removeSavedFile(o: { filePath: string } & Callbacks): void;
}

/**
 * Methods with Callbacks answer later and can be wrapped by asked; those ending in Sync answer at
 * once. Listeners added through the on methods cannot be taken off again here, so each should be
 * registered once.
 */
export interface Wx {
  /**
   * The code is short-lived and good for one exchange by a server, so every login needs a new one.
   */
  login(o: Callbacks<{ code: string }>): void;
  checkSession(o: Callbacks): void;
  getSetting(o: Callbacks<{ authSetting: Record<string, boolean | undefined> }>): void;
  /**
   * encryptedData and iv come only when withCredentials is true.
   */
  getUserInfo(o: { withCredentials: boolean } & Callbacks<WxUserInfo>): void;
  createUserInfoButton(o: { type: "text"; text: string; style: object }): WxButton;
  requirePrivacyAuthorize?(o: Callbacks): void;
  getGameClubData?(o: { dataTypeList: object[] } & Callbacks<{ encryptedData: string; iv: string }>): void;
  createGameClubButton?(o: { type: "text"; text: string; style: object }): { destroy(): void };
  showShareMenu(o: { withShareTicket: boolean }): void;
  updateShareMenu(o: WxShareMenu & Callbacks): void;
  shareAppMessage(o: WxCard & Callbacks): void;
  /**
   * The handler has to return the card directly; it cannot wait for a request first.
   */
  onShareAppMessage(f: () => WxCard & Callbacks): void;
  onNetworkStatusChange(f: (r: WxNetwork) => void): void;
  onError(f: (e: { message: string; stack?: string }) => void): void;
  getSystemInfo(o: Callbacks<WxSystem>): void;
  getDeviceInfo?(): { memorySize?: string | number };
  getLaunchOptionsSync(): WxOpened;
  getAccountInfoSync?(): { miniProgram?: { appId: string; envVersion?: string; version?: string } };
  postMessage(message: object): void;
  setUserCloudStorage(o: { KVDataList: { key: string; value: string }[] } & Callbacks): void;
  createRewardedVideoAd: MakeAd;
  createInterstitialAd: MakeAd;
  createBannerAd: MakeAd<{ adIntervals: number; style: WxAd["style"] }>;
  createCustomAd: MakeAd<{ style: WxAd["style"] }>;
  /**
   * The answer is keyed by template id, for example { a: "accept", b: "reject" }, so a success
   * alone does not mean that anything was accepted.
   */
  requestSubscribeMessage(o: { tmplIds: string[] } & Callbacks<Record<string, string>>): void;
  env: { USER_DATA_PATH: string };
  getFileSystemManager(): WxFiles;
  downloadFile(o: Options): unknown;
  getSystemInfoSync(): { platform: string; SDKVersion: string; windowWidth: number; windowHeight: number };
  onShow(f: (r: WxOpened) => void): void;
  onHide(f: (r: HostRecord) => void): void;
  showToast(o: { title: string; icon: "none" }): void;
  /**
   * Stays on the screen until hideLoading, so failing paths must call that too.
   */
  showLoading(o: { title: string }): void;
  hideLoading(): void;
  /** Charges the player; a failure says by its code whether they changed their mind. */
  requestMidasPayment(o: WxPayment & Callbacks): void;
  openCustomerServiceConversation(o: object): void;
  vibrateLong(o: Callbacks): void;
  vibrateShort(o: { type: "light" } & Callbacks): void;
  triggerGC(): void;
  getBatteryInfo(o: object): void;
  getNetworkType?(o: Callbacks<WxNetwork>): void;
  requestSubscribeSystemMessage?(o: { msgTypeList: string[] }): void;
  setEnableDebug?(o: { enableDebug: boolean }): void;
  navigateToMiniProgram?(o: object): void;
  setKeepScreenOn?(o: { keepScreenOn: boolean }): void;
  setScreenBrightness?(o: { value: number } & Callbacks): void;
  getScreenBrightness?(o: Callbacks<{ value?: number }>): void;
  checkIsAddedToMyMiniProgram?(o: Callbacks<{ added?: boolean }>): void;
  exitMiniProgram?(o: object): void;
  restartMiniProgram?(o: object): void;
  getMenuButtonBoundingClientRect?(): Rect;
  onMemoryWarning?(f: () => void): void;
  /**
   * applyUpdate restarts the app with the new version and may be called only after onUpdateReady.
   */
  getUpdateManager?(): {
    onCheckForUpdate(f: (r: { hasUpdate: boolean }) => void): void;
    onUpdateReady(f: () => void): void;
    onUpdateFailed(f: () => void): void;
    applyUpdate(): void;
  };
}

/**
 * Looks the runtime up at each call, so a fake put in place after import is found. The cast hides
 * that outside the messaging app the result may be undefined.
 */
export const wx = (): Wx => (globalThis as unknown as { wx: Wx }).wx;

/** An operation of the runtime that is answered later. */
export const asked = <R>(run: (o: Callbacks<R>) => void): Promise<R> =>
  new Promise((success, fail) => run({ success, fail }));
