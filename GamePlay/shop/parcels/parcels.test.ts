/*
 * Plays the parcels through from both ends: a real game on a fake server, and the client's model
 * and dialogs. Before a test the views go back to login, the errors are emptied and `enter` begins
 * a game; a test that needs its own parcels calls `enter` again, which replaces `game`. Time moves
 * only through `pass`. What the server keeps is read with `held` and `owned`, what the client
 * believes from the model.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS, FAIR_TICKET, VOUCHER } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { offer } from "../../../server/features/dynamic";
import { countOf, credit } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import type { GetReward } from "../../uikit/popups/rewards/GetReward";
import { FOR_SALE, inOrder, PAID } from "./parcelRules";

const views = ViewManager.Instance();
const model = () => getModel("ActivityTiggerGiftModel");
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
let game: Play;
/**
 * `begin` runs last, on a player who already has the stage and the vouchers, so a test can add its
 * parcels there.
 */
const enter = (begin: (call: Call) => void = () => {}) => {
  game = play(
    (call) => {
      call.player.battle.stageId = firstStage + 41;
      // The buying test counts on this sum: 100 less a price of 12 leaves 88.
      credit(call, VOUCHER, 100);
      begin(call);
    },
    1,
    "2027-03-13 12:00",
  );
};
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  enter();
});
/** The client learns the time with the next message. */
const pass = (ms: number) => {
  game.game.clock.shift(ms);
  game.change(() => {});
};
/**
 * Read from the server's own data, not from the model; keys are strings, so they become numbers
 * again.
 */
const held = () => Object.keys(game.game.read(game.id).data.dynamic.gifts).map(Number);
const owned = (item: number) => game.game.look((world) => countOf(world.for(game.id)!, item));
/**
 * Waits until the named dialog is the current one. `Ui` is a plain cast: a wrong shape shows
 * itself only when a piece of it is used.
 */
const dialog = async <Ui>(name: string) => {
  await until(() => views.getCurDialogName() === name);
  return views.getCurDialog() as unknown as { ui: Ui };
};

test("a great moment brings a parcel, at most one a day, and a defeat brings none", () => {
  game.change(({ player }) => void (player.arena.maxStage = 3));
  expect([held().map((id) => tab.dnmGift[id]!.moment), model().getTiggerBtnShow()]).toEqual([["league"], true]);
  // Still the same day, so this moment adds no second parcel.
  game.change(({ player }) => void (player.battle.stageId += 10));
  expect(held().length).toBe(1);
  // It has gone by the next day, and the next moment counts.
  pass(DAY);
  expect(model().getTiggerBtnShow()).toBe(false);
  game.change(({ player }) => void (player.battle.stageId += 10));
  expect(held().map((id) => tab.dnmGift[id]!.moment)).toEqual(["street"]);
  pass(DAY);
  // A day has passed since the last parcel, so the daily limit cannot be what keeps the list empty
  // here.
  net.answer("BattleServer", "FirstFail", {});
  game.change(({ player }) => void (player.arena.score -= 30));
  expect(held()).toEqual([]);
});

test("it is bought once, its gifts come at once, and whoever is too late pays nothing", async () => {
  const [PARCEL, LATE] = [2, 1];
  enter((call) => offer(call, PARCEL));
  const { ui } = await openScreen("ActTiggerGiftDialog");
  // Counted before paying, so that the difference below is what the parcel brought.
  const had = owned(DIAMONDS);
  tap(ui.buy);
  tap((await dialog<{ pay: never }>("Wd1_6N")).ui.pay);
  ((await dialog("RewardPhoto")) as unknown as GetReward).closeAni();
  wait(1000);
  expect([owned(DIAMONDS) - had, owned(VOUCHER), held(), views.getCurDialogName(), errors]).toEqual([
    ...[120, 88, [], "", []],
  ]);
  // Goes to the server directly, past the dialog, so a refusal is the server's own.
  const buy = (id: number) => net.answer("RechargeServer", "CashBuy", { id: tab.dnmGift[id]!.recharge }).result!.code;
  expect(buy(PARCEL)).toBe(RET.Refused);
  game.change((call) => offer(call, LATE));
  pass(DAY + HOUR);
  // The balance is still 88: the refused purchase took nothing.
  expect([buy(LATE), owned(VOUCHER)]).toEqual([RET.Refused, 88]);
});

test("a parcel whose time ends while the player looks at it is gone, whoever has noticed first", async () => {
  enter((call) => offer(call, 2));
  await openScreen("ActTiggerGiftDialog");
  const seen = () => views.getCurDialogName();
  expect(seen()).toBe("ActTiggerGiftDialog");
  pass(DAY + HOUR);
  // The street asks for its button.
  expect(model().getTiggerBtnShow()).toBe(false);
  // Gives the open dialog time to notice and close; an empty name means that no dialog is left.
  wait(3000);
  expect([seen(), errors]).toEqual(["", []]);
});

