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

/** What the host offers beside drawing, sound and files. What a device lacks does nothing. */
export interface IDevice {
  vibrateLong(): void;
  vibrateShort(): void;
  listenMemory(onWarning: () => void): void;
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
}

export const NO_RECT: Rect = { left: 0, right: 0, top: 0, bottom: 0, width: 0, height: 0 };
