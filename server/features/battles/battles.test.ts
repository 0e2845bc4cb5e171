/*
 * Plays battles as a client would, reports them, and checks that the server comes to the same end,
 * keeps replays for their time and refuses input that hands could not give. Most tests share one
 * running server and one player: begin() opens a battle there, played() turns its record into a
 * report, and endBattle() judges that. The recorded cases go straight to fought() instead. The
 * last group builds games of its own on a store in memory, to see ordered fights outlive the game
 * that took the order.
 */
import { base64Decode } from "@bufbuild/protobuf/wire";
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { decode, encode } from "#proto/codec";
import type { Init, Messages, ServerFighterInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { enterBattle } from "../../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../../../GamePlay/battle/fighters/server";
import type { BattleLayout } from "../../../GamePlay/battle/layouts/common/BattleLayout";
import { writeFrames } from "../../../GamePlay/battle/replay/frames";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import type { BattleInfo } from "../../../GamePlay/battle/sim/types";
import { cases, record } from "../../../tools/battles/cases";
import { type Player, playLive, playRecorded } from "../../../tools/battles/live";
import { Clock } from "../../Clock";
import { nearPower, strongest } from "../../company/company";
import { type Call, Refusal, type World } from "../../Feature";
import { Game } from "../../Game";
import { features } from "../../player";
import { type RunningServer, startServer } from "../../start";
import { memoryStore } from "../../storage/Store";
import { beginBattle, endBattle } from ".";
import { type Fought, fought, type Setting } from "./fight";
import { fighterOf } from "./fighter";
import { fight, finishFights } from "./ordered";
import { keepReplay } from "./replays";
import { startWorkers } from "./workers";

let server: RunningServer;
let id: number;
beforeAll(async () => {
  server = await startServer({ rich: true });
  id = server.game.enter("tester");
});
afterAll(() => server.close());

/** A message as the other side reads it. */
const sent = <K extends keyof Messages>(name: K, message: object): Messages[K] =>
  decode(name, encode(name, message as Init<Messages[K]>));

/**
 * Hands out what the callback returns. This works only because the game runs the callback before
 * change returns; the callback must not be asynchronous.
 */
const change = <T>(by: (call: Call) => T): T => {
  let result: T;
  server.game.change(id, (call) => {
    result = by(call);
  });
  return result!;
};
const teams = (player: Call["player"], now: number) => [0, 1].map((team) => fighterOf(player, now, 17, team));
const settings: { [kind: string]: (call: Call) => readonly [BattleMode, Setting] } = {
  arena: ({ player, now }: Call) => {
    const [rival] = nearPower(player.user.power, 1);
    return [BattleMode.Arena, { fighters: [fighterOf(player, now), fighterOf(rival!, now)] }];
  },
  duel: ({ player, now }: Call) => {
    const [rival] = nearPower(player.user.power / 2, 1);
    return [BattleMode.JWDuel, { owner: teams(player, now), target: teams(rival!, now) }];
  },
};
const begin = (kind: string) => change((call) => beginBattle(call, ...settings[kind]!(call)));

/** The battle as a client plays and reports it. */
function played(info: Init<ServerBattleInfo>, player?: Player) {
  const record = sent("ServerBattleInfo", info) as ServerBattleInfo;
  let logic: BattleLayout | undefined;
  const host = { BattleBegin: (battle: BattleInfo) => playLive(battle, player, logic) };
  // A match is several rounds on one record, which each round changes, so it is entered again
  // until a result stands. The host sees the logic of the round before, and undefined in the
  // first. A battle without battleRound runs once.
  do logic = enterBattle(record, record.typeId, host);
  while (record.battleRound && !logic.battleResult);
  return sent("CS_EndBattle", { result: logic.battleResult, frames: writeFrames(logic.GetBattleFrames()) });
}
const automatic: Player = (logic) => logic.tick === 0 && logic.SetAutoBattle(true);

async function replay(no: number) {
  const { data } = (await (await fetch(`${server.http}battle/replay/${no}`)).json()) as { data?: any };
  // The stored replay comes as base64 inside the JSON. Its decoded fields are laid over the plain
  // ones; a forgotten replay gives undefined.
  return data && { ...data, ...decode("BattleReplay", base64Decode(data.replay)) };
}

test.each(["arena", "duel"])("a client and the server see the same %s against one of the company", async (kind) => {
  const info = begin(kind);
  const report = played(info, automatic);
  const battle = change((call) => endBattle(call, info.typeId!, report));
  expect(battle.result.check).toBe(report.result.check);

  const no = change((call) => keepReplay(call, battle, 3));
  const kept = await replay(no);
  // A match has its rival in target. Otherwise the rival is the second of fighters, so the first
  // is cut off.
  expect(kept).toMatchObject({ name1: "tester", name2: (info.target ?? info.fighters!.slice(1))[0]!.name });
  // Fought once more from nothing but what was kept, which shows that the record and frames
  // survive storing and sending.
  expect(fought(kept.info, kept)!.check).toBe(report.result.check);
});

test("somebody's card and teams can be looked at, also of one of the company", async () => {
  const { user } = strongest(1)!;
  const { data } = (await (await fetch(`${server.http}role/ids?ids=${user.id},${id}`)).json()) as { data: object[] };
  expect(data).toMatchObject([{ uid: user.id, name: user.name, power: user.power, serverName: "" }, { uid: id }]);
  const look = (uid: number, sn: number) => {
    const request = { uid, fType: 17, ftNums: [0, 1], head: { sn, guide: 1 } };
    return server.game.answer(id, rpcMap["Player.GetOtherBattleInfo"]!, request);
  };
  const { infos } = look(user.id, 1) as unknown as { infos: Init<ServerFighterInfo>[] };
  expect(infos.map(({ hero }) => Object.keys(hero!).length)).toEqual([6, 6]);
  expect(infos[0]).toMatchObject({ id: user.id, ftPower: user.power });
  // Nobody has the uid 1, so looking there must be refused.
  expect(look(1, 2).result.code).toBe(RET.PlayerGone);
});

test("a kept battle is forgotten after its days, one without days is not; its room goes to the next ones", async () => {
  const battle: Fought = { info: begin("arena"), result: { win: true } };
  const [days, forever] = change((call) => [keepReplay(call, battle, 3), keepReplay(call, battle)]);
  const later = async (days: number) => {
    // A day is 86,400,000 ms. The clock is moved rather than waited for, then the game does what
    // has fallen due.
    server.game.clock.shift(days * 86_400_000);
    server.game.catchUp();
    await vi.waitFor(() => expect(server.game.isBusy).toBe(false), 20_000);
  };
  await later(3);
  // Kept for 3 days, it is still there when 3 have passed and gone after the fourth.
  expect(await replay(days!)).toBeDefined();
  await later(1);
  expect([await replay(days!), await replay(forever!)]).toEqual([undefined, expect.anything()]);

  const room = () => [...server.game.store.keys("shared/replay/")].length;
  const keepMany = () => change((call) => Array.from({ length: 400 }, () => keepReplay(call, battle, 1)));
  const before = room();
  keepMany();
  await later(2);
  // The lapsed entries still hold their keys. The next 400 must take those over: the count stays
  // below 500 more than before, where fresh keys would bring it to about 800 more.
  expect(room()).toBeGreaterThan(before + 350);
  keepMany();
  expect(room()).toBeLessThan(before + 500);
});

test("what is said of a battle counts only as far as it is true", () => {
  const end = (report: object) => change((call) => endBattle(call, BattleMode.Arena, report));
  const gaveUp = played(begin("arena"), (logic) => logic.tick === 1020 && logic.SetSurrender(true));
  // A claimed victory is replayed without the surrender, so win or check comes out different. The
  // refusal leaves the battle running, and the honest report below can still end it.
  expect(() => end({ ...gaveUp, result: { ...gaveUp.result, win: true } })).toThrow(Refusal);
  // Others will read what is kept of it.
  gaveUp.result.stat![0]!.playerName = "<b>me</b>";
  const { result } = end(gaveUp);
  expect(result).toMatchObject({ win: false, tick: gaveUp.result.tick, check: gaveUp.result.check });
  expect(result.stat![0]!.playerName).toBe("tester");
});

describe("what hands can do counts, and nothing else", () => {
  /** At each tick of the first 51 s, whatever the speed. */
  const always = <T>(what: T) => Object.fromEntries(Array.from({ length: 3000 }, (_, i) => [17 * i, what]));
  const watched = ["arena", "peak", "preview", "unionWar", "duel", "oldDuel", "hiring", "drawShow"];

  test.each(Object.keys(cases))("%s", { timeout: 30_000 }, (name) => {
    for (const seed of [1, 2]) {
      const info = sent("ServerBattleInfo", record(name, seed));
      // Playing may change the record, so it gets a copy; info must stay as it was for all the
      // replays below.
      const { result, frames } = playRecorded(name, seed, undefined, structuredClone(info) as ServerBattleInfo);
      const report = sent("CS_EndBattle", { result, frames: writeFrames(frames) });
      // Replays the recorded frames with one kind of input replaced. Undefined means that the
      // battle was refused.
      const endsWith = (changes: object) =>
        fought(info, { result: report.result, frames: { ...report.frames, ...changes } })?.check;
      // The unchanged report must pass first, or the refusals below would prove nothing.
      expect(endsWith({})).toBe(result.check);
      // No skill is ready at every tick, so even slot 0 fails. -1 passes the comparison with
      // OWN_SLOTS but finds no skill. The index stands in the expectation to show which one
      // failed.
      for (const index of [0, 4, 5, -1])
        expect([index, endsWith({ skill: always({ index }) })]).toEqual([index, undefined]);
      if (watched.includes(name)) expect(endsWith({ cannon: always({ x: 19, y: 40 }) })).toBeUndefined();
      // Their gun chooses for itself.
      if (["exploration", "chapter"].includes(name)) {
        // Shots at the same ticks but aimed elsewhere: the end must not change.
        const elsewhere = Object.keys(report.frames!.cannon!).map((tick) => [tick, { x: 19, y: 50 }]);
        expect(endsWith({ cannon: Object.fromEntries(elsewhere) })).toBe(result.check);
      }
    }
  });
});

describe("battles that play themselves", () => {
  // The first feature serves only as a listener: it gets a fought hook before each test and loses
  // it afterwards.
  const [by, feature] = features()[0]!;
  const heard = vi.fn();
  beforeEach(() => {
    heard.mockReset();
    // The first argument tells whether the end heard matches the same battle fought right here.
    feature.fought = (_, { info, result }, about) => heard(result.check === fought(info)!.check, about);
  });
  afterEach(() => {
    delete feature.fought;
  });
  const best = ({ now }: Pick<Call, "now">) => [1, 2].map((place) => fighterOf(strongest(place)!, now));

  const order = (world: World | Call, about: number) =>
    fight(world, by, BattleMode.Arena, { fighters: best(world) }, about);

  test.each([
    ["here", undefined],
    ["by workers", startWorkers()],
  ])("fought %s go on after the server ended, and each end is heard once", async (_, workers) => {
    const store = memoryStore();
    const start = () => new Game(new Clock(), store, { serverId: 1, secret: "" }, workers);
    const before = start();
    // Closed before the orders are given, so both fights are left in the store for the next game
    // to find.
    before.closed = true;
    before.transact((world) => {
      for (const n of [1, 2]) order(world, n);
    });
    const after = start();
    const ended = (count: number) => Array.from({ length: count }, (_, i) => [true, i + 1]);
    after.arrive(after.enter("somebody"));
    // Workers may finish in any order, so the calls are sorted by their number. This sorts the
    // mock's own list, on which the later comparisons rely.
    const inOrder = () => heard.mock.calls.sort(([, one], [, other]) => one - other);
    await vi.waitFor(() => expect(inOrder()).toEqual(ended(2)), 20_000);
    after.transact((world) => order(world, 3));
    // Who can't wait has them fought at once, also those that have begun.
    after.transact((world) => {
      order(world, 4);
      finishFights(world, by);
    });
    // No waiting here: finishFights must have ended 3 and 4 before it returned. The exact list
    // also shows that none was heard twice.
    expect(heard.mock.calls).toEqual(ended(4));
    after.transact((world) => order(world, 5));
    await vi.waitFor(() => expect(heard.mock.calls).toEqual(ended(5)), 10_000);
    workers?.close();
  });
});
