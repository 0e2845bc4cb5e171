/*
 * Plays the main line against a server Game in the same process, over a simulated network whose
 * time moves only when a test passes it. Before each test a new game, network and session are made
 * and a new player logs in; open() then starts the battle, and until() moves both clocks and
 * updates session, schedule and battle frame by frame. Faults are brought in from outside:
 * overrides make the server refuse, the network cuts or crashes, and spies break the logic. What
 * is checked is mostly the list of wins, the stage reached and the tips shown.
 */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { getModel, ModelManager } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { loginSign } from "#net/gatewayLogin";
import { ServerManager } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { Clock } from "../../../server/Clock";
import { LOCAL_KEY, tokenOf } from "../../../server/door/accounts";
import { Session } from "../../../server/door/Session";
import { type Call, Refusal } from "../../../server/Feature";
import { Game } from "../../../server/Game";
import { memoryStore } from "../../../server/storage/Store";
import { Network, randomFrom } from "../../../server/testing/network";
import { employ } from "../../../server/welcome";
import { mainLine } from "../../../tools/battles/cases";
import { gameHost } from "../../startup/gameHost";
import { BattleEvent, BattleMode } from "../sim/enums";
import type { BattleResultRecord } from "../sim/types";
import { BattleInstance } from "./BattleInstance";
import { BattleReplayManager } from "./BattleReplayManager";
import { crossCheck } from "./crossCheck";
import "../../startup";
import ".";

let network: Network;
let game: Game;
let session: ServerManager;
/**
 * Emptied before each test, not replaced, as showTip pushes into this same array.
 */
const tips: string[] = [];

beforeAll(() => {
  fillTab(tables);
  setPlatform(testPlatform());
  ScheduleManager.Create();
  for (const to of ["log", "warn"] as const) vi.spyOn(console, to).mockImplementation(() => {});
});

/** Strong enough for the first stages without the guide. */
function firstDay(call: Call): void {
  for (const id of [105, 101]) employ(call, id);
  call.player.heroes.laird.level = 10;
}

/** Logs a new player in at the local server, over a line of this seed. */
beforeEach(() => {
  // Models and timers of the last test go first, so that nothing of its battle reaches into the
  // new game.
  ModelManager.reset();
  ScheduleManager.Instance().Clear();
  tips.length = 0;
  // The fixed seed gives every run of a test the same line.
  network = new Network(randomFrom(7));
  // The server's clock is a fixed start plus the network's time, so pauses on both sides are
  // measured by the same time.
  game = new Game(new Clock(() => 1.8e12 + network.now), memoryStore(), { serverId: 1, secret: LOCAL_KEY, firstDay });
  // Each new line gets its own Session, but all share one game, so a player who connects again
  // finds their progress.
  network.accept = (line) => new Session(game, line);
  session = ServerManager.Create();
  session.use({
    openSocket: network.connect,
    now: () => network.now,
    serverUrl: () => "",
    syncTime: (time) => getModel("UserModel").clock.sync(time),
    lock: () => {},
    unlock: () => {},
    showTip: (text) => tips.push(text),
    showNetworkDialog: () => {},
    guideStep: () => 9,
    asker: () => undefined,
    createFacade: gameHost.createFacade,
    keep: gameHost.keep,
    showCodes: false,
  });
  // Token and signature are made with LOCAL_KEY, the same key the game was given as its secret.
  const fields = { token: tokenOf("a", LOCAL_KEY), account: "a", serverId: 1, deviceId: "d", time: 1 };
  session.connect(
    "",
    () => ({ ...fields, sign: loginSign(fields, LOCAL_KEY) }),
    (reply, code) => code === 1 && getModel("GlobalModel").handLoginServerData(reply.result!.data!),
  );
});

/** A view that shows the main line. */
function open(): BattleInstance & { wins: boolean[] } {
  const battle = BattleInstance.Create(BattleMode.Mainline);
  const wins: boolean[] = [];
  // Set before BattleStart, and called as each stage begins, so later stages are fought
  // automatically too.
  battle.SetBattleCallback(BattleEvent.BEGIN, () => battle.SetAutoBattle(true));
  battle.SetBattleCallback(BattleEvent.END, (win) => wins.push(win));
  battle.BattleStart();
  // The array on the battle is the one the callback fills, so a test can read it at any time.
  return Object.assign(battle, { wins });
}

