// What the server does with a request, whatever line it came on: carry it out once, keep the result, say what changed.
import { isDeepStrictEqual } from "node:util";
import { error } from "#engine/log";
import { encode } from "#proto/codec";
import type { Init, Result } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { MAX_NAME, textWidth } from "../GamePlay/shell/nameRules";
import { checkInputValid } from "../GamePlay/uikit/names";
import { type AnyMethod, type Call, Refusal } from "./Call";
import type { Clock } from "./Clock";
import { asOfNow, changesBetween } from "./changes";
import { startDay } from "./daily";
import { complete, newOwn, newPlayer, type Player, type Saved } from "./player";
import { refreshPower } from "./power";
import type { Session } from "./Session";
import type { Store } from "./Store";
import { services } from "./services";
import { grown } from "./tasks";

export interface AnyReply {
  result: Init<Result>;
  [field: string]: unknown;
}
export interface AnyRequest {
  head?: { sn: number; guide: number };
}

export class Game {
  /** Who is here now. */
  readonly sessions = new Map<number, Session>();
  /** Methods that stand in for the real ones, by "Service.Method". */
  readonly overrides = new Map<string, AnyMethod>();
  private readonly byAccount = new Map<string, number>();
  private lastId: number;
  /** When this server opened, in seconds. */
  readonly openTime: number;

  constructor(
    readonly clock: Clock,
    readonly store: Store,
    readonly serverId: number,
    /** Shared with the account service and with the builds of the client. */
    readonly secret: string,
    /** What happens to a player on the first day. */
    private readonly firstDay: (call: Call) => void = () => {},
  ) {
    this.lastId = Math.max(serverId * 1_000_000, ...store.players.keys());
    const [first] = store.players.values();
    this.openTime = first?.data.serverInfo.openTime ?? clock.dayStart(clock.day());
    for (const [id, { data, own }] of store.players) {
      this.byAccount.set(own.account, id);
      complete(data, newPlayer(id, serverId, this.openTime, clock));
      Object.assign(own, { ...newOwn(own.account, 0), ...own });
    }
  }

  /** The player of an account, made when it first comes. */
  enter(account: string): number {
    const known = this.byAccount.get(account);
    if (known) return known;
    const id = ++this.lastId;
    const data = newPlayer(id, this.serverId, this.openTime, this.clock);
    // In browsers the account is the name that the player typed.
    if (textWidth(account) <= MAX_NAME && checkInputValid(account)) data.user.name = account;
    this.store.save({
      id,
      data,
      own: newOwn(account, this.clock.day()),
    });
    this.byAccount.set(account, id);
    this.carryOut(id, (call) => void this.firstDay(call));
    return id;
  }
  /** Notes when somebody comes and goes. */
  arrive(id: number): void {
    this.carryOut(id, ({ player: { user, afk }, now }) => {
      user.loginTime = now;
      // A clock that was set back must not stop the work until it has caught up.
      afk.takeTime = Math.min(afk.takeTime, now);
    });
  }
  leave(id: number): void {
    this.carryOut(id, ({ player: { user }, now, clock }) => {
      user.onlineTime += now - Math.max(user.loginTime, clock.dayStart(clock.day()));
    });
  }
  find(account: string): Player | undefined {
    return this.store.players.get(this.byAccount.get(account) ?? 0)?.data;
  }

  /** All that is kept of a player, with today's counters. */
  read(id: number): Saved {
    const saved = this.store.players.get(id)!;
    if (saved.own.day !== this.clock.day()) this.carryOut(id, (call) => void startDay(call));
    return saved;
  }

  answer(id: number, message: number, request: AnyRequest): AnyReply {
    const { service, method } = rpc[message]!;
    const name = `${service}.${method}`;
    const sn = request.head?.sn ?? 0;
    const { data, own, answers } = this.read(id);
    if (sn > own.lastSn) {
      const run = this.overrides.get(name) ?? (services[service]?.[method] as AnyMethod | undefined);
      return this.carryOut(id, (call) => (run ?? notOffered)(call, request), { sn, id: message });
    }
    const first = answers.find((a) => a.sn === sn && a.id === message)?.reply as AnyReply | undefined;
    if (!first) return { result: { sn, code: RET.Refused } };
    const told = first.result.data;
    return told ? { ...first, result: { ...first.result, data: asOfNow(told, data) } } : first;
  }

  /** Changes a player unasked. Whoever is there hears of it by that push. */
  push(id: number, name: string, change: (call: Call) => Record<string, unknown> | undefined): void {
    this.read(id);
    const reply = this.carryOut(id, change);
    this.sessions.get(id)?.push(rpcMap[name]!, reply);
  }

  /** Works on a copy, so that a refusal or an error half-way leaves the player as before. */
  private carryOut(
    id: number,
    run: (call: Call) => Record<string, unknown> | undefined,
    asked?: { sn: number; id: number },
  ): AnyReply {
    const before = this.store.players.get(id)!;
    const call: Call = {
      player: structuredClone(before.data),
      own: structuredClone(before.own),
      clock: this.clock,
      now: this.clock.seconds,
      show: [],
      others: this.store.players,
    };
    let reply: AnyReply = { result: { sn: asked?.sn, code: RET.Success } };
    try {
      Object.assign(reply, run(call));
      grown(call);
      refreshPower(call.player);
      const data = call.tellAll ? call.player : changesBetween(before.data, call.player);
      Object.assign(reply.result, { show: call.show, data });
      // An answer that can't be put into words would be asked for again and again.
      if (asked) encode(rpc[asked.id]!.reply, reply as object);
    } catch (e) {
      if (!(e instanceof Refusal)) error(`request ${asked?.id} of player ${id}`, e);
      reply = { result: { sn: asked?.sn, code: e instanceof Refusal ? e.code : RET.Refused } };
      call.own = { ...before.own };
    }
    if (asked) call.own.lastSn = asked.sn;
    this.store.save({
      id,
      data: reply.result.data && changedKeys(before.data, call.player),
      own: changedKeys(before.own, call.own),
      answered: asked && { ...asked, reply },
    });
    return reply;
  }
}

const changedKeys = <T extends object>(before: T, after: T): Partial<T> =>
  Object.fromEntries(
    Object.entries(after).filter(([key, value]) => !isDeepStrictEqual(value, before[key as keyof T])),
  ) as Partial<T>;

const notOffered: AnyMethod = () => {
  throw new Refusal(RET.Refused);
};
