/*
 * Plays the shops against the fake server: buying, limits, the return of goods with day and
 * season, restocking, and how the client's model merges news. A new `game` starts before each
 * test, so no purchase reaches the next one. Some tests tap through `ShopView`, others call `send`
 * or `net.answer` directly. Results are read on two sides: `bought` looks into the server's
 * record, `model()` and `coins` into what the client knows. The last two tests check only the
 * content tables.
 */
import { beforeEach, expect, test } from "vitest";
import { BUN, CUP_COINS, DIAMONDS, NIGHT_COINS } from "#content/items";
import { tab } from "#content/tab";
import { worth } from "#content/worth";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, reconnect, tap, until, wait } from "#testing";
import { type Play, play } from "../../server/testing/play";
import { samplePlayer } from "../samplePlayer";
import { MarketType } from "../shared/ConstUtils";
import { readShops } from "../uikit/enterShop";
import { MarketState } from "./marketState";

const views = ViewManager.Instance();
const model = () => getModel("MarketModel");
const coins = (item: number) => getModel("ItemModel").getCountByItemId(item);
const [GIFT, BUNS, FRAGMENTS, FRAME] = [2001, 2002, 2004, 2007];
let game: Play;

beforeEach(() => {
  views.returnLogin();
  // A Saturday.
  game = play(
    (call) => {
      samplePlayer(call);
      call.player.battle.stageId = 70140;
      call.player.bag.items.push({ id: CUP_COINS, count: 5000 }, { id: NIGHT_COINS, count: 500 });
    },
    1,
    "2027-03-13 19:58",
  );
});
/**
 * Searches the shelves of all shops on the server, so the id must stand on one of them at that
 * moment: for goods that were cleared away `find` gives undefined, and reading `times` throws.
 */
const bought = (id: number) =>
  game.game
    .read(game.id)
    .data.market.shops.flatMap(({ goods }) => goods)
    .find((one) => one.id === id)!.times;
/**
 * The fake server replies before `send` returns, which is why the code can be handed back
 * directly; with a later reply this would return the initial 0.
 */
const buy = (id: number, count = 1) => {
  let code = 0;
  send("MarketServer", "BuyItem", { id, count }, (reply) => void (code = reply.code));
  return code;
};
const read = () => send("MarketServer", "Enter", {}, () => {});
const HOUR = 3_600_000;

test("a gift is taken at once, of everything else the player chooses how many", async () => {
  const { ui } = await openScreen("ShopView", { marketType: MarketType.Arena });
  tap(ui.goods.cells[0]!.ui.card.ui.buy);
  wait(500);
  expect([bought(GIFT), ui.goods.cells[0]!.ui.card.ui.sold.visible]).toEqual([1, true]);
  tap(ui.goods.cells[1]!.ui.card.ui.buy);
  await until(() => views.getCurDialogName() === "Wd2_6");
  const deal = views.getCurDialog() as unknown as { ui: { amount: { ui: { plus: never } }; pay: never } };
  tap(deal.ui.amount.ui.plus);
  tap(deal.ui.pay);
  wait(500);
  // One tap on plus makes the count 2, at 15 coins each, so 30 are gone. Of the 3 a day, 1 is
  // left.
  expect([bought(BUNS), coins(CUP_COINS), coins(BUN)]).toEqual([2, 5000 - 30, 2]);
  expect(ui.goods.cells[1]!.ui.card.ui.left.text).toBe("今日限购 1/3");
});

test("whoever asks for another number while the line is down buys once", async () => {
  const { ui } = await openScreen("ShopView", { marketType: MarketType.Arena });
  net.cut(true);
  // The first round orders 1, the second 2, both while cut off. Afterwards 1 was bought: the
  // second order is neither added, which would make 3, nor put in place of the first, which would
  // make 2.
  for (const more of [false, true]) {
    tap(ui.goods.cells[1]!.ui.card.ui.buy);
    await until(() => views.getCurDialogName() === "Wd2_6");
    const deal = views.getCurDialog() as unknown as View<"Wd2_6">;
    if (more) tap(deal.ui.amount.ui.plus);
    tap(deal.ui.pay);
    wait(500);
  }
  await reconnect();
  expect([bought(BUNS), coins(BUN)]).toEqual([1, 1]);
});

