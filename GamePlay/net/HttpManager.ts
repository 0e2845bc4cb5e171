import { guarded, log } from "#engine/log";
import { platform } from "#engine/platform";
import { Singleton } from "#main/Singleton";

export const HttpError = { STATUS: 3, TIMEOUT: 4, NETWORK: 5 } as const;
/** Status of the answer (0 without one), kind of error, body. */
export type HttpFailed = (status: number, kind: number, body: string) => void;
/** In milliseconds. */
const TIMEOUT = 10_000;

export class HttpManager extends Singleton {
  /** Exactly one of the callbacks runs, once. */
  sendMsg(url: string, onOk: (body: string) => void, onErr?: HttpFailed): void {
    platform.request({ url, timeout: TIMEOUT }).then(
      ({ status, text }) => {
        if (status >= 200 && status < 400) guarded("http answer", onOk, text);
        else this.fail(url, onErr, status, HttpError.STATUS, text);
      },
      (e: Error) => this.fail(url, onErr, 0, e?.name === "TimeoutError" ? HttpError.TIMEOUT : HttpError.NETWORK, ""),
    );
  }

  private fail(url: string, onErr: HttpFailed | undefined, status: number, kind: number, body: string): void {
    // What follows the question mark may be secret.
    log("http request failed:", url.split("?")[0], status, kind);
    if (onErr) guarded("http error", onErr, status, kind, body);
  }
}
