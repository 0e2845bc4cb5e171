import { platform } from "#engine/platform";
import { AndroidConfig, iOSConfig, type SdkConfig, SystemInfo, SystemInfoEnv, sections, WeChatConfig } from "./records";
import { SdkLog } from "./SdkLog";
import { SdkSingleton } from "./SdkSingleton";

/** Environments of the analytics, and with them of the platform's services. */
export const emGaEnv = { Online: "online", SimOnline: "sim", Test: "test", None: "none" } as const;
export type GaEnv = (typeof emGaEnv)[keyof typeof emGaEnv];

const ofPlatform: { [kind: string]: SdkConfig } = {
  wechat: WeChatConfig,
  android: AndroidConfig,
  ios: iOSConfig,
};
/** Never to be seen in a log. */
const SECRET = /key|token|secret/i;

/** Lays configuration files over the records of the platform layer. */
export class SdkSystemInfo extends SdkSingleton {
  private logger = SdkLog.getInstance();

  Init(): void {
    this.logger = SdkLog.getInstance();
  }
  UnInit(): void {}

  ChangeConfig(config: SdkConfig, env: GaEnv): void {
    for (const name of Object.keys(sections) as (keyof typeof sections)[])
      this.overlay(name, sections[name], config[name] ?? {}, env);
  }

  Setup(env: GaEnv, version: string, applyPlatformConfig = true): void {
    if (!applyPlatformConfig) return;
    SystemInfo.gameVersion = version;
    const config = ofPlatform[platform.kind];
    if (config) this.ChangeConfig(config, env);
    const changes = SystemInfoEnv[env];
    if (!changes) return;
    this.overlay("SystemInfo", SystemInfo, changes, env);
    SystemInfo.debugFzUrl = SystemInfo.loginUrl;
  }

  /** Each value is replaced as a whole, a record too. */
  private overlay(name: string, record: object, changes: object, env: GaEnv): void {
    const own = record as Record<string, unknown>;
    for (const [key, value] of Object.entries(changes)) {
      if (!Object.hasOwn(own, key)) continue;
      const shown = SECRET.test(key) ? "" : `${JSON.stringify(own[key])}->${JSON.stringify(value)}`;
      this.logger.log(env, `替换${name}参数：`, key, shown);
      own[key] = value;
    }
  }
}
