/*
 * Plays battles live and runs them again from their record and operations, expecting the same
 * outcome both times. Operations pass through the message codec on their way to the replay, so a
 * loss there shows as a different result. Further tests play stages on a reused logic, and check
 * which outcome codes the server's runner gives. The tables must be filled before a battle starts.
 */
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { decode, encode } from "#proto/codec";
import type { Init, Messages } from "#proto/gen/messages";
import "../layouts/modes";
import { cases, mainLine, record } from "../../../tools/battles/cases";
import { type Player, playLive, playRecorded } from "../../../tools/battles/live";
import { Seen } from "../../../tools/battles/seen";
import { enterBattle } from "../fighters/enterBattle";
import type { ServerBattleInfo } from "../fighters/server";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleMode } from "../sim/enums";
import type { BattleInfo } from "../sim/types";
import { type FramesMessage, readFrames, writeFrames } from "./frames";
import { ServerReplayManager } from "./ServerReplayManager";

/** More of them: BATTLE_SEEDS=200 npx vitest run GamePlay/battle/replay */
const seeds = Number(process.env.BATTLE_SEEDS ?? 12);
/** Seeds that once went wrong, or show what no other does. */
const once: { [name: string]: number[] } = { main: [31, 134], exploration: [41] };

beforeAll(() => fillTab(tables));

/** A message as the other side reads it. */
const sent = <K extends keyof Messages>(name: K, message: object): Messages[K] =>
  decode(name, encode(name, message as Init<Messages[K]>));
/** Messages say 0 where the server's own record says nothing. */
const plain = (result: unknown) => JSON.parse(JSON.stringify(result, (_, value) => value || undefined));

describe("a replay gives the same result and the same check string", () => {
  // Shared by all cases: what one battle lacks another may show, and the sum is judged after the
  // last.
  const seen = new Seen();

  for (const name in cases)
    test(name, { timeout: 60_000 + 1000 * seeds }, () => {
      const manager = new ServerReplayManager();
      // With the default of 12, "main" plays seeds 31 and 134 first and then 1 to 12, so 14
      // battles.
      for (const seed of [...(once[name] ?? []), ...Array.from({ length: seeds }, (_, i) => i + 1)]) {
        // The live battle starts from the decoded record and the replay from a fresh one, so a
        // field lost in the message makes the two differ.
        const received = sent("ServerBattleInfo", record(name, seed)) as ServerBattleInfo;
        const { result, frames } = playRecorded(name, seed, seen.look, received);
        const message: FramesMessage = sent("BattleFrames", writeFrames(frames));
        const replay = manager.Replay({ info: record(name, seed), frames: readFrames(message) });
        expect(replay, `${name}, seed ${seed}`).toMatchObject({ code: 1, win: result.win });
        const real = "result" in replay ? replay.result : undefined;
        // Both sides go through plain, which drops 0, false and empty text alike, so a difference
        // between 0 and a missing value doesn't count.
        expect(plain(real), `${name}, seed ${seed}`).toEqual(plain(result));
        // Without this, two results that both lack a check string would pass as equal.
        expect(result.check, `${name}, seed ${seed}`).toMatch(/^win: /);
      }
    });

  // A new kind that none of these battles shows needs a line-up or an enemy that has it, or more seeds.
  afterAll(() => expect(seen.missing()).toEqual([]));
});

test("one logic plays stage after stage as a new one would", () => {
  // Acts at tick 0 alone; from then on the battle plays itself.
  const auto: Player = (logic) => logic.tick === 0 && logic.SetAutoBattle(true);
  let used: BattleLayout | undefined;
  const play = (stage: number, logic?: BattleLayout) =>
    enterBattle(mainLine(stage), BattleMode.Mainline, {
      BattleBegin: (info: BattleInfo) => playLive(info, auto, logic),
    });
  // Two of them with a boss that summons, and nothing of the first may show in the second.
  for (const stage of [70101, 70102, 70105, 70106, 70110, 70115]) {
    // On the first pass nothing is used yet. From 70102 on, the logic comes from the stage before.
    used = play(stage, used);
    expect(used.battleResult).toEqual(play(stage).battleResult);
  }
});

describe("the server's runner", () => {
  test("brings its own tables where there are none", () => {
    // Neither manager gets a clock, so both report a time of 0 and the whole outcomes can be
    // compared.
    const expected = new ServerReplayManager().Replay({ info: record("arena", 3) });
    const manager = new ServerReplayManager(JSON.stringify(tables));
    expect(manager.Replay({ info: record("arena", 3) })).toEqual(expected);
  });

  test("a battle that lasts until its time is over ends, also when the limit falls on a tick", () => {
    const manager = new ServerReplayManager();
    const end = (time: number) =>
      enterBattle(record("arena", 1), BattleMode.Arena, {
        // Replaces the time that enterBattle worked out, just before the run begins.
        BattleBegin: (info: BattleInfo) => manager.BattleBegin({ ...info, time }),
      });
    // runOn stops once the tick is above the battle's time, not when it equals it. A limit hit
    // exactly thus gets one more tick, in which the battle can end.
    expect([end(3400), end(3410)]).toMatchObject([{ code: 1 }, { code: 1 }]);
  });

  test("says what went wrong, and leaves the record as it is", () => {
    const manager = new ServerReplayManager();
    const match = record("duel", 1);
    // A match writes into its record, so this holds as long as Replay works on a copy.
    manager.Replay({ info: match });
    expect(match).toEqual(record("duel", 1));
    expect(manager.Replay({ info: { ...record("tower", 1), stageId: -1 } })).toMatchObject({ code: 3 });
    // One line-up is too few for a match, which is found before any round is fought.
    expect(manager.Replay({ info: { ...match, owner: match.owner!.slice(0, 1) } })).toEqual({ code: 5 });
    expect(manager.BattleBegin({ mode: BattleMode.None, fighters: [] })).toEqual({ code: 4 });
    // This mode has a logic, so it gets past code 4; the fault comes later and BattleBegin itself
    // turns it into code 3.
    expect(manager.BattleBegin({ mode: BattleMode.Tower, fighters: [] })).toMatchObject({ code: 3 });
  });
});
