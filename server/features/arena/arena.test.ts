/*
 * Plays the arena the way a client would, by named requests to a whole game that keeps its data in
 * memory. Before each test a new game with two players is made, and the shared variables game, now
 * and ids point to it. Tests ask for something, then compare the reply with what the players'
 * data, bags and mails hold. Where a situation would take long to reach, they write it straight
 * into a player. Time stands still unless a test moves now, and usually the game has to catch up
 * after that.
 */
import { beforeEach, expect, test } from "vitest";
import { BUN, CUP_COINS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { Clock } from "../../Clock";
import type { Call } from "../../Feature";
import { type AnyReply, Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { grant } from "../items";
import { orderOf } from "./city";

// Once for all tests, and before the first game is made, because players and expectations both
// draw on these tables.
fillTab(tables);
const DAY = 86_400;
let game: Game;
let now: number;
let ids: number[];
/**
 * Never set back, so each request has a number of its own, even when the same one is sent twice.
 */
let sn = 0;

const change = (id: number, by: (call: Call) => void) => game.change(id, by);
const data = (id = ids[0]!) => game.read(id).data;
const own = (id = ids[0]!) => game.read(id).own;
/**
 * An item that isn't in the bag counts as 0.
 */
const count = (item: number, id?: number) => data(id).bag.items.find((entry) => entry.id === item)?.count ?? 0;
/**
 * Refusals come back as result.code instead of being thrown, so a test can compare them like any
 * other reply.
 */
const ask = (name: string, request: object = {}, id = ids[0]!): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[`Arena.${name}`]!, { ...request, head: { sn: ++sn, guide: 1 } });
/**
 * Sets the time and then lets the game do what has fallen due by then.
 */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};
/**
 * Works out the fight from what the server sent, so the reported end is the real one and a test
 * needn't know who wins.
 */
const ended = (info: Init<ServerBattleInfo>) => ({ result: fought(info)! });
const mails = (row: number, id?: number) => own(id).mails.filter((mail) => mail.id === row);

/** A Monday after the season has begun, and two players. */
beforeEach(() => {
  // Counted in seconds, while the clock below wants milliseconds. It gets a function, so later
  // changes of now reach the game.
  now = new Clock().read("2027-03-08 12:00");
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  ids = ["one", "two"].map((name) => game.enter(name));
  for (const id of ids)
    change(id, (call) => {
      // The sample comes first; the arena values after it replace whatever it brought, so that
      // every test starts from 1000 points and no fights.
      samplePlayer(call);
      Object.assign(call.player.arena, {
        score: 1000,
        stage: 0,
        maxStage: 0,
        stageIds: [],
        battleTimes: 0,
        hasSignUp: false,
      });
    });
});

test("a fight costs a free one, then a bun; only who was offered can be fought, and the same one goes on", () => {
  ask("Enter");
  const [{ uid }] = ask("Chap").chaps;
  // An id that Chap didn't offer.
  expect(ask("Begin", { id: 1300 }).result.code).toBe(RET.Refused);
  const { info } = ask("Begin", { id: uid });
  // Asking again gives the same fight and isn't charged again, which is why chapTimes is still 1.
  expect(ask("Begin", { id: uid }).info).toEqual(info);
  expect(data().arena.chapTimes).toBe(1);

  const { changes, chaps } = ask("End", ended(info));
  // The reply tells the difference, so this holds for a victory and a defeat alike.
  expect([data().arena.score, data().arena.battleTimes]).toEqual([1000 + changes[0].score, 1]);
  change(ids[0]!, (call) => {
    // As if all free fights were used up: without a bun the next one fails, and with a single bun
    // it succeeds and leaves none.
    call.player.arena.chapTimes = 5;
  });
  expect(ask("Begin", { id: chaps[0].uid }).result.code).toBe(RET.ItemNotEnough);
  change(ids[0]!, (call) => void grant(call, [[BUN, 1]]));
  expect([ask("Begin", { id: chaps[0].uid }).result.code, count(BUN)]).toEqual([RET.Success, 0]);
});

