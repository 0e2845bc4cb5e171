// What is kept of a player. Each feature says what it keeps; here it comes together.
import type { UserData } from "#proto/gen/messages";
import { isRecord } from "../GamePlay/startup/player/mergeChanges";
import type { Feature, Somebody, Start, Whole } from "./Feature";
import * as list from "./features.gen";

type List = typeof list;
/** Asks for the one export only: the others of a feature already use what comes out here. */
type First<File, By extends string> = By extends keyof File
  ? File[By] extends (...start: never) => infer Kept
    ? Kept
    : never
  : never;
type Part<By extends "data" | "own" | "card"> = { [F in keyof List]: First<List[F], By> }[keyof List];
type Joined<T> = (T extends unknown ? (part: T) => void : never) extends (all: infer All) => void ? All : never;

/** The player's data, as the client has them. */
export type Player = Joined<Part<"data">>;
/** What the server alone remembers of a player. */
export type Own = Joined<Part<"own">>;
/** What everybody may know of a player, without asking for all of the above. */
export type Card = Joined<Part<"card">>;

interface File {
  default: Feature;
  data?(start: Start): Partial<Whole<UserData>>;
  own?(start: Start): object;
  card?(who: Somebody): object;
}
/** The files use each other: they are complete only when something runs. */
let all: [name: string, file: File][] | undefined;
const files = (): [name: string, file: File][] => (all ??= Object.entries(list));

let described: [name: string, feature: Feature][] | undefined;
export const features = (): [name: string, feature: Feature][] =>
  (described ??= files().map(([name, file]) => [name, file.default]));

/** The first values of all that is kept. */
export const newPlayer = (start: Start): Player => Object.assign({}, ...files().map(([, file]) => file.data?.(start)));

/** What the server remembers of somebody who has done nothing. */
export const newOwn = (): Own => Object.assign({}, ...files().map(([, file]) => file.own?.(anybody)));
export const cardOf = (who: Somebody): Card => Object.assign({}, ...files().map(([, file]) => file.card?.(who)));

type FirstValues = (start: Start) => { [key: string]: unknown };
interface Kept {
  first: FirstValues;
  /** The fields of this value, where it is a record. */
  fields: readonly string[];
}
const anybody: Start = { id: 0, serverId: 0, now: 0, openTime: 0, timeZone: 0 };
/** By key of the data, or of what the server alone remembers: who gives its first value, and what is in it. */
export const firstValues = (of: "data" | "own"): Map<string, Kept> =>
  new Map(
    files().flatMap(([, file]) => {
      const first = file[of] as FirstValues | undefined;
      return Object.entries(first?.(anybody) ?? {}).map(([key, value]): [string, Kept] => [
        key,
        { first: first!, fields: isRecord(value) ? Object.keys(value) : [] },
      ]);
    }),
  );
