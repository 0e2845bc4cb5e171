// The last stop of the game's events before the platform's statistics: they are told in small letters.
import { SdkManager } from "#main/sdk/SdkManager";

/** Names that the statistics keep for themselves. */
const renamed: Record<string, string> = { "#os": "gameos", "#time": "gametime", "#event_time": "gameevent_time" };
/** The tutorial's steps go on under the name that earlier versions gave them. */
const GUIDE = { sent: "gameguidenewtrack2", told: "gameguidenewtrack" };

const small = (value: unknown): string => String(value).toLowerCase();
const lowered = (value: unknown): unknown =>
  typeof value === "object"
    ? Object.fromEntries(Object.entries(value!).map(([key, inner]) => [small(key), small(inner)]))
    : small(value);

export const TrackUtils = {
  TrackAll(event: string, properties: object = {}): void {
    const told = Object.entries(properties)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([key, value]) => (renamed[key] ? [renamed[key], small(value)] : [small(key), lowered(value)]));
    const record: Record<string, unknown> = Object.fromEntries(told);
    const name = small(event);
    if (name !== GUIDE.sent) SdkManager.getInstance().track(name, record);
    else SdkManager.getInstance().track(GUIDE.told, { ...record, proj_guide_id: record.gtag });
  },
};
