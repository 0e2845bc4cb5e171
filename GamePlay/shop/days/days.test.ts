/*
 * Tests the bargains and the tins against a played game with a fake server. Some tests call the
 * server directly and check its codes, some open the real page and tap through it, and some check
 * the bare rules with made-up records. `enter` has to come first in a test that needs a player,
 * because the helpers below it work on the shared `game`. Models, screens and the stored time of
 * the last look are cleared between tests.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { savedBy } from "#content/worth";
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { errors, openScreen, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import { Offer, offerOf } from "./bargainRules";
import type { DailyDiscountLayer } from "./DailyDiscountLayer";
import type { DailyRechargeLayer } from "./DailyRechargeLayer";
import { DailyRechargeState } from "./DailyRechargeModel";
import { shownDay } from "./tinRules";

const views = ViewManager.Instance();
/**
 * The open ids of the two activities, as the requests and `samplePage` take them.
 */
const [BARGAINS, TINS] = [62, 63];
let game: Play;
/**
 * Starts a game on the given day of the server, with a player far enough on and with 1000
 * diamonds, from which the prices below are counted.
 */
const enter = (day: number) => {
  game = play(
    (call) => {
      call.player.battle.stageId = firstStage + 40;
      credit(call, VOUCHER, 100);
      credit(call, DIAMONDS, 1000);
    },
    day,
    "2027-03-13 12:00",
  );
};
/** Once a day is enough for all who play on this device. */
const forgetDots = () => platform.storage.set("DailyDiscount_enter_time", "");
// The time of the last look lies in the device's storage, which a reset of the models doesn't
// touch. Left there, it would put out the dot that the next test expects.
afterEach(forgetDots);
beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  // Emptied in place, since the array is shared with the testing module.
  errors.length = 0;
  vi.restoreAllMocks();
});
const pass = (days: number) => game.comeBack(days);
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));

const bargains = () => getModel("DailyDiscountModel");
const buy = (id: number) => net.answer("DailyDiscountServer", "Buy", { openId: BARGAINS, id }).result!.code;

test("bargains: today's and older ones, each so often, and the golden ones for important customers", () => {
  enter(3);
  // Ids of rows: one of day 1, the two of day 3 (today) and one of day 4.
  const [old, today, golden, tomorrow] = [1, 5, 6, 7];
  expect([buy(old), buy(today), buy(today), buy(golden), buy(tomorrow)]).toEqual([
    ...[RET.Success, RET.Success, RET.DailyDiscountBuyOverLimit, RET.DailyDiscountVipNotEnough],
    RET.DailyDiscountGoodsNotOpen,
  ]);
  const paid = tab.dailyDiscount[old]!.price2[1] + tab.dailyDiscount[today]!.price2[1];
  // The three refused purchases must have cost nothing.
  expect(owned(DIAMONDS)).toBe(1000 - paid);
  pass(1);
  // A new day opens its own bargain but doesn't renew the limit on yesterday's.
  expect([buy(tomorrow), buy(today)]).toEqual([RET.Success, RET.DailyDiscountBuyOverLimit]);
});

test("what there is of a bargain is for all players together", () => {
  enter(1);
  const other = game.game.enter("somebody else");
  game.game.change(other, (call) => {
    call.player.battle.stageId = firstStage + 40;
    credit(call, DIAMONDS, 1000);
  });
  const request = { openId: BARGAINS, id: 1, head: { sn: 1, guide: 9 } };
  // The second player has no client here, so the request goes straight to the server and carries
  // its own head.
  game.game.answer(other, rpcMap["DailyDiscount.Buy"]!, request);
  ask("DailyDiscountServer", "GetGoods", { openId: BARGAINS, day: 1 }, ({ goods }) =>
    bargains().updateGoods(BARGAINS, goods),
  );
  // The stock has shrunk by one for both players, but this one has bought nothing.
  expect(bargains().getDayData(BARGAINS, 1).left).toMatchObject({ times: 0, totalTimes: 1 });
  const row = tab.dailyDiscount[1]!;
  // The row allows 1 to a player and 200 in all. The second case meets both limits, and having
  // bought goes before sold out. In the last, a missing `times` counts as 0, and one is left of
  // the 200.
  const offers = [undefined, { times: 1, totalTimes: 200 }, { times: 0, totalTimes: 200 }, { totalTimes: 199 }];
  expect(offers.map((sold) => offerOf(row, sold))).toEqual([Offer.Later, Offer.Bought, Offer.SoldOut, Offer.Open]);
});

test("the barber's page: a bargain is asked about once, tomorrow can be looked at", async () => {
  enter(3);
  const page = (await openScreen("DailyDiscountLayer", samplePage(BARGAINS)())) as unknown as DailyDiscountLayer;
  expect(bargains().getRedPoint(BARGAINS)).toBe(true);
  // Just past the second after which the page marks itself as seen.
  wait(1100);
  expect(bargains().getRedPoint(BARGAINS)).toBe(false);
  tap(page.ui.mirrors.cells[0]!.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "GetReward");
  views.getCurDialog()!.close();
  wait(600);
  // 100 diamonds were paid, and the limit of one has turned the button off.
  expect([owned(DIAMONDS), page.ui.mirrors.cells[0]!.buy.pic]).toEqual([900, "tex/ui/btn/off"]);
  // The fourth cell is tomorrow on day 3: its tap must switch the page, yet its bargain can't be
  // bought.
  tap(page.ui.days.cells[3]!.ui.tag);
  expect([page.ui.mirrors.cells[0]!.buy.pic, errors]).toEqual(["tex/ui/btn/off", []]);
});

