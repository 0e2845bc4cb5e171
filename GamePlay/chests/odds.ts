import { tab } from "#content/tab";
import { textStyle } from "#engine/textStyles";
import { Lang } from "#main/text";
import { getItemCfg, qualityOf } from "#shared/itemRows";
import { itemName } from "#uikit/itemName";
import { written } from "#uikit/numbers";
import { contentsOf } from "./chestRules";

/** The odds of a kind of chest, marked up. In its text &item1 and &num1 are the first thing's name and odds, 00000 its colour. */
export function oddsText(kind: number): string {
  const contents = contentsOf(kind);
  return Lang(tab.chestlang[`${kind}01`]!.gu).replace(/&(item|num)(\d+)|0000(\d)/g, (whole, what, n, colour) => {
    const [item, percent] = contents[what ? n - 1 : Number(colour)] ?? [];
    if (!item) return whole;
    if (what) return what === "item" ? itemName(item) : `${written(percent!)}%`;
    return textStyle(`q${qualityOf(getItemCfg(item)!)}`).fill.slice(1);
  });
}