test("who leaves a fight finds its end in the reports, and a late end is answered with that", () => {
  ask("Enter");
  const [{ uid }] = ask("Chap").chaps;
  const { info } = ask("Begin", { id: uid });
  const end = ended(info);
  // Long enough for the server to end the fight by itself.
  now += 301;
  const { logs } = ask("GetBattleLog");
  // The end was never sent, yet the report agrees with the one worked out here: both sides reach
  // the same result from the same info.
  expect(logs).toMatchObject([{ enemyId: uid, win: !!end.result.win, score: data().arena.score - 1000 }]);
  const [score, coins] = [data().arena.score, count(CUP_COINS)];
  const late = ask("End", end);
  // The late end is accepted and answered with the points already booked; score and coins stay as
  // they were.
  expect([late.result.code, late.changes[0].score]).toEqual([RET.Success, score - 1000]);
  expect([data().arena.score, count(CUP_COINS)]).toEqual([score, coins]);
});

test("each reward is given once, and only when it is due", () => {
  change(ids[0]!, ({ player }) => {
    // Two fights are enough for the first daily reward but not for the second.
    player.arena.battleTimes = 2;
  });
  ask("Enter");
  // One request for each id, in order, so the repeated 1 shows that a second claim is refused.
  const codes = (name: string, ...asked: number[]) => asked.map((id) => ask(name, { ids: [id] }).result.code);
  expect(codes("TakeStageReward", 1, 1, 2)).toEqual([RET.Success, RET.Refused, RET.Refused]);
  expect(codes("TakeDayReward", 1, 1, 2)).toEqual([RET.Success, RET.Refused, RET.Refused]);
});

test("in the city two players change places, and the one who was beaten hears of it", () => {
  for (const id of ids) {
    ask("Enter", {}, id);
    change(id, ({ player }) => {
      Object.assign(player.arena, { score: 1300, stage: 5, maxStage: 5 });
    });
  }
  const [weak, strong] = ids as [number, number];
  // Still Monday, when the city is closed; by Thursday morning it is open.
  expect(ask("EnterPeak").result.code).toBe(RET.Refused);
  to("2027-03-11 06:00");
  // Equals stand in the order in which they once came to the server; then one of them forgets all that the crew can do.
  const places = [weak, strong].map((id) => ask("EnterPeak", {}, id).ranks.me.rank);
  expect(places[1]).toBe(places[0] + 1);
  change(weak, ({ player }) => {
    // Weakened only after the places were settled, so the other one wins from the place behind.
    for (const seat of Object.values(player.heroes.grids)) Object.assign(seat, { level: 1, stage: 0 });
  });
  change(strong, ({ own }) => {
    // Puts the place on the offer by hand, so the test doesn't depend on which ones are drawn.
    own.cityOffer.places.push(places[0]);
  });
  const { info } = ask("PeakBegin", { rank: places[0] }, strong);
  const end = ask("PeakEnd", ended(info), strong);
  // A smaller rank is better: the winner goes up by one and the loser down by one.
  expect(end.changes).toEqual([{ rank: -1 }, { rank: 1 }]);
  expect([end.ranks.me.rank, data(weak).peakArena]).toEqual([places[0], { oldRank: places[0], newRank: places[1] }]);
  // Told from the loser's side, hence the lost fight against the stronger one.
  expect(own(weak).arenaReports.city).toMatchObject([{ enemyId: strong, win: false, rank: 1 }]);
  // Whoever comes back has seen it.
  ask("Enter", {}, weak);
  // Old and new place are equal now, so the change is told only once.
  expect(data(weak).peakArena).toEqual({ oldRank: places[1], newRank: places[1] });
});

