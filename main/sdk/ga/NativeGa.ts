/*
 * Hands events to the app's shell as JSON text with marked names; steps of rewarded videos go the
 * same way through `track`, while numbered steps and cross-ad events are dropped.
 */
import { GATrackType } from "../events";
import { SDKInterface } from "../native/SDKInterface";
import { GAEvent } from "../records";
import { GaBase, marked } from "./GaBase";

/** In apps the shell tells what it hears. */
export class NativeGa extends GaBase {
  override track(event: string, properties: object = {}): void {
    this.trackWithType(GATrackType.TRACK, event, properties);
  }
  trackWithType(eventType: string, event: string, properties: object): void {
    SDKInterface.GATrack({ eventType, logEventKey: event, jsonInfo: JSON.stringify(marked(properties)) });
  }
  clickStat(): void {}
  override trackCrossAd(): void {}
  trackAdEvent(
    scene: string,
    adUnitId: string,
    state: number,
    errInfo: unknown = "",
    errCode?: unknown,
    errPfInfo?: unknown,
  ): void {
    // `JSON.stringify` leaves out undefined values, so without `errCode` the shell gets no
    // `adcode` at all.
    this.track(GAEvent.ad_reward, {
      adscene: scene,
      adunitid: adUnitId,
      adstate: state,
      aderrcode: errInfo,
      adcode: errCode,
      errpfinfo: errPfInfo,
    });
  }
}
