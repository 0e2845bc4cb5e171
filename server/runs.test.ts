/*
 * Checks how activities open, end and come again, on a game whose clock moves only when a test
 * shifts it. Each test fills an empty calendar through start, lets days pass with tomorrow, and
 * compares open runs, records, letters or the codes of claims. The debug feature lends a login
 * activity whose rules are small enough to count by hand; it is removed and the real calendar put
 * back after each test.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { CHOCO_DRILL, GOLD } from "#content/items";
import { fillTab, tab } from "#content/tab";
import type { ActivityOpen } from "#content/tables/activities/activityOpen";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { Clock } from "./Clock";
import type { Call, Feature } from "./Feature";
import { did } from "./features/tasks";
import { Game } from "./Game";
import { features } from "./player";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const DAY = 86_400;
/**
 * The very object that the list of features holds, so activities set on it reach the games started
 * here.
 */
const debug: Feature = features().find(([name]) => name === "debug")![1];
/** Types that only these tests have. */
const [LOGINS, PLAIN] = [901, 902];
const calendar = tab.activityOpen;
let game: Game;
let sn = 0;

const open = (id: number, more: Partial<ActivityOpen>) =>
  Object.assign(tab.activityOpen, { [id]: { id, actId: id, acType: PLAIN, area: 2, day: 1, lasts: 2, ...more } });
/** The server opens today; its first player comes at once. */
function start(...rows: [id: number, more: Partial<ActivityOpen>][]): number {
  // A fresh object, so open adds its rows there and calendar keeps the real ones.
  tab.activityOpen = {};
  for (const [id, more] of rows) open(id, more);
  game = new Game(new Clock(() => Date.UTC(2027, 0, 6, 4)), memoryStore());
  return game.enter("first");
}
const tomorrow = (days = 1) => game.clock.shift(1000 * DAY * days);
const act = (id: number) => game.read(id).data.act;
const runs = (id: number) => act(id).open.map(({ openId }) => openId);
const letters = (id: number) =>
  game
    .read(id)
    .own.mails.filter((letter) => letter.id === 22)
    .map(({ attach }) => attach);
const ask = (id: number, method: string, request: object): number =>
  game.answer(id, rpcMap[method]!, { ...request, head: { sn: ++sn, guide: 9 } }).result.code!;

beforeEach(() => {
  debug.activities = {
    [LOGINS]: {
      part: "login",
      first: ({ openId }) => ({ openId, login: 0, ids: [] }),
      // With 5 logins and 1 id taken, 4 gold are due.
      due: ({ login, ids }) => (login > ids.length ? [[GOLD, login - ids.length]] : []),
      isFinished: ({ ids }) => ids.length === 2,
    },
  };
});
afterEach(() => {
  delete debug.activities;
  tab.activityOpen = calendar;
});

test("days are those of the server or of the account; what has no end stays, and what comes again has another number", () => {
  const first = start([1, { day: 2, every: 3 }], [2, { of: "account" }], [3, { day: 3, lasts: undefined }]);
  const second: number[] = [];
  const seen = Array.from({ length: 6 }, (_, day) => {
    // Enters on the server's fourth day, when row 2, counted from the account, is over for the
    // first player but new for this one.
    if (day === 3) second.push(game.enter("second"));
    const now = [first, ...second].map(runs);
    tomorrow();
    return now;
  });
  expect(seen).toEqual([
    [[2]],
    [[1, 2]],
    [[1, 3]],
    [[3], [2, 3]],
    [
      [101, 3],
      [101, 2, 3],
    ],
    [
      [101, 3],
      [101, 3],
    ],
  ]);
  // The loop ended on day 7, so this is day 8: row 1 opens on days 2, 5 and 8, and each return
  // adds 100 to its number.
  tomorrow();
  // endT is the last second that still belongs to the run, hence the 1.
  const lengths = act(first).open.map(({ startT, endT }) => (endT - startT + 1) / DAY);
  expect([runs(first), lengths[0], lengths[1]! > 3650]).toEqual([[201, 3], 2, true]);
});

