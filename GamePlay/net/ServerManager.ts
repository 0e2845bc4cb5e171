// The game session: requests with their answers, pushes, and the login that follows every new connection.
import { guarded, log } from "#engine/log";
import { AudioManager } from "#main/AudioManager";
import { Singleton } from "#main/Singleton";
import type { Frame } from "#main/socket/frame";
import { WebSocketClient } from "#main/socket/WebSocketClient";
import { I18N } from "#main/text";
import type { G2C_Login, G2C_SyncTime, Requests, ShownItem } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { errorText } from "./errorText";
import type { Asker, LoginHeard, LoginMaker, NetHost } from "./NetHost";
import { decodeReply, encodeRequest, type Reply } from "./ProtocolParser";
import { PushOrder } from "./PushOrder";

/** In milliseconds. */
const DEADLINE = 10_000;
/** A request that the server never answers does not come back for ever, nor one at which the line is lost each time. */
const [TRIES, LOSSES] = [3, 10];
/** A frame that comes later than this follows a pause: the page was out of sight, and nobody could be heard. */
const FRAME = 1000;
/** The server lets go of whoever is silent for so long, and a page out of sight is. */
const AWAY = 60_000;
const LOCK = "ServerManager send message";
/** After so many more failed attempts to connect the player reads again what is going on. */
const REMINDER = 10;
/** Whoever taps meanwhile reads it at once, but not twice at a time. */
const READ = 2000;
const ENDING: ReadonlySet<number> = new Set([
  RET.ServerStop,
  RET.Maintain,
  RET.KickedOut,
  RET.Banned,
  RET.AccountDeleted,
]);

type OnOk = (sn: number, reply: any) => void;
type OnError = (code: number, text: string) => void;
interface Caller {
  onOk?: OnOk;
  onError?: OnError;
  asker: Asker | undefined;
}
interface Request {
  id: number;
  params: object;
  callers: Caller[];
  /** How often it may stay without an answer, and how often the line may be lost while it is the next to be answered. */
  tries: number;
  losses: number;
  /** Its number for good, given when it first goes out; 0 before. */
  sn: number;
  /** While it is on its way: when to give up waiting. Input is locked as long. */
  deadline?: number;
}

export class ServerManager extends Singleton {
  host!: NetHost;
  /** Where the session is, and what lets this run of the game into the chat. */
  url = "";
  chatToken = "";
  private line!: WebSocketClient;
  private makeLogin!: LoginMaker;
  private onLogin!: LoginHeard;
  private readonly run = Math.floor(Math.random() * 2 ** 52);
  private serverId = 0;
  private loggedIn = false;
  private loginDeadline = Infinity;
  private lastSn = 0;
  private lastFrame = 0;
  private toldAt = -Infinity;
  /** In the order in which they were asked for. */
  private pending: Request[] = [];
  /** By the device's clock: the one that times the line may stand still while a phone sleeps. */
  private hiddenAt = Infinity;
  private readonly pushes = new PushOrder();
  private readonly handlers = new Map<string, (push: any) => void>();

  /** Before anything else. */
  use(host: NetHost): void {
    this.host = host;
    this.lastFrame = host.now();
    this.line = new WebSocketClient(host.openSocket, host.now, {
      onReady: () => this.login(),
      onFrame: (frame) => this.receive(frame),
      onLost: (attempt) => this.lost(attempt),
    });
  }

  /** Opens a session and keeps it open. */
  connect(url: string, makeLogin: LoginMaker, onLogin: LoginHeard): void {
    this.close();
    this.pending = []; // what those who heard so have asked for was meant for the last server
    this.url = url;
    this.makeLogin = makeLogin;
    this.onLogin = onLogin;
    this.line.connect(url);
  }
  /** Whoever waits for an answer hears that none comes. */
  close(): void {
    this.release();
    const { pending } = this;
    this.pending = [];
    this.lastSn = 0;
    this.line.close();
    for (const { callers } of pending) this.giveUp(callers, "");
  }

  getServerId(): number {
    return this.serverId;
  }
  get isOpen(): boolean {
    return this.loggedIn;
  }

  /** `force` sends on a connection that is not logged in yet. */
  send(
    service: string,
    method: string,
    params: object,
    onOk?: OnOk,
    onError?: OnError,
    force = false,
    reconnectOnTimeout = true,
  ): void {
    const id = rpcMap[`${service.replace(/Server$/, "")}.${method}`];
    const caller = { onOk, onError, asker: this.host.asker() };
    if (!id || !rpc[id]!.request) {
      log("Invalid messageType or msgId:", "request", `${service}.${method}`);
      return this.giveUp([caller], "");
    }
    const isOpen = this.loggedIn || force;
    if (caller.asker) this.tellLost();
    // Whoever taps again while the line is down means the same thing, not one more.
    const same = this.pending.find((r) => !r.deadline && r.id === id && isSame(r.params, params));
    if (same) {
      same.callers = [...same.callers.filter((one) => !repeats(caller, one)), caller];
      return;
    }
    const tries = reconnectOnTimeout ? TRIES : 1;
    const request: Request = { id, params, callers: [caller], tries, losses: LOSSES, sn: 0 };
    this.pending.push(request);
    if (isOpen) this.transmit(request);
  }

