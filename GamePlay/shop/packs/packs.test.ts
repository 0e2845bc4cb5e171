/*
 * Checks packs from the purchase to the item in hand: by asking the fake server directly, through
 * opened screens, and on the plain rules for status, order and visibility. What the player owns is
 * read from the server's world, while status and visibility come from the client's model. A new
 * game with 1000 vouchers and 1000 diamonds is set up before each test, and the expected balances
 * count from there.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { CHOCO_DRILL, DIAMONDS, FAIR_TICKET, LUNCH, TREASURE_TICKET, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { worthInYuan } from "#content/worth";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import type { ActCashGiftDialog } from "./ActCashGiftDialog";
import { CashGiftStatus, inOrder, isSeen, type Looker, SHOP_RUN, statusOf } from "./packRules";

const views = ViewManager.Instance();
/**
 * Fetched anew at each call, because the models are reset before each test and a kept one could be
 * out of date.
 */
const model = () => getModel("ActivityCashGiftModel");
/**
 * PAGE is an openId, as SHOP_RUN is; the others are pack numbers, as in tab.cashGift.
 */
const [PAGE, CHOICE, OLD, OLDER, DRILLS, VIDEO, FREE] = [60, 6, 7, 13, 17, 21, 2];
let game: Play;

beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
  vi.restoreAllMocks();
  // The chocolate's first day.
  game = play((call) => {
    call.player.battle.stageId = firstStage + 40;
    call.player.reward.diamondShop = true;
    credit(call, VOUCHER, 1000);
    credit(call, DIAMONDS, 1000);
  }, 9);
});
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
const pass = (days: number) => game.comeBack(days);
const buy = (pack: number) =>
  net.answer("RechargeServer", "CashBuy", { id: tab.cashGift[pack]!.rechargeId! }).result!.code;
const take = (openId: number, id: number, ...index: number[]) =>
  net.answer("ActCashGiftServer", "TakeReward", { openId, id, index }).result!.code;
const status = (pack: number, openId = SHOP_RUN) => model().getShowStatusByOpenIdAndCashId(openId, pack);
const letters = () => game.game.read(game.id).own.mails.filter(({ id }) => id === 23 || id === 22);
/**
 * Returns as soon as the current dialog has this name, so one of the same name that is still open
 * is returned at once. The type is the caller's word; nothing checks it.
 */
const dialog = async <T>(name: string) => {
  await until(() => views.getCurDialogName() === name);
  return views.getCurDialog() as unknown as T;
};

test("what was paid for comes once; more than there is costs nothing", () => {
  const before = owned(TREASURE_TICKET);
  expect([buy(OLD), buy(OLD)]).toEqual([RET.Success, RET.CashGiftBuyMax]);
  game.change(() => {});
  expect([owned(TREASURE_TICKET) - before, owned(VOUCHER), status(OLD)]).toEqual([16, 932, CashGiftStatus.SoldOut]);
  // A platform has taken the money all the same: it comes by letter.
  game.change((call) => grantProduct(call, tab.cashGift[OLD]!.rechargeId!, "late"));
  // The same third argument again adds no second letter: exactly one is expected, with an
  // attachment for each entry of the pack's gift.
  game.change((call) => grantProduct(call, tab.cashGift[OLD]!.rechargeId!, "late"));
  expect(letters().map(({ attach }) => attach.length)).toEqual([tab.cashGift[OLD]!.gift.length]);
});

test("whoever paid before an update that sells it no more has diamonds for the money", () => {
  const { [OLD]: row, ...others } = tab.cashGift;
  tab.cashGift = others;
  const { rechargeId } = row!;
  expect(net.answer("RechargeServer", "CashBuy", { id: rechargeId! }).result!.code).toBe(RET.Refused);
  game.change((call) => grantProduct(call, rechargeId!, "late"));
  // Put back before the letters are compared, so that a mismatch there does not leave later tests
  // without the pack.
  tab.cashGift = { ...others, [OLD]: row };
  expect(letters().map(({ attach }) => attach)).toEqual([
    [{ id: DIAMONDS, count: 10 * tab.recharge[rechargeId!]!.rmb }],
  ]);
});

test("nothing hidden can be bought, and some packs wait for others", () => {
  expect([model().getShowByCashId(OLDER, SHOP_RUN), buy(OLDER)]).toEqual([false, RET.Refused]);
  buy(OLD);
  game.change(() => {});
  expect([model().getShowByCashId(OLDER, SHOP_RUN), buy(OLDER)]).toEqual([true, RET.Success]);
});

