import { beforeEach, expect, test } from "vitest";
import { GUILD_COINS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, Requests, S_Clash, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { UnionGvgGridStatus, UnionGvgPost } from "../../../GamePlay/unionwars/war/posts";
import { Clock } from "../../Clock";
import { company } from "../../company/company";
import type { Session } from "../../door/Session";
import { Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { battleOf } from "../battles/replays";
import { countOf, credit } from "../items";
import { settle } from "./company";
import { found, leave } from "./members";
import { unionOf } from "./unions";
import { type Contender, pairUp } from "./war/pairing";
import { partOf, type Side } from "./war/state";

fillTab(tables);
const { Success } = RET;
let game: Game;
let now: number;
/** Each leads a guild, with four of the company. */
let ids: [number, number];
let heard: Partial<S_Clash>[][];
let sn = 0;

const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};
function ask<M extends keyof Requests["ClashServer"]>(
  who: number,
  method: M,
  fields?: Init<Requests["ClashServer"][M][0]>,
): any {
  const reply = game.answer(ids[who]!, rpcMap[`Clash.${method}`]!, {
    ...fields,
    head: { sn: ++sn, guide: 1 },
  } as object);
  return { ...reply, code: reply.result.code };
}
const own = (who: number): Side => game.look((world) => partOf(world, unionOf(world.for(ids[who]!)!)!.guildId)!.own);
const count = (who: number, item: number) => game.look((world) => countOf(world.for(ids[who]!)!, item));
const letters = (who: number, row: number) => game.read(ids[who]!).own.mails.filter(({ id }) => id === row);
const postOf = (who: number) =>
  Number(Object.keys(own(who).posts).find((grid) => own(who).posts[Number(grid)]!.player === ids[who]));
/** A box that nobody has opened. */
const closed = (who: number) => {
  const taken = Object.values(own(who).boxes).map(({ gridId }) => gridId);
  return [1, 2, 3, 4, 5].find((id) => !taken.includes(id));
};
const end = (info: Init<ServerBattleInfo>) => ({ result: fought(info)! });

/** A Tuesday evening: their first war begins at midnight. */
beforeEach(() => {
  now = new Clock().read("2027-03-09 20:00");
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  ids = [game.enter("one"), game.enter("two")];
  heard = [[], []];
  for (const [i, id] of ids.entries()) {
    const push = (message: number, fields: S_Clash) => rpc[message]!.service === "Clash" && heard[i]!.push(fields);
    game.sessions.set(id, { push } as unknown as Session);
    game.change(id, (call) => {
      samplePlayer(call);
      call.player.battle.stageId = 70150;
      settle(call);
      credit(call, GUILD_COINS, 1000);
      found(call, {
        name: `G${i}`,
        announce: "",
        area: 1,
        avatar: 1,
        flag: 101,
        limit: { confirm: true, powerLimit: 0 },
      });
    });
  }
  to("2027-03-10 00:00");
});

test("players' guilds meet while they are equal, else the company's closest; not the same one twice running", () => {
  const guild = (id: number, power: number, plays = true, last = 0): Contender => ({ id, power, plays, last });
  const met = (...all: Contender[]) => pairUp(all).map(([one, other]) => [one.id, other?.id]);
  const theirs = [guild(8, 90, false), guild(9, 400, false)];
  expect(met(guild(1, 100), guild(2, 149), ...theirs)).toEqual([[1, 2]]);
  expect(met(guild(1, 100), guild(2, 150), ...theirs)).toEqual([
    [1, 8],
    [2, 9],
  ]);
  expect(met(guild(1, 100, true, 2), guild(2, 110, true, 1), guild(3, 500), ...theirs)).toEqual([
    [1, 8],
    [2, 9],
    [3, undefined],
  ]);
});

test("at midnight each has a post by power; spies and leaders are busy until noon, and nobody else", () => {
  const { clash } = game.read(ids[0]).data;
  expect([clash.openTime, clash.signUpId > 0, clash.enemyId]).toEqual([
    now,
    true,
    game.read(ids[1]).data.clash.signUpId,
  ]);
  expect(Object.values(own(0).posts).map(({ title }) => title)).toEqual([1, 1, 1, 2, 2]);
  expect([ask(0, "Dispatch").code, ask(0, "Begin", { gridId: 1 }).code]).toEqual([
    RET.ClashStageGroupNotStart,
    RET.ClashStageBattleNotStart,
  ]);
  to("2027-03-10 05:00");
  const before = own(0).spies;
  const found = [0, 0, 0].map(() => ask(0, "Dispatch"));
  expect([found.map(({ code }) => code), ask(0, "Dispatch").code, count(0, GUILD_COINS)]).toEqual([
    [Success, Success, Success],
    RET.Refused,
    880,
  ]);
  expect(found[2].meGuild.dispTimes).toBe(before + 3);
  expect(new Set(found.flatMap(({ enemyGrids }) => Object.keys(enemyGrids))).size).toBe(3);
  expect(Object.values(own(1).posts).filter(({ status }) => status === UnionGvgGridStatus.spy)).toHaveLength(3);
  expect(heard[1]!.at(-1)!.enemyGuild!.dispTimes).toBe(before + 3);

  const [mine, other] = [postOf(0), postOf(0) === 5 ? 4 : 5];
  const neighbour = own(0).posts[other]!.player;
  const place = (who: number, playerId: number, gridId: number) => ask(who, "SetTitle", { playerId, gridId, typ: 1 });
  expect(place(0, ids[0], other).grids[mine].playerId).toBe(neighbour);
  expect([own(0).posts[other]!.player, own(0).posts[other]!.title]).toEqual([ids[0], UnionGvgPost.Guard]);
  expect([place(0, ids[1], 1).code, place(0, ids[0], 6).code]).toEqual([
    RET.ClashPlayerSignUpNotExist,
    RET.ClashGridNotExist,
  ]);
});

test("an attack counts as its replay ends, for both guilds; each player attacks a post once, and three times a day", () => {
  to("2027-03-10 12:00");
  const [a, b] = [0, 1].map((who) => own(who).points);
  const { info, code } = ask(0, "Begin", { gridId: 1 });
  expect(code).toBe(Success);
  // The line is lost and comes back: it is the same fight.
  expect(ask(0, "Begin", { gridId: 1 }).info).toEqual(info);
  expect([game.read(ids[0]).data.clash.battleTimes, own(1).posts[1]!.held]).toEqual([1, [ids[0]]]);
  const told = end(info);
  const { win } = told.result;
  const reply = ask(0, "End", told);
  const row = tab.unionPvpPost[own(0).posts[postOf(0)]!.title]!;
  const gained = win ? row.winScore1 : row.failScore1;
  expect([reply.player.score.score, own(0).points - a!, reply.grids[1].stats]).toEqual([
    gained,
    gained,
    [{ playerId: ids[0], win }],
  ]);
  expect(own(1).points - b!).toBe(win ? 0 : tab.unionPvpPost[1]!.winScore2);
  expect(heard[1]!.at(-1)).toMatchObject({ meGrids: { 1: { status: UnionGvgGridStatus.Battle } } });
  expect(ask(1, "GetBattleLog", { begin: 1, count: 20, typ: 1 })).toMatchObject({ total: 1 });
  expect(ask(1, "GetBattleLog", { begin: 1, count: 20, typ: 0 })).toMatchObject({ total: 0 });

  expect(ask(0, "Begin", { gridId: 1 }).code).toBe(RET.ClashPlayerAlreadyAttacked);
  for (const gridId of [2, 3]) ask(0, "End", end(ask(0, "Begin", { gridId }).info));
  expect(ask(0, "Begin", { gridId: 4 }).code).toBe(RET.ClashBattleTimesMax);
  expect(ask(0, "TakeRewards", { ids: [1, 2] }).code).toBe(Success);
  game.arrive(ids[0]);
  expect(game.read(ids[0]).data.gameClash.playerTask.jobs).toMatchObject({ 1: 3 });
  expect([ask(0, "TakeRewards", { ids: [1] }).code, game.read(ids[0]).data.clash.ids]).toEqual([RET.Refused, [1, 2]]);
});

test("a post takes three attacks, also those that are being fought; one that somebody left ends with the battle", () => {
  to("2027-03-10 20:50");
  game.transact((world) => {
    const { enemy } = partOf(world, unionOf(world.for(ids[0])!)!.guildId)!;
    enemy!.posts[1]!.stats = [];
    enemy!.posts[1]!.held = [1, 2];
    enemy!.posts[2]!.stats = [1, 2, 3].map((playerId) => ({ playerId, win: true }));
  });
  expect(ask(0, "Begin", { gridId: 2 }).code).toBe(RET.ClashGridBattleTimesOver);
  const { info } = ask(0, "Begin", { gridId: 1 });
  const before = count(0, GUILD_COINS);
  to("2027-03-10 21:00");
  expect(own(1).posts[1]!.stats.map(({ playerId }) => playerId)).toContain(ids[0]);
  const coins = count(0, GUILD_COINS);
  // Their report comes late, and is answered with what was booked.
  expect([ask(0, "End", end(info)).player.score.score > 0, count(0, GUILD_COINS), coins > before]).toEqual([
    true,
    coins,
    true,
  ]);
});

test("who deletes the account in the middle of an attack keeps nobody from that post", () => {
  to("2027-03-10 12:30");
  expect(ask(0, "Begin", { gridId: 1 }).code).toBe(Success);
  // Others of the company may have held it before.
  expect(own(1).posts[1]!.held).toContain(ids[0]);
  game.transact((world) => world.forget(ids[0]));
  expect(own(1).posts[1]!.held).not.toContain(ids[0]);
});

test("boxes open ten minutes after the war, one for each; what is left comes by letter, and on Monday the season's prize", () => {
  to("2027-03-10 12:00");
  ask(0, "End", end(ask(0, "Begin", { gridId: 1 }).info));
  to("2027-03-10 21:09");
  expect(ask(0, "TakeSettlementReward", { id: 2 }).code).toBe(RET.ClashStageSettleNotStart);
  to("2027-03-10 21:10");
  const id = closed(0);
  const box = ask(0, "TakeSettlementReward", { id });
  expect([box.code, box.info.takenInfos[ids[0]].gridId, ask(0, "TakeSettlementReward", { id }).code]).toEqual([
    Success,
    id,
    RET.ClashGuildAlreadyTakeReward,
  ]);
  game.arrive(ids[0]);
  to("2027-03-11 00:00");
  // Whoever stays over midnight is not called to yesterday's prizes.
  expect(game.read(ids[0]).data.gameClash.playerTask.jobs).toMatchObject({ 1: 0 });
  expect([letters(0, 34).length, letters(1, 34).length, game.read(ids[0]).data.clash.hasTaken]).toEqual([1, 1, false]);
  // The company opened theirs.
  game.change(ids[1], leave);
  for (const day of [12, 13, 14, 15]) to(`2027-03-${day} 00:00`);
  expect([letters(0, 35).length, letters(1, 35).length]).toEqual([1, 0]);
  const { rank } = ask(0, "GetGuildRank", { begin: 1, count: 20 });
  expect([rank.top, rank.me]).toEqual([[], undefined]);
});

test("the company sends spies, attacks and opens boxes by itself, and never takes a post's last attack", () => {
  to("2027-03-10 12:00");
  expect(own(0).spies + own(1).spies).toBeGreaterThan(0);
  to("2027-03-10 21:00");
  const posts = [0, 1].flatMap((who) => Object.values(own(who).posts));
  expect(posts.reduce((sum, { stats }) => sum + stats.length, 0)).toBeGreaterThan(4);
  expect(posts.every(({ stats, held }) => stats.length <= 2 && !held.length)).toBe(true);
  to("2027-03-10 23:00");
  expect(Object.keys(own(0).boxes).length).toBeGreaterThan(0);
  // Guilds of the company have points, too.
  const { rank } = ask(0, "GetGuildRank", { begin: 1, count: 50 });
  expect([rank.top.length, rank.top.length + rank.ranks.length]).toEqual([3, 18]);
  expect(company().length).toBeGreaterThan(0);
});

test("a week of two guilds: the log and the points are those of the replays, every prize comes once, and who leaves goes without", () => {
  let wins = 0;
  let fights = 0;
  for (let day = 10; day <= 14; day++) {
    if (day === 12) game.change(ids[1], leave);
    to(`2027-03-${day} 13:00`);
    const meets = () => own(0).guild && game.look((world) => partOf(world, own(0).guild.guildId)!.enemy);
    if (!meets()) continue;
    const { info } = ask(0, "Begin", { gridId: 1 });
    const told = end(info);
    fights++;
    if (told.result.win) wins++;
    ask(0, "End", told);
    const { log } = ask(0, "GetBattleLog", { begin: 1, count: 50, typ: 2 });
    const mine = log.filter(({ attacker }: { attacker: { playerId: number } }) => attacker.playerId === ids[0]);
    expect([mine.length, mine[0].winner === ids[0]]).toEqual([1, !!told.result.win]);
    const replay = game.look((world) => battleOf(world, mine[0].battleId))!;
    expect(!!replay.result!.win).toBe(!!told.result.win);
    expect(own(0).people[ids[0]]).toMatchObject({ attacks: 1, wins: told.result.win ? 1 : 0 });
    to(`2027-03-${day} 21:15`);
    expect(ask(0, "TakeSettlementReward", { id: closed(0) }).code).toBe(Success);
    const ready = Object.keys(tab.unionPvpAward).filter(
      (id) => ask(0, "TakeRewards", { ids: [Number(id)] }).code === Success,
    );
    expect(ready.length).toBeGreaterThan(0);
  }
  to("2027-03-15 00:00");
  // The first took all there was; the second left everything there, and then the guild.
  expect([fights >= 2, wins <= fights, letters(0, 34).length, letters(1, 34).length]).toEqual([true, true, 0, 1]);
  expect([letters(0, 35).length, letters(1, 35).length]).toEqual([1, 0]);
  to("2027-03-22 00:00");
  expect([letters(0, 35).length, letters(1, 35).length]).toEqual([2, 0]);
});
