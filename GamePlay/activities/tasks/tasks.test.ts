/*
 * Checks the rules for tasks first as plain functions, then through the models that use them. The
 * tables of cases feed `taskView` and `isShown` with one base row and one base player, each case
 * naming just what differs. The later tests put their own rows into `tab`, hand records to the
 * model as the server would, and read back jobs, red dots and progress.
 */
import { beforeEach, expect, test } from "vitest";
import { CHOCO_DRILL, GOLD } from "#content/items";
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import { TaskCond } from "#content/tables/pve/taskContent";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import type { ActNormal, ActOpen } from "#proto/gen/messages";
import { grant } from "../../../server/features/items";
import { play } from "../../../server/testing/play";
import { TaskStateType } from "../../pve/taskState";
import { isShown, minutesOnline, type TaskPlayer, taskView } from "./taskRules";

const model = () => getModel("ActivityNormalActModel");
/**
 * A full row with one step, 10 of kind 7; `more` overrides single fields.
 */
const row = (more: Partial<ActTask>): ActTask => ({
  id: 1,
  des: "",
  condition: [[7, 10]],
  progressM: 10,
  reward: [],
  sort: 1,
  ...more,
});
/**
 * The cases for visibility lie just beside these values, such as stage 70106 against 70105.
 */
const who: TaskPlayer = { stageId: 70105, lordLevel: 3, vipLevel: 1, loginDays: 4, minutes: 25 };
const { Available, Go, None, Received } = TaskStateType;

type Steps = [kind: number, prog: number, taken?: boolean][];
const both: Partial<ActTask> = {
  prgesCplx: [
    [7, 10],
    [8, 5],
  ],
};
// Each case gives changes to the row, steps as kind, progress and taken, whether the whole task
// was taken, and the expected state, shown and target. With two steps the first unfinished one
// decides: 9 of 10 shows even though the second step is done. A step taken alone already makes the
// task Received, while the numbers come from the next step, 2 of 5.
test.each<[string, Partial<ActTask>, Steps | undefined, taken: boolean, [TaskStateType, number, number]]>([
  ["nobody has begun", {}, undefined, false, [None, 0, 10]],
  ["that leads somewhere", { jump: 124 }, [[7, 4]], false, [Go, 4, 10]],
  ["done more than once", { jump: 124 }, [[7, 14]], false, [Available, 10, 10]],
  ["claimed", {}, [[7, 3]], true, [Received, 10, 10]],
  ["for minutes of today", { condition: [[TaskCond.Minutes, 20]], progressM: 20 }, [], false, [Available, 20, 20]],
  [
    "of two steps, at the first",
    both,
    [
      [7, 9],
      [8, 5],
    ],
    false,
    [None, 9, 10],
  ],
  [
    "of two steps, at the second",
    both,
    [
      [7, 10],
      [8, 1],
    ],
    false,
    [None, 1, 5],
  ],
  [
    "of two steps, both done",
    both,
    [
      [7, 10],
      [8, 6],
    ],
    false,
    [Available, 5, 5],
  ],
  [
    "whose first step was taken alone",
    both,
    [
      [7, 10, true],
      [8, 2],
    ],
    false,
    [Received, 2, 5],
  ],
])("a task %s", (_, more, steps, hasTake, [state, shown, target]) => {
  // Undefined steps stay undefined, so `taskView` gets no job at all; an empty list gives a job
  // without progress.
  const progs = steps?.map(([type, prog, hasTake = false]) => ({ type, prog, hasTake }));
  expect(taskView(row(more), progs && { hasTake, progs }, who)).toEqual({ state, shown, target });
});

// A lord level of 0 passes whatever `levelVis` asks, while the other three limits are compared as
// they are.
test.each<[Partial<ActTask>, Partial<TaskPlayer>, boolean]>([
  [{}, {}, true],
  [{ stageVis: 70106 }, {}, false],
  [{ levelVis: 4 }, {}, false],
  [{ levelVis: 4 }, { lordLevel: 0 }, true],
  [{ vipVis: 2 }, {}, false],
  [{ loginVis: 5 }, {}, false],
  [{ loginVis: 5 }, { loginDays: 5 }, true],
])("whom %j is for: %j", (more, now, shown) => expect(isShown(row(more), { ...who, ...now })).toBe(shown));

