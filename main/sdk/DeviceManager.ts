/*
 * Picks the device and file services that fit the platform and passes the host's show and hide on
 * as game events. OnLoad has to run before device or fileSystem is used, as both are unset until
 * then. Configuration is read separately, from bundles loaded on demand.
 */
import { loadBundle, loadFile } from "#engine/assets";
import { platform } from "#engine/platform";
import { Const } from "../Const";
import { EventManager } from "../EventManager";
import { Singleton } from "../Singleton";
import { DefFileSystem, type IFileSystem, WxFileSystem } from "./files";
import type { HostRecord, IDevice } from "./IDevice";
import type { SdkConfig } from "./records";
import { WbDevice } from "./WbDevice";
import { WxDevice } from "./WxDevice";

/**
 * The bundle has to be there before its file can be asked for by name. The cast checks nothing: T
 * is the caller's word for what the file holds.
 */
async function config<T>(bundle: string, name: string): Promise<T> {
  await loadBundle(bundle);
  return (await loadFile("json", name)) as T;
}

/** The host's services beside the game's platform, chosen once a run. */
export class DeviceManager extends Singleton {
  device!: IDevice;
  fileSystem!: IFileSystem;

  override OnLoad(): void {
    // Every kind other than "wechat", apps included, gets the browser's pair.
    const inApp = platform.kind === "wechat";
    this.device = inApp ? new WxDevice() : new WbDevice();
    this.fileSystem = inApp ? new WxFileSystem() : new DefFileSystem();
    this.device.onShow((r) => this.emit(Const.EVENT_SHOW, r));
    this.device.onHide((r) => this.emit(Const.EVENT_HIDE, r));
  }

  /**
   * Without an owner the function is its own owner, so off then needs that same function; an
   * inline arrow could not be named again.
   */
  on(event: string, f: (r?: HostRecord) => void, owner: unknown = f): void {
    EventManager.on(event, f, owner);
  }
  off(event: string, owner: unknown): void {
    EventManager.off(event, owner);
  }
  emit(event: string, ...args: unknown[]): void {
    EventManager.emit(event, ...args);
  }

  /** Addresses, versions and keys of this build. */
  loadGameConfig<T>(): Promise<T> {
    return config("dev", "game_config");
  }
  /** Settings of the platform layer. */
  loadSdkConfig(): Promise<SdkConfig> {
    return config("sdk", "config");
  }
}
