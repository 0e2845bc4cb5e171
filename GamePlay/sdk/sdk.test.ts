import { afterEach, expect, test, vi } from "vitest";
import { AudioManager } from "#main/AudioManager";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { Singletons } from "#main/Singleton";
import { SdkAdManager } from "#main/sdk/ads/SdkAdManager";
import { consent } from "#main/sdk/consent";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { MessageSubscribeConfigInfo, SystemInfo, UserInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { type MessageSubscribeBase, SdkMsgSubscribeManager } from "#main/sdk/subscribe/SdkMsgSubscribeManager";
import { VnThinkingdataAdapter } from "#main/sdk/ta/VnThinkingdataAdapter";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import { play } from "../../server/testing/play";
import { askToRemind } from "../pve/askToRemind";
import type { ConsentDialog } from "../startup/login/ConsentDialog";
import { GameSdkManager, type VideoEnd } from "./GameSdkManager";
import { GameTrackUtils } from "./GameTrackUtils";

const game = GameSdkManager.Instance();
const ads = SdkAdManager.getInstance();
const watch = () =>
  new Promise<[boolean, VideoEnd]>((done) => game.showRewardVideoAd("counter", (...end) => done(end)));

afterEach(() => {
  vi.restoreAllMocks();
  ads.Setup();
});

test.each([
  ["seen to its end", undefined, [true, 1]],
  ["closed too early", { errMsg: "Sdk_Ad_Close_Reward" }, [false, 2]],
  ["not there", { errMsg: "Sdk_Ad_Load_Error" }, [false, 3]],
])("a video %s: the music stops and goes on, and the screen is free again", async (_, failure, end) => {
  play();
  const sounds: string[] = [];
  vi.spyOn(AudioManager, "pause").mockImplementation(() => void sounds.push("pause"));
  vi.spyOn(AudioManager, "resume").mockImplementation(() => void sounds.push("resume"));
  vi.spyOn(ads, "showRewardVideoAd").mockImplementation(async () => {
    if (failure) throw failure;
  });
  expect([await watch(), sounds]).toEqual([end, ["pause", "resume"]]);
});

test("whose month card spares them the videos has earned at once", async () => {
  play();
  const shown = vi.spyOn(ads, "showRewardVideoAd");
  vi.spyOn(getModel("MonthModel"), "getBuyMonthCardCanFreeAd").mockReturnValue(true);
  expect([await watch(), shown.mock.calls.length]).toEqual([[true, 1], 0]);
});

test("in an app, who said no is asked again before a video", async () => {
  play();
  await openScreen("ShowcaseView");
  consent.answer(false);
  vi.spyOn(Const, "PLATFORM_IS_APP", "get").mockReturnValue(true);
  const shown = vi.spyOn(ads, "showRewardVideoAd").mockResolvedValue();
  const card = async () => {
    await until(() => ViewManager.Instance().getCurDialog()?.className === "ConsentDialog");
    return ViewManager.Instance().getCurDialog() as ConsentDialog;
  };
  const refused = watch();
  tap((await card()).ui.no);
  expect([await refused, shown.mock.calls.length]).toEqual([[false, 3], 0]);
  const agreed = watch();
  tap((await card()).ui.yes);
  expect(await agreed).toEqual([true, 1]);
});

test("a no starts the game anew where a script counts by itself", async () => {
  play();
  SystemInfo.thinkingDataAppid = "app";
  const { ui } = await openScreen("SettingDialog");
  SystemInfo.thinkingDataAppid = "";
  const restart = vi.spyOn(Singletons.AddSingleton(DeviceManager.Create()).device, "restartGame").mockReturnValue();
  const no = async () => {
    consent.answer(true);
    ui.count.checked = true;
    tap(ui.count);
    await new Promise((done) => setTimeout(done));
    return ViewManager.Instance().top?.className;
  };
  expect([await no(), consent.given]).toEqual(["SettingDialog", false]);
  vi.spyOn(VnThinkingdataAdapter.getInstance(), "isRunning", "get").mockReturnValue(true);
  expect([await no(), consent.given, restart.mock.calls.length]).toEqual(["NetworkDialog", false, 0]);
  wait(700);
  tap((ViewManager.Instance().top as View<"NetworkDialog">).ui.first);
  expect([restart.mock.calls.length, ViewManager.Instance().getCurViewName()]).toEqual([1, ""]);
});

test("reminders are offered once: the gift's in each run, the full till's on each device", async () => {
  play();
  await openScreen("ShowcaseView");
  const offered: string[] = [];
  const SubscribeMessageOnce = async ([id]: string[]) => void offered.push(id!);
  SdkMsgSubscribeManager.getInstance().Setup({ SubscribeMessageOnce } as unknown as MessageSubscribeBase);
  Object.assign(MessageSubscribeConfigInfo, { LoginReward: ["gift"], IdleIncome: ["till"] });
  vi.spyOn(Const, "PLATFORM_IS_WECHAT", "get").mockReturnValue(true);
  UserInfo.wxgame_openid = "me";
  for (let again = 0; again < 2; again++) {
    await game.subscribeMessage("LoginReward");
    askToRemind();
  }
  await vi.waitFor(() => expect(net.sent.map(([, method]) => method)).toEqual(["WechatSub", "PlatformSub"]));
  expect(offered).toEqual(["gift", "till"]);
  Object.assign(MessageSubscribeConfigInfo, { LoginReward: [], IdleIncome: [] });
  UserInfo.wxgame_openid = "";
});

test("events say who plays, in small letters; a step of the tutorial is marked as one", () => {
  play();
  const track = vi.spyOn(SdkManager.getInstance(), "track");
  GameTrackUtils.TrackGuide("GameGuideNewTrack", ["Game_Guide_1-1"]);
  const id = String(getModel("UserModel").getUserId());
  const step = { gtag: "game_guide_1-1", proj_guide_id: "game_guide_1-1", roleid: id, crolelevel: "1" };
  expect(track).toHaveBeenCalledWith("gameguidenewtrack", expect.objectContaining(step));
});
