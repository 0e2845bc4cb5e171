// A purchase in the messaging app, from the login to the goods. Runtime and services are fakes, the game server is not.
import { afterEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { onLog } from "#engine/log";
import { platform } from "#engine/platform";
import { consent } from "#main/sdk/consent";
import { orderCache } from "#main/sdk/pay/orderCache";
import { SystemInfo, UserInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { emGaEnv } from "#main/sdk/SdkSystemInfo";
import { wechat } from "#main/sdk/setup/wechat";
import { ViewManager } from "#main/ViewManager";
import { PayUtils } from "#uikit/PayUtils";
import { paidSign } from "../../../server/door/accounts";
import recharge from "../../../server/features/recharge";
import { PayService } from "../../../server/testing/platform/PayService";
import { collector, WebServices } from "../../../server/testing/platform/WebServices";
import { WxRuntime } from "../../../server/testing/platform/WxRuntime";
import { play } from "../../../server/testing/play";

const CENTRE = "https://centre.test/";
const COUNTS = "https://events.test/";
const LOGIN = `${CENTRE}open/v6/user/LoginBySnsIdNoVerify`;
const told = () => vi.mocked(ViewManager.Instance().ShowTips).mock.lastCall?.[0];
/**
 * The token and keys used here contain `SECRET`, so that `secrets` can find them by that text
 * wherever they turn up.
 */
const session = { userId: 77, token: "SECRET-TOKEN", wxgame_session_key: "SECRET-KEY" };
const PRODUCT = 2;
const payment = recharge.http["pay/order"];
const system = { ...SystemInfo };
const user = { ...UserInfo };
const ends: (() => void)[] = [];
afterEach(() => {
  vi.useRealTimers();
  // `splice(0)` empties the list while handing it over, so the next test doesn't close this one's
  // fakes again.
  for (const end of ends.splice(0)) end();
  // The cache outlives a test; an order left in it would be picked up by the next test's start.
  for (const order of orderCache.all()) orderCache.remove(order);
  Object.assign(SystemInfo, system);
  Object.assign(UserInfo, user);
  Object.assign(SdkManager.getInstance(), { pay: undefined, account: undefined, ta: undefined });
});

/** A phone with the game's server behind it. `open` starts the game anew, as after a crash, and lets it settle. */
function phone() {
  const game = play();
  game.game.site.payKey = "SECRET-PAY";
  const host = new WxRuntime();
  host.phone = { brand: "good", model: "phone 8", system: "Android 14" };
  // The payment service's notice goes to the server's own `pay/order` handler inside a
  // transaction, so goods are granted by the real code.
  const tell = (query: URLSearchParams) =>
    void game.game.transact((world) => payment({ world, query, id: 0, sent: true }));
  // Maps the account 77, which the faked login returns, to the player of this game.
  const service = new PayService(CENTRE, host, { 77: game.id }, game.game.site.payKey, tell);
  const web = new WebServices({ ...service.services(), [LOGIN]: () => ({ result: session }), [COUNTS]: collector });
  const heard: string[] = [];
  vi.spyOn(ViewManager.Instance(), "ShowTips");
  const kept = vi.spyOn(platform.storage, "set");
  ends.push(
    web.open("wechat"),
    host.open(),
    onLog((_, text) => void heard.push(text)),
    () => kept.mockRestore(),
  );
  Object.assign(SystemInfo, { loginUrl: CENTRE, gaServer: COUNTS, openPay: true });
  // Only these two functions are faked, so time passes for the game just where a test advances it.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const open = async () => {
    const sdk = SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false, wechat);
    consent.answer(true);
    await sdk.account!.login();
    // Runs after the login and isn't awaited: the faked clock stands still until the next line
    // moves it, so any timeout awaited here would never come.
    void sdk.pay!.checkCacheOrder(3);
    await vi.advanceTimersByTimeAsync(200_000);
  };
  const buy = async () => {
    PayUtils.Pay(tab.recharge[PRODUCT]!);
    await vi.advanceTimersByTimeAsync(20_000);
  };
  return {
    host,
    web,
    open,
    buy,
    got: () => game.game.read(game.id).data.recharge.times[PRODUCT] ?? 0,
    // Gathers log lines, the bodies sent to the event service and whatever was put into storage,
    // and returns the texts that contain a secret; an empty list is what the tests want.
    secrets: () =>
      [
        ...heard,
        ...web.heard.filter(({ url }) => url === COUNTS).map(({ body }) => body),
        ...kept.mock.calls.flat(),
      ].filter((text) => text.includes("SECRET")),
  };
}

