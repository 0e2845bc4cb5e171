// What activities keep of a player. Each feature takes the part of the record that is its own.
import type { Activity } from "#proto/gen/messages";

export type Part = Exclude<keyof Activity, "open" | `$${string}`>;
interface Taker<P extends Part> {
  /** All of it, which may be nothing, or what has changed. */
  take(part: NonNullable<Activity[P]>, isUpdate: boolean): void;
  /** Of one that is listed with the welfare: its model, and whether something waits there. */
  welfare?: { model: string; red: () => boolean };
}
/** In the order in which they are told. */
const order: readonly Part[] = [
  ...(["sub", "login", "first", "normal", "fund", "cashGift", "dayRcg", "dailyDiscount", "monthSign"] as const),
  ...(["addMiniProgram", "seasonFund", "Carnival", "addition", "timeLimitDraw", "sign", "digTreasure"] as const),
  ...(["score", "rebate"] as const),
];
const takers = new Map<Part, Taker<any>>();

export function keepActivities(own: { [P in Part]?: Taker<P> }): void {
  for (const [part, taker] of Object.entries(own)) takers.set(part as Part, taker);
}
export function handOn(record: Activity, isUpdate: boolean): void {
  for (const part of order) {
    const taker = takers.get(part);
    if (taker && record[part] && (!isUpdate || Object.hasOwn(record, part))) taker.take(record[part], isUpdate);
  }
}
export const welfare = () => order.flatMap((part) => takers.get(part)?.welfare ?? []);
