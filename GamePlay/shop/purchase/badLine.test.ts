/*
 * Buys every product over a line that keeps breaking, and with a server that crashes, then checks
 * that nothing was lost or paid twice. Client, network and game share one simulated clock, which
 * only `pass` moves. The store outlives each crash, so a restarted game goes on from what was
 * saved. At the end the server's counts, vouchers and diamonds are compared with sums from the
 * tables, and the client's record with the server's.
 */
import { expect, test, vi } from "vitest";
import { DIAMONDS, VOUCHER } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { lastStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { Clock } from "../../../server/Clock";
import { LOCAL_KEY } from "../../../server/door/accounts";
import { Session } from "../../../server/door/Session";
import { offer } from "../../../server/features/dynamic";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { Game } from "../../../server/Game";
import { memoryStore } from "../../../server/storage/Store";
import { TestClient } from "../../../server/testing/client";
import { Network, randomFrom } from "../../../server/testing/network";

// The tables must be filled before the tests read products and gifts from them.
fillTab(tables);
// Every cut line says so.
vi.spyOn(console, "log").mockImplementation(() => {});
const MUCH = 1e6;
/** While there are packs beside the chocolate, too. */
const DAY = 9;
/** Diamonds that offers bring at once. */
const gifts = (): number =>
  [
    tab.firstRecharge[51]!.gift[0]!,
    ...Object.values(tab.dnmGift).map((row) => row!.gift),
    ...Object.values(tab.cashGift).flatMap((row) => (row!.price && !row!.rewardT ? [row!.gift] : [])),
  ]
    .flat()
    .reduce((sum, [item, count]) => sum + (item === DIAMONDS ? count : 0), 0);

test.each([11, 12, 13])("on a bad line every product is paid for once and comes once (seed %i)", (seed) => {
  const network = new Network(randomFrom(seed));
  const store = memoryStore();
  let game: Game;
  // Also used after a crash: a new Game on the same store and clock, with new lines leading to it.
  const start = () => {
    game = new Game(new Clock(() => 1.8e12 + network.now), store, {
      serverId: 1,
      secret: LOCAL_KEY,
      openTime: 1.8e9 - (DAY - 1) * 86_400,
      firstDay(call) {
        call.player.battle.stageId = lastStage;
        credit(call, VOUCHER, MUCH);
        for (const id in tab.dnmGift) offer(call, Number(id));
      },
    });
    network.accept = (line) => new Session(game, line);
  };
  start();
  const client = new TestClient("a", network.connect, () => network.now);
  client.login();
  // One tick is 50 milliseconds, so 60 ticks are three seconds.
  const pass = (ticks: number) => {
    for (let i = 0; i < ticks; i++) {
      network.pass(50);
      client.session.OnUpdate();
    }
  };
  pass(100);
  const { id } = client.data.user!;
  // Cuts begin only after the login, since the player's id is needed first.
  network.cuts = 0.2;
  const products = Object.values(tab.recharge).map((row) => row!);
  for (const product of products) {
    client.session.send("RechargeServer", "CashBuy", { id: product.id });
    pass(60);
    // A payment that the platform tells of again and again, also while the player's line is down.
    for (let times = 0; times < 3; times++) game!.change(id, (call) => grantProduct(call, 1, `order ${product.id}`));
    if (product.id % 3 === 0) {
      network.crash();
      start();
    }
  }
  // A good line for 50 seconds, in which the client can catch up.
  network.cuts = 0;
  pass(1000);

  const cost = products.reduce((sum, { rmb }) => sum + rmb, 0);
  const { times } = game!.read(id).data.recharge;
  // Product 1 is bought once by the player and granted once more for each product's order; the
  // repeated notices of an order don't count.
  expect(times).toEqual({ ...Object.fromEntries(products.map((row) => [row.id, 1])), 1: 1 + products.length });
  expect(game!.look((world) => countOf(world.for(id)!, VOUCHER))).toBe(MUCH - cost);
  // A first purchase brings the diamonds twice; the further grants of product 1 bring them once
  // each.
  const bought = products.reduce((sum, { gem = 0 }) => sum + 2 * gem, 0) + products.length * tab.recharge[1]!.gem!;
  expect(game!.look((world) => countOf(world.for(id)!, DIAMONDS))).toBe(bought + gifts());
  expect(client.data.recharge).toEqual(game!.read(id).data.recharge);
});
