import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { GOLDEN_RIDE_TICKET, RIDE_TICKET } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { afterGift, gifts } from "./spinRules";

const views = ViewManager.Instance();
const model = () => getModel("DrawBookModel");
const DRAGON_BOAT = 107010;
const [PLAIN, GOLDEN] = [1, 2];
const DAY = 86_400_000;
let game: Play;

const enter = (more: (call: Call) => void = () => {}, stage = 30) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    more(call);
  });
};
const held = (item: number) => getModel("ItemModel").getItemNumById(item);
/** How much came, 0 when it was refused. */
function spin(method: "BookFree" | "Book", id: number, count?: number): number {
  let came = 0;
  ask("DrawServer", method, { id, count }, ({ show }) => {
    came = show.length;
  });
  return came;
}
const exchange = (id: number, taken: number): boolean => {
  let paid = false;
  ask("DrawServer", "BookExg", { id, takenIds: [taken] }, () => {
    paid = true;
  });
  return paid;
};

beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
});

test("one free spin a day and so many for tickets; every ten bring a golden ticket, all that are due at once", () => {
  for (const row of Object.values(tab.weaponYConfig))
    expect(row!.showP.reduce((sum, [, whole, parts]) => sum + whole + parts, 0)).toBeCloseTo(100);
  enter((call) => grant(call, [[RIDE_TICKET, 130]]), 25);
  expect(spin("BookFree", PLAIN)).toBe(0);
  enter((call) => grant(call, [[RIDE_TICKET, 130]]));
  expect([spin("BookFree", PLAIN), spin("BookFree", PLAIN), spin("BookFree", GOLDEN)]).toEqual([1, 0, 0]);
  const tens = Array.from({ length: 10 }, () => spin("Book", PLAIN, 10) > 0);
  expect([tens.filter(Boolean).length, model().getDayCountById(PLAIN), held(RIDE_TICKET)]).toEqual([9, 91, 40]);
  expect([exchange(PLAIN, 1), exchange(PLAIN, 1), held(GOLDEN_RIDE_TICKET), model().getExgTime()]).toEqual([
    ...[true, false],
    ...[9, 1],
  ]);
  game.game.clock.shift(DAY);
  game.change(() => {});
  expect([model().isFree(PLAIN), model().getDayCountById(PLAIN), model().getDrawCardNumById(PLAIN)]).toEqual([
    ...[true, 0],
    91,
  ]);
});

test("gifts are taken once, in any order; after the last of them the track begins anew", () => {
  enter((call) => {
    grant(call, [[GOLDEN_RIDE_TICKET, 90]]);
  });
  for (let n = 0; n < 9; n++) spin("Book", GOLDEN, 10);
  expect([5, 5, 1, 2, 3].map((id) => exchange(GOLDEN, id))).toEqual([true, false, true, true, true]);
  expect(model().getDrawData2()).toMatchObject({ exgTimes: 90, exgIds: [5, 1, 2, 3] });
  expect([exchange(GOLDEN, 4), model().showRedDotReward()]).toEqual([true, false]);
  expect([model().getDrawData2().exgTimes, gifts(model().getDrawData2()).some(({ state }) => state)]).toEqual([
    10,
    false,
  ]);
  expect(game.game.read(game.id).data.book.items.some(({ id }) => id === DRAGON_BOAT)).toBe(true);
  expect(gifts(afterGift({ exgTimes: 30, exgIds: [1] }, 2)).map(({ state }) => state)).toEqual([
    ...["taken", "taken"],
    ...[undefined, undefined, undefined],
  ]);
});

test("the last spins of a day come one by one, then the wheel says that it is enough", async () => {
  const { limit } = tab.weaponYConfig[GOLDEN]!;
  // No vehicle that has a show of its own.
  const random = vi.spyOn(Math, "random").mockReturnValue(0.99);
  onTestFinished(() => random.mockRestore());
  enter((call) => {
    grant(call, [[GOLDEN_RIDE_TICKET, 30]]);
    const drawn = { one: (limit % 10) + 8, ten: Math.floor(limit / 10) - 1, times: 0, exgTimes: 0, exgIds: [] };
    call.player.drawBooks.books.push({ drawId: GOLDEN, free: 0, ...drawn });
  });
  const { ui } = await openScreen("DrawBookView", {});
  const left = () => [limit - model().getDayCountById(GOLDEN), held(GOLDEN_RIDE_TICKET)];
  const spinAgain = async () => {
    tap(ui.ten);
    await until(() => views.getCurDialogName() === "GetReward");
    wait(2000);
    views.getCurDialog()!.close();
    await until(() => views.getCurDialogName() === "");
    return left();
  };
  expect(left()).toEqual([2, 30]);
  expect([await spinAgain(), await spinAgain()]).toEqual([
    [1, 29],
    [0, 28],
  ]);
  tap(ui.ten);
  wait(3000);
  expect([views.getCurDialogName(), held(GOLDEN_RIDE_TICKET), model().showRedDot()]).toEqual(["", 28, true]);
  expect(errors).toEqual([]);
});

test("one tap spends ten tickets when there are ten, else one; whoever has none learns where they are", async () => {
  const random = vi.spyOn(Math, "random").mockReturnValue(0.99);
  enter((call) => {
    grant(call, [[RIDE_TICKET, 11]]);
    call.player.drawBooks.books.push({ drawId: 1, free: 1, one: 0, ten: 0, times: 1, exgTimes: 1, exgIds: [] });
  });
  const { ui } = await openScreen("DrawBookView", {});
  const spinOnce = async () => {
    tap(ui.one);
    await until(() => views.getCurDialogName() === "GetReward");
    wait(2000);
    views.getCurDialog()!.close();
    await until(() => views.getCurDialogName() === "");
    return held(RIDE_TICKET);
  };
  expect([await spinOnce(), await spinOnce()]).toEqual([1, 0]);
  random.mockRestore();
  tap(ui.one);
  await until(() => views.getCurDialogName() === "ItemDetailDialog");
  expect(errors).toEqual([]);
});
