// What all players share of the championship: who plays, who met whom, and what is bet on.
import type { DuelBattleLog, Init, WarRollGuess, WarRollTopPlayer } from "#proto/gen/messages";
import type { Bracket } from "../../../GamePlay/pvp/championship/brackets";
import { type SeasonTimes, seasonNow, seasonTimes } from "../../../GamePlay/pvp/championship/schedule";
import { FIRST_POINTS } from "../../../GamePlay/pvp/duel/leagues";
import { peopleOf } from "../../company/company";
import { type Call, shared, type Whole, type World } from "../../Feature";
import type { Player } from "../../player";
import type { Duelist } from "../duel/standing";

export type Round = Omit<Whole<WarRollGuess>, "myBetId" | "myBetNum" | "autoTaken">;
export interface Match {
  player1: number;
  player2: number;
}
/** How a match that was fought has ended, before anybody may know. */
interface Fought {
  won: boolean;
  battleId: number;
}

export const state = shared("championship", () => ({
  season: 0,
  /** Of race and knock-out together; 0 before the first. */
  round: 0,
  /** Everybody who takes part, by their place now. */
  order: [] as number[],
  points: {} as { [id: number]: number },
  /** Of this round, in the race. */
  pairs: [] as Match[],
  fought: {} as { [pair: string]: Fought },
  brackets: [] as Bracket[],
  /** The matches to bet on, one a round. */
  bets: [] as Round[],
  replays: [] as number[],
  over: false,
  /** Of the last championship. */
  top3: [] as Whole<WarRollTopPlayer>[],
  lastRanks: {} as { [id: number]: number },
}));
export type State = ReturnType<typeof state>;

type Log = Init<DuelBattleLog>;
export const ownState = () => ({
  championship: {
    bets: [] as { round: number; id: number; count: number; paid: boolean }[],
    /** Rounds whose free tokens were taken. */
    taken: [] as number[],
    logs: [] as Log[],
    cheers: 0,
  },
});

type Times = Pick<World | Call, "now" | "clock">;
export const seasonOf = ({ now, clock }: Times): number => seasonNow(now, clock.timeZone);
export const timesOf = (at: Times): SeasonTimes | undefined => seasonTimes(seasonOf(at), at.clock.timeZone);

/** The round that can be bet on or watched. */
export const currentBet = ({ bets }: State): Round | undefined => bets.at(-1);
/** Both players of a match; only one, or none, after others have gone. */
export const rivalsOf = (world: Pick<World, "for">, { player1, player2 }: Match): Player[] =>
  peopleOf(world, [player1, player2]);
/** Everybody in the race, the best first. */
export function racers(call: Call): Duelist[] {
  const { order, points } = state(call);
  return peopleOf(call, order).map((player) => ({ player, score: points[player.user.id] ?? FIRST_POINTS }));
}
/** 0 for whoever takes no part. */
export const placeOf = (call: Call): number => racers(call).findIndex(({ player }) => player.user.id === call.id) + 1;
