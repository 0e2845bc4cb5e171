// What the server does with a request, whatever line it came on: carry it out once, keep the result, say what changed.
import { error, guarded } from "#engine/log";
import { encode } from "#proto/codec";
import type { Init, Result } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { MAX_NAME, textWidth } from "../GamePlay/shell/nameRules";
import { isName } from "../GamePlay/uikit/names";
import { answered, answeredAgain, isNew, isTooFar } from "./answers";
import type { Call } from "./Call";
import type { Clock } from "./Clock";
import { LOCAL_KEY } from "./door/accounts";
import type { Session } from "./door/Session";
import { Refusal } from "./Feature";
import { countFromNow, type Due, type Failures, failed, happen, nextDue } from "./happenings";
import { mustBeShort } from "./limits";
import { features, type Own, type Player } from "./player";
import type { Store } from "./storage/Store";
import { type Site, World } from "./World";

export interface AnyReply {
  result: Init<Result>;
  [field: string]: unknown;
}
export interface AnyRequest {
  head?: { sn: number; guide: number };
}
export type AnyMethod = (call: Call, request: any) => Record<string, unknown> | undefined;

export class Game {
  /** Who is here now. */
  readonly sessions = new Map<number, Session>();
  /** The server has ended: what goes on beside the requests stops. */
  closed = false;
  /** Methods that stand in for the real ones, by "Service.Method". */
  readonly overrides = new Map<string, AnyMethod>();
  /** When something happens next, in seconds; 0 when that is to be found out. */
  private nextTime = 0;
  /** What is due and failed. A server that starts anew tries it at once. */
  private readonly failures: Failures = new Map();

  constructor(
    readonly clock: Clock,
    readonly store: Store,
    readonly site: Site = { serverId: 1, secret: LOCAL_KEY },
  ) {
    clock.onShift = () => {
      this.nextTime = 0;
      this.failures.clear();
      for (const session of this.sessions.values()) session.syncTime();
    };
    this.catchUp();
  }

  /** The player of an account, made when it first comes. */
  enter(account: string): number {
    const known = this.look((world) => world.find(account)?.id);
    return (
      known ??
      this.transact((world) => {
        const call = world.create(account);
        // In browsers the account is the name that the player typed.
        if (textWidth(account) <= MAX_NAME && isName(account)) call.player.user.name = account;
        this.site.firstDay?.(call);
        return call.id;
      })
    );
  }
  arrive(id: number): void {
    this.change(id, (call) => {
      for (const [, feature] of features()) feature.login?.(call);
    });
  }
  leave(id: number): void {
    this.change(id, (call) => {
      for (const [, feature] of features()) feature.logout?.(call);
    });
  }

  answer(id: number, message: number, request: AnyRequest): AnyReply {
    this.catchUp();
    const sn = request.head?.sn ?? 0;
    let world = this.begin();
    let call = world.for(id)!;
    if (!isNew(call, sn)) return answeredAgain(call, sn, message);
    if (isTooFar(call, sn)) return { result: { sn, code: RET.Refused } };
    let reply: AnyReply;
    try {
      mustBeShort(request);
      reply = { ...this.methodOf(message)(call, request), result: { sn, code: RET.Success, show: call.show } };
      // An answer that can't be put into words would be asked for again and again.
      encode(rpc[message]!.reply, reply as object);
      world.settle();
      reply = answered(call, sn, message, reply);
    } catch (e) {
      if (!(e instanceof Refusal)) error(`request ${message} of player ${id}`, e);
      // All that was done until then is forgotten.
      world = this.begin();
      call = world.for(id)!;
      reply = answered(call, sn, message, { result: { sn, code: e instanceof Refusal ? e.code : RET.Refused } });
    }
    world.keep();
    this.tell(world, call);
    return reply;
  }
  /** Changes a player unasked. Whoever is here hears of it. */
  change(id: number, by: (call: Call) => void): void {
    this.transact((world) => by(world.for(id)!));
  }
  /** All that is kept of a player. */
  read(id: number): { data: Player; own: Own } {
    return this.look((world) => world.for(id)!.read());
  }
  /** Nothing that happens in it is kept. */
  look<T>(by: (world: World) => T): T {
    return by(this.begin());
  }

  /** Runs all that has fallen due, in order, each at its own time. What fails waits, and the others go on. */
  catchUp(): void {
    const now = this.clock.seconds;
    if (!this.nextTime) this.transact(countFromNow);
    while (now >= this.nextTime) {
      const due = this.look((world) => nextDue(world, this.failures));
      this.nextTime = due?.from ?? Infinity;
      if (due && due.from <= now) this.happen(due);
    }
  }
  private happen(due: Due): void {
    try {
      this.transact((world) => happen(world, due), due.at);
      this.failures.delete(due.name);
    } catch (e) {
      error(due.name, e);
      failed(this.failures, due.name, this.clock.seconds);
    }
  }

  private begin(at = this.clock.seconds): World {
    return new World(this.store, this.clock.stopped(at), this.site, this.sessions);
  }
  /** All that it changes is kept, or nothing. */
  transact<T>(run: (world: World) => T, at?: number): T {
    const world = this.begin(at);
    const result = run(world);
    world.settle();
    world.keep();
    this.tell(world);
    return result;
  }

  /** Whoever is here hears what changed; who asked has an answer. */
  private tell({ calls, later }: World, asker?: Call): void {
    for (const call of calls.values()) {
      const session = this.sessions.get(call.id);
      const pushes = session ? (call === asker ? call.pushes : call.news()) : [];
      for (const { name, fields } of pushes) guarded(name, () => session!.push(rpcMap[name]!, fields));
    }
    for (const run of later) guarded("afterwards", run, this);
  }

  private methodOf(message: number): AnyMethod {
    const { service, method } = rpc[message]!;
    const offered = features().map(([, { services }]) => services as Services | undefined);
    const own = offered.map((services) => services?.[service]?.[method]).find((run) => run);
    return this.overrides.get(`${service}.${method}`) ?? own ?? notOffered;
  }
}

type Services = { [service: string]: { [method: string]: AnyMethod } | undefined };
const notOffered: AnyMethod = () => {
  throw new Refusal(RET.Refused);
};
