/*
 * Plays hiring through a whole game with three players and the company, mostly by the same
 * requests a client would send. Before each test the game is built anew, with a clock that follows
 * the variable now, so adding seconds to it is how time passes. Fights are really computed, and
 * the levels given to the players settle who wins them. Some tests set up who works for whom
 * directly in a transaction, which costs no tries and needs no battle. Results are read from the
 * stored players, the reply codes, the records and the pushed messages gathered in told.
 */
import { beforeEach, expect, test } from "vitest";
import { GOLD } from "#content/items";
import { EMPLOYER_SHARE } from "#content/settings";
import { fillTab, Setting } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { BattleResultRecord } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { HireBattle } from "../../../GamePlay/social/hire/HireBattle";
import { hourlyPay, Told } from "../../../GamePlay/social/hire/hireRules";
import { Clock } from "../../Clock";
import { company } from "../../company/company";
import type { Session } from "../../door/Session";
import { type AnyReply, Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { finishFights } from "../battles/ordered";
import { employerOf, hire } from "./work";

fillTab(tables);
let game: Game;
let now: number;
let ids: number[];
let [one, two, three] = [0, 0, 0];
let sn = 0;
let told: string[];

const employ = (id: number) => game.read(id).data.employ;
const helpers = (id: number) => employ(id).employees.map((helper) => helper.id);
const gold = (id: number) => game.read(id).data.bag.items.find((item) => item.id === GOLD)!.count;
/**
 * Sends one request as the given player, by default the first. The serial number goes up with each
 * call, so no two requests share one.
 */
const ask = (name: string, request: object = {}, id = one): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[`Employ.${name}`]!, { ...request, head: { sn: ++sn, guide: 1 } });
const code = (name: string, request: object = {}, id = one) => ask(name, request, id).result.code;
/**
 * Moves the clock to a given time and lets the game do what has fallen due until then, such as the
 * new day or the evening.
 */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};
/** Every other one has an employer. */
const [, weak, , weaker] = company().map(({ user }) => user.id) as [number, number, number, number];
const strong = company().at(-3)!.user.id;
/**
 * Begins a battle and computes its outcome, but doesn't report it: without an EndBattle afterwards
 * it stays running, which some tests rely on. A refused start throws, so tests that expect a
 * refusal ask for BeginBattle themselves.
 */
const fight = (uid: number, bType = HireBattle.Hire, id = one): BattleResultRecord => {
  const { info, result } = ask("BeginBattle", { uid, bType }, id);
  if (!info) throw new Error(`refused with code ${result.code}`);
  return fought(info)!;
};
/**
 * Reading changes things: kind 1 empties the news, kind 2 sets the unread number to 0. Asking
 * twice for news therefore gives an empty list the second time.
 */
const kinds = (id: number, rType = 2) => ask("GetRecord", { count: 50, rType }, id).records.map((r: any) => r.rType);

beforeEach(() => {
  now = new Clock().read("2027-03-08 12:00");
  // The clock wants milliseconds while now is in seconds. It reads the variable at every call, so
  // later changes count at once.
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  ids = ["one", "two", "three"].map((name) => game.enter(name));
  [one, two, three] = ids as [number, number, number];
  told = [];
  for (const id of ids) {
    game.change(id, samplePlayer);
    // Notes a push as receiver, method, kind of change and the other one's index: "0
    // NotifyEmployeeChange 11" says that the first player got (1) the helper with index 1. An
    // employer of 0 would show as -1, being in no list.
    const push = (message: number, { add, employeeInfo, employerId }: any) => {
      const { service, method } = rpc[message]!;
      if (service === "Employ")
        told.push(`${ids.indexOf(id)} ${method} ${add ?? ""}${ids.indexOf(employeeInfo?.id ?? employerId)}`);
    };
    game.sessions.set(id, { push } as unknown as Session);
  }
  // The first can now beat the second, and the third can beat both.
  strengthen(two, 1);
  strengthen(three, 90);
});
/**
 * Levels all seats alike and sets the name, by which the search test finds the second player. It
 * may stand below beforeEach because the callback runs after the module has loaded.
 */
const strengthen = (id: number, level: number) =>
  game.change(id, ({ player }) => {
    player.user.name = ["one", "two", "three"][ids.indexOf(id)]!;
    for (const seat of Object.values(player.heroes.grids)) seat.level = level;
  });

