/*
 * Follows statistics from the SDK manager to the requests that arrive: what consent lets through,
 * how a step's line is laid out, what a browser logs and how HTTP answers settle. `start` builds
 * the layer around one statistics class, and `web` plays both servers and keeps their requests in
 * `heard`. These are shared by the tests, so `beforeEach` restores platform, requests and server
 * settings.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { onLog } from "#engine/log";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { collector, WebServices } from "../../../server/testing/platform/WebServices";
import { AccountManager } from "../account/AccountManager";
import { AdBase } from "../ads/AdBase";
import { ChannelBase } from "../channel/ChannelBase";
import { consent } from "../consent";
import { SystemInfo, UserInfo } from "../records";
import { NativeBase, type SdkParts } from "../SdkBase";
import { SdkManager } from "../SdkManager";
import { emGaEnv } from "../SdkSystemInfo";
import { componentsOf } from "../setup/build";
import { ShareBase } from "../share/ShareBase";
import type { GaBase } from "./GaBase";
import { WebbrowserGa } from "./WebbrowserGa";
import { WechatGa } from "./WechatGa";

const STEPS = "https://steps.test/";
const EVENTS = "https://events.test/";
const web = new WebServices({ [STEPS]: collector, [EVENTS]: collector });
let close: () => void;

beforeEach(() => {
  setPlatform(testPlatform());
  testPlatform().restart();
  close = web.open("wechat");
  // Empties the array in place, as `web` outlives the single test.
  web.heard.length = 0;
  Object.assign(SystemInfo, { biLogServer: STEPS, gaServer: EVENTS, clientId: "c7", gameId: 3 });
});
afterEach(() => close());

/** The layer as it starts with these statistics. */
const start = (Ga: new (...parts: SdkParts) => GaBase) => {
  // Only the statistics differ between tests; the other parts stay the same.
  const build = componentsOf({
    host: {},
    Ga,
    Account: AccountManager,
    Native: NativeBase,
    Share: ShareBase,
    Channel: ChannelBase,
    Ads: AdBase,
  });
  return SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false, build);
};

test("nothing is told before the yes or after a no, and nothing of it later", () => {
  const sdk = start(WechatGa);
  const told = () => web.heard.map(({ body }) => JSON.parse(body).event);
  expect(consent.isOpen).toBe(true);
  sdk.track("before");
  consent.answer(false);
  sdk.track("refused");
  // A no also settles the question, so `isOpen` turns false though nothing was allowed.
  expect([told(), consent.isOpen]).toEqual([[], false]);
  consent.answer(true);
  sdk.track("after", { proj_guide_id: 1, gtag: "a" });
  // The later yes brings back neither "before" nor "refused".
  expect(told()).toEqual(["after"]);
  // `gtag` gets the sign before its name, while `proj_guide_id` already has it and is not marked
  // twice.
  expect(JSON.parse(web.heard[0]!.body).properties).toMatchObject({ game_id: 3, proj_guide_id: 1, proj_gtag: "a" });
});

test("a build that has nobody to tell asks nothing", () => {
  Object.assign(SystemInfo, { biLogServer: "", gaServer: "" });
  // Nobody has answered yet, but without a server there is no listener to ask for.
  expect(consent.isOpen).toBe(false);
});

// Short lists are filled with zeros up to nine values, and the zeros at the end are then cut. The
// 0 before "share" survives because text follows it, an undefined value becomes an empty field
// that stops the cutting, and twelve values are neither filled nor shortened.
test.each([
  { values: ["a", 1, "b", 0, "share"], ends: ["a", "1", "b", "0", "share"] },
  { values: [], ends: [] },
  { values: [1, undefined, 0], ends: ["1", ""] },
  { values: Array(12).fill(7), ends: Array(12).fill("7") },
  { values: ["name\twith a tab"], ends: ["name with a tab"] },
])("a step's line holds its values and no zeros after them: $values", ({ values, ends }) => {
  consent.answer(true);
  UserInfo.model = "phone\n7";
  start(WechatGa).ga!.clickStat(99990002, values);
  // `slice` takes off the line break that ends each step.
  const fields = web.heard[0]!.body.slice(0, -1).split("\t");
  // The event, the user's id (0 while there is none), the game's id and the client's id.
  expect(fields.slice(5, 9)).toEqual(["99990002", "0", "3", "c7"]);
  const model = fields.indexOf("phone 7");
  // One fixed 0 stands between the model and the values. With no values it belongs to the zeros at
  // the end and vanishes too.
  expect(fields.slice(model + 1)).toEqual(ends.length ? ["0", ...ends] : []);
});

test("in browsers the console shows what others would tell", () => {
  const lines: string[] = [];
  const stop = onLog((_, text) => lines.push(text));
  const sdk = start(WebbrowserGa);
  sdk.track("quiet");
  consent.answer(true);
  sdk.track("loud");
  stop?.();
  // Exactly one line: "quiet" came before the yes and never reached the log.
  expect(lines.filter((line) => /quiet|loud/.test(line))).toHaveLength(1);
  expect(web.heard).toEqual([]);
});

test("answers count whatever their status; what can't be read or reached is refused", async () => {
  const http = start(WebbrowserGa).http!;
  await expect(http.post(STEPS, "{}", 3)).resolves.toEqual({});
  web.mood = "fails";
  await expect(http.post(STEPS, "{}", 3)).rejects.toMatchObject({ errMsg: "Net_Post_Req_Error" });
  await expect(http.get(STEPS)).rejects.toMatchObject({ errMsg: "Net_Get_Req_Error" });
  // Put back because later tests would share the failing servers.
  web.mood = "well";
});