test("every bargain is one", () => {
  // In the page's picture the barber promises half price on everything, so the smallest saving has
  // to be 50 percent or more.
  const saved = Object.values(tab.dailyDiscount).map((row) => savedBy([row!.goods], row!.price2[1]));
  expect(Math.min(...saved)).toBeGreaterThanOrEqual(50);
});

const tins = () => getModel("DailyRechargeModel");
const take = (...ids: number[]) => net.answer("DayRcgServer", "TakeReward", { openId: TINS, ids }).result!.code;
/**
 * Any granted product counts as a purchase for the tins.
 */
const pay = () => game.change((call) => grantProduct(call, 1));

test("a tin for each day with a purchase, however many purchases; what was not taken comes by letter", () => {
  enter(16);
  const { Get, IsGet, Recharge } = DailyRechargeState;
  const seen = () => [tins().getDailyRechargeState(TINS), tins().getShowDay(TINS)];
  // Before a purchase the page points at day 1, and the server refuses the tin.
  expect([seen(), take(1)]).toEqual([[Recharge, 1], RET.ActDayRcgDaysNotEnough]);
  pay();
  pay();
  // Two purchases on one day earned one tin: the first can be taken once, the second not at all.
  expect([seen(), take(1), take(1), take(2)]).toEqual([
    ...[[Get, 1], RET.Success, RET.ActDayRcgRewardTaken, RET.ActDayRcgDaysNotEnough],
  ]);
  // `take` went past the page, so an empty change is made before the models are asked what was
  // taken.
  game.change(() => {});
  expect(seen()).toEqual([IsGet, 1]);
  pass(1);
  expect(seen()).toEqual([Recharge, 2]);
  pay();
  // The run ends with the second tin earned but not taken.
  pass(7);
  const letters = game.game.read(game.id).own.mails.map(({ attach }) => attach.map(({ id, count }) => [id, count]));
  const { rewards } = tab.dailyRecharge[2]!;
  // Other letters may have come too, so they are picked by the first gift. Exactly one must match,
  // with the full rewards of the second tin.
  expect(letters.filter(([first]) => first?.[0] === rewards[0]![0])).toEqual([rewards]);
});

test("told of beside the events: a new run whole, of a known one its items alone", () => {
  enter(16);
  pay();
  const runs = [TINS, TINS + 1];
  // The same change for a known run and a new one. Its `lastTime` says that the drink was taken
  // just now.
  const dayRcg = runs.map((openId) => ({ openId, lastTime: getModel("UserModel").getServerTime(), items: { 1: 1 } }));
  net.push("Mail.Sync", { result: { data: { dayRcg } } });
  // For the known run `lastTime` is ignored and the drink is still free; the new run is kept
  // whole, so its drink is gone.
  expect(runs.map((run) => tins().isCanGetEveryDayReward(run))).toEqual([true, false]);
  // The purchase made before the push has not been lost in the merge.
  expect(tins().getDailyRechargeState(TINS)).toBe(DailyRechargeState.Get);
});

test("the rocket's page: the drink on the house, and the tin that waits", async () => {
  enter(16);
  pay();
  const page = (await openScreen("DailyRechargeLayer", samplePage(TINS)())) as unknown as DailyRechargeLayer;
  // The drink and the waiting tin each end in a dialog of rewards, which has to be closed before
  // the next tap.
  for (const button of [page.ui.drink, page.ui.go]) {
    tap(button);
    await until(() => views.getCurDialogName() === "GetReward");
    views.getCurDialog()!.close();
    wait(600);
  }
  expect([tins().getRedPoint(TINS), page.ui.go.text, errors]).toEqual([false, "已领取", []]);
  pass(1);
  // No purchase was made on the new day; the fresh drink alone brings the dot back.
  expect(tins().getRedPoint(TINS)).toBe(true);
});

test("one drink a day, also in the very second in which it begins", () => {
  enter(16);
  const drink = () => net.answer("DayRcgServer", "TakeFreeReward", { openId: TINS }).result!.code;
  const { clock } = game.game;
  // Moves the clock to the exact start of the next day; `dayStart` is in seconds, the shift in ms.
  clock.shift(1000 * clock.dayStart(clock.day() + 1) - clock.ms);
  // The first drink is stamped with that very second, which must already count as today, or the
  // second would be granted as well.
  expect([drink(), drink()]).toEqual([RET.Success, RET.ActDayRcgRewardTaken]);
});

test("the day to show", () => {
  const today = 1000;
  // `shownDay` takes the activity and not its opening, hence 263 and not `TINS`.
  const day = (days: number, takenIds: number[], time = 0) => shownDay(263, { days, takenIds, time }, today);
  enter(16);
  // The first tin not taken is shown, so 3 earned with 1 and 3 taken gives 2. With all earned ones
  // taken, a purchase today (1500, after the day's start at 1000) stays on day 2, while an older
  // one (500) moves on to day 3. A full rocket stays on 5.
  expect([
    day(0, []),
    day(3, [1, 2]),
    day(3, [1, 3]),
    day(2, [1, 2], 1500),
    day(2, [1, 2], 500),
    day(7, [1, 2, 3, 4, 5]),
  ]).toEqual([1, 3, 2, 2, 3, 5]);
});