test("the city's cup has all who have come far enough, here or away; who gets so far later moves the weaker ones down", () => {
  const [away, late] = ids as [number, number];
  for (const id of ids) ask("Enter", {}, id);
  change(away, ({ player }) => void Object.assign(player.arena, { score: 1300, stage: 5 }));
  to("2027-03-11 06:00");
  // indexOf gives -1 for somebody who isn't in the order, so 0 means no place at all.
  const placeOf = (id: number) => game.look((world) => orderOf(world).indexOf(id) + 1);
  const before = placeOf(away);
  expect([before > 0, placeOf(late)]).toEqual([true, 0]);
  change(late, ({ player }) => {
    Object.assign(player.arena, { score: 1300 });
    // Makes the latecomer stronger than the equal who is already in, so that they are placed no
    // lower than that one was.
    player.heroes.laird.stage++;
  });
  ask("Enter", {}, late);
  // Exactly one place down, as only one player has come in above.
  expect([placeOf(late) <= before, placeOf(away)]).toEqual([true, before + 1]);
  game.arrive(away);
  expect(data(away).peakArena.newRank).toBe(before + 1);
});

test("those behind are swept for as many fights as are left, and more can be bought", () => {
  change(ids[0]!, ({ player }) => {
    player.arena.hasSignUp = true;
  });
  ask("EnterPeak");
  // Five are left, and asking for six is refused as a whole instead of being cut to five.
  expect(ask("PeakSweep", { count: 6 }).result.code).toBe(RET.BattleBuyTimesLimit);
  // Five sweeps bring 100 coins, 20 for each.
  expect([ask("PeakSweep", { count: 5 }).result.code, count(CUP_COINS)]).toEqual([RET.Success, 100]);
  expect(ask("PeakSweep", { count: 1 }).result.code).toBe(RET.BattleBuyTimesLimit);
  expect(ask("PeakBuy", { count: 6 }).result.code).toBe(RET.BattleBuyTimesLimit);
  // The two together cost 80 of the 99,999 that the sample player owns.
  expect([ask("PeakBuy", { count: 2 }).result.code, count(2)]).toEqual([RET.Success, 99_999 - 80]);
  expect(ask("PeakSweep", { count: 2 }).result.code).toBe(RET.Success);
});

test("two weeks: every evening pays once, on Sunday the season too; the champion treats everybody once", () => {
  ask("Enter");
  change(ids[0]!, ({ player }) => {
    Object.assign(player.arena, { score: 5000, stage: 10, maxStage: 10 });
  });
  // Day by day, so that the game catches up with each evening in turn instead of with two weeks at
  // once.
  for (let day = 0; day < 14; day++) {
    now += DAY;
    game.catchUp();
  }
  // The second player never came; in the second season the first one did not, either.
  expect([11, 12, 13, 14].map((row) => mails(row).length)).toEqual([7, 1, 4, 1]);
  expect(own(ids[1]).mails.filter(({ id }) => id >= 11)).toEqual([]);
  expect(mails(12)[0]).toMatchObject({
    param: ["1"],
    attach: tab.arenaSeasonRank[1]!.reward.map(([id, count]) => ({ id, count })),
  });
  game.arrive(ids[0]!);
  // Coming back after the season's end starts the arena afresh, with the 1000 points from before.
  expect(data().arena).toMatchObject({ score: 1000, stage: 0, hasSignUp: false });
  expect(data().arena.top3).toHaveLength(3);

  // Refused until the player's own id stands first in top3; then it works once.
  expect(ask("EarlyGetReward").result.code).toBe(RET.Refused);
  change(ids[0]!, ({ player }) => {
    player.arena.top3[0]!.id = ids[0]!;
  });
  expect(["EarlyGetReward", "EarlyGetReward"].map((name) => ask(name).result.code)).toEqual([RET.Success, RET.Refused]);
  // One letter for each player, also for the second one, who never came.
  expect(ids.map((id) => mails(15, id).length)).toEqual([1, 1]);
});
