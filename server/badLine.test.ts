/*
 * Plays ten clients against a server whose line is cut at random and which is stopped and started
 * again, then compares what was asked for, what the store holds and what each client shows. Game
 * and clients run on one simulated clock, network.now. Requests add to the bag instead of setting
 * it, so one that is lost or carried out twice changes the final sum.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Call } from "./Call";
import { Clock } from "./Clock";
import { Game } from "./Game";
import { Session } from "./Session";
import { Store } from "./Store";
import { LOCAL_KEY } from "./start";
import { TestClient } from "./testing/client";
import { Network, randomFrom } from "./testing/network";

fillTab(tables);
// Every cut line says so.
vi.spyOn(console, "log").mockImplementation(() => {});
const folder = mkdtempSync(join(tmpdir(), "players-"));
afterAll(() => rmSync(folder, { recursive: true }));

/** What a push brings, beyond all that requests earn. */
const GIFT = 1e9;
const earn = ({ player: { bag } }: Call, count: number) => {
  bag.items = [{ id: 1, count: count + (bag.items[0]?.count ?? 0) }];
};

/** Seeds that once failed stay here. */
const seeds = [
  1561935767,
  1725772780,
  562069500,
  ...Array.from({ length: 5 }, () => Math.floor(Math.random() * 2 ** 31)),
];

test.each(seeds)("whatever the line does, every request counts once (seed %i)", (seed) => {
  const random = randomFrom(seed);
  const network = new Network(random);
  const file = join(folder, String(seed));
  let store: Store;
  let game: Game;
  // The same file is opened each time: a new Game knows of the one before only what its store had
  // written.
  const start = () => {
    store = new Store(file);
    game = new Game(new Clock(() => 1.8e12 + network.now), store, 1, LOCAL_KEY);
    game.overrides.set("Item.UseItem", (call, { count }) => void earn(call, count));
    network.accept = (line) => new Session(game, line);
  };
  const stop = () => {
    network.crash();
    store.close();
  };
  start();

  const clients = Array.from({ length: 10 }, (_, i) => new TestClient(`a${i}`, network.connect, () => network.now));
  const asked = clients.map(() => ({ gold: 0, requests: 0, answers: 0 }));
  const gifts = new Map<number, number>();
  for (const client of clients) client.login();
  network.cuts = 0.1;
  for (let tick = 0; tick < 2000; tick++) {
    network.pass(50);
    // Down from tick 300 to 400, 1000 to 1100 and 1700 to 1800, so the last start is still
    // followed by 200 ticks with cuts.
    if (tick % 700 === 300) stop();
    if (tick % 700 === 400) start();
    for (const [i, client] of clients.entries()) {
      client.session.OnUpdate();
      const sum = asked[i]!;
      if (random() < 0.03) {
        const count = 1 + Math.floor(random() * 1000);
        sum.gold += count;
        sum.requests++;
        client.session.send("ItemServer", "UseItem", { id: sum.requests, count }, () => sum.answers++);
      }
    }
    const here = network.accept ? [...game!.sessions.keys()] : [];
    // The index runs over ten times the length, so about one tick in ten finds somebody: with 10
    // players here, 0 to 9 hit and 10 to 99 give undefined.
    const player = here[Math.floor(random() * 10 * here.length)];
    if (player) {
      gifts.set(player, (gifts.get(player) ?? 0) + GIFT);
      game!.push(player, "Mail.Sync", (call) => void earn(call, GIFT));
    }
  }
  // Time without cuts for what is still open; compared at once, requests under way would look
  // lost.
  network.cuts = 0;
  for (let tick = 0; tick < 1000; tick++) {
    network.pass(50);
    for (const client of clients) client.session.OnUpdate();
  }

  for (const [i, client] of clients.entries()) {
    const { gold, requests, answers } = asked[i]!;
    const { id } = client.data.user!;
    const { bag } = store!.players.get(id)!.data;
    // An answer told twice would make answers exceed requests.
    expect([bag.items[0]?.count, answers, client.locks]).toEqual([gold + (gifts.get(id) ?? 0), requests, []]);
    expect(client.data.bag).toEqual(bag);
  }
  store!.close();
});
