/*
 * Plays duels through a whole game that lives in memory, with requests answered as they are for a
 * client. Before each test two players enter anew and get the sample record; a test then arranges
 * what it needs with game.change, asks, and reads the outcome back from the game. Time is the
 * shared variable `now`, in seconds, which the game's clock reads at each look. Moving it is not
 * enough for mails and other happenings of the hour: these are due when the game catches up, which
 * `to` sees to.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { FormationType } from "#shared/FormationType";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { Clock } from "../../Clock";
import { type AnyReply, Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { fought } from "../battles/fight";
import { replayOf } from "../battles/replays";

// Has to come before anybody enters, since a new player's record already looks up the season in
// these tables.
fillTab(tables);
let game: Game;
let now: number;
let [one, other] = [0, 0];
/**
 * Goes on rising from test to test, so no two requests carry the same number.
 */
let sn = 0;

const data = (id = one) => game.read(id).data;
const own = (id = one) => game.read(id).own;
const count = (item: number) => data().bag.items.find((entry) => entry.id === item)?.count ?? 0;
/**
 * A refusal is not thrown here but comes back as a code in the result.
 */
const ask = (name: string, request: object = {}, id = one): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[`Duel.${name}`]!, { ...request, head: { sn: ++sn, guide: 1 } });
/**
 * Sets the time and lets everything happen that was due until then.
 */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
};
/**
 * Fights the battle out from what Begin gave, and makes the report that End expects.
 */
const ended = (info: Init<ServerBattleInfo>) => ({ result: fought(info)! });
const mails = (row: number, id = one) => own(id).mails.filter((mail) => mail.id === row).length;

/** A Monday after the season has begun, and two players; only the first has two teams. */
beforeEach(() => {
  now = new Clock().read("2027-03-08 12:00");
  // The clock wants milliseconds, `now` counts seconds.
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  [one, other] = ["one", "other"].map((name) => game.enter(name)) as [number, number];
  for (const id of [one, other]) game.change(id, samplePlayer);
});
const giveTwoTeams = (id: number) =>
  game.change(id, ({ player }) => {
    // Splits one team into two by its seats, the first three and the next three. At least four
    // seats must be taken, or the second team is empty and the player can't be a rival.
    const [first] = player.forms.forms[0]!.team;
    const seats = Object.entries(first!.grid);
    const team = (from: number, to: number) => ({ ...first!, grid: Object.fromEntries(seats.slice(from, to)) });
    player.forms.forms.push({ type: FormationType.DuelAttack, team: [team(0, 3), team(3, 6)] });
  });

test("a duel moves points and places, is in the log with its replay, and its price goes as it begins", () => {
  // Three and no more: the fourth duel of a day brings the weak opponent, who may give up without
  // a battle.
  for (let i = 0; i < 3; i++) {
    const { score } = data().duel;
    const { info, target } = ask("Begin");
    expect(info.target.map(({ hero }: { hero: object }) => Object.keys(hero).length > 0)).toEqual([true, true]);
    const { ownerScore, rank } = ask("End", ended(info));
    expect([data().duel.score, rank.me.common.score]).toEqual([score + ownerScore, score + ownerScore]);
    expect(target.power).toBeGreaterThan(0);
  }
  const { logs } = ask("GetBattleLog");
  expect(logs).toHaveLength(3);
  expect(game.look((world) => logs.every(({ battleId }: { battleId: number }) => replayOf(world, battleId)))).toBe(
    true,
  );

  // With 5 challenges used the next one costs 30 diamonds; with 10 used there is none left to buy.
  // The price is gone although no End follows.
  game.change(one, ({ player }) => void (player.refresh.items[10] = { times: 5, buyTimes: 0 }));
  const before = count(DIAMONDS);
  ask("Begin");
  expect(before - count(DIAMONDS)).toBe(30);
  game.change(one, ({ player }) => void (player.refresh.items[10] = { times: 10, buyTimes: 0 }));
  expect(ask("Begin").result.code).toBe(RET.BattleBuyTimesLimit);
});

test("every fourth duel somebody gives up at once", () => {
  // Three duels fought make the next one the fourth, as 3 % 4 is 3.
  game.change(one, ({ player }) => void (player.duel.winTimes = 3));
  const { info, score } = ask("Begin");
  // Begin has settled the duel itself: there is no battle to fight, and the points are already
  // added to the 1000 of the start.
  expect([info, score > 0, data().duel.score]).toEqual([undefined, true, 1000 + score]);
  expect(own().duelLogs).toMatchObject([{ battleId: 0, winner: one }]);
});