  /** How many requests have no answer yet. */
  get waiting(): number {
    return this.pending.length;
  }
  /** Whether just this waits for an answer, on its way or until the line is back. */
  isAsked(service: string, method: string, params: object): boolean {
    const id = rpcMap[`${service.replace(/Server$/, "")}.${method}`];
    return this.pending.some((r) => r.id === id && isSame(r.params, params));
  }

  /** Takes the pushes "Service.Method"; without a handler they go to the facade's method of that name. */
  onPush(name: string, handler: (push: any) => void): void {
    this.handlers.set(name, handler);
  }

  override OnUpdate(): void {
    if (!this.host) return;
    const now = this.host.now();
    this.excuse(now - this.lastFrame - FRAME);
    this.lastFrame = now;
    this.line.update();
    if (now >= this.loginDeadline) return this.line.reconnect("no answer to the login");
    const late = this.pending.find((r) => r.deadline && now >= r.deadline);
    if (!late) return;
    const { service, method } = rpc[late.id]!;
    if (--late.tries) return this.line.reconnect(`no answer to ${service}.${method}`);
    this.giveUpOn(late);
  }

  /** Nobody was late while no frames ran. */
  private excuse(ms: number): void {
    if (ms <= 0) return;
    this.line.heardAt += ms;
    this.loginDeadline += ms;
    for (const request of this.pending) if (request.deadline) request.deadline += ms;
  }

  override OnDisable(): void {
    this.hiddenAt = Date.now();
  }
  /** Nobody waits for a line that only looks as if it were there, nor plays on by yesterday's time. */
  override OnEnable(): void {
    if (this.loggedIn && Date.now() - this.hiddenAt >= AWAY) this.line.reconnect("back after a while");
  }

  override OnDestroy(): void {
    if (this.host) this.close();
  }

  // ---- the line ----
  private login(): void {
    const request = { ...this.makeLogin(), run: this.run };
    const id = rpcMap["Gateway.Login"]!;
    const body = encodeRequest(id, request);
    if (!body) return;
    this.serverId = request.serverId;
    this.loginDeadline = this.host.now() + DEADLINE;
    this.line.send({ id, body });
  }

  private welcome(reply: G2C_Login): void {
    const code = reply.result?.code ?? 0;
    this.loginDeadline = Infinity;
    if (code === RET.Success) {
      this.line.key = reply.key;
      this.line.settled();
      this.pushes.restart();
      this.chatToken = reply.chatToken;
      // After a fresh start the numbers go on where this player's last game left off.
      this.lastSn = Math.max(this.lastSn, reply.result!.sn);
      this.host.syncTime(reply.time);
    } else this.line.close();
    guarded("login", this.onLogin, reply, code);
    if (code !== RET.Success) return;
    this.loggedIn = true;
    for (const request of [...this.pending]) this.transmit(request);
  }

  private lost(attempt: number): void {
    const next = this.pending.find((r) => r.deadline);
    this.release();
    if (next && !--next.losses) this.giveUpOn(next);
    if (attempt % REMINDER === 2) this.tellLost();
  }
  /** To whoever taps in vain. */
  tellLost(): void {
    const now = this.host.now();
    if (this.loggedIn || now < this.toldAt + READ) return;
    this.toldAt = now;
    this.host.showTip(I18N("网络已断开，正在重新连接…"));
  }

  /** Nothing is on its way any more; what waits for an answer will be asked again. */
  private release(): void {
    this.loggedIn = false;
    this.loginDeadline = Infinity;
    for (const request of this.pending) this.land(request);
  }

  private transmit(request: Request): void {
    const head = { sn: request.sn || this.lastSn + 1, guide: this.host.guideStep() };
    const body = encodeRequest(request.id, { ...request.params, head });
    if (!body) {
      this.settle(request);
      return this.giveUp(request.callers, "");
    }
    request.sn = head.sn;
    this.lastSn = Math.max(this.lastSn, head.sn);
    request.deadline = this.host.now() + DEADLINE;
    this.host.lock(LOCK);
    if (!this.line.send({ id: request.id, body })) this.land(request);
  }

  private land(request: Request): void {
    if (request.deadline) this.host.unlock(LOCK);
    request.deadline = undefined;
  }
  private settle(request: Request): void {
    this.land(request);
    this.pending = this.pending.filter((r) => r !== request);
  }

