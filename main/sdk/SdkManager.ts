import { guarded } from "#engine/log";
import type { AccountManager } from "./account/AccountManager";
import type { ChannelBase } from "./channel/ChannelBase";
import type { GaBase } from "./ga/GaBase";
import { SdkTimerRecord } from "./ga/SdkTimerRecord";
import type { HttpBase } from "./http/HttpBase";
import type { PayBase } from "./pay/PayBase";
import type { AndroidAntiAddiction } from "./privacy/AntiAddiction";
import type { NativeBase } from "./SdkBase";
import { SdkEventManager } from "./SdkEventManager";
import { SdkLog } from "./SdkLog";
import { SdkSingleton } from "./SdkSingleton";
import { type GaEnv, SdkSystemInfo } from "./SdkSystemInfo";
import type { ThinkingBase } from "./ta/ThinkingBase";

/** Makes the components of one platform. */
export type SdkBuild = (sdk: SdkManager) => void;

/** Holds the platform's components for the game; those that a platform lacks stay absent. */
export class SdkManager extends SdkSingleton {
  logger = SdkLog.getInstance();
  notifier = SdkEventManager.getInstance();
  isInit = false;
  ga?: GaBase;
  ta?: ThinkingBase;
  native?: NativeBase;
  http?: HttpBase;
  account?: AccountManager;
  pay?: PayBase;
  channel?: ChannelBase;
  antiAddiction?: AndroidAntiAddiction;

  Init(): this {
    this.logger = SdkLog.getInstance().Init().setEnableLog(true);
    this.notifier = SdkEventManager.getInstance().Init();
    SdkSystemInfo.getInstance().Init();
    SdkTimerRecord.getInstance().Init();
    this.logger.log("sdk", "初始化完成");
    return this;
  }
  UnInit(): void {}

  /**
   * Without `build`, as in a phone's browser, there are no components. One that a platform can't make, with all after it, is
   * missing, too: the game goes on without.
   */
  Setup(env: GaEnv, version: string, applyPlatformConfig = true, build?: SdkBuild): this {
    SdkSystemInfo.getInstance().Setup(env, version, applyPlatformConfig);
    if (build) guarded("platform", build, this);
    this.logger.log("sdk", "setup完成");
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
