// What the platform layer uses of the messaging app's runtime. Older apps lack the optional ones.
import type { HostRecord, Rect } from "./IDevice";

type Callbacks<R = unknown> = { success?(r: R): void; fail?(e: { errMsg: string }): void; complete?(): void };
export type Options = Record<string, unknown> & Callbacks<any>;

export interface WxFiles {
  access(o: { path: string } & Callbacks): void;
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
  saveFile(o: { tempFilePath: string; filePath: string } & Callbacks): void;
  unlink(o: { filePath: string } & Callbacks): void;
  getSavedFileList(o: Callbacks<{ fileList: { filePath: string }[] }>): void;
  removeSavedFile(o: { filePath: string } & Callbacks): void;
}

export interface Wx {
  env: { USER_DATA_PATH: string };
  getFileSystemManager(): WxFiles;
  downloadFile(o: Options): unknown;
  getSystemInfoSync(): { platform: string; SDKVersion: string; windowWidth: number; windowHeight: number };
  onShow(f: (r: HostRecord) => void): void;
  onHide(f: (r: HostRecord) => void): void;
  showToast(o: { title: string; icon: "none" }): void;
  openCustomerServiceConversation(o: object): void;
  vibrateLong(o: Callbacks): void;
  vibrateShort(o: { type: "light" } & Callbacks): void;
  triggerGC(): void;
  getBatteryInfo(o: object): void;
  getNetworkType?(o: Callbacks<{ networkType: string }>): void;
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
  getUpdateManager?(): {
    onCheckForUpdate(f: (r: { hasUpdate: boolean }) => void): void;
    onUpdateReady(f: () => void): void;
    onUpdateFailed(f: () => void): void;
    applyUpdate(): void;
  };
}

export const wx = (): Wx => (globalThis as unknown as { wx: Wx }).wx;