test("two players hire, win away and break free, and each hears of it", () => {
  expect(code("EndBattle", { result: fight(two) })).toBe(RET.Success);
  expect([helpers(one), employ(two).employerId]).toEqual([[two], one]);
  expect(told.sort()).toEqual(["0 NotifyEmployeeChange 11", "1 NotifyEmployerChange 0"]);
  told = [];

  // The third has to beat the employer.
  expect(code("BeginBattle", { uid: two, bType: HireBattle.Hire }, three)).toBe(RET.EmployHasEmployer);
  expect(code("EndBattle", { result: fight(two, HireBattle.Poach, three) }, three)).toBe(RET.Success);
  expect(ids.map(helpers)).toEqual([[], [], [two]]);
  // Change 2 takes a helper away and 1 adds one, so 21 and 11 both speak of the second player, who
  // moves from the first to the third.
  expect(told.sort()).toEqual(["0 NotifyEmployeeChange 21", "1 NotifyEmployerChange 2", "2 NotifyEmployeeChange 11"]);

  // A lost fight is still reported with success; it just leaves the employer in place.
  const lost = fight(three, HireBattle.Free, two);
  expect([lost.win, code("EndBattle", { result: lost }, two), employ(two).employerId]).toEqual([
    false,
    RET.Success,
    three,
  ]);
  strengthen(two, 90);
  strengthen(three, 1);
  expect(code("EndBattle", { result: fight(three, HireBattle.Free, two) }, two)).toBe(RET.Success);
  expect([ids.flatMap(helpers), employ(two).employerId]).toEqual([[], 0]);
  // Winning freedom is no news to the one who won it, so BrokeFree is missing here and turns up in
  // the full list below.
  expect(ids.map((id) => kinds(id, 1))).toEqual([[Told.HelperWon], [Told.Hired, Told.Hired], [Told.HelperLeft]]);
  expect([kinds(two, 1), kinds(two)]).toEqual([[], [Told.Hired, Told.Hired, Told.BrokeFree]]);
  expect(employ(two).noReadNum).toBe(0);
});

test("nobody fights about whom somebody fights about already; what was left counts after five minutes", () => {
  fight(weak);
  expect(code("BeginBattle", { uid: weak, bType: HireBattle.Hire }, three)).toBe(RET.EmployBusy);
  // Being busy is found out before a try is counted.
  expect(employ(three).battleTimes).toBe(0);
  // The same fight goes on and costs nothing more.
  fight(weak);
  expect(employ(one).battleTimes).toBe(1);
  now += 300;
  // The third player's request books the old battle of the first, who has sent nothing since. That
  // win gives the worker an employer, so the refusal is no longer EmployBusy.
  expect(code("BeginBattle", { uid: weak, bType: HireBattle.Hire }, three)).toBe(RET.EmployHasEmployer);
  now += 1;
  expect(code("GetRecord", { count: 1, rType: 2 })).toBe(RET.Success);
  expect(helpers(one)).toEqual([weak]);
  fight(weaker);
  // What was left is booked before the next one begins.
  fight(three);
  // Three tries: weak, weaker and three, with nothing for the repeated start. The last battle is
  // still running, so it has brought no helper.
  expect([helpers(one), employ(one).battleTimes]).toEqual([[weak, weaker], 3]);
});

test("a fight needs a place, a rival and one of the day's tries", () => {
  const refused = (uid: number, bType: HireBattle) => code("BeginBattle", { uid, bType });
  game.transact((world) => {
    hire(world, one, three);
    hire(world, weak, one);
  });
  // One place of three is taken, so none of these fails for want of a place. The unknown kind 4 is
  // turned down before any rule about work is looked at.
  expect([
    refused(weak, HireBattle.Hire),
    refused(three, HireBattle.Hire),
    refused(weaker, HireBattle.Poach),
    refused(one, HireBattle.Hire),
    refused(two, HireBattle.Free),
    refused(7, HireBattle.Hire),
    refused(weaker, 4 as HireBattle),
  ]).toEqual([
    RET.EmployOwnHelper,
    RET.EmployOwnEmployer,
    RET.EmployIsFree,
    RET.Refused,
    RET.EmployIsFree,
    RET.PlayerGone,
    RET.Refused,
  ]);
  // At stage 36 there are three places.
  game.transact((world) => {
    // Two more beside weak make three, and the shop is full.
    for (const { user } of company().slice(10, 12)) hire(world, user.id, one);
  });
  expect(refused(weaker, HireBattle.Hire)).toBe(RET.EmployNoPlace);
  // Places are checked before tries, so one has to be free again for EmployNoTimes to show.
  expect(code("Dismiss", { uid: weak })).toBe(RET.Success);
  game.change(one, ({ player }) => void (player.employ.battleTimes = 5));
  expect(refused(weaker, HireBattle.Hire)).toBe(RET.EmployNoTimes);
  to("2027-03-09 00:01");
  expect(refused(weaker, HireBattle.Hire)).toBe(RET.Success);
});

