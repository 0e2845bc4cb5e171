import type { CashGift } from "#content/tables/offers/cashGift";
import { worthInYuan } from "#content/worth";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { isChoice } from "./packRules";

const keys = { 1: "BUY_LIMIT4", 2: "BUY_LIMIT2" } as const;
/** How much is left, or who can have it at all. */
export function leftText({ reset, vipLimit = 0 }: CashGift, left: number, cap: number): string {
  if (getModel("UserModel").getViplevel() < vipLimit) return format(Lang("BUY_LIMIT3"), vipLimit);
  return `${Lang(reset ? keys[reset] : "BUY_LIMIT")}${left}/${cap}`;
}

/** What the shop would take for it, when that is more than its price; of a choice, for the cheapest. */
export function worthText(row: CashGift): string {
  const yuan = isChoice(row) ? Math.min(...row.gift.map((thing) => worthInYuan([thing]))) : worthInYuan(row.gift);
  return row.price && yuan > row.price ? format(I18N("值{0}元"), yuan) : "";
}
