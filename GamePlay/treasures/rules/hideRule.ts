// Treasures that are not for everybody, or not yet: for screens and for the server, which never draws them either.
import { tab } from "#content/tab";
import { readTime } from "#shared/dates/days";

export interface Visitor {
  vip: number;
  /** Day of the server, 1 is the first. */
  day: number;
  /** What the server's clocks show, in seconds. */
  now: number;
}
const at = (text: string): number => Date.UTC(...readTime(text)) / 1000;

export function isFor(id: number, { vip, day, now }: Visitor): boolean {
  for (const rule of Object.values(tab.treasureHide)) {
    const { unlockVip = 0, unlockTime, start, close, start1 = 0, close1 = 0 } = rule!;
    if (rule!.id !== Number(id)) continue;
    if (vip < unlockVip) return false;
    if (!unlockTime) continue;
    const inSeason = !!start && !!close && at(start) <= now && now <= at(close);
    const onTheDay = start1 <= day && day <= close1;
    if (unlockTime === 2) return inSeason || onTheDay;
    if (!inSeason || !onTheDay) return false;
  }
  return true;
}
