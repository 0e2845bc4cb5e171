// Orders that are neither confirmed nor cancelled, oldest first. They outlive the run: what was paid is never forgotten.
import { SDKSTORE } from "../SdkStorageManager";
import type { PayItemInfo } from "./PayBase";

export const STORAGE_PAY_ORDER_CACHE = "pay_order_cache";
export const maxCacheOrderNum = 10;
/** How often one order is confirmed again by itself, in all runs together. */
export const maxRetryOrderNum = 5;
const WEEK = 604_800_000;

/** What names an order: where it is confirmed, and its number there. */
export interface OrderId {
  notifyUrl: string;
  platformOrderId: string;
}
export interface CachedPayOrder extends OrderId {
  chargeCoin: number;
  mustcharge: 0;
  /** In milliseconds. */
  time: number;
  buyItem: PayItemInfo;
  retryCnt: number;
  mode: string;
  offerId: string;
}

const all = (): CachedPayOrder[] => SDKSTORE.getItem<CachedPayOrder[]>(STORAGE_PAY_ORDER_CACHE, []);
const keep = (orders: CachedPayOrder[]): void => SDKSTORE.setItem(STORAGE_PAY_ORDER_CACHE, orders);
const isOrder =
  ({ notifyUrl, platformOrderId }: OrderId) =>
  (other: OrderId): boolean =>
    other.notifyUrl === notifyUrl && other.platformOrderId === platformOrderId;

export const orderCache = {
  all,
  holds: (order: OrderId): boolean => all().some(isOrder(order)),
  /** False when it is there already. `dropped` hears of the one that had to make room. */
  record(order: CachedPayOrder, dropped: (order: CachedPayOrder) => void): boolean {
    const orders = all();
    if (orderCache.holds(order)) return false;
    if (orders.length >= maxCacheOrderNum) dropped(orders.shift()!);
    keep([...orders, order]);
    return true;
  },
  remove(order: OrderId): void {
    const isIt = isOrder(order);
    keep(all().filter((other) => !isIt(other)));
  },
  /** Gives those that are too old to come to anything. */
  expire(): CachedPayOrder[] {
    const isOld = ({ time }: CachedPayOrder) => Date.now() - time >= WEEK;
    const orders = all();
    const old = orders.filter(isOld);
    if (old.length) keep(orders.filter((order) => !isOld(order)));
    return old;
  },
  /** Counts one more try of those that an order has; gives its number, 0 when none is left. */
  takeRetry(order: OrderId): number {
    const orders = all();
    const found = orders.find(isOrder(order));
    if (!found || found.retryCnt >= maxRetryOrderNum) return 0;
    found.retryCnt += 1;
    keep(orders);
    return found.retryCnt;
  },
};
