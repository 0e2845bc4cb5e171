// What an app asks of its store, and the second service that counts.
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { NativeShell } from "../../../server/testing/platform/NativeShell";
import { WebServices } from "../../../server/testing/platform/WebServices";
import { consent } from "../consent";
import { SystemInfo, UserInfo } from "../records";
import { SdkManager } from "../SdkManager";
import { emGaEnv } from "../SdkSystemInfo";
import { app } from "../setup/app";
import { browser } from "../setup/browser";
import { script } from "../ta/VnThinkingdataAdapter";
import type { PayItemInfo } from "./PayBase";

/**
 * The one purchase that the table below repeats; every row hands over a copy, so nothing done to
 * the item in one row can reach the next.
 */
const item = { prodId: "d1", prodName: "钻石", prodPrice: 6, prodCount: 1 } as PayItemInfo;
const ends: (() => void)[] = [];
/**
 * A shallow copy is enough, because the record holds plain strings, numbers and booleans.
 */
const before = { ...SystemInfo };
beforeEach(() => {
  setPlatform(testPlatform());
  testPlatform().restart();
});
afterEach(() => {
  // Taking the entries out with splice(0) empties the list as it is walked, so no clean-up runs
  // twice and the next test starts with none.
  for (const end of ends.splice(0)) end();
  // Written back into the same object, since other modules hold a reference to it and would not
  // see a replacement.
  Object.assign(SystemInfo, before);
  UserInfo.userId = 0;
  script.Api = undefined;
});
function inApp(kind: "android" | "ios", types: string, paid = true) {
  const shell = new NativeShell({
    GetPayTypes: () => types,
    Pay: () => {
      if (!paid) throw new Error("no");
      return "";
    },
  });
  ends.push(new WebServices({}).open(kind), shell.open());
  const { pay } = SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false, app);
  // Keeps the names that contain "Pay", in the order of the calls, so unrelated calls to the shell
  // don't disturb the comparison.
  return { pay: pay!, asked: () => shell.called.filter(([method]) => /Pay/.test(method)).map(([method]) => method) };
}

/**
 * Without a paytype the list is empty, which the second row expects to end in "can not find
 * payType!" before Pay is ever called.
 */
const store = (paytype?: string) => JSON.stringify({ result: { store_payment: paytype ? [{ paytype }] : [] } });
test.each([
  ["android", store("gp"), true, true, ["GetPayTypes", "Pay"]],
  ["android", store(), true, "can not find payType!", ["GetPayTypes"]],
  ["android", store("gp"), false, undefined, ["GetPayTypes", "Pay"]],
  ["ios", "", true, true, ["Pay"]],
] as const)("an app on %s whose store says %s", async (kind, types, paid, end, steps) => {
  const { pay, asked } = inApp(kind, types, paid);
  // The catch turns a rejection into a plain value, so one toEqual serves both outcomes: true for
  // a purchase, the text or undefined for a failure.
  expect(await pay.buyItem({ ...item }).catch((e) => e)).toEqual(end);
  expect(asked()).toEqual(steps);
});

test("the second service counts after the yes and until a no, and knows who plays", () => {
  const heard: unknown[] = [];
  script.Api = class {
    init = () => heard.push("begins");
    track = (event: string) => heard.push(event);
    login = (id: string) => heard.push(id);
    userSet = vi.fn();
    setSuperProperties = (properties: object) => heard.push(properties);
  };
  SystemInfo.thinkingDataAppid = "app";
  UserInfo.userId = 7;
  const sdk = SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false, browser);
  sdk.taTrack("before");
  // Still empty because the adapter isn't even made before the yes; "before" is dropped and not
  // saved up, as the full list further down confirms.
  expect(heard).toEqual([]);
  consent.answer(true);
  sdk.taTrack("after");
  consent.answer(false);
  sdk.taTrack("never");
  expect(heard).toEqual(["begins", { channel: "wx" }, "7", "after"]);
  // The manager is fetched through getInstance, so the service made here would otherwise still
  // hang on it when it is next asked for.
  sdk.ta = undefined;
});
