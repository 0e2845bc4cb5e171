// How each system's shell wants to be called.
import { error, log, warning } from "#engine/log";
import { platform } from "#engine/platform";
import { DEBUG_DEVICE_KEY } from "../records";
import { JsbNativeCall } from "./JsbNativeCall";

export const AdRequestType = { Interstitial: 0, Rewarded: 1 } as const;
export const CrashType = { JAVA: 0, NATIVE: 1, ANR: 2 } as const;

/** Code 0 is a success, -1 a failure; the text is what the shell said. */
export type NativeAnswer = (code: 0 | -1, text: string) => void;
/** The same to wait for: a failure rejects with its text. */
export const answered = (ask: (heard: NativeAnswer) => void): Promise<string> =>
  new Promise((done, failed) => ask((code, text) => (code === 0 ? done(text) : failed(text))));

const ANDROID = "com.SDKAdapter.Interface";
const IOS = "SDKInterface";
const TEXT = "Ljava/lang/String;";

export const SDKAdapter = {
  CallInterfaceFunction(method: string, argument: string, answer?: NativeAnswer | null): void {
    const { kind } = platform;
    if (kind !== "android" && kind !== "ios") return warning("no native shell for", method);
    const [className, name, signature] =
      kind === "android" ? [ANDROID, method, `(${TEXT}${TEXT})V`] : [IOS, `${method}WithCallbackId:callbackId:`, ""];
    JsbNativeCall.exec(
      className,
      name,
      signature,
      argument,
      (text) => {
        log(className, method, "success->");
        answer?.(0, text);
      },
      (text) => {
        error(className, method, "fail->");
        answer?.(-1, text);
      },
    );
  },
  /** Nobody waits for an answer. */
  CallInterfaceSingle(method: string, argument: string): void {
    if (platform.kind === "android") JsbNativeCall.callStaticMethod(ANDROID, method, `(${TEXT})V`, argument);
    else if (platform.kind === "ios") JsbNativeCall.callStaticVoidMethod(IOS, `${method}:`, argument);
    else warning("no native shell for", method);
  },

  addCustomCallback: JsbNativeCall.addCustomCallback,
  GetBuglyAppId: (answer: NativeAnswer): void =>
    SDKAdapter.CallInterfaceFunction(platform.kind === "android" ? "InitBugly" : "GetBuglyAppId", " ", answer),

  readSetting(key: string, answer: NativeAnswer): void {
    if (platform.kind === "android") SDKAdapter.CallInterfaceFunction("ReadSetting", key, answer);
  },
  /** Whoever tests the game has marked the device. */
  isTestDevice: (): Promise<boolean> =>
    new Promise((done) => {
      if (platform.kind !== "android") return done(false);
      SDKAdapter.readSetting(DEBUG_DEVICE_KEY, (code, text) => done(code === 0 && text === "true"));
    }),
};
