/*
 * Lets the player pick an amount, previews what it brings and sends the use. Each change of the
 * amount redraws the heap and the gains. Most kinds are sent straight away; those with a choice
 * first open a second dialog, whose index goes into the same request.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { Price } from "#shared/itemRules";
import { claimInTurn } from "#uikit/claim";
import { itemPicture } from "#uikit/icons/itemLook";
import { showThing } from "#uikit/popups/items/showThing";
import { paidOut } from "../pve/incomeRules";
import type prefab from "./BagItemUseDialog.prefab";
import { CHOICE, type Using, WORK } from "./using";

/** Uses several of an item at once, and says what they bring. */
export class BagItemUseDialog extends BaseDialog<typeof prefab, Using & { afterUseCall?: () => void }> {
  override oninit(): void {
    const { ui, inData } = this;
    const gift = tab.itemGift[inData.itemId]!;
    showThing(ui, inData.itemId);
    // Set before the first amount is shown, so that no change goes unheard.
    ui.amount.changed = (count) => {
      ui.heap.show(itemPicture(inData.itemId), count);
      ui.gains.show(this.gains(count));
    };
    ui.amount.show(Math.min(gift.useL, inData.count ?? gift.useL));
    ui.use.onTap(() => this.use());
  }

  private gains(count: number): readonly Price[] {
    const { itemId } = this.inData;
    const { type, reward } = tab.itemGift[itemId]!;
    if (type === WORK) return paidOut([[itemId, count]], getModel("BattleModel").getStageId());
    // A reward of 5 used 3 times shows 15; for a choice each option keeps its 5.
    return reward.map(([item, each]) => [item, type === CHOICE ? each : each * count]);
  }

  private use(): void {
    const { itemId } = this.inData;
    const { type, reward } = tab.itemGift[itemId]!;
    if (!getModel("ItemModel").getCountByItemId(itemId)) {
      ShowTips(I18N("道具数量不足"));
      return this.close();
    }
    if (type !== CHOICE) return this.send();
    const clickCallBack = (index: number) => this.send([index]);
    ShowDialog("common", "ChooseRewardDialog", { showData: reward, get: true, clickCallBack });
  }
  private send(indexes?: number[]): void {
    const { itemId: id, closeCallBack, afterUseCall } = this.inData;
    // The amount is read first, and closeCallBack runs before the request is sent, unlike in
    // BagBoxUseDialog, where it waits for the answer.
    const count = this.ui.amount.value;
    closeCallBack?.();
    const gift = tab.itemGift[id]!;
    claimInTurn(gift, "ItemServer", "UseItem", { id, count, indexes }, afterUseCall, { type: gift.board });
    this.close();
  }
}
