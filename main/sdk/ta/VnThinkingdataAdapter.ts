// ThinkingData's own script counts. Whoever ships the game lays it into content/config, and the build takes it in.
import { error } from "#engine/log";
import { SdkSingleton } from "../SdkSingleton";

export interface VnThinkingDataConfig {
  appId: string;
  serverUrl: string;
  debugMode: "none" | "debug" | "debugOnly";
  enableLog: boolean;
  maxRetries: number;
  /** In milliseconds. */
  sendTimeout: number;
}
/** What it counts by itself. */
const autoTrack = { appLaunch: true, appShow: true, appHide: true, pageShow: true, pageShare: true };

export interface ThinkingAnalyticsAPI {
  init(): void;
  track(event: string, properties?: object): void;
  login(accountId: string): void;
  userSet(properties: object): void;
  setSuperProperties(properties: object): void;
}
type Api = new (config: VnThinkingDataConfig & { autoTrack: object }) => ThinkingAnalyticsAPI;

/** Nothing in builds without the script. */
export const script: { Api?: Api } = {
  Api: Object.values(
    import.meta.glob<Api>("../../../content/config/thinkingdata.js", { eager: true, import: "default" }),
  )[0],
};

export class VnThinkingdataAdapter extends SdkSingleton {
  private report: ThinkingAnalyticsAPI | undefined;

  setup(config: VnThinkingDataConfig): this {
    if (!script.Api) return this;
    this.report = new script.Api({ ...config, autoTrack });
    this.report.init();
    return this;
  }
  /** It counts by itself, too, until the game ends. */
  get isRunning(): boolean {
    return !!this.report;
  }
  getTa(...dropped: unknown[]): ThinkingAnalyticsAPI | undefined {
    if (!this.report) error("ThinkingAnalyticsAPI 未初始化", ...dropped);
    return this.report;
  }
  track(event: string, properties?: object): void {
    this.getTa(event, properties)?.track(event, properties);
  }
  setAccountId(accountId: string): void {
    this.getTa()?.login(accountId);
  }
  setUserName(username: string): void {
    this.getTa()?.userSet({ username });
  }
  setSuperProperties(properties: object = {}): void {
    this.getTa()?.setSuperProperties(properties);
  }
}
