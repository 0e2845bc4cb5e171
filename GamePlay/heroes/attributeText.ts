import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { written } from "#uikit/numbers";

/** "暴击 +2.5%", "攻击 +25": ratios are kept in per mille. */
export function attributeText(attribute: number, value: number): string {
  const { name = "", per } = tab.attrDes[attribute] ?? {};
  const shown = per ? `${written(Math.round(value * 10) / 100)}%` : written(value);
  return `${Lang(name)} +${shown}`;
}
