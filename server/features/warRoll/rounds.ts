// The rounds of a championship, from the draw to the last winner.
import { KNOCKOUT_GROUPS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { EVEN_ODDS } from "../../../GamePlay/pvp/championship/bets";
import { advance, drawGroups, matchesOf, type Pair, ROUNDS } from "../../../GamePlay/pvp/championship/brackets";
import { raceRounds, roundAt } from "../../../GamePlay/pvp/championship/schedule";
import { FIRST_POINTS } from "../../../GamePlay/pvp/duel/leagues";
import { cards, toThoseOn } from "../../cards";
import { companion } from "../../company/company";
import { pointsWon } from "../../company/ladder";
import { shuffled } from "../../company/steady";
import { sendOut } from "../../errands";
import type { Call, World } from "../../Feature";
import type { Player } from "../../player";
import { reward } from "../arena/payday";
import type { Fought } from "../battles/fight";
import { fighterOf } from "../battles/fighter";
import { fight, finishFights } from "../battles/ordered";
import { forgetReplay, keepReplay } from "../battles/replays";
import { CITY_LADDER } from "../duel/standing";
import { sendMail } from "../mail";
import { ownPart } from "./bets";
import {
  BETTING,
  currentBet,
  type Log,
  type Match,
  type Round,
  rivalsOf,
  type State,
  seasonOf,
  state,
  timesOf,
} from "./state";

const FEATURE = "warRoll";
const TEAMS = [0, 1];
/** The best of the duels, and the best of the race. */
const [RACERS, KNOCKOUT] = [256, 64];
/** Rows of the table "mail". */
const [RACE_MAIL, SEASON_MAIL] = [18, 19];
/** How many of the company cheer for each of the best three. */
const FANS = [58, 37, 24];

const keyOf = ({ player1, player2 }: Match): string => `${player1}:${player2}`;
const inRace = ({ round }: State): boolean => round <= raceRounds();
const playing = (now: State): Match[] =>
  inRace(now) ? now.pairs : matchesOf(now.brackets, now.round - raceRounds()).filter(({ player1 }) => player1);

// ---- the beginning of a round
/** `isWatched`: there are players. What nobody is there to see is not fought. */
export function beginRound(world: World, isWatched: boolean): Parts {
  const times = timesOf(world);
  const at = times && roundAt(times, world.now);
  if (!at || world.openTime >= times.ot) return {};
  if (at.round === 1) open(world, isWatched);
  const now = state(world);
  // A server that was not there for the first round can't join later.
  if (now.season !== seasonOf(world) || at.round !== now.round + 1) return {};
  Object.assign(now, { round: at.round, fought: {}, isBetOn: false });
  if (inRace(now)) now.pairs = drawRace(now);
  const matches = playing(now);
  const toBet = closest(world, matches);
  now.bets.push({
    round: now.round,
    beginTime: at.began,
    winnerId: 0,
    battleId: 0,
    stage: 1,
    opposingSides: [toBet.player1, toBet.player2].map((id) => ({ id, betAmount: 0, odds: EVEN_ODDS, score: 0 })),
  });
  world.pushToAll("WarRoll.NotifyGuess", {
    opposingSideIds: [toBet.player1, toBet.player2],
    beginTime: at.began,
    round: now.round,
  });
  if (!isWatched) return {};
  for (const match of matches) if (!hasPlayer(match) && (match === toBet || !inRace(now))) order(world, match);
  return Object.fromEntries(matches.filter(hasPlayer).map((match) => [playerIn(match), { match }]));
}

function open(world: World, isWatched: boolean): void {
  const now = state(world);
  if (isWatched) sendOut(world, "warRoll.payLastBets", toThoseOn(world, BETTING));
  for (const id of now.replays) forgetReplay(world, id);
  const order = cards(world)
    .page(CITY_LADDER)
    .flatMap(({ card }) => (isWatched || companion(card.id) ? card.id : []))
    .slice(0, RACERS);
  const points = Object.fromEntries(order.map((id) => [id, FIRST_POINTS]));
  Object.assign(now, { lastSeason: now.season, lastBets: now.bets });
  Object.assign(now, { season: seasonOf(world), round: 0, order, points, wins: {}, pairs: [], fought: {} });
  Object.assign(now, { brackets: [], bets: [], replays: [], over: false });
}

/** Neighbours in the race meet; among equals the lot decides. */
function drawRace({ order, points, season, round }: State): Match[] {
  const drawn = shuffled(order, season, round).sort((a, b) => points[b]! - points[a]!);
  return Array.from({ length: Math.floor(drawn.length / 2) }, (_, i) => ({
    player1: drawn[2 * i]!,
    player2: drawn[2 * i + 1]!,
  }));
}
const powerOf = (world: World, id: number): number => cards(world).get(id)?.power ?? 0;
/** Nobody bets on what is clear from the start: of the first matches, the one with the most equal players. */
function closest(world: World, matches: readonly Match[]): Match {
  const gap = ({ player1, player2 }: Match) => {
    const [one, other] = [powerOf(world, player1), powerOf(world, player2)];
    return one && other ? Math.abs(Math.log(one / other)) : Infinity;
  };
  return matches.slice(0, 8).sort((a, b) => gap(a) - gap(b))[0]!;
}

// ---- fights: of players, to bet on, and all of the knock-out
const playerIn = ({ player1, player2 }: Match): number | undefined => [player1, player2].find((id) => !companion(id));
const hasPlayer = (match: Match): boolean => !!playerIn(match);
const sideOf = (player: Player, time: number) =>
  TEAMS.map((team) => fighterOf(player, time, FormationType.WarRoll, team));
function order(world: World | Call, match: Match): void {
  const [owner, target] = rivalsOf(world, match).map((player) => sideOf(player, world.now));
  if (!owner || !target) return;
  const { season, round } = state(world);
  const about = { season, round, key: keyOf(match), ofPlayers: hasPlayer(match) };
  fight(world, FEATURE, BattleMode.JWKOF, { owner, target }, about);
}
const matchToBetOn = ({ opposingSides: [left, right] }: Round): Match => ({ player1: left!.id, player2: right!.id });
/** The server's first player may come while a round runs: what they can bet on is fought like any other. */
export function joinRound(call: Call): void {
  const bet = currentBet(state(call));
  if (bet?.stage === 1) order(call, matchToBetOn(bet));
}
/** The end of one of them; until the others may see it, only the server knows. */
export function fought(world: World, battle: Fought, about: { season: number; round: number; key: string }): void {
  const now = state(world);
  if (now.season !== about.season || now.round !== about.round) return;
  const battleId = keepReplay(world, battle);
  now.replays.push(battleId);
  now.fought[about.key] = { won: !!battle.result.win, battleId };
}

// ---- the end of a round's bets: the battles begin, and the server knows how they end
export function beginBattles(world: World): Parts {
  const now = state(world);
  const bet = currentBet(now);
  if (now.season !== seasonOf(world) || bet?.stage !== 1) return {};
  // Two minutes were enough, unless the server slept through them: then only what concerns players is fought.
  const betOn = keyOf(matchToBetOn(bet));
  finishFights(world, FEATURE, ({ key, ofPlayers }) => ofPlayers || (now.isBetOn && key === betOn));
  const logs: Parts = {};
  for (const match of playing(now)) {
    const pair = decide(world, now, match);
    for (const id of [pair.player1, pair.player2]) if (!companion(id)) logs[id] = { log: logOf(pair) };
    if (!inRace(now)) Object.assign(match, pair);
    if (bet.opposingSides[0]!.id === pair.player1) tellBet(bet, pair);
  }
  if (inRace(now)) now.order.sort((a, b) => now.points[b]! - now.points[a]!);
  else {
    rankKnockout(now);
    advance(now.brackets, now.round - raceRounds());
  }
  const { winnerId: winner, battleId, round } = bet;
  world.pushToAll("WarRoll.NotifyBeginBattle", { winner, battleId, round });
  return logs;
}
const logOf = ({ player1, player2, winner, battleId, score1, score2 }: Pair): Log => ({
  battleId,
  winner,
  attacker: { playerId: player1, score: score1 },
  defender: { playerId: player2, score: score2 },
});
/** The player's battle of this round; 0 without one. */
export const battleOf = ({ fought }: State, id: number): number =>
  Object.entries(fought).find(([key]) => key.split(":").includes(`${id}`))?.[1].battleId ?? 0;
function tellBet(bet: Round, { winner, battleId, score1, score2 }: Pair): void {
  Object.assign(bet, { stage: 2, winnerId: winner, battleId });
  bet.opposingSides[0]!.score = score1;
  bet.opposingSides[1]!.score = score2;
}
function decide(world: World, now: State, match: Match): Pair {
  const { player1, player2 } = match;
  const { fought, points, season, round } = now;
  const race = inRace(now);
  const ended = rivalsOf(world, match).length === 2 ? fought[keyOf(match)] : undefined;
  const { won = isStronger(world, match, season + round), battleId = 0 } = ended ?? {};
  const moved = pointsWon(won, points[player1]!, points[player2]!);
  if (race) {
    points[player1]! += moved;
    points[player2]! -= moved;
  }
  const winner = won ? player1 : player2;
  now.wins[winner] = (now.wins[winner] ?? 0) + 1;
  return { player1, player2, winner, battleId, score1: moved, score2: 0 - moved };
}
/** Power decides, and a little luck; whoever has gone has none. */
function isStronger(world: World, { player1, player2 }: Match, seed: number): boolean {
  const [luck] = shuffled([0.85, 0.95, 1, 1.05, 1.15], player1, player2, seed);
  return powerOf(world, player1) * luck! >= powerOf(world, player2);
}

/** Survivors before losers, both as they stood. */
function rankKnockout(now: State): void {
  const round = now.round - raceRounds();
  const matches = matchesOf(now.brackets, round);
  const places = matches.flatMap(({ player1, player2 }) => [now.order.indexOf(player1), now.order.indexOf(player2)]);
  const free = places.sort((a, b) => a - b);
  const byPlace = (ids: number[]) => ids.sort((a, b) => before.indexOf(a) - before.indexOf(b));
  const before = [...now.order];
  const winners = byPlace(matches.map(({ winner }) => winner));
  const losers = byPlace(matches.map(({ player1, player2, winner }) => (winner === player1 ? player2 : player1)));
  for (const [i, id] of [...winners, ...losers].entries()) now.order[free[i]!] = id;
}

// ---- the ends of race and knock-out
/** Until then they keep their places, and whoever meets them wins. */
function dropGone(world: World, now: State): void {
  now.order = now.order.filter((id) => cards(world).get(id));
}
export function endRace(world: World): Parts {
  const now = state(world);
  if (now.season !== seasonOf(world) || now.round !== raceRounds()) return {};
  dropGone(world, now);
  now.brackets = drawGroups(now.order.slice(0, KNOCKOUT), Setting[KNOCKOUT_GROUPS]);
  world.pushToAll("WarRoll.NotifyEndScoreStage", {});
  return prizes(now, (id) => ({ points: now.points[id] }));
}

export function endSeason(world: World): Parts {
  const now = state(world);
  if (now.round !== raceRounds() + ROUNDS || now.over) return {};
  now.over = true;
  dropGone(world, now);
  now.top3 = now.order.slice(0, FANS.length).map((id, i) => ({ id, like: FANS[i]! }));
  const ranked = prizes(now, (_, place) => ({ place }));
  now.lastRanks = Object.fromEntries(Object.entries(ranked).map(([id, { place = 0 }]) => [id, place]));
  world.pushToAll("WarRoll.NotifyEndSeason", { top3: now.top3, seasonId: seasonOf(world) });
  return ranked;
}

// ---- what players have of it
/** A match that is theirs to be fought, what became of it, and prizes: for the points of the race, or the place in the end. */
interface Part {
  match?: Match;
  log?: Log;
  points?: number;
  place?: number;
}
export interface Parts {
  [id: number]: Part;
}
/** The company wants none. */
const prizes = ({ order }: State, prize: (id: number, place: number) => Part): Parts =>
  Object.fromEntries(order.flatMap((id, i) => (companion(id) ? [] : [[id, prize(id, i + 1)]])));
export function take(call: Call, { match, log, points, place }: Part): void {
  if (match) order(call, match);
  if (log) ownPart(call).logs.push(log);
  if (place) reward(call, SEASON_MAIL, tab.rollWarRankReward, place);
  const row = points === undefined ? undefined : Object.values(tab.rollWarScoreReward).find((r) => points >= r!.score);
  if (row) sendMail(call, RACE_MAIL, { param: [String(points)] }, row.reward);
}
