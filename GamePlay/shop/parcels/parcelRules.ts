// Parcels after great moments: for the street, their dialog and the server. Times are the server's, in seconds.
import { tab } from "#content/tab";
import type { TriggeredGift } from "#proto/gen/messages";

export type Parcel = Partial<Pick<TriggeredGift, "state" | "triggerTimes" | "activeTime" | "isRevive">>;
/** What becomes of one: gone, on sale, paid for with a choice still open. */
export const [GONE, FOR_SALE, PAID] = [0, 1, 2];

/** It has come before: its time begins when the player looks at it. */
export const isAgain = ({ triggerTimes = 0 }: Parcel): boolean => triggerTimes > 1;
export const isWaiting = (parcel: Parcel): boolean => isAgain(parcel) && !parcel.isRevive && parcel.state === FOR_SALE;
/** 0 for one without an end: it waits, or it is paid for. */
export function endOf(id: number, parcel: Parcel): number {
  if (parcel.state === PAID || isWaiting(parcel) || !parcel.activeTime) return 0;
  return parcel.activeTime + 60 * (tab.dnmGift[id]?.showT ?? 0);
}
export function isOver(id: number, parcel: Parcel, now: number): boolean {
  const end = endOf(id, parcel);
  return end > 0 && now >= end;
}

/** Those that end within so many seconds come first, the soonest of all before them; then the others, by their rows. */
export function inOrder(ids: readonly number[], left: (id: number) => number, soon: number): number[] {
  const isSoon = (id: number) => left(id) > 0 && left(id) < soon;
  const rank = (id: number) => tab.dnmGift[id]!.order;
  return [...ids].sort((a, b) => {
    if (isSoon(a) && isSoon(b)) return left(a) - left(b) || a - b;
    if (isSoon(a) || isSoon(b)) return isSoon(a) ? -1 : 1;
    return rank(b) - rank(a) || a - b;
  });
}
