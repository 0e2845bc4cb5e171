/*
 * Turns the extra fields of a card's table row into lines with a picture, a name and a gain, ready
 * for the screen. Fields that are missing or 0 add no line.
 */
import { MINING_DRILL, TEST_TUBES } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import type { MonthCard } from "#content/tables/offers/monthCard";
import { format, I18N, Lang } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { written } from "#uikit/numbers";

export interface CardPerk {
  icon: Picture;
  name: string;
  gain: string;
}
/** What a card makes better beside its gifts. */
export function perksOf({ afkCount, afkTime, freeAd, mine }: MonthCard): CardPerk[] {
  const perks: CardPerk[] = [];
  if (afkCount) perks.push({ icon: "tex/ui/icon/speed", name: I18N("每天快速打工"), gain: `+${afkCount}` });
  // The table holds seconds and the line shows hours: 14400 becomes 4.
  if (afkTime)
    perks.push({
      icon: "tex/ui/icon/clock",
      name: I18N("打工收入"),
      gain: `+${format(I18N("{0}小时"), written(afkTime / 3600))}`,
    });
  // Only the first gain comes from the row. The other two lines are fixed, and appear for any card
  // whose `mine` is not 0.
  if (mine)
    perks.push(
      { icon: itemPicture(MINING_DRILL), name: I18N("钻头上限"), gain: `+${mine}` },
      { icon: itemPicture(TEST_TUBES), name: I18N("长研究用时"), gain: "−50%" },
      { icon: "tex/ui/icon/play", name: Lang("MINER_MAIN_77"), gain: "" },
    );
  if (freeAd) perks.push({ icon: "tex/ui/icon/camera", name: I18N("不用看视频"), gain: "" });
  return perks;
}
