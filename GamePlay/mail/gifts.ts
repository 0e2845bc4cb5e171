import type { MailItem } from "#proto/gen/messages";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import type { IconData } from "#uikit/icons/IconData";
import { lookEnd } from "../player/looks/lookEnd";

/** Titles and frames are worn for some days from the day the letter was sent. */
const endOf = (id: number, sendTime: number): number | undefined =>
  getItemType(id) === ConstUtils.itemType.show ? lookEnd(id, sendTime) : undefined;

/** What lies in a letter, as cells show it. */
export const gifts = ({ attach, sendTime }: MailItem): IconData[] =>
  attach.map(({ id, count }) => ({ itemId: id, count, endTime: endOf(id, sendTime) }));
