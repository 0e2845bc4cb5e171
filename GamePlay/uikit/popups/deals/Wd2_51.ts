/*
 * Sells several extra tries at once from a reflashBuy row. It writes the texts itself and leaves
 * picker, price and button to sell, with the purchases left as the upper limit. The request goes
 * through askInTurn, and its answer calls the opener back before closing.
 */
import { PERK_PASS } from "#content/items";
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { format, Lang } from "#main/text";
import { askInTurn } from "#net/ask";
import { ConstUtils } from "#shared/ConstUtils";
import { talentValue } from "#shared/talentValue";
import { itemPicture } from "../../icons/itemLook";
import { counterOf } from "../questions/counterRules";
import { sell } from "./sell";
import type { OneMore } from "./Wd1_21";
import type prefab from "./Wd2_51.prefab";

/** Several more tries of something limited. */
export class Wd2_51 extends BaseDialog<typeof prefab, OneMore & { talentType?: number }> {
  override oninit(): void {
    const { ui } = this;
    const { refreshId, costId = ConstUtils.itemID.diamond, title, talentType, buyCallback } = this.inData;
    const { uses, purchases } = counterOf(refreshId);
    const row = tab.reflashBuy[refreshId]!;
    const { cost } = row;
    ui.title.text = title ?? Lang("GHBOSS_44");
    ui.desc.text = Lang("GHBOSS_52");
    // A talent type adds its value to the uses shown; without one nothing is added.
    ui.uses.text = format(Lang("Z_13"), uses + (talentType ? talentValue(talentType) : 0));
    const bought = () => {
      buyCallback?.();
      this.close();
    };
    sell(this, ui, {
      goods: itemPicture(PERK_PASS),
      most: purchases.left,
      // The index stops at the last price step: with two steps, a count of 3 reads Math.min(3, 2)
      // - 1 = 1. Without that cap a larger count would run off the end of the table.
      price: (count) => [count * cost[Math.min(count, cost.length) - 1]![1], costId],
      buy: (count) => askInTurn(row, "RefreshServer", "Buy", { id: refreshId, count }, bought),
    });
  }
}