test("helpers earn for eight hours, the own employer gets a tenth, and that is not shared again", () => {
  game.transact((world) => {
    hire(world, two, one);
    hire(world, weak, one);
    hire(world, one, three);
  });
  expect(code("TakeReward", { uid: 0 })).toBe(RET.EmployNothing);
  // Ten hours pass, but pay stops at eight.
  now += 10 * 3600;
  const stages = [70136, company()[1]!.battle.stageId];
  const earned = stages.map((stage) => Math.floor(8 * hourlyPay(stage)));
  // Asked for its side effect: it brings curDonate up to date, which is otherwise as old as the
  // last count.
  ask("GetRecord", { count: 50, rType: 1 });
  expect(employ(one).employees.map(({ curDonate }) => curDonate)).toEqual(earned);

  const [before, all] = [gold(one), earned[0]! + earned[1]!];
  // The setting is in thousandths and the result is cut to whole gold: at 100, earnings of 1234
  // give a share of 123.
  const share = Math.trunc((all * Setting[EMPLOYER_SHARE]) / 1000);
  expect(ask("TakeReward", { uid: 0 }).result.show).toEqual([{ id: GOLD, count: all - share }]);
  expect([gold(one) - before, employ(one).historyTotalCut]).toEqual([all - share, share]);
  expect(employ(three).employees).toMatchObject([{ id: one, curCut: share }]);

  // Who leaves is paid out first; of what was somebody's share already nobody takes another.
  game.transact((world) => hire(world, three, weaker));
  const had = gold(three);
  expect(code("Dismiss", { uid: one }, three)).toBe(RET.Success);
  const own = Math.floor(8 * hourlyPay(70136));
  // The third now has an employer too, who takes a tenth of what the helper earned but nothing of
  // the waiting share. With 800 earned and a share of 150, 800 - 80 + 150 = 870 comes in.
  expect(gold(three) - had).toBe(own - Math.trunc(own / 10) + share);
  expect([employ(one).employerId, helpers(three)]).toEqual([0, []]);
});

test("lists name those who can be hired, with their employers, and change after half a minute", () => {
  game.transact((world) => hire(world, two, three));
  game.change(one, ({ player }) => void (player.friend.friends = [two]));
  const list = (rType: number) => ask("Recommend", { rType }).recommends;
  const near = list(1);
  expect(near).toHaveLength(10);
  expect(list(1)).toEqual(near);
  // Exactly thirty seconds are enough, since the list changes as soon as now reaches refreshCD.
  now += 30;
  expect(list(1)).not.toEqual(near);
  expect(list(2).every((one: { employerId: number }) => !one.employerId)).toBe(true);
  expect(list(3)).toEqual([{ id: two, employerId: three }]);
  expect(ask("Search", { name: "two" }).recommends).toEqual([{ id: two, employerId: three }]);
});

test("in the evening one of the company wants to leave, and somebody stronger looks for people", () => {
  game.transact((world) => {
    hire(world, strong, one);
    hire(world, weak, two);
  });
  // Somebody comes for a player when id plus day divides by three, so three days in a row hold one
  // such evening for whatever id. The last is 55 hours after the start, short of the three days
  // after which absent players are left in peace.
  for (const day of [8, 9, 10]) {
    to(`2027-03-${String(day).padStart(2, "0")} 19:00`);
    game.transact((world) => finishFights(world, "employ"));
  }
  expect(helpers(one)).toEqual([]);
  expect(employ(two).employerId).toBeGreaterThan(0);
  expect(kinds(one, 1)).toContain(Told.HelperLeft);
});

test("whoever deletes the account leaves everybody's shop, and nobody is left without a word", () => {
  game.transact((world) => {
    hire(world, one, two);
    hire(world, three, one);
    hire(world, weak, one);
  });
  fight(weaker);
  now += 3600;
  const had = gold(two);
  game.transact((world) => world.forget(one));
  expect([helpers(two), employ(three).employerId]).toEqual([[], 0]);
  // Leaving pays the employer for the hour worked before the helper is removed.
  expect(gold(two)).toBeGreaterThan(had);
  expect([two, three].flatMap((id) => kinds(id))).toEqual([]);
  expect(game.look((world) => [weak, one, three].map((id) => employerOf(world, id)))).toEqual([0, 0, 0]);
  // The deleted player was still fighting about this worker, who must be open to others again.
  expect(code("BeginBattle", { uid: weaker, bType: HireBattle.Hire }, three)).toBe(RET.Success);
});
