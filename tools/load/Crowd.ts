// Many clients in one process. Each is a real session, which comes back by itself when the line ends.
import { setTimeout as pause } from "node:timers/promises";
import { TestClient } from "../../server/testing/client";
import { nodeSocket } from "../../server/testing/socket";
import { accountOf } from "./fill";

const EVERY = 3000;
type Asks = readonly [service: string, method: string, request?: (turn: number) => object][];
/** What they ask, one after the other. New loads are lines here. */
const day: Asks = [
  ["ArenaServer", "Enter"],
  ["MailServer", "GetAll"],
  ["RankServer", "Enter", () => ({ types: [1, 2, 3, 4, 5] })],
  ["HeroesServer", "HeroUp", () => ({ count: 1, gridId: 1 })],
  ["DuelServer", "Enter"],
  ["RankServer", "GetRank", () => ({ type: 3, begin: 1, count: 50 })],
  ["BattleServer", "StageBegin"],
  ["ArenaServer", "EnterPeak"],
  ["PlayerServer", "GetUserData"],
];
/** Each attack that is left for the next one is fought by the server. */
const clash: Asks = [
  ["ClashServer", "Enter"],
  ["ClashServer", "Begin", (turn) => ({ gridId: 1 + (turn % 15) })],
  ["ClashServer", "GetBattleLog", () => ({ begin: 1, count: 20, typ: 2 })],
];

export class Crowd {
  /** ms that somebody waited for an answer, since the last look. */
  private longest = 0;
  private asks = day;
  readonly clients: TestClient[] = [];
  private readonly waiting = new Map<TestClient, number>();
  private readonly timers: NodeJS.Timeout[] = [];

  /** Everybody comes in, and from then on asks every three seconds. */
  async enter(url: string, count: number): Promise<void> {
    const update = () => {
      for (const { session } of this.clients) session.OnUpdate();
    };
    this.timers.push(setInterval(update, 50));
    // At most so many at once, as they would come by themselves.
    const many = Array.from({ length: 20 }, async (_, first) => {
      for (let n = first; n < count; n += 20) await this.join(url, n);
    });
    await Promise.all(many);
  }
  private async join(url: string, n: number): Promise<void> {
    const client = new TestClient(accountOf(n), nodeSocket, () => performance.now());
    this.clients.push(client);
    await new Promise((done) => client.login(url, done));
    let turn = n;
    const next = () => {
      const [service, method, request] = this.asks[turn++ % this.asks.length]!;
      if (!this.waiting.has(client)) void this.ask(client, service, method, request?.(turn));
    };
    this.timers.push(setInterval(next, EVERY));
  }

  /** The players fight for their guilds, or go back to their day. */
  set areAtWar(war: boolean) {
    this.asks = war ? clash : day;
  }

  /** ms until the answer. */
  ask(client: TestClient, service: string, method: string, request: object = {}): Promise<number> {
    const begun = performance.now();
    this.waiting.set(client, begun);
    return new Promise((done) =>
      client.session.send(service, method, request, () => {
        const waited = performance.now() - begun;
        this.waiting.delete(client);
        this.longest = Math.max(this.longest, waited);
        done(waited);
      }),
    );
  }
  /** The same of everybody at once: ms until the last one has an answer. */
  async askAll(service: string, method: string, request?: object): Promise<number> {
    return Math.max(...(await Promise.all(this.clients.map((client) => this.ask(client, service, method, request)))));
  }
  /** The longest that somebody has waited since this was last asked, also for what is not answered yet. */
  takeLongest(): number {
    const now = performance.now();
    const longest = Math.max(this.longest, ...[...this.waiting.values()].map((begun) => now - begun));
    this.longest = 0;
    return longest;
  }

  /** Everybody is in. */
  async areBack(): Promise<void> {
    while (!this.clients.every(({ session }) => session.isOpen)) await pause(10);
  }
  /** Everybody has asked something and had an answer, however busy the machine is. What they waited is forgotten. */
  async getReady(): Promise<void> {
    await pause(EVERY);
    const asked = performance.now();
    await this.areBack();
    while ([...this.waiting.values()].some((begun) => begun < asked)) await pause(10);
    this.takeLongest();
  }
  leave(): void {
    for (const timer of this.timers) clearInterval(timer);
    for (const { session } of this.clients) session.close();
    this.clients.length = this.timers.length = 0;
    this.waiting.clear();
  }
}
