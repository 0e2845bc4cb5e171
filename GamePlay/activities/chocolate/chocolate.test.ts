/*
 * Plays the chocolate bars against the fake server, first by direct requests and then through the
 * opened screens. Before each test `playAnew` gives a new `game`; requests go out through `asked`
 * and `open`, and the results are read back from the client's models, so both sides have to agree.
 * The screen tests start with `enter`, which first settles which bars count as explained. Where
 * the course of a bar matters, `Math.random` is held at 0.5.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CHOCO_DRILL, COCOA_BEAN, TEA } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { grant } from "../../../server/features/items";
import { type Play, playAnew } from "../../../server/testing/play";
import type { Price } from "../../shared/itemRules";
import { samplePage } from "../samplePage";
import type { ActDigTreasureLayer } from "./ActDigTreasureLayer";
import { barAfter, closedOf, configOf, KERNELS } from "./digRules";

const views = ViewManager.Instance();
const model = () => getModel("DigTreasureModel");
const dig = () => model().getActData(openId);
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
const [openId, NEXT] = [7, 107];
const DAY = 86_400_000;
let game: Play;

type Asked = [service: "ActDigTreasureServer" | "ActShopServer", method: string, more?: object];
/** What came, or nothing when it was refused. */
function asked(...[service, method, more]: Asked): Price[] | undefined {
  // Read right after `ask` returns, so this counts on the fake server answering within the call; a
  // later answer would look like a refusal.
  let came: Price[] | undefined;
  ask(service as any, method as never, { openId, ...more } as never, ({ show }: any) => {
    // Made into pairs, so that an answer compares directly with the prices in the tables.
    came = show.map(({ id, count }: { id: number; count: number }) => [id, count]);
  });
  return came;
}
const open = (placeId: string) => asked("ActDigTreasureServer", "DigOneOrTen", { placeId });
const give = (...prices: Price[]) => game.change((call) => grant(call, prices));

beforeEach(() => {
  game = playAnew(({ player }) => {
    player.battle.stageId = firstStage + 30;
  }, 9);
});
afterEach(() => {
  vi.restoreAllMocks();
  // Zero bars explained removes all three marks, so what one test stored can't hide the
  // explanation in the next.
  explained(0);
});

test("a square takes a drill; three kernels pay the prize, and the next bar is whole", () => {
  expect(open("0_0")).toBe(undefined);
  give([CHOCO_DRILL, 30]);
  const { mainGift } = tab.digLtry[1]!;
  let finds: Price[] = [];
  for (const square of closedOf(dig())) {
    // Before the third kernel nobody gets to the next bar, and a square outside the bar is
    // refused.
    expect([asked("ActDigTreasureServer", "DigIntoNext"), open("9_9")]).toEqual([undefined, undefined]);
    finds = open(square)!;
    // An open square is refused, and costs nothing: the sum below is 30 drills less one for each
    // open square.
    expect(open(square)).toBe(undefined);
    // Leaving here keeps the finds of the dig that brought the third kernel; they end with the
    // main gift.
    if (dig().token === KERNELS) break;
  }
  const digs = Object.keys(dig().receivedPlace).length;
  expect([finds.slice(-mainGift.length), finds[0]]).toEqual([mainGift, [COCOA_BEAN, 10]]);
  expect([held(CHOCO_DRILL), held(COCOA_BEAN), dig().totalCount]).toEqual([30 - digs, 10 * digs, digs]);
  // A full bar takes no more digs, single or all at once, until DigIntoNext.
  expect([open("2_2"), asked("ActDigTreasureServer", "OneKeyDig")]).toEqual([undefined, undefined]);
  asked("ActDigTreasureServer", "DigIntoNext");
  // Squares and kernels begin anew with each bar, but `totalCount` runs on, as the progress gifts
  // are measured by it.
  expect(dig()).toMatchObject({ totalLayer: 1, curLayer: 2, token: 0, receivedPlace: {}, totalCount: digs });
});

