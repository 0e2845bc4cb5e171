// The platform layer in the shell of an app, which is a fake.
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { NativeShell } from "../../../server/testing/platform/NativeShell";
import { WebServices } from "../../../server/testing/platform/WebServices";
import { AccountType } from "../account/AccountBase";
import { SdkAdManager } from "../ads/SdkAdManager";
import { consent } from "../consent";
import { AdConfigInfo, AdvertisementRspActionType as Step, UserInfo } from "../records";
import { SdkManager } from "../SdkManager";
import { emGaEnv } from "../SdkSystemInfo";
import { app } from "./app";

let shell: NativeShell;
/**
 * Closes what a test opened; beforeEach gives each test a new list.
 */
let ends: (() => void)[];
/** What the shell says of a video, step by step. */
let steps: number[];
/**
 * Verified and with time left, so reading it raises no event about time having run out.
 */
const survey = { verified: true, is_limited: false, is_adult: 0 };
const methods = () => shell.called.map(([method]) => method);

function start(kind: "android" | "ios") {
  ends.push(new WebServices({}).open(kind), shell.open());
  return SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false, app);
}

beforeEach(() => {
  setPlatform(testPlatform());
  testPlatform().restart();
  // The advertisement manager outlives a test; without this the first test could find the earlier
  // one's ads instead of "Sdk_Ad_Not_Init".
  SdkAdManager.getInstance().Setup(undefined);
  AdConfigInfo.rewardUnitId = "unit";
  ends = [];
  shell = new NativeShell({
    // Just the guest login yields an account number; any other type gets 0, which the login must
    // treat as a failure.
    LoginByType: (type) => JSON.stringify({ code: 0, result: { userId: type === AccountType.HwGuest ? 123 : 0 } }),
    GetSurveyInfo: () => JSON.stringify(survey),
    GetAFUid: () => "af 7",
    InitAd: () => "",
    LoadAd: () => "",
    ShowAd: () => "",
    // Hands out one step per call as text: a watched video gives "5", "4", "6", one closed early
    // "5", "2". shift consumes the list, so each row needs its own.
    SetAdFullScreenCallback: () => String(steps.shift()),
  });
});
afterEach(() => {
  vi.useRealTimers();
  for (const end of ends) end();
});

test("the shell counts nobody and shows no videos before the yes; then it begins", async () => {
  const { ga } = start("android");
  ga!.track("before");
  await expect(SdkAdManager.getInstance().showRewardVideoAd("a")).rejects.toMatchObject({ errMsg: "Sdk_Ad_Not_Init" });
  expect(methods()).toEqual([]);
  consent.answer(true);
  ga!.track("after");
  // The order is that in which componentsOf queued the work for the yes: advertisements first,
  // then the protection of minors. "before" is missing because it isn't saved up.
  expect(methods()).toEqual(["InitAd", "AgreePrivacy", "GATrack"]);
});

test("the service that knows where players come from hears who signed in, after the yes", async () => {
  const { account } = start("android");
  await account!.login(AccountType.HwGuest);
  expect(methods()).not.toContain("SetAFCustomUid");
  consent.answer(true);
  // Lets the promises started by the yes settle, so that the report is the shell's last call when
  // it is read.
  await new Promise((done) => setTimeout(done));
  const { eventType, logEventKey, jsonInfo } = JSON.parse(shell.called.at(-1)![1]);
  expect([shell.called.find(([method]) => method === "SetAFCustomUid")![1], eventType, logEventKey, jsonInfo]).toEqual([
    ...["123", "TRACK", "af_report", '{"af_device_id":"af 7"}'],
  ]);
});

test("whoever signs in is known to the game and to the shell; nobody is no account", async () => {
  const { account, antiAddiction } = start("ios");
  await account!.login(AccountType.HwGuest);
  // The record keeps the number 123, while the shell is given it as the text "123", in its last
  // call of the login.
  expect([UserInfo.userId, shell.called.at(-1)]).toEqual([123, ["SetUserId", "123"]]);
  await expect(account!.login(AccountType.HwGoogle)).rejects.toBeDefined();
  await expect(account!.login(AccountType.WeChatGmae)).rejects.toBeDefined();
  expect(await antiAddiction!.GetSurveyInfo()).toEqual(survey);
});

const { AdShowedFullScreenContent, AdImpression, UserRewarded, AdDismissedFullScreenContent } = Step;
test.each([
  ["android", "watched", [AdShowedFullScreenContent, AdImpression, UserRewarded], undefined],
  ["android", "closed early", [AdShowedFullScreenContent, AdDismissedFullScreenContent], "Sdk_Ad_Close_Reward"],
  ["ios", "not there", [], "Sdk_Ad_Not_Support"],
] as const)("on %s a video that is %s", async (kind, _, said, errMsg) => {
  // Here the yes comes before the set-up, so the advertisements are started during it and are
  // ready when the video is asked for.
  consent.answer(true);
  start(kind);
  // Copied because the fake shell takes steps off the list, and filled before the video is shown,
  // since showing it reads them.
  steps = [...said];
  // Success becomes undefined and a rejection its errMsg, so a watched video and a failed one are
  // compared alike.
  const end = SdkAdManager.getInstance()
    .showRewardVideoAd("a")
    .then(
      () => undefined,
      (e) => e.errMsg,
    );
  expect(await end).toBe(errMsg);
});
