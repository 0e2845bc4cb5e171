/*
 * Tests the treasure pools by playing: `enter` starts a game with a prepared player, requests go
 * to its server through `ask`, and the checks mostly read what has arrived in the models. The
 * views and the list of errors are shared by all tests and are reset before each one, while `game`
 * is replaced by each `enter`. Most tests send requests directly; the last one goes through the
 * screen with taps and waits.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, GALLERY_TICKET, TREASURE_TICKET } from "#content/items";
import { Setting, tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { randomFrom } from "../../../server/testing/network";
import { type Play, play } from "../../../server/testing/play";
import { best } from "../chance";
import { ticketsMissing } from "./ticketsMissing";

const views = ViewManager.Instance();
const model = () => getModel("DrawTreasureModel");
const DAY = 86_400_000;
let game: Play;

/**
 * `more` runs after the stage is set, so a test can overwrite it, as the one about videos does.
 */
const enter = (more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + 19;
    more(call);
  });
};
/**
 * Gives the player a record of pool 1 before the game starts, with nothing paid today and nothing
 * gathered towards the sure one.
 */
const tried =
  (times: number, free = 1) =>
  (call: Call) =>
    void call.player.drawTreasures.treasures.push({
      drawId: 1,
      times,
      free,
      one: 0,
      ten: 0,
      dTimes: 0,
      redTimes: 0,
      takenIds: [],
    });
type Method = "TreasureFree" | "Treasure" | "TreasureDiamond";
type Came = readonly { id: number; old?: { id: number } }[];
/** What came, or nothing when it was refused. */
function attempt(method: Method, id: number, count?: number): Came {
  // This is returned right after asking, so it works only because the answer arrives before `ask`
  // returns. A refused request leaves the list empty.
  let came: Came = [];
  ask("DrawServer", method, { id, count }, ({ show }) => {
    came = show;
  });
  return came;
}
const held = (item: number) => getModel("ItemModel").getItemNumById(item);

beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
});

test("nobody finds what the odds don't show, each twentieth try brings one of the best, and what comes twice turns into pieces", () => {
  const random = vi.spyOn(Math, "random").mockImplementation(randomFrom(5));
  for (const row of Object.values(tab.treasureCardUp)) {
    expect(row!.showP.reduce((sum, [, whole, pieces]) => sum + whole + pieces, 0)).toBeCloseTo(100);
    // Also on the first day, without VIP.
    for (const group of row!.showT) expect(group.some((id) => !tab.treasureHide[id])).toBe(true);
  }
  enter((call) => grant(call, [[TREASURE_TICKET, 60]]));
  const sure: number[] = [];
  for (let n = 1; n <= 60; n++) {
    // Both are read before the try, because the try itself moves the counts on which they depend.
    const [odds, due] = [model().odds(1), model().untilSure(1) === 1];
    const [found] = attempt("Treasure", 1, 1);
    // So many a day.
    expect(!!found).toBe(n <= 50);
    if (!found) continue;
    // Pieces are items that name their treasure; a whole treasure has no such item and stands for
    // itself.
    const id = tab.item[found.id]?.treasure ?? found.id;
    expect(odds.showT.flat()).toContain(id);
    if (!due) continue;
    sure.push(n);
    expect(best(odds)).toContain(found.old?.id ?? found.id);
  }
  random.mockRestore();
  // Of 60 tickets 50 are spent and the last ten tries refused, so the sure ones fall on 20 and 40
  // but never on 60.
  expect([sure, model().getDataById(1).one, held(TREASURE_TICKET)]).toEqual([[20, 40], 50, 10]);
});

test("tickets, then diamonds up to their limit; the free try and the counts come back at midnight", () => {
  enter((call) =>
    grant(call, [
      [TREASURE_TICKET, 9],
      [DIAMONDS, 2000],
    ]),
  );
  // The player may own diamonds besides those granted, so only the difference is compared.
  const before = held(DIAMONDS);
  expect([attempt("TreasureFree", 1).length, attempt("TreasureFree", 1).length]).toEqual([1, 0]);
  // Nine tickets don't pay for ten tries, and the refusal takes none of them: all nine are still
  // there below.
  expect(attempt("Treasure", 1, 10)).toEqual([]);
  expect([10, 10, 1].map((count) => attempt("TreasureDiamond", 1, count).length)).toEqual([10, 10, 0]);
  // The 21 tries are the free one and two tens. The refused third request costs nothing, so 900 is
  // the price of the two tens.
  expect([before - held(DIAMONDS), held(TREASURE_TICKET), model().getTimesById(1)]).toEqual([900, 9, 21]);
  game.game.clock.shift(DAY);
  game.change(() => {});
  // Midnight clears what counts by the day, but not `times` or `redTimes`. The latter is 1 because
  // the twentieth try brought the sure one and started it anew.
  expect(model().getDataById(1)).toMatchObject({ times: 21, free: 0, ten: 0, dTimes: 0, redTimes: 1 });
});

test("what ten for diamonds save is true", () => {
  play();
  const { priceB1, priceB2 } = tab.treasureConfig[1]!;
  // If one try cost 50 and ten together 450, ten single ones would cost 500 and the saving shown
  // would have to be 10 percent.
  const singly = 10 * priceB1![1];
  expect(Setting[24003]).toEqual([100 - (100 * priceB2![1]) / singly, priceB1![1], singly]);
});

