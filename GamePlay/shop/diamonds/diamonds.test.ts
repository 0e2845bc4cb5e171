import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, VOUCHER } from "#content/items";
import { firstStage } from "#content/tables/stages/stage";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, until, wait } from "#testing";
import { showDiamondShopDialog, showGoldTouch } from "#uikit/openPopups";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { ShopPlace } from "../../shell/topBar/shopTabs";
import type { DiamondShopView_Diamond } from "./DiamondShopView_Diamond";

const views = ViewManager.Instance();
const items = () => getModel("ItemModel");
const DAY = 86_400_000;
let game: Play;
const enter = (vouchers: number, stage = 20) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    call.player.reward.diamondShop = true;
    credit(call, VOUCHER, vouchers);
  });
};
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  vi.restoreAllMocks();
});

const opened = async () => {
  const view = await openScreen("DiamondShopView", {});
  await until(() => view.layers.some(({ className }) => className === "DiamondShopView_Diamond"));
  return view.layers.find(({ className }) => className === "DiamondShopView_Diamond") as DiamondShopView_Diamond;
};
/** The dialog on top. */
const dialog = async <Ui>(name: string) => {
  await until(() => views.getCurDialogName() === name);
  return views.getCurDialog() as unknown as { ui: Ui; close(): void };
};
/** As a tap beside it does. */
const closeReward = (reward: object) => {
  (reward as GetReward).closeAni();
  wait(1000);
};
type Question = { pay: never; cancel: never; desc: { text: string }; desc1: { text: string } };

test("whoever pays with vouchers is asked once, and gets twice as many diamonds the first time", async () => {
  enter(20);
  const { ui } = await opened();
  const buy = async () => {
    const before = items().getDiamonNum();
    tap(ui.goods.cells[0]!.ui.buy);
    tap((await dialog<Question>("Wd1_6N")).ui.pay);
    closeReward(await dialog("GetReward"));
    wait(500);
    return [items().getDiamonNum() - before, items().getItemNumById(VOUCHER), ui.goods.cells[0]!.ui.more.text];
  };
  expect(await buy()).toEqual([120, 14, ""]);
  expect(await buy()).toEqual([60, 8, ""]);
  // Saying no takes nothing.
  tap(ui.goods.cells[0]!.ui.buy);
  tap((await dialog<Question>("Wd1_6N")).ui.cancel);
  wait(500);
  expect([items().getItemNumById(VOUCHER), errors]).toEqual([8, []]);
});

test("too few vouchers in a browser: one sentence, and nothing happens", async () => {
  enter(29);
  const { ui } = await opened();
  vi.spyOn(Const, "PLATFORM_IS_BROWSER", "get").mockReturnValue(true);
  const tips = vi.spyOn(views, "ShowTips");
  tap(ui.goods.cells[1]!.ui.buy);
  wait(500);
  expect([tips.mock.lastCall?.[0], views.getCurDialogName(), items().getItemNumById(VOUCHER)]).toEqual([
    ...["代金券不够", "", 29],
  ]);
});

test("the month pass: bought, claimed, waiting again the next day, with dots up to the street", async () => {
  enter(30);
  const { ui } = await opened();
  tap(ui.renew);
  tap((await dialog<Question>("Wd1_6N")).ui.pay);
  (await dialog("MonthGetDialog")).close();
  wait(500);
  const dots = () => [ui.claim.text, ui.red.visible, getModel("MonthModel").getMonthMainRed()];
  expect(dots()).toEqual(["领取", true, true]);
  const before = items().getDiamonNum();
  tap(ui.claim);
  wait(500);
  expect([...dots(), items().getDiamonNum() - before]).toEqual(["已领取", false, false, 100]);
  game.game.clock.shift(2 * DAY);
  game.change(() => {});
  wait(500);
  expect(dots()).toEqual(["领取2天", true, true]);
});

test("whoever asks for it from what lies over it is there at once, at the right tab", async () => {
  enter(0, 60);
  const shop = await openScreen("DiamondShopView", { tabIndex: ShopPlace.Vip });
  const isShown = (name: string) => shop.layers.some((tab) => tab.className === name && tab.rootNode.visible);
  await until(() => isShown("DiamondShopView_Vip"));
  showGoldTouch();
  await dialog("MidasDialog");
  showDiamondShopDialog();
  await until(() => isShown("DiamondShopView_Diamond"));
  expect([views.getCurDialogName(), views.getCurView(), isShown("DiamondShopView_Vip")]).toEqual(["", shop, false]);
});

test("the plus is there from the stage on that opens the bar", () => {
  enter(0, 5);
  const tips = vi.spyOn(views, "ShowTips");
  showDiamondShopDialog();
  expect([views.getCurViewName(), tips.mock.calls.length]).toEqual(["", 1]);
});

test("the first visit brings a present, the second tells of the month pass, each once", async () => {
  enter(0);
  game.change(({ player }) => void (player.reward.diamondShop = false));
  const before = items().getCountByItemId(DIAMONDS);
  await opened();
  tap((await dialog<{ take: never }>("DiamondFirstGiftDialog")).ui.take);
  closeReward(await dialog("GetReward"));
  wait(1000);
  expect([items().getCountByItemId(DIAMONDS) - before, views.getCurDialogName()]).toEqual([20, ""]);
  views.returnLogin();
  await opened();
  (await dialog("DiamondFirstMonthDialog")).close();
  views.returnLogin();
  await opened();
  wait(1000);
  expect(views.getCurDialogName()).toBe("");
});
