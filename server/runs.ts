// What is kept of a player while an activity runs.
import type { ActOpen } from "#proto/gen/messages";
import type { Price } from "../GamePlay/shared/itemRules";
import type { Call } from "./Call";
import type { Keeps, Whole } from "./Feature";

export type Run = Whole<ActOpen>;
type Act = Keeps<"act">["act"];
/** The lists of "act" with a record for each run. */
export type RunPart = { [P in keyof Act]: Act[P] extends { openId: number }[] ? P : never }[Exclude<keyof Act, "open">];
export type RecordOf<P extends RunPart> = Act[P][number];

interface Keeper<P extends RunPart> {
  part: P;
  /** A player's record when it begins. */
  first(run: Run): RecordOf<P>;
  /** Another day of it begins: what was earned and not taken by then comes by letter, too. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most have nothing to give
  everyDay?(record: RecordOf<P>, call: Call): readonly Price[] | void;
  /** It is over: what was earned and not taken comes by letter. What only served it can go with it. */
  due?(record: RecordOf<P>, call: Call): readonly Price[];
  /** The letter, a row of the table "mail"; else the one that all share. */
  letter?: number;
  /** This player has nothing left to do there: it is not listed any more, and its record stays until it ends. */
  isFinished?(record: RecordOf<P>): boolean;
}
export type RunKeeper = { [P in RunPart]: Keeper<P> }[RunPart];
