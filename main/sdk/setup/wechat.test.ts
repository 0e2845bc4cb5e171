// The platform layer in the messaging app, whose runtime and services are fakes.
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { onLog } from "#engine/log";
import { platform, setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { collector, WebServices } from "../../../server/testing/platform/WebServices";
import { WxRuntime } from "../../../server/testing/platform/WxRuntime";
import { SdkAdManager } from "../ads/SdkAdManager";
import { consent } from "../consent";
import { PrivacyManager } from "../privacy/PrivacyManager";
import { AdConfigInfo, SystemInfo, UserInfo } from "../records";
import { SdkManager } from "../SdkManager";
import { emGaEnv } from "../SdkSystemInfo";
import { ShareManager } from "../share/ShareManager";
import { SdkMsgSubscribeManager } from "../subscribe/SdkMsgSubscribeManager";
import { wechat } from "./wechat";

/**
 * Addresses of the fake services. The same constants key the answers in beforeEach and go into
 * SystemInfo, so what the SDK calls and what the fake answers cannot drift apart.
 */
const CENTRE = "https://centre.test/";
const LOGIN = `${CENTRE}open/v6/user/LoginBySnsIdNoVerify`;
const SHARES = "https://shares.test/";
const [EVENTS, STEPS] = ["https://events.test/", "https://steps.test/"];
/**
 * Each secret contains the word SECRET, as does the code that the login test expects in snsId, so
 * a single text search finds any of them.
 */
const session = { userId: 77, token: "SECRET-TOKEN", jwttoken: "SECRET-JWT", wxgame_session_key: "SECRET-KEY" };

/**
 * Called anew for each login request through a closure, so a test can swap the answer after the
 * services are open.
 */
let centre: () => unknown;
let cards: Record<string, object[]>;
let web: WebServices;
let host: WxRuntime;
let logged: string[];
let ends: (() => void)[];
const sdk = SdkManager.getInstance();
const start = () => sdk.Init().Setup(emGaEnv.Online, "1.0.0", false, wechat);
const told = (url: string) => web.heard.filter((asked) => asked.url === url).map(({ body }) => body);

// The SDK's singletons outlive a test, so the records they read are put back here; userId 0 stands
// for nobody being in.
beforeEach(() => {
  setPlatform(testPlatform());
  testPlatform().restart();
  centre = () => ({ result: session });
  cards = {};
  web = new WebServices({
    [LOGIN]: () => centre(),
    [SHARES]: () => ({ retmsg: cards }),
    [EVENTS]: collector,
    [STEPS]: collector,
  });
  host = new WxRuntime();
  logged = [];
  // Each call here returns the function that undoes it, and afterEach runs them all. Something
  // opened without being listed would reach into the next test.
  ends = [web.open("wechat"), host.open(), onLog((_, text) => logged.push(text))];
  Object.assign(SystemInfo, { loginUrl: CENTRE, shareManagerUrl: SHARES, gaServer: EVENTS, biLogServer: STEPS });
  Object.assign(UserInfo, { userId: 0, token: "", nickName: "GuestPlayer" });
  consent.answer(true);
});
afterEach(() => {
  // Runs after failed tests too, so a clock faked in one test never stops the timers of the next.
  vi.useRealTimers();
  for (const end of ends) end();
});

test("a login's secrets reach the centre and the game, and neither logs nor statistics nor the device", async () => {
  // The spy is laid before the start, so writes made during Setup are caught as well as those of
  // the login.
  const kept = vi.spyOn(platform.storage, "set");
  const result = await start().account!.login();
  expect([result.token, UserInfo.userId]).toEqual([session.token, 77]);
  expect(web.heard.find(({ url }) => url === LOGIN)!.fields.snsId).toBe("wxapp:SECRET-CODE");
  expect(told(EVENTS).some((event) => event.includes("gsm_login_sdk"))).toBe(true);
  // flat() turns the lists of arguments into one list, so a secret used as a storage key would
  // show up as well as one stored as a value.
  const elsewhere = [...logged, ...told(EVENTS), ...told(STEPS), ...kept.mock.calls.flat()];
  expect(elsewhere.filter((text) => text.includes("SECRET"))).toEqual([]);
});

// Each row gives a failure to bring about after the start and the errMsg it must lead to. The
// third answers with an error and a full session at once: the error has to win. The fourth has a
// result without a userId, which must not pass for a login.
test.each([
  ["the runtime refuses", () => (host.mood = "fails"), "Req_LoginFail"],
  ["the centre is out of reach", () => (web.mood = "fails"), "Req_pf_LoginBySnsIdNoVerifyFail"],
  [
    "the centre refuses",
    () => (centre = () => ({ error: { code: 1 }, result: session })),
    "Req_pf_LoginBySnsIdNoVerifyError",
  ],
  ["the centre knows nobody", () => (centre = () => ({ result: {} })), "Req_pf_LoginBySnsIdNoVerifyError"],
])("%s: nobody is in, and the next try counts", async (_, fail, errMsg) => {
  const { account } = start();
  fail();
  await expect(account!.login()).rejects.toMatchObject({ errMsg });
  expect(UserInfo.userId).toBe(0);
  // Everything recovers, but the account object stays the same, so the second login also proves
  // that the failed one left nothing behind that blocks it.
  host.mood = web.mood = "well";
  centre = () => ({ result: session });
  await expect(account!.login()).resolves.toMatchObject({ userId: 77 });
});

const CARD = { sourceCode: "p1", inviteCode: "5", imageType: "s" };
test.each([
  ["an advertisement", { scene: 1, query: { gdt_vid: "a", weixinadinfo: "b", ...CARD } }, [1, "gdt.b", 1]],
  ["a listed card", { scene: 1088, query: { ...CARD, entryType: "e" } }, [1088, "5", "p1", "s", "e", 1]],
  [
    "a card",
    { scene: 1007, query: { ...CARD, fun_type: "share" } },
    [1007, "5", "p1", "s", "CardActive", 1, "", "share"],
  ],
  ["a scanned code", { scene: 1047, path: "a%20b.html" }, [1047, "a b", 1]],
  ["a broken code", { scene: 1047, query: { scene: "50%" } }, [1047, "50%", 1]],
  ["a link", { scene: 1001, query: { from: "menu" } }, [1001, "menu", 1]],
])("the statistics hear who came by %s", (_, opened, values) => {
  start().ga!.track("so that the device is known");
  // Forgets the requests made so far, so that the first one found for STEPS below is the one that
  // coming back to the game causes.
  web.heard.length = 0;
  host.show(opened as typeof host.opened);
  // trimEnd also takes tabs, so empty columns at the very end are lost. The empty value in the row
  // for a card survives, because "share" follows it.
  const fields = told(STEPS)[0]!.trimEnd().split("\t");
  // The columns in question begin at index 15. For a listed card with its six values this compares
  // indexes 15 to 20, as text, since the line carries no numbers.
  expect(fields.slice(15, 15 + values.length)).toEqual(values.map(String));
});

test("a share counts once, when the player is back after long enough; one that failed never does", () => {
  // Fakes Date as well as the timers, which makes the time away exactly the 3000 that onSuccess
  // must report.
  vi.useFakeTimers();
  start();
  const [shared, failed] = [vi.fn(), vi.fn()];
  const share = () =>
    ShareManager.getInstance().shareEx(null, "来逛逛", "a.png", "p&x=1", null, shared, failed, "", { type: 4 });
  share();
  vi.advanceTimersByTime(3000);
  host.show();
  // The second return finds no pending share, so the callback must not run again.
  host.show();
  expect([shared.mock.calls, failed.mock.calls.length]).toEqual([[[3000, 4, undefined]], 0]);
  // The share point holds & and =. Left unencoded, it would be read as sourceCode "p" and a
  // separate field x.
  expect(new URLSearchParams(host.shared[0]!.query).get("sourceCode")).toBe("p&x=1");
  share();
  host.shared[1]!.fail!({ errMsg: "cancel" });
  host.show();
  expect([shared.mock.calls.length, failed.mock.calls.length]).toEqual([1, 1]);
});

test("cards of the share service come to those whom they are for", async () => {
  // User 77 has the last digit 7, so the first card is filtered out and only the second can be
  // picked.
  cards = { friends: [{ shareContent: "not for sevens", filter_user: [7] }, { shareContent: "for all" }] };
  await start().account!.login();
  // The login does not wait for the cards, and until they arrive randShare falls back to
  // ShareInfo.normal. Hence the share is repeated until the right title turns up.
  await vi.waitFor(() => {
    ShareManager.getInstance().randShare("friends");
    expect(host.shared.at(-1)!.title).toBe("for all");
  });
});

test.each([
  ["to the end", "well", undefined],
  ["closes it", "well", "Sdk_Ad_Close_Reward"],
  ["never ends", "well", "Sdk_Ad_Time_Error"],
  ["to the end", "fails", "Sdk_Ad_Load_Error"],
] as const)("a video that the player sees %s, while the runtime answers %s", async (watching, mood, errMsg) => {
  AdConfigInfo.rewardUnitId = "unit";
  start();
  // Waits in real time for a first log line, so the start runs against a healthy runtime before
  // the mood changes and the clock is faked.
  await vi.waitFor(() => expect(logged.length).toBeGreaterThan(0));
  Object.assign(host, { watching, mood });
  vi.useFakeTimers();
  const ads = SdkAdManager.getInstance();
  const video = ads.showRewardVideoAd("counter").then(
    () => undefined,
    (e) => e.errMsg,
  );
  // Asked for while the first video is still running, so it is refused at once and must not
  // disturb the first.
  const second = ads.showRewardVideoAd("counter").catch((e) => e.errMsg);
  // The async form lets promises settle between timers; a video that never ends can then time out
  // without a real wait.
  await vi.advanceTimersByTimeAsync(90_000);
  expect([await video, await second, ads.isShowing]).toEqual([errMsg, "Sdk_Ad_Show_Repeat_Error", false]);
});

test("who accepts no reminder has subscribed to none", async () => {
  start();
  const ask = () => SdkMsgSubscribeManager.getInstance().SubscribeMessage("LoginReward", ["a", "b"]);
  await expect(ask()).resolves.toBe(true);
  host.reminders = "reject";
  await expect(ask()).rejects.toBeDefined();
});

test("the runtime's card asks before name and picture; only its yes is one", async () => {
  const privacy = PrivacyManager.getInstance();
  const { account } = start();
  await account!.getUserInfo(false);
  expect([UserInfo.nickName, privacy.agreePrivacy]).toEqual(["老王", false]);
  SystemInfo.openAgreePrivacyCheckState = true;
  host.mood = "fails";
  await expect(account!.getUserInfo(false)).rejects.toBeDefined();
  host.mood = "well";
  await new Promise((done) => setTimeout(done, 20)); // the same tap would not ask again
  await account!.getUserInfo(false);
  expect(privacy.agreePrivacy).toBe(true);
  // PrivacyManager and SystemInfo are shared within this file, so both values are put back for
  // whatever runs next.
  Object.assign(privacy, { agreePrivacy: false });
  SystemInfo.openAgreePrivacyCheckState = false;
});
