/*
 * Fights battles without a screen: a loop moves the test platform's clock, runs the schedule and
 * calls Update until the END callback has set a result. The check string is the main measure, as
 * one record with one seed must give the same string at both frame rates, when skipped and when
 * replayed. Other tests make the logic throw, or destroy the battle in its own END callback, and
 * look at what still happens afterwards. pace.rate and crossCheck.on are shared between tests, so
 * both are put back after use.
 */
import { afterEach, beforeAll, describe, expect, type Mock, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { pace } from "#engine/frames";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { ScheduleManager } from "#main/ScheduleManager";
import { cases, mainLine, record } from "../../../tools/battles/cases";
import { ServerReplayManager } from "../replay/ServerReplayManager";
import { BattleEvent, BattleMode } from "../sim/enums";
import type { BattleResultRecord } from "../sim/types";
import { BattleInstance } from "./BattleInstance";
import { BattleReplayManager } from "./BattleReplayManager";
import { checkBattleResultWithReplay, crossCheck } from "./crossCheck";
import "./modes";

beforeAll(() => {
  fillTab(tables);
  setPlatform(testPlatform());
  ScheduleManager.Create();
  vi.spyOn(console, "log").mockImplementation(() => {});
});
// A test that fails while the rate is 30 would otherwise hand that rate on to the next one.
afterEach(() => {
  pace.rate = 60;
});

/**
 * A frame is 16.7 ms at a rate of 60 and 33.3 ms at 30, so a second of frames is a second on the
 * clock at either rate. The clock moves before OnUpdate, which then sees the time of this frame.
 */
const frame = () => {
  testPlatform().pass(1000 / pace.rate);
  ScheduleManager.Instance().OnUpdate();
};

/** Plays a case's battle in an instance, as a screen does, until it reports its end. */
function play(name: string, seed: number, during: (battle: BattleInstance, frames: number) => void = () => {}) {
  const battle = BattleInstance.Create(cases[name]!.mode);
  let ended: BattleResultRecord | undefined;
  const rounds: number[] = [];
  battle.SetBattleCallback(BattleEvent.BEGIN, () => rounds.push(battle.GetLogicTick()));
  battle.SetBattleCallback(BattleEvent.END, (win, result) => {
    // An end without a result must still set `ended`, or the loop below would go on to its limit.
    // The substitute has no check string, so a test that expects one fails.
    ended = result ?? { win, battleTime: 0, totalTime: 0 };
  });
  battle.Init(record(name, seed));
  expect(battle.inited).toBe(true);
  for (let frames = 0; !ended; frames++) {
    // 20,000 frames are about 333 s at a rate of 60, and twice that at 30.
    if (frames > 20_000) throw new Error("the battle does not end");
    // Called before the frame's update: with `frames` at 0, nothing of the battle has run yet.
    during(battle, frames);
    frame();
    battle.Update();
  }
  const frames = battle.GetBattleFrames();
  battle.destroy();
  return { result: ended, frames, rounds: rounds.length };
}

/** Acts once the battle has come so far, in ms. */
const hands = (more: [at: number, act: (battle: BattleInstance) => void][] = []) => {
  // Only the first entry is ever looked at, so the list must be in order of time, and `more` may
  // not begin before 5000. One battle uses the list up, so each play needs a new hands().
  const acts: typeof more = [
    [0, (battle) => battle.SetAutoBattle(battle.mode !== BattleMode.Tower)],
    [900, (battle) => battle.OnTouchStart(20.5, 40.1)],
    // What plays itself takes no orders.
    [
      5000,
      (battle) => void (battle.getPlayerSkills()[0] && !battle.battleInfo!.mrzd && battle.addCastPlayerSkill(0, 1)),
    ],
    ...more,
  ];
  return (battle: BattleInstance) => {
    // An act comes at the first look at or after its time: with ticks of 34 ms, the touch set for
    // 900 comes at 918. It leaves the list before it runs, so it runs once.
    while (acts[0] && battle.GetLogicTick() >= acts[0][0]) acts.shift()![1](battle);
  };
};

test.each(["arena", "tower", "gold", "kpi", "chapter", "guildBoss", "exploration", "hiring", "duel"])(
  "shown at either frame rate, skipped and replayed, a battle ends alike: %s",
  (name) => {
    for (const seed of [1, 2, 3]) {
      const shown = play(name, seed, hands());
      pace.rate = 30;
      const slow = play(name, seed, hands());
      pace.rate = 60;
      // By 6000 the acts at 0, 900 and 5000 have been given, so the skipped battle has had the
      // same orders as the shown one.
      const skipped = play(name, seed, hands([[6000, (battle) => battle.Skip()]]));
      // The replay has no hands: the orders reach it through the frames of the shown battle. Each
      // run gets a new record, as a battle may go on with the one it was given.
      const replayed = new ServerReplayManager().Replay({ info: record(name, seed), frames: shown.frames });
      const { check } = shown.result;
      // Without this, runs that all lack a check string would count as alike.
      expect(check).toMatch(/^win: /);
      expect([slow.result.check, skipped.result.check]).toEqual([check, check]);
      expect(replayed).toMatchObject({ code: 1, result: { check } });
    }
  },
);

test("a tap fires one shot, however short it is; a held finger goes on", () => {
  const battle = BattleInstance.Create(BattleMode.Mainline);
  battle.Init(mainLine(70110));
  const shots = () => [...battle.GetBattleFrames().cannon.values()];
  const seconds = (n: number) => {
    // No clock is moved here: a battle counts the calls of Update, and pace.rate calls make a
    // second.
    for (let i = 0; i < n * pace.rate; i++) battle.Update();
  };
  seconds(1);
  battle.OnTouchStart(10, 20);
  // Down and up fall between two updates, so no tick sees the finger held, and the shot must come
  // all the same.
  battle.OnTouchEnd();
  seconds(5);
  expect(shots()).toEqual([{ x: 10, y: 20 }]);
  battle.OnTouchStart(12, 30);
  seconds(5);
  battle.OnTouchEnd();
  const held = shots().length;
  seconds(5);
  // The count includes the shot of the tap, so the held finger has fired at least three.
  expect(held).toBeGreaterThan(3);
  expect(shots()).toHaveLength(held);
  battle.destroy();
});

test("a match sends its result once, after two or three rounds", () => {
  const matches = [1, 2, 3, 4, 5, 6].map((seed) =>
    play("duel", seed, (battle, frames) => {
      // Set once, before the first frame; the speed must outlive the clearing between rounds.
      if (!frames) battle.SetBattleSpeed(2);
      // Also in the rounds that follow.
      expect(battle.GetBattleSpeed()).toBe(2);
    }),
  );
  for (const { result, rounds } of matches) {
    expect(result.rounds).toHaveLength(rounds);
    // Whoever wins the match has won exactly two rounds, whether it ended 2:0 or 2:1.
    expect(result.rounds!.filter(({ win }) => win === result.win)).toHaveLength(2);
  }
  // The six seeds must bring both lengths, or one of them would go untested.
  expect(new Set(matches.map(({ rounds }) => rounds))).toEqual(new Set([2, 3]));
});

describe("pace", () => {
  /** Battle time after a second of frames. */
  const second = (battle: BattleInstance) => {
    const before = battle.GetLogicTick();
    for (let i = 0; i < pace.rate; i++) battle.Update();
    return battle.GetLogicTick() - before;
  };
  // Speed 2 has more ticks than speed 1, and speeds 3 and 4 have longer ones: 20 * 34 = 680 ms,
  // then 1020, 1530 and 2040. At 30 ticks a second, a rate of 30 runs one tick in each frame and a
  // rate of 60 one in every second frame.
  test.each([
    [1, 20 * 34],
    [2, 30 * 34],
    [3, 30 * 51],
    [4, 30 * 68],
  ])("speed %i runs %i ms of battle a second, at both frame rates", (speed, ms) => {
    const battle = BattleInstance.Create(BattleMode.Mainline);
    battle.Init(mainLine(70110));
    battle.SetBattleSpeed(speed);
    expect(second(battle)).toBe(ms);
    pace.rate = 30;
    expect(second(battle)).toBe(ms);
    battle.destroy();
  });
});

describe("when something goes wrong", () => {
  const begun = () => {
    const battle = BattleInstance.Create(BattleMode.Tower);
    battle.Init(record("tower", 1));
    return battle;
  };
  const breakOnce = (battle: BattleInstance) => {
    // Swallows one report only; a further error would still be printed.
    vi.spyOn(console, "error").mockImplementationOnce(() => {});
    vi.spyOn(battle.logic, "Update").mockImplementationOnce(() => {
      throw new Error("a fault");
    });
    // At 20 ticks a second, six frames at a rate of 60 hold two ticks, enough to reach the one
    // that throws.
    for (let i = 0; i < 6; i++) battle.Update();
  };

  test("a battle holds until the next tap; the second time it is given up", () => {
    const battle = begun();
    battle.onBroken = vi.fn();
    breakOnce(battle);
    const held = battle.GetLogicTick();
    for (let i = 0; i < 6; i++) battle.Update();
    expect(battle.GetLogicTick()).toBe(held);
    // A question to the player holds it, too: the tap that answers is no order to go on.
    battle.SetPauseBattle(true);
    battle.Resume();
    for (let i = 0; i < 6; i++) battle.Update();
    expect(battle.GetLogicTick()).toBe(held);
    // The end of the pause is enough: no second Resume is needed.
    battle.SetPauseBattle(false);
    for (let i = 0; i < 6; i++) battle.Update();
    expect(battle.GetLogicTick()).toBeGreaterThan(held);
    expect(battle.onBroken).not.toHaveBeenCalled();
    breakOnce(battle);
    expect(battle.onBroken).toHaveBeenCalledOnce();
    battle.destroy();
  });

  test("a battle whose end can't be told is given up", () => {
    const battle = begun();
    battle.onBroken = vi.fn();
    vi.spyOn(console, "error").mockImplementationOnce(() => {});
    // The fault strikes while the result is put together. One is enough to give the battle up
    // here, where a fault in a tick takes two.
    vi.spyOn(battle.logic, "GetDamageString").mockImplementationOnce(() => {
      throw new Error("a fault");
    });
    battle.Skip();
    battle.Update();
    expect(battle.onBroken).toHaveBeenCalledOnce();
    battle.destroy();
  });

  test("who skips a battle that a fault holds sees its end", () => {
    const battle = begun();
    breakOnce(battle);
    battle.Skip();
    battle.Update();
    expect(battle.over).toBe(true);
    battle.destroy();
  });

  test.each(["skipped", "fought"])("nothing runs on in a battle that its screen destroyed at the end: %s", (how) => {
    const battle = begun();
    const late: Mock[] = [];
    const onEnd = vi.fn(() => {
      battle.destroy();
      const { logic, render } = battle;
      // The spies are set after destroy, so what destroy itself calls is not counted, only what
      // comes later.
      late.push(vi.spyOn(logic, "Clear"), vi.spyOn(render, "Update"), vi.spyOn(render, "OnBattleEnd"));
    });
    battle.SetBattleCallback(BattleEvent.END, onEnd);
    if (how === "skipped") battle.Skip();
    else battle.SetSurrender(true);
    for (let i = 0; i < 6; i++) battle.Update();
    // Had onEnd not run, `late` would be empty and the next check would pass without having tested
    // anything.
    expect(onEnd).toHaveBeenCalledOnce();
    expect(late.flatMap((call) => call.mock.calls)).toEqual([]);
    expect(ScheduleManager.Instance().waiting).toEqual([]);
  });
});

test("replays share a little of each frame, and one that can't run ends alone", () => {
  const manager = new BattleReplayManager();
  const done = vi.fn();
  const { win, check } = play("arena", 1).result;
  // Every look at the clock takes a millisecond.
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  const now = vi.spyOn(testPlatform(), "now").mockImplementation(() => now.mock.calls.length);
  for (const server of [record("arena", 1), { ...record("tower", 1), stageId: -1 }, record("arena", 1)])
    manager.Replay(server, true, done);
  // The one with stage -1 has ended inside Replay, before any OnUpdate; the two others still wait.
  expect(done.mock.calls).toEqual([[false, undefined, expect.any(Number)]]);
  while (done.mock.calls.length < 3) {
    const before = now.mock.calls.length;
    manager.OnUpdate();
    // With a clock that gains 1 ms at each look, this keeps a frame's share below 12 ms.
    expect(now.mock.calls.length - before).toBeLessThan(12);
  }
  now.mockRestore();
  const same = [win, expect.objectContaining({ check }), expect.any(Number)];
  expect(done.mock.calls.slice(1)).toEqual([same, same]);
});

test("the developers' cross-check looks at the server's own result, too", () => {
  // The cross-check takes its manager from Instance(), so a separate one made with `new` would not
  // do here.
  const manager = BattleReplayManager.Create();
  const warned = vi.spyOn(console, "warn").mockImplementation(() => {});
  const { result, frames } = play("tower", 1);
  crossCheck.on = true;
  // The first pass gives the server's result as equal, the second with another check string. The
  // local replays agree in both, so only the server's entry can differ.
  const warnings = [result, { ...result, check: "win: true tick: 1 " }].map((theirs) => {
    warned.mockClear();
    checkBattleResultWithReplay(record("tower", 1), result, frames, theirs);
    // The replays advance only in OnUpdate, and the second starts when the first is done.
    for (let i = 0; i < 5000; i++) manager.OnUpdate();
    return warned.mock.calls.length;
  });
  crossCheck.on = false;
  warned.mockRestore();
  // What differs, and its text.
  expect(warnings).toEqual([0, 2]);
});

test("a replay leaves the record of a match as it is: the one that runs may go on with it", () => {
  const match = record("duel", 1);
  const manager = new BattleReplayManager();
  manager.Replay(match, true, vi.fn());
  manager.OnUpdate();
  // A new record of the same seed shows what the match looked like before the replay.
  expect(match).toEqual(record("duel", 1));
});
