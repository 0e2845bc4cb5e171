/*
 * Lets ten clients play over a simulated network that cuts lines and loses the whole server now
 * and then, then compares the gold in the store's games with what was asked for. Network and test
 * draw from one seeded source, so an extra draw anywhere changes all that follows for that seed.
 * The store outlives each Game, so a new one is held to what the earlier one had already answered.
 */
import { expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "../Clock";
import type { Call } from "../Feature";
import { Game } from "../Game";
import { memoryStore } from "../storage/Store";
import { TestClient } from "../testing/client";
import { Network, randomFrom } from "../testing/network";
import { Session } from "./Session";

fillTab(tables);
// Every cut line says so.
vi.spyOn(console, "log").mockImplementation(() => {});

/** What a push brings, beyond all that requests earn. */
const GIFT = 1e9;
/**
 * Replaces the whole list by a single entry of gold, which is why the check at the end may read
 * the first entry alone. An empty bag counts as 0.
 */
const earn = ({ player: { bag } }: Call, count: number) => {
  bag.items = [{ id: GOLD, count: count + (bag.items[0]?.count ?? 0) }];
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
  const store = memoryStore();
  let game: Game;
  const start = () => {
    game = new Game(new Clock(() => 1.8e12 + network.now), store);
    game.overrides.set("Item.UseItem", (call, { count }) => void earn(call, count));
    network.accept = (line) => new Session(game, line);
  };
  start();

  const clients = Array.from({ length: 10 }, (_, i) => new TestClient(`a${i}`, network.connect, () => network.now));
  const asked = clients.map(() => ({ gold: 0, requests: 0, answers: 0 }));
  const gifts = new Map<number, number>();
  for (const client of clients) client.login();
  network.cuts = 0.1;
  for (let tick = 0; tick < 2000; tick++) {
    network.pass(50);
    // The server is lost at ticks 300, 1000 and 1700 and is back 100 ticks later, on the same
    // store.
    if (tick % 700 === 300) network.crash();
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
    // Mostly points past the end, so that no gift is due: with 4 sessions the index runs from 0 to
    // 39, and only 0 to 3 find a player.
    const player = here[Math.floor(random() * 10 * here.length)];
    if (player) {
      gifts.set(player, (gifts.get(player) ?? 0) + GIFT);
      game!.change(player, (call) => earn(call, GIFT));
    }
  }
  // Without cuts, the clients now have 1000 ticks to get outstanding answers before anything is
  // compared.
  network.cuts = 0;
  for (let tick = 0; tick < 1000; tick++) {
    network.pass(50);
    for (const client of clients) client.session.OnUpdate();
  }

  for (const [i, client] of clients.entries()) {
    const { gold, requests, answers } = asked[i]!;
    const { id } = client.data.user!;
    const { bag } = game!.read(id).data;
    expect([bag.items[0]?.count, answers, client.locks]).toEqual([gold + (gifts.get(id) ?? 0), requests, []]);
    expect(client.data.bag).toEqual(bag);
  }
});
