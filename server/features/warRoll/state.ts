// What all players share of the championship: who plays, who met whom, and what is bet on.
import type { DuelBattleLog, Init, WarRollGuess, WarRollTopPlayer } from "#proto/gen/messages";
import type { Bracket } from "../../../GamePlay/pvp/championship/brackets";
import { type SeasonTimes, seasonNow, seasonTimes } from "../../../GamePlay/pvp/championship/schedule";
import { type Board, cards, toEverybody } from "../../cards";
import { peopleOf } from "../../company/company";
import { type Call, type Somebody, shared, type Whole, type World } from "../../Feature";
import type { Player } from "../../player";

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
  /** Matches won, of race and knock-out. */
  wins: {} as { [id: number]: number },
  /** Of this round, in the race. */
  pairs: [] as Match[],
  fought: {} as { [pair: string]: Fought },
  brackets: [] as Bracket[],
  /** The matches to bet on, one a round; and those of the championship before. */
  bets: [] as Round[],
  lastBets: [] as Round[],
  lastSeason: 0,
  /** Somebody has bet in this round. */
  isBetOn: false,
  replays: [] as number[],
  over: false,
  /** Of the last championship. */
  top3: [] as Whole<WarRollTopPlayer>[],
  lastRanks: {} as { [id: number]: number },
}));
export type State = ReturnType<typeof state>;

export type Log = Init<DuelBattleLog>;
export const ownState = () => ({
  championship: {
    /** To which all but the cheers belong. */
    season: 0,
    bets: [] as { round: number; id: number; count: number; paid: boolean }[],
    /** Rounds whose free tokens were taken. */
    taken: [] as number[],
    logs: [] as Log[],
    cheers: 0,
  },
});

/** Whoever waits for the end of a bet. */
export const card = ({ own }: Somebody) => ({ hasBets: own.championship.bets.some(({ paid }) => !paid) });
export const BETTING: Board = { score: ({ hasBets }) => (hasBets ? 1 : undefined) };
export const hasPlayers = (world: World): boolean => Object.keys(toEverybody(world)).length > 0;

type Times = Pick<World | Call, "now" | "clock">;
export const seasonOf = ({ now, clock }: Times): number => seasonNow(now, clock.timeZone);
export const timesOf = (at: Times): SeasonTimes | undefined => seasonTimes(seasonOf(at), at.clock.timeZone);

/** The round that can be bet on or watched. */
export const currentBet = ({ bets }: State): Round | undefined => bets.at(-1);
/** Both players of a match; only one, or none, after others have gone. */
export const rivalsOf = (world: Pick<World, "for">, { player1, player2 }: Match): Player[] =>
  peopleOf(world, [player1, player2]);
/** Everybody in the race, the best first, with their points. */
export function racers(call: Call): Pick<State, "order" | "points"> {
  const { order, points } = state(call);
  const { get } = cards(call);
  return { order: order.filter((id) => get(id)), points };
}
/** 0 for whoever takes no part. */
export const placeOf = (call: Call): number => racers(call).order.indexOf(call.id) + 1;
