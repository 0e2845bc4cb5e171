// The championship: on Saturday the best duelists race, on Sunday the best of them knock each other out, and everybody bets.
import { BUN_CHIPS } from "#content/items";
import { CHEERS_A_DAY } from "#content/settings";
import { Setting } from "#content/tab";
import type { Init, RankEntry } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { Pair } from "../../../GamePlay/pvp/championship/brackets";
import { seasonNow } from "../../../GamePlay/pvp/championship/schedule";
import { Rank_Type } from "../../../GamePlay/social/ranks/rankTypes";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../../Feature";
import { grant } from "../items";
import { page } from "../rank";
import { bet, decided, ownPart, payBets, takeTokens } from "./bets";
import { goOn, makeUp, moments } from "./moments";
import { battleOf, fought, take } from "./rounds";
import { currentBet, hasPlayers, ownState, placeOf, seasonOf, state } from "./state";

/**
 * Joins the championship that all players share to what each of them sees and does in it. The
 * player's record starts empty; tell fills it from the shared state and from ownPart, at login and
 * after every service wrapped in told. The services that only look something up answer directly
 * and leave the record as it is. Apart from requests, the calendar drives the rounds: at each of
 * the moments goOn moves the shared state on, and take gives players their part of the result.
 */
export const data = ({ now, timeZone }: Start): Keeps<"warRoll"> => ({
  warRoll: {
    seasonId: seasonNow(now, timeZone),
    round: 0,
    hall: { like: 0, myRank: 0, top3Info: [] },
    guess: {
      round: 0,
      opposingSides: [],
      beginTime: 0,
      myBetId: 0,
      myBetNum: 0,
      winnerId: 0,
      battleId: 0,
      stage: 0,
      autoTaken: false,
    },
    knockout: { myGroup: -1, groups: [] },
  },
});
export const own = ownState;
export { card } from "./state";

/** The player's record, brought up to date. */
function tell(call: Call): void {
  // Has to come before the state is read: on a server without a season yet it plays the missed
  // rounds, and the values picked out below would still be the old ones.
  makeUp(call);
  const now = state(call);
  const { season, round, brackets, top3, lastRanks } = now;
  const { bets, taken, cheers } = ownPart(call);
  const { warRoll } = call.player;
  const guess = currentBet(now);
  const mine = bets.find((one) => one.round === guess?.round);
  Object.assign(warRoll, { seasonId: seasonOf(call), round: season ? round : 0 });
  warRoll.hall = { like: cheers, myRank: lastRanks[call.id] ?? 0, top3Info: top3 };
  if (guess)
    warRoll.guess = {
      ...guess,
      myBetId: mine?.id ?? 0,
      myBetNum: mine?.count ?? 0,
      autoTaken: taken.includes(guess.round),
    };
  const waits = ({ winner, player1, player2 }: Pair) => !winner && (player1 === call.id || player2 === call.id);
  // Looks for a group where the player has a match without a winner. Whoever is out, or was never
  // in, gets -1, the same as in the starting data.
  const myGroup = brackets.findIndex(({ player }) => Object.values(player).some(waits));
  warRoll.knockout = { myGroup, groups: brackets };
}

/** What a cheer brings. */
const THANKS: [item: number, count: number][] = [[BUN_CHIPS, 20]];
const [PAYS_ROUND, PAYS_BETS] = [1, 2];
const told =
  <Q>(run: (call: Call, request: Q) => void) =>
  (call: Call, request: Q): undefined => {
    // When run throws a Refusal, tell is not reached and the record stays as it was.
    run(call, request);
    tell(call);
  };

export default {
  login: tell,
  // The limit on cheers is for a day, so the count starts again from 0; bets and tokens taken stay
  // until the season changes.
  newDay: ({ own }) => void (own.championship.cheers = 0),
  deleted(call) {
    const now = state(call);
    now.top3 = now.top3.filter(({ id }) => id !== call.id);
    delete now.lastRanks[call.id];
  },
  happenings: {
    moments: { when: moments, run: (world) => (hasPlayers(world) ? goOn(world) : {}), each: take },
  },
  errands: { payLastBets: ownPart },
  fought,
  services: {
    WarRoll: {
      Enter: told(() => {}),
      Guess: told((call, { targetId, betNum }: { targetId: number; betNum: number }) => bet(call, targetId, betNum)),
      TakeGuessCoinAuto: told((call, { autoType }: { autoType: number }) => {
        // Asking twice is harmless here: takeTokens returns quietly when the round is already in
        // taken, and payBets skips bets marked as paid.
        if (autoType === PAYS_ROUND) takeTokens(call);
        if (autoType === PAYS_BETS) payBets(call);
      }),
      Like: told((call, { id }: { id: number }) => {
        const { championship } = call.own;
        const winner = state(call).top3.find((one) => one.id === id);
        if (!winner) throw new Refusal(RET.Refused);
        if (championship.cheers >= Setting[CHEERS_A_DAY]) throw new Refusal(RET.WarRollLikeNotEnough);
        championship.cheers++;
        winner.like++;
        grant(call, THANKS);
        // The likes are in the shared state, so everybody hears of the new count, not only the one
        // who cheered.
        call.pushToAll("WarRoll.NotifyLike", { top3: state(call).top3 });
      }),
      GetGuessData: (call) => ({ guesses: decided(call) }),
      GetMyBattleInfo(call) {
        const now = state(call);
        const { logs } = ownPart(call);
        const pairs = [...now.pairs, ...now.brackets.flatMap(({ player }) => Object.values(player))];
        // Race pairs come first in the list and knock-out matches after them, so the last match
        // found is a knock-out one for whoever got that far.
        const mine = pairs.filter(({ player1, player2 }) => player1 === call.id || player2 === call.id).at(-1);
        // Stage 2 begins when the bets are closed. Before that a fight may already be decided on
        // the server, so the battle's id is held back as 0 and gives nothing away.
        const begun = currentBet(now)?.stage === 2;
        return {
          info: {
            myRank: placeOf(call),
            opposingSideIds: mine ? [mine.player1, mine.player2] : [],
            battleId: begun ? battleOf(now, call.id) : 0,
            logs,
          },
        };
      },
      GetScoreRank(call, { begin, count }) {
        const { top = [], ranks = [], me } = page(call, Rank_Type.rollWar, begin, count);
        const { wins } = state(call);
        // The wins are counted in the shared state, not in the rank entries, so they are added
        // here; without a win it is 0.
        const told = (entry: Init<RankEntry>) => ({ ...entry, warRoll: { winNum: wins[entry.id!] ?? 0 } });
        return { rank: { top: top.map(told), ranks: ranks.map(told), me: me && told(me) } };
      },
    },
  },
} satisfies Feature;
