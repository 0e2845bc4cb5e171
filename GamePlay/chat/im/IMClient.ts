import { guarded, log } from "#engine/log";
import type { Socket } from "#engine/platform";
import { decode, encode, isMessage } from "#proto/codec";
import type { CommonResult, Init, Messages } from "#proto/gen/messages";
import { type ChatResult, failed, IMErrorCode, well } from "./result";

/** In ms: to open, and to answer. */
export const PATIENCE = 10_000;
/** After so long without an answer it asks for one. */
const HEARTBEAT = 60_000;
/** Before the next attempt; the first few come sooner. */
const [SOON, LATER, FEW] = [1000, 5000, 6];

type Named = keyof Messages;
export type Request = {
  [N in Named]: N extends `${infer R}Req` ? (`${R}Ret` extends Named ? N : never) : never;
}[Named];
export type Answer<Q extends Request> = Q extends `${infer R}Req`
  ? `${R}Ret` extends Named
    ? Messages[`${R}Ret`]
    : never
  : never;

export interface ClientUser {
  openSocket(url: string): Socket;
  /** In ms. */
  now(): number;
  /** Asked anew for each connection, for it says who comes; "" while nobody can. */
  address(request: number): string;
  /** The connection has gone; the next one comes by itself. */
  onLost(): void;
  /** What the service says unasked. */
  onPush(name: string, body: object): void;
  heartbeat(): Init<Messages["WSPingReq"]>;
}
interface Waiting {
  until: number;
  done: (result: ChatResult<any>) => void;
}

/** The line to the chat's service. It comes back by itself until it is cleared; time passes by `update`. */
export class IMClient {
  private socket: Socket | undefined;
  private isOpen = false;
  private attempts = 0;
  private nextTry = Infinity;
  private nextPing = Infinity;
  private openUntil = 0;
  private lastRequest = 0;
  private readonly waiting = new Map<number, Waiting>();

  constructor(private readonly user: ClientUser) {}

  /** In place of the connection that there may be. */
  connect(): void {
    this.hangUp();
    const url = this.user.address(++this.lastRequest);
    if (!url) return this.comeBack();
    this.openUntil = this.user.now() + PATIENCE;
    let socket: Socket;
    try {
      socket = this.user.openSocket(url);
    } catch (e) {
      return this.lose(`no socket: ${e}`);
    }
    this.socket = socket;
    // What an abandoned socket still says is nobody's business.
    const mine =
      <A extends unknown[]>(f: (...said: A) => void) =>
      (...said: A): void => {
        if (socket === this.socket) f(...said);
      };
    socket.onopen = mine(() => {
      this.isOpen = true;
      this.nextPing = this.user.now() + HEARTBEAT;
    });
    socket.onclose = mine((code: number) => this.lose(`closed with code ${code}`));
    socket.onerror = mine((reason: string) => this.lose(reason));
    socket.onmessage = mine((bytes: Uint8Array) => guarded("chat", () => this.receive(bytes)));
  }
  /** All is well: the next loss starts counting anew. */
  settled(): void {
    this.attempts = 0;
  }
  clear(): void {
    this.nextTry = Infinity;
    this.hangUp();
  }

  sendRequest<Q extends Request>(
    name: Q,
    body: Init<Messages[Q]>,
    done: (result: ChatResult<Answer<Q>>) => void = () => {},
  ): void {
    if (!this.socket || !this.isOpen) return done(failed(IMErrorCode.ChatSDK_Not_Connect, "not connected"));
    const reqId = ++this.lastRequest;
    this.waiting.set(reqId, { until: this.user.now() + PATIENCE, done });
    try {
      this.socket.send(encode("NetMsg", { msgId: name, msgData: encode(name, body), reqId }));
    } catch (e) {
      this.lose(`sending failed: ${e}`);
    }
  }

  update(): void {
    const now = this.user.now();
    if (now >= this.nextTry) return this.connect();
    if (!this.socket) return;
    if (!this.isOpen) return now >= this.openUntil ? this.lose("it does not open") : undefined;
    for (const { until } of this.waiting.values()) if (now >= until) return this.lose("no answer");
    if (now < this.nextPing) return;
    this.nextPing = now + HEARTBEAT;
    this.sendRequest("WSPingReq", this.user.heartbeat());
  }

  private receive(bytes: Uint8Array): void {
    const { msgId, msgData, reqId } = decode("NetMsg", bytes);
    const request = this.waiting.get(reqId);
    this.waiting.delete(reqId);
    if (!isMessage(msgId)) {
      log("chat: no such message:", msgId);
      return request?.done(failed(IMErrorCode.ChatLimit_Param_Error, `no message "${msgId}"`));
    }
    const body = decode(msgId, msgData) as { result?: CommonResult };
    const { result } = body;
    if (request && msgId !== "WSPingRet") this.nextPing = this.user.now() + HEARTBEAT;
    if (result && !result.success) request?.done(failed(result.opCode, "refused", result));
    else if (request) request.done(well(body));
    else this.user.onPush(msgId, body);
  }

  private lose(why: string): void {
    log("chat: connection lost:", why);
    this.hangUp();
    this.comeBack();
  }
  private comeBack(): void {
    this.nextTry = this.user.now() + (++this.attempts <= FEW ? SOON : LATER);
  }
  private hangUp(): void {
    const { socket } = this;
    this.socket = undefined;
    this.isOpen = false;
    this.nextTry = Infinity;
    if (socket) guarded("close", () => socket.close());
    this.user.onLost();
    const all = [...this.waiting.values()];
    this.waiting.clear();
    for (const { done } of all) guarded("chat", done, failed(IMErrorCode.ChatSDK_Ws_Close, "the connection has ended"));
  }
}