test("a choice can be made however late, and is none of the new week's purchases", () => {
  expect([take(SHOP_RUN, CHOICE, 1), buy(CHOICE)]).toEqual([RET.CashGiftNotRecharge, RET.Success]);
  pass(14);
  const before = owned(TREASURE_TICKET);
  // Index 9 is refused without using up the claim: the purchase of two weeks ago still waits,
  // index 1 then succeeds, and a second time there is nothing paid for.
  expect([status(CHOICE), take(SHOP_RUN, CHOICE, 9), take(SHOP_RUN, CHOICE, 1), take(SHOP_RUN, CHOICE, 1)]).toEqual([
    ...[CashGiftStatus.ToClaim, RET.CashGiftNeedReward, RET.Success, RET.CashGiftNotRecharge],
  ]);
  expect(owned(TREASURE_TICKET) - before).toBe(14);
  // The late claim has not used up the new week: one more purchase and choice succeed, and only
  // the purchase after that meets the limit.
  expect([buy(CHOICE), take(SHOP_RUN, CHOICE, 1), buy(CHOICE)]).toEqual([
    ...[RET.Success, RET.Success, RET.CashGiftBuyMax],
  ]);
});

test("free ones come once a day, diamonds pay as often as the table says", () => {
  expect([take(SHOP_RUN, FREE), take(SHOP_RUN, FREE), owned(LUNCH)]).toEqual([RET.Success, RET.CashGiftBuyMax, 1]);
  const tries = [1, 2, 3, 4].map(() => take(PAGE, DRILLS));
  // 1000 − 820 = 180 diamonds for 9 drills fits three successes at 60 diamonds for 3 drills; the
  // refused fourth try takes nothing.
  expect([tries.at(-1), owned(DIAMONDS), owned(CHOCO_DRILL)]).toEqual([RET.CashGiftBuyMax, 820, 9]);
  pass(1);
  expect([take(SHOP_RUN, FREE), take(PAGE, DRILLS)]).toEqual([RET.Success, RET.Success]);
  // What costs money is never given away, and without videos there is no pack for one.
  expect([take(SHOP_RUN, OLD), take(PAGE, VIDEO), model().getShowByCashId(VIDEO, PAGE)]).toEqual([
    ...[RET.CashGiftNoReward, RET.Refused, false],
  ]);
  const { adBuy } = tab.cashGift[VIDEO]!;
  // The video pack appears once the player has the switch that its advertiseAdd row names. The
  // void drops the number that push returns.
  game.change(({ player }) => void player.switch.ids.push(tab.advertiseAdd[adBuy!]!.systemSwitch));
  expect([model().getShowByCashId(VIDEO, PAGE), take(PAGE, VIDEO), take(PAGE, VIDEO)]).toEqual([
    ...[true, RET.Success, RET.CashGiftBuyMax],
  ]);
});

test("from the page: a tap asks once, the reward shows, and the pack goes to the end", async () => {
  const { ui } = (await openScreen("ActCashGiftDialog", samplePage(PAGE)())) as unknown as ActCashGiftDialog;
  const [first] = ui.packs.cells;
  // All of them were news, and are seen now.
  expect([first!.ui.isNew.visible, model().getNewCashGiftRedPoint(PAGE)]).toEqual([true, false]);
  const name = first!.ui.name.text;
  tap(first!.ui.buy);
  tap((await dialog<{ ui: { pay: never } }>("Wd1_6N")).ui.pay);
  await until(() => !!views.getCurDialogName() || views.getCurViewName() === "HeroesShowDialog");
  expect([owned(VOUCHER), status(16, PAGE)]).toEqual([1000 - 128, CashGiftStatus.SoldOut]);
  wait(500);
  expect([ui.packs.cells[0]!.ui.name.text === name, errors]).toEqual([false, []]);
  await until(() => !views.lockedBy.length);
});

test("in the shop a purchase with a choice asks for it at once", async () => {
  await openScreen("DiamondShopView", { tabIndex: 3 });
  await until(() => views.getCurView()!.layers.some(({ className }) => className === "ActDiamondShopGiftDialog"));
  buy(CHOICE);
  game.change(() => {});
  // The purchase was made at the server without the screen, so the model is told of it by hand
  // before the choice dialog is awaited.
  getModel("RechargeModel").setRefresh({ rechargeId: tab.cashGift[CHOICE]!.rechargeId } as never);
  const before = owned(FAIR_TICKET);
  // Confirmed without picking anything: 12 FAIR_TICKET arrive, where index 1 of the same pack gave
  // 14 TREASURE_TICKET above.
  tap((await dialog<{ ui: { ok: never } }>("ChooseRewardDialog")).ui.ok);
  (await dialog<GetReward>("GetReward")).closeAni();
  wait(1000);
  expect([owned(FAIR_TICKET) - before, status(CHOICE), errors]).toEqual([12, CashGiftStatus.SoldOut, []]);
});

