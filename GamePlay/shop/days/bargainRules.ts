// Two bargains a day: for their page and the server.
import { tab } from "#content/tab";
import type { Bargain } from "#content/tables/offers/dailyDiscount";
import type { DiscountGoods } from "#proto/gen/messages";

export const BARGAINS = 8;
/** Without one, its day has not come. */
export type Sold = Partial<Pick<DiscountGoods, "times" | "totalTimes">>;
export enum Offer {
  Open,
  Bought,
  SoldOut,
  Later,
}
export const bargainsOf = (actId: number, day?: number): Bargain[] =>
  (tab.activity[actId]?.task ?? [])
    .map((id) => tab.dailyDiscount[id]!)
    .filter((row) => day === undefined || row.day === day);

export function offerOf({ perNum, totalNum }: Bargain, sold: Sold | undefined): Offer {
  if (!sold) return Offer.Later;
  if ((sold.times ?? 0) >= perNum) return Offer.Bought;
  return (sold.totalTimes ?? 0) >= totalNum ? Offer.SoldOut : Offer.Open;
}
