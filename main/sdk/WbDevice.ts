/*
 * Answers the device interface where the messaging app is absent. Many calls only log their name,
 * questions get a fixed answer at once, and a few reach the platform or the page itself: opening
 * addresses, show and hide, freeing pages, leaving and restarting.
 */
import { log } from "#engine/log";
import { dropUnusedPages } from "#engine/pages";
import { platform } from "#engine/platform";
import {
  type CornerButton,
  type HostRecord,
  type IDevice,
  NO_RECT,
  type SystemRecord,
  testSystemInfo,
} from "./IDevice";

/**
 * Makes a method that logs its own name and ignores its arguments, a done callback among them.
 */
const only = (name: string) => (): void => log(name);

/** Browsers and apps: most of what a messaging app offers is not there. */
export class WbDevice implements IDevice {
  vibrateLong = only("vibrateLong");
  vibrateShort = only("vibrateShort");
  listenMemory = only("listenMemory");
  keepScreenOn = only("keepScreenOn");
  setScreenBrightness = only("setScreenBrightness");
  setScreenBrightnessLow = only("setScreenBrightnessLow");
  restoreScreenBrightness = only("restoreScreenBrightness");
  clearLocalCacheFile = only("clearLocalCacheFile");
  openCustomerServiceConversation = only("openCustomerServiceConversation");
  navigateToMiniProgram(): void {}
  /**
   * Fails at once, before the call returns; success is never called.
   */
  getBatteryInfo({ fail }: Parameters<IDevice["getBatteryInfo"]>[0]): void {
    fail?.({ errMsg: "Method not implemented." });
  }
  getNetworkType(): void {}
  garbageCollect(): void {
    dropUnusedPages();
  }
  /**
   * Hands out the shared record itself, so a change made by one caller would show for all.
   */
  getSystemInfoSync(): SystemRecord {
    return testSystemInfo;
  }
  getSystemInfo(): SystemRecord {
    return testSystemInfo;
  }
  getLaunchOptionsSync(): undefined {}
  /**
   * There is no update to wait for, so the caller goes on within the same call.
   */
  checkForUD(done: () => void): void {
    done();
  }
  isLowMemory(): boolean {
    return false;
  }
  supportFeekBack(): boolean {
    return false;
  }
  highBenchMarkLevel(): boolean {
    return true;
  }
  openUrl(url: string): void {
    platform.openUrl(url);
  }
  showToast(text: string): void {
    log("showToast", text);
  }
  getScreenBrightness(done: (value: number) => void): void {
    done(1);
  }
  checkIsAddedToMyMiniProgram(done: (added: number) => void): void {
    done(1);
  }
  exitGameProgram(): void {
    log("exitGameProgram");
    if (platform.kind !== "browser") return;
    // Replacing leaves no way back to the game in the history. Browsers may refuse to close a
    // window that no script opened; then the blank page stays.
    globalThis.location.replace("about:blank");
    globalThis.close();
  }
  exitGame(): void {
    // Leaving and restarting are both a reload of the page; the kind "none" is left out.
    if (platform.kind !== "none") globalThis.location.reload();
  }
  restartGame(): void {
    this.exitGame();
  }
  onShow(f: (r?: HostRecord) => void): void {
    // The wrapper passes no record on, so listeners must cope with undefined.
    platform.onShow(() => f());
  }
  onHide(f: (r?: HostRecord) => void): void {
    platform.onHide(() => f());
  }
  getCornerBtnCenterPos(): CornerButton {
    // The spread makes a copy, so callers do not share NO_RECT; the rectangle is all zeros and
    // only the corner has a position.
    return { ...NO_RECT, x: 139.71830985915494, y: 617.4647887323943 };
  }
  showCornerBtnTip(): boolean {
    return false;
  }
  convertScreenPosToGamePos(x: number, y: number): { x: number; y: number; z: number } {
    return { x, y, z: 0 };
  }
}
