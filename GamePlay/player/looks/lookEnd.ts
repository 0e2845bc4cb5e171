import { tab } from "#content/tab";
import { ConstUtils } from "#shared/ConstUtils";
import { DAY_SECS } from "#shared/dates/days";

const FOR_EVER = 2;

/** When a title or frame runs out that is worn from then on, in seconds; several of the same last longer. */
export function lookEnd(item: number, from: number, count = 1): number {
  const { timetype, time = 0 } = tab.showitem[item] ?? {};
  const { showItemForeverTime } = ConstUtils;
  return timetype === FOR_EVER ? showItemForeverTime : Math.min(from + count * time * DAY_SECS, showItemForeverTime);
}
