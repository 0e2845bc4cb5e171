import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type platform, setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { NativeShell } from "../../../server/testing/platform/NativeShell";
import { GATrackType } from "../events";
import { SdkEventManager } from "../SdkEventManager";
import { JsbNativeCall } from "./JsbNativeCall";
import { SDKInterface } from "./SDKInterface";

const shell = new NativeShell({
  Pay: (order) => `paid ${order}`,
  GetClientIdInt: () => "12 of ours",
  ReadSetting: () => "true",
});
let close: () => void;
const on = (kind: "android" | "ios" | "browser") =>
  setPlatform(Object.create(testPlatform(), { kind: { value: kind } }) as typeof platform);

beforeEach(() => {
  close = shell.open();
  Object.assign(shell, { mood: "well" });
  shell.called.length = 0;
});
afterEach(() => {
  close();
  setPlatform(testPlatform());
});
const answered = () => new Promise((done) => setTimeout(done));

test.each(["android", "ios"] as const)("on %s a call gets its own answer, once", async (kind) => {
  on(kind);
  shell.mood = "twice";
  const hear = vi.fn();
  SDKInterface.Pay({ id: 7 }, hear);
  await answered();
  expect(hear.mock.calls).toEqual([[0, 'paid {"id":7}']]);
  shell.mood = "fails";
  SDKInterface.Pay({ id: 8 }, hear);
  await answered();
  expect(hear).toHaveBeenLastCalledWith(-1, "failed");
});

test("a second call of a method ends the first, and takes nothing of it", async () => {
  on("android");
  shell.mood = "late";
  const [first, second] = [vi.fn(), vi.fn()];
  SDKInterface.Pay({ id: 1 }, first);
  SDKInterface.Pay({ id: 2 }, second);
  expect(first).toHaveBeenCalledWith(-1, expect.anything());
  shell.deliver();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
});

test("entries send only what they can, where they can", async () => {
  on("ios");
  SDKInterface.SetUserId("");
  SDKInterface.LoginBySns("", () => {});
  SDKInterface.GetSnsInfo("", () => {});
  SDKInterface.initAd(() => {});
  SDKInterface.GATrack({ eventType: "odd", logEventKey: "a", jsonInfo: "{}" });
  expect(shell.called.map(([method]) => method)).toEqual(["GetSnsInfo", "GATrack"]);
  expect(JSON.parse(shell.called[1]![1]).eventType).toBe(GATrackType.TRACK);
  const count = vi.fn();
  SDKInterface.GetClientId(count);
  await answered();
  expect(count).toHaveBeenCalledWith(12);
});

test("only a marked device is one for tests, and every platform says so", async () => {
  const found = [];
  for (const kind of ["android", "ios", "browser"] as const) {
    on(kind);
    found.push(await SDKInterface.isTestDevice());
  }
  expect(found).toEqual([true, false, false]);
});

test("what the shell raises itself reaches whoever listens", () => {
  const hear = vi.fn();
  SdkEventManager.getInstance().register("SDK_SURVEY_REFRESH_SURVEY_INFO", hear);
  JsbNativeCall.emitWindowEvent("SDK_SURVEY_REFRESH_SURVEY_INFO", "{}");
  expect(hear).toHaveBeenCalledWith("{}");
});
