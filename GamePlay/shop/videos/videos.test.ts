import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until } from "#testing";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import { GameSdkManager, type VideoEnd } from "../../sdk/GameSdkManager";
import { adFingerType } from "./fingers";

const views = ViewManager.Instance();
const model = () => getModel("AdvertiseModel");
const [HIRE, NO_VIDEOS] = [2, 9];
let game: Play;
beforeEach(() => {
  vi.restoreAllMocks();
  views.returnLogin();
  game = play(({ player }) => {
    player.battle.stageId = 70120;
  });
});
const switchOn = () => game.change(({ player }) => void player.switch.ids.push(tab.advertiseAdd[HIRE]!.systemSwitch));
/** How the platform's next video ends. */
const ending = (end: VideoEnd) =>
  vi.spyOn(GameSdkManager.Instance(), "showRewardVideoAd").mockImplementation((_, done) => done(end === 1, end));
const said = () => vi.mocked(views.ShowTips).mock.lastCall?.[0];

test("a video pays only when it was seen to its end; else one sentence says why", async () => {
  await openScreen("PiecesView", undefined);
  vi.spyOn(views, "ShowTips");
  const done = vi.fn();
  model().watch(HIRE);
  const off = said();
  switchOn();
  ending(2);
  model().playAd(HIRE, 1, true, done);
  const early = said();
  ending(3);
  model().playAd(HIRE, 1, true, done);
  expect([off, early, said(), model().getAdLeft(HIRE), done.mock.calls.length]).toEqual([
    ...[Lang("COMMON_TIPS_2"), Lang("COMMON_TIPS_3"), Lang("COMMON_TIPS_2"), 3, 0],
  ]);
  ending(1);
  model().playAd(HIRE, 1, true, done);
  await until(() => views.getCurDialogName() === "GetReward" || views.getCurViewName() === "HeroesShowDialog");
  expect([model().getAdLeft(HIRE), done.mock.calls.length]).toEqual([2, 1]);
  // Whoever was hired may still be coming to the screen.
  await until(() => !views.lockedBy.length);
});

test("only what needs no video calls for attention: for whoever has that card", () => {
  switchOn();
  const seen = () => [model().isFree(HIRE), model().hasFreeAd(), getModel("MonthModel").getBuyMonthCardCanFreeAd()];
  expect(seen()).toEqual([false, false, false]);
  game.change((call) => grantProduct(call, NO_VIDEOS));
  expect(seen()).toEqual([true, true, true]);
});

test("the finger waits for the screen to which the player was sent", async () => {
  const { node } = await openScreen("PiecesView", undefined);
  const { AdFingerLayer } = views.layers;
  AdFingerLayer.visible = false;
  model().adFingerType = model().getadFingerTypeById(HIRE);
  model().showADGuide(node, adFingerType.Midas);
  const early = AdFingerLayer.visible;
  model().showADGuide(node, adFingerType.DrawCard);
  expect([early, AdFingerLayer.visible, model().adFingerType]).toEqual([false, true, adFingerType.None]);
  tap(AdFingerLayer);
  expect(AdFingerLayer.visible).toBe(false);
});
