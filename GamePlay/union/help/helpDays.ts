import type { GuildHelper } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";

/** Helps by days of this device's calendar, the newest first. */
export function helpDays(helps: readonly GuildHelper[]): GuildHelper[][] {
  const days: GuildHelper[][] = [];
  for (const help of [...helps].sort((a, b) => (b.helpTime ?? 0) - (a.helpTime ?? 0))) {
    const day = days.at(-1);
    if (day && DateTool.isSameDay(day[0]!.helpTime ?? 0, help.helpTime ?? 0)) day.push(help);
    else days.push([help]);
  }
  return days;
}
