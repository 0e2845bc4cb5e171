// News that runs over the screens of all who are here.
import { tab } from "#content/tab";
import type { Call } from "./Feature";

/** A row of the table marquee, and whom or what it names. */
export const tellAll = (call: Call, id: number, ...params: number[]): void =>
  call.pushToAll("System.SyncMarquee", { marquee: [{ id, params }] });

const JOINED = 1;
/** Heroes of the highest quality don't come every day. */
export function tellOfHero(call: Call, hero: number): void {
  const best = Math.max(...Object.values(tab.heroBase).map((row) => (row!.type === 1 && row!.is ? row!.qu : 0)));
  if (tab.heroBase[hero]!.qu === best) tellAll(call, JOINED, call.id, hero);
}
