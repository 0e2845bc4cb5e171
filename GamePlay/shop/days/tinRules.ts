// A tin for every day with a purchase: for its page and the server. Times are the server's, in seconds.
import { TEA } from "#content/items";
import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { ActDayRcg } from "#proto/gen/messages";

export const TINS = 7;
/** On the house, every day. */
export const FREE_DRINK: Price = [TEA, 1];
export type Days = Partial<Pick<ActDayRcg, "days" | "takenIds" | "time" | "lastTime">>;

export const tinsOf = (actId: number): number[] => tab.activity[actId]?.task ?? [];
export const earned = (actId: number, { days = 0 }: Days): number[] => tinsOf(actId).slice(0, days);
/** Earned, and still to be taken. */
export const waiting = (actId: number, record: Days): number[] =>
  earned(actId, record).filter((id) => !record.takenIds?.includes(id));
/** `today`: when the server's day began. */
export const hasFreeDrink = ({ lastTime = 0 }: Days, today: number): boolean => !lastTime || lastTime < today;
/** Today has its tin. */
export const hasPaidToday = ({ time = 0 }: Days, today: number): boolean => time > 0 && time >= today;
/** The day to show, counted from 1: what waits, else what was earned today, else the next one. */
export function shownDay(actId: number, record: Days, today: number): number {
  const tins = tinsOf(actId);
  const [first] = waiting(actId, record);
  if (first) return tins.indexOf(first) + 1;
  const days = earned(actId, record).length;
  return Math.min(days && hasPaidToday(record, today) ? days : days + 1, tins.length);
}
