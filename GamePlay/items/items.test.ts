/*
 * Feeds ItemModel and RewardModel data as the server would send it and checks their answers;
 * prices, caps and waits come from the tables. The tests share the models, so bag, tickets,
 * purchases and clock are reset before each one. RewardModel is not reset, and only the last test
 * uses it.
 */
import { DIAMONDS, GOLD, MEDALS, TOWER_TICKET } from "#content/items";
import { getModel } from "#main/ModelManager";
import type { Bag, Buy, Recover, Reward } from "#proto/gen/messages";
import "#testing";
import { beforeEach, expect, test, vi } from "vitest";

const MINUTE = 60;
const model = () => getModel("ItemModel");
const bag = (...items: { id: number; count?: number }[]) => ({ items }) as Bag;
let now = 1_000_000;
beforeEach(() => {
  now = 1_000_000;
  // The mock reads `now` at each call, so a test moves time on by changing the variable.
  vi.spyOn(getModel("UserModel"), "getServerTime").mockImplementation(() => now);
  model().setData(bag());
  model().setRecoverData({ items: [] });
  model().setBuy({ items: [] } as Buy);
});

test("an update replaces what it names, and an entry without a count takes the item away", () => {
  model().setData(bag({ id: GOLD, count: 500 }, { id: DIAMONDS, count: 30 }, { id: MEDALS, count: 4 }));
  model().updateData(bag({ id: GOLD, count: 0 }, { id: MEDALS }));
  expect([GOLD, DIAMONDS, MEDALS].map((id) => model().getCountByItemId(id))).toEqual([0, 30, 0]);
  // Gold with a count of 0 stays listed, since only a missing count deletes an entry.
  expect(model().items.map(({ id }) => id)).toEqual([GOLD, DIAMONDS]);
});

test("tickets come back with time, up to their cap", () => {
  const ticket = (entry: object) => model().setRecoverData({ items: [{ id: TOWER_TICKET, ...entry }] } as Recover);
  const read = () => [
    model().getCountByItemId(TOWER_TICKET),
    model().getNowAutoRecoverLeftTimeByItemId(TOWER_TICKET),
    model().getAutoRecoverNumByItemId(TOWER_TICKET),
  ];
  ticket({ count: 2, lastTime: now - 250 * MINUTE });
  // One ticket takes 120 minutes: 250 hold two whole waits, so 2 + 2 = 4, and 3 × 120 − 250 leaves
  // 110.
  expect(read()).toEqual([4, 110 * MINUTE, 2]);
  now += 110 * MINUTE;
  expect(read()).toEqual([5, undefined, 3]);
  ticket({ count: 7, lastTime: now - 250 * MINUTE });
  // A count already above the cap is kept, not cut down to it.
  expect(read()[0]).toBe(7);
  // The device's clock a moment behind the server's takes no ticket away.
  ticket({ count: 2, lastTime: now + 1 });
  expect(read()[0]).toBe(2);
  // The bag may name a ticket without saying how many there are.
  model().setData(bag({ id: TOWER_TICKET }));
  expect(read()[0]).toBe(2);
  ticket({ lastTime: now - 250 * MINUTE });
  // Without a count, recovery starts from 0 and gives 2, while getCountByItemId wants the key
  // itself and answers 0.
  expect([model().getRecoverCountByItemId(TOWER_TICKET), model().getCountByItemId(TOWER_TICKET)]).toEqual([2, 0]);
});

test("each purchase has its price, the last one holds for all further ones", () => {
  model().setData(bag({ id: DIAMONDS, count: 105 }));
  model().setBuy({ items: [{ id: TOWER_TICKET, times: 1 }] } as Buy);
  // One was bought before, so the prices start at the second, 30; after that the last one, 50,
  // repeats.
  expect(model().getItemCostForItemBuy(TOWER_TICKET, 4)).toEqual([30 + 50 + 50 + 50, DIAMONDS]);
  // 30 + 50 = 80 fits into 105, a third would make it 130.
  expect(model().getBuyMaxCount(TOWER_TICKET)).toBe(2);
  model().setBuy({ items: [{ id: TOWER_TICKET, times: 6 }] } as Buy);
  // The daily limit is 5, and the difference is not held at 0.
  expect(model().getBuyLeftCount(TOWER_TICKET)).toBe(-1);
});

test("parts that make a vehicle stand highest first", () => {
  model().setData(bag({ id: 113001, count: 30 }, { id: GOLD, count: 9 }, { id: 113003, count: 1 }));
  expect(
    model()
      .getComposeWeaponYChip()
      .map(({ id }) => id),
  ).toEqual([113003, 113001]);
  expect(model().checkCanComposeWeaponYChip()).toBe(true);
  expect(model().getComposeResult(113001)).toBe(107001);
});

test("the first vehicle of a kind is the first only once, also when its answer comes after a lost line's data", () => {
  const rewards = getModel("RewardModel");
  rewards.setBaseData({ books: { 3: true } } as unknown as Reward);
  expect([rewards.getFirstGainBook(3), rewards.getFirstGainBook(7), rewards.getFirstGainBook(7)]).toEqual([
    false,
    true,
    false,
  ]);
  // The second call keeps the set built by the first, so 8 still counts as new although the data
  // already has it.
  rewards.setBaseData({ books: { 8: true } } as unknown as Reward);
  expect([rewards.getFirstGainBook(7), rewards.getFirstGainBook(8)]).toEqual([false, true]);
});
