// Five weeks of events. Two players do the same on the same days; one takes every gift at once, the other never does.
import { expect, test } from "vitest";
import { CANDY, TIP } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { daysOfTasks, partyGifts } from "../GamePlay/activities/party/partyRules";
import { jarGifts, jarOf } from "../GamePlay/activities/points/pointRules";
import { days as slices } from "../GamePlay/activities/week/weekRules";
import { Clock } from "./Clock";
import { did } from "./features/tasks";
import { Game } from "./Game";
import type { Run } from "./runs";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const [HOUR, DAY, WEEKS] = [3600, 86_400, 36];
const clock = new Clock(() => 1000 * now);
/** The day after the last one is the first of a month. */
const first = new Clock().read("2027-03-26");
let now = first + 10 * HOUR;
const game = new Game(clock, memoryStore());
const [takes, waits] = ["takes", "waits"].map((name) => game.enter(name)) as [number, number];
let sn = 0;

const data = (id: number) => game.read(id).data;
const ask = (id: number, name: string, request: object): boolean =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } }).result.code === RET.Success;

/** By the type of an activity: all that can be asked for while it runs. */
const gifts: { [acType: number]: (run: Run) => [request: string, fields: object][] } = {
  1: ({ actId }) => tab.activity[actId]!.task!.map((id) => ["ActNormal.TakeReward", { id }]),
  9: () => [
    ["ActMonthSign.TakeDayReward", {}],
    ...[1, 2, 3, 4, 5].map((id): [string, object] => ["ActMonthSign.TakeReward", { id, index: 0 }]),
  ],
  12: () => [
    ...daysOfTasks()
      .flat()
      .map((taskId): [string, object] => ["Carnival.GetDailyReward", { taskId }]),
    ...partyGifts().map(({ id }): [string, object] => ["Carnival.GetStageReward", { stageId: id }]),
  ],
  14: ({ actId }) => tab.activity[tab.ssrMain[actId]!.taskId]!.task!.map((id) => ["TimeLimitDraw.FinishTask", { id }]),
  18: () => [1, 2, 3, 4, 5, 6, 7].map((day) => ["ActSign.Sign", { day }]),
  21: () => [
    ...jarOf().actTask.map((taskId): [string, object] => ["ActScore.GetDailyReward", { taskId }]),
    ...jarGifts().map(({ id }): [string, object] => ["ActScore.GetStageReward", { stageId: id }]),
  ],
  23: () => [["DsfAct.TakeReward", {}]],
};
/** How often something was granted, by request. */
const granted: { [request: string]: number } = {};
function takeAll(id: number): void {
  // What lies behind a fund never ends, and so is never paid by letter.
  for (const run of data(id).act.open.filter(({ area }) => area < 4))
    for (const [request, fields] of gifts[run.acType]?.(run) ?? []) {
      const once = { openId: run.openId, ...fields };
      if (!ask(id, request, once)) continue;
      granted[request] = (granted[request] ?? 0) + 1;
      expect(ask(id, request, once), `${request} ${JSON.stringify(once)} a second time`).toBe(false);
    }
}
/** The pizza waits for whoever eats it: no letter ever brings a slice. */
function eat(id: number): void {
  const [week] = data(id).act.login;
  for (const day of slices)
    if (week)
      ask(id, `ActLogin.${tab.wcGift[day]!.giftType ? "TakeIndexReward" : "TakeReward"}`, {
        openId: 2,
        id: day,
        index: 0,
      });
}

/** All that a player has, and what lies in letters. */
function owned(id: number): { [item: number]: number } {
  const { data, own } = game.read(id);
  const all: { [item: number]: number } = {};
  const add = (item: number, count: number) => {
    all[item] = (all[item] ?? 0) + count;
  };
  for (const { id, count } of [...data.bag.items, ...own.mails.flatMap(({ attach }) => attach)]) add(id, count);
  for (const hero of Object.keys(data.heroes.hero)) add(Number(hero), 1);
  return Object.fromEntries(Object.entries(all).filter(([, count]) => count));
}

/** Both are away then: in the middle of the chocolate, and when the first group leaves. */
const away = new Set([12, 13, 22, 23]);
const WORK = new Map([
  [12, "party"],
  [14, "guest"],
  [19, "chocolate"],
  [1, "chocolate"],
  [21, "points"],
]);

test("every gift comes once, by tap or by letter, and there is always something on", () => {
  for (const id of [takes, waits])
    game.change(id, ({ player }) => {
      player.battle.stageId = firstStage + 40;
    });
  for (let day = 1; day <= WEEKS; day++) {
    now = first + (day - 1) * DAY + 10 * HOUR;
    game.catchUp();
    if (away.has(day)) continue;
    for (const id of [takes, waits]) {
      game.arrive(id);
      for (const kind of Object.values(TaskCond))
        if (kind !== TaskCond.Here && kind !== TaskCond.Minutes) game.change(id, (call) => did(call, kind, 100));
    }
    now += HOUR;
    for (const id of [takes, waits]) eat(id);
    takeAll(takes);
    for (const id of [takes, waits]) game.leave(id);

    const { open } = data(takes).act;
    // The shops have pages of their own.
    const tabs = open.filter(({ area, actId }) => area === 2 && !(actId >= 252 && actId < 300));
    // Those behind a fund ask for nothing of their own.
    const work = new Set(open.flatMap(({ area, acType }) => (area < 4 ? (WORK.get(acType) ?? []) : [])));
    if (day >= 3) expect(tabs.length + work.size, `day ${day}`).toBeGreaterThan(0);
    expect([tabs.length <= 4, work.size <= 2], `day ${day}: ${tabs.map(({ actId }) => actId)}`).toEqual([true, true]);
  }
  now = first + WEEKS * DAY + HOUR;
  game.catchUp();
  for (const id of [takes, waits]) game.arrive(id);
  // One letter brings both what they reached in the season, which nobody claims here.
  const [taken, waited] = [takes, waits].map((id) => game.read(id).own.mails.filter(({ attach }) => attach.length));
  expect([taken!.length, waited!.length > 10]).toEqual([1, true]);
  expect(owned(waits)).toEqual(owned(takes));
  expect(owned(takes)[CANDY] ?? owned(takes)[TIP]).toBe(undefined);
  // Whoever comes by has it all, but for what only the days away would have brought.
  expect(granted).toMatchObject({
    "Carnival.GetDailyReward": 42,
    "Carnival.GetStageReward": 8,
    "ActScore.GetStageReward": 5,
    "DsfAct.TakeReward": 1,
  });
}, 60_000);
