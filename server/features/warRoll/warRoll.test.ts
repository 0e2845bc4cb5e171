/*
 * Plays the betting championship through the game's own requests, on a store in memory and a clock
 * that the tests set. Each test starts from a new game. To move on, a test calls to, which sets
 * now, lets the game catch up and sends Enter for the first player; after that data and own read
 * back what has become of a player. The helpers speak of the first of ids when no player is named,
 * so a test that replaces ids changes whom they all mean.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BUN_CHIPS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { payout } from "../../../GamePlay/pvp/championship/bets";
import { samplePlayer } from "../../../GamePlay/samplePlayer";
import { Clock } from "../../Clock";
import type { Session } from "../../door/Session";
import type { Call } from "../../Feature";
import { type AnyReply, Game } from "../../Game";
import { memoryStore } from "../../storage/Store";
import { grant } from "../items";

fillTab(tables);
const [RACE_MAIL, SEASON_MAIL] = [18, 19];
const { Success, WarRollHasGuess, WarRollNoInGuessStage, WarRollLikeNotEnough, ItemNotEnough } = RET;
let game: Game;
let now: number;
let ids: number[];
/**
 * Not set back between tests: each request has a higher number than the one before, whoever sends
 * it.
 */
let sn = 0;

const data = (id = ids[0]!) => game.read(id).data;
const own = (id = ids[0]!) => game.read(id).own;
const tokens = (id?: number) => data(id).bag.items.find((item) => item.id === BUN_CHIPS)?.count ?? 0;
const mails = (row: number, id?: number) => own(id).mails.filter((mail) => mail.id === row);
/**
 * A refusal is not thrown but comes back in result.code, so a bare ask goes on whether it was
 * granted or not.
 */
const ask = (name: string, request: object = {}, id = ids[0]!): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[`WarRoll.${name}`]!, { ...request, head: { sn: ++sn, guide: 1 } });
const code = (name: string, request?: object, id?: number) => ask(name, request, id).result.code;
/** By the server's clock; all that fell due until then happens. */
const to = (time: string) => {
  now = new Clock().read(time);
  game.catchUp();
  ask("Enter");
};
const guess = () => data().warRoll.guess;

/** A Friday before the ladder ends, and two of its best duelists. */
beforeEach(() => {
  // Set before the game is built, whose clock reads it. Here it counts seconds; the clock wants
  // milliseconds.
  now = new Clock().read("2027-03-12 12:00");
  game = new Game(new Clock(() => 1000 * now), memoryStore());
  ids = ["one", "two"].map((name) => game.enter(name));
  for (const id of ids)
    game.change(id, (call: Call) => {
      samplePlayer(call);
      call.player.duel.score = 3000;
    });
});

test("a bet is placed once a round while it can be, and pays exactly once", () => {
  to("2027-03-13 20:00");
  expect([guess().stage, guess().winnerId, guess().battleId]).toEqual([1, 0, 0]);
  const [left, right] = guess().opposingSides.map(({ id }) => id);
  expect(code("Guess", { targetId: left, betNum: 50 })).toBe(ItemNotEnough);
  // The second request adds nothing: there are 100 tokens afterwards, not 200.
  for (let i = 0; i < 2; i++) ask("TakeGuessCoinAuto", { autoType: 1 });
  expect([tokens(), guess().autoTaken]).toEqual([100, true]);
  for (const betNum of [-5, 0.5, 1001]) expect(code("Guess", { targetId: left, betNum })).not.toBe(Success);
  // 7 is neither of the two sides. The answer is the same as for a bet that comes too late.
  expect(code("Guess", { targetId: 7, betNum: 5 })).toBe(WarRollNoInGuessStage);

  expect(code("Guess", { targetId: left, betNum: 100 })).toBe(Success);
  // All 100 tokens are spent by now, yet the answer is not ItemNotEnough: an earlier bet is looked
  // for before the tokens are.
  expect(code("Guess", { targetId: right, betNum: 100 })).toBe(WarRollHasGuess);
  expect([tokens(), guess().myBetId, guess().myBetNum]).toEqual([0, left, 100]);
  expect(guess().opposingSides.map(({ odds }) => odds)).toEqual([1400, 1700]);
  // Nobody is paid before it is decided.
  ask("TakeGuessCoinAuto", { autoType: 2 });
  expect([tokens(), ask("GetGuessData").guesses]).toEqual([0, []]);

  to("2027-03-13 20:02");
  expect(code("Guess", { targetId: left, betNum: 5 }, ids[1])).toBe(WarRollNoInGuessStage);
  expect(guess().battleId).toBeGreaterThan(0);
  // There were 0 tokens before, so what is there after two requests has to be a single payout.
  for (let i = 0; i < 2; i++) ask("TakeGuessCoinAuto", { autoType: 2 });
  const [told] = ask("GetGuessData").guesses;
  expect([tokens(), told.winnerId]).toEqual([payout(told), guess().winnerId]);
});

