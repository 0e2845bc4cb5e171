import { Outside } from "./Outside";

interface Script {
  nativeBridge?: object;
  JsbNativeCall: {
    callBackCallSuccess(id: string, text: string): void;
    callBackCallFailure(id: string, text: string): void;
  };
}
const page = globalThis as unknown as Script;

/** The shell of an app, of either system. */
export class NativeShell extends Outside {
  /** Methods without their ending, and what they were told. */
  readonly called: [method: string, argument: string][] = [];

  /** What methods answer; those without a word keep quiet. An error is a failure. */
  constructor(private readonly answers: Record<string, (argument: string) => string> = {}) {
    super();
  }

  /** From now on it lies around the page; gives what ends it. */
  open(): () => void {
    page.nativeBridge = this;
    return () => {
      delete page.nativeBridge;
    };
  }

  callStaticMethod(_class: string, name: string, ...values: string[]): void {
    const [argument = "", id] = values[0]?.startsWith("(") ? values.slice(1) : values;
    const [method = ""] = name.split(/WithCallbackId|:/);
    this.called.push([method, argument]);
    const answer = this.answers[method];
    if (!id || !answer) return;
    const fail = () => page.JsbNativeCall.callBackCallFailure(id, "failed");
    this.answer(() => {
      try {
        page.JsbNativeCall.callBackCallSuccess(id, answer(argument));
      } catch {
        fail();
      }
    }, fail);
  }
}
