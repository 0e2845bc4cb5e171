import { GOLD, PARTY_TICKET, PURSE, TEA, TREASURE_TICKET, VAULT_TICKET } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { TalentType } from "#content/talents";
import { format, I18N } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { written } from "#uikit/numbers";

interface Look {
  /** Or the item that it is about. */
  icon: Picture | number;
  name: () => string;
  text: (value: number) => string;
}
const count = (value: number): string => `+${value}`;
const { IncomeTime, Income, QuickWork, Restocks, GoldTouches, SpeedUps, Appraisals, GoldTries, PraiseTries } =
  TalentType;

/** By type of talent. */
const looks: { [type: number]: Look } = {
  [IncomeTime]: {
    icon: "tex/ui/icon/clock",
    name: () => I18N("打工收入"),
    text: (s) => `+${format(I18N("{0}小时"), written(s / 3600))}`,
  },
  [Income]: { icon: GOLD, name: () => I18N("每小时收入"), text: (mille) => `+${written(mille / 10)}%` },
  [QuickWork]: { icon: "tex/ui/icon/speed", name: () => I18N("每天快速打工"), text: count },
  [Restocks]: { icon: "tex/ui/icon/shop", name: () => I18N("每天换货"), text: count },
  [GoldTouches]: { icon: PURSE, name: () => I18N("每天点金"), text: count },
  [SpeedUps]: { icon: TEA, name: () => I18N("每天加速"), text: count },
  [Appraisals]: { icon: TREASURE_TICKET, name: () => I18N("每天钻石鉴宝"), text: count },
  [GoldTries]: { icon: VAULT_TICKET, name: () => I18N("每天进金库"), text: count },
  [PraiseTries]: { icon: PARTY_TICKET, name: () => I18N("每天检查日"), text: count },
};
export const gainLook = (type: number): Look => looks[type]!;
export const gainPicture = (type: number): string => {
  const { icon } = looks[type]!;
  return typeof icon === "number" ? itemPicture(icon) : icon;
};
export const gainText = (type: number, value: number): string => `${looks[type]!.name()} ${looks[type]!.text(value)}`;
