import type { SdkAccount, SdkAntiAddiction, SdkChannel, SdkHttp, SdkPay } from "./components";
import type { NativeBase } from "./SdkBase";
import { SdkEventManager } from "./SdkEventManager";
import { SdkLog } from "./SdkLog";
import { SdkSingleton } from "./SdkSingleton";
import { type GaEnv, SdkSystemInfo } from "./SdkSystemInfo";

interface Tracker {
  track(event: string, properties?: object): void;
}

/** Holds the platform's components for the game; those that a platform lacks stay absent. */
export class SdkManager extends SdkSingleton {
  logger = SdkLog.getInstance();
  notifier = SdkEventManager.getInstance();
  isInit = false;
  ga?: Tracker;
  ta?: Tracker;
  native?: NativeBase;
  http?: SdkHttp;
  account?: SdkAccount;
  pay?: SdkPay;
  channel?: SdkChannel;
  antiAddiction?: SdkAntiAddiction;

  Init(): this {
    this.logger = SdkLog.getInstance().Init().setEnableLog(true);
    this.notifier = SdkEventManager.getInstance().Init();
    SdkSystemInfo.getInstance().Init();
    this.logger.log("sdk", "初始化完成");
    return this;
  }
  UnInit(): void {}

  Setup(env: GaEnv, version: string, applyPlatformConfig = true): this {
    SdkSystemInfo.getInstance().Setup(env, version, applyPlatformConfig);
    this.isInit = true;
    return this;
  }

  track(event: string, properties?: object): this {
    if (this.isInit) this.ga?.track(event, properties);
    return this;
  }
  taTrack(event: string, properties?: object): this {
    if (this.isInit) this.ta?.track(event, properties);
    return this;
  }
  setEnableLog(on: boolean): this {
    this.logger.setEnableLog(on);
    return this;
  }
}