test("whoever leaves a duel finds its end in the log, once, and a late end gets the same answer", () => {
  const { info } = ask("Begin");
  // One second more than the 600 after which Enter ends a duel that was left.
  now += 601;
  ask("Enter");
  const { score } = data().duel;
  expect(own().duelLogs).toHaveLength(1);
  // The answer was kept when Enter booked the duel, so neither points nor log change a second
  // time.
  const { ownerScore } = ask("End", ended(info));
  expect([1000 + ownerScore, data().duel.score, own().duelLogs.length]).toEqual([score, score, 1]);
});

test("players with two teams meet, and what one wins the other loses", () => {
  for (const id of [one, other]) giveTwoTeams(id);
  // Until the other one is drawn.
  for (let i = 0; i < 40 && !own(other).duelLogs.length; i++) {
    // The number of duels fought changes who is drawn. Where i would bring the weak opponent it
    // becomes a multiple of four, 3 turning into 12 and 7 into 28. Emptying the refresh items
    // keeps the challenges from running out.
    game.change(one, ({ player }) => {
      player.refresh.items = {};
      Object.assign(player.duel, { winTimes: i % 4 === 3 ? 4 * i : i, failTimes: 0 });
    });
    const { info } = ask("Begin");
    // Without info the opponent gave up, and there is nothing to end.
    if (info) ask("End", ended(info));
  }
  const [log] = own(other).duelLogs;
  expect(log!.attacker!.playerId).toBe(one);
  expect(data(other).duel.score).toBe(1000 + log!.defender!.score!);
  // Subtracted from 0 because toBe tells -0 from 0, which would matter if no points moved.
  expect(log!.defender!.score).toBe(0 - log!.attacker!.score!);
});

test("rewards are given once, to whoever has earned them", () => {
  game.change(one, ({ player }) => {
    Object.assign(player.duel, { score: 1200, maxStage: 3, winTimes: 1, failTimes: 2 });
  });
  const take = (what: "Day" | "Stage", id: number) => ask(`Take${what}Reward`, { ids: [id] }).result.code;
  // Rows of type 1 count defeats as well, 3 duels here, the others just the 1 win. The last 1 is
  // refused because it has been taken.
  expect([1, 3, 4, 1].map((id) => take("Day", id))).toEqual([RET.Success, RET.Success, RET.Refused, RET.Refused]);
  // Stage 2 lies within the best stage, 3, but is given once; stage 4 lies beyond it.
  expect([2, 2, 4].map((id) => take("Stage", id))).toEqual([RET.Success, RET.Refused, RET.Refused]);
});

test("the street pays every evening, the city on Friday; then nobody duels until everybody starts over on Monday", () => {
  game.change(one, ({ player }) => void (player.duel.score = 2600));
  // Just after midnight, so Monday's payday at 22:00 has passed.
  to("2027-03-09 00:01");
  expect([mails(16), mails(17), mails(16, other)]).toEqual([1, 0, 0]);
  to("2027-03-12 22:01");
  // Tuesday to Friday add four evenings to Monday's one; the city pays once, on the last.
  expect([mails(16), mails(17)]).toEqual([5, 1]);
  expect(ask("Begin").result.code).toBe(RET.DuelSeasonEnd);
  to("2027-03-14 23:00");
  // No evening pays at the weekend, and the score stays until the new season.
  expect([mails(16), mails(17), data().duel.score]).toEqual([5, 1, 2600]);
  to("2027-03-15 06:00");
  ask("Enter");
  expect(data().duel).toMatchObject({ score: 1000, maxStage: 1 });
  expect(ask("Begin").result.code).toBe(RET.Success);
});

test("leaderboards: of all streets and of the own one; whoever can't duel yet still has an answer", () => {
  const [city, street] = [
    ask("GetCrossRank", { type: 401, begin: 1, count: 20 }),
    ask("GetRank", { begin: 1, count: 20 }),
  ];
  expect(city.rank.top.map(({ rank }: { rank: number }) => rank)).toEqual([1, 2, 3]);
  // The first three stand apart in `top`, so the first page of the others starts at 4.
  expect(city.rank.ranks[0].rank).toBe(4);
  // Just a part of the company lives in the player's street, so fewer are ahead there.
  expect(street.rank.me.rank).toBeLessThan(city.rank.me.rank);
  const further = ask("GetCrossRank", { type: 402, begin: 21, count: 20 });
  expect(further.rank.ranks[0].rank).toBe(21);
  // Sets the player back to a stage where duels are not open yet: Enter doesn't ask for that,
  // Begin does.
  game.change(other, ({ player }) => void (player.battle.stageId = 70101));
  expect([ask("Enter", {}, other).result.code, ask("Begin", {}, other).result.code]).toEqual([
    RET.Success,
    RET.Refused,
  ]);
  expect(Object.keys(tab.rollArenaStage)).toHaveLength(20);
});