  // ---- what the server says ----
  private receive({ id, body }: Frame): void {
    const reply = decodeReply(id, body);
    if (!reply) return;
    const { service, method, request } = rpc[id]!;
    const { code = 0, sn = 0, isN = 0 } = reply.result ?? {};
    const name = `${service}.${method}`;
    if (ENDING.has(code) || name === "Gateway.Error") return this.end(code);
    if (name === "Gateway.Login") return this.welcome(reply as G2C_Login);
    if (name === "Gateway.SyncTime") return this.host.syncTime((reply as G2C_SyncTime).time);
    if (!request || isN === 1 || !sn) return this.push(service, method, reply);
    const asked = this.pending.find((r) => r.sn === sn && r.id === id);
    if (asked) return this.answer(asked, service, method, reply, code);
    // Given up, yet done: what it changed still belongs into the models.
    log(`answer ${sn} to ${name} came too late for its caller`);
    this.take(service, method, reply, code);
  }

  private answer(asked: Request, service: string, method: string, reply: Reply, code: number): void {
    this.settle(asked);
    this.take(service, method, reply, code);
    for (const { onOk } of asked.callers) if (onOk) guarded(`${service}.${method}`, onOk, asked.sn, reply);
    if (code !== RET.Success) this.report(asked.callers, code, errorText(code, this.host.showCodes));
  }

  private giveUpOn(request: Request): void {
    this.settle(request);
    this.giveUp(request.callers, I18N("服务器没有回应，请稍后再试"));
  }
  /** No answer comes. Nobody waits for ever: who has no handler for errors hears of an answer with code 0. */
  private giveUp(callers: Caller[], text: string): void {
    for (const { onOk, onError } of callers)
      if (!onError && onOk) guarded("no answer", onOk, 0, { result: { code: 0 } });
    this.report(callers, 0, text);
  }
  /** To each caller's own handler; one tip stands for all who have none. */
  private report(callers: Caller[], code: number, text: string): void {
    for (const { onError } of callers) if (onError) guarded(`error ${code}`, onError, code, text);
    if (!text) return;
    AudioManager.playSound("sound/refuse");
    if (callers.some((c) => !c.onError)) this.host.showTip(text);
  }

  private push(service: string, method: string, push: Reply): void {
    const order = this.pushes.check(push.result?.sn ?? 0);
    if (order === "gap") return this.line.reconnect("a push is missing");
    if (order === "old") return;
    this.take(service, method, push, RET.Success, this.handlers.get(`${service}.${method}`));
  }

  /** The player's data go to the models, then whoever has more to do with the message gets it. */
  private take(service: string, method: string, reply: Reply, code: number, handler?: (push: Reply) => void): void {
    const name = `${service}Server`;
    const facade = this.host.createFacade(name);
    if (!facade || facade.keeps(method, code)) guarded(`data of ${name}.${method}`, this.host.keep, reply);
    const own = (facade as Record<string, unknown> | undefined)?.[method];
    if (handler) guarded(`${service}.${method}`, handler, reply);
    else if (typeof own === "function") guarded(`${name}.${method}`, () => own.call(facade, facade, reply, code));
  }

  private end(code: number): void {
    this.close();
    const text = errorText(code, this.host.showCodes);
    this.host.showNetworkDialog(text || I18N("和服务器的连接断开了，请重新进入游戏"));
  }
}

/** The same screen asks again, with another tap. Who has nothing to do with the answer takes it from nobody. */
const repeats = ({ onOk, onError, asker }: Caller, { asker: before }: Caller): boolean =>
  !!(onOk || onError) && !!before && asker?.screen === before.screen && asker.touch !== before.touch;
const isSame = (a: object, b: object): boolean => JSON.stringify(a) === JSON.stringify(b);

/** An answer as screens read it: its own fields, the result's code and what it granted. */
export type Answer<R> = R & { code: number; show: ShownItem[] };
export type Of<S extends keyof Requests, M extends keyof Requests[S], I extends 0 | 1> = Requests[S][M] extends [
  infer Q,
  infer R,
]
  ? [Q, R][I]
  : never;

/** Asks the server. `done` hears every answer, and of code 0 when none came; a code other than 1 also shows its text. */
export function send<S extends keyof Requests, M extends keyof Requests[S] & string>(
  service: S,
  method: M,
  request: Of<S, M, 0>,
  done?: (reply: Answer<Of<S, M, 1>>) => void,
): void {
  const heard = (_: number, reply: Reply) =>
    done!(Object.assign(reply, { code: reply.result?.code ?? 0, show: reply.result?.show ?? [] }) as any);
  ServerManager.Instance().send(service, method, request as object, done && heard);
}
