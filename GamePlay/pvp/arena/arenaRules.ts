// The arena's leagues and prices. Pure, for screens and for the server.
import { Setting, tab } from "#content/tab";
import type { Price } from "../../shared/itemRules";

/** Setting: the league that lets into the city's cup. */
const CITY_STAGE = 4205;
/** Rows of reflashBuy: other rivals in the street's cup and in the city's, and fights there. */
export const [STREET_RIVALS, CITY_RIVALS, CITY_FIGHTS] = [3, 4, 9];
/** What `score` of a league says. */
const [POINTS, PLACE] = [1, 2];
/** Seconds after a season until its champion can treat everybody. */
export const TREAT_AFTER = 360;

/** The league of somebody with so many points at this place. */
export function stageAt(score: number, rank: number): number {
  let stage = 0;
  for (const [id, row] of Object.entries(tab.arenaStage)) {
    const [kind, value] = row!.score;
    if ((kind === POINTS && score >= value) || (kind === PLACE && rank <= value)) stage = Number(id);
  }
  return stage;
}

/** What the next other rivals cost, after so many times today; the first time is free. */
export function freshRivalsCost(counter: number, times: number): Price {
  const { cost } = tab.reflashBuy[counter]!;
  return times ? cost[Math.min(times, cost.length) - 1]! : [cost[0]![0], 0];
}

export const cityStage = (): number => Setting[CITY_STAGE];
