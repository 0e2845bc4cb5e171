/*
 * Shows an exchange for a chosen number of times and redraws costs and gain whenever that number
 * changes. Nothing is sent from here: the button hands the number to the opener's callback and
 * closes the dialog.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { updateItem } from "../../IconUtils";
import { itemPicture } from "../../icons/itemLook";
import { shortNumber } from "../../numbers";
import type { Exchange } from "../records";
import type prefab from "./Wd2_15.prefab";

/** Lets the player choose how often to exchange something; whoever opened it makes the exchange. */
export class Wd2_15 extends BaseDialog<typeof prefab, Exchange> {
  override oninit(): void {
    const { title, des, amount, ok } = this.ui;
    const { inData } = this;
    if (inData.title) title.text = inData.title;
    des.text = inData.des ?? "";
    // This handler is the only way to showTrade, so it has to be in place before the picker gets
    // its first number.
    amount.changed = (times) => this.showTrade(times);
    // Without a limit the exchange can be made once.
    amount.show(inData.limitCount ?? 1);
    ok.onTap(() => {
      inData.callback1?.(amount.value);
      this.close();
    });
  }
  private showTrade(times: number): void {
    const { costs, gain, heap } = this.ui;
    const { itemData, targetData } = this.inData;
    costs.show(itemData, ({ cost, have }, [itemId, each]) => {
      updateItem(cost, { itemId, click: 2 });
      // Owned against needed: 12 owned, 5 each and 3 times reads "12/15".
      have.text = `${shortNumber(getModel("ItemModel").getCountByItemId(itemId))}/${shortNumber(each * times)}`;
    });
    // Only the first target is drawn, so targetData must hold at least one entry.
    const [itemId, each] = targetData[0]!;
    heap.show(itemPicture(itemId), each * times);
    updateItem(gain, { itemId, count: each * times, click: 2 });
  }
}
