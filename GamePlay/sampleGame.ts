// What a screen shows by itself, in tests, in photographs and when an address asks for it: the samples of all features, and
// behind them the local server with a player made for each.
import type { Sample, SampleName } from "#main/show";
import type { Call } from "../server/Feature";
import { type Play, serve, startingAt } from "../server/testing/serve";
import { samplePlayer } from "./samplePlayer";
import { spoken } from "./sampleTexts";

/** What becomes of the sample player on the server before such a screen opens. */
export type SamplePlayers = { [name in SampleName]?: (call: Call) => void };
/** What the server's clock shows when such a screen opens, as "2027-03-13 19:58": for phases of a season. */
export type SampleTimes = { [name in SampleName]?: string };
/** On which day of the server such a screen opens; else on the 7th. */
export type SampleDays = { [name in SampleName]?: number };

interface File {
  /** What the screens are given. */
  default?: { [name: string]: Sample };
  players?: { [name: string]: (call: Call) => void };
  times?: { [name: string]: string };
  days?: { [name: string]: number };
}
const files = Object.values(import.meta.glob<File>("./**/samples.ts", { eager: true }));
const given: NonNullable<File["default"]> = Object.assign({}, ...files.map((file) => file.default));
const players: NonNullable<File["players"]> = Object.assign({}, ...files.map((file) => file.players));
const times: NonNullable<File["times"]> = Object.assign({}, ...files.map((file) => file.times));
const days: NonNullable<File["days"]> = Object.assign({}, ...files.map((file) => file.days));

const DAY = 86_400;
/** "ShopView:empty" is a sample of the screen ShopView. */
export const screenOf = (sample: string): string => sample.split(":")[0]!;

/** All samples of a screen by their names; one that has none is opened as it is. */
export function samplesOf(screen: string): string[] {
  const names = [...Object.keys(given), ...Object.keys(players)].filter((name) => screenOf(name) === screen);
  return names.length ? [...new Set(names)] : [screen];
}

/** What the screen is opened with. */
export async function sampleData(name: string): Promise<unknown> {
  const sample = given[name] ?? given[screenOf(name)];
  return spoken(await (typeof sample === "function" ? sample() : sample));
}

/** The sample's player comes in, at this time in ms, or at the sample's own. */
export function enterSample(name: string, device: () => number): Play {
  const now = times[name] ? startingAt(times[name], device) : device;
  return serve(now, {
    openTime: Math.floor(now() / 1000) - ((days[name] ?? 7) - 1) * DAY,
    firstDay(call) {
      samplePlayer(call);
      players[name]?.(call);
    },
  });
}
