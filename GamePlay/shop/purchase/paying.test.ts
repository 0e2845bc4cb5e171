/*
 * Drives `PayUtils.Pay` with recharge row 2 against a fake payment SDK and checks which way is
 * taken: vouchers, a platform payment, the service chat or a code to scan. `on` picks the platform
 * and starts a game with some vouchers, `buy` pays and lets pending work run, and `asked` and the
 * spied `ShowTips` tell what came of it. `beforeEach` resets this shared state, so a test changes
 * `ends` or the device only inside its own body. Other tests call `whyNotPay` directly or send
 * purchases straight to the game server.
 */
import { afterAll, beforeEach, expect, test, vi } from "vitest";
import { VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";
import { AudioManager } from "#main/AudioManager";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import type { PayBase } from "#main/sdk/pay/PayBase";
import { DeviceInfo, SystemInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { openScreen, until, wait } from "#testing";
import { PayUtils } from "#uikit/PayUtils";
import { credit } from "../../../server/features/items";
import { play } from "../../../server/testing/play";
import { type Survey, whyNotPay } from "./minors";

const views = ViewManager.Instance();
const sdk = SdkManager.getInstance();
/** What the platform was asked for, and how that ends. */
const asked: string[] = [];
let ends: Promise<any>;
const wechatPay = {
  buyItem(item) {
    asked.push(`buys ${item.appInfo}`);
    return ends;
  },
  payWithCustomerService: () => void asked.push("chat"),
  payWithMacOS() {
    asked.push("code");
    return ends;
  },
  GetSkuDetailsList: () => ends,
} satisfies Partial<PayBase>;

const told = () => (views.ShowTips as unknown as ReturnType<typeof vi.fn>).mock.lastCall?.[0];
/**
 * A copy taken at load, because the tests write into the shared `DeviceInfo`; `afterAll` writes it
 * back.
 */
const device = { ...DeviceInfo };
afterAll(() => void Object.assign(DeviceInfo, device));
beforeEach(() => {
  // Has to come first: it takes back the platform getters that `on` replaced, which would
  // otherwise stay true in the next test. The `ShowTips` spy is set after it, or it would be
  // removed too.
  vi.restoreAllMocks();
  views.returnLogin();
  Object.assign(sdk, { pay: wechatPay, antiAddiction: undefined });
  Object.assign(DeviceInfo, { system: "Android 14", model: "Phone" });
  Object.assign(SystemInfo, { openPay: true, payCodeUrl: "https://codes.test/" });
  asked.length = 0;
  ends = Promise.resolve();
  vi.spyOn(views, "ShowTips");
});
/**
 * The default of 29 is one voucher short: product 2 costs 30, as the first test shows by ending
 * with none left. So without a second argument a purchase has to go through the platform. The
 * returned function reads from the server how often product 2 was bought, 0 when it has no entry.
 */
const on = (platform: "PLATFORM_IS_WECHAT" | "PLATFORM_IS_APP" | "PLATFORM_IS_BROWSER", vouchers = 29) => {
  vi.spyOn(Const, platform, "get").mockReturnValue(true);
  const game = play((call) => credit(call, VOUCHER, vouchers));
  return () => game.game.read(game.id).data.recharge.times[2] ?? 0;
};
const buy = async () => {
  PayUtils.Pay(tab.recharge[2]!);
  // `Pay` isn't awaited; a timeout runs after the promise callbacks already queued, so the steps
  // chained to it get their turn before a test looks.
  await new Promise((done) => setTimeout(done));
};

test("whoever has the vouchers pays with them, everywhere", async () => {
  const times = on("PLATFORM_IS_WECHAT", 30);
  await buy();
  expect([times(), getModel("ItemModel").getItemNumById(VOUCHER), asked]).toEqual([1, 0, []]);
});

// The third row pairs an Android system with an iPhone model and still expects the chat, so the
// model alone is enough to rule out a direct purchase.
test.each([
  ["Android 14", "Phone", "buys"],
  ["iOS 17", "iPhone 15", "chat"],
  ["Android 14", "iPhone X", "chat"],
  ["macOS 14", "Mac", "code"],
])("a messaging app on %s, %s: %s", async (system, model, way) => {
  Object.assign(DeviceInfo, { system, model });
  const times = on("PLATFORM_IS_WECHAT");
  await buy();
  // Asking the platform delivers nothing by itself, so the count on the server stays 0 whichever
  // way was taken.
  expect([asked.map((one) => one.split(" ")[0]), times()]).toEqual([[way], 0]);
});

test("on a computer a code is shown, which a phone pays, once", async () => {
  Object.assign(DeviceInfo, { system: "macOS 14", model: "Mac" });
  on("PLATFORM_IS_WECHAT");
  ends = Promise.resolve("https://codes.test/1");
  await openScreen("CounterView");
  await buy();
  await until(() => views.getCurDialogName() === "MacOsPayDialog" && !!views.getCurDialog()!.ui);
  const { ui } = views.getCurDialog() as View<"MacOsPayDialog">;
  expect(ui.code.url).toBe("https://codes.test/1");
  // News of product 1 must leave the code for product 2 on screen, even after the wait; the second
  // refresh names the right product and closes the dialog.
  getModel("RechargeModel").setRefresh({ rechargeId: 1 } as never);
  wait(1000);
  expect(views.getCurDialogName()).toBe("MacOsPayDialog");
  getModel("RechargeModel").setRefresh({ rechargeId: 2 } as never);
  await until(() => !views.getCurDialogName());
  // Nobody makes such codes: a price says so.
  SystemInfo.payCodeUrl = "";
  await buy();
  // The single "code" is still the one from the first purchase, so the second never reached the
  // platform.
  expect([asked, told()]).toEqual([["code"], "支付功能未开启"]);
});

test("the order says who buys what; the music waits for it and plays on after a cancelled payment", async () => {
  on("PLATFORM_IS_WECHAT");
  let cancel = () => {};
  // The reject function is kept outside, so the payment stays pending until the test cancels it;
  // in between the music must be paused and not yet resumed.
  ends = new Promise((_, fail) => (cancel = fail));
  const [pause, resume] = [vi.spyOn(AudioManager, "pause"), vi.spyOn(AudioManager, "resume")];
  await buy();
  const user = getModel("UserModel");
  // Compared as JSON text below, so the order of these three keys counts as well as their values.
  const order = { serverId: user.getServerId(), playerId: user.getUserId(), rechargeId: 2 };
  expect([asked, pause.mock.calls.length, resume.mock.calls.length]).toEqual([[`buys ${JSON.stringify(order)}`], 1, 0]);
  cancel();
  await until(() => resume.mock.calls.length);
  expect(told()).toBe("付款没有完成");
});

test("where nobody can pay, one sentence says so and the music plays on", async () => {
  const pause = vi.spyOn(AudioManager, "pause");
  on("PLATFORM_IS_APP");
  await buy();
  expect(told()).toBe("支付功能未开启");
  // The same sentence is expected twice, and `told` reads the last call; without clearing, the
  // first message would pass for the second.
  vi.mocked(views.ShowTips).mockClear();
  vi.spyOn(Const, "PLATFORM_IS_WECHAT", "get").mockReturnValue(true);
  SystemInfo.openPay = false;
  await buy();
  expect([told(), pause.mock.calls.length, asked]).toEqual(["支付功能未开启", 0, []]);
});

const minor = (more: Partial<Survey> = {}): Survey => ({
  allow_charge: 1,
  is_adult: 0,
  pay_limit: 5000,
  month_pay_limit: 20_000,
  month_amount: 19_000,
  ...more,
});
const [UNDER_8, UNDER_16, UNDER_18, AT_ONCE, IN_MONTH, TOO_MUCH] = [
  ...["未满8周岁", "未满16周岁", "未满18周岁", "单次充值限制", "当月充值限制", "当月累计充值限制"],
] as const;
// The defaults leave 20,000 - 19,000 = 1,000, so 10 yuan just fit and 11 make 20,100. At once,
// reaching the limit is already too much: 50 yuan are 5,000 against 5,000, and this is reported
// before the month, which they would exceed too. A limit of 700 belongs to no age, so both age
// rules are told.
test.each<[string, Survey, yuan: number, said: string[]]>([
  ["an adult", minor({ is_adult: 1 }), 648, []],
  ["within both limits", minor(), 10, []],
  ["one yuan beyond the month", minor(), 11, [UNDER_16, TOO_MUCH]],
  ["as much as is too much at once", minor(), 50, [UNDER_16, AT_ONCE]],
  ["older", minor({ pay_limit: 10_000 }), 100, [UNDER_18, AT_ONCE]],
  ["limits that no law names", minor({ pay_limit: 700 }), 7, [UNDER_16, UNDER_18, AT_ONCE]],
  ["a child", minor({ allow_charge: 0 }), 1, [UNDER_8]],
  ["a month that is used up", minor({ allow_charge: 0, month_amount: 20_000 }), 1, [UNDER_16, IN_MONTH]],
])("minors: %s", (_, survey, yuan, said) => {
  const why = whyNotPay(survey, yuan) ?? "";
  // Filtering keeps the order of this list, so a row has to name the age before the reason.
  expect([UNDER_8, UNDER_16, UNDER_18, AT_ONCE, IN_MONTH, TOO_MUCH].filter((part) => why.includes(part))).toEqual(said);
});

test("a platform that knows minors is asked before each payment; vouchers are no payment", async () => {
  const times = on("PLATFORM_IS_WECHAT", 30);
  // Product 2 costs 30 yuan, and 100 * 30 reaches this limit of 3,000, so the survey forbids the
  // payment that follows the vouchers.
  const GetSurveyInfo = vi.fn(async () => minor({ pay_limit: 3000 }));
  Object.assign(sdk, { antiAddiction: { GetSurveyInfo } });
  await buy();
  expect([times(), GetSurveyInfo.mock.calls.length]).toEqual([1, 0]);
  PayUtils.Pay(tab.recharge[2]!);
  await until(() => views.urgent.length);
  expect([GetSurveyInfo.mock.calls.length, asked, views.lockedBy]).toEqual([1, [], []]);
  // Who can't say it holds nobody up for ever.
  GetSurveyInfo.mockRejectedValueOnce(new Error("no line"));
  // The survey fails once, but the model already holds an adult's data, and the purchase gets
  // through to the platform.
  getModel("RechargeModel").setSdkData(minor({ is_adult: 1 }));
  await buy();
  expect(asked.length).toBe(1);
});

test("before stage 16 nothing is sold but the Starter and what stands behind the diamonds' plus", () => {
  const rows = Object.values(tab.recharge).map((row) => row!);
  const game = play((call) => {
    call.player.battle.stageId = firstStage + 14;
    credit(call, VOUCHER, 9999);
  }, 9);
  for (const { id } of rows) send("RechargeServer", "CashBuy", { id });
  const { times } = game.game.read(game.id).data.recharge;
  // Every product was asked for above, and a refused one leaves no count. Rows with `gem` are left
  // out because they may be sold this early; of the others just these two may remain.
  expect(rows.filter(({ id, gem }) => times[id] && !gem).map(({ id }) => id)).toEqual([
    PRODUCT.monthPass,
    PRODUCT.starter,
  ]);
});
