// Duels: who meets whom, and what it changes for both.
import type { DuelBattleLog, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { CHALLENGES, challengeOffer } from "../../../GamePlay/pvp/duel/challengeRules";
import { leagueOf } from "../../../GamePlay/pvp/duel/leagues";
import { type Card, cards } from "../../cards";
import { companion, nearPower, somebody } from "../../company/company";
import { pointsOf, pointsWon } from "../../company/ladder";
import { shuffled } from "../../company/steady";
import { type Call, Refusal } from "../../Feature";
import type { Player } from "../../player";
import { report } from "../arena/reports";
import { beginBattle, endLeftBattle } from "../battles";
import type { Fought } from "../battles/fight";
import { fighterOf } from "../battles/fighter";
import { pay } from "../items";
import { ranking } from "./ranking";
import { duelOf } from "./seasons";
import { hasBoth, RIVALS, TEAMS } from "./standing";

const { JWDuel: MODE } = BattleMode;
const { DuelAttack, DuelDefense } = FormationType;

// ---- two teams a side
const sideOf = (player: Player, now: number, formation: FormationType) => {
  const teams = TEAMS.map((team) => fighterOf(player, now, formation, team));
  return { teams, power: teams.reduce((sum, { ftPower = 0 }) => sum + ftPower, 0) };
};
/** Who has no teams for defence fights with the others. */
const defenceOf = (player: Player, now: number) =>
  sideOf(player, now, hasBoth(player, DuelDefense) ? DuelDefense : DuelAttack);

// ---- who comes
/** Whoever is about as strong may be the next one. */
const ABOUT = 0.4;
/** So many players, and so many of the company. */
const [MOST, COMPANY] = [20, 5];
/** Every so many duels a day somebody comes who is no match at all. */
const [EASY, EASY_POWER] = [4, 0.4];

/** `power`: of the player's teams, on average. */
function chooseRival(call: Call, power: number): Player {
  const { id, player } = call;
  const { winTimes, failTimes } = player.duel;
  const fought = winTimes + failTimes;
  if (fought % EASY === EASY - 1) return nearPower(EASY_POWER * power, 1)[0]!;
  const isAbout = (card: Card) => card.id !== id && Math.abs(card.duel.power / power - 1) <= ABOUT;
  const others = cards(call).near(power, MOST, isAbout, RIVALS);
  const all = [...others, ...nearPower(power, COMPANY).map(({ user }) => user)];
  const [rival] = shuffled(all, id, call.clock.day(), fought);
  return somebody(call, rival!.id) ?? nearPower(power, 1)[0]!;
}
function payForChallenge(call: Call): void {
  const { items } = call.player.refresh;
  const { times = 0, buyTimes = 0 } = items[CHALLENGES] ?? {};
  const { free, paid, price } = challengeOffer(times);
  if (!free && !paid) throw new Refusal(RET.BattleBuyTimesLimit);
  if (price[1]) pay(call, ...price);
  items[CHALLENGES] = { times: times + 1, buyTimes };
}

// ---- from the challenge to its end
export function begin(call: Call) {
  const { player, now } = call;
  leave(call);
  const own = sideOf(player, now, DuelAttack);
  const owner = own.teams;
  const strength = own.power / TEAMS.length;
  if (!owner.some(({ hero }) => Object.keys(hero!).length)) throw new Refusal(RET.Refused);
  const rival = chooseRival(call, strength);
  const { teams, power } = defenceOf(rival, now);
  const target = { score: pointsAt(call, rival.user.id), power, name: rival.user.name, avatar: rival.avatarInfo };
  payForChallenge(call);
  // Against somebody of the company who has no chance nobody needs to fight.
  if (companion(rival.user.id) && 2 * rival.user.power < strength)
    return { target, score: settle(call, rival.user.id, true), rank: ranking(call) };
  return { info: beginBattle(call, MODE, { owner, target: teams }), target, rank: ranking(call) };
}

export function book(call: Call, battle: Fought) {
  const { info, result } = battle;
  const moved = settle(call, info.target![0]!.id!, !!result.win, battle);
  const reply = { ownerScore: moved, targetScore: 0 - moved, rank: ranking(call) };
  call.own.booked[MODE] = { id: info.id!, reply };
  return reply;
}
/** Whoever leaves a duel finds its end in the log. */
export function leave(call: Call, age?: number): void {
  const left = endLeftBattle(call, MODE, age);
  if (left) book(call, left);
}

/** Whoever has gone counts as an equal. */
const pointsAt = (call: Call, rival: number): number => {
  const member = companion(rival);
  return member ? pointsOf(member) : duelOf(call.for(rival) ?? call).score;
};
/** Points go from one to the other, and both read of it. What the player has won. */
function settle(call: Call, rival: number, win: boolean, battle?: Fought): number {
  const duel = duelOf(call);
  const other = call.for(rival);
  const moved = pointsWon(win, duel.score, pointsAt(call, rival));
  const log: Init<DuelBattleLog> = {
    attacker: { playerId: call.id, score: moved },
    defender: { playerId: rival, score: 0 - moved },
    winner: win ? call.id : rival,
  };
  duel.score += moved;
  duel.maxStage = Math.max(duel.maxStage, leagueOf(duel.score).stage);
  if (win) duel.winTimes++;
  else duel.failTimes++;
  report(call, call.own.duelLogs, log, battle);
  if (!other) return moved;
  const theirs = duelOf(other);
  theirs.score = Math.max(theirs.score - moved, 0);
  theirs.maxStage = Math.max(theirs.maxStage, leagueOf(theirs.score).stage);
  report(other, other.own.duelLogs, log, battle);
  return moved;
}
