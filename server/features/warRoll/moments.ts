// When something happens in a championship.
import { raceRound, seasonTimes } from "../../../GamePlay/pvp/championship/schedule";
import type { When } from "../../calendar";
import { type Call, type World, weekly } from "../../Feature";
import { betOfOthers } from "./bets";
import { beginBattles, beginRound, endRace, endSeason, joinRound, type Parts } from "./rounds";
import { state, timesOf } from "./state";

/** In seconds from a round's start: the company bets, and the battles begin. */
const [BETS, BATTLE] = [[30, 60, 90], 120];
const starts: [time: "Sat 20:00" | "Sun 20:00", rounds: number][] = [
  ["Sat 20:00", 6],
  ["Sun 20:00", 7],
];
/** After the last round something ends. */
export const moments: When = (after, clock, openTime) =>
  Math.min(
    ...starts.map(([time, count]) => {
      const long = raceRound();
      const start = weekly(time)(after - count * long, clock, openTime);
      if (after < start) return start;
      const into = (after - start) % long;
      return after - into + [...BETS, BATTLE, long].find((step) => step > into)!;
    }),
  );

export function goOn(world: World, isWatched = true): Parts {
  const { now, clock } = world;
  if (now === seasonTimes(state(world).season, clock.timeZone)?.killEndT) return endSeason(world);
  const times = timesOf(world);
  if (!times) return {};
  if (now === times.scoreEndT) return endRace(world);
  const into = (now - (now < times.kot ? times.sot : times.kot)) % raceRound();
  if (into === 0) return beginRound(world, isWatched);
  if (into === BATTLE) return beginBattles(world);
  betOfOthers(world);
  return {};
}

/** In it lies a whole championship, also while the next one is played. */
const LATELY = 9 * 86_400;
/** Until the first player comes nobody looks: what the company has played by then is drawn when somebody asks. */
export function makeUp(call: Call): void {
  if (state(call).season) return;
  const { now, clock, openTime } = call;
  const alone = (then: number) =>
    Object.create(call, {
      now: { value: then },
      pushToAll: { value: () => {} },
    }) as unknown as World;
  for (let at = Math.max(openTime, now - LATELY); ; ) {
    at = moments(at, clock, openTime);
    if (at > now) return joinRound(call);
    goOn(alone(at), false);
  }
}
