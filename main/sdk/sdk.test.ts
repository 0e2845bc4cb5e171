/*
 * Checks the helpers of the platform layer: configuration and environments, stored values, version
 * comparison, form encoding and the device functions of the messaging app. The platform is set
 * once and the records are shared, so what one test writes into SystemInfo or ShareInfo is still
 * there for the next; the environment test relies on the game version being untouched until then.
 * The device tests put a fake wx in the global scope, with just the functions they need, and take
 * it away afterwards.
 */
import { afterEach, beforeAll, describe, expect, test, vi } from "vitest";
import { foreignPage } from "#engine/pages";
import { platform, setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { ShareInfo, SystemInfo } from "./records";
import { SDKSTORE } from "./SdkStorageManager";
import { emGaEnv, SdkSystemInfo } from "./SdkSystemInfo";
import { SdkUtils } from "./SdkUtils";
import { WxDevice } from "./WxDevice";

beforeAll(() => setPlatform(testPlatform()));

test("a configuration replaces whole values and adds none", () => {
  const info = SdkSystemInfo.getInstance();
  // apId is a key that SystemInfo lacks, so it must vanish. The normal section exists and is
  // replaced whole: its weight, template_type and the rest are gone afterwards, not merged.
  const config = { SystemInfo: { loginUrl: "https://a/", apId: 7 }, ShareInfo: { normal: { shareContent: "来逛逛" } } };
  info.ChangeConfig(config, emGaEnv.Online);
  expect(SystemInfo.loginUrl).toBe("https://a/");
  expect(SystemInfo).not.toHaveProperty("apId");
  expect(ShareInfo.normal).toEqual({ shareContent: "来逛逛" });
});

test("an environment without overrides changes nothing", () => {
  const info = SdkSystemInfo.getInstance();
  // With false as the third argument the version stays at "0.0.0"; without it the version is
  // written even for None, which has no entry in SystemInfoEnv and so leaves wxIosPayFz at 0. Test
  // has one, and sets it to 1.
  info.Setup(emGaEnv.Test, "2.0.0", false);
  expect(SystemInfo.gameVersion).toBe("0.0.0");
  info.Setup(emGaEnv.None, "2.0.0");
  expect([SystemInfo.gameVersion, SystemInfo.wxIosPayFz]).toEqual(["2.0.0", 0]);
  info.Setup(emGaEnv.Test, "2.0.0");
  expect(SystemInfo.wxIosPayFz).toBe(1);
});

test("stored values come back, whatever else lies there", () => {
  SDKSTORE.setItem("zero", 0);
  SDKSTORE.setItem("nothing", null);
  // Goes past SDKSTORE straight into the platform's storage, so that text which can't be parsed
  // lies under the key.
  platform.storage.set("broken", "{oops");
  // A stored 0 is a real value and wins over the default 5, while null and unreadable text both
  // fall back to it.
  expect([SDKSTORE.getItem("zero", 5), SDKSTORE.getItem("nothing", 5), SDKSTORE.getItem("broken", 5)]).toEqual([
    0, 5, 5,
  ]);
});

// Parts compare as numbers, so 10 beats 9 and 2 loses to 10; a missing part equals 0, and a part
// that is no number, like x against 3, decides nothing.
test.each([
  ["2.25.3", "2.25", 1],
  ["1.10", "1.9", 1],
  ["1.0", "1", 0],
  ["1.2", "1.10", -1],
  ["x.1", "3.1", 0],
])("version %s against %s", (a, b, result) => expect(SdkUtils.compareVersion(a, b)).toBe(result));

test("form data holds a pair for every item", () =>
  expect(SdkUtils.formDataEncode({ a: [1, 2], b: "x y" })).toBe("a=1&a=2&b=x%20y"));

describe("in the messaging app", () => {
  afterEach(() => vi.unstubAllGlobals());

  test("brightness comes back to what it was before it was lowered", () => {
    let brightness = 0.7;
    vi.stubGlobal("wx", {
      getScreenBrightness: (o: { success(r: object): void }) => o.success({ value: brightness }),
      setScreenBrightness: (o: { value: number }) => {
        brightness = o.value;
      },
    });
    const device = new WxDevice();
    // Nothing has been lowered yet, so restoring must leave 0.7 alone.
    device.restoreScreenBrightness();
    expect(brightness).toBe(0.7);
    device.setScreenBrightnessLow();
    // The second lowering finds the screen at 0 already; were that remembered as the earlier
    // value, the restore would give 0 instead of 0.7.
    device.setScreenBrightnessLow();
    expect(brightness).toBe(0);
    device.restoreScreenBrightness();
    expect(brightness).toBe(0.7);
  });

  test("on a memory warning pictures that nobody shows are let go, and come back when somebody does", async () => {
    let warn = () => {};
    vi.stubGlobal("wx", {
      onMemoryWarning: (f: () => void) => {
        warn = f;
      },
      triggerGC: () => {},
    });
    new WxDevice().listenMemory();
    const [seen, unseen] = [foreignPage("seen.png"), foreignPage("unseen.png")];
    // Marks this picture as in use; the other is loaded as well, but has no user when the warning
    // comes.
    seen.use(() => {});
    await Promise.all([seen.load(), unseen.load()]);
    warn();
    expect([seen.loaded, unseen.loaded]).toEqual([true, false]);
    await unseen.load();
    expect(unseen.loaded).toBe(true);
  });

  // The fake offers both functions in every row, so the result follows from the system named and
  // not from a function being absent.
  test.each([
    ["windows", "2.28.0", "exit"],
    ["windows", "2.3.0", "exit"],
    ["mac", "2.30.1", "restart"],
    ["ios", "2.3.0", "restart"],
  ])("%s with %s: restarting means to %s", (system, SDKVersion, result) => {
    const done: string[] = [];
    vi.stubGlobal("wx", {
      getSystemInfoSync: () => ({ platform: system, SDKVersion }),
      restartMiniProgram: () => done.push("restart"),
      exitMiniProgram: () => done.push("exit"),
    });
    new WxDevice().restartGame();
    expect(done).toEqual([result]);
  });
});
