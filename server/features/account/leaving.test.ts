/*
 * Tests what becomes of the things others share with a player whose account is deleted: duels,
 * championship, cup, treats, guild and stage records. Each test first ties the leaver to the
 * others, then deletes the account through its page, and then checks that play goes on. The leaver
 * bears a name found nowhere else, so searching the whole store for it shows whether anything
 * still tells of them. The game runs in memory on a clock that moves when a test sets it.
 */
import { beforeEach, expect, test } from "vitest";
import { GOLD } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { Rank_Type } from "../../../GamePlay/social/ranks/rankTypes";
import { Clock } from "../../Clock";
import { type AnyReply, Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { fighterOf } from "../battles/fighter";
import { finishFights } from "../battles/ordered";
import { keepRecord } from "../battles/records";
import { replayOf } from "../battles/replays";
import { hire } from "../employ/work";
import { admit, found } from "../guild/members";
import { unionOf } from "../guild/unions";
import { state as championship } from "../warRoll/state";
import account from ".";

fillTab(tables);
const [DUEL_DAY, CITY_TREAT, RACE, CHAMPIONSHIP] = [16, 15, 18, 19];
/** As nobody and nothing else is called. */
const NAME = "别忘了我";
let game: Game;
let now: number;
let [one, leaver, third] = [0, 0, 0];
let sn = 0;

const data = (id = one) => game.read(id).data;
const own = (id = one) => game.read(id).own;
const mails = (row: number, id = one) => own(id).mails.filter((mail) => mail.id === row);
const ask = (name: string, request: object = {}, id = one): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } });
/**
 * Moves the clock and at once does what fell due by then, so the next line sees the results.
 */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};
/**
 * The battle is fought here from the same info, so the reply carries the result that belongs to
 * it.
 */
const ended = (info: Init<ServerBattleInfo>) => ({ result: fought(info)! });

/** By the account's own page, as it is sent. */
function leave(id = leaver): void {
  // The key comes from the service and goes to the page's handler as a sent form. The handler
  // finds the player by the query, hence the id of 0. It deletes after its transaction has ended,
  // so the check needs a look of its own.
  const { Url } = ask("AcctSdk.AccountCancellation", {}, id);
  const query = new URLSearchParams(Url.split("?")[1]);
  game.transact((world) => account.http["leave.html"]({ world, query, id: 0, sent: true }));
  expect(game.look((world) => world.for(id))).toBeUndefined();
}
/** Where it still stands. */
const traces = (): string[] => [...game.store.keys("")].filter((key) => game.store.get(key)!.includes(NAME));

/** A Monday on which all seasons run, and three who have come far. */
beforeEach(() => {
  now = new Clock().read("2027-03-08 12:00");
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  [one, leaver, third] = ["one", "leaver", "third"].map((name) => game.enter(name)) as [number, number, number];
  for (const id of [one, leaver, third])
    game.change(id, (call) => {
      const { player } = call;
      samplePlayer(call);
      player.user.name = id === leaver ? NAME : `${id}`;
      player.duel.score = 3000;
      // One team becomes two: the first three seats of its grid and the next three, so no seat is
      // used twice.
      const [first] = player.forms.forms[0]!.team;
      const seats = Object.entries(first!.grid);
      const team = (from: number, to: number) => ({ ...first!, grid: Object.fromEntries(seats.slice(from, to)) });
      player.forms.forms.push({ type: FormationType.DuelAttack, team: [team(0, 3), team(3, 6)] });
    });
});

