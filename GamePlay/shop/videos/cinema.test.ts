import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, TEA, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import { countOf, credit } from "../../../server/features/items";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { GameSdkManager } from "../../sdk/GameSdkManager";
import { openShopTabs, ShopPlace } from "../../shell/topBar/shopTabs";
import type { DiamondShopView_Ad } from "./DiamondShopView_Ad";
import { adFingerType } from "./fingers";

const views = ViewManager.Instance();
const [GEMS, DRINK, VAULT] = [5, 7, 14];
let game: Play;
beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
  vi.restoreAllMocks();
  game = play(({ player }) => {
    player.battle.stageId = firstStage + 40;
    player.reward.diamondShop = true;
  });
});
const switchOn = () =>
  game.change((call) => {
    call.player.switch.ids.push(...Object.values(tab.advertiseAdd).map((ad) => ad!.systemSwitch));
    credit(call, VOUCHER, 100);
  });
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
const watch = (id: number) => net.answer("PlayerServer", "WatchAdvWithRewards", { id }).result!.code;
const prize = () => net.answer("PlayerServer", "TakeAdvTimesReward", { ids: [1] }).result!.code;

test("without videos there is no cinema, and nothing is listed", () => {
  const ads = () => getModel("AdvertiseModel").getStoreAds();
  expect([openShopTabs().includes(ShopPlace.Videos), ads(), watch(GEMS)]).toEqual([false, [], RET.Refused]);
  switchOn();
  expect([openShopTabs().includes(ShopPlace.Videos), ads().slice(0, 2), ads().includes(VAULT)]).toEqual([
    ...[true, [DRINK, GEMS], false],
  ]);
  // Only who has won something there can sweep it.
  game.change(({ player }) => void (player.stageRes.coin.passStage = 1));
  expect(ads().includes(VAULT)).toBe(true);
});

test("each pays so often a day; ten in a day bring a prize, once", () => {
  switchOn();
  expect([1, 2, 3, 4].map(() => watch(GEMS))).toEqual([RET.Success, RET.Success, RET.Success, RET.Refused]);
  expect([owned(DIAMONDS), prize()]).toEqual([30, RET.Refused]);
  game.change(({ player }) => void (player.adRI.times.todayTimes = 10));
  expect([prize(), prize(), owned(DIAMONDS)]).toEqual([RET.Success, RET.Refused, 80]);
  game.game.clock.shift(86_400_000);
  game.game.arrive(game.id);
  switchOn();
  expect([watch(GEMS), prize()]).toEqual([RET.Success, RET.Refused]);
});

test("whoever has the card gets rewards at once, and tea without end", async () => {
  switchOn();
  const page = (await openScreen("DiamondShopView_Ad", {})) as unknown as DiamondShopView_Ad;
  expect(page.ui.card.visible).toBe(true);
  game.change((call) => grantProduct(call, PRODUCT.noVideos));
  wait(100);
  expect([page.ui.card.visible, page.ui.videos.cells[0]!.ui.left.text]).toEqual([false, "∞"]);
  const video = vi.spyOn(GameSdkManager.Instance(), "showRewardVideoAd");
  tap(page.ui.videos.cells[0]!.ui.watch);
  await until(() => owned(TEA) === 1);
  expect([[1, 2, 3, 4].map(() => watch(DRINK)), video.mock.calls.length, errors]).toEqual([
    ...[Array(4).fill(RET.Success), 1, []],
  ]);
  await until(() => !views.lockedBy.length);
});

test("an offer elsewhere sends the player there, with a finger for its button", async () => {
  switchOn();
  game.change(({ player }) => void (player.stageRes.coin.passStage = 1));
  const page = (await openScreen("DiamondShopView_Ad", {})) as unknown as DiamondShopView_Ad;
  const at = getModel("AdvertiseModel").getStoreAds().indexOf(VAULT);
  tap(page.ui.videos.cells[at]!.ui.watch);
  await until(() => views.getCurDialogName() === "Wd2_7");
  expect([getModel("AdvertiseModel").adFingerType, views.layers.AdFingerLayer.visible]).toEqual([
    adFingerType.None,
    true,
  ]);
  tap(views.layers.AdFingerLayer);
});
