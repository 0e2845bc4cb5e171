import { tab } from "#content/tab";
import type { MailItem } from "#proto/gen/messages";
import { ConstUtils } from "#uikit/ConstUtils";
import type { IconData } from "#uikit/icons/IconData";
import { getItemType } from "#uikit/itemRows";

const FOR_EVER = 2;
const DAY = 86_400;

/** Titles and frames are worn for some days from the day the letter was sent. */
function endOf(id: number, sendTime: number): number | undefined {
  if (getItemType(id) !== ConstUtils.itemType.show) return undefined;
  const row = tab.showitem[id];
  return row?.timetype === FOR_EVER ? ConstUtils.showItemForeverTime : sendTime + DAY * (row?.time ?? 0);
}

/** What lies in a letter, as cells show it. */
export const gifts = ({ attach, sendTime }: MailItem): IconData[] =>
  attach.map(({ id, count }) => ({ itemId: id, count, endTime: endOf(id, sendTime) }));
