// Who stands in the corners of the street, and who waits in the steamer.
import { tab } from "#content/tab";
import type { MainIcon } from "#content/tables/shell/mainIcon";

/** Places in a corner. */
export const PLACES = 4;

/** The row of an entry, by its feature or its door. */
export const iconOf = (key: string): MainIcon | undefined =>
  Object.values(tab.mainIcon).find(
    (row) => row!.btnName === key || (row!.belong && tab.systemOpen[row!.systemId!]?.si === key),
  );

type Placed = Pick<MainIcon, "order" | "important" | "rare">;
/**
 * All in their order. When they are too many, the steamer has the last place, and the others are for those with something to
 * take, then for those who matter most.
 */
export function arrange<E extends Placed>(
  entries: readonly E[],
  gives: (entry: E) => boolean,
): { places: E[]; kept: E[] } {
  const rank = (entry: E) => (entry.rare ? 2 : Number(gives(entry)));
  const byWeight = [...entries].sort((a, b) => rank(b) - rank(a) || b.important - a.important);
  const stays = entries.length > PLACES ? PLACES - 1 : PLACES;
  return { places: byWeight.slice(0, stays).sort((a, b) => a.order - b.order), kept: byWeight.slice(stays) };
}

const DAY = 86_400;
/** Of those who end today, the one who ends first. */
export function endsSoonest<E extends { ends?(): number | undefined }>(
  entries: readonly E[],
  now: number,
): E | undefined {
  const times = entries.map((entry) => (entry.ends?.() ?? 0) - now);
  const soonest = Math.min(...times.filter((time) => time > 0 && time < DAY));
  return entries[times.indexOf(soonest)];
}