test("videos pay with a try, and with a spin of the plain wheel", () => {
  enter((call) => {
    call.player.battle.stageId = firstStage + 29;
    call.player.switch.ids.push(7, 11);
  });
  for (const id of [1, 4]) ask("PlayerServer", "WatchAdvWithRewards", { id });
  // A video adds to the total, but `one` stays 0 because the try was not a paid one.
  expect([model().getDataById(1), getModel("DrawBookModel").getDataById(1)]).toMatchObject([
    { times: 1, one: 0 },
    { times: 1, one: 0 },
  ]);
});

test("rooms open one after the other, each counts for itself, and whoever comes often is paid once", () => {
  enter((call) => {
    tried(49)(call);
    grant(call, [[GALLERY_TICKET, 30]]);
  });
  const [BACK, BREAKFAST] = [3, 4];
  expect([model().untilOpen(BACK), model().untilOpen(BREAKFAST)]).toEqual([0, 1]);
  expect([attempt("Treasure", BREAKFAST, 1), attempt("Treasure", BACK, 10).length]).toEqual([[], 10]);
  // Ten tries in a room leave pool 1 at its 49 tries, with the full 20 to go until its sure one.
  expect([model().getTimesById(1), model().untilSure(BACK), model().untilSure(1)]).toEqual([49, 5, 20]);
  const claim = (task: number) => {
    let paid = false;
    ask("DrawServer", "TreasureTakeAwd", { id: 1, ids: [task] }, () => {
      paid = true;
    });
    return paid;
  };
  // The second claim of task 3 and the claim of task 5 get no answer, and `takenIds` holds just
  // the one that was paid.
  expect([claim(3), claim(3), claim(5)]).toEqual([true, false, false]);
  expect([held(GALLERY_TICKET), model().getDataById(1).takenIds]).toEqual([30, [3]]);
});

test("a record replaces its pool's and what pools share lies over it", () => {
  const record = { drawId: 3, times: 4, one: 2 } as never;
  play();
  model().setData({ treasures: [{ ...(record as object), drawId: 1, free: 1 }, record] as never, mainTreasures: {} });
  // The new record of pool 3 has no `one`, so the old 2 must vanish instead of being merged in.
  // Pool 1 gets no new record and keeps its own, with `redTimes` laid over it.
  model().updateData({ treasures: [{ drawId: 3, times: 5 }] as never, mainTreasures: { 1: { redTimes: 7 } as never } });
  expect([model().getDataById(1), model().getDataById(3)]).toEqual([
    { drawId: 1, times: 4, one: 2, free: 1, redTimes: 7 },
    { drawId: 3, times: 5 },
  ]);
});

test("missing tickets are offered as far as the diamonds go", () => {
  const offered = (tickets: number, diamonds: number) => {
    enter(({ player }) => {
      // The bag is replaced as a whole, so that nothing a new player owns adds to the numbers
      // under test.
      player.bag.items = [
        { id: TREASURE_TICKET, count: tickets },
        { id: DIAMONDS, count: diamonds },
      ];
    });
    return ticketsMissing(TREASURE_TICKET);
  };
  // With 7 tickets 3 are missing. 75 diamonds don't reach for three and give 2 after rounding up;
  // no diamonds, or tickets enough, give the least offer of 1.
  expect([offered(7, 1000), offered(7, 75), offered(7, 0), offered(12, 1000)]).toEqual([3, 2, 1, 1]);
});

test("from the screen: shelves race, the receipt comes, ten more fill it again; what can't be paid says so", async () => {
  // Nothing but pieces.
  const random = vi.spyOn(Math, "random").mockReturnValue(0.99);
  enter((call) => {
    tried(5)(call);
    grant(call, [[TREASURE_TICKET, 20]]);
    // Twenty tickets pay for two tens. Without diamonds the third cannot be paid, which is what
    // must lead to the shop at the end.
    call.player.bag.items = call.player.bag.items.filter(({ id }) => id !== DIAMONDS);
  });
  const { ui } = await openScreen("DrawTreasureDialog", {});
  tap(ui.ten);
  // The race for ten lasts 1800 ms, so after 1000 there is neither a burst nor a receipt yet.
  wait(1000);
  expect([ui.burst.visible, views.getCurDialogName()]).toEqual([false, ""]);
  await until(() => views.getCurDialogName() === "GetReward");
  expect(ui.burst.visible).toBe(true);
  const reward = views.getCurDialog() as unknown as GetReward;
  wait(3000);
  tap(reward.ui.next);
  wait(3000);
  tap(reward.ui.next);
  random.mockRestore();
  // The 5 earlier tries and two tens make 25, and the receipt has stayed open through both.
  expect([held(TREASURE_TICKET), model().getTimesById(1), reward._closeFlag]).toEqual([0, 25, false]);
  // The twentieth was one of the best, and wanted to be seen first.
  tap((views.getCurView() as unknown as View<"TreasureGetView">).ui.outside);
  wait(3000);
  tap(reward.ui.next);
  await until(() => reward._closeFlag);
  await until(() => views.getCurViewName() === "DiamondShopView");
  expect(errors).toEqual([]);
});
