export interface Rect {
  left: number;
  right: number;
  top: number;
  bottom: number;
  width: number;
  height: number;
}
/** Where the messaging app's own menu button lies: in the window's points, and its corner in the game's units. */
export type CornerButton = Rect & { x?: number; y?: number };
export type HostRecord = { scene?: number; query?: Record<string, string> };

export interface BatteryInfo {
  /** In per cent. */
  level: number;
  isCharging: boolean;
}

/** What the host offers beside drawing, sound and files. What a device lacks does nothing. */
export interface IDevice {
  getBatteryInfo(o: { success?(info: BatteryInfo): void; fail?(e: { errMsg: string }): void }): void;
  /** "wifi", "4g" …; nothing where the device does not tell. */
  getNetworkType(done: (type: string) => void): void;
  vibrateLong(): void;
  vibrateShort(): void;
  /** From now on a device short of memory gets back what no screen shows. */
  listenMemory(): void;
  garbageCollect(): void;
  navigateToMiniProgram(o: { toappid: string; path?: string }): void;
  keepScreenOn(): void;
  /** 0 to 1. */
  setScreenBrightness(value: number, done?: () => void): void;
  getScreenBrightness(done: (value: number) => void): void;
  setScreenBrightnessLow(): void;
  restoreScreenBrightness(): void;
  checkIsAddedToMyMiniProgram(done: (added: number | boolean) => void): void;
  showToast(text: string): void;
  exitGame(): void;
  restartGame(): void;
  onShow(f: (r?: HostRecord) => void): void;
  onHide(f: (r?: HostRecord) => void): void;
  getCornerBtnCenterPos(): CornerButton;
  showCornerBtnTip(): boolean;
  convertScreenPosToGamePos(x: number, y: number): { x: number; y: number; z: number };
  clearLocalCacheFile(): void;
  openCustomerServiceConversation(options: object | null): void;

  // Outside the messaging app only.
  getSystemInfoSync?(): SystemRecord;
  getSystemInfo?(): SystemRecord;
  getLaunchOptionsSync?(): HostRecord | undefined;
  /** Before an update of the app. */
  checkForUD?(done: () => void): void;
  isLowMemory?(): boolean;
  supportFeekBack?(): boolean;
  highBenchMarkLevel?(): boolean;
  exitGameProgram?(): void;
  openUrl?(url: string): void;
}

export const testSystemInfo = {
  platform: "web",
  brand: "未知厂商",
  snsAppVer: "6.6.1",
  model: "未知设备",
  system: "web 10.10",
  sdkVersion: "0.0.0",
};
export type SystemRecord = typeof testSystemInfo;

export const NO_RECT: Rect = { left: 0, right: 0, top: 0, bottom: 0, width: 0, height: 0 };
