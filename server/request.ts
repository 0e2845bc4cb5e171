import { RET } from "#proto/RET";
import { Refusal } from "./Call";

/** A number of things that somebody may ask for: 1 or more. */
export function wholeCount(count: number): number {
  if (!(count >= 1)) throw new Refusal(RET.Refused);
  return count;
}