test("all at once opens as many squares as there are drills, and no more than there are squares", () => {
  // Else the first four may hold all kernels.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  for (const [drills, opened] of [
    [4, 4],
    [40, 5],
  ] as const) {
    // The first bar has 9 squares. Four drills open 4 and leave 5; of the next 40 only 5 are used,
    // so 4 - 4 + 40 - 5 = 35 remain.
    give([CHOCO_DRILL, drills]);
    const before = closedOf(dig()).length;
    expect(model().digsAtOnce(openId)).toBe(opened);
    asked("ActDigTreasureServer", "OneKeyDig");
    expect(before - closedOf(dig()).length).toBe(opened);
  }
  expect([dig().token, held(CHOCO_DRILL)]).toEqual([KERNELS, 35]);
});

test("every bar holds three kernels, wherever somebody digs", () => {
  const { digLtry, crumbs, surprise } = configOf();
  // Twelve bars come in order, then those that cycle: with 12 done, (12 - 12) % 4 = 0 gives bar 9
  // again, and 15 done gives bar 12.
  expect(Array.from({ length: 16 }, (_, i) => barAfter({ digLtry }, i)!.id)).toEqual([...digLtry, ...[9, 10, 11, 12]]);
  // Neither bar cycles, so the index is 0 % 0, which is NaN, and nothing is found.
  expect(barAfter({ digLtry: [1, 2] }, 2)).toBe(undefined);
  // The prize can be told from what else is found.
  const others = [crumbs[0], surprise.gift[0]];
  // Collects the offending gifts instead of a yes or no, so a failure shows which they are.
  expect(digLtry.flatMap((id) => tab.digLtry[id]!.mainGift.filter(([item]) => others.includes(item)))).toEqual([]);
});

test("what was reached and not taken comes by letter; the next factory begins anew, drills and beans stay", () => {
  give([CHOCO_DRILL, 3], [COCOA_BEAN, 100]);
  expect(asked("ActShopServer", "Exchange", { shopId: 3, count: 1 })).toEqual([tab.activityShop[3]!.award[0]]);
  game.change(({ player }) => {
    // 45 digs reach the first three steps but not the fourth. Only step 1 is taken, so 2 and 3 are
    // left for the letter.
    player.act.digTreasure[0]!.totalCount = 45;
  });
  const run = { openId, actId: 251 };
  expect(model().getRedPoint(run)).toBe(true);
  const take = (progressId: number) => asked("ActDigTreasureServer", "DigReceivedReward", { progressId });
  expect([take(1), take(1), take(4)]).toEqual([[tab.digProgress[1]!.award], undefined, undefined]);
  game.game.clock.shift(7 * DAY);
  game.change(() => {});
  // After seven days this run takes no digs, though there are still three drills.
  expect(open("0_0")).toBe(undefined);
  const { own } = game.game.read(game.id);
  expect(own.mails.at(-1)!.attach.map(({ id, count }) => [id, count])).toEqual([
    tab.digProgress[2]!.award,
    tab.digProgress[3]!.award,
  ]);
  game.game.clock.shift(21 * DAY);
  game.change(() => {});
  expect(model().getActData(NEXT)).toMatchObject({ totalLayer: 0, totalCount: 0 });
  // The 60 beans that are gone were spent in the shop above, not lost with the run.
  expect([held(CHOCO_DRILL), held(COCOA_BEAN)]).toEqual([3, 40]);
});

test("beans buy what is there, so often and not more; a gift is free once", () => {
  give([COCOA_BEAN, 100]);
  const buy = (shopId: number, count = 1) => asked("ActShopServer", "Exchange", { shopId, count });
  // In order: the gift, the gift again, four of row 2, three of it, one more, a row that doesn't
  // exist, and a count of zero. Three at 30 beans leave 10 of the 100; four would have cost 120.
  expect([buy(1), buy(1), buy(2, 4), buy(2, 3), buy(2), buy(99), buy(3, 0)]).toEqual([
    [[TEA, 1]],
    ...[undefined, undefined],
    [[tab.activityShop[2]!.award[0][0], 3]],
    ...[undefined, undefined, undefined],
  ]);
  expect(held(COCOA_BEAN)).toBe(10);
  // What is gone stands last.
  expect(
    model()
      .getExchangeShopData(openId)
      .slice(-2)
      .map(({ row }) => row.id),
  ).toEqual([1, 2]);
});

