import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { written } from "#uikit/numbers";

/** "+2.5%", "+25": ratios are kept in per mille. */
export const attributeGain = (attribute: number, value: number): string =>
  tab.attrDes[attribute]?.per ? `+${written(Math.round(value * 10) / 100)}%` : `+${written(value)}`;

/** "暴击 +2.5%" */
export const attributeText = (attribute: number, value: number): string =>
  `${Lang(tab.attrDes[attribute]?.name ?? "")} ${attributeGain(attribute, value)}`;
