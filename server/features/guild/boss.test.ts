/*
 * Plays the guild boss through whole requests against a game in memory, with a clock that the
 * tests move by hand. Two players share a guild; ask sends what a client would, while change and
 * chain reach into the guild's chain to set up or look at its state. A fight is begun, fought out
 * from the info it came with, and ended, so that two fights can overlap. The cases cover the last
 * blow, repeated ends, the weekly restart, the company's own hits and leaving the guild.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, Requests, SC_GuildBoss, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { bossIds, lifeOf, TRIES } from "../../../GamePlay/unionwars/boss/chain";
import { Clock } from "../../Clock";
import { companion } from "../../company/company";
import type { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { countOf } from "../items";
import { type Chain, chainOf } from "./bossChain";
import { strikeForAnHour } from "./bossCompany";
import { settle } from "./company";
import { admit, found, leave } from "./members";
import { memberIds, unionOf } from "./unions";

fillTab(tables);
const { Success } = RET;
let game: Game;
let now: number;
/** Both in one guild, with four of the company. */
let ids: [number, number];
/** The bosses that came, as each of them heard it. */
let heard: number[][];
let sn = 0;

function ask<M extends keyof Requests["GuildBossServer"]>(
  who: number,
  method: M,
  fields?: Init<Requests["GuildBossServer"][M][0]>,
): any {
  const head = { sn: ++sn, guide: 1 };
  const reply = game.answer(ids[who]!, rpcMap[`GuildBoss.${method}`]!, { ...fields, head } as object);
  return { ...reply, code: reply.result.code };
}
/**
 * chainOf hands out the chain itself, not a copy, so whatever f sets stays in the game.
 */
const change = (f: (chain: Chain) => void) =>
  game.change(ids[0], (call) => {
    f(chainOf(call, unionOf(call)!));
  });
const chain = () => game.look((world) => structuredClone(chainOf(world, unionOf(world.for(ids[0])!)!)));
const triesUsed = (who: number) => game.read(ids[who]!).data.refresh.items[TRIES]?.times ?? 0;
const begin = (who: number): Init<ServerBattleInfo> => ask(who, "Begin").info;
const end = (who: number, info: Init<ServerBattleInfo>) => ask(who, "End", { result: fought(info)! });
const letters = (who: number) => game.read(ids[who]!).own.mails.filter(({ id }) => id === 36);
const about = { name: "A", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: true, powerLimit: 0 } };

/** A Wednesday at noon. */
beforeEach(() => {
  now = new Clock().read("2027-03-10 12:10");
  // The clock reads now anew each time, in milliseconds, so setting the variable moves the game's
  // time.
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  ids = [game.enter("one"), game.enter("two")];
  heard = [[], []];
  for (const [i, id] of ids.entries()) {
    const push = (message: number, { stage }: Partial<SC_GuildBoss>) => {
      if (rpc[message]!.service === "GuildBoss") heard[i]!.push(stage!.stageId!);
    };
    game.sessions.set(id, { push } as unknown as Session);
    game.change(id, samplePlayer);
  }
  game.transact((world) => {
    // settle lists those of the company who look for a union, so it comes before a union is
    // founded.
    settle(world);
    const union = found(world.for(ids[0])!, about);
    admit(world.for(ids[0])!, union, ids[1]);
  });
});

test("whoever is second to the last hit loses no try; the boss falls once, and places are paid by mail", () => {
  // Ten points of life are left, and both fights begin before either ends, so both are against
  // boss 1.
  change((chain) => void (chain.hp = lifeOf(1) - 10));
  const fights = [begin(0), begin(1)];
  const before = game.look((world) => countOf(world.for(ids[0])!, DIAMONDS));
  expect(end(0, fights[0]!)).toMatchObject({ code: Success, stage: { stageId: 1, hp: 0 } });
  expect(game.look((world) => countOf(world.for(ids[0])!, DIAMONDS)) - before).toBe(10);
  // The second end is refused before a try is counted, hence 1 and 0.
  expect([end(1, fights[1]!).code, triesUsed(0), triesUsed(1)]).toEqual([RET.GuildBossStageNotMatch, 1, 0]);
  expect([heard, chain().beaten]).toEqual([[[], [1]], 1]);
  expect([letters(0)[0]?.param, letters(1)]).toEqual([["1", "1"], []]);
  // With the next one all goes on.
  expect(end(1, begin(1)).code).toBe(Success);
  expect(ask(1, "GetStageRank", { begin: 1, count: 20, type: 2 }).rank.me.rank).toBe(1);
});