/** Frames pass until something is so, at most that many. */
function until(battle: BattleInstance, done: () => boolean, frames = 60_000, must = true): void {
  // The condition is looked at before a frame passes, so nothing moves if it already holds. The
  // default limit of 60,000 frames is 1000 s.
  for (let i = 0; !done(); i++) {
    if (i > frames && must) throw new Error(`not after ${frames} frames`);
    // With `must` false the limit is no failure: this is how a test lets a set time go by.
    if (i > frames) return;
    // Both clocks move before anything is updated, and by the same step. The session comes before
    // the battle, so an answer that has arrived is heard in the same frame.
    network.pass(1000 / 60);
    testPlatform().pass(1000 / 60);
    session.OnUpdate();
    ScheduleManager.Instance().OnUpdate();
    battle.Update();
  }
}

test("a won stage is paid and the next one starts", () => {
  const battle = open();
  const model = getModel("BattleModel");
  until(battle, () => battle.inited);
  expect(battle.curStageID).toBe(70101);
  // END is told while the stage is still over. Waiting for `over` to go off as well lets the
  // fourth stage begin, hence 70104 below.
  until(battle, () => battle.wins.length === 3 && !battle.over);
  expect([battle.wins, battle.curStageID, model.getStageId(), tips]).toEqual([[true, true, true], 70104, 70104, []]);
  const paid = [70101, 70102, 70103].map((stage) => tab.stage[stage]!.reward);
  expect(model.getRewardForPowerModel()[0]).toMatchObject({ id: GOLD, count: paid.reduce((sum, gold) => sum + gold) });
  battle.destroy();
});

test("a bad line and a server that goes away cost no stage", () => {
  const battle = open();
  network.cuts = 0.2;
  until(battle, () => battle.wins.length === 2);
  // Kept so that the server can take lines again after the crash.
  const { accept } = network;
  network.crash();
  // The condition never holds, so 1200 frames pass, 20 s without a server.
  until(battle, () => false, 20 * 60, false);
  network.accept = accept;
  until(battle, () => battle.wins.length === 4 && !battle.over);
  // Four wins lead from 70101 to exactly 70105: no victory was lost and none counted twice.
  expect([battle.wins, battle.curStageID]).toEqual([[true, true, true, true], 70105]);
  battle.destroy();
});

test("the developers' cross-check finds nothing in an honest battle, and a forged one", () => {
  const replays = BattleReplayManager.Create();
  const said = vi.spyOn(console, "log");
  const warned = vi.spyOn(console, "warn");
  // The spies may hold lines from earlier tests, so only the two headlines of the cross-check are
  // counted, not the lines that follow a difference.
  const lines = (spy: typeof said) => spy.mock.calls.flat().filter((line) => /校验一致|结果不一致/.test(line));
  const battle = open();
  const fight = () => {
    // After a fight the old stage stays over for a while, so `inited` alone would not show that
    // the next one runs.
    until(battle, () => battle.inited && !battle.over);
    battle.Skip();
    until(battle, () => battle.over);
    for (let i = 0; i < 5000; i++) replays.OnUpdate();
  };
  crossCheck.on = true;
  fight();
  expect([lines(said).length, lines(warned).length]).toEqual([1, 0]);
  // Only this battle's logic is changed. The replays have their own, so they come to another check
  // string than the one reported here.
  vi.spyOn(battle.logic, "GetDamageString").mockReturnValue("win: true tick: 1 ");
  fight();
  expect([lines(said).length, lines(warned).length]).toEqual([1, 1]);
  crossCheck.on = false;
  battle.destroy();
});

