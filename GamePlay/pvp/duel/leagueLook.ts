import { tab } from "#content/tab";
import { LangWithParam } from "#main/text";
import type { LeagueLook } from "../../battle/screens/results/MatchResult";
import { leagueOf } from "./leagues";

/** The league of so many points, and the way to the next one. */
export function leagueLook(points: number): LeagueLook {
  const { stage, from, next } = leagueOf(points);
  const { icon1, number = "" } = tab.rollArenaStage[stage]!;
  return {
    cap: `tex/ui/duel/cap/${icon1}${number}`,
    from,
    next,
    text:
      next > from
        ? LangWithParam("ROLL_ARENA_MAIN_5", [next])
        : LangWithParam("ROLL_ARENA_MAIN_6", [Math.floor(points)]),
  };
}