/**
 * Two moments times three counts make six cuts, and with two steps twelve cases; the count 0 is
 * the run with nothing cut.
 */
const cuts = [0, 1, 6].flatMap((times) => [["before", times] as const, ["after", times] as const]);
test.each(["order", "notify"].flatMap((step) => cuts.map(([when, times]) => [when, step, times] as const)))(
  'a line that ends %s the service\'s word at "%s", %i times: what was paid comes once',
  async (when, step, times) => {
    const { host, web, open, buy, got, secrets } = phone();
    await open();
    let left = times;
    // `left` goes down only for a matching address, since `&&` stops before it otherwise. With 1,
    // the first such request is cut and the following ones get through.
    web.cut = ({ url }) => (url.endsWith(step) && left-- > 0 ? when : undefined);
    await buy();
    // Two starts in a row: the first may deliver what is still owed, the second must not deliver
    // it again.
    await open();
    await open();
    // How many payments came about depends on the cut, so the goods are compared with what the
    // runtime was really paid, not with a fixed number.
    expect([got(), orderCache.all(), secrets()]).toEqual([host.paid.length, [], []]);
    web.cut = () => undefined;
    await buy();
    expect(got()).toBe(host.paid.length);
    // Without this, a run in which nothing was ever paid would pass as 0 equal to 0.
    expect(got()).toBeGreaterThan(0);
  },
);

test("an app that is closed while the player pays: the goods are there after the next start", async () => {
  const { host, open, buy, got } = phone();
  await open();
  host.paying = "pays, and nobody hears of it";
  await buy();
  expect([host.paid.length, got()]).toEqual([1, 0]);
  await open();
  expect([got(), orderCache.all()]).toEqual([1, []]);
});

test("a payment that the runtime never answers holds up the next one only until the player is back", async () => {
  const { host, open, buy, got } = phone();
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(1000 * seconds);
  await open();
  host.paying = "pays, and nobody hears of it";
  await buy();
  await buy();
  // The second purchase was turned away, so there is still one payment.
  expect([host.paid.length, got(), told()]).toEqual([1, 0, "上一笔付款还没结束"]);
  host.show();
  await pass(5);
  host.hide();
  // Five seconds in front and a minute in the background don't settle the payment; once the player
  // is back, eleven seconds are enough.
  await pass(60);
  expect(got()).toBe(0);
  host.show();
  await pass(11);
  expect([got(), orderCache.all()]).toEqual([1, []]);
  // This one is left open: nobody knows yet whether it will be paid.
  host.paying = "later";
  await buy();
  await pass(600);
  // The message has told the player that it failed, yet the order stays cached, because the
  // payment can still arrive.
  expect([got(), told(), orderCache.all().length]).toEqual([1, "付款没有完成", 1]);
  // Taken before the next purchase, so that calling it later settles the payment left open; that
  // brings the count from 2 to 3.
  const { payNow } = host;
  host.paying = "pays";
  await buy();
  expect(got()).toBe(2);
  payNow();
  await pass(1);
  expect([got(), host.paid.length, orderCache.all()]).toEqual([3, 3, []]);
});

test("who changes their mind pays nothing, and may buy again at once", async () => {
  const { host, web, open, buy, got } = phone();
  await open();
  host.paying = "cancels";
  await buy();
  // The cancelled order is gone from the cache at once, so nothing blocks the purchase below.
  expect([got(), orderCache.all(), web.heard.at(-1)!.url]).toEqual([0, [], COUNTS]);
  expect(web.heard.some(({ url }) => url.endsWith("cancelorder"))).toBe(true);
  host.paying = "pays";
  await buy();
  expect(got()).toBe(1);
});

test.each([
  ["without a key", undefined, 2],
  ["signed with another", "k", 2],
  ["for something else", "SECRET-PAY", 6],
])("the server believes no payment %s", (_, key, recharge) => {
  const { game, id } = play();
  game.site.payKey = key;
  // Valid for order 1, this player, product 2 and the key SECRET-PAY. Each row spoils one thing:
  // the server has no key, has a different one, or is asked for product 6.
  const sign = paidSign("1", id, 2, "SECRET-PAY");
  const query = new URLSearchParams({ order: "1", player: String(id), recharge: String(recharge), sign });
  expect(() => game.transact((world) => payment({ world, query, id: 0, sent: true }))).toThrow();
  expect(game.read(id).data.recharge.times).toEqual({});
});
