import { beforeEach, expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import type { TaskContent } from "#content/tables/pve/taskContent";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap } from "#testing";
import { play } from "../../server/testing/play";
import { TapResult } from "./taskState";

const model = () => getModel("TaskModel");
const task = (id: number, row: Partial<TaskContent>): TaskContent => ({
  id,
  type: 3,
  cd: [[1, 1]],
  sb: 3,
  rank: 1,
  aw: [[1, 1]],
  des: "",
  ...row,
});
const use = (...rows: TaskContent[]) =>
  fillTab({ taskContent: { rows: Object.fromEntries(rows.map((row) => [row.id, row])) } });
const job = (id: number, prog: number, hasTake = false) => ({
  id,
  progs: [{ type: 1, prog, hasTake: false }],
  hasTake,
  exTimes: 0,
});
const ids = (rows: readonly TaskContent[]) => rows.map(({ id }) => id);

beforeEach(() => {
  play((call) => {
    call.player.battle.stageId = 70110;
  });
});

test("the main line's task is the first that can be claimed, then by rank; claimed ones make room for what follows", () => {
  use(
    task(1, {}),
    task(2, { rank: 2 }),
    task(3, { ul: [1, 1] }),
    task(4, { ul: [3, 70111], rank: 0 }),
    task(5, { ul: [4, 1], rank: 0 }),
  );
  model().setMajorData({ jobs: [job(1, 1), job(2, 3)] });
  expect(model().getMainCfg()?.id).toBe(2);
  model().updateMajorData({ jobs: [job(2, 3, true)] });
  expect([model().getMainCfg()?.id, model().getMainRed()]).toEqual([1, false]);
  model().updateMajorData({ jobs: [job(1, 9, true)] });
  expect(model().getMainCfg()?.id).toBe(3);
  expect(model().getTaskProgress(tab.taskContent[1]!)).toEqual([3, 3, 1]);
});

test("a task that came to the main line later has its turn at its own place, also for whoever is further", () => {
  const after = (...claimed: number[]) => {
    model().setMajorData({ jobs: claimed.map((id) => job(id, 99, true)) });
    return model().getMainCfg()?.id;
  };
  const first = [3001, 3002, 3003, 3004, 3005, 3006];
  expect([after(...first), after(...first, 3034), after(...first, 3007), after(...first, 3007, 3034)]).toEqual([
    3034, 3007, 3034, 3008,
  ]);
});

test("of each chain the last open step is shown, also once everything is claimed", () => {
  const step = (id: number, before?: number) => task(id, { type: 2, chain: 7, ul: before ? [1, before] : undefined });
  use(step(11), step(12, 11), step(13, 12));
  const after = (...jobs: ReturnType<typeof job>[]) => {
    model().setAchieveData({ jobs });
    return ids(model().getAchvCfg());
  };
  expect([after(), after(job(11, 3, true)), after(job(11, 3, true), job(12, 3, true), job(13, 3, true))]).toEqual([
    [11],
    [12],
    [13],
  ]);
});

test("a finished task is news once; what was finished before the login, or is claimed by now, is none", () => {
  use(task(21, {}), task(22, {}), task(23, { type: 2 }), task(24, {}));
  model().setMajorData({ jobs: [job(21, 3)] });
  model().setAchieveData({ jobs: [] });
  model().updateMajorData({ jobs: [job(21, 3), job(22, 3)] });
  model().updateMajorData({ jobs: [job(22, 3), job(24, 3)] });
  model().updateMajorData({ jobs: [job(24, 3, true)] });
  model().updateAchieveData({ jobs: [job(23, 3, true)] });
  expect(ids(model().getMainTipsArray())).toEqual([22, 23]);
  expect(ids(model().finishTip())).toEqual([23]);
});

test("taps on the street count here, and the last one is told", () => {
  use(task(1, { cd: [[17, 3]] }));
  model().setMajorData({ jobs: [] });
  const { Counted, Completed, DoneBefore } = TapResult;
  const taps = Array.from({ length: 4 }, () => model().setSpecialCondType17());
  expect(taps).toEqual([Counted, Counted, Completed, DoneBefore]);
  // Refused, the last one is told again.
  model().takeBackTap(tab.taskContent[1]!);
  expect(model().setSpecialCondType17()).toBe(Completed);
  // After a new start the others are still counted.
  model().setMajorData({ jobs: [] });
  expect([model().getTaskProgress(tab.taskContent[1]!)[0], model().setSpecialCondType17()]).toEqual([2, Completed]);
});

test("a day's counters grow and are not reset by what leaves them out", () => {
  use(task(1, { type: 1 }));
  const { taskDailyAward } = tab;
  const state = (id: number) => model().getDayState(id, taskDailyAward[id]!);
  model().setDayData({ day: { dayAct: 40, weekAct: 0, dayIds: [1], weekIds: [] } });
  expect([state(1), state(2), state(3)]).toEqual([3, 0, 1]);
  model().updateDayData({ day: { dayAct: 0, weekAct: 1000, dayIds: [2], weekIds: [] } });
  expect([state(1), state(2), model().getDayRed()]).toEqual([3, 3, true]);
});

test("one tap takes what is done and the chests that it fills, and shows one receipt", async () => {
  const daily = Object.values(tab.taskContent).find((row) => row!.type === 1 && row!.jf === 20)!;
  play((call) => {
    call.player.battle.stageId = 70136;
    call.player.day.tasks.jobs = [job(daily.id, 100)];
    call.player.day.day.weekAct = 90;
  });
  const { ui } = await openScreen("TaskDialog", undefined);
  tap(ui.all);
  expect([model().dailyData, model().getDayRed()]).toEqual([
    { dayAct: 20, weekAct: 110, dayIds: [1], weekIds: [1] },
    false,
  ]);
  const receipt = await vi.waitFor(() => {
    const top = ViewManager.Instance().getCurDialog();
    expect(top?.className).toBe("GetReward");
    return top!;
  });
  const items = (receipt.inData as { rewardData: { id: number }[] }).rewardData.map(({ id }) => id);
  expect(items).toEqual([...new Set(items)]);
  expect(items.length).toBeGreaterThan(1);
});

test("of the feats one tap takes every step that is done", async () => {
  play((call) => {
    call.player.battle.stageId = 70136;
  });
  const { ui } = await openScreen("TaskDialog", { index: 2 });
  expect([
    model().getAchvRed(),
    model()
      .getAchvCfg()
      .some(({ id }) => id === 2001),
  ]).toEqual([true, true]);
  tap(ui.all);
  expect([
    model().getAchvRed(),
    model()
      .getAchvCfg()
      .some(({ id }) => id === 2004),
  ]).toEqual([false, true]);
});