test("nobody gets more than there is, or what is locked", () => {
  // The calls run from left to right and share one limit of 3 a day: 4 are refused whole, 3 use it
  // up, and one more is too many. The last three are an id without goods, goods locked by rank,
  // and a negative count.
  expect([buy(BUNS, 4), buy(BUNS, 3), buy(BUNS), buy(9999), buy(2011), buy(BUNS, -1)]).toEqual([
    ...[RET.MarketTimesNotEnough, RET.Success, RET.MarketTimesNotEnough, RET.MarketGoodsNotExit],
    ...[RET.Refused, RET.Refused],
  ]);
  // At stage 70140 the fragments can be bought, as the next test does; further back, at 70110,
  // they are locked.
  game.change(({ player }) => void (player.battle.stageId = 70110));
  expect(buy(FRAGMENTS)).toBe(RET.Refused);
});

test("goods of the day are there again at midnight, the others with the season, and a frame never", () => {
  const state = () => [BUNS, FRAGMENTS, FRAME].map(bought);
  for (const id of [BUNS, FRAGMENTS, FRAME]) buy(id);
  // From Saturday 19:58 to Sunday 00:58: midnight has passed, so only the buns are back.
  game.game.clock.shift(5 * HOUR);
  read();
  expect(state()).toEqual([0, 1, 1]);
  // Monday 00:58. The season still runs, so a new Monday alone does not bring the fragments back;
  // that takes the six hours more that follow.
  game.game.clock.shift(24 * HOUR);
  read();
  expect(state()).toEqual([0, 1, 1]);
  // Monday, after six.
  game.game.clock.shift(6 * HOUR);
  read();
  expect(state()).toEqual([0, 0, 1]);
});

test("shelves filled by hand: free once, then for diamonds, and never when nothing was sold", () => {
  const STAMPS = 3002;
  const diamonds = () => game.game.read(game.id).data.bag.items.find(({ id }) => id === DIAMONDS)!.count;
  // Asks for a refill and returns its code, the diamonds, how many stamps count as bought, and the
  // refills so far. The first three come from the server, the last from the client's model, so
  // both have to agree.
  const fill = () => {
    let code = 0;
    send("MarketServer", "Refresh", { ids: [MarketType.Rogue] }, (reply) => void (code = reply.code));
    return [code, diamonds(), bought(STAMPS), model().getMarketRefreshNum(MarketType.Rogue)];
  };
  const had = diamonds();
  expect(fill()).toEqual([RET.MarketCanNotRefresh, had, 0, 0]);
  // `paid` is the sum so far: the first refill is free, the second costs 50, the third 100.
  const steps = [0, 50, 150].map((paid, i) => [RET.Success, had - paid, 0, i + 1]);
  for (const step of steps) {
    buy(STAMPS);
    expect(fill()).toEqual(step);
  }
  // A fourth refill is over the limit: no diamonds are taken, and the stamps stay sold.
  buy(STAMPS);
  expect(fill()).toEqual([RET.MarketRefreshTimesLimit, had - 150, 1, 3]);
});

test("a refill asks first, until the player has had enough of that", async () => {
  const { ui } = await openScreen("ShopView", { marketType: MarketType.Rogue });
  const sell = () => buy(3002);
  // Nothing was sold: nobody is asked, for the server would refuse.
  expect(ui.refill.ui.why.text).toBe("货还齐着");
  tap(ui.refill);
  expect(views.getCurDialogName()).toBe("");
  sell();
  wait(100);
  tap(ui.refill);
  await until(() => views.getCurDialogName() === "Wd1_3");
  const question = views.getCurDialog() as unknown as { ui: { tick: never; ok: never } };
  // The tick is set before the answer is given; the second refill below then goes through without
  // a question.
  tap(question.ui.tick);
  tap(question.ui.ok);
  wait(1000);
  expect([views.getCurDialogName(), bought(3002)]).toEqual(["", 0]);
  sell();
  tap(ui.refill);
  wait(1000);
  expect([views.getCurDialogName(), bought(3002), model().getMarketRefreshNum(MarketType.Rogue)]).toEqual(["", 0, 2]);
});

test("why something can't be bought: sold out comes before locked, and that before too dear", () => {
  const [LETTERS] = [2011];
  // Sets the coins in the client's bag and asks the model alone; no purchase is sent. The goods
  // cost 600 and are sold once, so `times` at 1 means sold out.
  const stateWith = (count: number, times = 0) => {
    getModel("ItemModel").updateData({ items: [{ id: CUP_COINS, count }] } as never);
    return model().getMarketItemState({ id: LETTERS, times });
  };
  expect([stateWith(0, 1), stateWith(599), stateWith(600), model().getMarketItemState(undefined)]).toEqual([
    ...[MarketState.Times, MarketState.Rank, MarketState.Rank, MarketState.None],
  ]);
  const ranked = (newRank: number) => {
    getModel("ArenaModel").setPeakArena({ oldRank: newRank, newRank });
    return stateWith(600);
  };
  // Rank 50 is just good enough, 51 is not. The last call relies on the rank 50 that the call
  // before it left behind: with 599 coins only the price is then in the way.
  expect([ranked(51), ranked(50), stateWith(599)]).toEqual([MarketState.Rank, MarketState.OK, MarketState.Cost]);
});