test("a duel against somebody who has gone counts, and in the evening everybody is paid", () => {
  let info: Init<ServerBattleInfo>;
  let tries = 0;
  do {
    // Begin is asked again until it picks the leaver. Each round drops the battle just begun and
    // the refresh items, and sets another number of wins: 0, 4, 8 and so on.
    game.change(one, ({ own, player }) => {
      own.battles = {};
      player.refresh.items = {};
      Object.assign(player.duel, { winTimes: 4 * tries++, failTimes: 0 });
    });
    info = ask("Duel.Begin").info;
  } while (info.target![0]!.id !== leaver);
  leave();
  expect(traces()).toEqual([]);
  const { result, ownerScore } = ask("Duel.End", ended(info));
  expect([result.code, data().duel.score]).toEqual([RET.Success, 3000 + ownerScore]);
  // Won or lost, the duel counts: the score ends at 3020 or 2980.
  expect(Math.abs(ownerScore)).toBe(20);
  // Ending the battle must not write the name back from what was kept of it.
  expect(traces()).toEqual([]);
  to("2027-03-08 22:01");
  expect([one, third].map((id) => mails(DUEL_DAY, id).length)).toEqual([1, 1]);
});

test("a championship goes on: whoever meets somebody who has gone wins, and the places close up", () => {
  const rounds = () => own().championship.logs.length;
  to("2027-03-13 20:01");
  game.transact((world) => {
    const { pairs, fought } = championship(world);
    const { player1, player2 } = pairs.find((pair) => Object.values(pair).includes(leaver))!;
    // The fights have to be finished first, since the result changed below is found under the key
    // of both ids. It is told from player1's side, so it is true just when the leaver is player1.
    finishFights(world, "warRoll");
    // Whoever leaves would have won.
    fought[`${player1}:${player2}`]!.won = player1 === leaver;
  });
  leave();
  to("2027-03-13 20:02");
  // The win prepared above did not count for the leaver, whose points are still listed at this
  // moment.
  expect(game.look(championship).points[leaver]).toBeLessThan(1000);
  to("2027-03-13 20:25");
  expect([rounds(), mails(RACE).length, mails(RACE, third).length]).toEqual([6, 1, 1]);
  to("2027-03-14 20:01");
  // The second one goes on the final day, when the order already exists, so it has to close up as
  // well.
  leave(third);
  to("2027-03-14 20:29");
  ask("WarRoll.Enter");
  const { order } = game.look(championship);
  expect([leaver, third].filter((id) => order.includes(id))).toEqual([]);
  expect(data().warRoll.hall.top3Info.map(({ id }) => id)).toEqual(order.slice(0, 3));
  expect(mails(CHAMPIONSHIP)).toHaveLength(1);
  expect(traces()).toEqual([]);
}, 60_000);

test("the city's cup closes up, from the first place to the last", () => {
  const enter = (id: number) => {
    game.change(id, ({ player }) => void Object.assign(player.arena, { stage: 5, maxStage: 5, hasSignUp: true }));
    return ask("Arena.EnterPeak", {}, id);
  };
  for (const id of [one, leaver, third]) enter(id);
  // The order is the ranking itself, best first. The leaver is put at the top and the other two at
  // the end, so both ends of the list are tested.
  game.transact((world) => {
    const kept = world.shared.get("cityCup") as { order: number[] };
    const others = kept.order.filter((id) => ![one, leaver, third].includes(id));
    kept.order = [leaver, ...others, one, third];
  });
  const { ranks, chaps } = enter(one);
  expect([ranks.ranks[0].id, chaps.at(-1).uid]).toEqual([leaver, third]);
  leave(third);
  expect(enter(one).chaps).toHaveLength(5);
  // Whoever stood behind has gone, so the rank stays as it was and is now the last.
  expect(enter(one).chaps.at(-1)).toEqual({ uid: one, rank: ranks.me.rank });
  leave(leaver);
  // With the first place gone everybody moves up by one: a rank of 9 becomes 8. The list still
  // shows three entries and begins with rank 1.
  expect(enter(one).ranks).toMatchObject({ me: { rank: ranks.me.rank - 1 }, ranks: [{ rank: 1 }, {}, {}] });
  expect(ask("Rank.GetRank", { type: Rank_Type.topArena, begin: 1, count: 5 }).result.code).toBe(RET.Success);
  expect(traces()).toEqual([]);
});

