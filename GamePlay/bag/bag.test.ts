import { beforeEach, expect, test } from "vitest";
import { FEAST, GOLD, GROCERIES, LUNCH, MEDALS, PURSE, RESUMES } from "#content/items";
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, reconnect, tap, wait } from "#testing";
import type { ChooseRewardDialog } from "#uikit/popups/items/ChooseRewardDialog";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import type { Call } from "../../server/Feature";
import { park } from "../../server/features/book";
import { grant } from "../../server/features/items";
import { collect } from "../../server/features/treasure";
import { type Play, play } from "../../server/testing/play";
import type { BagBoxUseDialog } from "./BagBoxUseDialog";
import type { BagItemUseDialog } from "./BagItemUseDialog";
import type { BagView } from "./BagView";
import { entryState } from "./boxEntry";

const views = ViewManager.Instance();
const items = () => getModel("ItemModel");
const count = (id: number) => items().getCountByItemId(id);
const [FRAGMENTS, RIDE_PARTS] = [103105, 113001];
/** How much the player has of each thing that the box of applications offers. */
const kinds = () => tab.itemGift[RESUMES]!.reward.map(([id]) => count(id));
let game: Play;

/** The bag on the heroes screen, of a player who has these things. */
async function openBag(things: [id: number, count: number][], more: (call: Call) => void = () => {}): Promise<BagView> {
  game = play((call) => {
    more(call);
    grant(call, things);
  });
  const heroes = await openScreen("HeroesView", {});
  heroes.updateView(undefined, { jump: { 1: 5 } });
  wait(100);
  return heroes.layers.find(({ className }) => className === "BagView") as unknown as BagView;
}
const dialog = <D>() => {
  wait(700);
  return views.getCurDialog() as unknown as D;
};
const cellOf = ({ ui }: BagView, id: number) =>
  ui.items.cells.find(
    ({ at }) =>
      at ===
      getModel("BagModel")
        .getTab(1)
        .findIndex(({ itemId }) => itemId === id),
  )!.ui.item;

beforeEach(() => views.returnLogin());

test("a purse, a box with a choice and a meal are used from the card below the things", async () => {
  const bag = await openBag([
    [PURSE, 3],
    [RESUMES, 2],
    [FEAST, 2],
  ]);
  const gold = count(GOLD);
  tap(cellOf(bag, PURSE));
  tap(bag.ui.use);
  const purses = dialog<BagItemUseDialog>();
  tap(purses.ui.amount.ui.max);
  tap(purses.ui.use);
  wait(300);
  expect([count(PURSE), count(GOLD) - gold, views.getCurDialogName()]).toEqual([0, 1500, ""]);

  tap(cellOf(bag, RESUMES));
  tap(bag.ui.use);
  const box = dialog<BagBoxUseDialog>();
  tap(box.ui.open);
  expect(count(RESUMES)).toBe(2);
  tap(box.ui.inside.cells[1]!.ui.card);
  tap(box.ui.open);
  expect([count(RESUMES), ...kinds().slice(0, 3)]).toEqual([1, 0, 10, 0]);
  dialog<GetReward>().closeAni();
  wait(500);

  // What it says beforehand is what comes.
  tap(cellOf(bag, FEAST));
  tap(bag.ui.use);
  const meal = dialog<BagItemUseDialog>();
  const before = count(GOLD);
  const [promised] = meal.ui.gains.ui.items.modelController.items as [number, number][];
  tap(meal.ui.use);
  expect(count(GOLD) - before).toBe(promised![1]);
});

test("another choice while the line is down opens no second box", async () => {
  await openBag([[RESUMES, 2]]);
  const { ui } = await openScreen("BagBoxUseDialog", { itemId: RESUMES, count: 1 });
  net.cut(true);
  for (const thing of [1, 2]) {
    tap(ui.inside.cells[thing]!.ui.card);
    tap(ui.open);
  }
  await reconnect();
  expect([count(RESUMES), ...kinds().slice(0, 3)]).toEqual([1, 0, 10, 0]);
});

test("another number while the line is down uses nothing more", async () => {
  const bag = await openBag([[PURSE, 9]]);
  net.cut(true);
  tap(cellOf(bag, PURSE));
  for (const more of [false, true]) {
    tap(bag.ui.use);
    const { ui } = dialog<BagItemUseDialog>();
    if (more) tap(ui.amount.ui.plus);
    tap(ui.use);
    wait(500);
  }
  await reconnect();
  expect(count(PURSE)).toBe(8);
});

test("what comes into an empty bag is on the card at once", async () => {
  const bag = await openBag([]);
  game.change(({ player }) => void (player.bag.items = [{ id: GOLD, count: 1 }]));
  wait(100);
  expect([bag.ui.detail.visible, bag.ui.none.visible]).toEqual([false, true]);
  game.change((call) => grant(call, [[PURSE, 2]]));
  wait(100);
  expect([bag.ui.detail.visible, bag.ui.owned.text]).toEqual([true, "拥有 2"]);
});