test("changes of one thing leave the others, and a shop that was not known is added", () => {
  const goods = () =>
    model()
      .getMarketDataBytype(MarketType.Arena)
      .map(({ id, times }) => [id, times]);
  const shop = (ids: number[], times: number) => ({
    shops: [{ type: MarketType.Arena, goods: ids.map((id) => ({ id, times })), rfTimes: times }],
  });
  // Starts from a model without shops, so the first update has to add the shop, and the second,
  // which names only 2004, must leave 2001 as it was.
  model().setData({});
  expect(goods()).toEqual([]);
  model().updateData(shop([2004, 2001], 0));
  model().updateData(shop([2004], 2));
  expect([goods(), model().getMarketRefreshNum(MarketType.Arena)]).toEqual([
    [
      [2001, 0],
      [2004, 2],
    ],
    2,
  ]);
});

test("the shop of every day has nine goods, all of them others tomorrow, and after each restock all but the free one", () => {
  const shelf = () => game.game.read(game.id).data.market.shops.find(({ type }) => type === MarketType.Common)!.goods;
  const ids = () => shelf().map(({ id }) => id);
  const free = (list: readonly number[]) => list.filter((id) => tab.shop[id]!.free);
  // Goes to the server past the screen. At the end of this test it succeeds on a shelf of which
  // nothing was sold that day, while the shop in the refill test above refuses that.
  const restock = () => net.answer("MarketServer", "Refresh", { ids: [MarketType.Common] }).result!.code;
  // Compares with the shelf as it is when called, so in the lists below it has to stand after
  // `restock()` or after the clock was moved.
  const gone = (before: readonly number[]) => before.filter((id) => !ids().includes(id)).length;
  let before = ids();
  expect([before.length, free(before).length, model().shopTabRed(MarketType.Common)]).toEqual([9, 1, true]);
  expect(buy(free(before)[0]!)).toBe(RET.Success);
  // Nothing was sold but the gift.
  expect([restock(), gone(before), shelf().filter(({ times }) => times).length]).toEqual([RET.Success, 8, 1]);
  // Goods from the shelf before the restock can't be bought any more, though the client may still
  // know their id.
  expect(buy(before.find((id) => !tab.shop[id]!.free)!)).toBe(RET.MarketGoodsNotExit);
  for (let day = 0; day < 3; day++) {
    before = ids();
    game.game.clock.shift(24 * HOUR);
    readShops();
    expect([gone(before), free(ids()).length, shelf().some(({ times }) => times)]).toEqual([9, 1, false]);
    expect(
      model()
        .getMarketDataBytype(MarketType.Common)
        .map(({ id }) => id),
    ).toEqual(ids());
  }
  // Two a day, and one more for this VIP level.
  expect([restock(), restock(), restock()]).toEqual([RET.Success, RET.Success, RET.MarketRefreshTimesLimit]);
});

test("whatever says that it is cheaper, is", () => {
  // `discount` counts tenths of the worth: at a worth of 100 and a discount of 8 the price may be
  // 80 at most. Rows with another coin, or with an item that has no worth, can't be compared and
  // are passed over.
  const wrong = Object.entries(tab.shop).filter(([, row]) => {
    const { item, cost, discount } = row!;
    return discount && cost[0] === DIAMONDS && worth([item]) && cost[1] > (worth([item]) * discount) / 10;
  });
  expect(wrong).toEqual([]);
});

test("every coin buys something that no other shop has", () => {
  const sold = (shop: number) => Object.values(tab.shop).flatMap((row) => (row!.shop === shop ? row!.item[0] : []));
  const all = Object.keys(tab.shopType).map(Number);
  // Shops of type 1 are not tested themselves, but what they sell still counts as sold elsewhere.
  // Each of the others needs at least 4 entries of its own; the title tells which shop failed.
  for (const shop of all.filter((id) => tab.shopType[id]!.type !== 1)) {
    const others = new Set(all.filter((id) => id !== shop).flatMap(sold));
    expect(sold(shop).filter((item) => !others.has(item)).length, tab.shopType[shop]!.title).toBeGreaterThan(3);
  }
});
