/*
 * Checks delayed calls, timers on server time, queued tasks and the making of cells in portions,
 * all without real waiting. `pass` moves the test clock by sixtieths of a second and runs a frame
 * after each step; what was due then stands in `ran`, and what failed in `errors`. The tests share
 * one schedule, so it is cleared before each of them.
 */
import { beforeEach, expect, test } from "vitest";
import { testPlatform } from "#engine/platform/none";
import { GeneratorManager } from "./GeneratorManager";
import { ScheduleManager } from "./ScheduleManager";
import { TaskMgr } from "./TaskMgr";
import { errors, pass } from "./testTools";

const schedule = ScheduleManager.Instance();
const owner = {};
let ran: string[] = [];
const note = (what: string) => () => void ran.push(what);
beforeEach(() => {
  schedule.Clear();
  ran = [];
  errors.length = 0;
});

test("delayed calls repeat as often as asked, one to a key and owner", () => {
  schedule.DelayCall(100, owner, note("twice"), 2);
  schedule.DelayCall(100, owner, note("for ever"));
  schedule.DelayCall(50, owner, note("replaced"), 1, "key");
  schedule.DelayCall(150, owner, note("keyed"), 1, "key");
  schedule.DelayCall(150, {}, note("somebody else's"), 1, "key");
  pass(80);
  // About 83 ms have gone by: the 50 ms call would have run, had the later one with its key and
  // owner not replaced it.
  expect(ran).toEqual([]);
  pass(370);
  expect(ran.sort()).toEqual([...Array(4).fill("for ever"), "keyed", "somebody else's", "twice", "twice"].sort());
  schedule.DeleteDelayCallByKey("key");
  schedule.CleanDelayCall(owner);
  expect(schedule.waiting).toEqual([]);
});

test("a call may end its owner, ask for the next one, or fail, and the frame goes on", () => {
  // Ends the owner in the very frame in which its next call is due too; that one must not run any
  // more.
  schedule.DelayCall(10, owner, () => schedule.CleanDelayCall(owner), 1);
  schedule.DelayCall(10, owner, note("of a screen that is gone"), 1);
  const again = () => {
    ran.push("again");
    schedule.DelayCall(0, again, again, 1);
  };
  schedule.DelayCall(0, again, again, 1);
  schedule.DelayCall(10, {}, () => JSON.parse("no"), 1);
  schedule.DelayCall(10, {}, note("last"), 1);
  pass(50);
  // 50 ms make three frames. A call booked without delay during a frame waits for the next, so
  // "again" comes once a frame.
  expect(ran).toEqual(["again", "last", "again", "again"]);
  expect(errors.length).toBe(1);
});

test("timers run on the first second at which the server's time has come, one a moment and owner", () => {
  let now = 1000;
  schedule.serverTime = () => now;
  schedule.AddTimer(1002, owner, note("replaced"));
  schedule.AddTimer(1002, owner, note("due"));
  schedule.AddTimer(900, owner, note("past"));
  schedule.AddTimer(2000, owner, note("later"));
  pass(1020);
  expect(ran).toEqual(["past"]);
  // The clock jumps over 1002. The timer still runs, because a moment that has passed counts as
  // come.
  now = 1003;
  pass(2000);
  expect(ran).toEqual(["past", "due"]);
  const again = () => {
    ran.push("again");
    schedule.AddTimer(now, owner, again);
  };
  schedule.AddTimer(now, owner, again);
  pass(2000);
  expect(ran.slice(2)).toEqual(["again", "again"]);
  schedule.CleanTimers(owner);
  expect(schedule.waiting).toEqual([]);
});

test("tasks run one after another, the important ones first; one that fails or goes on twice stops nobody", () => {
  const tasks = new TaskMgr();
  let finish = () => {};
  tasks.addTask((next) => {
    ran.push("first");
    next();
    next();
  });
  tasks.addTask((next) => {
    ran.push("waits");
    finish = next;
  });
  tasks.addTask(() => JSON.parse("no"), 5);
  tasks.addTask(note("dropped"));
  tasks.emitTasks();
  tasks.emitTasks();
  // The failing task was added after "waits", yet its error is there while "waits" holds the
  // queue: its 5 put it ahead. Had the second `next()` counted, "dropped" would have run.
  expect([ran, errors.length]).toEqual([["first", "waits"], 1]);
  tasks.clearTasks();
  finish();
  tasks.addTask(note("begins anew"));
  tasks.emitTasks();
  expect(ran).toEqual(["first", "waits", "begins anew"]);
});

test("many cells are made in order, as many a frame as its time allows, until their owner goes", () => {
  const made: number[] = [];
  const slow = (i: number, items: readonly string[]) => {
    expect(items[i]).toBe("abcdefgh"[i]);
    made.push(i);
    // A cell costs 0.6 ms of test time, so two make 1.2 ms and the third waits for the next frame.
    testPlatform().pass(0.6);
  };
  GeneratorManager.Instance().framingLoad([..."abcdefgh"], slow, 16, owner);
  expect(made).toEqual([0, 1]);
  pass(16);
  expect(made).toEqual([0, 1, 2, 3]);
  schedule.CleanDelayCall(owner);
  pass(100);
  expect(made.length).toBe(4);
});
