// The statistics of a platform. Whoever sends something never hears how that went: nothing is tried again or kept.
import { SystemInfo, UserInfo } from "../records";
import { SdkBase } from "../SdkBase";
import { SdkUtils } from "../SdkUtils";

export type Properties = Record<string, unknown>;

/** Where the collector writes the sender's own address. */
const OWN_ADDRESS = "#IP";
const PREFIX = "proj_";
/** A line has at least so many values. */
const VALUES = 9;

/** The game's own properties carry this sign before their names. */
export const marked = (properties: object): Properties =>
  Object.fromEntries(
    Object.entries(properties).map(([key, value]) => [key.startsWith(PREFIX) ? key : PREFIX + key, value]),
  );

export abstract class GaBase extends SdkBase {
  readonly tag: string = "bi and ga";

  /** An event of the game, or of the platform's components. */
  track(event: string, properties: object = {}): void {
    this.trackWithType("track", event, properties);
  }
  abstract trackWithType(type: string, event: string, properties: object): void;
  /** A numbered step on the way into the game, of a share or of a purchase. */
  abstract clickStat(event: number, values?: readonly unknown[]): void;
  /** A step of a rewarded video. */
  abstract trackAdEvent(
    scene: string,
    adUnitId: string,
    state: number,
    errInfo?: unknown,
    errCode?: unknown,
    errPfInfo?: unknown,
  ): void;
  trackCrossAd(event: string, properties: object, state: unknown): void {
    this.track(event, { ...properties, state });
  }

  /** A step as the collector reads it: fields between tabs, without the zeros at the end. */
  protected assemblelog(event: number, values: readonly unknown[]): string {
    const filled = values.length > VALUES ? values : [...values, ...Array(VALUES - values.length).fill(0)];
    const sender = [SystemInfo.cloudId, 1, Date.now(), 0, 0, event, UserInfo.userId || 0, SystemInfo.gameId];
    const device = [SystemInfo.clientId, SdkUtils.getLocalUUID(), OWN_ADDRESS, 0, 0, UserInfo.model, 0];
    const line = [...sender, ...device, ...filled, 0].map((field) => String(field ?? "").replace(/[\t\r\n]/g, " "));
    return line.join("\t").replace(/(\t0)+$/, "");
  }

  protected record(type: string, event: string, properties: Properties): object {
    return {
      type,
      event,
      event_time: Date.now(),
      project_id: SystemInfo.projectId,
      client_id: SystemInfo.clientId,
      device_id: SdkUtils.getLocalUUID(),
      user_id: UserInfo.userId || 0,
      properties,
      lib: {},
    };
  }
}
