/*
 * Puts the device and system calls of the wx runtime behind one interface: vibration, memory,
 * brightness, restart, saved files and screen geometry. Several runtime methods are optional;
 * where one is absent, the call does nothing or takes a fallback, and getNetworkType and
 * getScreenBrightness then never call done. The only state kept is the brightness from before
 * dimming, which setScreenBrightnessLow saves and restoreScreenBrightness takes back.
 */
import { log, warning } from "#engine/log";
import { dropUnusedPages } from "#engine/pages";
import { screen } from "#engine/screen";
import { type CornerButton, type HostRecord, type IDevice, NO_RECT } from "./IDevice";
import { SdkUtils } from "./SdkUtils";
import { wx } from "./wx";

/** From this version on, computers can restart the game too. */
const RESTARTS = "2.29.2";
const logged = (name: string) => ({
  success: () => log(name, "success"),
  fail: (e: unknown) => log(name, "fail", e),
});

export class WxDevice implements IDevice {
  private brightness: number | undefined;

  vibrateLong(): void {
    wx().vibrateLong(logged("vibrateLong"));
  }
  vibrateShort(): void {
    wx().vibrateShort({ type: "light", ...logged("vibrateShort") });
  }
  getBatteryInfo(o: Parameters<IDevice["getBatteryInfo"]>[0]): void {
    wx().getBatteryInfo(o);
  }
  getNetworkType(done: (type: string) => void): void {
    wx().getNetworkType?.({ success: ({ networkType }) => done(networkType) });
  }
  listenMemory(): void {
    try {
      wx().onMemoryWarning?.(() => {
        log("onMemoryWarningReceive");
        this.garbageCollect();
      });
    } catch (e) {
      warning("listenMemory", e);
    }
  }
  garbageCollect(): void {
    // Pages go first, so that the collection can free what they held.
    dropUnusedPages();
    wx().triggerGC();
  }
  navigateToMiniProgram({ toappid, path = "?from=vnzo" }: { toappid: string; path?: string }): void {
    const host = wx();
    if (!host.navigateToMiniProgram) return this.showToast("当前微信版本过低，无法跳转");
    const to = { appId: toappid, path, envVersion: "release", extraData: { from: path } };
    host.navigateToMiniProgram({ ...to, ...logged("navigateToMiniProgram") });
  }
  keepScreenOn(): void {
    wx().setKeepScreenOn?.({ keepScreenOn: true });
  }
  setScreenBrightness(value: number, done?: () => void): void {
    // success stands after the spread and replaces the logging one, so only a failure is logged
    // here.
    wx().setScreenBrightness?.({ ...logged("setScreenBrightness"), value, success: () => done?.() });
  }
  getScreenBrightness(done: (value: number) => void): void {
    wx().getScreenBrightness?.({ success: ({ value = 1 }) => done(value) });
  }
  setScreenBrightnessLow(): void {
    // A saved value means that the screen is already dimmed: reading again would save 0 as the
    // player's own brightness.
    if (this.brightness !== undefined) return this.setScreenBrightness(0);
    this.getScreenBrightness((value) => {
      // Two calls may both be waiting for a reading; ??= keeps the first, since the second may
      // already see the dimmed screen.
      this.brightness ??= value;
      this.setScreenBrightness(0);
    });
  }
  restoreScreenBrightness(): void {
    const before = this.brightness;
    if (before === undefined) return;
    // Cleared before the reading comes back, so a second restore does nothing and the next dimming
    // saves a new value.
    this.brightness = undefined;
    this.getScreenBrightness((now) => {
      if (now !== before) this.setScreenBrightness(before);
    });
  }
  checkIsAddedToMyMiniProgram(done: (added: number | boolean) => void): void {
    const host = wx();
    if (!host.checkIsAddedToMyMiniProgram) return done(0);
    host.checkIsAddedToMyMiniProgram({ success: ({ added = true }) => done(added), fail: () => done(0) });
  }
  showToast(text: string): void {
    wx().showToast({ title: text, icon: "none" });
  }
  exitGame(): void {
    wx().exitMiniProgram?.({});
  }
  restartGame(): void {
    const host = wx();
    const { platform, SDKVersion } = host.getSystemInfoSync();
    // Only computers are held to the version; on other platforms it is enough that the method
    // exists.
    const old = /^(windows|mac)$/.test(platform) && SdkUtils.compareVersion(SDKVersion, RESTARTS) < 0;
    if (host.restartMiniProgram && !old) host.restartMiniProgram({});
    else this.exitGame();
  }
  onShow(f: (r?: HostRecord) => void): void {
    wx().onShow(f);
  }
  onHide(f: (r?: HostRecord) => void): void {
    wx().onHide(f);
  }
  getCornerBtnCenterPos(): CornerButton {
    const rect = wx().getMenuButtonBoundingClientRect?.();
    // Callers without a menu button get a copy, so changing it leaves the shared NO_RECT alone.
    if (!rect) return { ...NO_RECT };
    const { x, y } = this.convertScreenPosToGamePos(rect.left, rect.bottom);
    return { ...rect, x, y };
  }
  showCornerBtnTip(): boolean {
    return wx().getSystemInfoSync().platform === "windows";
  }
  convertScreenPosToGamePos(x: number, y: number): { x: number; y: number; z: number } {
    const { windowWidth: w, windowHeight: h } = wx().getSystemInfoSync();
    // Moves the origin from the window's top left to its centre and turns y upwards. With a window
    // of 400 by 800 and a screen of 720 by 1440, the point (300, 200) becomes x = 100 * 720 / 400
    // = 180 and y = 200 * 1440 / 800 = 360.
    return { x: ((x - w / 2) * screen.w) / w, y: ((h / 2 - y) * screen.h) / h, z: 0 };
  }
  clearLocalCacheFile(): void {
    const files = wx().getFileSystemManager();
    files.getSavedFileList({
      success: ({ fileList }) => {
        for (const { filePath } of fileList) files.removeSavedFile({ filePath });
      },
    });
  }
  openCustomerServiceConversation(options: object | null): void {
    wx().openCustomerServiceConversation(options ?? {});
  }
}
