/*
 * Plays the VIP page against the fake server: buying a pack, leafing through the levels, and
 * checking the tables behind them. The screen tests first call `enter` to make a player with given
 * points, then `opened` to reach the page's `ui`. All share one `ViewManager`, one `game` and one
 * list of errors, so each test starts from the login with that list emptied.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, FAIR_TICKET, VIP_POINTS, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { worth } from "#content/worth";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { ShopPlace } from "../../shell/topBar/shopTabs";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import type { DiamondShopView_Vip } from "./DiamondShopView_Vip";
import { gainsOf, topLevel } from "./vipRules";

const views = ViewManager.Instance();
let game: Play;
/**
 * Must run before `opened` and `owned`, as it sets the `game` that they work with. The levels come
 * from the VIP points credited here, so passing the `exp` of row 4 makes a player of level 4.
 */
const enter = (points: number, diamonds = 1000) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + 40;
    call.player.reward.diamondShop = true;
    credit(call, VIP_POINTS, points);
    credit(call, DIAMONDS, diamonds);
    credit(call, VOUCHER, 1000);
  });
};
beforeEach(() => {
  views.returnLogin();
  // Emptied in place, because the import is the same array that the testing tools fill.
  errors.length = 0;
});
/**
 * Counts on the server's side, so a purchase is checked in the world itself and not in what the
 * client shows.
 */
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
/**
 * The layer may appear later than the shop around it, so `page` searches the layers anew at each
 * poll until it finds one.
 */
const opened = async (jumpLevel?: number) => {
  const view = await openScreen("DiamondShopView", { tabIndex: ShopPlace.Vip, jumpLevel });
  const page = () => view.layers.find(({ className }) => className === "DiamondShopView_Vip");
  await until(page);
  return (page() as DiamondShopView_Vip).ui;
};

test("a level's pack is bought once, by whoever has reached it, and the page turns gray", async () => {
  enter(tab.vip[4]!.exp);
  const ui = await opened();
  expect([ui.title.text, getModel("UserModel").getVipRed()]).toEqual(["贵宾4：靠窗桌", true]);
  tap(ui.buy);
  await until(() => views.getCurDialogName() === "Wd1_6N");
  tap((views.getCurDialog() as unknown as { ui: { pay: never } }).ui.pay);
  await until(() => views.getCurDialogName() === "RewardPhoto");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(1000);
  // The cost has left the diamonds exactly once, and the button has changed its text to say so.
  expect([owned(DIAMONDS), owned(FAIR_TICKET), ui.buy.ui.text.text]).toEqual([1000 - tab.vip[4]!.cost, 6, "已买"]);
  const tips = vi.spyOn(views, "ShowTips");
  // The first tap is on the pack just bought; the second turns to level 5, which isn't reached, so
  // the third is refused for another reason.
  tap(ui.buy);
  tap(ui.right);
  tap(ui.buy);
  expect(tips.mock.calls.map(([text]) => text)).toEqual(["已经购买过该礼包", "贵宾等级不足"]);
  tips.mockRestore();
  // Goes past the page straight to the server, which must refuse by itself.
  const ask = (id: number) => net.answer("RechargeServer", "BuyVipGift", { id }).result!.code;
  // In turn: already bought, not reached, no level to buy, no such level; the diamonds stay as
  // they were after the one purchase.
  expect([ask(4), ask(5), ask(0), ask(99), owned(DIAMONDS)]).toEqual([
    ...[RET.Refused, RET.Refused, RET.Refused, RET.Refused, 1000 - tab.vip[4]!.cost],
  ]);
  expect(errors).toEqual([]);
});

test("pages: the first for a newcomer, no further than is told, and a new level opens its own", async () => {
  enter(0, 0);
  const ui = await opened(12);
  expect([ui.title.text, ui.left.visible, ui.right.visible]).toEqual(["贵宾1：吧台高凳", false, true]);
  // Asked for page 12, a newcomer still starts on 1; three taps lead to 4, the last one shown to
  // level 0.
  for (let i = 0; i < 3; i++) tap(ui.right);
  expect([ui.title.text, ui.right.visible]).toEqual(["贵宾4：靠窗桌", false]);
  // The dearest diamonds bring some levels at once.
  send("RechargeServer", "CashBuy", { id: 6 }, () => {});
  wait(500);
  expect([ui.title.text, ui.right.visible, ui.next.visible]).toEqual(["贵宾5：沙发座", true, true]);
  views.returnLogin();
  enter(tab.vip[15]!.exp);
  const top = await opened();
  expect([top.title.text, top.right.visible, top.next.visible, top.missing.text]).toEqual([
    ...["贵宾15：月球", false, false, "您已达到最高等级"],
  ]);
});

test("no level takes anything away, each brings something, and no pack claims more than it is worth", () => {
  for (let level = 1; level <= topLevel(); level++) {
    const gains = gainsOf(level);
    // Compared with the level before; for level 1 a missing row 0 would count as no privileges.
    expect(gains.filter(({ more }) => more > 0).length, `VIP ${level}`).toBeGreaterThan(0);
    expect(gains.filter(({ more }) => more < 0)).toEqual([]);
    const { award, cost } = tab.vip[level]!;
    // A pack that costs 100 must be worth more than 200.
    expect(worth(award), `VIP ${level}`).toBeGreaterThan(2 * cost);
  }
});