test("a replay may say only what differs from the last stage that began", () => {
  const replays = new BattleReplayManager();
  // Makes 70103 the stage that began last, from which the first replay takes all it does not say
  // itself.
  getModel("BattleModel").setBattleInfo(mainLine(70103));
  const checks: unknown[] = [];
  const note = (_: boolean, result?: BattleResultRecord) => checks.push(result?.check);
  // With false the record is only a part; with true, as below, it is complete.
  replays.Replay({ stageId: 70110 }, false, note);
  replays.Replay({ ...mainLine(70103), stageId: 70110 }, true, note);
  replays.Replay(mainLine(70103), true, note);
  while (checks.length < 3) replays.OnUpdate();
  // The part gives the same battle as the full record with that stage put in. The third replay
  // must differ, or the stage number might have been ignored.
  expect([checks[0] === checks[1], checks[0] === checks[2]]).toEqual([true, false]);
});

test("a refused victory is fought for again; only who looks at the street hears why", () => {
  game.overrides.set("Battle.StageEnd", () => {
    // Removed before it throws, so only the first victory is refused.
    game.overrides.delete("Battle.StageEnd");
    throw new Refusal(RET.BattleCheat);
  });
  const battle = open();
  until(battle, () => battle.wins.length === 2 && !battle.over);
  // Two wins lead only to 70102, as the first did not count. No tip appears, since BattleCheat is
  // told only while the battle is in view.
  expect([battle.wins, battle.curStageID, tips]).toEqual([[true, true], 70102, []]);
  battle.destroy();
});

test("a refused stage is asked for again, later and later, and told once", () => {
  const asked: number[] = [];
  game.overrides.set("Battle.StageBegin", () => {
    asked.push(network.now);
    throw new Refusal(RET.Refused);
  });
  const battle = open();
  until(battle, () => asked.length === 6);
  // Six requests have five pauses between them. Each is twice the last, but the fifth would be 48
  // s and is held at 30.
  for (const [i, pause] of [3, 6, 12, 24, 30].entries()) {
    // A message takes up to 2 s.
    const seconds = (asked[i + 1]! - asked[i]!) / 1000;
    // Between two requests lie the refusal's way back, the pause and the next request's way there:
    // at most 2 + 2 s on top of the pause, and 0.1 s for the frames.
    expect([seconds >= pause, seconds < pause + 4.1]).toEqual([true, true]);
  }
  // Only a request made while the pause is still at its first value may show a tip.
  expect(tips).toHaveLength(1);
  game.overrides.delete("Battle.StageBegin");
  until(battle, () => battle.inited);
  battle.destroy();
});

test("a stage that breaks twice begins anew by itself", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const battle = open();
  until(battle, () => battle.GetLogicTick() > 3000);
  const broken = vi.spyOn(battle.logic, "Update").mockImplementation(() => {
    throw new Error("a fault");
  });
  for (let i = 0; i < 20; i++) {
    battle.Update();
    // Lets the battle go on after the first fault, so that it can meet the second and be given up.
    battle.Resume();
  }
  expect(battle.inited).toBe(false);
  // The logic must work again before the pause is over and the stage is asked for anew.
  broken.mockRestore();
  until(battle, () => battle.inited);
  expect([battle.curStageID, battle.GetLogicTick() < 100]).toEqual([70101, true]);
  until(battle, () => battle.wins.length === 1);
  expect(battle.wins).toEqual([true]);
  battle.destroy();
});

test("whoever leaves the page comes back to the same stage, and an answer to the old battle does nothing", () => {
  const gone = open();
  // Left before the stage has come: the answer finds the battle destroyed and must not start it.
  gone.destroy();
  const first = open();
  until(first, () => first.inited);
  const { waiting } = ScheduleManager.Instance();
  until(first, () => first.GetLogicTick() > 5000);
  first.Skip();
  until(first, () => first.wins.length === 1);
  // Left just after the victory was reported. The next view gets 70102, so the report counted
  // although nobody waited for its answer.
  first.destroy();
  const second = open();
  until(second, () => second.inited);
  expect([gone.inited, first.inited, second.curStageID]).toEqual([false, false, 70102]);
  until(second, () => second.wins.length === 1);
  second.destroy();
  // The destroyed battles have left no timer behind.
  expect(ScheduleManager.Instance().waiting).toEqual(waiting);
});