test("a bet is told to all who are here, and reads nothing of those who are away", () => {
  const [here, away] = [ids[1]!, game.enter("three")];
  to("2027-03-13 20:00");
  ask("TakeGuessCoinAuto", { autoType: 1 });
  const push = vi.fn();
  game.sessions.set(here, { push } as unknown as Session);
  // Watched only from here on, so that the reads for entering and for taking the tokens do not
  // count.
  const read = vi.spyOn(game.store, "get");
  ask("Guess", { targetId: guess().opposingSides[0]!.id, betNum: 100 });
  expect(push.mock.calls).toEqual([
    [rpcMap["WarRoll.NotifyGuessData"], expect.objectContaining({ opposingSides: guess().opposingSides })],
  ]);
  expect(read.mock.calls.filter(([key]) => key.startsWith(`player/${away}/`))).toEqual([]);
});

test("from the first round to the champion: everybody who played is ranked and paid once", () => {
  to("2027-03-13 20:25");
  expect(own().championship.logs).toHaveLength(6);
  expect(own().championship.logs.every(({ battleId }) => battleId)).toBe(true);
  expect(mails(RACE_MAIL)).toHaveLength(1);

  // A bet that nobody came to collect is paid before the next championship.
  to("2027-03-14 20:00");
  // Both bet the same on the same side, so the one payout worked out below holds for both. Neither
  // asks for the winnings.
  for (const id of ids) {
    game.change(id, (call) => void grant(call, [[BUN_CHIPS, 100]]));
    ask("Guess", { targetId: guess().opposingSides[0]!.id, betNum: 100 }, id);
  }
  to("2027-03-14 20:24");
  expect(data().warRoll.guess).toMatchObject({ round: 13, stage: 1 });
  to("2027-03-14 20:29");

  const { groups } = data().warRoll.knockout;
  // Seven matches bring eight players down to one: 4 + 2 + 1. The last two groups have a single
  // match each, for the third place and for the title.
  const decided = groups.map(({ player }) => Object.values(player).filter(({ winner }) => winner).length);
  expect(decided).toEqual([...Array(9).fill(7), 1, 1]);
  const [champion, third] = [groups[10]!.player[1]!, groups[9]!.player[1]!];
  // The final stands in two places: as match 7 of the ninth group, and alone in the last.
  expect(groups[8]!.player[7]).toEqual(champion);
  const { top3Info, myRank } = data().warRoll.hall;
  const loser = champion.player1 === champion.winner ? champion.player2 : champion.player1;
  expect(top3Info.map(({ id }) => id)).toEqual([champion.winner, loser, third.winner]);
  // One letter for whoever has a rank, none for rank 0.
  expect(mails(SEASON_MAIL)).toHaveLength(Number(myRank > 0));

  const { top, me } = ask("GetScoreRank", { begin: 1, count: 3 }).rank;
  expect(top[0].id).toBe(champion.winner);
  expect(me.warRoll.winNum).toBe(own().championship.logs.filter(({ winner }) => winner === ids[0]).length);

  const cheers = top3Info[0]!.like;
  // All three may go to the same champion; it is the fourth that is refused.
  for (let i = 0; i < 3; i++) expect(code("Like", { id: champion.winner })).toBe(Success);
  expect(code("Like", { id: champion.winner })).toBe(WarRollLikeNotEnough);
  expect([data().warRoll.hall.top3Info[0]!.like, data().warRoll.hall.like]).toEqual([cheers + 3, 3]);

  const before = ids.map(tokens);
  const [bet] = ask("GetGuessData").guesses;
  const { seasonId } = data().warRoll;
  // As earlier versions kept it.
  game.change(ids[1]!, (call) => void (call.own.championship.season = 0));
  // Enter is sent for the first player only. The second is paid without it, and although its
  // season was set to 0.
  to("2027-03-20 20:00");
  for (const [i, id] of ids.entries())
    expect([tokens(id) - before[i]!, own(id).championship.bets]).toEqual([payout(bet), []]);
  // A week later the seasonId is still the same, while the round is 1 again and the groups are
  // empty.
  expect(data().warRoll).toMatchObject({ seasonId, round: 1, knockout: { groups: [] } });
  // Still the one letter of the last race, as the new one has only begun.
  expect([mails(RACE_MAIL).length, tab.rollWarScore[13]!.sd]).toEqual([1, 3]);
}, 60_000);

test("the first player of a server finds the last champions, and can watch the match that is bet on just now", () => {
  now = new Clock().read("2027-03-13 20:01");
  // The server has been open for 30 days when its first player enters, so the championship before
  // this one had no player to take part.
  game = new Game(new Clock(() => 1000 * now), memoryStore(), { serverId: 1, secret: "", openTime: now - 30 * 86_400 });
  ids = [game.enter("first")];
  game.change(ids[0]!, samplePlayer);
  ask("Enter");
  expect([data().warRoll.hall.top3Info.length, guess().stage]).toEqual([3, 1]);
  ask("TakeGuessCoinAuto", { autoType: 1 });
  expect(code("Guess", { targetId: guess().opposingSides[0]!.id, betNum: 100 })).toBe(Success);
  to("2027-03-13 20:02");
  expect(guess().battleId).toBeGreaterThan(0);
});