test("what somebody treated all to stays when they have gone, but nothing tells their name", () => {
  const [board, goal] = [5, 503];
  const reach = (id: number) =>
    game.change(id, ({ player }) => {
      player.Treasures.treasure[1] = { star: 500, level: 1, power: 0, career: {} };
    });
  const treat = () =>
    ask("Rank.GetFirstReward", { type: board }).firstPlayer.find(({ id }: { id: number }) => id === goal);
  reach(leaver);
  expect(treat()).toMatchObject({ hasTaken: false, name: NAME });
  game.change(leaver, ({ player }) => void (player.arena.top3 = [{ id: leaver }]));
  expect(ask("Arena.EarlyGetReward", {}, leaver).result.code).toBe(RET.Success);
  expect(mails(CITY_TREAT)[0]!.param).toEqual([NAME]);
  // Written straight into the shared state, as one more place where the name stands.
  game.transact(({ shared }) =>
    shared.set("starGuest", { news: [{ name: NAME, time: now, itemId: GOLD, itemNum: 1 }] }),
  );
  game.transact((world) => hire(world, one, leaver));

  leave();
  expect(traces()).toEqual([]);
  expect(data().employ.employerId).toBe(0);
  // The mail loses the name but keeps its gift.
  expect(mails(CITY_TREAT)[0]!.attach.length).toBeGreaterThan(0);
  expect(treat().name).toBeUndefined();
  expect(ask("Rank.TakeReward", { ids: [goal] }).result.code).toBe(RET.Success);
  reach(third);
  // The next to reach the goal gives it a name again, but the reward taken before stays taken.
  expect(treat()).toMatchObject({ hasTaken: true, name: `${third}` });
});

test("a guild goes on without its head, and keeps the help that they gave", () => {
  const about = { name: "Soup", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: false, powerLimit: 0 } };
  // The guild is founded while the arguments are worked out, so it exists before the second player
  // is admitted.
  game.transact((world) => admit(world.for(one)!, found(world.for(leaver)!, about), one));
  ask("Guild.AcceptBeHelpedTask", { taskId: 1 });
  expect(ask("Guild.HelpTask", { otherPlayerId: one }, leaver).result.code).toBe(RET.Success);
  leave();
  expect(traces()).toEqual([]);
  const { members, needHelpInfo } = game.look((world) => unionOf(world.for(one)!)!);
  // The help stays under the id of whoever gave it; an id is no trace of the name.
  expect([members[one]!.title, needHelpInfo.needHelpInfo[one]!.hasHelpInfo[leaver]!.helpNum]).toEqual([1, 1]);
});

test("a stage's records that were theirs are the others', and without others the company's", () => {
  const [stage, other] = Object.keys(tab.mainBossStage).map(Number) as [number, number];
  const win = (id: number, stageId: number, ftPower: number, tick: number) =>
    game.change(id, (call) => {
      const info = { stageId, fighters: [{ ...fighterOf(call.player, now), ftPower }] };
      keepRecord(call, BattleMode.MBoss, { info, result: { win: true, tick } });
    });
  const records = (id: number) => ask("MainBoss.GetStage", { id }).stage;
  // The leaver is first and has the lower power, 10 against 20, while the other is faster, 50
  // ticks against 100. So the stage's records belong to two players before one goes.
  win(leaver, stage, 10, 100);
  win(one, stage, 20, 50);
  win(leaver, other, 10, 10);
  const { time, first } = records(stage);
  expect(time).not.toBe(first);
  leave();
  // One replay now holds all three records, the one that already had the best time.
  expect(records(stage)).toEqual({ power: time, time, first: time });
  const { power } = records(other);
  // Nobody else has won this stage, yet its record must lead to a replay that exists.
  expect(game.look((world) => replayOf(world, power))).toBeDefined();
  expect(traces()).toEqual([]);
});
