/*
 * Plays purchases through the real dialogs against a fake server, from the tap on the button to
 * the stored player data. Covered are rising prices and daily limits, requests made while the line
 * is cut, composing, the purchase question, and items kept outside the bag. Each test starts from
 * a new game with few diamonds, and those that need more grant them first.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, MEDALS, TOWER_TICKET } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, reconnect, tap, wait } from "#testing";
import { grant } from "../../../../server/features/items";
import { type Play, play } from "../../../../server/testing/play";
import type { Wd1_5 } from "./Wd1_5";

const views = ViewManager.Instance();
const RIDE_PARTS = 113001;
const count = (id: number) => getModel("ItemModel").getCountByItemId(id);
let game: Play;

// Going back to the login first drops the dialogs of the test before. The grants matter to the
// numbers below: 100 diamonds pay for exactly three tickets, and 65 parts make two rides.
beforeEach(async () => {
  views.returnLogin();
  game = play((call) =>
    grant(call, [
      [DIAMONDS, 100],
      [RIDE_PARTS, 65],
    ]),
  );
  await openScreen("CounterView");
});

// The picker starts at 1, so two taps on plus choose three tickets.
test("tickets get dearer with each one, and the day's limit holds", async () => {
  const { ui } = await openScreen("Wd2_5", { itemId: TOWER_TICKET });
  const before = count(TOWER_TICKET);
  tap(ui.amount.ui.plus);
  tap(ui.amount.ui.plus);
  tap(ui.pay);
  expect([count(TOWER_TICKET) - before, count(DIAMONDS), views.getCurDialogName()]).toEqual([3, 0, ""]);
  // What can't be paid says where more of the money is found.
  const again = await openScreen("wd2_2", { id: TOWER_TICKET });
  // Two are left for the day after the three just bought.
  expect(again.ui.amount.ui.value.text).toBe("1/2");
  tap(again.ui.pay);
  wait(700);
  // With no diamonds left, sell turns to showMissing instead of buying.
  expect(views.getCurDialogName()).toBe("ItemDetailDialog");
});

test("whoever thinks again while the line is down buys only what was asked for first", async () => {
  // Enough money for both taps, so that a second purchase can't fail merely for lack of diamonds.
  game.change((call) => grant(call, [[DIAMONDS, 900]]));
  const { ui } = await openScreen("Wd2_5", { itemId: TOWER_TICKET });
  const [before, diamonds] = [count(TOWER_TICKET), count(DIAMONDS)];
  // The first entry is the total, here for a single ticket.
  const [price] = getModel("ItemModel").getItemCostForItemBuy(TOWER_TICKET, 1);
  net.cut(true);
  tap(ui.pay);
  tap(ui.amount.ui.plus);
  // The number now reads 2, but the first request still waits for its answer, so this tap must
  // neither replace it nor add to it.
  tap(ui.pay);
  await reconnect();
  expect([count(TOWER_TICKET) - before, diamonds - count(DIAMONDS)]).toEqual([1, price]);
});

// These dialogs send through claimInTurn or askInTurn, and the wait for an answer has to outlive
// the dialog that asked.
test.each([
  ["Wd2_5", { itemId: TOWER_TICKET }],
  ["Wd2_5", { itemId: RIDE_PARTS, showType: 2 }],
  ["wd2_2", { id: TOWER_TICKET }],
  ["Wd2_51", undefined],
  ["Wd2_61", undefined],
] as const)("%s %o: opened again while the line is down, it sells nothing more", async (name, data) => {
  game.change((call) => grant(call, [[DIAMONDS, 900]]));
  net.cut(true);
  // Forgets what was sent while the game was set up, so the final count covers only the taps
  // below.
  net.sent.length = 0;
  // The second round asks for one more, so the request would differ from the first and still must
  // not go out.
  for (const more of [false, true]) {
    const view = await openScreen(name, data);
    if (more) tap(view.ui.amount.ui.plus);
    tap(view.ui.pay);
    view.close();
    wait(500);
  }
  await reconnect();
  expect(net.sent).toHaveLength(1);
});

test("parts are put together, as many as there are", async () => {
  const closeCallBack = vi.fn();
  const { ui } = await openScreen("Wd2_5", { itemId: RIDE_PARTS, showType: 2, closeCallBack });
  // Two sets of 30 fit into 65 parts, which leaves 5.
  tap(ui.amount.ui.max);
  tap(ui.pay);
  const { book, bag } = game.game.read(game.id).data;
  expect([book.items.map(({ id }) => id), count(RIDE_PARTS)]).toEqual([[107001, 107001], 5]);
  // Rides go into the book and not the bag, and two made by one request call back once.
  expect([bag.items.some(({ id }) => id === 107001), closeCallBack.mock.calls.length]).toEqual([false, 1]);
});

test("a purchase is asked about once more, until its tick is set", async () => {
  // Only watches: the fake server still answers.
  const sent = vi.spyOn(net, "answer");
  const buys = () => sent.mock.calls.filter(([, method]) => method === "Buy").length;
  const offer = () => openScreen("Wd2_6", { itemId: MEDALS });
  tap((await offer()).ui.pay);
  wait(700);
  const asked = views.getCurDialog() as unknown as Wd1_5;
  tap(asked.ui.tick);
  tap(asked.ui.cancel);
  // Ticking the box and cancelling must not buy anything.
  expect(buys()).toBe(0);
  // The offer is still open beneath the question, since it closes only after a purchase.
  views.getCurDialog()!.close();
  tap((await offer()).ui.pay);
  // The tick outlived the cancel, so this time the purchase goes out without a question.
  expect(buys()).toBe(1);
  sent.mockRestore();
});

test("what somebody shows off has a record of its own, and one that runs out lasts longer by the next", () => {
  const [TITLE, FRAME, OUTFIT] = [190002, 195001, 115001];
  // The table counts in days, the server in seconds: 86,400 to a day.
  const days = tab.showitem[TITLE]!.time! * 86_400;
  game.change((call) =>
    grant(call, [
      [TITLE, 1],
      [TITLE, 1],
      [FRAME, 1],
      [OUTFIT, 1],
    ]),
  );
  const { decorations, skin, bag } = game.game.read(game.id).data;
  const now = getModel("UserModel").getServerTime();
  // Two titles add up to twice the time. The precision of -1 allows a difference of less than 5
  // seconds.
  expect(decorations.decoration[TITLE]!.endTime - now).toBeCloseTo(2 * days, -1);
  // The frame gets a fixed end time, not one counted from now.
  expect([decorations.decoration[FRAME]!.endTime, skin.items]).toEqual([9_999_999_999, { [OUTFIT]: false }]);
  expect(bag.items.filter(({ id }) => [TITLE, FRAME, OUTFIT].includes(id))).toEqual([]);
  expect(
    getModel("UserModel")
      .getHaedFrameList()
      .find(({ id }) => id === 1001),
  ).toMatchObject({ own: true });
});
