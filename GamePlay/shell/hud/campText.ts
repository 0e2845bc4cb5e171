import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { attributeText } from "../../heroes/attributeText";

/** What a line-up gets for two, four or six heroes of a camp: a line for each. */
export function campText(camp: number): string {
  const { add1, add2, add3 } = tab.campAddition[camp]!;
  const lines = [add1, add2, add3].map((tier) => {
    const gains = tier.map(([, attribute, value]) => attributeText(attribute, value));
    return format(I18N("{0}位：{1}"), tier[0]![0], gains.join(" "));
  });
  return [Lang(tab.camp[camp]!.name), I18N("一个阵营的英雄一起上阵，全队更强"), ...lines].join("\n");
}
