// What activities keep of a player. Each feature takes the part of the record that is its own.
import type { Activity } from "#proto/gen/messages";

export type Part = Exclude<keyof Activity, "open" | `$${string}`>;
/** Takes all of it, which may be nothing, or what has changed. */
type Take<P extends Part> = (part: NonNullable<Activity[P]>, isUpdate: boolean) => void;
/** In the order in which they are told; all others follow. */
const order: readonly Part[] = [
  ...(["sub", "login", "first", "normal", "fund", "cashGift", "dayRcg", "dailyDiscount", "monthSign"] as const),
  ...(["addMiniProgram", "seasonFund", "Carnival", "addition", "timeLimitDraw", "sign", "digTreasure"] as const),
  ...(["score", "rebate"] as const),
];
const takers = new Map<Part, Take<any>>();

export function keepActivities(own: { [P in Part]?: Take<P> }): void {
  for (const [part, take] of Object.entries(own)) takers.set(part as Part, take);
}
export function handOn(record: Activity, isUpdate: boolean): void {
  for (const part of new Set([...order, ...takers.keys()])) {
    if (record[part] && (!isUpdate || Object.hasOwn(record, part))) takers.get(part)?.(record[part], isUpdate);
  }
}
