/*
 * Opens the card screens in a running game and checks what they show and what taps do. Each test
 * starts logged out, with no errors recorded and a new game at stage 30; some enter again at
 * another stage. Purchases are mostly granted straight on the server, and time moves either
 * through the game's clock or through the platform, after which `wait` lets the layer's timer run.
 * Most tests end by checking that no error was recorded.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { VOUCHER } from "#content/items";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";
import { testPlatform } from "#engine/platform/none";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, until, wait } from "#testing";
import { credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { samplePage } from "../../activities/samplePage";
import { setLoaclDataWithUId } from "../../uikit/playerStorage";
import type { DiamondShopView_Diamond } from "../diamonds/DiamondShopView_Diamond";
import { DIVIDEND, MONTH_PASS, MonthState, NO_VIDEOS } from "./cardRules";

const views = ViewManager.Instance();
/**
 * An activity run and two products. These products stand for cards 2 and 3, so the numbers must
 * not be mixed with card ids.
 */
const [RUN, PASS, FOREVER] = [50, 7, 8];
const [HOUR, DAY] = [3_600_000, 86_400_000];
let game: Play;
const enter = (stage: number) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    credit(call, VOUCHER, 200);
  });
};
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  enter(30);
});
const opened = () => openScreen("ActMonthLayer", samplePage(RUN)());

test("a crate for every day that waits, and a claim takes all of them in", async () => {
  game.change((call) => grantProduct(call, PASS));
  // Two full days after the purchase a third has begun, hence three crates. With 28 days left it
  // is too early to renew, and the buy button is hidden.
  game.game.clock.shift(2 * DAY);
  game.change(() => {});
  const { ui } = await opened();
  const had = getModel("ItemModel").getDiamonNum();
  expect([ui.crates.cells.length, ui.claim.ui.text.text, ui.buy.visible]).toEqual([3, "领取3天", false]);
  expect(ui.crates.cells.at(-1)!.day.text).toBe("今天");
  tap(ui.claim);
  wait(500);
  // The one crate that remains is the opened one; three days at 100 give 300.
  expect([ui.crates.cells.length, ui.claim.ui.text.text, getModel("ItemModel").getDiamonNum() - had]).toEqual([
    ...[1, "已领取", 300],
  ]);
  const tips = vi.spyOn(views, "ShowTips");
  // Nothing waits any more, so this tap ends in a tip and sends no request.
  tap(ui.claim);
  expect([tips.mock.lastCall?.[0], errors]).toEqual(["奖励已领取", []]);
  tips.mockRestore();
});

test("the next day begins while somebody looks at the page", async () => {
  game.change((call) => grantProduct(call, PASS));
  const { ui } = await opened();
  tap(ui.claim);
  // Midnight is nothing to a card: its day begins at the hour of its purchase.
  testPlatform().pass(DAY - HOUR);
  // Longer than the layer's delay of 1000, so its comparison has run before the text is read.
  wait(1500);
  expect(ui.claim.ui.text.text).toBe("已领取");
  // Completes the day since the purchase. No server change is made here: the layer has to notice
  // by itself.
  testPlatform().pass(HOUR);
  wait(1500);
  expect([ui.claim.ui.text.text, errors]).toEqual(["领取", []]);
});

test("a pass that was bought in the shop over the page is celebrated there, and not again below", async () => {
  await openScreen("ActivityWelfareView", { actId: 1 });
  await until(() => views.getCurView()?.layers.some(({ className }) => className === "ActMonthLayer"));
  const shop = await openScreen("DiamondShopView", {});
  wait(500);
  game.change((call) => void (call.player.reward.diamondShop = true));
  views.getCurDialog()?.close();
  const bar = () => shop.layers.find(({ className }) => className === "DiamondShopView_Diamond");
  await until(bar);
  tap((bar() as DiamondShopView_Diamond).ui.renew);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "MonthGetDialog");
  views.getCurDialog()!.close();
  shop.close();
  await until(() => views.getCurViewName() === "ActivityWelfareView");
  // Gives a second celebration time to appear, so that the empty dialog name below proves there
  // was none.
  wait(1000);
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
});

test("every card has its page, opens on the one that was asked for, and shows the one that was bought", async () => {
  getModel("MonthModel").setSelectCardId(3);
  const first = await opened();
  // Card 3 is on the second page and has no `time`, so the endless sign stands in place of the
  // calendar leaf.
  expect([first.ui.tabs.chosen, first.ui.endless.visible]).toEqual([1, true]);
  first.gotoSelectCard(MONTH_PASS);
  expect([first.ui.tabs.chosen, first.ui.leaf.visible]).toEqual([0, true]);
  // Another page is open when the forever pass arrives.
  getModel("RechargeModel").setRefresh({ rechargeId: FOREVER } as never);
  await until(() => views.getCurDialogName() === "MonthGetDialog");
  // The card was found by its product while the page of the pass was open: product 8 leads to card
  // 3.
  expect((views.getCurDialog() as unknown as { inData: { config: { id: number } } }).inData.config.id).toBe(3);
});

test("the dividend card: not before its stage; then one tap, and it moves to the treats", async () => {
  enter(20);
  const { ui } = await openScreen("ActDividenCardDialog");
  const tips = vi.spyOn(views, "ShowTips");
  // Below its stage the tap only brings a tip, and the card is still not held.
  tap(ui.ok);
  expect([tips.mock.calls.length, getModel("MonthModel").getCardStateByID(DIVIDEND)]).toEqual([1, MonthState.No]);
  tips.mockRestore();
  views.returnLogin();
  enter(21);
  const ready = await openScreen("ActDividenCardDialog");
  // The first tap takes the card and the dialog stays open; the second one closes it.
  tap(ready.ui.ok);
  wait(500);
  const model = getModel("MonthModel");
  expect([model.getCardStateByID(DIVIDEND), model.getDividendCardClaim(), ready.ui.goal.visible]).toEqual([
    ...[MonthState.Available, true, false],
  ]);
  tap(ready.ui.ok);
  wait(500);
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
  // The flag and the stored list of seen pages outlast this test's screens, so both are put back
  // for the tests that follow.
  model.setDividendCardClaim();
  setLoaclDataWithUId("MonthFirstRedPoint", null);
});

test("what the card without videos brings is claimed here, once it is owned; a pass that has run out says so", async () => {
  const show = (card: number) => {
    getModel("MonthModel").setSelectCardId(card);
    return opened();
  };
  // Not owned yet, the card has no page here, and the request falls back to the first one.
  expect((await show(NO_VIDEOS)).ui.tabs.chosen).toBe(0);
  game.change((call) => grantProduct(call, PRODUCT.noVideos));
  expect(getModel("MonthModel").getMainRed()).toBe(true);
  const { ui } = await show(NO_VIDEOS);
  const had = getModel("ItemModel").getDiamonNum();
  tap(ui.claim);
  expect([ui.tabs.chosen > 0, getModel("ItemModel").getDiamonNum() - had]).toEqual([true, 20]);
  game.change((call) => grantProduct(call, PASS));
  // A day beyond the pass's thirty: it shows 0 days, says that it has run out, and is for sale
  // again.
  game.game.clock.shift(31 * DAY);
  game.change(() => {});
  const over = await show(MONTH_PASS);
  expect([over.ui.days.text, over.ui.left.text, over.ui.buy.visible]).toEqual(["0", "已过期", true]);
});