test("an end that is told again changes nothing; a try that is used up can't be used", () => {
  const fight = begin(0);
  const first = end(0, fight);
  const { hp } = chain();
  expect(hp).toBeGreaterThan(0);
  expect([end(0, fight).stage, chain().hp, triesUsed(0)]).toEqual([first.stage, hp, 1]);
  // This fight begins with a try left, but the sweep uses that one up, so its end is refused like
  // any new start.
  const second = begin(0);
  expect(ask(0, "Sweep").code).toBe(Success);
  expect([end(0, second).code, ask(0, "Begin").code, ask(0, "Sweep").code]).toEqual(
    Array(3).fill(RET.BattleBuyTimesLimit),
  );
  // The sweep repeats the best hit, so the boss has lost the same amount twice.
  expect(chain().hp).toBe(2 * hp);
  expect(ask(1, "Sweep").code).toBe(RET.GuildBossMaxHpZero);
});

test("after the last boss nobody fights until Monday; then all starts anew, and the count goes on", () => {
  const last = bossIds().at(-1)!;
  // The last boss has one point of life left, so a single fight finishes the chain.
  change((chain) => Object.assign(chain, { stageId: last - 1, beaten: last - 1, hp: lifeOf(last) - 1 }));
  expect(end(0, begin(0)).stage).toEqual({ stageId: last, hp: 0 });
  // Nobody is called to a fight any more, be it somebody who never hit one.
  expect(game.read(ids[1]).data.guildBoss).toEqual({ stageId: last, maxHp: 0 });
  now = new Clock().read("2027-03-14 23:00");
  game.catchUp();
  expect([ask(0, "Begin").code, game.read(ids[0]).data.guildBoss.stageId]).toEqual([RET.GuildBossStageMax, last]);
  // From Sunday 23:00 two hours lead to Monday 01:00, and the chain starts anew when it is next
  // asked for.
  now += 2 * 3600;
  game.catchUp();
  expect(ask(0, "Enter").stage.stageId).toBe(0);
  expect(game.read(ids[0]).data.guildBoss).toEqual({ stageId: 0, maxHp: 0 });
  expect(ask(0, "GetRank", { begin: 1, count: 20 }).rank.me.common.score).toBe(last);
});

test("the company leaves the last bit to players, and tries as often as they do", () => {
  game.transact((world) => {
    const union = unionOf(world.for(ids[0])!)!;
    const company = memberIds(union).filter(companion);
    chainOf(world, union).hp = 0.9 * lifeOf(1);
    // From 12:10 on, eleven turns end at 22:10: all on one day, so the tries aren't reset in
    // between.
    for (let hour = 0; hour < 11; hour++) strikeForAnHour(world, union, company, now + 3600 * hour);
  });
  const { hp, tried, stageId } = chain();
  expect([stageId, Object.values(tried).every((tries) => tries <= 2)]).toEqual([0, true]);
  expect(hp).toBeGreaterThan(0.9 * lifeOf(1));
  // Of the 10% that was left the company may take 7%, as 3% is spared for players.
  expect(hp).toBeLessThanOrEqual(0.97 * lifeOf(1));
});

test("whoever leaves takes no hit along, and a fight from there does not count elsewhere", () => {
  end(1, begin(1));
  // This one is still open when the player leaves; leaving drops it, so its end finds no battle.
  const fight = begin(1);
  game.change(ids[1], leave);
  game.transact((world) => void found(world.for(ids[1])!, { ...about, name: "B" }));
  expect([end(1, fight).code, game.read(ids[1]).data.guildBoss.maxHp]).toEqual([RET.BattleNotExist, 0]);
  expect(Object.values(chain().hits).flat()).toEqual([]);
});
