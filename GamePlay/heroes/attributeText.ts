import { tab } from "#content/tab";
import { Lang } from "#main/text";

/** "暴击 +2.5%", "攻击 +25": ratios are kept in per mille. */
export function attributeText(attribute: number, value: number): string {
  const { name = "", per } = tab.attrDes[attribute] ?? {};
  const shown = per ? `${Math.round(value * 10) / 100}%` : String(value);
  return `${Lang(name)} +${shown}`;
}
