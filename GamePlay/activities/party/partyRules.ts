import { tab } from "#content/tab";
import type { ScoreGift } from "#content/tables/activities/carnivalG";
import { DAY_SECS } from "#shared/dates/days";

/** All parties are the same one. */
const row = () => tab.carnival[1]!;
/** The tasks of each day. */
export const daysOfTasks = (): readonly number[][] => row().actTask;
export const partyGifts = (): ScoreGift[] => row().stageGift.map((id) => tab.carnivalG[id]!);
/** So many days are open. */
export const openDays = ({ startT = 0 }: { startT?: number }, now: number): number =>
  Math.min(Math.floor((now - startT) / DAY_SECS) + 1, daysOfTasks().length);
