import type { Donation } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";

/** A day, or what somebody gave on it. */
export interface Line {
  time: number;
  gift?: Donation;
}

/** The newest first; above the first gift of each day stands its date, as this device's calendar has it. */
export function linesOf(gifts: readonly Donation[]): Line[] {
  let last = 0;
  return gifts.flatMap((gift): Line[] => {
    const { time = 0 } = gift;
    const isNew = !last || !DateTool.isSameDay(last, time);
    last = time;
    return isNew ? [{ time }, { time, gift }] : [{ time, gift }];
  });
}
