// Two weeks of both cups, two championships and an adventure: some end what they begin, some report too late, some just leave.
import { expect, test } from "vitest";
import { BUN_CHIPS } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { FormationType } from "#shared/FormationType";
import { isFight, RogueStageTypeS, storyEnds } from "../GamePlay/exploration/runRules";
import { payout } from "../GamePlay/pvp/championship/bets";
import { knockoutRound, raceRound } from "../GamePlay/pvp/championship/schedule";
import { FIRST_POINTS } from "../GamePlay/pvp/duel/leagues";
import { samplePlayer } from "../GamePlay/samplePlayer";
import { Clock } from "./Clock";
import type { Call } from "./Feature";
import { fought } from "./features/battles/fight";
import { battleOf } from "./features/battles/replays";
import { type AnyReply, Game } from "./Game";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const [HOUR, DAY, STAKE, MORE] = [3600, 86_400, 100, 2000];
const clock = new Clock(() => 1000 * now);
const store = memoryStore();
const MONDAY = new Clock().read("2027-03-08");
let now = MONDAY + 7 * HOUR;
let game = new Game(clock, store);
let sn = 0;

const own = (id: number) => game.read(id).own;
const data = (id: number) => game.read(id).data;
const count = (id: number, item: number) => data(id).bag.items.find((entry) => entry.id === item)?.count ?? 0;
const ask = (id: number, name: string, request: object = {}): AnyReply & Record<string, any> =>
  game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } });
/** What has to be granted. */
function get(id: number, name: string, request?: object): Record<string, any> {
  const reply = ask(id, name, request);
  expect(reply.result.code, `${name} at ${new Date(1000 * now).toISOString()}`).toBe(RET.Success);
  return reply;
}
const to = (time: number) => {
  now = time;
  game.catchUp();
};

function twoTeams({ player }: Call): void {
  const [first] = player.forms.forms[0]!.team;
  const seats = Object.entries(first!.grid);
  const team = (from: number, to: number) => ({ ...first!, grid: Object.fromEntries(seats.slice(from, to)) });
  player.forms.forms.push({ type: FormationType.DuelAttack, team: [team(0, 3), team(3, 6)] });
}
const ids = ["steady", "late", "gone", "lucky"].map((name) => game.enter(name));
const [steady, late, gone] = ids as [number, number, number];
for (const id of ids)
  game.change(id, (call) => {
    samplePlayer(call);
    twoTeams(call);
    Object.assign(call.player.arena, { score: FIRST_POINTS, stage: 0, hasSignUp: false });
  });

/** Ends a fight as this player does: at once, after the server has done it, or never. */
function finish(id: number, method: string, info: Init<ServerBattleInfo> | undefined): void {
  if (!info || id === gone) return;
  const report = { result: fought(info) };
  if (id === late) {
    now += 601;
    get(id, "Arena.Enter");
    get(id, "Duel.Enter");
  }
  const [first, again] = [get(id, method, report), get(id, method, report)];
  expect(again.ownerScore ?? again.changes).toEqual(first.ownerScore ?? first.changes);
}
function fightBothCups(id: number, duels: boolean): void {
  get(id, "Arena.Enter");
  const [rival] = get(id, "Arena.Chap").chaps;
  finish(id, "Arena.End", get(id, "Arena.Begin", { id: rival.uid }).info);
  get(id, "Duel.Enter");
  if (duels) finish(id, "Duel.End", get(id, "Duel.Begin").info);
}

/** A round: everybody bets, half of them on either side; those who stay collect, and try to do it twice. */
function betOnRound(begins: number): void {
  to(begins);
  for (const [i, id] of ids.entries()) {
    for (let n = 0; n < 2; n++) get(id, "WarRoll.TakeGuessCoinAuto", { autoType: 1 });
    get(id, "WarRoll.Guess", { targetId: data(id).warRoll.guess.opposingSides[i % 2]!.id, betNum: STAKE });
  }
  // The server goes in the middle of it, and comes back.
  game = new Game(clock, store);
  to(begins + 120);
  for (const id of ids)
    if (id !== gone) for (let n = 0; n < 2; n++) get(id, "WarRoll.TakeGuessCoinAuto", { autoType: 2 });
}

