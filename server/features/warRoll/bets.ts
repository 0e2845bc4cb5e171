// Bets on the championship: tokens, odds, and what they bring.
import { BUN_CHIPS } from "#content/items";
import { FIRST_TOKENS, MOST_BET } from "#content/settings";
import { Setting } from "#content/tab";
import { RET } from "#proto/RET";
import { payout } from "../../../GamePlay/pvp/championship/bets";
import { betSeconds } from "../../../GamePlay/pvp/championship/schedule";
import { somebody } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, Refusal, type World } from "../../Feature";
import { wholeCount } from "../../limits";
import { grant, pay } from "../items";
import { currentBet, type Round, state } from "./state";

/** Everybody's for a round. */
const FREE = 100;

/** In thousandths: three quarters of all bets go to whoever was right. */
const [SHARE, LEAST, TOP, STEP] = [750, 1100, 5000, 100];
function moveOdds({ opposingSides }: Round): void {
  const all = opposingSides.reduce((sum, { betAmount }) => sum + betAmount + Setting[FIRST_TOKENS], 0);
  for (const side of opposingSides) {
    const odds = (SHARE * all) / (side.betAmount + Setting[FIRST_TOKENS]);
    side.odds = STEP * Math.round(Math.min(Math.max(odds, LEAST), TOP) / STEP);
  }
}
function tellOdds(world: World | Call, { opposingSides }: Round): void {
  world.pushToAll("WarRoll.NotifyGuessData", { opposingSides });
}

export function bet(call: Call, id: number, count: number): void {
  const round = currentBet(state(call));
  const side = round?.opposingSides.find((one) => one.id === id);
  if (!round || !side || round.stage !== 1 || call.now >= round.beginTime + betSeconds())
    throw new Refusal(RET.WarRollNoInGuessStage);
  // One of the two has gone: who wins is no guess any more.
  const isGuess = round.opposingSides.every((one) => somebody(call, one.id));
  if (!isGuess) throw new Refusal(RET.WarRollNoInGuessStage);
  const { bets } = ownPart(call);
  if (bets.some((one) => one.round === round.round)) throw new Refusal(RET.WarRollHasGuess);
  if (wholeCount(count) > Setting[MOST_BET]) throw new Refusal(RET.Refused);
  pay(call, BUN_CHIPS, count);
  bets.push({ round: round.round, id, count, paid: false });
  side.betAmount += count;
  state(call).isBetOn = true;
  moveOdds(round);
  tellOdds(call, round);
}

/** The company bets, too, most of it at the counter that is less busy. */
const purses = [60, 140, 220, 340, 480, 700, 950];
export function betOfOthers(world: World): void {
  const round = currentBet(state(world));
  if (round?.stage !== 1) return;
  for (const [i, side] of round.opposingSides.entries()) side.betAmount += shuffled(purses, world.now, side.id, i)[0]!;
  moveOdds(round);
  tellOdds(world, round);
}

/** What the player has done in this championship. Bets on the last one that nobody came to collect are paid first. */
export function ownPart(call: Call): Call["own"]["championship"] {
  const { championship } = call.own;
  const { season, lastSeason, lastBets } = state(call);
  // Records of earlier versions have none: whoever has not been here since then bet on the last one.
  championship.season ||= lastSeason || season;
  if (championship.season !== season) {
    payBets(call, lastBets);
    Object.assign(championship, { season, bets: [], taken: [], logs: [] });
  }
  return championship;
}

/** Once a round. */
export function takeTokens(call: Call): void {
  const round = currentBet(state(call))?.round;
  const { taken } = ownPart(call);
  if (!round || taken.includes(round)) return;
  taken.push(round);
  grant(call, [[BUN_CHIPS, FREE]]);
}

/** The rounds that the player has bet on and that are decided, with the bet. */
const decidedIn = ({ own }: Call, rounds: readonly Round[]) =>
  own.championship.bets.flatMap((bet) => {
    const round = rounds.find((one) => one.round === bet.round && one.winnerId);
    return round ? [{ bet, guess: { ...round, myBetId: bet.id, myBetNum: bet.count } }] : [];
  });
export function decided(call: Call) {
  ownPart(call);
  return decidedIn(call, state(call).bets).map(({ guess }) => guess);
}
export function payBets(call: Call, rounds: readonly Round[] = state(call).bets): void {
  for (const { bet, guess } of decidedIn(call, rounds)) {
    if (bet.paid) continue;
    bet.paid = true;
    const won = payout(guess);
    if (won) grant(call, [[BUN_CHIPS, won]]);
  }
}
