import type { Picture } from "#content/pictures.gen";
import { TalentType } from "#content/talents";
import { I18N } from "#main/text";
import { written } from "#uikit/numbers";

interface Look {
  icon: Picture;
  name: () => string;
  text: (value: number) => string;
}
const count = (value: number): string => `+${value}`;
const { IncomeTime, Income, QuickWork, Restocks, GoldTouches, SpeedUps, Appraisals, GoldTries, PraiseTries } =
  TalentType;

/** By type of talent. */
const looks: { [type: number]: Look } = {
  [IncomeTime]: { icon: "tex/ui/icon/clock", name: () => I18N("打工收入"), text: (s) => `+${written(s / 3600)} h` },
  [Income]: { icon: "tex/ui/icon/gold", name: () => I18N("每小时收入"), text: (mille) => `+${written(mille / 10)}%` },
  [QuickWork]: { icon: "tex/ui/icon/speed", name: () => I18N("每天快速打工"), text: count },
  [Restocks]: { icon: "tex/ui/icon/shop", name: () => I18N("每天换货"), text: count },
  [GoldTouches]: { icon: "tex/ui/item/purse", name: () => I18N("每天点金"), text: count },
  [SpeedUps]: { icon: "tex/ui/item/tea", name: () => I18N("每天加速"), text: count },
  [Appraisals]: { icon: "tex/ui/item/treasureTicket", name: () => I18N("每天钻石鉴宝"), text: count },
  [GoldTries]: { icon: "tex/ui/item/pass", name: () => I18N("每天进金库"), text: count },
  [PraiseTries]: { icon: "tex/ui/item/letter", name: () => I18N("每天开年会"), text: count },
};
export const gainLook = (type: number): Look => looks[type]!;
export const gainText = (type: number, value: number): string => `${looks[type]!.name()} ${looks[type]!.text(value)}`;
