// When a championship takes place, for screens and for the server. All in seconds.
import { Setting, tab } from "#content/tab";
import { seasonAt, timeAt } from "../seasons";

/** Settings: rounds, seconds to bet, seconds to watch. */
const [RACE, KNOCKOUT] = [4500, 4501] as const;
export const raceRounds = (): number => Setting[RACE][0];
export const betSeconds = (): number => Setting[RACE][1];
const roundOf = ([, bet, watch]: readonly number[]): number => bet! + watch!;
export const raceRound = (): number => roundOf(Setting[RACE]);
export const knockoutRound = (): number => roundOf(Setting[KNOCKOUT]);

export interface SeasonTimes {
  /** The race is announced, starts and ends; so does the knock-out. */
  spt: number;
  sot: number;
  scoreEndT: number;
  kpt: number;
  kot: number;
  killEndT: number;
  /** Servers that opened later take no part. */
  ot: number;
}

export function seasonTimes(season: number, zone: number): SeasonTimes | undefined {
  const row = tab.rollWarTime[season];
  if (!row) return undefined;
  const at = (text: string) => timeAt(text, zone);
  const [sot, kot] = [at(row.sot), at(row.kot)];
  return {
    spt: at(row.spt),
    sot,
    scoreEndT: sot + raceRounds() * raceRound(),
    kpt: at(row.kpt),
    kot,
    killEndT: kot + Setting[KNOCKOUT][0] * knockoutRound(),
    ot: at(row.ot),
  };
}

/** The championship that runs, or else the next one; 0 when none is to come. */
export function seasonNow(now: number, zone: number): number {
  const begun = seasonAt(tab.rollWarTime, now, zone);
  const times = seasonTimes(begun, zone);
  const season = times && now < times.killEndT ? begun : begun + 1;
  return tab.rollWarTime[season] ? season : 0;
}

/** The round that runs, counted through race and knock-out, and when it began. */
export function roundAt(times: SeasonTimes, now: number): { round: number; began: number } | undefined {
  const { sot, scoreEndT, kot, killEndT } = times;
  const within = (start: number, seconds: number, before: number) => {
    const n = Math.floor((now - start) / seconds);
    return { round: before + n + 1, began: start + n * seconds };
  };
  if (sot <= now && now < scoreEndT) return within(sot, raceRound(), 0);
  if (kot <= now && now < killEndT) return within(kot, knockoutRound(), raceRounds());
  return undefined;
}