test("once its page is open, no pack is news on its tab", async () => {
  const view = await openScreen("NormalActView", { actId: 252 });
  await until(() => view.layers.some(({ className }) => className === "ActCashGiftDialog"));
  wait(200);
  const tabs = view.ui.tabs.cells.map(({ ui }) => ui.tab.ui);
  const own = tabs.find(({ name }) => name.text === "便当")!;
  // Only a dot, for what is free.
  expect([own.red.visible, own.red.ui.many.visible]).toEqual([true, false]);
});

test("where an item is missing its pack can be bought, too", async () => {
  const MEDAL_PACK = 1;
  // OLDER, which is hidden while OLD has not been bought, is left out of the list.
  expect(model().getItemFastCashList([[MEDAL_PACK], [OLDER]])).toEqual([{ cashId: MEDAL_PACK, count: 2, type: 2 }]);
  const closed = vi.fn();
  const { ui } = await openScreen("BuyItemDetailDialog", { cashId: MEDAL_PACK, closeCallBack: closed });
  tap(ui.buy);
  tap((await dialog<{ ui: { pay: never } }>("Wd1_6N")).ui.pay);
  (await dialog<GetReward>("RewardPhoto")).closeAni();
  wait(1000);
  // One purchase costs 1000 − 994 = 6 vouchers, calls closeCallBack once and brings the count down
  // from 2 to 1.
  expect([owned(VOUCHER), closed.mock.calls.length, model().getItemFastCashList([[MEDAL_PACK]])[0]!.count]).toEqual([
    ...[994, 1, 1],
  ]);
});

test("red dots: a page that nobody has opened, then only what is free", () => {
  expect(model().getRedPoint(PAGE)).toBe(true);
  // Marks the page as opened. Its dot stays all the same, until pack 15 has been taken below.
  model().setLoaclCashData(PAGE);
  expect([model().getRedPoint(PAGE), model().getDiamondShopRed()]).toEqual([true, true]);
  take(PAGE, 15);
  take(SHOP_RUN, FREE);
  game.change(() => {});
  expect([model().getRedPoint(PAGE), model().getDiamondShopRed()]).toEqual([false, false]);
});

test("status and order", () => {
  const row = tab.cashGift[OLD]!;
  const { SoldOut, ToBuy, ToBuyWithDiamonds, ToClaim } = CashGiftStatus;
  // With a limit of 2, one payment without a reward is ToClaim, one of each is ToBuy again, and
  // two or more rewards are SoldOut even when a third payment is on record.
  const of = (rechargeTimes: number, rewardTimes: number, more = {}) =>
    statusOf({ ...row, buyNum: [2], ...more }, { rechargeTimes, rewardTimes }, 0);
  expect([of(0, 0), of(1, 0), of(1, 1), of(3, 2), of(2, 3), of(0, 1, { diamond: 5 })]).toEqual([
    ...[ToBuy, ToClaim, ToBuy, SoldOut, SoldOut, ToBuyWithDiamonds],
  ]);
  const statuses: { [pack: number]: CashGiftStatus } = { 16: SoldOut, 22: ToBuy, 19: ToBuy, 18: ToClaim, 17: ToBuy };
  // Packs to buy come first, here as 17, 19, 22 although given as 22, 19, 17; then the one to
  // claim, and the sold-out one last.
  expect(inOrder([16, 22, 19, 18, 17], (pack) => statuses[pack]!)).toEqual([17, 19, 22, 18, 16]);
});

test("gates: all of them, or any", () => {
  const who = { stageId: 10, vip: 2, bought: () => 0 } as unknown as Looker;
  const sees = (gates: object) => isSeen({ ...tab.cashGift[1]!, ...gates }, who);
  // Stage 10 is reached and vip 3 is not: with both gates set the pack is hidden, and with
  // visLimit 1 the one gate that is met is enough. With visLimit 1 and no gate added it is hidden,
  // too.
  expect([
    sees({}),
    sees({ visLimit: 1 }),
    sees({ stageVis: 10, vipVis: 3 }),
    sees({ stageVis: 10, vipVis: 3, visLimit: 1 }),
    sees({ vipVis: 3, rechargeVis: [[7, 1]], visLimit: 1 }),
  ]).toEqual([true, false, false, true, false]);
});

test("every pack for money is worth more than it costs", () => {
  // Equal worth counts as poor as well. Rows without a price or with rewardT are not judged, and
  // comparing ids makes a failure name the packs.
  const poor = Object.values(tab.cashGift).filter(
    (row) => row!.price && !row!.rewardT && worthInYuan(row!.gift) <= row!.price,
  );
  expect(poor.map((row) => row!.id)).toEqual([]);
});
