import { platform as device } from "#engine/platform";
import type { GaBase } from "./ga/GaBase";
import type { HttpBase } from "./http/HttpBase";
import { StateInfo } from "./records";
import type { SdkEventManager } from "./SdkEventManager";
import type { SdkLog } from "./SdkLog";

/** What every component of the platform layer is made with. */
export type SdkParts = [
  platform: unknown,
  bi: GaBase | undefined,
  http: HttpBase | undefined,
  logger: SdkLog,
  notifer: SdkEventManager,
  native: NativeBase | undefined,
];

export class SdkBase {
  readonly platform: any;
  readonly bi: GaBase | undefined;
  readonly http: HttpBase | undefined;
  readonly logger: SdkLog;
  readonly notifer: SdkEventManager;
  readonly native: NativeBase | undefined;

  constructor(...[platform, bi, http, logger, notifer, native]: SdkParts) {
    this.platform = platform;
    this.bi = bi;
    this.http = http;
    this.logger = logger;
    this.notifer = notifer;
    this.native = native;
  }
  checkIsNetWork(): boolean {
    return StateInfo.networkConnected && StateInfo.networkType !== "offline";
  }
}

/** From this height to width on, a screen counts as long. */
const LONG = 2;
/** A phone's screen is longer than a tablet's. */
const TABLET = 1.6;

/** What the device's shape is called. */
export class NativeBase extends SdkBase {
  private get ratio(): number {
    const { w, h } = device.window();
    return Math.max(w, h) / Math.min(w, h);
  }
  isIpx(): boolean {
    return this.is2To1() && device.window().notchTop > 0;
  }
  is2To1(): boolean {
    return this.ratio >= LONG;
  }
  isPad(): boolean {
    return device.system.mobile && this.ratio < TABLET;
  }
}
export class AndroidNative extends NativeBase {}
export class WechatNative extends NativeBase {}
export class WebbrowserNative extends NativeBase {}
