import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { addZero, wallTime } from "#shared/dates/texts";

const DAY = 86_400_000;
const weekdays = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"];

/** When something was said, by this device's clock: today the hour, lately the weekday too, else the date. */
export function timeOf(ms: number): string {
  const now = 1000 * getModel("UserModel").getServerTime();
  const { month, day, hour, minute } = wallTime(ms, true);
  const clock = `${addZero(hour, 2)}:${addZero(minute, 2)}`;
  if (Math.abs(now - ms) > 3 * DAY) return `${format(I18N("{0}月{1}日"), month, day)} ${clock}`;
  return day === wallTime(now, true).day ? clock : `${I18N(weekdays[new Date(ms).getDay()]!)} ${clock}`;
}
