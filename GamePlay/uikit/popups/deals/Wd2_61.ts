/*
 * Sells arena challenges through the shared sell logic, with limits and earlier purchases handed
 * in by the opener. After the answer it closes and shows what was won.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { askInTurn } from "#net/ask";
import { purchaseCost } from "#shared/itemRules";
import { itemPicture } from "../../icons/itemLook";
import { showRewardView } from "../../rewards";
import { showThing } from "../items/showThing";
import { sell } from "./sell";
import type prefab from "./Wd2_61.prefab";

export interface Challenges {
  /** A row of reflashBuy. */
  reflashBuyId: number;
  maxCount: number;
  /**
   * Sets where on the price steps the next purchase begins.
   */
  hasBuyTimes: number;
  ownCount: number;
}

/** Challenges of the arena's peak. */
export class Wd2_61 extends BaseDialog<typeof prefab, Challenges> {
  override oninit(): void {
    const { reflashBuyId, maxCount, hasBuyTimes, ownCount } = this.inData;
    const row = tab.reflashBuy[reflashBuyId]!;
    const { itemF = 0, cost } = row;
    showThing(this.ui, itemF, ownCount);
    sell(this, this.ui, {
      goods: itemPicture(itemF),
      most: maxCount,
      // Passes on the purchases already made, so the price goes on from there instead of starting
      // at the first step.
      price: (count) => purchaseCost(cost, hasBuyTimes, count),
      buy: (count) =>
        askInTurn(row, "ArenaServer", "PeakBuy", { count }, ({ show }) => {
          this.close();
          // An empty list in the answer still gets a reward view, built from the item and the
          // number bought.
          showRewardView({ rewardData: show.length ? show : [{ id: itemF, count }], type: 2 });
        }),
    });
  }
}
