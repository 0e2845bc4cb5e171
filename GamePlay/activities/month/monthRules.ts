import { tab } from "#content/tab";
import type { MonthDay } from "#content/tables/activities/sign";
import type { MonthGift } from "#content/tables/activities/signCount";
import type { MonthPreview } from "#content/tables/activities/signPreview";
import type { Price } from "../../shared/itemRules";

/** What the server keeps of a player's month. */
export interface Month {
  openId?: number;
  /** So many days have their cookie, from the first on. */
  totalSignIn?: number;
  takenTotalId?: number;
  takenFull?: boolean;
  dayRewards: { [row: number]: { normal?: boolean; vip?: boolean } };
  retroactive?: { active?: number; recharge?: number; usedNum?: number; used?: boolean };
}
export interface Today {
  year: number;
  month: number;
  day: number;
}

/** On the calendar of a time zone. */
export function dateOf(time: number, zone: number): Today {
  const date = new Date(1000 * (time + zone));
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}
const lengthOf = ({ year, month }: Today) => new Date(Date.UTC(year, month, 0)).getUTCDate();
const nameOf = ({ year, month }: Today) => 100 * year + month;

const byId = (a: { id: number }, b: { id: number }) => a.id - b.id;
export const daysOf = (today: Today): MonthDay[] =>
  (Object.values(tab.sign) as MonthDay[])
    .filter(
      ({ year = today.year, month, day }) => year === today.year && month === today.month && day <= lengthOf(today),
    )
    .sort(byId);
export const giftsOf = (today: Today): MonthGift[] =>
  (Object.values(tab.signCount) as MonthGift[])
    .filter(({ month = nameOf(today) }) => month === nameOf(today))
    .sort(byId);
export const previewOf = (today: Today): MonthPreview =>
  (tab.signPreview[nameOf(today)] ?? tab.signPreview[today.month])!;

/** The last of a month's gifts. */
export const BOX = 4;

export const chancesLeft = ({ retroactive: { active = 0, recharge = 0, usedNum = 0 } = {} }: Month): number =>
  active + recharge - usedNum;

export enum SIGN_ITEM_Status {
  /** Not baked yet. */
  normal = 1,
  reward,
  /** Can be made up for. */
  reOpt,
  /** The second one, for whoever is important enough. */
  vipReward,
  get,
}
/** `canMakeUp`: there are ways to earn chances this month. */
export function statusOf(month: Month, { id, day, vip }: MonthDay, today: Today, canMakeUp: boolean): SIGN_ITEM_Status {
  const { totalSignIn = 0, dayRewards, retroactive } = month;
  const isNext = day === totalSignIn + 1 && totalSignIn < today.day;
  if (canMakeUp && isNext && dayRewards[id - 1]?.normal && !retroactive?.used) return SIGN_ITEM_Status.reOpt;
  if (day > totalSignIn) return SIGN_ITEM_Status.normal;
  const taken = dayRewards[id];
  if (!taken?.normal) return SIGN_ITEM_Status.reward;
  return vip && !taken.vip ? SIGN_ITEM_Status.vipReward : SIGN_ITEM_Status.get;
}

/** What can be claimed for days, second ones, too. */
export function cookiesDue({ totalSignIn = 0, dayRewards }: Month, today: Today, vipLevel: number): MonthDay[] {
  return daysOf(today).flatMap((row) => {
    const { normal, vip } = dayRewards[row.id] ?? {};
    if (row.day > totalSignIn) return [];
    const isDouble = !!row.vip && vipLevel >= row.vip && !vip;
    return [...(normal ? [] : [row]), ...(isDouble ? [row] : [])];
  });
}
/** The gifts for days that are reached and not taken. */
export const giftsDue = ({ totalSignIn = 0, takenTotalId = 0, takenFull }: Month, today: Today): MonthGift[] =>
  giftsOf(today).filter(({ id, count }, i) => count <= totalSignIn && (i === BOX ? !takenFull : id > takenTotalId));

/** Where the gifts stand on their bar, and how full it is. */
export const ENDS = [0.12, 0.33, 0.54, 0.75, 1];
export const pricesOf = (rows: readonly { reward: readonly Price[] }[]): Price[] =>
  rows.flatMap(({ reward }) => reward);