test("whoever asks for another number while the line is down buys once", async () => {
  give([COCOA_BEAN, 100]);
  const { ui } = await openScreen("ActDigTreasureExchangeDialog");
  const goods = model().getExchangeShopData(openId);
  // Looked up by id, since the list puts sold out rows last and a place in it says nothing about
  // the row.
  const at = goods.findIndex(({ row }) => row.id === 2);
  net.cut(true);
  // Both orders are given while the line is cut, the second with a higher number. After
  // reconnecting only one price is gone, so the second neither adds to the first nor replaces it.
  for (const more of [false, true]) {
    tap(ui.goods.cells[at]!.ui.buy);
    await until(() => views.getCurDialogName() === "Wd2_6");
    const deal = views.getCurDialog() as unknown as View<"Wd2_6">;
    if (more) tap(deal.ui.amount.ui.plus);
    tap(deal.ui.pay);
    wait(500);
  }
  await reconnect();
  expect(held(COCOA_BEAN)).toBe(100 - goods[at]!.row.cost![0][1]);
});

/** What is in a new bar lies over the first ones until somebody has read it. */
const explained = (bars: number) => {
  const { storage } = platform;
  // With `bars` = 1, bar 0 counts as read while 1 and 2 will still explain themselves.
  for (const n of [0, 1, 2])
    if (n < bars) storage.set(`LOCAL_WABAO_LEVEL_SHOWN_${n}`, "1");
    else storage.remove(`LOCAL_WABAO_LEVEL_SHOWN_${n}`);
};
async function enter(bars = 3): Promise<ActDigTreasureLayer> {
  // Has to come before the screen opens. The usual 3 marks all of them, so no explanation covers
  // the squares a test wants to tap.
  explained(bars);
  return (await openScreen("ActDigTreasureLayer", samplePage(openId)())) as unknown as ActDigTreasureLayer;
}
const cells = (page: ActDigTreasureLayer) => page.ui.bars.cells[0]!.squares.cells;

test("from the screen: the last kernel opens the machine, and the next bar slides in", async () => {
  give([CHOCO_DRILL, 20]);
  // Neither luck nor surprises.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  const page = await enter();
  // Squares are listed row by row: in a bar three wide, index 4 is column 1, row 1, hence "1_1".
  tap(cells(page)[4]!.spot);
  wait(1500);
  expect(Object.keys(dig().receivedPlace)).toEqual(["1_1"]);
  tap(page.ui.dig);
  await until(() => views.getCurDialogName() === "GetReward");
  wait(500);
  // While the reward is open the finished bar stays with its 9 squares; only closing the popup
  // brings the next one, with 12.
  expect([dig().totalLayer, cells(page).length]).toEqual([0, 9]);
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(3000);
  expect([dig().totalLayer, cells(page).length, page.ui.level.text]).toEqual([1, 12, "第2板"]);
  tap(cells(page)[0]!.spot);
  wait(1500);
  expect([Object.keys(dig().receivedPlace), errors]).toEqual([["0_0"], []]);
});

test("a new bar says what is in it, also when it comes while somebody is there; a tap anywhere, and it is gone", async () => {
  // Three kernels on a bar that still lies there: entering the screen is enough to move on to the
  // second bar, which isn't explained yet.
  game.change(({ player }) => void (player.act.digTreasure[0]!.token = KERNELS));
  const { ui } = await enter(1);
  expect([dig().totalLayer, ui.news.visible]).toEqual([1, false]);
  wait(3000);
  const gifts = () => ui.newsGifts.cells.map(({ prize }) => prize.ui.icon.pic);
  expect([ui.news.visible, ui.bar.text, gifts()]).toEqual([
    ...[true, "第2板"],
    ui.gifts.cells.map(({ prize }) => prize.ui.icon.pic),
  ]);
  // The tap lands on the dig button, yet no dialog comes up: while the explanation is open, a tap
  // only closes it.
  tap(ui.dig);
  expect([ui.news.visible, views.getCurDialogName(), errors]).toEqual([false, "", []]);
});

test("a bar that was done before the line broke goes on with the next tap; without drills a tap says where they are", async () => {
  game.change(({ player }) => {
    player.act.digTreasure[0]!.token = KERNELS;
  });
  const page = await enter();
  wait(3000);
  expect(dig().totalLayer).toBe(1);
  // The new player has no drills, so the tap shows the item's details and leaves the square
  // closed.
  tap(cells(page)[0]!.spot);
  await until(() => views.getCurDialogName() === "ItemDetailDialog");
  expect([Object.keys(dig().receivedPlace), errors]).toEqual([[], []]);
});
