// Who is on air after so many steps, for those who never played them: neighbors, and battles that are measured.
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, SID } from "#content/streamers";
import { tab } from "#content/tab";
import { stepRow, topLevel } from "./growth";

const order = [MAX, FLOSSIE, SID, PETE, LILLY, NATE, FOX, BEA, GRAN];
/** So many steps after one has joined, the next one does. */
const LATER = 5;

/** With each step everybody who is there gains a level. */
export const castAfter = (steps: number): { id: number; level: number; lastBreakPoint: number }[] =>
  order
    .map((id, i) => ({ id, gained: steps - LATER * i }))
    .filter(({ gained }) => gained > 0)
    .map(({ id, gained }) => ({
      id,
      level: Math.min(gained, topLevel(id)),
      lastBreakPoint: tab.vtuber[id]!.bre.filter((step) => stepRow(step).level < gained).at(-1) ?? 0,
    }));
