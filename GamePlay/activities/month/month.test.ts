/*
 * Plays through months against the server's code and checks what the client's model, rules and
 * screen make of them. A test starts its game with enter(), which must run before anything that
 * uses `game`; then comeBack() lets days pass and asked() sends claims. The game, the models and
 * `tab` are shared by the tests, so they are set anew or put back between them.
 */
import { afterAll, beforeEach, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { errors, openScreen, tap, until, wait } from "#testing";
import { grantProduct } from "../../../server/features/recharge";
import { type Play, play } from "../../../server/testing/play";
import type { Price } from "../../shared/itemRules";
import { samplePage } from "../samplePage";
import { daysOf, type Month, pricesOf, SIGN_ITEM_Status, statusOf } from "./monthRules";

const views = ViewManager.Instance();
const model = () => getModel("MonthSignModel");
/**
 * The openId of the month's activity, and also its key in `tab.activityOpen`.
 */
const MONTH = 3;
const { normal, reward, reOpt, vipReward, get } = SIGN_ITEM_Status;
let game: Play;

const comeBack = (days = 1) => game.comeBack(days);
const enter = (time: string, stage = 14) => {
  game = play(
    (call) => {
      // Stage ids run on from firstStage, so stage 14 is firstStage + 13.
      call.player.battle.stageId = firstStage + stage - 1;
      for (const id of Object.keys(tab.systemOpen)) call.player.clDBSave.systemOpen[Number(id)] = true;
    },
    1,
    time,
  );
  // Other events send letters, too.
  tab.activityOpen = { [MONTH]: tab.activityOpen[MONTH] };
  // Comes back without a day passing.
  comeBack(0);
};
type Shown = { show: readonly { id: number; count: number }[] };
/** What came, or nothing when it was refused. */
function asked(method: "TakeDayReward" | "UseRetroactive" | "TakeReward", id = 0, index = -1): Price[] | undefined {
  let came: Price[] | undefined;
  const told = ({ show }: Shown) => {
    came = show.map(({ id, count }) => [id, count]);
  };
  if (method === "TakeReward") ask("ActMonthSignServer", method, { openId: MONTH, id, index }, told);
  else ask("ActMonthSignServer", method, { openId: MONTH }, told);
  return came;
}
const month = () => model().getActData(MONTH);
/**
 * A row's id is made of month and day: 3 and 1 give 301.
 */
const cookie = (name: number, day: number) => tab.sign[100 * name + day]!.reward[0];
/**
 * Letters with this id bring what was left unclaimed in a month; others are left out.
 */
const letters = () => game.game.read(game.id).own.mails.filter(({ id }) => id === 22);
/**
 * Sets today's activity to just what the preview asks for, so the day earns its chance.
 */
const busyDay = () =>
  game.change(({ player }) => {
    player.day.day.dayAct = tab.signPreview[1]!.act;
  });

/** Other files have the whole calendar again. */
afterAll(() => fillTab(tables));
// `errors` is imported and shared, so it is emptied in place.
beforeEach(() => {
  views.returnLogin();
  ModelManager.reset();
  errors.length = 0;
});

/**
 * Rows of May, 501 and on, with the first portion taken and the second not.
 */
const taken = (...days: number[]): Month["dayRewards"] =>
  Object.fromEntries(days.map((day) => [500 + day, { normal: true, vip: false }]));
// Each case has a name, the player's month and the statuses of the first five days. In the first,
// three cookies are taken by the fifth: day 4 is next and can be made up for, while day 5 must
// wait its turn. In the second, day 3 is still unclaimed, so day 4 cannot be made up for yet.
test.each<[string, Partial<Month>, SIGN_ITEM_Status[]]>([
  ["missed two days", { totalSignIn: 3, dayRewards: taken(1, 2, 3) }, [get, get, get, reOpt, normal]],
  ["has yet to take the last one", { totalSignIn: 3, dayRewards: taken(1, 2) }, [get, get, reward, normal, normal]],
  [
    "made one up today",
    { totalSignIn: 3, dayRewards: taken(1, 2, 3), retroactive: { used: true, active: 2 } },
    [get, get, get, normal, normal],
  ],
  ["missed none", { totalSignIn: 5, dayRewards: taken(1, 2, 3, 4, 5) }, [get, get, get, get, get]],
])("on the fifth somebody %s", (_, more, statuses) => {
  enter("2027-05-05 10:00");
  const today = { year: 2027, month: 5, day: 5 };
  const rows = daysOf(today).slice(0, 5);
  expect(rows.map((row) => statusOf({ dayRewards: {}, ...more }, row, today, true))).toEqual(statuses);
  const important = { ...rows[0]!, vip: 1 };
  // statusOf does not ask for the player's level: an untaken second portion gives vipReward
  // whoever looks.
  expect(statusOf({ totalSignIn: 1, dayRewards: taken(1) }, important, today, true)).toBe(vipReward);
});

test("months have their own lengths", () => {
  enter("2027-05-05 10:00");
  // February has 29 days in 2028, a leap year, so a row for the 29th must drop out in 2027.
  const length = (year: number, month: number) => daysOf({ year, month, day: 1 }).length;
  expect([length(2027, 2), length(2028, 2), length(2027, 12)]).toEqual([28, 29, 31]);
});

test("36 days: each cookie and gift once, by tap or by letter; on the 1st all begins anew", () => {
  enter("2027-03-01 08:00");
  expect(asked("TakeDayReward")).toEqual([cookie(3, 1)]);
  expect([asked("TakeDayReward"), asked("TakeReward", 1)]).toEqual([undefined, undefined]);
  // Two days away.
  for (const days of [1, 3]) comeBack(days);
  // It is the 5th now, but only the 1st, 2nd and 5th were played. That makes three cookies, and
  // the first is already taken.
  expect(asked("TakeDayReward")).toEqual([cookie(3, 2), cookie(3, 3)]);
  expect(asked("TakeReward", 1)).toEqual(tab.signCount[1]!.reward);
  for (let day = 6; day <= 31; day++) comeBack(1);
  // The 6th to the 31st add 26 to the 3 from before.
  expect([month().totalSignIn, model().getRedPoint(MONTH)]).toEqual([29, true]);
  // The larger one brings the smaller one, too; the box stands alone.
  expect(asked("TakeReward", 3)).toEqual(pricesOf([tab.signCount[2]!, tab.signCount[3]!]));
  expect([asked("TakeReward", 2), asked("TakeReward", 5)?.length, asked("TakeReward", 5)]).toEqual([
    undefined,
    tab.signCount[5]!.reward.length,
    undefined,
  ]);
  // The month is not over, so nothing has been sent yet.
  expect(letters()).toEqual([]);

  comeBack(1);
  // Added up by item, because the letter is read as one total for each id.
  const left = new Map<number, number>();
  // Cookies 4 to 29: three of the 29 were claimed by tap. The fourth gift is the only one not
  // asked for, so it comes along.
  const days = Array.from({ length: 26 }, (_, i) => cookie(3, 4 + i));
  for (const [id, count] of [...days, ...tab.signCount[4]!.reward]) left.set(id, (left.get(id) ?? 0) + count);
  expect(letters().map(({ attach }) => new Map(attach.map(({ id, count }) => [id, count])))).toEqual([left]);
  expect(month()).toMatchObject({ totalSignIn: 1, takenTotalId: 0, takenFull: false, dayRewards: {} });
  expect(asked("TakeDayReward")).toEqual([cookie(4, 1)]);
  for (let day = 0; day < 4; day++) comeBack(1);
  // April counts from 1 again, and no second letter has come for March.
  expect([month().totalSignIn, letters().length]).toEqual([5, 1]);
});

test("busy days and purchases earn chances; one cookie a day is baked later", () => {
  enter("2027-03-01 08:00");
  comeBack(4);
  // On the 5th there are two cookies, both unclaimed. Making one up is refused before and after
  // they are taken, as no chance has been earned.
  expect([asked("UseRetroactive"), asked("TakeDayReward")?.length, asked("UseRetroactive")]).toEqual([
    undefined,
    2,
    undefined,
  ]);
  busyDay();
  busyDay();
  // The same day was busy twice but earns one chance.
  expect([month().retroactive?.active, model().getRedPoint(MONTH)]).toEqual([1, true]);
  game.change((call) => grantProduct(call, PRODUCT.monthPass, "order"));
  expect(month().retroactive?.recharge).toBe(2);
  // Three chances are there, yet the second try on the same day is refused.
  expect([asked("UseRetroactive"), asked("UseRetroactive")]).toEqual([[cookie(3, 3)], undefined]);
  // It counts for the gifts, too.
  expect([asked("TakeReward", 1)?.length, model().getRedPoint(MONTH)]).toEqual([1, false]);
  comeBack(1);
  // The new day brings the total from 3 to 4, so the next one to be made up for is the 5th cookie.
  expect([month().totalSignIn, asked("TakeDayReward"), asked("UseRetroactive")]).toEqual([
    4,
    [cookie(3, 4)],
    [cookie(3, 5)],
  ]);
});

test("important customers get some cookies twice, later, too", () => {
  enter("2027-03-01 08:00");
  const rows = tab.sign;
  // A copy with one row changed; `rows` still holds the table that is put back at the end.
  tab.sign = { ...rows, 301: { ...rows[301]!, vip: 1 } };
  expect([asked("TakeDayReward")?.length, asked("TakeDayReward")]).toEqual([1, undefined]);
  // The level rises after the first portion was taken, so only the second is due.
  game.change(({ player }) => {
    player.vip.level = 1;
  });
  expect([model().getRedPoint(MONTH), asked("TakeDayReward"), asked("TakeDayReward")]).toEqual([
    true,
    [cookie(3, 1)],
    undefined,
  ]);
  tab.sign = rows;
});

test("who was not far enough to see it gets no letter about it", () => {
  enter("2027-03-30 08:00", 5);
  // From the 30th, five days lead past the end of March, when a letter would otherwise come.
  comeBack(5);
  expect([letters(), asked("TakeDayReward")]).toEqual([[], undefined]);
});

test("from the screen: one tap brings all cookies that wait", async () => {
  enter("2027-03-01 08:00");
  comeBack(1);
  const { ui } = await openScreen("MonthSignLayer", samplePage(MONTH)());
  const cell = (day: number) => ui.days.cells[day - 1]!.ui;
  expect([cell(1).claim.visible, cell(2).claim.visible, cell(3).claim.visible]).toEqual([true, true, false]);
  // A tap on the second day must clear the first as well, since the claim names no day.
  tap(cell(2).cookie);
  await until(() => views.getCurDialogName() === "GetReward");
  wait(500);
  expect([model().getRedPoint(MONTH), cell(1).claim.visible, errors]).toEqual([false, false, []]);
});