test("of some one thing can be chosen: now, or however late", async () => {
  const CHOICE = 3;
  enter((call) => offer(call, CHOICE));
  const first = await openScreen("ActTiggerGiftDialog");
  // What it is worth depends on the choice: no sum is named.
  expect(first.ui.buy.ui.note.text).toBe("选一样");
  tap(first.ui.buy);
  tap((await dialog<{ pay: never }>("Wd1_6N")).ui.pay);
  // Closed without a choice.
  const choosing = await dialog<{ close: never }>("ChooseRewardDialog");
  tap(choosing.ui.close);
  await until(() => views.getCurDialogName() === "ActTiggerGiftDialog");
  expect([first.ui.buy.visible, first.ui.choose.visible]).toEqual([false, true]);
  // A paid parcel has no end, as `endOf` gives 0 for it, so a week changes nothing.
  pass(7 * DAY);
  expect([model().getGiftDataById(CHOICE)?.state, model().getTiggerBtnShow()]).toEqual([PAID, true]);
  // Opened anew, the dialog must offer the choice from the model alone.
  views.returnLogin();
  const { ui } = await openScreen("ActTiggerGiftDialog");
  const had = owned(FAIR_TICKET);
  tap(ui.choose);
  tap((await dialog<{ ok: never }>("ChooseRewardDialog")).ui.ok);
  await dialog("GetReward");
  expect([owned(FAIR_TICKET) - had, held()]).toEqual([12, []]);
  // The parcel went with the first choice, so a second claim finds nothing to give.
  expect(net.answer("DynamicServer", "TakeReward", { id: CHOICE, index: 0 }).result!.code).toBe(RET.Refused);
});

test("one that comes again waits until the player looks", () => {
  const AGAIN = 1;
  enter((call) => {
    // Set before the offer, which then counts as the second time and makes the parcel wait.
    call.own.moments.times[AGAIN] = 1;
    offer(call, AGAIN);
  });
  // Longer than a parcel on sale lasts, yet it is held: its time has not begun.
  pass(3 * DAY);
  const shown = () => [model().checkShowTiggerGift(), model().getGiftIdMinTime() > 0];
  expect([held(), shown()]).toEqual([[AGAIN], [{ isShow: true, tiggerType: 2 }, false]]);
  const revive = () => net.answer("DynamicServer", "Revive", { id: AGAIN }).result!.code;
  // The first call starts the time; a second must not start it again.
  expect([revive(), revive()]).toEqual([RET.Success, RET.Refused]);
  game.change(() => {});
  model().keepOpened(AGAIN);
  expect(shown()).toEqual([{ isShow: false, tiggerType: 1 }, true]);
});

test("a change takes away what has gone and never adds it; each shows itself once", () => {
  const gift = { state: FOR_SALE, triggerTimes: 1, activeTime: getModel("UserModel").getServerTime() };
  const tell = (gifts: object) => model().updateData({ gifts } as never);
  tell({ 1: gift, 2: { state: 0 } });
  expect([model().getSortTiggerId(2), model().checkShowTiggerGift().isShow]).toEqual([[1], true]);
  model().getSortTiggerId(1);
  expect(model().checkShowTiggerGift().isShow).toBe(false);
  // The same once more, later: no copy of it stays behind.
  tell({ 1: { ...gift, triggerTimes: 2, activeTime: 0 } });
  expect(model().getSortTiggerId(2)).toEqual([1]);
  tell({ 1: { state: 0 } });
  tell({ 1: gift });
  // Going away also clears the memory of having been shown, so the same id asks for attention
  // again.
  expect(model().checkShowTiggerGift().isShow).toBe(true);
  tell({ 1: { state: 0 } });
});

test("those that end soon come first, the others by their rows", () => {
  const order = (left: { [id: number]: number }, soon: number) =>
    inOrder(Object.keys(left).map(Number), (id) => left[id]!, soon);
  expect(order({ 1: 200, 2: 100 }, 300)).toEqual([2, 1]);
  // Neither ends within 300, so the rows decide, though 1 has less time left.
  expect(order({ 1: 400, 2: 500 }, 300)).toEqual([2, 1]);
  // 1 has 100 left and leads; 3 has no end, which is not soon, and stands before 2 by its row.
  expect(order({ 1: 100, 2: 500, 3: 0 }, 300)).toEqual([1, 3, 2]);
});
