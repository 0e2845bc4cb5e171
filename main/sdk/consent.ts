// Whether the game may count how somebody plays on this device. Until they say yes nothing is told, and nothing kept to be
// told later. Logging in, paying and sharing go on without it.
import { guarded } from "#engine/log";
import { platform } from "#engine/platform";
import { SystemInfo } from "./records";

const KEY = "MAY_COUNT_PLAY";
const [YES, NO] = ["yes", "no"];
const waiting: (() => void)[] = [];

export const consent = {
  get given(): boolean {
    return platform.storage.get(KEY) === YES;
  },
  get refused(): boolean {
    return platform.storage.get(KEY) === NO;
  },
  /** Somebody would be told, and the player was never asked. */
  get isOpen(): boolean {
    return consent.hasListeners && platform.storage.get(KEY) === null;
  },
  /** Someone hears what this build counts. Apps have a shell that counts by itself. */
  get hasListeners(): boolean {
    const isApp = platform.kind === "android" || platform.kind === "ios";
    return isApp || !!(SystemInfo.gaServer || SystemInfo.biLogServer || SystemInfo.thinkingDataAppid);
  },

  answer(yes: boolean): void {
    platform.storage.set(KEY, yes ? YES : NO);
    if (yes) for (const begin of waiting.splice(0)) guarded("after the yes", begin);
  },
  /** Now, or once the player has said yes. */
  whenGiven(begin: () => void): void {
    if (consent.given) begin();
    else waiting.push(begin);
  },
  /** The same component, deaf to every call until the player has said yes. */
  before<T extends object>(component: T): T {
    return new Proxy(component, {
      get(_, key) {
        const value = Reflect.get(component, key);
        if (typeof value !== "function") return value;
        return (...args: unknown[]) => (consent.given ? value.apply(component, args) : undefined);
      },
    });
  },
};
