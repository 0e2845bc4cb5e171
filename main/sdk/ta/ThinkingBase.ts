/*
 * Sends play events to ThinkingData, through its script in the messaging app and through the
 * native shell in Android apps. In the messaging app init must come before track, because it sets
 * up the adapter; on Android init does nothing and each event goes out as JSON.
 */
import { GATrackType } from "../events";
import { SDKInterface } from "../native/SDKInterface";
import { SystemInfo, UserInfo } from "../records";
import { SdkEventManager } from "../SdkEventManager";
import { script, VnThinkingdataAdapter } from "./VnThinkingdataAdapter";

/** A second service that counts how players do, besides the game's own. */
export interface ThinkingBase {
  init(): void;
  track(event: string, properties?: object): void;
}

export class WechatThinkingData implements ThinkingBase {
  protected readonly channel: string = "wx";
  private readonly adapter = VnThinkingdataAdapter.getInstance();

  init(): void {
    const { thinkingDataAppid: appId, thinkingDataServerUrl: serverUrl } = SystemInfo;
    // track tests the same two conditions, so a build without them stays silent instead of logging
    // an error per event.
    if (!script.Api || !appId) return;
    const sending = { maxRetries: 3, sendTimeout: 3000 };
    this.adapter.setup({ appId, serverUrl, debugMode: "none", enableLog: false, ...sending });
    this.adapter.setSuperProperties({ channel: this.channel });
    const known = () => this.adapter.setAccountId(String(UserInfo.userId));
    // Covers a player who is in already; the event covers later logins, and known reads the id
    // afresh each time.
    if (UserInfo.userId) known();
    SdkEventManager.getInstance().register("SDK_LOGIN_SUCCESS", known);
  }
  track(event: string, properties?: object): void {
    if (script.Api && SystemInfo.thinkingDataAppid) this.adapter.track(event, properties);
  }
}

/** Apps: the shell has its own. */
export class AndroidThinkingData implements ThinkingBase {
  init(): void {}
  track(event: string, properties: object = {}): void {
    const jsonInfo = JSON.stringify(properties);
    SDKInterface.TATrack({ eventType: GATrackType.TRACK, logEventKey: event, jsonInfo });
  }
}
