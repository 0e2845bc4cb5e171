// What the server does with a request, whatever line it came on: carry it out once, keep the result, say what changed.
import { error, guarded } from "#engine/log";
import { encode } from "#proto/codec";
import type { Init, Result } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { isName } from "../GamePlay/shared/names";
import { MAX_NAME, textWidth } from "../GamePlay/shell/nameRules";
import { answered, answeredAgain, isNew, isTooFar } from "./answers";
import type { Call } from "./Call";
import type { Clock } from "./Clock";
import { forgetCards, renewCards } from "./cards";
import { LOCAL_KEY } from "./door/accounts";
import type { Session } from "./door/Session";
import { Errands } from "./errands";
import { Refusal } from "./Feature";
import { type Ends, Unfought, type Workers } from "./features/battles/ends";
import { countFromNow, type Due, type Failures, failed, happen, nextDue, planned } from "./happenings";
import { mustBeSound } from "./limits";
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
  /** Players whose request waits for a battle's end, until then. */
  readonly fights = new Map<number, Promise<void>>();
  /** The server has ended: what goes on beside the requests stops. */
  closed = false;
  /** Methods that stand in for the real ones, by "Service.Method". */
  readonly overrides = new Map<string, AnyMethod>();
  /** When something happens next, in seconds; 0 when that is to be found out. */
  private nextTime = 0;
  /** When it was last asked, in seconds: a host's clock may go back. */
  private lastTime = 0;
  private readonly plan = planned();
  /** What is due and failed. A server that starts anew tries it at once. */
  private readonly failures: Failures = new Map();
  readonly errands = new Errands(this);
  /** What happens now needs the ends of battles. */
  private isFighting = false;
  private readonly ends: Ends = new Map();

  constructor(
    readonly clock: Clock,
    readonly store: Store,
    readonly site: Site = { serverId: 1, secret: LOCAL_KEY },
    /** They fight for all who come over a line. Whoever asks the game itself, as tests do, has battles fought at once. */
    readonly workers?: Workers,
  ) {
    clock.onShift = () => this.countAnew();
    renewCards(this);
    this.catchUp();
  }

  /** Somebody comes in: all that is kept of them. `platform`: what the game runs on there. */
  login(account: string, platform = ""): { id: number; data: Player; own: Own } {
    const call = this.transact((world) => {
      const call = this.playerOf(world, account);
      // On another line until now.
      if (this.sessions.has(call.id)) logout(call);
      login(call, platform);
      return call;
    });
    return { id: call.id, ...call.read() };
  }
  /** The player of an account, made when it first comes. */
  enter(account: string): number {
    return this.look((world) => world.find(account)?.id) ?? this.transact((world) => this.playerOf(world, account).id);
  }
  private playerOf(world: World, account: string): Call {
    const known = world.find(account);
    if (known) return known;
    const call = world.create(account);
    // In browsers the account is the name that the player typed.
    if (!this.site.loginKey && textWidth(account) <= MAX_NAME && isName(account)) call.player.user.name = account;
    this.site.firstDay?.(call);
    return call;
  }
  arrive(id: number): void {
    this.change(id, login);
  }
  leave(id: number): void {
    this.change(id, logout);
  }

  /** Throws Unfought when it needs ends that are not known yet: then it is asked again with them. `run`: of the game. */
  answer(id: number, message: number, request: AnyRequest, ends?: Ends, run = 0): AnyReply {
    this.catchUp();
    const sn = request.head?.sn ?? 0;
    const asked = { sn, run };
    let world = this.begin(undefined, ends);
    let call = world.for(id)!;
    if (!isNew(call, sn)) return answeredAgain(call, asked, message);
    if (isTooFar(call, sn)) return { result: { sn, code: RET.Refused } };
    let reply: AnyReply;
    try {
      mustBeSound(request);
      reply = { ...this.methodOf(message)(call, request), result: { sn, code: RET.Success, show: call.show } };
      // An answer that can't be put into words would be asked for again and again.
      encode(rpc[message]!.reply, reply as object);
      world.settle();
      reply = answered(call, asked, message, reply);
    } catch (e) {
      if (e instanceof Unfought) throw e;
      if (!(e instanceof Refusal)) error(`request ${message} of player ${id}`, e);
      // All that was done until then is forgotten.
      world = this.begin();
      call = world.for(id)!;
      reply = answered(call, asked, message, { result: { sn, code: e instanceof Refusal ? e.code : RET.Refused } });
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
  look<T>(by: (world: World) => T, at?: number, ends?: Ends): T {
    return by(this.begin(at, ends));
  }

  /** The clock has been set. */
  private countAnew(): void {
    this.nextTime = 0;
    this.failures.clear();
    this.errands.forgetFailures();
    for (const session of this.sessions.values()) session.syncTime();
  }
  /** Something that has fallen due is still going on: what is next waits for it. */
  get isBusy(): boolean {
    return this.errands.isBusy || this.isFighting;
  }
  /** Runs all that has fallen due, in order, each at its own time. What fails waits, and the others go on. */
  catchUp(): void {
    const now = this.clock.seconds;
    if (now < this.lastTime) this.countAnew();
    this.lastTime = now;
    if (!this.nextTime) this.transact((world) => countFromNow(world, this.clock));
    if (now >= this.errands.nextTry) this.errands.goOn();
    while (now >= this.nextTime && !this.isBusy) {
      const due = this.look((world) => nextDue(this.plan, world, this.failures));
      this.nextTime = due?.from ?? Infinity;
      if (due && due.from <= now) this.happen(due);
    }
  }
  private happen(due: Due): void {
    try {
      this.transact((world) => happen(world, due), due.at, this.workers && this.ends);
      this.failures.delete(due.name);
    } catch (e) {
      if (e instanceof Unfought) return void this.fightFirst(e);
      error(due.name, e);
      failed(this.failures, due.name, this.clock.seconds);
    }
    this.ends.clear();
  }
  private async fightFirst(battles: Unfought): Promise<void> {
    this.isFighting = true;
    await battles.findOut(this.workers!, this.ends);
    this.isFighting = false;
    if (!this.closed) guarded("what fell due", () => this.catchUp());
  }

  private begin(at = this.clock.seconds, ends?: Ends): World {
    return new World(this.store, this.clock.stopped(at), this.site, this.sessions, ends);
  }
  /** All that it changes is kept, or nothing. */
  transact<T>(run: (world: World) => T, at?: number, ends?: Ends): T {
    const world = this.begin(at, ends);
    const result = run(world);
    world.settle();
    world.keep();
    this.tell(world);
    return result;
  }

  /** All that is kept meanwhile is written in one go. When that fails, nothing of it has happened. */
  together(run: () => void): void {
    try {
      this.store.together(run);
    } catch (e) {
      forgetCards(this.store);
      this.nextTime = 0;
      throw e;
    }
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

function login(call: Call, platform = ""): void {
  call.own.platform = platform;
  for (const [, feature] of features()) feature.login?.(call);
}
function logout(call: Call): void {
  for (const [, feature] of features()) feature.logout?.(call);
}

type Services = { [service: string]: { [method: string]: AnyMethod } | undefined };
const notOffered: AnyMethod = () => {
  throw new Refusal(RET.Refused);
};