test("a record comes and goes with its run; what was not taken comes by letter, once, however late", () => {
  const id = start([4, { acType: LOGINS, every: 4 }]);
  const change = (by: (call: Call) => void) => game.change(id, by);
  change(({ player }) => void Object.assign(player.act.login[0]!, { login: 5, ids: [1] }));
  tomorrow();
  expect([act(id).login, letters(id)]).toEqual([[{ openId: 4, login: 5, ids: [1] }], []]);
  // Now it is day 5, when the run that began on day 1 comes again as 104. The old record owed 5 -
  // 1 = 4 gold.
  tomorrow(3);
  change(() => {});
  game.arrive(id);
  expect([act(id).login, letters(id)]).toEqual([[{ openId: 104, login: 1, ids: [] }], [[{ id: GOLD, count: 4 }]]]);
});

test("who has finished early has no tab any more, and does not begin anew", () => {
  const id = start([5, { acType: LOGINS, lasts: undefined }]);
  game.change(id, ({ player }) => void Object.assign(player.act.login[0]!, { login: 2, ids: [1, 2] }));
  expect(runs(id)).toEqual([5]);
  for (let day = 0; day < 3; day++) {
    tomorrow();
    game.arrive(id);
    // The tab is gone but the record stays, and nothing is due, as 2 logins less 2 ids is 0.
    expect([runs(id), act(id).login.length, letters(id)]).toEqual([[], 1, []]);
  }
});

test("a new row reaches whoever was here today, with what the day brings", () => {
  const id = start();
  game.arrive(id);
  // Added after today's first arrival; the second arrival on the same day must still bring it.
  open(3, { ...calendar[3], stageLimit: 0 });
  game.arrive(id);
  expect(runs(id)).toEqual([3]);
  const claim = () => ask(id, "ActMonthSign.TakeDayReward", { openId: 3 });
  expect([claim(), claim()]).toEqual([RET.Success, RET.Refused]);
  tomorrow();
  game.arrive(id);
  expect([claim(), claim()]).toEqual([RET.Success, RET.Refused]);
});

test("who was not far enough to see it hears nothing of its end", () => {
  const id = start([4, { acType: LOGINS, stageLimit: firstStage + 5 }]);
  // The record is there even below the stage limit; by the rule of due it would owe 5 gold.
  game.change(id, ({ player }) => void Object.assign(player.act.login[0]!, { login: 5 }));
  tomorrow(2);
  game.arrive(id);
  expect([act(id).login, letters(id)]).toEqual([[], []]);
});

test("tasks count while their run lasts; a claim after the end is told so, and the letter brings it", () => {
  const id = start([6, { ...calendar[6], day: 2, lasts: 1, every: undefined }]);
  const [, , , , wins] = tab.activity[250]!.task!;
  const claim = () => ask(id, "ActNormal.TakeReward", { openId: 6, id: wins });
  const win = (times: number) => game.change(id, (call) => did(call, TaskCond.WinStage, times));
  game.change(id, ({ player }) => {
    player.battle.stageId = firstStage + 27;
  });
  // Still day 1, before the run opens: these wins don't make the task claimable on day 2.
  win(10);
  expect(claim()).toBe(RET.ActivityOver);
  tomorrow();
  expect(claim()).toBe(RET.Refused);
  win(30);
  const drills = () => game.read(id).data.bag.items.find((item) => item.id === CHOCO_DRILL)?.count;
  expect([claim(), claim()]).toEqual([RET.Success, RET.Refused]);
  tomorrow();
  expect(claim()).toBe(RET.ActivityOver);
  expect(letters(id)).toEqual([[{ id: CHOCO_DRILL, count: 8 }]]);
  // The bag has only the 5 from the claim; the letter's 8 are not in it yet.
  expect(drills()).toBe(5);
});
