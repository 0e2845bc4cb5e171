// Calls into the app's shell, and its answers, which come back by the name of what was called.
import { log, warning } from "#engine/log";
import { platform } from "#engine/platform";
import type { SdkEvent } from "../events";
import { SdkEventManager } from "../SdkEventManager";

type Hear = (text: string) => void;
interface Shell {
  callStaticMethod(className: string, method: string, ...values: string[]): unknown;
}

/** Puts into the page what the shell calls, and calls what the shell has put there. */
const page = globalThis as unknown as { nativeBridge?: Shell; JsbNativeCall?: object; dispatchEvent?(e: Event): void };
const waiting = new Map<string, { success?: Hear; failure?: Hear }>();
/** An answer for whom its own call has become too old to wait. */
const CALLED_AGAIN = "called again";

const call = (...[className, method, ...values]: Parameters<Shell["callStaticMethod"]>): unknown => {
  log("JsbNativeCall", className, method);
  return page.nativeBridge!.callStaticMethod(className, method, ...values);
};
/** Each call is answered once. */
function answered(kind: "success" | "failure", id: string, text: string): void {
  const caller = waiting.get(id);
  waiting.delete(id);
  caller?.[kind]?.(text);
}

export const JsbNativeCall = {
  /** One call of a method at a time: a second one ends the first. */
  exec(className: string, method: string, signature: string, argument: string, success?: Hear, failure?: Hear): void {
    const id = `${className}.${method}`;
    answered("failure", id, CALLED_AGAIN);
    JsbNativeCall.addCustomCallback(id, success, failure);
    try {
      if (platform.kind === "ios") call(className, method, argument, id);
      else call(className, method, signature, argument, id);
    } catch (e) {
      warning("JsbNativeCall", id, e);
      answered("failure", id, String(e));
    }
  },
  /** Without an answer. */
  callStaticMethod(className: string, method: string, signature: string, ...values: string[]): unknown {
    return call(className, method, signature, ...values);
  },
  callStaticVoidMethod(className: string, method: string, argument: string): void {
    call(className, method, argument);
  },
  /** For what the shell says without being asked: once for each time that this is called. */
  addCustomCallback(id: string, success?: Hear, failure?: Hear): void {
    if (id) waiting.set(id, { success, failure });
  },

  // ---- for the shell ----
  callBackCallSuccess: (id: string, text: string): void => answered("success", id, text),
  callBackCallFailure: (id: string, text: string): void => answered("failure", id, text),
  emitWindowEvent(name: string, data: unknown): void {
    SdkEventManager.getInstance().emit(name as SdkEvent, data);
    if (typeof Event === "undefined") return;
    page.dispatchEvent?.(Object.assign(new Event(name), data, { _result: data }));
  },
};
page.JsbNativeCall ??= JsbNativeCall;
