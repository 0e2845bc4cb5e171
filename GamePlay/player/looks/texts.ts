// What the game says about something to wear.
import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { written } from "#uikit/numbers";
import type { Look } from "../../startup/player/UserLooks";
import { OWN_PICTURE } from "./wardrobe";

const { showItemForeverTime } = ConstUtils;
/**
 * No end, an end of 0 and the mark for "for ever" all count as unlimited.
 */
export const isLimited = ({ endTime }: Look): boolean => !!endTime && endTime < showItemForeverTime;

export const nameOf = (id: number): string =>
  id === OWN_PICTURE ? Lang("SHOW_WECHAT_NAME") : Lang(tab.show[id]?.name ?? "SHOW_NULL_TITLE");

/** Of a title: what it adds, and where it comes from. */
export function aboutOf(id: number): string {
  if (id === OWN_PICTURE) return Lang("SHOW_WECHAT_DES");
  const row = tab.show[id];
  if (!row) return Lang("SHOW_NULL_CONTENT");
  // Gives name and amount in turn, so the first attribute fills {0} and {1}, the second {2} and
  // {3}. Shares are kept in tenths of a percent: 125 becomes 12.5%.
  const added = (row.attr ?? []).flatMap(([attribute, value]) => {
    const { name = "", per } = tab.attrDes[attribute] ?? {};
    return [Lang(name), per ? `${written(value / 10)}%` : written(value)];
  });
  const about = format(Lang(row.attrdes), ...added);
  // The deeper text about the origin wins over the plain one. The line break matters, since the
  // rows of the wardrobe split the text there.
  return row.getdesDeep || row.getdes ? `${about}\n${Lang(row.getdesDeep ?? row.getdes!)}` : about;
}

export function timeOf(look: Look | undefined): string {
  if (!look?.own) return "";
  if (!isLimited(look)) return I18N("永久");
  const left = DateTool.secondsTo(look.endTime!);
  // With 100000 seconds left that is 1666 full minutes: 1 day, 27 % 24 = 3 hours and 46 minutes.
  // Rounding down means the last minute reads as zero.
  const minutes = Math.floor(left / DateTool.MINUTES_SECS);
  return format(
    I18N("剩余{0}天{1}小时{2}分钟"),
    Math.floor(minutes / 1440),
    Math.floor(minutes / 60) % 24,
    minutes % 60,
  );
}