test("minutes are those of today, however long ago the player came", () => {
  const today = 100_000;
  const online = { onlineTime: 600, loginTime: today + 60 };
  // 600 seconds from before plus the 300 since login make 900, which is 15 minutes.
  expect(minutesOnline(online, today + 360, today)).toBe(15);
  // Login lies before today, so counting starts with the day: 360 seconds, 6 minutes.
  expect(minutesOnline({ loginTime: today - 200_000 }, today + 360, today)).toBe(6);
});

const DRILLS = { openId: 6, actId: 250 };
// Models are reset so that records and looked-at swaps of one test do not reach the next.
beforeEach(() => {
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
});

test("changes of tasks join those that are known; a new day brings all anew", () => {
  const record = (openId: number, ...ids: number[]) =>
    ({ openId, task: { jobs: ids.map((id) => ({ id, progs: [], hasTake: true })) } }) as unknown as ActNormal;
  const ids = (openId: number) =>
    model()
      .getActDataByOpenId(openId)
      ?.task?.jobs.map(({ id }) => id);
  model().setData([record(1, 1, 2), record(2, 5)]);
  // With `true` the records are changes: job 2 is in both and appears once, and a record without
  // tasks leaves the known ones alone.
  model().setData([record(1, 2, 3), { openId: 2 } as ActNormal], true);
  expect([ids(1), ids(2)]).toEqual([[1, 2, 3], [5]]);
  // Without it the list replaces everything, so run 2 is gone.
  model().setData([record(1, 4)]);
  expect([ids(1), ids(2)]).toEqual([[4], undefined]);
});

test("a swap calls while the player can pay for it, until it was looked at", () => {
  const { change } = play();
  // Builds the row anew each time, so a call with {} also takes back earlier changes.
  const swap = (more: Partial<ActTask>) =>
    Object.assign(tab.actTask, {
      1: row({ exchangeA: [[GOLD, 5]], exchangeB: [[CHOCO_DRILL, 1]], times: 2, ...more }),
    });
  Object.assign(tab.activity, { 99: { title: "", task: [1] } });
  const run = { openId: 1, actId: 99 };
  // Plays the server's record of how often the swap was made.
  const made = (exTimes: number) =>
    model().setData([{ openId: 1, task: { jobs: [{ id: 1, exTimes, progs: [] }] } } as unknown as ActNormal]);
  const red = () => model().checkLimitRechargeRed(run);
  made(1);
  swap({});
  expect(red()).toBe(false);
  change((call) => grant(call, [[GOLD, 5]]));
  made(1);
  expect(red()).toBe(true);
  swap({ stageVis: 99_999 });
  expect(red()).toBe(false);
  swap({});
  // Both of the 2 allowed swaps are made, so being able to pay no longer matters.
  made(2);
  expect(red()).toBe(false);
  // Without a limit the same 2 swaps do not stand in the way.
  swap({ times: undefined });
  expect(red()).toBe(true);
  model().lookAtSwaps(run);
  expect(red()).toBe(false);
});

test("what many have bought counts for the tasks behind the fund", () => {
  play();
  const [fund, gifts] = [30, 31];
  // Links the two runs: task 7 of the fund's activity names this row, and its `welfare` points to
  // run 31.
  Object.assign(tab.fundConfig, { 7: { welfare: gifts } });
  Object.assign(tab.activity, { 98: { title: "", task: [7] } });
  const open = [
    { openId: fund, actId: 98, acType: 5 },
    { openId: gifts, actId: DRILLS.actId, acType: 1 },
  ] as ActOpen[];
  getModel("ActivityModel").updateData({ open } as never);
  model().setData([{ openId: gifts, task: { jobs: [] } } as unknown as ActNormal]);
  model().setCheatBuyData({ openId: gifts, totalNum: 3 });
  const progress = () =>
    model()
      .getActDataByOpenId(gifts)!
      .task!.jobs.map(({ progs }) => progs[0]!.prog);
  // A total for the gifts' own run changes nothing; the one for the fund does.
  expect(progress()).toEqual([]);
  model().setCheatBuyData({ openId: fund, totalNum: 3 });
  // The record began without jobs, yet now each task of the activity has one, with the fund's
  // total of 3 as its progress.
  expect(progress()).toEqual(tab.activity[DRILLS.actId]!.task!.map(() => 3));
});
