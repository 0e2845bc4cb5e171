// Packs: what can still be had of them, and who sees them. For their pages and the server.
import { tab } from "#content/tab";
import type { CashGift } from "#content/tables/offers/cashGift";
import type { CashGiftItem } from "#proto/gen/messages";

export enum CashGiftStatus {
  SoldOut = 1,
  /** Paid for, and a choice is open. */
  ToClaim,
  ToBuy,
  ToWatchAd,
  ToBuyWithDiamonds,
}
export type Counts = Partial<Pick<CashGiftItem, "rechargeTimes" | "rewardTimes">>;

/** Activities whose tasks are packs. */
export const PACKS = { page: 6, daily: 22 } as const;
/** The run whose packs the shop sells, and the details of items offer. */
export const SHOP_RUN = 17;

export const isChoice = ({ rewardT = 0 }: CashGift): boolean => rewardT > 1;
/** It has a place of its own on its page. */
export const isFreeGift = ({ price, rechargeId }: CashGift): boolean => price === 0 && rechargeId === 0;
export const isFree = ({ price, diamond, adBuy }: CashGift): boolean => !price && !diamond && !adBuy;

export const capOf = ({ buyNum }: CashGift, vip: number): number => buyNum[vip] || buyNum.at(-1)!;

export function statusOf(row: CashGift, { rechargeTimes = 0, rewardTimes = 0 }: Counts, vip: number): CashGiftStatus {
  const cap = capOf(row, vip);
  if (rewardTimes >= cap) return CashGiftStatus.SoldOut;
  if (row.adBuy) return CashGiftStatus.ToWatchAd;
  if (row.diamond) return CashGiftStatus.ToBuyWithDiamonds;
  if (rechargeTimes > rewardTimes) return CashGiftStatus.ToClaim;
  return rechargeTimes < cap ? CashGiftStatus.ToBuy : CashGiftStatus.SoldOut;
}
export function leftOf(row: CashGift, { rechargeTimes = 0, rewardTimes = 0 }: Counts, vip: number): number {
  return capOf(row, vip) - (row.adBuy || row.diamond ? rewardTimes : rechargeTimes);
}

/** What is known of whoever looks. */
export interface Looker {
  stageId: number;
  bossLevel: number;
  vip: number;
  starOf(hero: number): number;
  isSoldOut(pack: number): boolean;
  draws(model: "DrawModel" | "DrawTreasureModel", pool: number): number;
  bought(product: number): number;
}
export function isSeen(row: CashGift, who: Looker): boolean {
  const { stageVis, levelVis, vipVis, starVis, giftVis, cardVis, rechargeVis } = row;
  const gates = [
    stageVis && (() => who.stageId >= stageVis),
    levelVis && (() => who.bossLevel >= levelVis),
    vipVis && (() => who.vip >= vipVis),
    starVis && (() => starVis.every(([hero, star]) => who.starOf(hero) >= star)),
    giftVis && (() => giftVis.every(who.isSoldOut)),
    cardVis && (() => cardVis.every(([model, pool, draws]) => who.draws(model, pool) >= draws)),
    rechargeVis?.length && (() => rechargeVis.every(([product, times]) => who.bought(product) >= times)),
  ].filter((gate) => typeof gate === "function");
  return row.visLimit === 1 ? gates.some((gate) => gate()) : gates.every((gate) => gate());
}

/** Those first that can be had, then those with a choice, then those that are sold out; in each group by `order`. */
export function inOrder(packs: readonly number[], status: (pack: number) => CashGiftStatus): number[] {
  const groups = { [CashGiftStatus.ToClaim]: 1, [CashGiftStatus.SoldOut]: 2 } as { [status: number]: number };
  const keys = (pack: number): [group: number, order: number] => [
    groups[status(pack)] ?? 0,
    -(tab.cashGift[pack]!.order ?? -Infinity),
  ];
  return packs
    .map((pack) => ({ pack, keys: keys(pack) }))
    .sort((a, b) => a.keys[0] - b.keys[0] || (a.keys[1] === b.keys[1] ? 0 : a.keys[1] - b.keys[1]))
    .map(({ pack }) => pack);
}
