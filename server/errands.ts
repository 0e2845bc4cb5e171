// What is done for many players, a few at a time, between requests: for each of them exactly once, also when the server ends
// meanwhile. A fault of one player concerns that one.
import { setImmediate as othersTurn, setTimeout as pause } from "node:timers/promises";
import { error, guarded, warning } from "#engine/log";
import { type Call, type Feature, type Shares, shared, sharedMap, type World } from "./Feature";
import { type Ends, Unfought, type Workers } from "./features/battles/ends";
import type { Game } from "./Game";
import { type Failures, failed } from "./happenings";
import { features } from "./player";

interface Errand {
  id: number;
  /** Whose `each` it is: "arena.payday". */
  name: string;
  /** Its hour, in seconds, be it long ago. */
  at: number;
  /** How many have theirs, in the order of their ids. */
  done: number;
  /** Those of them for whom it failed: it is tried again once all others have theirs. */
  missed: number[];
}
const errands = shared("errands", () => ({ last: 0, open: [] as Errand[] }));
const shares = sharedMap<Shares>("shares");

/** Has a feature's `each` done for all of them: that of a happening, or one of its `errands`. */
export function sendOut(world: World | Call, name: string, what: Shares): void {
  if (!Object.keys(what).length) return;
  const all = errands(world);
  const id = ++all.last;
  all.open.push({ id, name, at: world.now, done: 0, missed: [] });
  shares(world).set(id, what);
  world.afterwards((game) => game.errands.goOn());
}
function eachOf(name: string): ((call: Call, what: any) => void) | undefined {
  const [feature, key] = name.split(".") as [string, string];
  const { happenings, errands }: Feature = features().find(([name]) => name === feature)?.[1] ?? {};
  return happenings?.[key]?.each ?? errands?.[key];
}

type Share = [player: string, what: unknown];
function doFor(world: World, name: string, players: readonly Share[]): void {
  const each = eachOf(name);
  for (const [player, what] of players) {
    const call = world.for(Number(player));
    if (call) each?.(call, what);
    else if (world.isDamaged(Number(player))) throw new Error("a record of theirs is damaged");
  }
}

/** Of so many players battles are fought together: enough for all threads. */
const AHEAD = 32;
/** In ms: so long it works, and so long it is others' turn. */
const SLICE = 10;
/** Writing takes as long for so many players as for one. */
const TOGETHER = 4;
/** In seconds. */
const MINUTE = 60;

export class Errands {
  /** It is at work: what happens next by the clock waits. */
  isBusy = false;
  /** When something that failed is tried again, in seconds. */
  nextTry = 0;
  private readonly failures: Failures = new Map();
  /** Whom the errand that goes on is for. */
  private current: { id: number; players: Share[] } = { id: 0, players: [] };
  /** For so many of them at once. */
  private count = 1;

  constructor(private readonly game: Game) {}

  /** What failed is tried at once. */
  forgetFailures(): void {
    this.failures.clear();
    this.nextTry = 0;
  }

  /** Goes on until all is done that can be: between requests or, where nobody waits, at once. */
  goOn(): void {
    if (this.isBusy) return;
    this.isBusy = true;
    if (this.game.workers) return void this.goOnBetweenRequests(this.game.workers);
    try {
      while (this.step());
    } finally {
      this.isBusy = false;
    }
  }
  private async goOnBetweenRequests(workers: Workers): Promise<void> {
    const ends: Ends = new Map();
    try {
      for (let isLeft = true; isLeft; isLeft = await this.takeTurn(workers, ends)) {
        await pause(SLICE);
        if (this.game.closed) return;
      }
    } catch (e) {
      error("errands", e);
      this.nextTry = this.game.clock.seconds + MINUTE;
    }
    this.isBusy = false;
    guarded("what fell due", () => this.game.catchUp());
  }
  private async takeTurn(workers: Workers, ends: Ends): Promise<boolean> {
    try {
      return this.step(ends);
    } catch (e) {
      if (!(e instanceof Unfought)) throw e;
      await this.fightFirst(workers, ends);
      return true;
    }
  }

  /** Whether there was something to do. */
  private step(ends?: Ends): boolean {
    const errand = this.next();
    if (!errand) return false;
    const { id, name, at, done } = errand;
    const players = this.playersOf(id).slice(done, done + this.count);
    const begun = performance.now();
    try {
      const run = (world: World) => {
        doFor(world, name, players);
        this.advance(world, id, players.length);
      };
      this.game.transact(run, at, ends);
      const fitting = Math.floor((this.count * SLICE) / (performance.now() - begun));
      this.count = Math.min(Math.max(fitting, TOGETHER), 2 * this.count);
    } catch (e) {
      if (e instanceof Unfought) throw e;
      if (players.length > 1) this.count = 1;
      else this.miss(errand, Number(players[0]?.[0]), e);
    }
    return true;
  }
  /** Has battles fought whose ends are needed, those of the next players together. Whoever waits for one comes first. */
  private async fightFirst(workers: Workers, ends: Ends): Promise<void> {
    const { id, name, at, done } = this.next()!;
    const next = this.playersOf(id).slice(done, done + AHEAD);
    const fights: Promise<void>[] = [];
    for (const player of next) {
      await othersTurn();
      if (this.game.closed) return;
      try {
        this.game.look((world) => doFor(world, name, [player]), at, ends);
      } catch (e) {
        // Any other fault shows when it is done.
        if (e instanceof Unfought) fights.push(e.findOut(workers, ends, true));
      }
    }
    await Promise.all(fights);
  }
  /** What can go on now. */
  private next(): Errand | undefined {
    const { open } = this.game.look(errands);
    const from = ({ id }: Errand) => {
      const { tried, pause } = this.failures.get(`${id}`) ?? { tried: 0, pause: 0 };
      return tried + pause;
    };
    this.nextTry = Math.min(...open.map(from));
    return open.find((errand) => from(errand) <= this.game.clock.seconds);
  }
  private playersOf(id: number): Share[] {
    if (this.current.id !== id) {
      this.current = { id, players: Object.entries(this.game.look((world) => shares(world).get(id) ?? {})) };
      this.count = 1;
    }
    return this.current.players;
  }

  private advance(world: World, id: number, by: number, missed: number[] = []): void {
    const all = errands(world);
    const errand = all.open.find((one) => one.id === id)!;
    errand.done += by;
    errand.missed.push(...missed);
    if (errand.done < this.current.players.length) return;
    const { name, missed: left } = errand;
    if (left.length) {
      const theirs = shares(world).get(id)!;
      shares(world).set(id, Object.fromEntries(left.map((player) => [player, theirs[player]])));
      Object.assign(errand, { done: 0, missed: [] });
    } else {
      all.open = all.open.filter((one) => one !== errand);
      shares(world).delete(id);
    }
    world.afterwards(() => {
      this.current = { id: 0, players: [] };
      if (left.length) this.wait(id, `${name} is tried again for ${left.length} players`);
    });
  }
  private miss({ id, name, missed }: Errand, player: number, why: unknown): void {
    if (!missed.length) error(`${name} for player ${player}`, why);
    try {
      this.game.transact((world) => this.advance(world, id, 1, [player]));
    } catch (e) {
      error(name, e);
      this.wait(id, `${name} waits`);
    }
  }
  private wait(id: number, why: string): void {
    warning(why);
    failed(this.failures, `${id}`, this.game.clock.seconds);
  }
}
