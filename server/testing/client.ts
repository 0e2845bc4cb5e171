// A client without a screen: the real session, and the player's data put together as the models do.
import type { Socket } from "#engine/platform";
import { loginSign } from "#net/gatewayLogin";
import type { NetHost } from "#net/NetHost";
import { ServerManager } from "#net/ServerManager";
import type { UserData } from "#proto/gen/messages";
import { isMap, isRecord } from "../../GamePlay/startup/player/mergeChanges";
import { entryKey, isWhole } from "../changes";
import { LOCAL_KEY, tokenOf } from "../door/accounts";

type Rec = Record<string, any>;

export class TestClient {
  readonly session = new ServerManager();
  readonly tips: string[] = [];
  /** Input locks held now. */
  readonly locks: string[] = [];
  /**
   * The text of the latest network dialog, empty until one is shown.
   */
  ended = "";
  data: Partial<UserData> = {};

  constructor(
    readonly account: string,
    openSocket: (url: string) => Socket,
    now: () => number,
    host: Partial<NetHost> = {},
  ) {
    // `host` is spread last, so a test can replace any of these, even `keep`, and then replies are
    // no longer merged into `data`.
    this.session.use({
      openSocket,
      now,
      serverUrl: () => "",
      syncTime: () => {},
      lock: (key) => this.locks.push(key),
      unlock: (key) => this.locks.splice(this.locks.indexOf(key), 1),
      showTip: (text) => this.tips.push(text),
      showNetworkDialog: (text) => {
        this.ended = text;
      },
      guideStep: () => 1,
      asker: () => undefined,
      createFacade: () => undefined,
      // A reply without a result or without data merges nothing.
      keep: ({ result }) => this.merge(result?.data ?? {}),
      showCodes: false,
      ...host,
    });
  }

  login(url = "", onLogin: (code: number) => void = () => {}): void {
    const fields = {
      token: tokenOf(this.account, LOCAL_KEY),
      account: this.account,
      serverId: 1,
      deviceId: "d",
      time: 1,
    };
    this.session.connect(
      url,
      () => ({ ...fields, sign: loginSign(fields, LOCAL_KEY) }),
      (reply, code) => {
        // A deep copy, since `merge` writes into `data` and would otherwise change the reply
        // itself. It is set before `onLogin` runs, so that callback can already read it.
        if (code === 1) this.data = JSON.parse(JSON.stringify(reply.result!.data));
        onLogin(code);
      },
    );
  }

  private merge(changes: Partial<UserData>): void {
    for (const [key, part] of Object.entries(changes) as [string, any][]) {
      const record = (this.data as Rec)[key];
      // A part is replaced outright if it is whole by its key, or if either side is no record.
      // Otherwise only the fields that came are touched.
      if (!isRecord(part) || !isRecord(record) || isWhole(key)) (this.data as Rec)[key] = part;
      else for (const field of Object.keys(part)) record[field] = merged(record[field], part[field], entryKey(key));
    }
  }
}

function merged(old: any, now: any, tell: string | undefined): any {
  if (tell && Array.isArray(now)) {
    // A Map keeps the place of the first entry and the value of the last: old entries 1, 2 and new
    // entries 2, 3 give 1, the new 2, 3. Entries that did not come stay.
    const entries = new Map([...(old ?? []), ...now].map((entry) => [entry[tell], entry]));
    return [...entries.values()];
  }
  // Maps are joined one level deep: {a: 1, b: 2} with {b: 3} gives {a: 1, b: 3}. Anything else,
  // such as a list without an entry key, is replaced.
  return isMap(now) && isRecord(old) ? { ...old, ...now } : now;
}