test("a box that is used in passing asks for the choice, too", async () => {
  await openBag([[RESUMES, 2]]);
  const using = await openScreen("BagItemUseDialog", { itemId: RESUMES, count: 2 });
  tap(using.ui.amount.ui.plus);
  tap(using.ui.use);
  const choice = dialog<ChooseRewardDialog>();
  tap(choice.ui.rewards.cells[2]!.ui.item);
  tap(choice.ui.ok);
  expect(kinds().slice(0, 3)).toEqual([0, 0, 20]);
});

test("the server opens no more boxes than the limit, and lets only those choose that offer a choice", () => {
  game = play((call) =>
    grant(call, [
      [PURSE, 500],
      [GROCERIES, 2],
      [RESUMES, 2],
    ]),
  );
  const use = (id: number, n: number, indexes?: number[]) => {
    const { result } = net.answer("ItemServer", "UseItem", { id, count: n, indexes }) as { result: { code: number } };
    return result.code === 1;
  };
  expect([use(PURSE, 101), use(PURSE, 100), use(RESUMES, 1), use(RESUMES, 1, [99]), use(RESUMES, 1, [2])]).toEqual([
    false,
    true,
    false,
    false,
    true,
  ]);
  // Both things come, whatever was asked for.
  const { bag } = game.game.read(game.id).data;
  const medals = () => bag.items.find(({ id }) => id === MEDALS)?.count ?? 0;
  const before = medals();
  use(GROCERIES, 1, [0]);
  expect(game.game.read(game.id).data.bag.items.find(({ id }) => id === MEDALS)!.count - before).toBe(20);
});

test("what is new shines until the player has looked at its tab and left it", async () => {
  const bag = await openBag([
    [PURSE, 3],
    [FRAGMENTS, 5],
  ]);
  const model = getModel("BagModel");
  expect([model.getSingleRedPoint(PURSE), model.getTabRed(2), model.getAllRedPoint()]).toEqual([true, true, true]);
  bag.ui.tabs.choose(1);
  // Fragments of heroes have dots elsewhere.
  expect([model.getSingleRedPoint(PURSE), model.getTabRed(2), model.getAllRedPoint()]).toEqual([false, true, false]);
  game.change(({ player }) => {
    player.bag.items.find(({ id }) => id === PURSE)!.count = 1;
  });
  expect(model.getSingleRedPoint(PURSE)).toBe(false);
  game.change((call) => grant(call, [[PURSE, 1]]));
  expect(model.getSingleRedPoint(PURSE)).toBe(true);
});

test("parts that make something come first, and their tab only when there are some", async () => {
  const bag = await openBag([[PURSE, 1]]);
  const shown = () => (bag.ui.tabs as unknown as { tabs: { tile: { node: Node } }[] }).tabs[3]!.tile.node.parent!.shown;
  expect(shown()).toBe(false);
  game.change((call) =>
    grant(call, [
      [RIDE_PARTS, 30],
      [RIDE_PARTS + 2, 7],
    ]),
  );
  bag.refreshData();
  expect(shown()).toBe(true);
  expect(
    getModel("BagModel")
      .getVehicleTab()
      .map(({ itemId }) => itemId),
  ).toEqual([RIDE_PARTS, RIDE_PARTS + 2]);
});

test("a thing that is missing says what the player has that gives it, and leads to where more is found", async () => {
  game = play((call) => {
    call.player.battle.stageId = 70110;
    grant(call, [[LUNCH, 1]]);
  });
  let left: number | undefined = 0;
  const closeCall = (how?: number) => {
    left = how;
  };
  await openScreen("CounterView");
  const view = await openScreen("ItemDetailDialog", { id: GOLD, closeCall });
  expect(view.ui.remedies.cells.length).toBe(1);
  tap(view.ui.remedies.cells[0]!.use);
  tap(dialog<BagItemUseDialog>().ui.use);
  dialog<GetReward>().closeAni();
  wait(500);
  expect([count(LUNCH), view.ui.remedies.visible]).toEqual([0, false]);
  // Golden pops and the vault, which come first, are still closed.
  tap(view.ui.ways.cells[2]!.ui.go);
  expect(left).toBe(1);
});

test("a box says how many vehicles of a kind there are, and how far a treasure has come", () => {
  const [DONKEY, CAT, MUG] = [107001, 108001, 108004];
  game = play((call) => {
    park(call, DONKEY, 2);
    collect(call, CAT);
  });
  expect([DONKEY, MUG].map(entryState)).toEqual([{ count: 2 }, { word: "还没有" }]);
  expect(entryState(CAT).progress).toEqual([0, getModel("TreasureModel").getStarCost(CAT)]);
});