/** Past all cards to the boss of the chapter. */
function adventure(id: number): void {
  const { BossBattle, Shop } = RogueStageTypeS;
  get(id, "Rogue.Enter");
  get(id, "Rogue.Save", { form: { ...data(id).forms.forms[0]!, type: FormationType.Rogue }, candidates: [] });
  get(id, "Rogue.SavePrepare");
  // Rivals for somebody weaker: whatever the dice say, this crew comes through.
  game.change(id, ({ own }) => void (own.way.power /= 4));
  const last = storyEnds(data(id).rogue.chapterId).at(-1)!;
  let beaten = 0;
  for (let step = 0; step < 40 && data(id).rogue.progress < last; step++) {
    const [blessing] = data(id).rogue.blessEntryInfo.randEntries;
    if (blessing) get(id, "Rogue.SelectBlessEntry", { id: blessing, init: false });
    const [card] = Object.values(data(id).rogue.stages);
    if (isFight(card!.rType)) {
      const { info } = get(id, "Rogue.BeginBattle", { id: card!.id });
      const result = fought(info)!;
      get(id, "Rogue.EndBattle", { result });
      beaten = result.win ? card!.rType : 0;
    } else if (card!.rType === Shop) {
      get(id, "Rogue.EnterStage", { id: card!.id });
      get(id, "Rogue.BusinessStagePass", { id: card!.id });
    } else get(id, "Rogue.SkipStage", { id: card!.id });
  }
  expect([data(id).rogue.progress, beaten]).toEqual([last, BossBattle]);
  const { story } = tab.rogueChapter[data(id).rogue.chapterId]!;
  const prizes = [...story, ...story].map((one) => ask(id, "Rogue.TakeProgress", { id: one }).result.code);
  expect(prizes).toEqual([...story.map(() => RET.Success), ...story.map(() => RET.RogueProgressTaken)]);
}

test("two weeks: each reward and bet is paid exactly once, and replayed duels end as booked", () => {
  const won = ids.map(() => 0);
  for (const week of [0, 7]) {
    const before = ids.map((id) => own(id).duelLogs.length);
    for (let day = 0; day < 7; day++) {
      const midnight = MONDAY + (week + day) * DAY;
      to(midnight + 12 * HOUR);
      if (day === 0) {
        for (const id of ids) game.arrive(id);
        // Enough for the city's cup, for a prize every evening, and for a place among those who race.
        for (const id of ids)
          game.change(id, ({ player: { arena, duel } }) => {
            arena.score += MORE;
            duel.score += MORE;
          });
        adventure(steady);
      }
      for (const id of ids) fightBothCups(id, day < 5);
      if (day === 4) {
        to(now + HOUR);
        for (const [i, id] of ids.entries()) {
          get(id, "Duel.Enter");
          const logs = own(id).duelLogs.slice(before[i]);
          const moved = logs.map(({ attacker, defender }) => (attacker!.playerId === id ? attacker : defender)!.score!);
          expect(data(id).duel.score).toBe(moved.reduce((sum, score) => sum + score, FIRST_POINTS + MORE));
        }
      }
      const evening = midnight + 20 * HOUR;
      if (day === 5) for (let round = 0; round < 6; round++) betOnRound(evening + round * raceRound());
      if (day === 6) for (let round = 0; round < 7; round++) betOnRound(evening + round * knockoutRound());
      to(midnight + 23 * HOUR);
    }
    for (const [i, id] of ids.entries()) {
      const { guesses } = get(id, "WarRoll.GetGuessData");
      expect(guesses).toHaveLength(13);
      won[i]! += guesses.reduce((sum: number, guess: object) => sum + payout(guess), 0);
    }
  }
  for (const id of ids) get(id, "WarRoll.TakeGuessCoinAuto", { autoType: 2 });
  expect(ids.map((id) => count(id, BUN_CHIPS))).toEqual(won);

  // Evenings and seasons of the street's cup, of the city's, of the ladder; race and knock-out.
  const letters = [11, 12, 13, 14, 16, 17, 18, 19];
  const got = ids.map((id) => letters.map((row) => own(id).mails.filter((mail) => mail.id === row).length));
  expect(got).toEqual(ids.map(() => [14, 2, 8, 2, 10, 2, 2, 2]));

  for (const id of ids)
    for (const { battleId, winner, attacker } of own(id)
      .duelLogs.filter((log) => log.battleId)
      .slice(-3)) {
      const { info } = game.look((world) => battleOf(world, battleId!))!;
      expect(!!fought(info!)!.win).toBe(winner === attacker!.playerId);
    }
}, 120_000);
